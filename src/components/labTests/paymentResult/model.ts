import { compact } from 'es-toolkit/array/compact';
import { sumBy } from 'es-toolkit/math/sumBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { PaymentOutcome } from '@/components/shared/payment/types';
import { DIAGNOSTIC_ORDER_CANCELLED_STATUS } from '@/config/tables/labTestStatuses';
import type { GET_DIAGNOSTIC_ORDER_LIST_DETAILS } from '@/graphql/documents/labTests/orders';
import type { GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import type { PaymentInformation } from '@/helpers/analytics/paymentEvents';
import { twoDecimals } from '@/helpers/money';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import type { ProcessResult } from '@/platform/payments';

type Record = { [key: string]: unknown };

/** What the page is opened with: by the payment screen, or by the review of an order that is not paid online. */
export type LabTestResultParams = {
  paymentId?: string;
  paymentStatus: PaymentOutcome;
  /** In rupees. */
  amount?: number;
  /** As the checkout of lab tests has made it. */
  orderDetails: {
    orderId?: string | null;
    displayId?: string | number | null;
    amount?: number;
    cartSaving?: number | string;
    orvanaSaving?: number | string;
  };
  /** The order to which tests were added. */
  isModify?: { id: string; displayId?: number | string | null; totalOrvanaCashback?: number | null } | null;
  isCOD?: boolean;
  isOrvanaAddedToCart?: boolean;
  isResampleFlow?: boolean;
  /** The bank decided late: what it pays for has left the cart, which may hold other tests by now. */
  isLate?: boolean;
  eventAttributes?: Record;
  /** What was ordered for whom. The review names it otherwise than the payment screen. */
  verticalSpecificEventAttributes?: Record;
  verticalSpecificData?: Record;
  defaultClevertapEventParams?: PaymentInformation;
  payload?: ProcessResult;
};

type Present<Value> = NonNullable<Value>;

type InternalOrder = Present<ResultOf<typeof GET_INTERNAL_ORDER>['getOrderInternal']>;
type PaidTests = Present<Present<InternalOrder['DiagnosticsPaymentDetails']>['ordersList']>;
/** The tests of one patient. */
type PaidOrder = Present<PaidTests[number]>;
export type PaidTest = Present<Present<PaidOrder['diagnosticOrderLineItems']>[number]>;

export type ChangedOrder = Present<
  Present<ResultOf<typeof GET_DIAGNOSTIC_ORDER_LIST_DETAILS>['getDiagnosticOrderDetails']>['ordersList']
>;

export type Payment = ReturnType<typeof paymentIn>;

export function paymentIn({ getOrderInternal: order }: ResultOf<typeof GET_INTERNAL_ORDER>) {
  if (!order) throw new Error('There is no such payment');
  return {
    isPaid: paymentStateOf(order.payment_status) === 'paid',
    method: order.payment_method_type,
    instrument: order.payment_method,
    // The bank may have decided after one of them was cancelled.
    orders: compact(order.DiagnosticsPaymentDetails?.ordersList ?? []).filter(
      ({ orderStatus }) => !DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(orderStatus ?? ''),
    ),
    plan: order.SubscriptionOrderDetails ?? undefined,
    offerAmount: sumBy(order.offers?.[0]?.benefits ?? [], (benefit) => benefit?.amount ?? 0),
    heldCredits: sumBy(
      order.internal_orders ?? [],
      (line) => line?.health_credits?.health_credits_blocked ?? 0,
    ),
  };
}

export const testsOf = <Test>(order: { diagnosticOrderLineItems?: readonly (Test | null)[] | null }) =>
  (order.diagnosticOrderLineItems ?? []).filter((test) => test !== null);

/** The health credits that members earn; those of a change alone, where tests were added. */
export function cashbackOf(
  { isModify }: LabTestResultParams,
  orders: readonly PaidOrder[],
  changed?: ChangedOrder,
) {
  const inOrder = (order: { totalOrvanaCashback?: number | null }) =>
    Math.round(order.totalOrvanaCashback ?? 0);
  if (isModify) return changed ? inOrder(changed) - inOrder(isModify) : 0;
  return sumBy(orders, inOrder);
}

export function amountsOf({ orderDetails, amount, ...params }: LabTestResultParams, isMember: boolean) {
  const cartSaving = Number(orderDetails.cartSaving) || 0;
  const orvanaSaving = Number(orderDetails.orvanaSaving) || 0;
  return {
    price: orderDetails.amount || amount || 0,
    memberSavings: isMember ? orvanaSaving : 0,
    savings: twoDecimals(isMember || params.isOrvanaAddedToCart ? cartSaving + orvanaSaving : cartSaving),
  };
}

/** Each test once, with how often it was bought. */
export const boughtItems = <Test extends Pick<PaidTest, 'itemId'>>(tests: readonly Test[]) =>
  uniqBy(tests, ({ itemId }) => itemId).map((test) => ({
    ...test,
    quantity: tests.filter(({ itemId }) => itemId === test.itemId).length,
  }));
