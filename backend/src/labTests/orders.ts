import { randomInt, randomUUID } from 'node:crypto';
import type { Address } from '../account/addresses.ts';
import { perAccount, type Account, type Person } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { HOUR, MINUTE } from '../core/dates.ts';
import { newDocumentName } from '../core/documents.ts';
import { refuse } from '../core/errors.ts';
import { round, sumOf } from '../core/money.ts';
import type { Purchase, Standing } from '../core/purchases.ts';
import type { City } from './cities.ts';
import { collectorFor, type Collector } from './collectors.ts';
import { reportHours, type Item } from './items.ts';
import type { GroupPlan } from './prices.ts';
import { leavePlace } from './slots.ts';

export type Line = {
  id: string;
  item: Item;
  groupPlan: GroupPlan;
  mrp: number;
  /** What is to be paid, after the coupon's discount. */
  price: number;
  couponDiscount: number;
  /** Health credits that a member gets for it. */
  cashback: number;
  /** The later change of the order that brought it. */
  changeId: string | null;
  /** The tests whose sample the laboratory cannot use; one of a package at its share of the price. */
  rejected?: Line[];
  /** Its report is still to come when the others are ready. */
  isLate?: boolean;
};

/** An event of an order. Those that lie ahead are known from the start, and change with the order. */
export type OrderEvent = {
  status: string;
  at: number;
  /** The tests that a change of the order has brought, and those that it has taken out. */
  added?: Line[];
  removed?: Line[];
  /** What the payment for a change has come to while it is not paid. */
  subStatus?: 'PAYMENT_PENDING' | 'PAYMENT_FAILED';
  /** The tests whose money went back. */
  givenBack?: Line[];
};

type Remedy = 'REFUND' | 'RESAMPLE';

/** The tests of one patient at one visit. */
export type Order = {
  id: string;
  /** The number by which people know the order. */
  number: number;
  /** Shared by those that were booked together. */
  parentId: string;
  isOneOfSeveral: boolean;
  account: Account;
  patient: Person;
  address: Address;
  city: City;
  createdAt: number;
  /** The start of the visit; for an order from prescriptions the moment when it was made. */
  at: number;
  lines: Line[];
  charges: { collection: number; distance: number };
  coupon: string;
  events: OrderEvent[];
  /** The purchases that pay the order; later changes are paid on their own. */
  payments: Purchase[];
  /** Each change has a number of its own, by which the order can be asked for as well. */
  changeIds: string[];
  collector: Collector;
  code: string;
  reschedules: { at: number; from: number; reason: string; comment: string }[];
  cancellation: { reason: string; comment: string } | null;
  /** The order whose sample is collected again. */
  resampledOrderId: string | null;
  prescriptions: Prescription[] | null;
  comment: string;
  /** What the laboratory offers for a sample that it rejects. */
  remedies: readonly Remedy[];
  /** What the patient chose of that. */
  afterRejection: Remedy | null;
  passport: string;
  collectorRating: number | null;
  feedback: { rating: string; text: string } | null;
  /** The names of its documents, which nobody can guess. */
  reportFile: string;
  invoiceFile: string;
  /**
   * Where its report is to be read: as a document and in the health records, there alone, there without the number of
   * the visit, or nowhere yet.
   */
  reportIn: 'document' | 'records' | 'unnumbered' | 'nowhere';
};

export type Prescription = {
  prescriptionName?: string | null;
  prescriptionUrl?: string | null;
  prescriptionItems?: ({ itemId?: number | null; itemName?: string | null } | null)[] | null;
};

let lastNumber = 340_000_000;

export function newOrder(
  given: Pick<Order, 'account' | 'patient' | 'address' | 'city' | 'at' | 'lines'> & Partial<Order>,
): Order {
  const id = randomUUID();
  const number = ++lastNumber;
  return {
    id,
    number,
    parentId: id,
    isOneOfSeveral: false,
    createdAt: Date.now(),
    charges: { collection: 0, distance: 0 },
    coupon: '',
    events: [],
    payments: [],
    changeIds: [],
    collector: collectorFor(number),
    code: String(randomInt(1000, 10_000)),
    reschedules: [],
    cancellation: null,
    resampledOrderId: null,
    prescriptions: null,
    comment: '',
    remedies: ['REFUND', 'RESAMPLE'],
    afterRejection: null,
    passport: '',
    collectorRating: null,
    feedback: null,
    reportFile: newDocumentName(),
    invoiceFile: newDocumentName(),
    reportIn: 'document',
    ...given,
  };
}

export const newLine = (given: Pick<Line, 'item' | 'groupPlan' | 'mrp' | 'price'> & Partial<Line>): Line => ({
  id: randomUUID(),
  couponDiscount: 0,
  cashback: 0,
  changeId: null,
  ...given,
});

export const priceOf = (lines: Line[]) => sumOf(lines, ({ price }) => price);
export const amountOf = (order: Order) => round(priceOf(order.lines) + chargesOf(order));

/** When the report is promised. */
export const reportPromisedAt = ({ at, lines, address }: Order) =>
  at + Math.max(0, ...lines.map(({ item }) => reportHours(item, address.zipcode))) * HOUR;

/** From the visit to the report. The laboratory is a little faster than it promises. */
export function ahead(order: Order): OrderEvent[] {
  const { at } = order;
  const reportAt = at + (reportPromisedAt(order) - at) * 0.8;
  return [
    { status: 'PHLEBO_CHECK_IN', at: at - 30 * MINUTE },
    { status: 'PHLEBO_COMPLETED', at: at + 15 * MINUTE },
    { status: 'SAMPLE_SUBMITTED', at: at + 75 * MINUTE },
    { status: 'REPORT_GENERATED', at: reportAt },
    { status: 'ORDER_COMPLETED', at: reportAt },
  ];
}

export const journey = (order: Order, isPrepaid: boolean, confirmedAt = Date.now()): OrderEvent[] => [
  { status: 'ORDER_INITIATED', at: order.createdAt },
  ...(isPrepaid ? [{ status: 'PAYMENT_SUCCESSFUL', at: confirmedAt }] : []),
  { status: 'PICKUP_REQUESTED', at: confirmedAt },
  ...ahead(order),
];

export const happened = ({ events }: Order, now = Date.now()) => events.filter(({ at }) => at <= now);
/** Told in the history, but the order stands where it stood. */
const notes = new Set(['ORDER_MODIFIED', 'ORDER_RESCHEDULED', 'PARTIAL_REFUND_INITIATED']);
export const statusOf = (order: Order) =>
  happened(order).findLast(({ status }) => !notes.has(status))?.status ?? 'ORDER_INITIATED';
export const hasBeen = (order: Order, status: string) =>
  happened(order).some((event) => event.status === status);

/** What a visit costs whoever is visited: it stands with the order that bears the charges. */
export const visitShare = 'visit';
const chargesOf = ({ charges }: Order) => round(charges.collection + charges.distance);
/** By what names its payments have the shares of an order. */
export const shareIdsOf = (order: Order) => (chargesOf(order) ? [order.id, visitShare] : [order.id]);

/** Whether the collector is to be paid in cash, if only for tests that were added. */
export const isCash = ({ id, payments }: Order) =>
  payments.some(({ shares }) =>
    shares.some(({ orderId, payment }) => orderId === id && payment?.method === 'COD'),
  );

/** Nobody pays any more for a visit that was called off, or to which nobody could come. */
export function standingOf(order: Order): Standing {
  if (order.cancellation) return 'gone';
  if (hasBeen(order, 'PHLEBO_COMPLETED')) return 'received';
  return order.at < Date.now() && !hasBeen(order, 'PICKUP_REQUESTED') ? 'gone' : 'awaited';
}

/** The money for a sample that was of no use, or a new sample, is still to be chosen. */
export const rejectedLines = (order: Order) =>
  hasBeen(order, 'SAMPLE_REJECTED_IN_LAB') ? order.lines.flatMap(({ rejected = [] }) => rejected) : [];
export const isRejected = ({ rejected }: Line, test: Item) => !!rejected?.some(({ item }) => item === test);
export const canChooseAfterRejection = (order: Order, remedy: Remedy) =>
  !order.afterRejection && order.remedies.includes(remedy) && rejectedLines(order).length > 0;

/** Replaces the events that lay ahead of an order. */
export function replaceAhead(order: Order, events: OrderEvent[]) {
  order.events = [...happened(order), ...events];
}

/** Puts an event among those of an order. */
export function addEvent(order: Order, event: OrderEvent) {
  order.events = [...order.events, event].toSorted((one, other) => one.at - other.at);
}

export const isBeforeVisit = (order: Order) => statusOf(order) === 'PICKUP_REQUESTED';
const endings = new Set([
  'REPORT_GENERATED',
  'ORDER_COMPLETED',
  'PARTIAL_ORDER_COMPLETED',
  'SAMPLE_REJECTED_IN_LAB',
  'REFUND_REQUEST_INITIATED',
  'ORDER_CANCELLED',
  'PAYMENT_FAILED',
  'LEAD_DROPPED',
]);
export const isOver = (order: Order) => endings.has(statusOf(order));

let firstOrders: (account: Account) => Order[] = () => [];
/** What accounts have ordered before their first request. */
export const beginWith = (orders: typeof firstOrders) => (firstOrders = orders);

/** Whose report is still to come, if one comes. */
export const unreported = new Set<Order>();

const lists = perAccount((account) => {
  const orders = firstOrders(account);
  for (const order of orders) if (!hasBeen(order, 'REPORT_GENERATED')) unreported.add(order);
  return orders;
});

/** The latest first; a booking that was never paid for is none. */
export const ordersOf = (account: Account, patientId?: string | null) =>
  lists(account)
    .filter((order) => order.events.length && (!patientId || order.patient.id === patientId))
    .toSorted((a, b) => b.createdAt - a.createdAt || b.number - a.number);

/** Bookings at the same moment that the user left without paying: a new one takes their place. */
export function dropUnpaid(account: Account, at: number) {
  const all = lists(account);
  for (const order of all.filter((one) => !one.events.length && one.at === at)) {
    all.splice(all.indexOf(order), 1);
    unreported.delete(order);
    leavePlace(order.address.zipcode, at, order.id);
    for (const purchase of order.payments) purchase.isWithdrawn = true;
  }
}

export function keepOrders(account: Account, orders: Order[]) {
  lists(account).push(...orders);
  for (const order of orders) unreported.add(order);
}

/** Orders that were booked together, by their common number or that of one of them. */
export const bookedTogether = (account: Account, id: string) =>
  lists(account).filter((order) => order.parentId === id || order.id === id);

/** An order of the signed-in account, by its id or its number; refuses anybody else's. */
export function ownOrder(context: Context, key: string | number | null | undefined) {
  const order = lists(signedIn(context)).find(
    ({ id, number, changeIds }) => id === key || number === key || changeIds.some((one) => one === key),
  );
  if (!order) throw refuse('INVALID_ORDER_ID');
  return order;
}
