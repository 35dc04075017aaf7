import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { Order } from '@/components/shared/orders/medicines/order';
import { DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { GET_ORDER_INFO } from '@/graphql/documents/payments/orders';
import { navigateToPayment } from '@/helpers/labTests/payment';
import { isOrder } from '@/helpers/orderStatus';
import { stillToPay } from '@/helpers/payments/paymentStates';
import { useAskAgain } from '@/helpers/useAskAgain';
import { useLoad } from '@/helpers/useLoad';

/** The money is still to be taken at the door. */
const isOwed = ({ currentStatus, medicineOrderPayments }: Order) =>
  Boolean(medicineOrderPayments?.[0]?.paymentType?.endsWith('COD')) &&
  !(['received', 'over', 'failed', 'cancelling'] as const).some((trait) => isOrder(trait, currentStatus));

/** What is to be paid in cash at the door, and the way to pay it before. Nothing when nothing is. */
export function usePayNow(order: Order) {
  const { transactionId, orderAutoId } = order;
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const paymentOrderId = transactionId && isOwed(order) ? String(transactionId) : undefined;
  const { answer: asked, load } = useLoad(
    'OrderDetailsScene_getOrderInternal',
    async () => {
      const variables = { order_id: paymentOrderId ?? '' };
      return (await client.query({ query: GET_ORDER_INFO, variables })).data.getOrderInternal;
    },
    { key: paymentOrderId ?? '', isLive: true },
  );
  const isWithBank = asked?.payment_status === 'PENDING';
  const due = asked ? stillToPay(asked) : 0;

  useAskAgain(isWithBank, load);

  if (!paymentOrderId || !due) return undefined;
  return {
    due,
    /** The user has paid online and the bank has not decided: nobody may pay again meanwhile. */
    isWithBank,
    /** Shipments that were ordered together are paid together. */
    isForOthersToo: (order.meta?.totalShipments ?? 1) > 1 && due > (order.estimatedAmount ?? 0),
    pay: () =>
      void navigateToPayment(client, {
        paymentOrderId,
        navigation,
        order: { displayId: orderAutoId },
        source: DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK.TRACK_ORDER,
      }),
  };
}
