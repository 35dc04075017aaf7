/*
 * Draws a card for each consultation payment from `useBankPayments` that fits the selection. The
 * payments come from that hook and not from the parent, which passes in nothing but the selection.
 * The filter and the card both read the order through `detailsOf`, and the button of a card hands
 * its payment to `openBankPayment`.
 */
import { StyleSheet, View } from 'react-native';
import type { BookingInput } from '@/components/shared/booking/types';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { openBankPayment } from '@/components/shared/payment/useBankCheck';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { payment as texts } from '@/config/strings/payments';
import { getDate } from '@/helpers/dates';
import { exactRupees } from '@/helpers/money';
import type { BankPayment } from '@/helpers/payments/bankPayments';
import { useBankPayments } from '@/helpers/payments/useBankPayments';
import { generateTestID } from '@/helpers/testId';
import type { Selection } from './model';

/**
 * The cast checks nothing at run time, so both members are optional and callers have to expect
 * undefined. `orderDetails` itself must be an object, since a member is read from it straight
 * away.
 */
const detailsOf = ({ orderDetails }: BankPayment) =>
  orderDetails as { doctorName?: string; appointmentInput?: BookingInput };

/** Consultations whose payment a bank still decides: the back end lists them only after that. */
export function WaitingBookings({ selection }: { selection: Selection }) {
  // With 'ALL' the details are not looked at. For one patient, a payment without
  // `appointmentInput` compares undefined with the id and drops out, although it is listed for the
  // family.
  const isSelected = (payment: BankPayment) =>
    selection === 'ALL' || detailsOf(payment).appointmentInput?.patientId === selection.id;
  // The business line is tested first, so that `isSelected` reads the details of consultations
  // alone, whose shape `detailsOf` assumes. With no match the result is an empty array, which
  // draws nothing.
  return useBankPayments()
    .filter((payment) => payment.businessLine === 'consult' && isSelected(payment))
    .map((payment) => <WaitingBooking key={payment.paymentId} payment={payment} />);
}

/**
 * The doctor, patient and time may be missing from the details, and the card is drawn all the
 * same; the amount comes from the payment itself.
 */
function WaitingBooking({ payment }: { payment: BankPayment }) {
  const { doctorName, appointmentInput } = detailsOf(payment);
  return (
    <View {...generateTestID('waitingBooking')} accessible={false} style={styles.card}>
      <Text style={styles.label}>{texts.paymentPending.toUpperCase()}</Text>
      <Text style={styles.doctor}>{doctorName}</Text>
      <ForPatient patientIds={[appointmentInput?.patientId]} style={styles.text} />
      <Text style={styles.text}>{getDate(appointmentInput?.appointmentDateTime)}</Text>
      <Text style={styles.text}>
        {`Your appointment is confirmed once the bank has let your payment of ${exactRupees(payment.asked)} through.`}
      </Text>
      <Button title={texts.viewStatus} onPress={() => openBankPayment(payment)} style={styles.status} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.pageCard, gap: 4 },
  label: { ...fonts.IBMPlexSansBold(13), color: colors.Orange4 },
  doctor: { ...fonts.IBMPlexSansSemiBold(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  status: { marginTop: 8 },
});
