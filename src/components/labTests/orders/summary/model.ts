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
import { paidForPlan, paidForTests, plus, priceOf } from '@/helpers/payments/paidBy';
import type { BoughtPlan } from '../membership/model';

export type OrderLine = NonNullable<NonNullable<OrderDetails['diagnosticOrderLineItems']>[number]>;
export type Plan = Maybe<BoughtPlan>;

export const isPaidOnline = ({ paymentType }: OrderDetails) => paymentType === 'ONLINE_PAYMENT';
/** What belongs to a booking of several orders counts for one of them. */
const isMainOrder = ({ id, parentOrderId }: OrderDetails) => id === parentOrderId;

const priceUnder = (plan: Maybe<string>, { pricingObj }: OrderLine) =>
  plan ? pricingObj?.find((entry) => entry?.groupPlan === plan) : undefined;
/** What the item costs under the plan by which it was sold. */
export const planPriceOf = (line: OrderLine) => priceUnder(line.groupPlan, line);

const mrpOf = (line: OrderLine) => {
  const plan = planPriceOf(line);
  return plan ? referenceMrp(line.itemObj?.packageCalculatedMrp, plan.mrp) : 0;
};
const savingOf = (line: OrderLine) => mrpOf(line) - (planPriceOf(line)?.price ?? 0);
/** What a member pays less than everybody else, as the review has told it. */
const memberSavingOf = (line: OrderLine) =>
  line.groupPlan === 'ORVANA'
    ? (priceUnder('ALL', line)?.price ?? mrpOf(line)) - (planPriceOf(line)?.price ?? 0)
    : 0;

export const collectionChargesOf = ({ attributesObj, collectionCharges }: OrderDetails) =>
  attributesObj?.homeCollectionCharges ?? collectionCharges ?? 0;

/** A membership that was paid together with the order. */
const paidAlong = (order: OrderDetails, plan: Plan) =>
  plan && isPaidOnline(order) && isMainOrder(order) ? paidForPlan(plan) : undefined;

/** How the price of the order comes about. */
export function chargesOf(order: OrderDetails, plan: Plan) {
  const lines = shownItems(order.diagnosticOrderLineItems);
  const price = order.totalPrice ?? 0;
  const collection = collectionChargesOf(order);
  const distance = order.attributesObj?.distanceCharges ?? 0;
  const totalMrp = lines.every(({ groupPlan }) => groupPlan) ? twoDecimals(sumBy(lines, mrpOf)) : price;
  const isAtMrp = twoDecimals(totalMrp + collection + distance - price) === 0;
  const saved = isAtMrp ? 0 : sumBy(lines, savingOf);
  const orvanaDiscount = isAtMrp ? 0 : twoDecimals(sumBy(lines, memberSavingOf));
  const along = paidAlong(order, plan);
  const membership = along && priceOf(along);
  return {
    totalMrp,
    mrpDiscount: twoDecimals(saved - orvanaDiscount),
    orvanaDiscount,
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
  const isNeverPaid = !isOnline && DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(status);
  if (isNeverPaid || DIAGNOSTIC_PAYMENT_MODE_STATUS_ARRAY.includes(status)) return undefined;
  const transactions = compact(order.diagnosticOrderTransactions ?? []);
  const forTests = paidForTests(transactions);
  const along = paidAlong(order, plan);
  const paid = along ? plus(forTests, along) : forTests;
  // Whoever collects the samples takes what is left.
  const rest = Math.max(0, twoDecimals(chargesOf(order, plan).total - priceOf(paid)));
  const offer = transactions.find(({ offers }) => offers?.length)?.offers?.[0];
  const cash = DIAGNOSTIC_STATUS_BEFORE_SUBMITTED.includes(status)
    ? diagnosticsOrders.amountToBeCollected
    : diagnosticsOrders.amountCollectedInCash;
  return {
    label: isOnline ? diagnosticsOrders.amountPaidOnline : cash,
    amount: isOnline ? paid.money : rest,
    /** What nobody paid, as the bank took it off. */
    offer: paid.offer,
    others: [
      { label: diagnosticsOrders.amountPaidOnline, amount: isOnline ? 0 : paid.money },
      { label: offer?.offer_description?.title || 'Payment Offer', amount: paid.offer },
    ].filter(({ amount }) => amount > 0),
    credits: transactions.length ? paid.healthCredits : undefined,
  };
}

export type Rejected = { itemId?: Maybe<number>; itemName?: Maybe<string> };

/** The tests whose samples the laboratory could not use. */
export const rejectedItemsOf = ({ diagnosticOrdersStatus }: OrderDetails): Rejected[] =>
  compact(diagnosticOrdersStatus ?? []).filter(({ orderStatus }) => orderStatus === 'SAMPLE_REJECTED_IN_LAB');
