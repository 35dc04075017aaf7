/*
 * Shows the names of the family members whose ids are given, joined by commas in the order of the
 * family, not of the ids.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { fullName } from '@/helpers/text';
import { useAllCurrentPatients } from '@/providers/patients';

type ForPatientProps = {
  /**
   * Null and undefined are accepted, so callers can pass ids that may not be known yet.
   */
  patientIds: readonly (string | null | undefined)[];
  style?: StyleProp<TextStyle>;
};

/** Says for whom of the family a page is. */
export function ForPatient({ patientIds, style }: ForPatientProps) {
  const { allCurrentPatients: family } = useAllCurrentPatients();
  // New users have no name yet.
  const names = family
    .filter(({ id }) => patientIds.includes(id))
    .map(fullName)
    .filter(Boolean);
  // Without a name to show, the whole line is left out, including the word "For".
  if (!names.length) return null;
  return (
    <Text {...generateTestID('forPatient')} style={[styles.text, style]}>
      For <Text style={styles.name}>{names.join(', ')}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  name: fonts.IBMPlexSansSemiBold(14),
});
