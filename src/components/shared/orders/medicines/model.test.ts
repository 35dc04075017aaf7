import {
  createdText,
  expectedDelivery,
  formatOrders,
  groupsOf,
  moodOf,
  picturesOf,
  titleOf,
  type ShownOrder,
} from './model';

type Status = NonNullable<ShownOrder['currentStatus']>;

const entry = (orderStatus: Status, hideStatus = true) => ({
  id: orderStatus,
  orderStatus,
  hideStatus,
  statusDate: null,
  statusMessage: null,
});

const order: ShownOrder = {
  id: 'a',
  createdDate: '2024-12-31T12:00:00',
  orderAutoId: 512,
  billNumber: null,
  currentStatus: 'ORDER_PLACED',
  orderTat: '2025-01-02T14:20:00',
  transactionId: 1,
  meta: null,
  medicineOrdersStatus: [entry('ORDER_PLACED')],
  medicineOrderLineItems: null,
  billedItems: null,
};
const shipment = (shipmentNo: number, given: Partial<ShownOrder> = {}) => ({
  ...order,
  ...given,
  orderAutoId: 511 + shipmentNo,
  meta: { reUploadPresc: null, shipmentNo, totalShipments: 3 },
});

test('an order stands with what was paid together with it, and no store purchase twice', () => {
  const inStore = { currentStatus: 'PURCHASED_IN_STORE' } as const;
  const groups = groupsOf([
    shipment(3),
    { ...order, orderAutoId: 1, transactionId: null },
    shipment(1),
    { ...order, ...inStore, orderAutoId: 2, transactionId: null },
    { ...order, ...inStore, orderAutoId: 3, transactionId: 9 },
    shipment(2),
    { ...order, ...inStore, orderAutoId: 4, transactionId: 9 },
  ]);
  expect(groups.map((group) => group.map(({ orderAutoId }) => orderAutoId))).toEqual([
    [512, 513, 514],
    [2],
    [3, 4],
  ]);
});

test('orders that have merely begun are left out', () => {
  const histories = [
    [entry('QUOTE', false)],
    [entry('QUOTE')],
    [entry('QUOTE', false), entry('ORDER_PLACED', false)],
    [],
  ];
  const medicineOrdersList = histories.map((medicineOrdersStatus, at) => ({
    ...order,
    id: String(at),
    medicineOrdersStatus,
  }));
  const data = { getMedicineOrdersOMSList: { medicineOrdersList } } as unknown as Parameters<
    typeof formatOrders
  >[0];
  expect(formatOrders(data).map(({ id }) => id)).toEqual(['1', '2', '3']);
});

test.each([
  ['a single one', order, undefined, { label: 'ORDER NUMBER', text: '#512' }],
  [
    'one of a store',
    { ...order, currentStatus: 'PURCHASED_IN_STORE' as const, billNumber: 'B-1' },
    undefined,
    { label: 'ORDER NUMBER', text: '#B-1' },
  ],
  ['the first shipment', shipment(1), '31Dec 2024', { text: 'Shipment 1 of 3 (#512)' }],
  ['a later shipment', shipment(2), undefined, { text: 'Shipment 2 of 3 (#513)' }],
])('the head of %s', (_, given, created, title) => {
  expect([createdText(given), titleOf(given)]).toEqual([created, title]);
});

test.each<[Partial<ShownOrder>, string | undefined]>([
  [{}, ' - Thu, 02 Jan, 02:20 PM'],
  [{ orderTat: null }, ' - will be updated soon.'],
  [{ currentStatus: 'ON_HOLD' }, ' - will be updated soon.'],
  [{ currentStatus: 'CANCELLED' }, undefined],
  [{ currentStatus: 'READY_AT_STORE' }, ' - Thu, 02 Jan, 02:20 PM'],
  [{ currentStatus: 'RETURN_REQUEST_CREATED', medicineOrdersStatus: [entry('DELIVERED')] }, undefined],
])('with %j the expected delivery is "%s"', (given, expected) => {
  expect(expectedDelivery({ ...order, ...given })).toBe(expected);
});

test('pictures of what was billed, or else ordered, and how many more there are', () => {
  const items = [...'abcdef'].map((thumbnail) => ({ thumbnail, billedQty: 1 }));
  const first = ['a', 'b', 'c', 'd'];
  const none = items.map((item) => ({ ...item, billedQty: 0 }));
  expect([
    picturesOf({ ...order, medicineOrderLineItems: items }),
    picturesOf({ ...order, billedItems: items.slice(0, 4) }),
    picturesOf({ ...order, billedItems: none, medicineOrderLineItems: items }),
  ]).toEqual([
    { thumbnails: first, more: 2 },
    { thumbnails: first, more: 0 },
    { thumbnails: [], more: 0 },
  ]);
});

test.each<[Status, string]>([
  ['DELIVERED', 'good'],
  ['LOST', 'bad'],
  ['PAYMENT_ABORTED', 'plain'],
  ['PRESCRIPTION_IN_VERIFICATION', 'plain'],
])('an order at %s looks %s', (currentStatus, mood) => {
  expect(moodOf({ ...order, currentStatus })).toBe(mood);
});
