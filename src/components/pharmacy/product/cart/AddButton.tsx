/*
 * Draws a button with a title, either filled or outlined, and passes presses on to its owner.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type AddButtonProps = {
  title: string;
  /** For buttons that do not put anything into the cart. */
  isOutlined?: boolean;
  /**
   * Stops presses, fades the button and tells assistive technology about it.
   */
  isDisabled?: boolean;
  onPress: () => void;
  /** Tells buttons of one title apart. */
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * The test id falls back to the title, so two buttons with the same title need a testID to be told
 * apart. The passed style comes last in the list and so wins over the button's own.
 */
export function AddButton({ title, isOutlined, isDisabled, onPress, testID = title, style }: AddButtonProps) {
  return (
    <Touchable
      {...generateTestID(`button-${testID}`)}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.button, isOutlined && styles.outlined, isDisabled && styles.disabled, style]}
    >
      <Text style={[styles.text, isOutlined && styles.outlinedText]}>{title}</Text>
    </Touchable>
  );
}

/**
 * The filled button has a border in its own colour, so that the outlined one, which changes only
 * background and text colour, keeps the same size.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: pharmaColors.defaultButtonColor,
    backgroundColor: pharmaColors.defaultButtonColor,
  },
  outlined: { backgroundColor: colors.WHITE },
  disabled: { opacity: 0.5 },
  text: { ...fonts.IBMPlexSansBold(14), color: colors.WHITE },
  outlinedText: { color: pharmaColors.defaultButtonColor },
});
