/*
 * Draws a condition's icon and label side by side. The icon is looked up by type while the label
 * comes from the caller, so a new kind needs an entry in the table here and its label where the
 * kind is defined.
 */
import { StyleSheet, View } from 'react-native';
import { PhrAllergyIcon } from '@/components/ui/icons/PhrAllergyIcon';
import { PhrFamilyHistoryIcon } from '@/components/ui/icons/PhrFamilyHistoryIcon';
import { PhrMedicalIcon } from '@/components/ui/icons/PhrMedicalIcon';
import { PhrMedicationIcon } from '@/components/ui/icons/PhrMedicationIcon';
import { PhrRestrictionIcon } from '@/components/ui/icons/PhrRestrictionIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { RecordType } from '../form/params';

/**
 * Partial, because RecordType may name records that are no conditions. A type without an entry
 * yields undefined, and the row then shows the label alone.
 */
const icons: Partial<Record<RecordType, typeof PhrAllergyIcon>> = {
  ALLERGY: PhrAllergyIcon,
  MEDICATION: PhrMedicationIcon,
  HEALTHRESTRICTION: PhrRestrictionIcon,
  MEDICALCONDITION: PhrMedicalIcon,
  FAMILY_HISTORY: PhrFamilyHistoryIcon,
};

/** Says of which kind a condition is. */
export function KindRow({ type, label }: { type: RecordType; label: string }) {
  const Icon = icons[type];
  return (
    <View style={styles.row}>
      {Icon && <Icon style={styles.icon} />}
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 96 },
  icon: { width: 20, height: 20 },
  label: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
});
