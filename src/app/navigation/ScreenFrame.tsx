import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { ScreenEdges } from './ScreenEdges';
import { ScreenFocus } from './ScreenFocus';

/** The frame around every screen but the first, which shows before the frame has been fetched. */
export default function ScreenFrame({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  return (
    <Provider store={store}>
      <ScreenEdges>
        <ScreenFocus isShown={isFocused}>{children}</ScreenFocus>
      </ScreenEdges>
    </Provider>
  );
}
