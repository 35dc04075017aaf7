/*
 * Draws one person from the registry as an option in a radio group. It keeps no state: the parent
 * says whether the row is chosen and reacts to the press, and the row shows the choice by colour
 * and to screen readers.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Beneficiary } from './registry';

type BeneficiaryRowProps = { person: Beneficiary; isChosen: boolean; onPress: () => void };

export function BeneficiaryRow({ person, isChosen, onPress }: BeneficiaryRowProps) {
  // The spoken label joins name and reference id but drops a missing one, so a person without an
  // id is read as the name alone, with no trailing comma.
  const { name, beneficiary_reference_id: referenceId } = person;
  // False for a row that is not chosen, which React Native skips in a style array. It stands last
  // there, so its white replaces the text's own blue.
  const ink = isChosen && styles.chosenText;
  return (
    <Touchable
      {...generateTestID(name)}
      accessibilityLabel={[name, referenceId].filter(Boolean).join(', ')}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <Text style={[styles.name, ink]}>{name}</Text>
      <Text style={[styles.reference, ink]}>{referenceId}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...viewStyles.cardViewStyle, gap: 4, padding: 16 },
  chosen: { backgroundColor: colors.APP_GREEN },
  name: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  reference: { ...fonts.IBMPlexSansRegular(14), color: colors.SHERPA_BLUE },
  chosenText: { color: colors.WHITE },
});
