/*
 * Lists the patients in a sheet, with a row for everybody on top, and marks the one that is
 * chosen. It keeps no state: a press hands the row's id to `onSelect`, and closing the sheet is
 * left to the parent. The rows are built anew on each render from the patients of the provider.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Sheet } from '@/components/ui/Sheet';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { getAge } from '@/helpers/dates';
import { checkUhidForAllPatient } from '@/helpers/labTests/patients';
import { generateTestID } from '@/helpers/testId';
import { useAllCurrentPatients } from '@/providers/patients';

/**
 * Exported because the filter bar shows the same word when no single patient is chosen.
 */
export const ALL_PATIENTS = 'All';

type PatientFilterSheetProps = {
  /** Empty for everybody, once that was chosen. */
  patientId?: string;
  /**
   * Gets '' for the row of everybody, and is called for the row already chosen too.
   */
  onSelect: (patientId: string) => void;
  onClose: () => void;
};

export function PatientFilterSheet({ patientId, onSelect, onClose }: PatientFilterSheetProps) {
  const { allCurrentPatients } = useAllCurrentPatients();
  // Caps the sheet at 70 % of the window, so a height of 800 allows 560; the rows scroll within
  // that, below the title.
  const { height } = useWindowDimensions();
  // Gender and age show together or not at all: a patient with a gender but no date of birth gets
  // '' and so no second line.
  const rows = [
    { id: '', name: ALL_PATIENTS, details: '' },
    ...checkUhidForAllPatient(allCurrentPatients).map((patient) => ({
      id: patient.id ?? '',
      name: patient.firstName ?? '',
      details:
        patient.gender && patient.dateOfBirth ? `${patient.gender}, ${getAge(patient.dateOfBirth)}` : '',
    })),
  ];
  return (
    <Sheet
      darkness={0.6}
      name={diagnostics.selectPatientNameText}
      onClose={onClose}
      style={[styles.sheet, { maxHeight: height * 0.7 }]}
    >
      <Text role="heading" aria-level={2} style={styles.title}>
        {diagnostics.selectPatientNameText}
      </Text>
      <ScrollView>
        {rows.map(({ id, name, details }) => {
          // Before a first choice `patientId` is undefined and equals no id, so no row is marked.
          // Once everybody was chosen it is '', and the first row is.
          const isChosen = id === patientId;
          return (
            <Touchable
              key={id}
              {...generateTestID(`button-patient${id}`)}
              isChosen={isChosen}
              onPress={() => onSelect(id)}
              style={[styles.row, isChosen && styles.chosen]}
            >
              <Text style={[styles.name, isChosen && styles.chosenText]}>{name}</Text>
              {!!details && <Text style={[styles.details, isChosen && styles.chosenText]}>{details}</Text>}
            </Touchable>
          );
        })}
      </ScrollView>
    </Sheet>
  );
}

/**
 * `chosen` fills the row with the same green that its texts have, so `chosenText` has to come last
 * in their style arrays to turn them white.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  title: {
    ...fonts.IBMPlexSansSemiBold(16),
    marginHorizontal: 16,
    marginBottom: 12,
    color: colors.SHERPA_BLUE,
  },
  row: { gap: 2, minHeight: 48, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  chosen: { backgroundColor: colors.APP_GREEN },
  name: { ...fonts.IBMPlexSansMedium(15), color: colors.APP_GREEN },
  details: { ...fonts.IBMPlexSansMedium(12), color: colors.APP_GREEN },
  chosenText: { color: colors.WHITE },
});
