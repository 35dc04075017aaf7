import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { GET_ORDER_INFO } from '@/graphql/documents/payments/orders';
import { navigateToPayment } from '@/helpers/labTests/payment';
import { useLoad } from '@/helpers/useLoad';
import { totalOf, type UnpaidOrder } from './model';

/** What is to be paid for orders that were booked together, and the way to the payment. */
export function usePaymentLink(order: UnpaidOrder, orders: readonly UnpaidOrder[]) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { setLoading } = useUIElements();
  const paymentOrderId = order.paymentOrderId ?? '';
  const { answer: asked } = useLoad(
    'PaymentLink_getOrderInternal',
    async () => {
      const variables = { order_id: paymentOrderId };
      const { data } = await client.query({ query: GET_ORDER_INFO, variables });
      return data.getOrderInternal?.total_amount;
    },
    { key: paymentOrderId },
  );

  return {
    /** The payment can ask for less than the orders cost together. */
    total: asked ?? totalOf(orders),
    async pay(source: string) {
      setLoading(true);
      await navigateToPayment(client, {
        paymentOrderId,
        navigation,
        order,
        source,
        displayIds: JSON.stringify(orders.map(({ displayId }) => displayId)),
      });
      setLoading(false);
    },
  };
}
