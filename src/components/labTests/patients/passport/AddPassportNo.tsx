/*
 * Shows a row that asks for a passport number, or offers to change it, if needPassports says that
 * the orders call for one. It keeps no state: isAdded picks the wording, and the host decides in
 * onPressAdd what opens.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { needPassports } from './model';

type AddPassportNoProps = {
  /**
   * Taken from the parameter of needPassports, so the two types cannot drift apart.
   */
  ordersList: Parameters<typeof needPassports>[0];
  /** Whether the back end has the numbers. */
  isAdded: boolean;
  /** The passport number to show, if there is only one. */
  number?: string;
  /**
   * Without it the button is found as button-passport.
   */
  testID?: string;
  onPressAdd: () => void;
};

/** Invites travellers to have their passport number on the report. */
export function AddPassportNo({ ordersList, isAdded, number, ...props }: AddPassportNoProps) {
  // The host can render the row without checking the orders first.
  if (!needPassports(ordersList)) return null;
  const text = isAdded ? diagnostics.editpassportText : diagnostics.addOrEditPassportText;
  // Goes into the accessibility label as well, which then reads "EDIT passport number", as the
  // word alone does not say what is edited.
  const button = isAdded ? 'EDIT' : 'ADD';
  // The double negation turns an empty number into false. A bare empty string inside a View can
  // raise an error in React Native, where strings belong in Text.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.text}>{text}</Text>
        {!!number && <Text style={styles.text}>{`${diagnostics.passportNo}: ${number}`}</Text>}
      </View>
      <Touchable
        {...generateTestID(props.testID ?? 'button-passport')}
        accessibilityLabel={`${button} passport number`}
        onPress={props.onPressAdd}
      >
        <Text style={styles.button}>{button}</Text>
      </Touchable>
    </View>
  );
}

/**
 * The texts take the free width and wrap, which leaves the button its full size beside them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.D4_GRAY,
  },
  texts: { flex: 1, gap: 2 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  button: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.TANGERINE_YELLOW },
});
