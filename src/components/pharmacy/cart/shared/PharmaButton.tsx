import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PharmaButtonProps = {
  buttonText: string;
  /** Tells buttons of one text apart. */
  testID?: string;
  onButtonClick?: () => void;
  isDisabled?: boolean;
  /** For buttons of a product that do not put it into the cart. */
  isOutlined?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
};

/** The button that leads on: into the cart, and from there to the order. */
export const PharmaButton = ({ buttonText, testID = buttonText, ...props }: PharmaButtonProps) => (
  <Touchable
    {...generateTestID(`button-${testID}`)}
    aria-disabled={props.isDisabled}
    disabled={props.isDisabled}
    onPress={props.onButtonClick}
    style={[
      styles.button,
      props.isOutlined && styles.outlined,
      props.isDisabled && styles.disabled,
      props.buttonStyle,
    ]}
  >
    <Text style={[styles.text, props.isOutlined && styles.outlinedText]}>{buttonText}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: pharmaColors.defaultButtonColor,
  },
  outlined: { borderWidth: 1, borderColor: pharmaColors.defaultButtonColor, backgroundColor: colors.WHITE },
  disabled: { opacity: 0.5 },
  text: { ...fonts.IBMPlexSansBold(14), color: colors.WHITE },
  outlinedText: { color: pharmaColors.defaultButtonColor },
});
