/*
 * Draws the choice of the patient from what useCheckoutPatient returns and sends each action back
 * to it, so no choice is stored here. With profiles to book for it shows them as chips; without,
 * it offers the form for a new one, whose result goes to takeNew and becomes the choice. Until
 * somebody is chosen, a prompt stands below either of them.
 */
import { StyleSheet, View } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { inCompleteRegistrationFlow } from '@/config/strings/signUp';
import { generateTestID } from '@/helpers/testId';
import { PatientChips } from '../../doctors/request/PatientChips';
import type { CheckoutPatient } from './useCheckoutPatient';

const PLEASE_SELECT = '*Please select the patient before proceeding to pay!';

type PaymentCheckoutPatientProps = {
  /**
   * The whole result of the hook. Its profiles hold only people with a uhid, so a family in which
   * nobody has one gets the form too.
   */
  patient: CheckoutPatient;
  /** Called with the position of this block in the page. */
  setPatientListYPos?: (y: number) => void;
};

/** Shows for whom the consultation is, or lets the user choose. */
export function PaymentCheckoutPatient({ patient, setPatientListYPos }: PaymentCheckoutPatientProps) {
  // The page learns the position through onLayout, which reports y relative to the direct parent.
  // It equals the scroll offset only if this block lies directly in the content of the scroll
  // view. With y at 320, toPatients in usePageScroll scrolls to 320 - 10 = 310.
  const { profiles, chosen } = patient;
  return (
    <View style={styles.card} onLayout={({ nativeEvent }) => setPatientListYPos?.(nativeEvent.layout.y)}>
      <SectionHeader leftText="PATIENT DETAILS" isInside />
      <Text {...generateTestID('inTheNameOf')} style={styles.question}>
        Prescription to be generated in the name of?
      </Text>
      {profiles.length ? (
        <PatientChips
          profiles={profiles}
          chosenId={chosen?.id}
          onChoose={patient.choose}
          onAdd={patient.addMember}
        />
      ) : (
        <SignUpForm
          open
          title={inCompleteRegistrationFlow.addPatientdetails}
          btn={<Text style={styles.add}>{`+${common.addPatient}`}</Text>}
          navSrc="Consult checkout screen"
          facilityId={patient.facilityId}
          onNewProfileAdded={patient.takeNew}
        />
      )}
      {!chosen && (
        <Text {...generateTestID('selectPatient')} role="status" style={styles.prompt}>
          {PLEASE_SELECT}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, alignSelf: 'center', width: '90%', gap: 10, padding: 16 },
  question: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  add: { ...fonts.IBMPlexSansBold(13), paddingVertical: 12, color: colors.APP_YELLOW },
  prompt: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.DEEP_RED },
});
