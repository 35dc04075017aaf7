import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Destination } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { GivenBack } from '@/components/shared/payment/GivenBack';
import { PaidWays } from '@/components/shared/payment/PaidWays';
import type { BusinessLine, PaymentOutcome } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { Pending } from '@/components/ui/icons/Pending';
import { Success } from '@/components/ui/icons/Success';
import { News } from '@/components/ui/News';
import { readable } from '@/components/ui/readable';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { payment } from '@/config/strings/payments';
import { getInternalOrder } from '@/graphql/calls/payments';
import { useClient } from '@/graphql/client/context';
import { GET_ORDER_INFO } from '@/graphql/documents/payments/orders';
import { firePaymentOrderStatusEvent, type PaymentInformation } from '@/helpers/analytics/paymentEvents';
import { rupees } from '@/helpers/money';
import { goToConsultRoom, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { givenIn, paidInOrder } from '@/helpers/payments/paidBy';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { paymentPageNameForUxcam, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { useAskAgain } from '@/helpers/useAskAgain';
import { useLoad } from '@/helpers/useLoad';
import type { ProcessResult } from '@/platform/payments';
import { PaymentReference } from '@/components/shared/payment/result/PaymentReference';
import { useOwnOrder } from './useOwnOrder';

export type PaymentConfirmationParams = {
  paymentId?: string;
  businessLine: BusinessLine;
  paymentStatus: PaymentOutcome;
  amount: number | string;
  defaultClevertapEventParams?: PaymentInformation;
  payload?: ProcessResult;
  /** The page of the order that asked for the payment, if it is the user's own. */
  ownOrder?: Destination<'OrderDetailsScene' | 'TestOrderDetails'>;
};

const CONFIRMED =
  'Note : Your Order is confirmed, please login with mobile number used to place this order to proceed further.';

const goHome = () => goToConsultRoom();

/** What was paid for, once it is paid. */
function usePaidOrder({ paymentStatus, paymentId }: PaymentConfirmationParams) {
  const client = useClient();
  const key = paymentStatus === 'success' ? (paymentId ?? '') : '';
  const { state, answer } = useLoad(
    'paidByLink',
    async () => {
      const variables = { order_id: key };
      const [{ data }, order] = await Promise.all([
        client.query({ query: GET_ORDER_INFO, variables }),
        getInternalOrder(client, key),
      ]);
      return { order, medicines: data.getOrderInternal?.PharmaOrderDetails?.medicineOrderDetails };
    },
    { key },
  );
  return { isAsking: Boolean(key) && state === 'loading', ...answer };
}

/** What became of the payment, also where the bank decides while the page is open. */
function usePaymentStatus({ paymentId, businessLine, ...given }: PaymentConfirmationParams) {
  const client = useClient();
  const [status, setStatus] = useState(given.paymentStatus);
  async function ask() {
    if (!paymentId) return;
    const state = paymentStateOf(await paymentStatusOf(client, paymentId).catch(() => undefined));
    if (state === 'paid') setStatus('success');
    else if (state === 'failed' || state === 'refunded')
      navigateToScreenWithEmptyStack(AppRoutes.PaymentFailed, {
        paymentId,
        businessLine,
        amount: Number(given.amount),
        orderDetails: {},
      });
  }
  useAskAgain(status === 'pending', () => void ask());
  return status;
}

/** What became of a payment that a payment link asked for. */
export function PaymentConfirmation() {
  const { params } = useRoute<RouteProp<{ PaymentConfirmation: PaymentConfirmationParams }>>();
  const { paymentId, businessLine, defaultClevertapEventParams } = params;
  const paymentStatus = usePaymentStatus(params);
  const { isAsking, order, medicines } = usePaidOrder({ ...params, paymentStatus });
  const paid = paidInOrder(order);
  const own = useOwnOrder(order, medicines?.[0]?.orderAutoId);
  const ownOrder = params.ownOrder ?? own.page;
  const isPaid = paymentStatus === 'success';
  const title = isPaid ? ' PAYMENT SUCCESSFUL' : 'PAYMENT PENDING';
  const confirmed = ownOrder || own.isOwn ? 'Note : Your order is paid.' : CONFIRMED;
  const note = isPaid ? confirmed : payment.intimateNoteOnceBankConfirmsPayment;
  // Nobody reads first that they are somebody else.
  const isNoteKnown = !isPaid || ownOrder || !(isAsking || own.isAsking);

  const begin = useEffectEvent(() => {
    tagScreenForUxCam(paymentPageNameForUxcam(businessLine));
    if (defaultClevertapEventParams)
      firePaymentOrderStatusEvent(paymentStatus, params.payload, defaultClevertapEventParams);
  });
  useEffect(() => begin(), []);
  useBackPress(useIsFocused(), goHome);
  useOrdersSeen(isPaid ? paymentId : undefined);

  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title="PAYMENT STATUS" onPressLeftIcon={goHome} />
      <ScrollView contentContainerStyle={styles.page}>
        <News
          role="status"
          style={[styles.card, { backgroundColor: isPaid ? colors.SUCCESS : colors.PENDING }]}
        >
          {isPaid ? <Success /> : <Pending />}
          <Text
            {...generateTestID(title)}
            role="heading"
            aria-level={2}
            style={[styles.title, isPaid && styles.paid]}
          >
            {title}
          </Text>
          <Text {...generateTestID('amount')} style={styles.amount}>
            {isAsking ? '' : rupees(givenIn(paid) || params.amount)}
          </Text>
          <PaidWays paid={paid} />
          <GivenBack refunds={order?.refunds} />
          <PaymentReference paymentId={paymentId} />
        </News>
        {isNoteKnown && (
          <Text {...generateTestID(note)} style={styles.note}>
            {note}
          </Text>
        )}
        {ownOrder && (
          <Button
            title="VIEW ORDER"
            onPress={() => navigateToScreenWithEmptyStack(ownOrder.name, ownOrder.params)}
          />
        )}
        <Button title={payment.goToHomePage} testID="homepage" onPress={goHome} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  card: { alignItems: 'center', gap: 8, padding: 20, borderRadius: 10 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  paid: { color: readable.green },
  amount: { ...fonts.IBMPlexSansBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  note: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
