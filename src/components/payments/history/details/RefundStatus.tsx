/*
 * Draws the page of a single refund from its route params, and requests nothing itself. The status
 * param is first turned into a state, which sets the look of the card and decides whether the
 * waiting note appears. Amount, order id, date and payment mode are handed down to the card and
 * the details below it.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { PaymentModes } from '@/config/strings/payments';
import { navigateToHome } from '@/helpers/navigation';
import { refundStateOf } from '../paymentRecord';
import { PaymentOrderDetails } from './PaymentOrderDetails';
import { PaymentStatusCard } from './PaymentStatusCard';
import { StatusNote, StatusText } from './StatusText';

export type RefundStatusParams = {
  orderAutoId?: number | string | null;
  refundAmount?: number | null;
  refundId?: string | null;
  initiationDate?: string | null;
  paymentMode?: string | null;
  /** Where it is not told, the refund is done. */
  refundStatus?: string | null;
};

/**
 * Promises a credit, so it is withheld when the state is 'refundFailed'; the other states show it.
 */
const NOTE = 'Note : The amount should be credited in your account in 10-14 business days';

/** One refund of an order of medicines. */
export function RefundStatus() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ RefundStatus: RefundStatusParams }>>();
  // An absent, null or empty status never reaches refundStateOf and counts as 'refunded'. A given
  // one is translated, as 'REFUND_REQUEST_RAISED' is to the state titled REFUND INITIATED.
  const state = params.refundStatus ? refundStateOf(params.refundStatus) : 'refunded';
  // The cast allows a lookup by any string; a mode that the table lacks gives undefined and ends
  // as an empty label.
  const mode = (PaymentModes as Record<string, string | undefined>)[params.paymentMode ?? ''] ?? '';
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView bounces={false}>
        <PaymentStatusCard state={state} amount={params.refundAmount} orderId={params.orderAutoId}>
          <StatusText testID="refundReferenceTitle">{'Refund Ref. Number - '}</StatusText>
          <StatusText testID="refundReference">{params.refundId || '--'}</StatusText>
        </PaymentStatusCard>
        <PaymentOrderDetails dateTitle="Date of Refund" date={params.initiationDate} mode={mode} />
        <StatusNote text={state === 'refundFailed' ? undefined : NOTE} />
        <Button title="GO TO HOME" onPress={() => navigateToHome()} style={styles.button} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', width: '80%', marginVertical: 20 } });
