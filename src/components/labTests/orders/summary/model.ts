/*
 * Turns a raw order, and a membership bought with it, into the figures of the bill. Each item's
 * list price and saving come from the price entry of the plan it was sold under; chargesOf adds
 * them up, and paymentOf uses its total when the transactions show no money. Both ask planAmountOf
 * whether the membership counts for this order. Everything here is computed from the arguments,
 * without shared state.
 */
import { compact } from 'es-toolkit/array/compact';
import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { shownItems, type OrderDetails } from '@/components/shared/orders/labTests/order';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import {
  DIAGNOSTIC_ORDER_CANCELLED_STATUS,
  DIAGNOSTIC_PAYMENT_MODE_STATUS_ARRAY,
  DIAGNOSTIC_STATUS_BEFORE_SUBMITTED,
} from '@/config/tables/labTestStatuses';
import { referenceMrp } from '@/helpers/labTests/prices';
import { twoDecimals } from '@/helpers/money';
import type { BoughtPlan, PaymentReference } from '../membership/model';

export type OrderLine = NonNullable<NonNullable<OrderDetails['diagnosticOrderLineItems']>[number]>;
export type Plan = Maybe<BoughtPlan>;

export const isPaidOnline = ({ paymentType }: OrderDetails) => paymentType === 'ONLINE_PAYMENT';
/** What belongs to a booking of several orders counts for one of them. */
const isMainOrder = ({ id, parentOrderId }: OrderDetails) => id === parentOrderId;

/** What the item costs under the plan by which it was sold. */
export const planPriceOf = ({ groupPlan, pricingObj }: OrderLine) =>
  groupPlan ? pricingObj?.find((entry) => entry?.groupPlan === groupPlan) : undefined;

/**
 * Without a matching price entry this is 0, and savingOf is then 0 - 0, so such an item adds no
 * discount.
 */
const mrpOf = (line: OrderLine) => {
  const plan = planPriceOf(line);
  return plan ? referenceMrp(line.itemObj?.packageCalculatedMrp, plan.mrp) : 0;
};
const savingOf = (line: OrderLine) => mrpOf(line) - (planPriceOf(line)?.price ?? 0);

/**
 * Because of ??, a homeCollectionCharges of 0 is kept as free collection; only null or undefined
 * falls through to collectionCharges.
 */
export const collectionChargesOf = ({ attributesObj, collectionCharges }: OrderDetails) =>
  attributesObj?.homeCollectionCharges ?? collectionCharges ?? 0;

/** A membership that was paid together with the order. */
function planAmountOf(order: OrderDetails, plan: Plan) {
  // Undefined, not 0, tells the callers that no membership belongs here, so its row is left out.
  // Counting it for the main order alone keeps it from appearing in every order of a booking.
  if (!plan || !isPaidOnline(order) || !isMainOrder(order)) return undefined;
  const { amount_paid, HC_used, purchase_via_HC } = (plan.payment_reference ?? {}) as PaymentReference;
  return { money: amount_paid ?? 0, credits: purchase_via_HC ? (HC_used ?? 0) : 0 };
}

/** How the price of the order comes about. */
export function chargesOf(order: OrderDetails, plan: Plan) {
  const lines = shownItems(order.diagnosticOrderLineItems);
  // Items without a plan become '', which none of the calls below names, so they never count as a
  // saving.
  const savingsOf = (...plans: string[]) =>
    twoDecimals(sumBy(lines, (line) => (plans.includes(line.groupPlan ?? '') ? savingOf(line) : 0)));
  const price = order.totalPrice ?? 0;
  const collection = collectionChargesOf(order);
  const distance = order.attributesObj?.distanceCharges ?? 0;
  // One item without a plan makes the sum of list prices incomplete, so the order price stands in
  // for all: an order of 640 shows 640 and not a partial sum.
  const totalMrp = lines.every(({ groupPlan }) => groupPlan) ? twoDecimals(sumBy(lines, mrpOf)) : price;
  // True when the customer paid the list price plus charges, as in 400 + 50 - 450 = 0; the
  // members' discount is then not claimed. Rounding first matters, since sums of decimals may miss
  // 0 by a tiny fraction.
  const isAtMrp = twoDecimals(totalMrp + collection + distance - price) === 0;
  const planAmount = planAmountOf(order, plan);
  // Stays undefined without a membership; otherwise money and credits count together, such as 150
  // + 49 = 199.
  const membership = planAmount && planAmount.money + planAmount.credits;
  return {
    totalMrp,
    mrpDiscount: savingsOf('ALL', 'SPECIALDISCOUNTS'),
    orvanaDiscount: isAtMrp ? 0 : savingsOf('ORVANA'),
    couponDiscount: order.couponDiscAmount ?? 0,
    membership,
    collection,
    distance,
    total: twoDecimals(price + (membership ?? 0)),
  };
}

export type Charges = ReturnType<typeof chargesOf>;

/** How the order was paid, or will be; nothing where there is nothing to say about that. */
export function paymentOf(order: OrderDetails, plan: Plan) {
  const status = order.orderStatus ?? '';
  const isOnline = isPaidOnline(order);
  // Applies to orders not paid online; a cancelled online order goes on, as money may already have
  // been taken.
  const isNeverPaid = !isOnline && DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(status);
  if (isNeverPaid || DIAGNOSTIC_PAYMENT_MODE_STATUS_ARRAY.includes(status)) return undefined;
  const transactions = compact(order.diagnosticOrderTransactions ?? []);
  const planAmount = planAmountOf(order, plan);
  const money = sumBy(transactions, ({ effectivePrepaidAmount }) => effectivePrepaidAmount ?? 0);
  // Credits of the membership are added even without transactions, because the total they are
  // subtracted from below includes them.
  const credits =
    sumBy(transactions, ({ healthCreditsUsed }) => healthCreditsUsed ?? 0) + (planAmount?.credits ?? 0);
  // A 0 here makes the amount fall back to the total less credits. For an order of 500 with a
  // membership of 150 and 49 credits, no transactions give 699 - 49 = 650, the same as a
  // transaction of 500 plus 150.
  const paid = transactions.length ? money + (planAmount?.money ?? 0) : 0;
  const cash = DIAGNOSTIC_STATUS_BEFORE_SUBMITTED.includes(status)
    ? diagnosticsOrders.amountToBeCollected
    : diagnosticsOrders.amountCollectedInCash;
  return {
    label: isOnline ? diagnosticsOrders.amountPaidOnline : cash,
    // What health credits have paid was not paid in money.
    amount: twoDecimals(paid || Math.max(0, chargesOf(order, plan).total - credits)),
    offers: transactions.flatMap(({ offers, prepaidAmount, effectivePrepaidAmount }) => {
      // Only the first offer of a transaction is named, by its title or else its code. Without
      // either, the empty array makes flatMap drop the entry.
      const offer = offers?.[0];
      const label = offer?.offer_description?.title || offer?.offer_code;
      return label ? { label, amount: (prepaidAmount ?? 0) - (effectivePrepaidAmount ?? 0) } : [];
    }),
    credits: transactions.length ? credits : undefined,
  };
}

export type Rejected = { itemId?: Maybe<number>; itemName?: Maybe<string> };

/** The tests whose samples the laboratory could not use. */
export const rejectedItemsOf = ({ diagnosticOrdersStatus }: OrderDetails): Rejected[] =>
  compact(diagnosticOrdersStatus ?? []).filter(({ orderStatus }) => orderStatus === 'SAMPLE_REJECTED_IN_LAB');
