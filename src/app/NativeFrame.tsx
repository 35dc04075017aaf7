import type { PropsWithChildren } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** What a phone needs above every screen: its edges, gestures and the keyboard. */
export function NativeFrame({ children }: PropsWithChildren) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <GestureHandlerRootView>
        <KeyboardProvider>{children}</KeyboardProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}
