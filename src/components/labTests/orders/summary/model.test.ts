import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { chargesOf, paymentOf, type Plan } from './model';

const line = (groupPlan: string | null, mrp: number, price: number, packageMrp?: number) => ({
  groupPlan,
  price,
  pricingObj: [
    { groupPlan: 'OTHER', mrp: 1, price: 1 },
    { groupPlan, mrp, price },
  ],
  itemObj: { packageCalculatedMrp: packageMrp },
});

const priceUnder = (groupPlan: string, price: number) => ({ groupPlan, price, mrp: 500 });

const orderOf = (given: object) =>
  ({
    id: 'A',
    parentOrderId: 'A',
    paymentType: 'ONLINE_PAYMENT',
    orderStatus: 'PICKUP_REQUESTED',
    ...given,
  }) as unknown as OrderDetails;

const plan = { payment_reference: { amount_paid: 150, HC_used: 49 } } as unknown as Plan;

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

test.each<[string, object, Plan, object]>([
  [
    'each discount from the reference price of its plan',
    mixed,
    undefined,
    { totalMrp: 1400, mrpDiscount: 150, orvanaDiscount: 300, collection: 50, distance: 100, total: 1100 },
  ],
  [
    'for members only what others pay more',
    {
      totalPrice: 300,
      diagnosticOrderLineItems: [
        { ...line('ORVANA', 500, 300), pricingObj: [priceUnder('ORVANA', 300), priceUnder('ALL', 360)] },
      ],
    },
    undefined,
    { totalMrp: 500, mrpDiscount: 140, orvanaDiscount: 60, total: 300 },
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

const paid = (given: number, more: object = {}) => ({
  totalPrice: 500,
  diagnosticOrderTransactions: [{ prepaidAmount: given, effectivePrepaidAmount: given, ...more }],
});
const offers = [{ offer_description: { title: '10% off' } }];

test.each<[string, object, Plan, object]>([
  ['online', paid(500), undefined, { label: 'Amount Paid Online', amount: 500, credits: 0 }],
  ['with a membership', paid(500), plan, { amount: 650, credits: 49 }],
  ['with health credits alone', paid(0, { healthCreditsUsed: 500 }), undefined, { amount: 0, credits: 500 }],
  [
    'with an offer',
    paid(500, { effectivePrepaidAmount: 450, offers }),
    undefined,
    { amount: 450, others: [{ label: '10% off', amount: 50 }] },
  ],
  [
    'online for added tests, and in cash for the others',
    { ...paid(200), paymentType: 'COD' },
    undefined,
    { amount: 300, others: [{ label: 'Amount Paid Online', amount: 200 }] },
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

test.each([{ paymentType: 'COD', orderStatus: 'ORDER_CANCELLED' }, { orderStatus: 'PAYMENT_PENDING' }])(
  'nothing was paid: %j',
  (order) => expect(paymentOf(orderOf(order), undefined)).toBeUndefined(),
);
