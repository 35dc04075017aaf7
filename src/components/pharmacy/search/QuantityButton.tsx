/*
 * A small square button with a plus or minus sign, used to change a quantity. It does not know the
 * quantity: the caller decides what a press does and when the button is disabled.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type QuantityButtonProps = {
  text: '+' | '-';
  /** Tells screen readers what is changed. */
  label: string;
  /**
   * Not called while isDisabled is set, as the press itself is turned off and not just dimmed.
   */
  onPress: () => void;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** One more or one less. */
export const QuantityButton = ({ text, label, onPress, isDisabled, ...styled }: QuantityButtonProps) => (
  <Touchable
    {...generateTestID('button-qtyButton')}
    accessibilityLabel={label}
    aria-disabled={isDisabled}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.box, text === '+' && styles.last, isDisabled && viewStyles.disabled, styled.style]}
  >
    <Text style={[styles.sign, styled.textStyle]}>{text}</Text>
  </Touchable>
);

const ORANGE = '#fc9916';

/**
 * With its margins a box takes 18 + 11 + 11 = 40 points. The plus drops its right margin and takes
 * 29, which lets it end flush with the edge. Margins do not collapse in React Native, so a minus
 * and a plus side by side are 22 apart.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    margin: 11,
    borderWidth: 1,
    borderColor: ORANGE,
  },
  last: { marginRight: 0 },
  sign: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 16, color: ORANGE },
});
