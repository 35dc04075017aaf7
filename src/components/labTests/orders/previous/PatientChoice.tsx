/*
 * Shows the name of the patient whose bookings are on the page and, when pressed, a sheet to pick
 * another one or everybody. The choice itself belongs to the parent, which passes it as `selected`
 * and hears of a new one through `onChoose`. Only the sheet's visibility and whether a choice was
 * made here are kept locally. Everybody is a row like the others, told apart by having no id.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PatientRow } from '@/components/shared/people/sheet/PatientRow';
import { Down } from '@/components/ui/icons/Down';
import { ScrollView } from '@/components/ui/ScrollView';
import { Sheet } from '@/components/ui/Sheet';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { getAge } from '@/helpers/dates';
import { checkUhidForAllPatient } from '@/helpers/labTests/patients';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';

/**
 * Label of the choice for everybody, and also the React key of its row, which has no id to serve
 * as one.
 */
const ALL = 'All';
/**
 * Must stay without an id, since `choose` turns a patient without one into `undefined`. The cast
 * hides that the other fields are absent, so the row reads them with a check or a fallback.
 */
const everybody = { firstName: ALL } as Patient;

type PatientChoiceProps = { selected?: Patient; onChoose: (patient: Patient | undefined) => void };

/** Whose bookings show: those of one patient, or of the whole family. */
export function PatientChoice({ selected, onChoose }: PatientChoiceProps) {
  const { allCurrentPatients } = useAllCurrentPatients();
  const [isOpen, setIsOpen] = useState(false);
  // Before any choice `selected` is undefined, and so is the id of `everybody`; comparing ids
  // alone would mark "All" on the first opening. This flag holds the mark back until a row was
  // pressed. It starts anew with each mount, while `selected` lives in the parent.
  const [hasChosen, setHasChosen] = useState(false);
  const name = selected?.firstName ?? ALL;
  const choose = (patient: Patient) => {
    setIsOpen(false);
    setHasChosen(true);
    // Also called when the same patient is picked again; `usePreviousOrders` answers that by
    // loading the bookings once more. `undefined` makes it load by the family's mobile number
    // instead of a patient id.
    onChoose(patient.id ? patient : undefined);
  };
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{diagnostics.patientNameText} :</Text>
      <Touchable
        {...generateTestID('button-selectPatient')}
        accessibilityLabel={`${diagnostics.patientNameText}: ${name}`}
        onPress={() => setIsOpen(true)}
        style={styles.selector}
      >
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Down style={styles.arrow} />
      </Touchable>
      {isOpen && (
        <Sheet
          darkness={0.6}
          name={diagnostics.selectPatientNameText}
          onClose={() => setIsOpen(false)}
          animationType="slide"
          style={styles.sheet}
        >
          <Text role="heading" aria-level={2} style={styles.title}>
            {diagnostics.selectPatientNameText}
          </Text>
          <ScrollView style={styles.list}>
            {[everybody, ...checkUhidForAllPatient(allCurrentPatients)].map((patient) => (
              <PatientRow
                key={patient.id ?? ALL}
                row={{
                  patient,
                  name: patient.firstName ?? '',
                  details:
                    patient.gender && patient.dateOfBirth
                      ? `${patient.gender}, ${getAge(patient.dateOfBirth)}`
                      : '',
                  isDisabled: false,
                }}
                hasMark={false}
                isSelected={hasChosen && patient.id === selected?.id}
                onSelect={choose}
              />
            ))}
          </ScrollView>
        </Sheet>
      )}
    </View>
  );
}

/**
 * `list` may shrink, so a long family scrolls within the 60% that the sheet may take.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 20 },
  label: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  selector: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1, minHeight: 44 },
  name: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, lineHeight: 20, color: colors.APP_GREEN },
  arrow: { width: 14, height: 14 },
  sheet: { maxHeight: '60%', paddingHorizontal: 0 },
  title: {
    ...fonts.IBMPlexSansSemiBold(16),
    lineHeight: 22,
    marginHorizontal: 12,
    marginBottom: 8,
    color: colors.SHERPA_BLUE,
  },
  list: { flexShrink: 1 },
});
