import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { target } from '@/platform/os';
import { useWindowEdges } from './windowEdges';

export type KeyboardRoomProps = PropsWithChildren<{ enabled?: boolean; style?: StyleProp<ViewStyle> }>;

/** Keeps its content clear of the on-screen keyboard, also in a layer: the toolkit's own hears of none there on Android. */
export function KeyboardRoom({ children, ...props }: KeyboardRoomProps) {
  // A screen begins below the clock, a layer at the top of the window.
  const top = useWindowEdges().top - useSafeAreaInsets().top;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={top + (target === 'android' ? 20 : 0)}
      {...props}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
