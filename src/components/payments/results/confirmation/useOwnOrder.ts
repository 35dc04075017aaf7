/*
 * Tells whether an order belongs to the user, by looking for its customer id among the payment
 * customer id and the ids of all the user's patients. A page is worked out only for an own order.
 * While isAsking is true, isOwn may still change from false to true.
 */
import { useGetJuspayId } from '@/components/shared/payment/customer/useGetJuspayId';
import { DIAGNOSTIC_ORDER_CANCELLED_STATUS } from '@/config/tables/labTestStatuses';
import type { InternalOrder } from '@/graphql/calls/payments';
import { useAllCurrentPatients } from '@/providers/patients';
import { medicineOrderPage, testOrderPage } from '../../pay/outcome/resultPage';

/**
 * A medicine order goes first. Otherwise the first test order that is not cancelled counts, and if
 * there is none, there is no page.
 */
function pageOf({ DiagnosticsPaymentDetails }: InternalOrder, medicineOrder?: number | null) {
  if (medicineOrder) return medicineOrderPage(medicineOrder);
  const tests = DiagnosticsPaymentDetails?.ordersList?.find(
    (one) => !DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(one?.orderStatus ?? ''),
  );
  return tests ? testOrderPage(String(tests.id)) : undefined;
}

/** Who follows a payment link may pay for somebody else: whether the order is the user's own, and its page. */
export function useOwnOrder(order: InternalOrder | undefined, medicineOrder?: number | null) {
  const { cusId, isfetchingId } = useGetJuspayId();
  const { allCurrentPatients } = useAllCurrentPatients();
  const owners = [cusId, ...allCurrentPatients.map(({ id }) => id)];
  // An order without a customer id is never the user's own, even if cusId is missing as well.
  const isOwn = Boolean(order?.customer_id && owners.includes(order.customer_id));
  return { isAsking: isfetchingId, isOwn, page: order && isOwn ? pageOf(order, medicineOrder) : undefined };
}
