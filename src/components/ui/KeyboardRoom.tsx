import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { target } from '@/platform/os';

export type KeyboardRoomProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Keeps its content clear of the on-screen keyboard, also in a layer: the toolkit's own hears of none there on Android. */
export const KeyboardRoom = ({ style, children }: KeyboardRoomProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={target === 'android' ? 20 : 0}
    style={style}
  >
    {children}
  </KeyboardAvoidingView>
);
