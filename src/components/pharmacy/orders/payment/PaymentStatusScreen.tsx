/*
 * Shows how the payment of one medicine order stands, from the order that the route params carry.
 * `medicinePayment` reads that order twice: one reading gives the note, the mode and the refund
 * facts, the other gives the state, amount and reference on the card. The two can differ when an
 * order has more than one payment record. The action at the end gets the whole order, not either
 * reading.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { View } from 'react-native';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, viewStyles } from '@/components/ui/theme';
import { useLightStatusBar } from '@/components/ui/useLightStatusBar';
import { PaymentReference } from '@/components/shared/payment/result/PaymentReference';
import { medicinePayment, type MedicineOrder } from '@/components/shared/payment/records/paymentRecord';
import { PaymentOrderDetails } from './PaymentOrderDetails';
import { PaymentStatusAction } from '@/components/shared/payment/records/PaymentStatusAction';
import { PaymentStatusCard } from './PaymentStatusCard';
import { StatusNote } from '@/components/shared/payment/records/StatusText';

export type PaymentStatusScreenParams = {
  item: MedicineOrder;
  paymentFor?: string;
  status?: string;
  patientId?: string;
};

/** The payment of one order of medicines. */
export function PaymentStatusScreen() {
  const navigation = useNavigation();
  useLightStatusBar(colors.ASTRONAUT_BLUE);
  const { item: order } = useRoute<RouteProp<{ PaymentStatusScreen: PaymentStatusScreenParams }>>().params;
  const { state, code, mode, refundedAt } = medicinePayment(order);
  // The card tells of a payment that can be asked about.
  const hasReference = order.PaymentOrdersPharma?.paymentRefId;
  // With a reference in `PaymentOrdersPharma` no payment is singled out, as in the first reading.
  // Without one, or with an empty one, the card goes by the first of `medicineOrderPayments`: a
  // success without a reference beside a pending 'P2' gives a pending card that names P2.
  const named = medicinePayment(order, hasReference ? undefined : order.medicineOrderPayments?.[0]);
  // Switches three things together: the 'Cancelled' line, the title of the date and the date
  // itself.
  const isRefund = code === 'TXN_REFUND';
  return (
    <View style={viewStyles.container}>
      <ScrollView bounces={false}>
        <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={() => navigation.goBack()} />
        <PaymentStatusCard state={named.state} amount={named.amount} orderId={order.orderAutoId}>
          <PaymentReference isBelow paymentId={named.reference} />
        </PaymentStatusCard>
        <PaymentOrderDetails
          isCancelled={isRefund}
          dateTitle={isRefund ? 'Date of Refund' : 'Order Date & Time'}
          date={isRefund ? refundedAt : order.orderDateTime}
          mode={mode}
        />
        <StatusNote text={paymentLooks[state].note} />
        <PaymentStatusAction paymentFor="pharmacy" item={order} />
      </ScrollView>
    </View>
  );
}
