import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import type { Order } from '@/components/shared/orders/medicines/order';
import { DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { GET_ORDER_INFO } from '@/graphql/documents/payments/orders';
import { navigateToPayment } from '@/helpers/labTests/payment';
import { useNewestWins } from '@/helpers/newestWins';
import { isTerminalStatus } from '@/helpers/orderStatus';

/** What is to be paid in cash at the door, and the way to pay it before. Nothing when nothing is. */
export function usePayNow({ transactionId, orderAutoId, currentStatus }: Order) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const loads = useNewestWins();
  const isFocused = useIsFocused();
  const [due, setDue] = useState<number | null>();
  const paymentOrderId =
    transactionId && !isTerminalStatus(currentStatus) ? String(transactionId) : undefined;

  const load = useEffectEvent((order_id: string) =>
    loads.run(() => client.query({ query: GET_ORDER_INFO, variables: { order_id } }), {
      onAnswer: ({ data: { getOrderInternal: payment } }) =>
        setDue(payment?.payment_status === 'COD_COMPLETE' ? payment.total_amount : undefined),
    }),
  );
  // It may have been paid on the page that lay over this one.
  useEffect(() => {
    if (isFocused && paymentOrderId) load(paymentOrderId);
  }, [isFocused, paymentOrderId]);

  if (!paymentOrderId || !due) return undefined;
  return {
    due,
    pay: () =>
      void navigateToPayment(client, {
        paymentOrderId,
        navigation,
        order: { displayId: orderAutoId },
        source: DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK.TRACK_ORDER,
      }),
  };
}
