/*
 * Shows one line with the name, gender and age of the patient, one with the UHID, and a button to
 * choose somebody else. The age is worked out only from a known date of birth and is left empty
 * otherwise. A patient without a UHID still gets the second line, with its label alone.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { nameOf } from '@/helpers/analytics/people';
import { getAge } from '@/helpers/dates';
import { ifKnown } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';

type PatientStripProps = { patient: Patient; onChange: () => void };

/** Who is vaccinated. */
export const PatientStrip = ({ patient, onChange }: PatientStripProps) => (
  <View style={styles.strip}>
    <View style={styles.texts}>
      <Text
        style={styles.name}
      >{`${ifKnown`${nameOf(patient)}, `}${ifKnown`${patient.gender} , `}${patient.dateOfBirth ? getAge(patient.dateOfBirth) : ''} `}</Text>
      <Text style={styles.uhid}>{`UHID Number: ${patient.uhid ?? ''} `}</Text>
    </View>
    <TextButton title="CHANGE" accessibilityLabel="CHANGE the person" onPress={onChange} />
  </View>
);

/**
 * `flex: 1` on the texts gives them the width that the button leaves, which keeps the button at
 * the right edge.
 */
const styles = StyleSheet.create({
  strip: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1 },
  name: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  uhid: { ...fonts.IBMPlexSansRegular(12), color: colors.SHERPA_BLUE },
});
