import type { PropsWithChildren } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';

/** What gestures and the keyboard need above every screen on a phone. */
export function NativeFrame({ children }: PropsWithChildren) {
  return (
    <GestureHandlerRootView>
      <KeyboardProvider>{children}</KeyboardProvider>
    </GestureHandlerRootView>
  );
}
