import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PharmaButtonProps = {
  buttonText: string;
  onButtonClick?: () => void;
  isDisabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
};

/** The button that leads on, in the cart and its pages. */
export function PharmaButton({ buttonText, onButtonClick, isDisabled, buttonStyle }: PharmaButtonProps) {
  return (
    <Touchable
      {...generateTestID(`button-${buttonText}`)}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={onButtonClick}
      style={[styles.button, isDisabled && styles.disabled, buttonStyle]}
    >
      <Text style={styles.text}>{buttonText}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: pharmaColors.defaultButtonColor,
  },
  disabled: { opacity: 0.5 },
  text: { ...fonts.IBMPlexSansBold(14), color: colors.WHITE },
});
