/*
 * Gives the text inputs of the form one look and one set of defaults. The caller's props are
 * spread after the defaults and can replace them; style is kept apart and merged last, so it adds
 * to the look.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { osName } from '@/platform/os';

/**
 * The keyboard for amounts and ages. The names differ because 'numbers-and-punctuation' exists on
 * iOS only.
 */
export const numberKeyboard = osName === 'ios' ? 'numbers-and-punctuation' : 'numeric';

/**
 * The label is required because it becomes the accessibility label; it is not drawn here.
 */
type InputProps = ComponentProps<typeof TextInput> & { label: string };

/** A field of the form. */
export const Input = ({ label, style, ...props }: InputProps) => (
  <TextInput
    {...generateTestID(`textInput-${props.placeholder}`)}
    accessibilityLabel={label}
    autoCorrect={false}
    placeholderTextColor={colors.placeholderTextColor}
    cursorColor={colors.INPUT_CURSOR_COLOR}
    selectionColor={colors.INPUT_CURSOR_COLOR}
    underlineColorAndroid="transparent"
    {...props}
    style={[styles.field, props.multiline && styles.box, style]}
  />
);

const styles = StyleSheet.create({
  field: {
    ...fonts.IBMPlexSansMedium(16),
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 0,
    color: colors.SHERPA_BLUE,
    borderBottomWidth: 1,
    borderColor: colors.INPUT_BORDER_SUCCESS,
  },
  box: {
    minHeight: 80,
    marginTop: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 5,
    textAlignVertical: 'top',
  },
});
