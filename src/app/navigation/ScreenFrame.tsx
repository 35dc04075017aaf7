import { useIsFocused } from '@react-navigation/native';
import { useEffect, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { holdSecondTap } from '@/platform/touches';
import { store } from '@/store/store';
import { ScreenEdges } from './ScreenEdges';
import { ScreenFocus } from './ScreenFocus';

/** The frame around every screen but the first, which shows before the frame has been fetched. */
export default function ScreenFrame({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  // Also when the page above has gone: the second tap on its "SAVE" would open a tab.
  useEffect(holdSecondTap, [isFocused]);
  return (
    <Provider store={store}>
      <ScreenEdges>
        <ScreenFocus isShown={isFocused}>{children}</ScreenFocus>
      </ScreenEdges>
    </Provider>
  );
}
