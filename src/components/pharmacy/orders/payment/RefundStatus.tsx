import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { navigateToHome } from '@/helpers/navigation';
import { methodName } from '@/helpers/payments/methodName';
import { givenBackBy, givenBackText } from '@/helpers/payments/paidBy';
import { refundStateOf } from '@/components/shared/payment/records/paymentRecord';
import { PaymentOrderDetails } from './PaymentOrderDetails';
import { PaymentStatusCard } from './PaymentStatusCard';
import { StatusNote, StatusText } from '@/components/shared/payment/records/StatusText';

export type RefundStatusParams = {
  orderAutoId?: number | string | null;
  refundAmount?: number | null;
  refundId?: string | null;
  initiationDate?: string | null;
  /** The way in which it comes back. */
  paymentMode?: string | null;
  /** A refund without a status is done. */
  refundStatus?: string | null;
};

/** One refund of an order of medicines. */
export function RefundStatus() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ RefundStatus: RefundStatusParams }>>();
  const { refundAmount, paymentMode } = params;
  const state = params.refundStatus ? refundStateOf(params.refundStatus) : 'refunded';
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView bounces={false}>
        <PaymentStatusCard
          state={state}
          amount={givenBackText(givenBackBy({ refundAmount, mode: paymentMode }))}
          orderId={params.orderAutoId}
        >
          <StatusText testID="refundReferenceTitle">{'Refund Ref. Number - '}</StatusText>
          <StatusText testID="refundReference">{params.refundId || '--'}</StatusText>
        </PaymentStatusCard>
        <PaymentOrderDetails
          dateTitle="Date of Refund"
          date={params.initiationDate}
          mode={methodName(paymentMode)}
        />
        <StatusNote text={paymentLooks[state].note} />
        <Button title="GO TO HOME" onPress={() => navigateToHome()} style={styles.button} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ button: { width: 'auto', margin: 16 } });
