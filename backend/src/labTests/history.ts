/*
 * Gives a new demonstration member a past of lab-test orders, and visits still to come, through
 * the callback passed to `beginWith`. `ordered` makes a bare order, `paid` or `paidInCash` puts
 * orders under one payment and lays out their events, and functions such as `reduced` or
 * `cancelled` then rewrite the result. That sequence matters, because several of them replace or
 * move the last two events that `journey` has made. They change the order in place and hand it
 * back in an array, so that the calls can be nested. `dropped` and `waitingForPayment` write their
 * own events and take an order that is not settled.
 */
import { randomUUID } from 'node:crypto';
import { twoSampleTest, withdrawnTest } from '../../demo/labItems.ts';
import { defaultAddressOf } from '../account/addresses.ts';
import { isOnBadDay, type Account, type Person } from '../core/accounts.ts';
import { DAY, HOUR, MINUTE } from '../core/dates.ts';
import { sumOf } from '../core/money.ts';
import { noteAsPaid } from '../core/settle.ts';
import { homeCity } from './cities.ts';
import { standIn } from './collectors.ts';
import { itemWith, testsOf, type Item } from './items.ts';
import { addEvent, beginWith, journey, newLine, newOrder, priceOf, type Order } from './orders.ts';
import { askToPayOrders, refund } from './payment.ts';
import { pricesOf } from './prices.ts';

/**
 * Local time at a full hour, counted in calendar days from today. `Date` carries days below 1 into
 * earlier months, so `at(-33, 9)` is nine o'clock 33 days ago.
 */
const at = (days: number, hour: number) => {
  const day = new Date();
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() + days, hour).getTime();
};

function ordered(account: Account, patient: Person, visit: number, items: (Item | undefined)[]) {
  const lines = items
    .filter((item) => item !== undefined)
    .map((item) => {
      // The price for members is taken where the item has one, otherwise the first price, which is
      // for everybody.
      const [everybody, members] = pricesOf(item, homeCity);
      const price = members ?? everybody!;
      return newLine({ item, groupPlan: price.groupPlan, mrp: price.mrp, price: price.price });
    });
  // A past visit was ordered a day before it. For a visit to come, a day before now is taken, so
  // no order is created in the future.
  const createdAt = Math.min(visit, Date.now()) - DAY;
  // The account must have a default address for this patient; nothing here handles its absence.
  const address = defaultAddressOf(account, patient.id)!;
  return newOrder({ account, patient, address, city: homeCity, at: visit, lines, createdAt });
}

/** Puts the orders of one visit under one payment, which has succeeded. */
function settled(orders: Order[], method: 'UPI' | 'COD') {
  // At least one order is needed: its number makes the reference, its creation the time of
  // payment, and its id the parent of them all, itself included.
  const [first] = orders;
  const purchase = askToPayOrders(orders);
  noteAsPaid(purchase, {
    method,
    reference: `VL${first!.number}`,
    at: new Date(first!.createdAt).toISOString(),
  });
  for (const order of orders) {
    order.parentId = first!.id;
    order.isOneOfSeveral = orders.length > 1;
    // Cash is passed on as false, and the events begin two minutes after the order was made.
    order.events = journey(order, method !== 'COD', order.createdAt + 2 * MINUTE);
  }
  return orders;
}

const paid = (...orders: Order[]) => settled(orders, 'UPI');
const paidInCash = (...orders: Order[]) => settled(orders, 'COD');

/** The last test was ordered some hours after the others. */
function changed([order]: Order[]) {
  const added = order!.lines.at(-1)!;
  // The same id goes on the line and on the order, which ties the added test to its change.
  added.changeId = randomUUID();
  order!.changeIds.push(added.changeId);
  addEvent(order!, { status: 'ORDER_MODIFIED', at: order!.createdAt + 3 * HOUR, added: [added] });
  return [order!];
}

/** The patient did without the last test, for which the money went back. */
function reduced([order]: Order[]) {
  // The line leaves the order before the refund, and only its own price goes back, not that of the
  // whole order.
  const removed = order!.lines.pop()!;
  const at = order!.createdAt + 3 * HOUR;
  refund(order!, removed.price, 'The test is no longer needed', at);
  addEvent(order!, { status: 'ORDER_MODIFIED', at, removed: [removed] });
  addEvent(order!, { status: 'PARTIAL_REFUND_INITIATED', at, givenBack: [removed] });
  return [order!];
}

/** The laboratory could not use the urine, or the blood. */
function withRejectedSample([order]: Order[], remedies = order!.remedies, unusable = 'Urine') {
  order!.remedies = remedies;
  const line = order!.lines.at(-1)!;
  const tests = testsOf(line.item);
  // The price of the line is shared among its tests by their MRP. If a line of 300 holds tests of
  // 400 and 200, a rejected test of 400 counts for 300 * 400 / 600 = 200. Each share is rounded on
  // its own, so they may not add up exactly.
  const mrp = sumOf(tests, (test) => test.mrp);
  line.rejected = tests
    .filter(({ sample }) => sample === unusable)
    .map((item) => ({ ...line, item, mrp: item.mrp, price: Math.round((line.price * item.mrp) / mrp) }));
  const { at } = order!.events.at(-1)!;
  const rejection = { status: 'SAMPLE_REJECTED_IN_LAB', at };
  // With a single test nothing is left to report, so the rejection stands alone in place of the
  // last two events; otherwise a report and a partial completion surround it.
  const isAlone = order!.lines.length === 1 && tests.length === 1;
  order!.events.splice(
    -2,
    2,
    ...(isAlone
      ? [rejection]
      : [{ status: 'REPORT_GENERATED', at }, rejection, { status: 'PARTIAL_ORDER_COMPLETED', at }]),
  );
  return [order!];
}

function cancelled([order]: Order[], reason = 'I am not available at location') {
  const { createdAt, lines } = order!;
  // Events from this moment on are dropped, so the order ends with its cancellation, and the price
  // of all its lines goes back.
  const cancelledAt = createdAt + 3 * HOUR;
  refund(order!, priceOf(lines), reason, cancelledAt);
  order!.cancellation = { reason, comment: '' };
  order!.events = [
    ...order!.events.filter((event) => event.at < cancelledAt),
    { status: 'ORDER_CANCELLED', at: cancelledAt, givenBack: lines },
  ];
  return [order!];
}

/** The laboratory takes longer than it has promised. */
function overdue([order]: Order[]) {
  // Only the last two events move, by two days; the earlier ones keep their times.
  for (const event of order!.events.slice(-2)) event.at += 2 * DAY;
  return [order!];
}

const reportedIn = (place: Order['reportIn'], orders: Order[]) =>
  orders.map((order) => Object.assign(order, { reportIn: place }));

/** The samples are on their way to the laboratory. */
function collected([order]: Order[]) {
  // The order must already have the event SAMPLE_SUBMITTED, or this line throws; hence a visit two
  // hours ago is used.
  order!.events.find(({ status }) => status === 'SAMPLE_SUBMITTED')!.status = 'SAMPLE_COLLECTED';
  return [order!];
}

/** The first reports are done, though their document is still to come; the others are promised for later. */
function partlyReported([order]: Order[]) {
  const done = ['REPORT_GENERATED', 'PARTIAL_ORDER_COMPLETED'];
  order!.events.splice(-2, 2, ...done.map((status) => ({ status, at: Date.now() })));
  order!.lines.at(-1)!.isLate = true;
  return reportedIn('nowhere', [order!]);
}

/** Nobody could be reached about the prescription. */
function dropped(order: Order) {
  order.prescriptions = [{ prescriptionName: 'Prescription of the family doctor.pdf' }];
  order.events = [
    { status: 'NEW_LEAD', at: order.createdAt },
    { status: 'LEAD_DROPPED', at: order.createdAt + 4 * HOUR },
  ];
  return order;
}

/** Ordered by telephone; it waits for the payment. */
function waitingForPayment(order: Order) {
  // The payment is asked for but never noted as paid, which keeps it open.
  askToPayOrders([order]);
  order.events = [
    { status: 'ORDER_INITIATED', at: order.createdAt },
    { status: 'PAYMENT_PENDING', at: order.createdAt },
  ];
  return order;
}

/** What members of the demonstration have ordered: somebody is on the way to them now. */
beginWith((account) => {
  const [self, partner, child] = account.people;
  if (account.kind !== 'member' || !self || !partner) return [];
  // The next quarter of an hour at least ten minutes away: at 10:07 that is 10:30, at 10:03 it is
  // 10:15.
  const soon = Math.ceil((Date.now() + 10 * MINUTE) / (15 * MINUTE)) * 15 * MINUTE;
  // An id that `itemWith` does not find gives undefined, and `ordered` leaves it out without an
  // error. Tests outside that list, such as `withdrawnTest`, are therefore passed as objects
  // below.
  const forSelf = (visit: number, ids: number[]) => ordered(account, self, visit, ids.map(itemWith));
  const forPartner = (visit: number, ids: number[]) => ordered(account, partner, visit, ids.map(itemWith));
  const expected = paid(forSelf(soon, [105, 108]));
  const isBadDay = isOnBadDay(account);
  if (isBadDay) expected[0]!.collector = standIn;
  // With few visits ahead, the lab-test home shows reports, too.
  const isOfToday = account.mobile.startsWith('98996');
  const later =
    isOfToday || account.mobile.startsWith('98998')
      ? []
      : [
          ...paid(forSelf(at(2, 9), [102, 103]), forPartner(at(2, 9), [104, 110])),
          waitingForPayment(forPartner(at(1, 8), [203])),
        ];
  // The partner's visit in two days, or undefined where `later` is empty. Its new coordinates are
  // about 136 km from Hyderabad, far beyond the 40 that `cityAt` accepts. The address is copied
  // first, so the one saved in the account stays as it is.
  const [, ofPartner] = later;
  // On the map this address lies where the laboratory does not go: no test can be added.
  if (isBadDay && ofPartner) ofPartner.address = { ...ofPartner.address, latitude: 18, longitude: 79.6 };
  return [
    ...expected,
    ...later,
    ...(account.mobile.startsWith('98997') ? collected(paid(forPartner(soon - 2 * HOUR, [109]))) : []),
    ...(isOfToday
      ? [
          ...paid(forPartner(soon - HOUR, [103])),
          ...partlyReported(paid(forPartner(soon - 8 * HOUR, [102, 104]))),
        ]
      : []),
    ...(isBadDay
      ? [
          dropped(ordered(account, partner, at(-1, 11), [])),
          ...overdue(paid(ordered(account, partner, at(-2, 8), [itemWith(104), twoSampleTest]))),
          ...withRejectedSample(paid(forSelf(at(-3, 8), [110])), ['RESAMPLE']),
        ]
      : []),
    ...withRejectedSample(paid(forSelf(at(-4, 8), [101, 110]))),
    ...reportedIn(isBadDay ? 'nowhere' : 'document', paid(forSelf(at(-20, 7), [204]))),
    ...cancelled(paid(forPartner(at(-33, 9), [109]))),
    ...reduced(paid(forPartner(at(-60, 8), [103, 104, 101]))),
    ...reportedIn(
      isBadDay ? 'unnumbered' : 'document',
      paid(ordered(account, self, at(-120, 8), [itemWith(101), withdrawnTest])),
    ),
    ...changed(paid(forPartner(at(-150, 9), [102, 109]))),
    // The reason by which the laboratory's own staff cancel an order.
    ...cancelled(
      paid(ordered(account, self, at(-155, 9), [withdrawnTest])),
      'DIAGNOSTIC_STATUS_UPDATED_FROM_LABDESK',
    ),
    ...(child ? reportedIn('records', paid(ordered(account, child, at(-165, 10), [itemWith(2446)]))) : []),
    // No visit that long ago is repeated.
    ...withRejectedSample(paidInCash(forPartner(at(-180, 8), [107, 206])), ['REFUND'], 'Blood'),
  ];
});
