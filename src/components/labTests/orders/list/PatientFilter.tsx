/*
 * Shows a bar with the name of the patient whose orders are listed, and opens a sheet to choose
 * another. The chosen id belongs to the parent: it comes in as `patientId` and goes out through
 * `onSelect`, while only the open state is kept here. The sheet is mounted just while it is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { useAllCurrentPatients } from '@/providers/patients';
import { ALL_PATIENTS, PatientFilterSheet } from './PatientFilterSheet';

type PatientFilterProps = { patientId?: string; onSelect: (patientId: string) => void };

/** Whose orders show. */
export function PatientFilter({ patientId, onSelect }: PatientFilterProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { allCurrentPatients } = useAllCurrentPatients();
  // An id of '' or undefined normally matches nobody and gives 'All', while the id of a patient
  // named Rohan gives 'Rohan'. With `||` an empty first name falls back to 'All' as well.
  const label = allCurrentPatients.find(({ id }) => id === patientId)?.firstName || ALL_PATIENTS;
  return (
    <>
      <Touchable
        {...generateTestID('button-patientFilter')}
        accessibilityLabel={`${diagnostics.patientNameText} : ${label}`}
        aria-haspopup="dialog"
        onPress={() => setIsOpen(true)}
        style={styles.bar}
      >
        <Text style={styles.title}>{diagnostics.patientNameText} :</Text>
        <View style={styles.choice}>
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
          <DropdownGreen style={styles.arrow} />
        </View>
      </Touchable>
      {isOpen && (
        <PatientFilterSheet
          patientId={patientId}
          onClose={() => setIsOpen(false)}
          onSelect={(id) => {
            // The sheet closes on any choice, and the parent is told even if the same patient was
            // chosen again.
            setIsOpen(false);
            onSelect(id);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  choice: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 4 },
  label: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, color: colors.SHERPA_BLUE },
  arrow: { width: 20, height: 20 },
});
