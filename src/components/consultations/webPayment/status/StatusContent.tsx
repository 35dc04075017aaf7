/*
 * Lays out the body of the status screen from three sources: the booking's details in the route's
 * parameters, the payment as usePaymentStatus reports it, and the patient's location. It keeps no
 * state and asks for nothing itself. The outcome decides whether the payment reference with its
 * invoice actions and the next steps appear, and the savings decide on the membership blocks. The
 * status card, the appointment, the note and the medicine note are there for each outcome.
 */
import { StyleSheet, View } from 'react-native';
import { ConsultationSteps } from '@/components/shared/booking/ConsultationSteps';
import { InvoiceActions } from '@/components/shared/booking/invoice/InvoiceActions';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { PaymentReference } from '@/components/shared/payment/result/PaymentReference';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { consultPayment } from '@/config/strings/appointments';
import type { LocationDetails } from '@/helpers/address';
import { modeOf } from '@/helpers/consultations/doctorRecord';
import { getDate } from '@/helpers/dates';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { generateTestID } from '@/helpers/testId';
import { CurrentLocation } from '../../locationCapture/CurrentLocation';
import { AddedOrvanaPlanWithValidity } from '../membership/AddedOrvanaPlanWithValidity';
import { OrvanaCard } from '../membership/OrvanaCard';
import { OrvanaSavings } from '../membership/OrvanaSavings';
import type { PaymentStatusParams } from '../types';
import { StatusCard } from './StatusCard';
import type { PaymentState } from './usePaymentStatus';

/**
 * The payment is passed whole, so that the status, the display number, the savings and the
 * subscription come from the same render of usePaymentStatus.
 */
type StatusContentProps = {
  params: PaymentStatusParams;
  payment: PaymentState;
  /** The patient's. */
  location: LocationDetails | null;
};

export function StatusContent({ params, payment, location }: StatusContentProps) {
  // The price and the appointment's details come from the booking, so they can be shown even when
  // the back end's answer failed to load. The display number comes from that answer and is empty
  // without it.
  const { orderId, patientId, price, doctorName, appointmentType, appointmentDateTime, planSelected } =
    params.orderDetails;
  // Savings are above zero only for a paid consultation at the member price, so the two membership
  // blocks below need no test of the outcome. With savings of 100, a user who bought a plan along
  // sees that plan with its validity, and one who did not sees just the amount. The two never
  // appear together.
  const { outcome, savings } = payment;
  // Some states may have no note. A single space is rendered in its place, so the text element is
  // not empty.
  const { note } = paymentLooks[paymentStateOf(payment.status)];
  return (
    <>
      <StatusCard status={payment.status} price={price} displayId={payment.displayId} />
      {outcome === 'success' && (
        <View style={styles.card}>
          <PaymentReference paymentId={params.paymentId}>
            <InvoiceActions invoice={{ appointmentId: orderId, patientId }} />
          </PaymentReference>
        </View>
      )}
      <View style={styles.card}>
        <SectionName leftText={consultPayment.appointmentDetails} isInside />
        <Text {...generateTestID('appointmentTime')} style={styles.text}>
          {`${modeOf(appointmentType)} Consultation,${getDate(appointmentDateTime)}`}
        </Text>
        <Text {...generateTestID('doctorName')} style={styles.title}>
          {doctorName}
        </Text>
      </View>
      {/* What happens next is not told after a failed payment: no doctor will call. */}
      {outcome !== 'failure' && (
        <View style={styles.bordered}>
          <ConsultationSteps hasOrders={false} />
        </View>
      )}
      {savings > 0 && planSelected && (
        <AddedOrvanaPlanWithValidity
          orvanaSavings={savings}
          orvanaPlanDetails={payment.subscription}
          isConsult
        />
      )}
      {savings > 0 && !planSelected && (
        <OrvanaCard>
          <OrvanaSavings amount={savings} on="purchase" />
        </OrvanaCard>
      )}
      {location && (
        <View style={styles.bordered}>
          <CurrentLocation location={location} />
        </View>
      )}
      <Text {...generateTestID('note')} style={[styles.text, styles.section]}>
        {note ?? ' '}
      </Text>
      <View style={styles.card}>
        <Text {...generateTestID('medicineNote')} style={styles.text}>
          {consultPayment.medicineNote}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 6, marginHorizontal: 20, padding: 16 },
  section: { marginHorizontal: 20 },
  bordered: { marginHorizontal: 20, borderRadius: 8, backgroundColor: colors.WHITE },
  title: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
