/*
 * Gives accounts of the kinds member and family a past of pharmacy orders, dated back from the
 * present moment. The function handed to beginWith runs through the table of pasts; pastOrders
 * turns each entry into one order, or two if there is a second shipment, pay registers one
 * purchase for them, and last the entry's change hook rewrites each finished order. That sequence
 * matters, because the hooks give money back against order.purchase, which is set in pay. Prices
 * come from the catalogue and events from journeyFrom, so an entry holds just what sets it apart.
 */
import { randomUUID } from 'node:crypto';
import { getPatientAddressList } from '../account/addresses.ts';
import { isOnBadDay, type Account } from '../core/accounts.ts';
import { DAY, MINUTE } from '../core/dates.ts';
import { newDocumentName, offerDocument } from '../core/documents.ts';
import { round, sumOf } from '../core/money.ts';
import { newPaymentOrderId, registerPurchase } from '../core/purchases.ts';
import { giveBack } from '../core/refunds.ts';
import { noteAsPaid } from '../core/settle.ts';
import { productOf } from './catalogue.ts';
import { storeOf } from './delivery.ts';
import { standingOf } from './standing.ts';
import {
  beginWith,
  billedAmount,
  journeyFrom,
  newOrder,
  newTransactionId,
  returnIdOf,
  type Journey,
  type Order,
} from './orders.ts';

/**
 * Pairs of a catalogue key and a quantity; prices are not written here but looked up in linesFor.
 */
type Items = [key: string, quantity: number][];

type Past = {
  daysAgo: number;
  items: Items;
  /** What left from elsewhere, paid together with the first. */
  secondShipment?: Items;
  /** Empty for what is paid later. */
  method: string;
  /**
   * When left out, pastOrders takes 'prescribed' if some line needs a prescription, and 'plain'
   * otherwise.
   */
  journey?: Journey;
  /** How much slower than in a demonstration the order moves. */
  pace?: number;
  /**
   * Spread last into newOrder, so it wins over whatever pastOrders works out, and it applies to
   * both shipments if there are two.
   */
  given?: Partial<Order>;
  /**
   * Runs once for each order, after payment, and changes that order in place; its return value is
   * ignored.
   */
  change?: (order: Order) => void;
};

/**
 * Called while the table below is built, so a document is offered once per entry when the module
 * loads, and the orders of different accounts point at the same one.
 */
function prescription(lumyxFileId: string) {
  const name = newDocumentName();
  offerDocument(name, () => [
    '# Prescription',
    '',
    'As the patient handed it in with an order of medicines.',
  ]);
  return [{ fileUrl: `/documents/${name}`, lumyxFileId }];
}

const byPrescription = { type: 'UPLOAD_PRESCRIPTION', prescriptionOption: 'Call me for details' } as const;

function linesFor(items: Items) {
  return items.map(([key, quantity]) => {
    const product = productOf(key);
    // A mistyped key in the table stops the making of orders here, with the key in the message,
    // and not later on a line without a product.
    if (!product) throw new Error(`No such product: ${key}`);
    return { product, quantity, unitPrice: product.sellingPrice };
  });
}

/**
 * One medicine ran out, its stand-in came, of another there was less, and a third had become dearer: the difference was
 * paid back.
 */
function billDifferently(order: Order) {
  // Needs two lines or more, the first with a quantity of at least 2, as one piece is taken off
  // it. A third line is left out of the bill; the levocetirizine stands in for it.
  const [scarce, dearer] = order.lines;
  // The list price rises by a tenth and the line is then billed at 88% of that: a product listed
  // at 100 goes to 110 and is billed at 96.8.
  const price = round(dearer!.product.price * 1.1);
  order.billedLines = [
    { ...scarce!, quantity: scarce!.quantity - 1 },
    { ...dearer!, product: { ...dearer!.product, price }, unitPrice: round(price * 0.88) },
    ...linesFor([['velora-levocetirizine-5-mg-tablet-15-s', 1]]),
  ];
  // Worked out once billedLines is in place; order.amount itself stays at what was paid, so the
  // difference is what goes back.
  const amount = round(order.amount - billedAmount(order));
  giveBack(order.purchase, String(order.number), {
    amount,
    reason: 'Items changed',
    at: order.createdAt + DAY,
  });
}

/** Prices had risen since the order: more is to be paid at the door than it had come to. */
function billMore(order: Order) {
  // The lines at today's prices become the bill before order.lines is replaced. The map makes new
  // line objects, so the bill keeps its prices: five pieces at 50 are billed as 250, while the
  // order now says 45 each and an amount of 225. The purchase was registered before this hook ran
  // and so keeps the higher sum.
  order.billedLines = order.lines;
  order.lines = order.lines.map((line) => ({ ...line, unitPrice: round(line.unitPrice * 0.9) }));
  order.amount = sumOf(order.lines, ({ unitPrice, quantity }) => unitPrice * quantity);
}

/** On a bad day some of what was paid at the door was to go back, which the bank refused. */
function billTooMuch(order: Order) {
  // The dearer bill applies on any day; just the refund that failed depends on the bad day.
  billMore(order);
  if (!isOnBadDay(order.account)) return;
  // One piece of the first line goes back, at the lowered price that billMore has just put on it.
  const refund = giveBack(order.purchase, String(order.number), {
    amount: order.lines[0]!.unitPrice,
    reason: 'NA',
    mode: 'BANK_ACCOUNT',
    at: order.createdAt + 2 * DAY,
  });
  // giveBack may return nothing, and then there is no refund to mark.
  if (refund) refund.hasFailed = true;
}

/** On a bad day the order came to nothing instead of to the user, and what was paid went back. */
const goAstray = (status: string, message?: string) => (order: Order) => {
  // On other days the order stays as its journey made it, delivered and paid.
  if (!isOnBadDay(order.account)) return;
  // The event keeps its time and gets another status. Without a message the field is overwritten
  // with undefined, so no text of the delivery stays behind.
  order.events = order.events.map((event) =>
    event.status === 'DELIVERED' ? { ...event, status, message } : event,
  );
  // Dated at the last event, so that the refund does not come before the mishap that caused it. No
  // amount is given here, unlike in the other hooks.
  giveBack(order.purchase, String(order.number), {
    reason: 'Order cancelled',
    at: order.events.at(-1)!.at,
  });
};

/** Turns an order into one that was returned, with the refund under way. */
function sendBack(order: Order) {
  // Just the first line goes back, in its full quantity; what else was in the order is kept by the
  // patient.
  const [line] = order.lines;
  const value = round(line!.unitPrice * line!.quantity);
  const at = order.createdAt + 2 * DAY;
  // The mode is read from the payment, so this hook can only be used on an entry with a method,
  // for which pay has run.
  order.returnRequest = {
    id: returnIdOf(order),
    at,
    items: [
      {
        id: randomUUID(),
        sku: line!.product.sku,
        name: line!.product.name,
        quantity: line!.quantity,
        value,
        needsPictures: false,
        pictures: [],
      },
    ],
    mode: order.purchase!.payment!.method,
    feedback: null,
  };
  // A minute ago and not some days after the order, so that the refund has only just begun when
  // the account gets its orders.
  const refundAt = Date.now() - MINUTE;
  // The times must rise: the request comes 2 days after the order, then 3 and 3.5 days, then a
  // minute ago. With daysAgo at 9 that holds; an entry younger than 3.5 days would have its pickup
  // after the refund.
  order.events.push(
    { status: 'RETURN_REQUEST_CREATED', at },
    { status: 'RVP_ASSIGNED', at: at + DAY },
    { status: 'RETURN_PICKUP', at: at + 1.5 * DAY },
    { status: 'RETURN_REFUND_INITIATED', at: refundAt },
  );
  giveBack(order.purchase, String(order.number), { amount: value, reason: 'Return', at: refundAt });
}

/** What demo people have ordered before they sign in. */
const past: Past[] = [
  {
    daysAgo: 0.15,
    items: [
      ['velora-life-vitamin-c-500-mg-chewable-tablets-60-tablets', 1],
      ['velora-cetirizine-10-mg-tablet-10-s', 2],
    ],
    method: 'UPI',
    pace: 40,
  },
  {
    daysAgo: 2,
    items: [
      ['velora-paracetamol-650-mg-tablet-15-s', 2],
      ['tarnwell-digital-thermometer-1-piece', 1],
    ],
    method: 'UPI',
    pace: 300,
    change: goAstray(
      'CANCELLED',
      'Your order has been cancelled, as it was damaged on its way. {site}/refund-policy to see when your money is back.',
    ),
  },
  {
    daysAgo: 1,
    items: [['velora-amlodipine-5-mg-tablet-15-s', 2]],
    method: 'UPI',
    given: { prescriptions: prescription('old-1') },
    change: (order) => {
      // On a bad day the pharmacy waits for something else than a prescription.
      order.wantsPrescriptionAgain = !isOnBadDay(order.account);
      // The first case is JSON with a displayText, the second a plain sentence, so a reader of the
      // message must cope with both.
      const message = order.wantsPrescriptionAgain
        ? JSON.stringify({
            displayText:
              'The prescription cannot be read. {site}/prescription-photo to see how to take a picture of it, and upload it again.',
          })
        : 'We are waiting for this medicine ourselves, and send it as soon as it is here.';
      // Keeps the first event and drops the rest of the journey, so that the order stays on hold.
      // reUploadPrescription gets it moving again, but only while wantsPrescriptionAgain is set;
      // on a bad day it answers without success.
      order.events = [
        ...order.events.slice(0, 1),
        { status: 'ON_HOLD', at: order.createdAt + 30 * MINUTE, message },
      ];
    },
  },
  {
    daysAgo: 2.2,
    items: [['velora-life-crepe-bandage-6-cm', 1]],
    method: 'UPI',
    journey: 'courier',
    pace: 500,
  },
  {
    daysAgo: 4,
    items: [['tarnwell-digital-thermometer-1-piece', 1]],
    method: 'UPI',
    journey: 'courier',
    pace: 650,
  },
  // On its way for the second time.
  {
    daysAgo: 4.3,
    items: [['kesvara-surgical-spirit-100-ml', 5]],
    method: 'COD',
    journey: 'courier',
    pace: 600,
    change: billMore,
  },
  {
    daysAgo: 2.5,
    items: [
      ['velora-life-ors-powder-orange-20-sachets', 1],
      ['velora-carboxymethylcellulose-0-5-w-v-eye-drops-10-ml', 1],
    ],
    method: 'COD',
    pace: 60,
    change: goAstray('RETURN_INITIATED'),
  },
  {
    daysAgo: 0.3,
    items: [['velora-pantoprazole-40-mg-tablet-15-s', 2]],
    method: '',
    journey: 'uploaded',
    pace: 200,
    given: { ...byPrescription, prescriptions: prescription('old-2') },
  },
  {
    daysAgo: 0.6,
    items: [['velora-montelukast-10-mg-tablet-15-s', 1]],
    method: '',
    journey: 'pickup',
    given: {
      ...byPrescription,
      delivery: 'STORE_PICKUP',
      prescriptions: prescription('old-3'),
      cashback: { orvana: 21.5, coupon: 0 },
    },
  },
  {
    daysAgo: 9,
    items: [
      ['kesvara-hand-wash-750-ml', 2],
      ['kesvara-toothpaste-150-g', 1],
    ],
    method: 'UPI',
    pace: 60,
    change: sendBack,
  },
  {
    daysAgo: 14,
    items: [['velora-atorvastatin-10-mg-tablet-15-s', 2]],
    secondShipment: [['tarnwell-pulse-oximeter-1-piece', 1]],
    method: 'UPI',
    pace: 60,
    given: { prescriptions: prescription('old-4') },
  },
  {
    daysAgo: 21,
    items: [
      ['velora-cetirizine-10-mg-tablet-10-s', 2],
      ['velora-lactulose-10-g-15-ml-solution-200-ml', 1],
      ['velora-fexofenadine-180-mg-tablet-10-s', 1],
    ],
    method: 'UPI',
    pace: 60,
    change: billDifferently,
  },
  {
    daysAgo: 32,
    items: [['velora-metformin-500-mg-tablet-15-s', 4]],
    method: 'CREDIT_CARD',
    pace: 60,
    change: goAstray('LOST'),
  },
  {
    daysAgo: 45,
    items: [['velora-cetirizine-10-mg-tablet-10-s', 3]],
    method: 'COD',
    pace: 60,
    change: billTooMuch,
  },
  {
    daysAgo: 60,
    items: [['velora-life-crepe-bandage-6-cm', 1]],
    method: 'COD',
    given: { delivery: 'STORE_PICKUP' },
    // Bought at the counter, so the whole journey gives way to one event at the moment of the
    // order.
    change: (order) => {
      order.billNumber = `HYD-${order.number}`;
      order.events = [{ status: 'PURCHASED_IN_STORE', at: order.createdAt }];
    },
  },
];

/**
 * Orders are for the first person of the account, so there must be one. The parameter hides the
 * table of the same name.
 */
function pastOrders(account: Account, past: Past): Order[] {
  const { items, secondShipment, method, pace = 60, given } = past;
  const patient = account.people[0]!;
  // The address resolver expects the context of a request. There is none here, so one is made up
  // of the account and empty headers.
  const signedIn = { account, headers: new Headers() };
  // An empty list gives null, which the order takes as its address; the store is then looked up
  // without a zipcode.
  const [address = null] = getPatientAddressList(null, { patientId: patient.id }, signedIn).addressList;
  // Drawn once for both shipments, which makes them orders that were placed together.
  const transactionId = newTransactionId();
  const shipments = secondShipment ? [items, secondShipment] : [items];
  const orders = shipments.map((shipped, at) => {
    // Lists go on after the moment of the last order that they showed, so no two orders share one.
    const createdAt = Date.now() - past.daysAgo * DAY - at;
    const lines = linesFor(shipped);
    const needsPrescription = lines.some(({ product }) => product.needsPrescription);
    const journey = past.journey ?? (needsPrescription ? 'prescribed' : 'plain');
    // The promise lies ten times the pace in minutes after the order: 10 hours at the usual 60, a
    // little over 83 hours at 500. given comes last, so that it can replace any of these fields.
    return newOrder(account, patient, {
      createdAt,
      address,
      store: storeOf(address?.zipcode),
      promisedAt: createdAt + 10 * pace * MINUTE,
      events: journeyFrom(journey, createdAt, pace),
      lines,
      shipmentNo: at + 1,
      totalShipments: shipments.length,
      productDiscount: sumOf(
        lines,
        ({ product, unitPrice, quantity }) => (product.price - unitPrice) * quantity,
      ),
      amount: sumOf(lines, ({ unitPrice, quantity }) => unitPrice * quantity),
      transactionId,
      ...given,
    });
  });
  // Entries with an empty method get no purchase, so their hooks must not count on one.
  if (method) pay(orders, method);
  for (const order of orders) past.change?.(order);
  return orders;
}

/**
 * Registers one purchase for all orders of an entry, with the cost of each under its number, so
 * that a refund can later be booked to a single order.
 */
function pay(orders: Order[], method: string) {
  const [{ account, number, createdAt }] = orders as [Order];
  const amount = sumOf(orders, (order) => order.amount);
  const purchase = registerPurchase({
    paymentOrderId: newPaymentOrderId(),
    account,
    businessLine: 'pharma',
    amount,
    orderIds: orders.map((order) => String(order.number)),
    costs: orders.map((order) => ({ orderId: String(order.number), asked: order.amount })),
    // Looks the order up whenever it is asked, so it sees what the hooks have changed since. The
    // id must be one of orderIds.
    standingOf: (id) => standingOf(orders.find((order) => String(order.number) === id)!),
    onSettled: () => {},
  });
  // Marked as paid at the moment of the order, cash on delivery included, since these orders are
  // history.
  noteAsPaid(purchase, { method, reference: `VP${number}`, at: new Date(createdAt).toISOString() });
  for (const order of orders) order.purchase = purchase;
}

// Times and bad days are judged when this function is called with an account, not when the module
// loads. Other kinds of account start without orders.
beginWith((account) =>
  account.kind === 'member' || account.kind === 'family'
    ? past.flatMap((one) => pastOrders(account, one))
    : [],
);
