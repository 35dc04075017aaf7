import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PaidWays } from '@/components/shared/payment/PaidWays';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { PaymentReference } from '@/components/shared/payment/result/PaymentReference';
import {
  amountText,
  medicinePayment,
  type MedicineOrder,
} from '@/components/shared/payment/records/paymentRecord';
import { PaymentOrderDetails } from './PaymentOrderDetails';
import { PaymentStatusAction } from '@/components/shared/payment/records/PaymentStatusAction';
import { PaymentStatusCard } from './PaymentStatusCard';
import { StatusNote } from '@/components/shared/payment/records/StatusText';

type PaymentStatusParams = { item: MedicineOrder; patientId?: string };

/** The payment of one order of medicines. */
export function PaymentStatusScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ PaymentStatusScreen: PaymentStatusParams }>>();
  const { item: order, patientId } = params;
  const payment = medicinePayment(order);
  const { state, code, reference, mode, refundedAt } = payment;
  const isRefund = code === 'TXN_REFUND';
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView bounces={false}>
        <ForPatient patientIds={[patientId]} style={styles.patient} />
        <PaymentStatusCard state={state} amount={amountText(payment)} orderId={order.orderAutoId}>
          {state === 'paid' && <PaidWays paid={payment.paid} />}
          <PaymentReference paymentId={reference || '--'} />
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

const styles = StyleSheet.create({ patient: { marginHorizontal: 16, marginTop: 12 } });
