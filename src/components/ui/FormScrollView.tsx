import type { ComponentProps } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Keeps the field with the focus above the keyboard. */
export const FormScrollView = (props: ComponentProps<typeof KeyboardAwareScrollView>) => (
  <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" {...props} />
);
