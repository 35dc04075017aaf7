/*
 * Turns the list of options from a hook into a radio group, in the order the hook gives. Each
 * known id has its own component, and a press on an option or a new attachment goes through one
 * function that first settles the patient and then reports the choice. The chosen option comes
 * back in from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { RxPrescriptionLaterIc } from '@/components/ui/icons/RxPrescriptionLaterIc';
import { pharmaPrescriptionShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import type { Patient } from '@/providers/appCommonValues';
import { ConsultOption } from './ConsultOption';
import { optionStyles } from './optionStyles';
import { PrescriptionOption } from './PrescriptionOption';
import type { Attached } from './PrescriptionSources';
import { UploadOption } from './UploadOption';
import { usePrescriptionOptions } from './usePrescriptionOptions';

/**
 * These are the values reported to the parent; the ids from the hook are separate names, matched
 * to them below.
 */
export type PrescriptionType = 'UPLOADED' | 'CONSULT' | 'LATER';

export type PrescriptionOptionsProps = {
  /**
   * A plain string, so it may hold a value outside `PrescriptionType`; then no option is checked.
   */
  selectedOption: string;
  /** The patient for whom the doctor is to call. */
  patientId?: string;
  /** `attached` are the prescriptions that were just chosen for an upload. */
  onSelectOption: (type: PrescriptionType, attached?: Attached) => void;
  /**
   * Called without a patient to clear the choice.
   */
  onSelectPatient: (patient?: Patient) => void;
};

/** The ways to provide a prescription. It reports choices, and changes nothing in the cart. */
export function PrescriptionOptions(props: PrescriptionOptionsProps) {
  const { selectedOption, patientId, onSelectOption, onSelectPatient } = props;
  const options = usePrescriptionOptions();
  // A missing list means a placeholder is shown, while an empty list gives an empty group.
  if (!options) return pharmaPrescriptionShimmer();

  // Choosing 'LATER' calls `onSelectPatient()` and then `onSelectOption('LATER')`. An upload with
  // `ePrescriptions` skips the first call, and an upload of files alone does not. 'CONSULT' skips
  // it as well, so the patient picked before is kept.
  function choose(type: PrescriptionType, attached?: Attached) {
    // Who has chosen an earlier prescription finds the patient of a consultation as before.
    if (type !== 'CONSULT' && !attached?.ePrescriptions) onSelectPatient();
    onSelectOption(type, attached);
  }

  return (
    <View role="radiogroup" accessibilityLabel="Prescription" style={styles.list}>
      {options.map(({ id, title, visible }) => {
        // Hidden options are skipped here, so the hook can return them with the rest.
        if (!visible) return null;
        const name = title ?? '';
        // Reported twice at different moments: without attachments when the option is pressed, and
        // with them once something was attached.
        if (id === 'havePrescription')
          return (
            <UploadOption
              key={id}
              title={name}
              checked={selectedOption === 'UPLOADED'}
              onPress={() => choose('UPLOADED')}
              onAttach={(attached) => choose('UPLOADED', attached)}
            />
          );
        if (id === 'sharePrescriptionLater')
          return (
            <PrescriptionOption
              key={id}
              title={name}
              checked={selectedOption === 'LATER'}
              onPress={() => choose('LATER')}
              leftIcon={<RxPrescriptionLaterIc />}
              subtitle={<LaterNote />}
            />
          );
        // Picking a patient goes straight to the parent and not through `choose`, as the option is
        // already chosen by then.
        if (id === 'noPrescriptionDoConsult')
          return (
            <ConsultOption
              key={id}
              title={name}
              checked={selectedOption === 'CONSULT'}
              patientId={patientId}
              onPress={() => choose('CONSULT')}
              onSelectPatient={onSelectPatient}
            />
          );
        // An id without a component here draws nothing, so a new kind of option needs a branch of
        // its own.
        return null;
      })}
    </View>
  );
}

/**
 * Stands in the subtitle, so a press on this text chooses the option as well.
 */
const LaterNote = () => (
  <>
    <Text style={optionStyles.text}>
      Order now and share your prescription later via WhatsApp with our Pharmacist.
    </Text>
    <Text style={optionStyles.text}>
      <Text style={optionStyles.bold}>Note: </Text>
      Order will be on hold until the Prescription is shared.
    </Text>
  </>
);

const styles = StyleSheet.create({ list: { gap: 8 } });
