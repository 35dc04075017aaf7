import type { ReactNode } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { colors } from './theme';

type PassedOn = Pick<
  TextInputProps,
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'editable'
  | 'secureTextEntry'
  | 'autoCorrect'
  | 'maxLength'
  | 'keyboardType'
  | 'multiline'
  | 'numberOfLines'
  | 'onSubmitEditing'
  | 'autoCapitalize'
  | 'autoFocus'
  | 'selection'
  | 'selectTextOnFocus'
>;

/** The properties of both text fields of the kit. */
export type InputFieldProps = PassedOn & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  conatinerstyles?: StyleProp<ViewStyle>;
  /** Called on a tap on a field that is not editable. */
  onPressNonEditableTextInput?: () => void;
  /** Draws the label without a field. */
  noInput?: boolean;
  showDrPrefix?: boolean;
  /** Lies over the right end of the field. */
  icon?: ReactNode;
  inputStyle?: StyleProp<TextStyle>;
  /** Laid over the properties above, all but the return key. */
  textInputprops?: TextInputProps;
};

/** The settings of the field itself; the last one given wins. */
export function fieldProps(props: InputFieldProps): TextInputProps {
  const { placeholder = '', keyboardType } = props;
  const last = {
    autoCapitalize: props.autoCapitalize,
    autoFocus: props.autoFocus,
    selection: props.selection,
    onSubmitEditing: props.onSubmitEditing,
    selectTextOnFocus: props.selectTextOnFocus,
  };
  return {
    ...generateTestID(`textInput-${placeholder || props.label || ''}`),
    accessibilityLabel: props.label || placeholder,
    value: props.value,
    onChangeText: props.onChangeText,
    placeholder,
    placeholderTextColor: props.placeholderTextColor ?? colors.placeholderTextColor,
    editable: props.editable,
    secureTextEntry: props.secureTextEntry ?? false,
    autoCorrect: props.autoCorrect ?? false,
    maxLength: props.maxLength,
    keyboardType,
    multiline: props.multiline,
    numberOfLines: props.numberOfLines,
    cursorColor: colors.INPUT_CURSOR_COLOR,
    selectionColor: colors.INPUT_CURSOR_COLOR,
    underlineColorAndroid: 'transparent',
    ...props.textInputprops,
    returnKeyType: keyboardType === 'numeric' ? 'done' : 'default',
    ...Object.fromEntries(Object.entries(last).filter(([, value]) => value !== undefined)),
  };
}
