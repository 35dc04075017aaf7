import { randomInt, randomUUID } from 'node:crypto';
import type { Address } from '../account/addresses.ts';
import { perAccount, type Account, type Person } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { round, sumOf } from '../core/money.ts';
import type { Purchase } from '../core/purchases.ts';
import type { Product } from './catalogue.ts';
import type { storeOf } from './delivery.ts';

/** Something that happens to an order. What lies ahead is known from the start, and changes with a cancellation. */
export type OrderEvent = { status: string; at: number; message?: string; hidden?: boolean };

export type OrderLine = {
  product: Product;
  quantity: number;
  /** The price paid for one unit. */
  unitPrice: number;
  reminder?: boolean;
};

export type Order = {
  id: string;
  /** The number by which people know the order. */
  number: number;
  account: Account;
  patient: Person;
  type: 'CART_ORDER' | 'UPLOAD_PRESCRIPTION';
  delivery: 'HOME_DELIVERY' | 'STORE_PICKUP';
  createdAt: number;
  events: OrderEvent[];
  promisedAt: number;
  lines: OrderLine[];
  /** Where the pharmacy packed something else than was ordered. */
  billedLines: OrderLine[] | null;
  shipmentNo: number;
  totalShipments: number;
  productDiscount: number;
  couponDiscount: number;
  coupon: string;
  deliveryCharges: number;
  amount: number;
  cashback: { orvana: number; coupon: number };
  address: Address | null;
  store: ReturnType<typeof storeOf>;
  prescriptions: { fileUrl: string; lumyxFileId: string }[];
  prescriptionOption: string;
  comment: string;
  consult: { doctorName: string; at: number } | null;
  purchase: Purchase | null;
  /** Shared by orders that were placed together. */
  transactionId: number;
  /** The number of the bill, for a purchase in a store. */
  billNumber: string | null;
  wantsPrescriptionAgain: boolean;
  storeAlerted: boolean;
  substitution: 'OK' | 'not-OK' | null;
  codes: { delivery: string; pickup: string; return: string };
  returnRequest: ReturnRequest | null;
};

/** The number of the only return that an order can have, short enough to be read out on the telephone. */
export const returnIdOf = ({ number }: Pick<Order, 'number'>) => `${number}-1`;

/** A request to send medicines back. */
type ReturnRequest = {
  id: string;
  at: number;
  items: ReturnedItem[];
  /** Where the money goes. */
  mode: string;
  feedback: { rating: string; reasons: string[]; comments: string; createdDate: string } | null;
};

export type ReturnedItem = {
  id: string;
  sku: string;
  name: string;
  quantity: number;
  value: number;
  needsPictures: boolean;
  pictures: string[];
};

const journeys = {
  plain: ['ORDER_PLACED 0', 'ORDER_VERIFIED 1', 'ORDER_BILLED 3', 'OUT_FOR_DELIVERY 5', 'DELIVERED 8'],
  prescribed: [
    'PRESCRIPTION_IN_VERIFICATION 0',
    'PRESCRIPTION_VERIFIED 2',
    'ORDER_BILLED 3',
    'OUT_FOR_DELIVERY 5',
    'DELIVERED 8',
  ],
  consult: [
    'CONSULT_PENDING 0',
    'CONSULT_COMPLETED 2',
    'PRESCRIPTION_IN_VERIFICATION 3',
    'PRESCRIPTION_VERIFIED 4',
    'ORDER_BILLED 5',
    'OUT_FOR_DELIVERY 7',
    'DELIVERED 10',
  ],
  uploaded: [
    'PRESCRIPTION_UPLOADED 0',
    'PRESCRIPTION_IN_VERIFICATION 1',
    'PRESCRIPTION_VERIFIED 3',
    'ORDER_BILLED 4',
    'OUT_FOR_DELIVERY 6',
    'DELIVERED 9',
  ],
  courier: [
    'ORDER_PLACED 0',
    'ORDER_VERIFIED 1',
    'ORDER_BILLED 3',
    'SHIPPED 5',
    'OUT_FOR_DELIVERY 7',
    'DELIVERY_ATTEMPTED 8',
    'OUT_FOR_DELIVERY 10',
    'DELIVERED 11',
  ],
  pickup: ['PRESCRIPTION_UPLOADED 0', 'PRESCRIPTION_VERIFIED 2', 'ORDER_BILLED 3', 'READY_AT_STORE 4'],
};
export type Journey = keyof typeof journeys;

/** An order takes minutes for what takes the real pharmacy hours, so that one can watch it. */
export const journeyFrom = (name: Journey, start: number, pace = 1): OrderEvent[] =>
  journeys[name].map((step) => {
    const [status = '', minutes] = step.split(' ');
    return { status, at: start + Number(minutes) * pace * MINUTE };
  });

export const happened = ({ events }: Order, now = Date.now()) => events.filter(({ at }) => at <= now);
export const statusOf = (order: Order) => happened(order).at(-1)?.status ?? 'ORDER_INITIATED';
export const hasBeen = (order: Order, status: string) =>
  happened(order).some((event) => event.status === status);

export const billedLines = (order: Order) => order.billedLines ?? order.lines;

/** What the bill asks, which is the price of the order unless something else was packed. */
export const billedAmount = ({ billedLines: lines, deliveryCharges, amount }: Order) =>
  lines ? round(sumOf(lines, ({ unitPrice, quantity }) => unitPrice * quantity) + deliveryCharges) : amount;

const worthOf = ({ amount, deliveryCharges }: Order) => round(amount - deliveryCharges);

/** What the medicines cost that the user has not sent back. */
export const keptWorth = (order: Order) =>
  Math.max(0, round(worthOf(order) - sumOf(order.returnRequest?.items ?? [], ({ value }) => value)));

/** Health credits for what the user keeps. */
export function cashbackFor(order: Order) {
  const share = keptWorth(order) / (worthOf(order) || 1);
  const { orvana, coupon } = order.cashback;
  return { orvana: round(orvana * share), coupon: round(coupon * share) };
}

/** Replaces the events that lay ahead of an order. */
export function replaceAhead(order: Order, events: OrderEvent[]) {
  order.events = [...happened(order), ...events];
}

let lastNumber = 720_000_000;
let lastTransactionId = 510_000_000;
export const newTransactionId = () => ++lastTransactionId;
const code = () => String(randomInt(1000, 10_000));

export function newOrder(
  account: Account,
  patient: Person,
  given: Pick<Order, 'store' | 'promisedAt'> & Partial<Order>,
): Order {
  return {
    id: randomUUID(),
    number: ++lastNumber,
    account,
    patient,
    type: 'CART_ORDER',
    delivery: 'HOME_DELIVERY',
    createdAt: Date.now(),
    events: [],
    lines: [],
    billedLines: null,
    shipmentNo: 1,
    totalShipments: 1,
    productDiscount: 0,
    couponDiscount: 0,
    coupon: '',
    deliveryCharges: 0,
    amount: 0,
    cashback: { orvana: 0, coupon: 0 },
    prescriptions: [],
    prescriptionOption: '',
    comment: '',
    consult: null,
    purchase: null,
    transactionId: newTransactionId(),
    billNumber: null,
    wantsPrescriptionAgain: false,
    storeAlerted: false,
    substitution: null,
    codes: { delivery: code(), pickup: code(), return: code() },
    returnRequest: null,
    ...given,
    // As it is now: the user may change it later.
    address: given.address ? { ...given.address } : null,
  };
}

let firstOrders: (account: Account) => Order[] = () => [];
/** What accounts have ordered before their first request. */
export const beginWith = (orders: typeof firstOrders) => (firstOrders = orders);

const ordersIn = perAccount((account) => firstOrders(account));

/** The latest first; an order that was never paid for is none. */
export const ordersOf = (account: Account, patientId?: string | null) =>
  ordersIn(account)
    .filter((order) => order.events.length && (!patientId || order.patient.id === patientId))
    .toSorted((a, b) => b.createdAt - a.createdAt);

export const keepOrders = (account: Account, orders: Order[]) => ordersIn(account).push(...orders);

export function dropOrders(account: Account, dropped: Order[]) {
  const all = ordersIn(account);
  for (const order of dropped) all.splice(all.indexOf(order), 1);
}

export const ordersPlacedWith = (account: Account, transactionId: number) =>
  ordersIn(account).filter((order) => order.transactionId === transactionId);

export const ordersPaidBy = (account: Account, paymentOrderId: string | number | null | undefined) =>
  ordersIn(account).filter(({ purchase }) => purchase && purchase.paymentOrderId === String(paymentOrderId));

/** An order of the signed-in account, by its number, its id or the number of its bill. */
export function ownOrder(
  context: Context,
  key: { number?: number | null; id?: string; bill?: string | null },
) {
  const order = ordersIn(signedIn(context)).find(
    ({ number, id, billNumber }) =>
      number === key.number || id === key.id || (billNumber !== null && billNumber === key.bill),
  );
  if (!order) throw refuse('INVALID_ORDER_ID');
  return order;
}
