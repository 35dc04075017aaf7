/*
 * Draws a rounded button with a name, filled with the dark colour when chosen, and leaves the
 * state to its parent.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

/**
 * Three cases of `isChosen` matter: true and false both give a radio button, ticked or not, while
 * undefined gives a plain button. Passing false for an action such as adding a member would
 * announce it as one more patient.
 */
type PatientChipProps = {
  name: string;
  /** Undefined for a button that stands among the patients without being one. */
  isChosen?: boolean;
  testID: string;
  onPress: () => void;
};

/** One of the family, for whom a doctor can prescribe. */
export const PatientChip = ({ name, isChosen, testID, onPress }: PatientChipProps) => (
  <Touchable
    testID={testID}
    accessibilityLabel={name}
    role={isChosen === undefined ? 'button' : 'radio'}
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen]}
  >
    <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
  </Touchable>
);

/**
 * A long name wraps within the width of the row, as the height is a minimum and not fixed.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
  },
  chosen: { backgroundColor: colors.SHERPA_BLUE },
  name: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  chosenName: { color: colors.WHITE },
});
