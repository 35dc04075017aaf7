/*
 * Draws the card about the consultation on the page that reports its payment: the payment's
 * numbers, the invoice buttons, then the time, a possible delay and the doctor. Most of it comes
 * from the parameters that the payment screen handed on, while the display id and the invoice are
 * passed in by the page. The card keeps no state, so a number or an invoice that arrives later
 * shows as soon as the page renders it again.
 */
import { StyleSheet, View } from 'react-native';
import { InvoiceActions } from '@/components/shared/booking/invoice/InvoiceActions';
import type { Invoice } from '@/components/shared/booking/invoice/useInvoice';
import { PaymentInfo } from '@/components/shared/payment/result/PaymentInfo';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { consultPayment } from '@/config/strings/appointments';
import { modeOf } from '@/helpers/consultations/doctorRecord';
import { getDate } from '@/helpers/dates';
import { getConsultDelayMessage } from '@/helpers/consultations/appointments';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { ConsultResultParams } from './model';

type AppointmentInfoProps = {
  params: ConsultResultParams;
  /**
   * The page prefers the number in the payment order and falls back to the one from the checkout,
   * so this can change while the card is on the screen.
   */
  displayId?: string | number | null;
  /** Missing until the consultation is paid. */
  invoice?: Invoice;
};

export function AppointmentInfo({ params, displayId, invoice }: AppointmentInfoProps) {
  const { orderDetails, delayExpected, delayTime } = params;
  const { doctorName, appointmentType, appointmentDateTime } = orderDetails;
  // When no delay is expected, the message is not even built and the value stays false or
  // undefined. The double negation below then keeps the padded, coloured box off the card, and
  // does the same for an empty message.
  const delay = delayExpected && getConsultDelayMessage(appointmentDateTime ?? undefined, delayTime);
  return (
    <View style={styles.card}>
      <PaymentInfo orderIds={displayId} paymentId={params.paymentId} />
      {invoice && (
        <View style={styles.invoice}>
          <InvoiceActions
            invoice={invoice}
            isEmailFaded={false}
            screen="payment_status_consult"
            doctorId={params.doctorId}
          />
        </View>
      )}
      <Text role="heading" aria-level={2} style={styles.title}>
        {consultPayment.appointmentDetails}
      </Text>
      <Text {...generateTestID('appointmentTime')} style={styles.time}>
        {`${modeOf(appointmentType)} Consultation${ifKnown`, ${getDate(appointmentDateTime ?? null)}`}`}
      </Text>
      {!!delay && (
        <Text {...generateTestID('delay')} style={styles.delay}>
          {delay}
        </Text>
      )}
      <Text {...generateTestID('doctorName')} style={styles.doctor}>
        {doctorName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.frame, gap: 10, padding: 16 },
  invoice: { borderTopWidth: 0.5, borderTopColor: 'rgba(2, 71, 91, 0.2)' },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  time: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.CONSULT_SUCCESS_TEXT },
  delay: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 17,
    padding: 8,
    borderRadius: 4,
    color: colors.WHITE,
    backgroundColor: colors.CONSULT_SUCCESS_TEXT,
  },
  doctor: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
});
