import { getPatientAddressList } from '../account/addresses.ts';
import type { Account } from '../core/accounts.ts';
import { round } from '../core/money.ts';
import { newPaymentOrderId, registerPurchase } from '../core/purchases.ts';
import { productOf } from './catalogue.ts';
import { storeOf } from './delivery.ts';
import { beginWith, journeyFrom, MINUTE, newOrder, type Order } from './orders.ts';

const DAY = 24 * 60 * MINUTE;

type Past = {
  daysAgo: number;
  items: [key: string, quantity: number][];
  method: string;
  /** How much slower than in a demonstration the order moves. */
  pace?: number;
  change?: (order: Order) => void;
};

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
    pace: 60,
  },
  {
    daysAgo: 1,
    items: [['velora-amlodipine-5-mg-tablet-15-s', 2]],
    method: 'UPI',
    change: (order) => {
      order.wantsPrescriptionAgain = true;
      order.prescriptions = [{ fileUrl: 'https://files.example.com/prescription.jpg', lumyxFileId: 'old-1' }];
      const message = JSON.stringify({
        displayText: 'The prescription cannot be read. Please upload it again.',
      });
      order.events = [
        ...order.events.slice(0, 1),
        { status: 'ON_HOLD', at: order.createdAt + 30 * MINUTE, message },
      ];
    },
  },
  {
    daysAgo: 5,
    items: [
      ['velora-life-ors-powder-orange-20-sachets', 1],
      ['velora-life-adhesive-bandages-100-pieces', 1],
    ],
    method: 'COD',
    pace: 60,
  },
  {
    daysAgo: 32,
    items: [['velora-metformin-500-mg-tablet-15-s', 4]],
    method: 'CREDIT_CARD',
    pace: 60,
  },
  {
    daysAgo: 60,
    items: [['velora-life-crepe-bandage-6-cm', 1]],
    method: 'COD',
    change: (order) => {
      order.billNumber = `HYD-${order.number}`;
      order.events = [{ status: 'PURCHASED_IN_STORE', at: order.createdAt }];
    },
  },
];

function pastOrder(account: Account, { daysAgo, items, method, pace = 60, change }: Past) {
  const patient = account.people[0]!;
  const signedIn = { account, headers: new Headers() };
  const [address = null] = getPatientAddressList(null, { patientId: patient.id }, signedIn).addressList;
  const createdAt = Date.now() - daysAgo * DAY;
  const lines = items.map(([key, quantity]) => {
    const product = productOf(key);
    if (!product) throw new Error(`No such product: ${key}`);
    return { product, quantity, unitPrice: product.sellingPrice };
  });
  const total = (amount: (line: (typeof lines)[number]) => number) =>
    round(lines.reduce((sum, line) => sum + amount(line) * line.quantity, 0));
  const amount = total(({ unitPrice }) => unitPrice);
  const needsPrescription = lines.some(({ product }) => product.needsPrescription);
  const paymentOrderId = newPaymentOrderId();
  const order = newOrder(account, patient, {
    createdAt,
    address,
    store: storeOf(address?.zipcode),
    promisedAt: createdAt + 10 * pace * MINUTE,
    events: journeyFrom(needsPrescription ? 'prescribed' : 'plain', createdAt, pace),
    lines,
    productDiscount: total(({ product, unitPrice }) => product.price - unitPrice),
    amount,
    transactionId: Number(paymentOrderId),
  });
  order.purchase = registerPurchase({
    paymentOrderId,
    account,
    businessLine: 'pharma',
    amount,
    orderIds: [String(order.number)],
    onSettled: () => {},
  });
  order.purchase.payment = {
    status: 'TXN_SUCCESS',
    method,
    amountPaid: method === 'COD' ? 0 : amount,
    healthCredits: 0,
    reference: `VP${order.number}`,
    at: new Date(createdAt).toISOString(),
  };
  change?.(order);
  return order;
}

beginWith((account) =>
  account.kind === 'member' || account.kind === 'family' ? past.map((one) => pastOrder(account, one)) : [],
);
