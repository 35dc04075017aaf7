/*
 * Sets up the native providers and, inside them, reads the safe area and passes it down as the
 * window's edges. The initial metrics give the first render its insets before anything is
 * measured.
 */
import type { PropsWithChildren } from 'react';
import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { WindowEdges } from '@/components/ui/windowEdges';

/** What a phone needs above every screen: its edges, gestures and the keyboard. */
export const NativeFrame = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <StatusBar barStyle="dark-content" />
    <GestureHandlerRootView>
      <KeyboardProvider>
        <Edges>{children}</Edges>
      </KeyboardProvider>
    </GestureHandlerRootView>
  </SafeAreaProvider>
);

/**
 * A component of its own, because the hook must run below `SafeAreaProvider`.
 */
const Edges = ({ children }: PropsWithChildren) => (
  <WindowEdges value={useSafeAreaInsets()}>{children}</WindowEdges>
);
