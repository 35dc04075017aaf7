/** Keeps the field with the focus above the keyboard. */
export { KeyboardAwareScrollView as FormScrollView } from 'react-native-keyboard-controller';
