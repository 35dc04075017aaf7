import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { RoomBar } from '@/components/consultations/room/outside/RoomBar';
import { store } from '@/store/store';
import { ScreenEdges } from './ScreenEdges';
import { ScreenFocus } from './ScreenFocus';

/** What every screen after the first stands in. It comes with the second: the first shows without it. */
export default function ScreenFrame({ children }: PropsWithChildren) {
  return (
    <Provider store={store}>
      <ScreenEdges>
        <RoomBar />
        <ScreenFocus isShown={useIsFocused()}>{children}</ScreenFocus>
      </ScreenEdges>
    </Provider>
  );
}
