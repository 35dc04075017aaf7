/*
 * Shows how the payment for one order went. The order comes whole in the route parameters and is
 * turned, with the optional status, into a payment record that feeds the status card and the
 * notes. Consultations and membership plans share the page: isPlan decides which order number,
 * which invoice and which description they get. The action at the bottom gets the order and the
 * status themselves, not the record.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ConsultationSteps } from '@/components/shared/booking/ConsultationSteps';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { colors, viewStyles } from '@/components/ui/theme';
import { useLightStatusBar } from '@/components/ui/useLightStatusBar';
import { consultPayment as texts } from '@/config/strings/appointments';
import { LocalStrings } from '@/config/strings/localStrings';
import { modeOf } from '@/helpers/consultations/doctorRecord';
import {
  getConsultPaymentSummary,
  isPlan,
  momentOf,
  planPaymentOf,
  type ConsultOrder,
} from '@/components/shared/payment/records/paymentRecord';
import { ConsultStatusCard } from './ConsultStatusCard';
import { PaymentStatusAction } from '@/components/shared/payment/records/PaymentStatusAction';
import { StatusNote, StatusText } from '@/components/shared/payment/records/StatusText';

export type ConsultPaymentScreenParams = {
  item: ConsultOrder;
  paymentFor?: string;
  /**
   * Goes into the invoice of the order; when missing, an empty string is handed on.
   */
  patientId?: string;
  status?: string;
};

/**
 * A plan is named in capitals, or is undefined when it has no name. For an appointment of type
 * 'ONLINE' the text begins with 'Online Consultation,' and the moment follows.
 */
const whatWasBought = (order: ConsultOrder) =>
  isPlan(order)
    ? order.subscriptionOrderDetails?.group_plan?.name?.toUpperCase()
    : `${modeOf(order.appointmentType)} Consultation,${momentOf(order.appointmentDateTime)}`;

/** The payment of one consultation or membership plan. */
export function ConsultPaymentScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ ConsultPaymentScreen: ConsultPaymentScreenParams }>>();
  useLightStatusBar(colors.SHERPA_BLUE);
  const { item: order, patientId, status } = params;
  // The same status also goes to PaymentStatusAction below; pass both the same value, or the card
  // and the button could speak of different outcomes.
  const payment = getConsultPaymentSummary(order, status);
  // Undefined for a consultation, and also for a plan without subscription details. The order
  // number then comes from displayId, and no planInvoice is passed.
  const plan = isPlan(order) ? order.subscriptionOrderDetails : undefined;
  // This is used only when the payment has not failed, as the failure note comes first. A paid
  // order thus gets the single space, a pending one the pending note.
  const pendingNote = payment.code === 'PENDING' ? LocalStrings.pendingNote : ' ';
  // The scroll view takes the height that is left, and the action stands outside it, so the button
  // stays in view however long the page is.
  return (
    <View style={viewStyles.container}>
      <ScrollView bounces={false} style={styles.fill}>
        <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={() => navigation.goBack()} />
        <View style={styles.page}>
          <ConsultStatusCard
            payment={payment}
            orderId={plan ? plan.order_id : order.displayId}
            invoice={{
              appointmentId: order.id ?? '',
              patientId: patientId ?? '',
              planInvoice: plan ? { url: planPaymentOf(order).invoice_url } : undefined,
            }}
          />
          <Separator />
          <View style={styles.details}>
            <StatusText testID={texts.appointmentDetails} role="heading" aria-level={2}>
              {texts.appointmentDetails}
            </StatusText>
            <StatusText testID="bought" color={colors.APP_GREEN}>
              {whatWasBought(order)}
            </StatusText>
            {!!order.doctor?.name && <StatusText testID="doctorName">{order.doctor.name}</StatusText>}
          </View>
          <ConsultationSteps hasOrders={false} />
          <StatusNote text={payment.state === 'failed' ? LocalStrings.failureNote : pendingNote} />
          <View style={styles.card}>
            <StatusText testID="medicineNote">{texts.medicineNote}</StatusText>
          </View>
        </View>
      </ScrollView>
      <View style={styles.bottom}>
        <PaymentStatusAction paymentFor="consult" item={order} paymentStatus={status} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: 16, padding: 20 },
  details: { gap: 4 },
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  bottom: { backgroundColor: colors.WHITE },
});
