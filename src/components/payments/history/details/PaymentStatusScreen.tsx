/*
 * Shows the payment of one medicine order, from the order that arrives in the route params. The
 * order is first reduced to a payment record, whose fields then feed the status card, the details
 * and the note. The order itself goes on to the action at the end.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { LocalStrings } from '@/config/strings/localStrings';
import { PaymentReference } from '../../results/confirmation/PaymentReference';
import { medicinePayment, type MedicineOrder, type PaymentState } from '../paymentRecord';
import { PaymentOrderDetails } from './PaymentOrderDetails';
import { PaymentStatusAction } from './PaymentStatusAction';
import { PaymentStatusCard } from './PaymentStatusCard';
import { StatusNote } from './StatusText';

/**
 * Paid and failed refunds have no entry, so the note receives undefined for them.
 */
const notes: Partial<Record<PaymentState, string>> = {
  failed: LocalStrings.failureNote,
  pending: LocalStrings.pendingNote,
  refunded: LocalStrings.refundNote,
  refundInitiated: LocalStrings.refundNote,
};

/** The payment of one order of medicines. */
export function PaymentStatusScreen() {
  const navigation = useNavigation();
  // The whole order must be in the params, as nothing is fetched here by its id.
  const { item: order } = useRoute<RouteProp<{ PaymentStatusScreen: { item: MedicineOrder } }>>().params;
  const { state, code, amount, reference, mode, refundedAt } = medicinePayment(order);
  // Taken from the code, while the card and the note go by the state. For a refund the details
  // show the date of the refund, otherwise the time of the order.
  const isRefund = code === 'TXN_REFUND';
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView bounces={false}>
        <PaymentStatusCard state={state} amount={amount} orderId={order.orderAutoId}>
          <PaymentReference paymentId={reference || '--'} />
        </PaymentStatusCard>
        <PaymentOrderDetails
          isCancelled={isRefund}
          dateTitle={isRefund ? 'Date of Refund' : 'Order Date & Time'}
          date={isRefund ? refundedAt : order.orderDateTime}
          mode={mode}
        />
        <StatusNote text={notes[state]} />
        <PaymentStatusAction paymentFor="pharmacy" item={order} />
      </ScrollView>
    </View>
  );
}
