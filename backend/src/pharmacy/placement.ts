/*
 * Turns a cart into orders and asks for their payment. placeCart checks the cart, makes one order
 * for each shipment, stores them without events, and askToPay registers one purchase for all of
 * them. The events come only when the payment settles: followPayment then starts the journeys and
 * runs whenPaid, which clears the cart and begins a membership. Until then the empty events mark
 * an order as unpaid, which keeps it out of the lists and lets the next attempt replace it. A
 * failed payment is repeated by payAgain with the same orders.
 */
import { nameOf, type Account, type Person } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { orderMembership } from '../core/membership.ts';
import { round, rupees, sumOf } from '../core/money.ts';
import { send } from '../core/outbox.ts';
import {
  newPaymentOrderId,
  purchaseOf,
  purchaseOfOrder,
  registerPurchase,
  type Payment,
  type Purchase,
} from '../core/purchases.ts';
import {
  addressWithoutPoint,
  cartToOrder,
  emptyAfterOrder,
  prescriptionsFor,
  takeOut,
  type Cart,
} from './cart.ts';
import { priceCart } from './cartAnswer.ts';
import { storeOf } from './delivery.ts';
import {
  dropOrders,
  journeyFrom,
  keepOrders,
  newOrder,
  ordersPaidBy,
  type Journey,
  type Order,
} from './orders.ts';
import { planShare } from './orderRecord.ts';
import { leastOrderValue, savedByCoupon, savedOnMrp, type PricedItem } from './pricing.ts';
import { cashbackOf } from './returns.ts';
import { standingOf } from './standing.ts';
import { substitutionFor } from './substitution.ts';

type Destination = ReturnType<typeof priceCart>;

/** Why the cart cannot be ordered as it stands. */
function obstacle(account: Account, patient: Person, cart: Cart, { priced, address }: Destination) {
  const { items, amount } = priced;
  // The first obstacle found is the one the user reads, and later checks rely on earlier ones: the
  // address is known to exist before its latitude is read.
  if (!items.length) return 'Your cart is empty.';
  if (!address) return 'Please select a delivery address.';
  if (address.latitude === null) return addressWithoutPoint;
  if (items.some(({ delivery }) => !delivery.exists)) return 'Items are out of stock';
  // Measured before the coupon, so that a coupon cannot push a cart below the least value.
  const missing = round(leastOrderValue - amount.estimatedAmountPreCoupon);
  if (missing > 0) return `Add items worth ${rupees(missing)} more to place an order`;
  const needsPrescription = items.some(({ product }) => product.needsPrescription);
  // With a consultation the prescription is still to come, so none has to be there yet.
  if (!needsPrescription || cart.prescriptionType === 'CONSULT') return undefined;
  if (!prescriptionsFor(account, patient, cart).length)
    return `Please add a prescription for ${nameOf(patient)} to order these medicines.`;
  return undefined;
}

function orderFrom(
  account: Account,
  patient: Person,
  cart: Cart,
  { priced, address }: Destination,
  items: PricedItem[],
) {
  const { noOfShipments, amount } = priced;
  const shipmentNo = items[0]!.shipmentNo;
  // Only the first shipment bears the delivery charges; otherwise a cart in two shipments would
  // pay them twice.
  const deliveryCharges = shipmentNo === 1 ? amount.deliveryCharges : 0;
  // The coupon comes off the list price, not the selling price: a price of 100 with a
  // couponDiscount of 15 costs 85, even if it sells for 90 without a coupon.
  const paid = ({ product, couponDiscount }: PricedItem) =>
    round(couponDiscount ? product.price - couponDiscount : product.sellingPrice);
  return newOrder(account, patient, {
    // Lists go on after the moment of the last order that they showed, so no two orders share one.
    createdAt: Date.now() - shipmentNo,
    promisedAt: items[0]!.delivery.at.getTime(),
    store: storeOf(address!.zipcode),
    address,
    lines: items.map((item) => ({
      product: item.product,
      quantity: item.quantity,
      unitPrice: paid(item),
      reminder: cart.lines.some(({ sku, setReminder }) => sku === item.product.sku && setReminder),
    })),
    shipmentNo,
    totalShipments: noOfShipments,
    productDiscount: sumOf(items, savedOnMrp),
    couponDiscount: sumOf(items, savedByCoupon),
    coupon: priced.coupon?.coupon ? priced.coupon.code : '',
    deliveryCharges,
    amount: round(sumOf(items, (item) => paid(item) * item.quantity) + deliveryCharges),
    cashback: {
      orvana: sumOf(items, ({ cashback }) => cashback),
      coupon: sumOf(items, ({ couponCashback }) => couponCashback),
    },
    prescriptions: prescriptionsFor(account, patient, cart).map(({ fileUrl, lumyxFileId }) => ({
      fileUrl,
      lumyxFileId,
    })),
  });
}

function journeyOf(order: Order): Journey {
  // A consultation decides for every order of the cart. Without one, each shipment is looked at
  // alone, so one may wait for a prescription while another goes ahead.
  if (order.consult) return 'consult';
  return order.lines.some(({ product }) => product.needsPrescription) ? 'prescribed' : 'plain';
}

const endings = {
  TXN_FAILURE: 'PAYMENT_FAILED',
  TXN_ABORTED: 'PAYMENT_ABORTED',
  PENDING: 'PAYMENT_PENDING',
};

/** The payment decides what becomes of the orders; the cart is emptied once they are paid. */
function followPayment(orders: Order[], { status }: Payment, whenPaid: () => void) {
  // One moment for all orders, and that of the payment: the journey does not start when the cart
  // was placed.
  const now = Date.now();
  for (const order of orders)
    order.events =
      status === 'TXN_SUCCESS' ? journeyFrom(journeyOf(order), now) : [{ status: endings[status], at: now }];
  // The cart stays as it is after a failed or pending payment, and the membership does not begin.
  if (status !== 'TXN_SUCCESS') return;
  whenPaid();
  const numbers = orders.map(({ number }) => `#${number}`).join(', ');
  send(orders[0]!.account.mobile, {
    channel: 'sms',
    text: `Velora Pharmacy: your order ${numbers} is placed.`,
  });
}

/** What follows once the orders are paid, also after a second attempt. */
type Sequel = { whenPaid: () => void; plan?: ReturnType<typeof orderMembership> };
/**
 * Keyed by the purchase object, so payAgain can hand the sequel on to the next purchase, and an
 * entry can go when its purchase does.
 */
const sequels = new WeakMap<Purchase, Sequel>();

function askToPay(
  orders: Order[],
  purchase: Pick<Purchase, 'amount' | 'prefersHealthCredits' | 'membershipPlan'>,
  sequel: Sequel,
) {
  const { amount, prefersHealthCredits, membershipPlan } = purchase;
  const costs = orders.map((order) => ({ orderId: String(order.number), asked: order.amount }));
  // What the orders do not explain is the price of the membership: 1499 in all with orders of 600
  // and 400 leaves 499.
  const plan = round(amount - sumOf(costs, ({ asked }) => asked));
  const orderWith = (id: string) => orders.find(({ number }) => String(number) === id);
  const registered = registerPurchase({
    amount,
    prefersHealthCredits,
    membershipPlan,
    costs: membershipPlan ? [...costs, { orderId: planShare, asked: plan }] : costs,
    paymentOrderId: newPaymentOrderId(),
    account: orders[0]!.account,
    businessLine: 'pharma',
    orderIds: orders.map(({ number }) => String(number)),
    cashOnDelivery: cashOnDeliveryFor(purchase).isCodEligible,
    // A function, so that the cashback follows the orders as they are when it is asked for, for
    // example after a return.
    cashback: () => sumOf(orders, cashbackOf),
    onSettled: (payment) => followPayment(orders, payment, sequel.whenPaid),
    standingOf: (id) => {
      const order = orderWith(id);
      if (order) return standingOf(order);
      // No order has the id of the membership's share, so it ends up here. The share is gone once
      // the membership is no longer needed; without a plan the comparison with false fails and the
      // answer is awaited.
      return sequel.plan?.isNeeded() === false ? 'gone' : 'awaited';
    },
  });
  sequels.set(registered, sequel);
  const { transactionId } = orders[0]!;
  // Every new order has a transaction id of its own; here all take that of the first, by which
  // ordersPlacedWith finds them together.
  for (const order of orders) Object.assign(order, { purchase: registered, transactionId });
  return registered;
}

const cashLimits = { least: 200, most: 10_000 };
const MUCH_CASH = 1000;

/** Nobody collects money at the door for a membership that has begun before. */
function cashOnDeliveryFor({ amount, membershipPlan }: Pick<Purchase, 'amount' | 'membershipPlan'>) {
  // Both limits are included: 200 and 10,000 can still be paid in cash.
  const isInLimits = amount >= cashLimits.least && amount <= cashLimits.most;
  const obstacle = membershipPlan
    ? 'Cash on delivery is not possible with an Orvana membership in the cart.'
    : `Cash on delivery is possible for orders from ${rupees(cashLimits.least)} to ${rupees(cashLimits.most)}.`;
  const advice = amount > MUCH_CASH ? 'Our riders carry little change: please pay online if you can.' : '';
  const isCodEligible = isInLimits && !membershipPlan;
  return { isCodEligible, codMessage: isCodEligible ? advice : obstacle };
}

/**
 * The amounts told add up to the purchase. For 1499 with orders of 600 and 400 and a membership,
 * the first order shows 1099 and the second 400.
 */
const placed = (orders: Order[], purchase: Purchase) => ({
  status: true,
  refreshCart: false,
  message: { value: '' },
  data: {
    transactionId: orders[0]!.transactionId,
    // A membership that is bought along is paid with the first order.
    orders: orders.map(({ id, number, amount }, at) => ({
      id,
      orderAutoId: number,
      estimatedAmount: at ? amount : round(purchase.amount - sumOf(orders.slice(1), (order) => order.amount)),
    })),
    substitutionAttrs: substitutionFor(orders),
    paymentAttrs: {
      ...cashOnDeliveryFor(purchase),
      paymentOrderId: purchase.paymentOrderId,
    },
  },
});

/**
 * A refusal that the user can do something about is an answer in the shape of placed, not an
 * error.
 */
const refused = (value: string, refreshCart = false) => ({
  status: false,
  refreshCart,
  message: { value },
  data: null,
});

function payAgain(account: Account, failedId: string) {
  // The answer to an earlier attempt may have been lost: its payment is the one that failed since.
  const [orderId = ''] = purchaseOf(account, failedId)?.orderIds ?? [];
  // Starts from the first order of the given purchase and takes the newest purchase for it, so an
  // outdated payment id still leads to the current attempt.
  const latest = purchaseOfOrder(account, orderId, ['pharma']);
  const orders = ordersPaidBy(account, latest?.paymentOrderId ?? failedId);
  const before = orders[0]?.purchase;
  if (!before) throw refuse('INVALID_PAYMENT_ORDER_ID');
  if (before.payment?.status === 'TXN_SUCCESS') return refused('This order is already paid.');
  // Without events the orders count as unpaid again, and the old failure no longer shows while the
  // new payment is open.
  for (const order of orders) order.events = [];
  const sequel = sequels.get(before) ?? { whenPaid() {} };
  const withoutPlan = { ...before, amount: sumOf(orders, ({ amount }) => amount), membershipPlan: undefined };
  // If the membership has begun in the meantime, the new purchase asks for the orders alone. A
  // purchase that never had a plan gives undefined here, which counts as needed and leaves it
  // unchanged.
  const isPlanNeeded = sequel.plan?.isNeeded() !== false;
  return placed(orders, askToPay(orders, isPlanNeeded ? before : withoutPlan, sequel));
}

/** A cart that was read longer ago than this is read again: prices and delivery times move. */
const staleAfter = 15 * MINUTE;

/** Turns a cart into orders, one for each shipment. The same state of a cart is ordered once. */
export function placeCart(context: Context, patientId: string, failedPaymentId?: string | null) {
  const account = signedIn(context);
  const patient = ownPerson(context, patientId);
  // A repeated payment does not look at the cart: the orders keep the prices they were placed
  // with.
  if (failedPaymentId) return payAgain(account, failedPaymentId);

  const cart = cartToOrder(account, patient.id);
  // Read before priceCart runs, so that the comparison below is with what the user was told,
  // whatever pricing does to the cart.
  const { told, toldAt } = cart;
  const isStale = performance.now() - toldAt > staleAfter;
  const state = priceCart(context, cart);
  const { priced, plan } = state;
  // The user has to see a changed amount before ordering. A cart for which no amount was told yet
  // passes.
  if (told !== null && (isStale || told !== priced.amount.estimatedAmount)) return refused('', true);
  const reason = obstacle(account, patient, cart, state);
  if (reason) return refused(reason);

  const before = ordersPaidBy(account, cart.placed?.paymentOrderId);
  const waiting = before[0]?.purchase;
  // A second tap on the same cart gets the first answer again instead of a second set of orders.
  // Once the cart has changed or a payment has arrived, this no longer applies.
  if (waiting && !waiting.payment && cart.placed?.revision === cart.revision) return placed(before, waiting);
  // Orders whose payment failed have an event and stay. These come from the account's own list, as
  // dropOrders needs, which removes them by their index.
  const unpaid = before.filter(({ events }) => !events.length);
  dropOrders(account, unpaid);
  if (waiting && unpaid.length) waiting.isWithdrawn = true;

  // The sorting matters: the first order bears the delivery charges, and the membership is paid
  // with it.
  const orders = Map.groupBy(priced.items, ({ shipmentNo }) => shipmentNo)
    .values()
    .map((items) => orderFrom(account, patient, cart, state, items))
    .toArray()
    .toSorted((a, b) => a.shipmentNo - b.shipmentNo);
  // Has to be set before the payment settles, because journeyOf reads it then.
  if (cart.prescriptionType === 'CONSULT')
    for (const order of orders)
      order.consult = { doctorName: 'Dr. Kavya Menon', at: Date.now() + 20 * MINUTE };
  keepOrders(account, orders);

  // Kept apart from the cart, whose revision may move on while the user pays.
  const { revision } = cart;
  const ordered = plan ? orderMembership(account, plan.subPlanId) : undefined;
  const whenPaid = () => {
    // If the cart was changed during the payment, only the ordered products leave it, and what was
    // added since remains.
    if (cart.revision === revision) emptyAfterOrder(cart);
    else
      takeOut(
        cart,
        orders.flatMap(({ lines }) => lines.map(({ product }) => product.sku)),
      );
    // Asked again at the time of payment, since the membership may have begun in another way by
    // then.
    if (ordered?.isNeeded()) ordered.begin();
  };
  const purchase = askToPay(
    orders,
    {
      amount: priced.amount.estimatedAmount,
      prefersHealthCredits: cart.prefersHealthCredits,
      membershipPlan: plan?.subPlanId,
    },
    { whenPaid, plan: ordered },
  );
  // The next call of placeCart recognises by this whether the same state of the cart already waits
  // for its payment.
  cart.placed = { paymentOrderId: purchase.paymentOrderId, revision };
  return placed(orders, purchase);
}

type V4Input = {
  medicineOrderInput?: { patientId: string; cartType: string; paymentOrderId?: string | null } | null;
};

export function saveMedicineOrderV4(_: unknown, { medicineOrderInput: input }: V4Input, context: Context) {
  // A missing input is refused here as well, so below it is known to exist.
  if (input?.cartType !== 'CART_ORDER') throw refuse('INVALID_CART_TYPE');
  return placeCart(context, input.patientId, input.paymentOrderId);
}
