import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { Order } from '@/components/shared/orders/medicines/order';
import { DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK } from '@/config/tables/labTestWords';
import { paymentOrderOf } from '@/graphql/calls/pharmacy';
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

/**
 * What is to be paid in cash at the door, and the way to pay it before. Nothing when nothing is, or when the medicines
 * were ordered on another device.
 */
export function usePayNow(order: Order) {
  const { transactionId, orderAutoId } = order;
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const owed = transactionId && isOwed(order) ? transactionId : 0;
  const { answer, load } = useLoad(
    'OrderDetailsScene_getOrderInternal',
    async () => {
      const order_id = await paymentOrderOf(owed);
      if (!order_id) return undefined;
      const { data } = await client.query({ query: GET_ORDER_INFO, variables: { order_id } });
      return data.getOrderInternal && { ...data.getOrderInternal, paymentOrderId: order_id };
    },
    { key: owed ? String(owed) : '', isLive: true },
  );
  const isWithBank = answer?.payment_status === 'PENDING';
  const due = answer ? stillToPay(answer) : 0;

  useAskAgain(isWithBank, load);

  if (!owed || !answer || !due) return undefined;
  const { paymentOrderId } = answer;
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
