/*
 * Checks chargesOf and paymentOf with tables of small orders. The helpers build orders with only
 * the fields the model reads, and each case overrides what it is about. As toMatchObject is used,
 * a case checks just the fields it lists.
 */
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { chargesOf, paymentOf, type Plan } from './model';

/**
 * The OTHER entry stands first with prices of 1, so taking the first entry instead of the one for
 * the item's plan would spoil the sums.
 */
const line = (groupPlan: string | null, mrp: number, price: number, packageMrp?: number) => ({
  groupPlan,
  price,
  pricingObj: [
    { groupPlan: 'OTHER', mrp: 1, price: 1 },
    { groupPlan, mrp, price },
  ],
  itemObj: { packageCalculatedMrp: packageMrp },
});

/**
 * By default id equals parentOrderId, which makes this the main order of its booking; a case with
 * id 'B' turns that off.
 */
const orderOf = (given: object) =>
  ({
    id: 'A',
    parentOrderId: 'A',
    paymentType: 'ONLINE_PAYMENT',
    orderStatus: 'PICKUP_REQUESTED',
    ...given,
  }) as unknown as OrderDetails;

/**
 * Costs 199 in all: 150 in money and 49 in health credits.
 */
const plan = {
  payment_reference: { purchase_via_HC: true, HC_used: 49, amount_paid: 150 },
} as unknown as Plan;

/**
 * List prices are 500 + 300 + 600 = 1400, as the package price of 600 replaces 400. Savings are 50
 * + 100 for the first two plans and 300 for ORVANA. The removed line must not count, and the 50 in
 * attributesObj goes before the 70.
 */
const mixed = {
  totalPrice: 1100,
  attributesObj: { homeCollectionCharges: 50, distanceCharges: 100 },
  collectionCharges: 70,
  diagnosticOrderLineItems: [
    line('ALL', 500, 450),
    line('SPECIALDISCOUNTS', 300, 200),
    line('ORVANA', 400, 300, 600),
    { ...line('ALL', 999, 999), isRemoved: true },
  ],
};

// In the list price case 400 + 50 - 450 is 0, so the saving of 10 is not shown. In the slot case
// 400 + 100 - 400 leaves 100, so the discount stays.
test.each<[string, object, Plan, object]>([
  [
    'each discount from the reference price of its plan',
    mixed,
    undefined,
    { totalMrp: 1400, mrpDiscount: 150, orvanaDiscount: 300, collection: 50, distance: 100, total: 1100 },
  ],
  ['the membership of the booking with its main order', mixed, plan, { membership: 199, total: 1299 }],
  [
    'no membership with another order of the booking',
    { ...mixed, id: 'B' },
    plan,
    { membership: undefined, total: 1100 },
  ],
  [
    'the price itself where an item has no plan',
    { totalPrice: 640, diagnosticOrderLineItems: [line(null, 700, 640)] },
    undefined,
    { totalMrp: 640, mrpDiscount: 0 },
  ],
  [
    'no discount for members where the list price was paid',
    { totalPrice: 450, collectionCharges: 50, diagnosticOrderLineItems: [line('ORVANA', 400, 390)] },
    undefined,
    { totalMrp: 400, orvanaDiscount: 0, collection: 50 },
  ],
  [
    'the discount for members also where the slot costs as much',
    {
      totalPrice: 400,
      attributesObj: { distanceCharges: 100 },
      diagnosticOrderLineItems: [line('ORVANA', 400, 300)],
    },
    undefined,
    { totalMrp: 400, orvanaDiscount: 100, distance: 100, total: 400 },
  ],
])('charges: %s', (_, order, bought, charges) =>
  expect(chargesOf(orderOf(order), bought)).toMatchObject(charges),
);

/**
 * Both prepaid amounts are equal here, so no offer has lowered the payment.
 */
const paid = (money: number, healthCreditsUsed = 0) => ({
  totalPrice: 500,
  diagnosticOrderTransactions: [{ effectivePrepaidAmount: money, prepaidAmount: money, healthCreditsUsed }],
});

// With the membership, 500 + 150 gives 650 in money and 0 + 49 gives the credits. The offer is
// worth 500 - 450 = 50.
test.each<[string, object, Plan, object]>([
  ['online', paid(500), undefined, { label: 'Amount Paid Online', amount: 500, credits: 0 }],
  ['with a membership', paid(500), plan, { amount: 650, credits: 49 }],
  ['with health credits alone', paid(0, 500), undefined, { amount: 0, credits: 500 }],
  [
    'with an offer',
    {
      totalPrice: 500,
      diagnosticOrderTransactions: [
        { prepaidAmount: 500, effectivePrepaidAmount: 450, offers: [{ offer_code: 'TEN' }] },
      ],
    },
    undefined,
    { amount: 450, offers: [{ label: 'TEN', amount: 50 }] },
  ],
  [
    'in cash, before the visit',
    { totalPrice: 500, paymentType: 'COD' },
    undefined,
    { label: 'Amount to be collected in Cash', amount: 500, credits: undefined },
  ],
  [
    'in cash, after the visit',
    { totalPrice: 500, paymentType: 'COD', orderStatus: 'SAMPLE_SUBMITTED' },
    undefined,
    { label: 'Amount collected in Cash' },
  ],
])('paid %s', (_, order, bought, payment) =>
  expect(paymentOf(orderOf(order), bought)).toMatchObject(payment),
);

// The second order keeps the default online payment, so its status alone must rule the payment
// out.
test.each([{ paymentType: 'COD', orderStatus: 'ORDER_CANCELLED' }, { orderStatus: 'PAYMENT_PENDING' }])(
  'nothing was paid: %j',
  (order) => expect(paymentOf(orderOf(order), undefined)).toBeUndefined(),
);
