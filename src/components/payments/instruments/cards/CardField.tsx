/*
 * Wraps the app's text input in a bordered frame that shows focus and error, with room for an icon
 * at the end. The text itself belongs to the caller; only the focus is kept here.
 */
import { useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

export type FieldRef = ComponentRef<typeof TextInput>;

type CardFieldProps = TextInputProps & {
  testID: string;
  placeholder: string;
  isWrong?: boolean;
  icon?: ReactNode;
  ref?: Ref<FieldRef>;
};

/**
 * style goes to the frame, not to the input. The remaining props are spread after the defaults, so
 * a caller's onFocus or onBlur would replace the handler that tracks focus.
 */
export function CardField({ testID, isWrong, icon, style, ...props }: CardFieldProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.frame, isFocused && styles.focused, isWrong && styles.wrong, style]}>
      <TextInput
        {...generateTestID(testID)}
        accessibilityLabel={props.placeholder}
        placeholderTextColor={colors.TEXT_LIGHT_BLUE}
        autoCorrect={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        {...props}
        style={styles.field}
      />
      {icon}
    </View>
  );
}

/**
 * The padding shrinks as the border grows, 11 + 1 or 10 + 2, so the text stays in place when the
 * frame changes. wrong is applied after focused and so wins.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 48,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.D4_GRAY,
  },
  focused: { paddingHorizontal: 10, borderWidth: 2, borderColor: colors.APP_GREEN },
  wrong: { paddingHorizontal: 10, borderWidth: 2, borderColor: colors.FAILURE_STATUS_TEXT },
  field: { ...fonts.IBMPlexSansMedium(15), flex: 1, minWidth: 0, height: 44, color: colors.SHERPA_BLUE },
});
