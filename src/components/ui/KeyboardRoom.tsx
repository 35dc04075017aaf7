import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';
import { isAndroid } from '@/platform/logging';

/** Keeps its content clear of the on-screen keyboard. */
export const KeyboardRoom = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={isAndroid() ? 20 : 0} style={style}>
    {children}
  </KeyboardAvoidingView>
);
