/*
 * Shows who is booked and where the samples are collected, each as a row with a button to add or
 * change it. The state lives in the two objects passed in: a press calls their change, and the
 * sheets read whom.opened to know what to show. A choice in a sheet goes back through whom.take,
 * after which the row shows the new patient.
 */
import { StyleSheet, View } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { AppRoutes } from '@/common/routes';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnosticsUploadPrescription } from '@/config/strings/labTestPrescriptions';
import { formatSelectedAddress } from '@/helpers/address';
import { PatientListOverlay } from '@/components/shared/people/sheet/PatientListOverlay';
import { patientText } from '../booking/patientText';
import type { BookingPatient } from './useBookingPatient';
import type { UploadPage } from './useTestUploadPrescription';

const { addPatientDetails } = diagnosticsUploadPrescription;
const { signUpNavScr } = diagnosticsCartPage;

/** For whom and where the samples are collected. */
export function BookingDetails({ whom, where }: Pick<UploadPage, 'whom' | 'where'>) {
  const { patient } = whom;
  // An address counts as known once it has a city; without one the row asks for an address, even
  // if other parts are filled in.
  const { address } = where;
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        Booking Details
      </Text>
      <Row
        label={patient ? 'Patient' : addPatientDetails}
        text={patient ? patientText(patient) : addPatientDetails}
        isKnown={Boolean(patient)}
        subject="patient"
        onPress={whom.change}
      />
      <Row
        label="Home Visit Address"
        text={address?.city ? formatSelectedAddress(address) : 'Add Address'}
        isKnown={Boolean(address?.city)}
        subject="address"
        onPress={where.change}
      />
      <PatientSheets whom={whom} />
    </View>
  );
}

/**
 * The subject is the button's test id and also ends its spoken label.
 */
type RowProps = { label: string; text: string; isKnown: boolean; subject: string; onPress: () => void };

/**
 * Both rows share the short words CHANGE and ADD, so the spoken label adds the subject, as in
 * "CHANGE patient" and "ADD address"; a screen reader could not tell the two buttons apart
 * otherwise. The tests find the buttons by these labels, too.
 */
function Row({ label, text, isKnown, subject, onPress }: RowProps) {
  const action = isKnown ? 'CHANGE' : 'ADD';
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <TextButton
        title={action}
        testID={subject}
        accessibilityLabel={`${action} ${subject}`}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * Shows at most one sheet, since opened has a single value: the form for a new profile, the list
 * of family members, or nothing. Both sheets end in whom.take, the form with the patient out of
 * its update answer and the list with the one picked. Every way of dismissing them that is wired
 * here leads to whom.close.
 */
function PatientSheets({ whom }: { whom: BookingPatient }) {
  // A new count of formsNeeded changes the key, so React mounts a fresh form, which is open again
  // and does not keep the state in which the last one was closed.
  if (whom.opened === 'signUp')
    return (
      <SignUpForm
        // The back key closes the form alone: it opens again when it is asked for again.
        key={whom.formsNeeded}
        open
        btn={null}
        navSrc={signUpNavScr}
        movedFrom={signUpNavScr}
        goBack={whom.close}
        goBackCallback={({ data }) => whom.take(data.updatePatient.patient)}
      />
    );
  if (whom.opened !== 'list') return null;
  return (
    <PatientListOverlay
      source={AppRoutes.YourOrdersTest}
      patientSelected={whom.patient}
      subTitle=""
      showCloseIcon
      onPressDone={whom.take}
      onPressAddNewProfile={whom.addMember}
      onCloseIconPress={whom.close}
      onPressClose={whom.close}
      onPressAndroidBack={whom.close}
    />
  );
}

/**
 * The words take the width that the button leaves, so a long address wraps beside it.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 14, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 4 },
  label: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
});
