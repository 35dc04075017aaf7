/*
 * Shows a row that invites the user to add or edit passport numbers, and draws nothing when
 * needPassports turns the orders down. It holds no state: isAdded picks the wording and onPressAdd
 * does the rest.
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
  onPressAdd: () => void;
};

/** Invites travellers to have their passport number on the report. */
export function AddPassportNo({ ordersList, isAdded, onPressAdd }: AddPassportNoProps) {
  if (!needPassports(ordersList)) return null;
  const text = isAdded ? diagnostics.editpassportText : diagnostics.addOrEditPassportText;
  // Also begins the accessibility label: with isAdded true it reads "EDIT passport number", which
  // tells more than the bare word on the button.
  const button = isAdded ? 'EDIT' : 'ADD';
  return (
    <View style={styles.row}>
      <Text {...generateTestID(text)} style={styles.text}>
        {text}
      </Text>
      <Touchable
        {...generateTestID('button-passport')}
        accessibilityLabel={`${button} passport number`}
        onPress={onPressAdd}
      >
        <Text {...generateTestID(button)} style={styles.button}>
          {button}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The text takes the free width, so a long one wraps beside the button.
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
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  button: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.TANGERINE_YELLOW },
});
