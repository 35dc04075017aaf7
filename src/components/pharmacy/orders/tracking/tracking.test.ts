/*
 * Checks the timeline steps, the status messages and the tracking page against small handmade
 * orders. `entry` and `order` fill in a few fields and are cast to `Order`, and `held`,
 * `cancelled` and `shipped` build on them for the cases about messages. The two tables run each
 * order through `stepsOf` and `latestOf`, or through `messageOf`, and compare the result with
 * plain text.
 */
import type { Order } from '@/components/shared/orders/medicines/order';
import { messageOf, trackingPageOf } from './messages';
import { latestOf, stepsOf } from './steps';

/**
 * Despite its name, `hideStatus: true` belongs to an entry that is shown; the test below sets it
 * to false and expects the step to be gone.
 */
const entry = (orderStatus: string, more: object = {}) => ({
  id: orderStatus,
  orderStatus,
  statusDate: '2024-03-05T10:00:00.000Z',
  hideStatus: true,
  ...more,
});

/**
 * The history defaults to the current status alone. `more` is spread last, so it can replace every
 * default, the history included.
 */
const order = (currentStatus: string, past: string[] = [currentStatus], more: object = {}) =>
  ({
    orderAutoId: 7,
    orderType: 'CART_ORDER',
    deliveryType: 'HOME_DELIVERY',
    currentStatus,
    medicineOrdersStatus: past.map((status) => entry(status)),
    ...more,
  }) as unknown as Order;

const pickup = { deliveryType: 'STORE_PICKUP' };
const attempts = ['ORDER_BILLED', 'OUT_FOR_DELIVERY', 'DELIVERY_ATTEMPTED', 'OUT_FOR_DELIVERY'];

// A row holds the order, the steps expected from `latestOf` with a star before planned ones, and
// the number of all steps. With `attempts` and OUT_FOR_DELIVERY, four entries stay and one is
// planned, which makes 5. With ORDER_BILLED the repeated OUT_FOR_DELIVERY is dropped, so three
// stay and two are planned, again 5.
test.each([
  [order('ORDER_PLACED'), 'ORDER_PLACED *ORDER_VERIFIED *ORDER_BILLED', 5],
  [order('ORDER_INITIATED', []), '*OUT_FOR_DELIVERY *DELIVERED', 5],
  [order('ORDER_INITIATED', [], pickup), '*READY_AT_STORE *PICKEDUP', 4],
  [
    order('PRESCRIPTION_IN_VERIFICATION'),
    'PRESCRIPTION_IN_VERIFICATION *PRESCRIPTION_VERIFIED *ORDER_BILLED',
    5,
  ],
  [order('OUT_FOR_DELIVERY', attempts), 'DELIVERY_ATTEMPTED OUT_FOR_DELIVERY *DELIVERED', 5],
  [order('ORDER_BILLED', attempts), 'OUT_FOR_DELIVERY DELIVERY_ATTEMPTED *OUT_FOR_DELIVERY', 5],
  // A better prescription has come for an order that waited for one.
  [
    order('ORDER_PLACED', ['ORDER_PLACED', 'ON_HOLD', 'ORDER_PLACED']),
    'ORDER_PLACED ON_HOLD *ORDER_VERIFIED',
    6,
  ],
  [order('CANCELLED', ['ORDER_PLACED', 'CANCELLED']), 'ORDER_PLACED CANCELLED', 2],
])('shows the latest steps of an order and the next: %#', (given, latest, count) => {
  const steps = stepsOf(given, null);
  const names = latestOf(steps).map(({ id, orderStatus }) =>
    id === 'idToBeDelivered' ? `*${orderStatus}` : orderStatus,
  );
  expect(names.join(' ')).toBe(latest);
  expect(steps).toHaveLength(count);
});

test('reads dates in the form of the delivery service, and hides what is not meant to show', () => {
  // The first date fits no form, yet its step must stay in the list.
  const medicineOrdersStatus = [
    entry('ORDER_PLACED', { statusDate: '31-Feb-2024 ??' }),
    entry('ORDER_VERIFIED', { hideStatus: false }),
    entry('DELIVERED', { statusDate: '05-Mar-2024 07:30' }),
  ];
  const steps = stepsOf(order('DELIVERED', [], { medicineOrdersStatus }));
  expect(steps.map(({ orderStatus }) => orderStatus)).toEqual(['ORDER_PLACED', 'DELIVERED']);
  // Months count from zero, so 2 is March. Both sides are local time, which keeps the test
  // independent of the machine's time zone.
  expect(new Date(steps[1]!.statusDate!)).toEqual(new Date(2024, 2, 5, 7, 30));
});

/**
 * The empty history passed to `order` is replaced by the one in `more`.
 */
const held = (statusMessage: string | null, meta = { reUploadPresc: true }) =>
  order('ON_HOLD', [], { meta, medicineOrdersStatus: [entry('ON_HOLD', { statusMessage })] });
const cancelled = (statusMessage: string) =>
  order('CANCELLED', [], { medicineOrdersStatus: [entry('CANCELLED', { statusMessage })] });
const shipped = (shipment: object, status = 'OUT_FOR_DELIVERY') =>
  order(status, [status], { medicineOrderShipments: [shipment] });
/**
 * The space in the number shows whether `trackingPageOf` encodes it.
 */
const courier = { trackingProvider: 'Dravelo Express', trackingNo: 'A 1' };
/**
 * An address that may not be opened, so the messages keep just its host and port.
 */
const ours = 'http://127.0.0.1:1/elsewhere';

test.each([
  [held('null'), ''],
  [held(null), ''],
  [held('Please wait'), 'Please wait'],
  [held('{"displayText":"Unreadable"}'), 'Unreadable'],
  [held('{"displayText":"Unreadable"}', { reUploadPresc: false }), 'Re-uploaded prescription under review'],
  [cancelled(''), 'Your order #7 has been cancelled.'],
  [cancelled(`See ${ours} for more.`), 'See 127.0.0.1:1 for more.'],
  [held(`See ${ours} for more.`), 'See 127.0.0.1:1 for more.'],
  [
    shipped({ driverDetails: { driverName: 'Asha', driverPhone: '1' } }),
    'Your order will be delivered soon by our Delivery Associate: Asha, 1',
  ],
  [shipped({ driverDetails: { driverName: 'Asha' } }), ''],
  [shipped(courier), 'Your order #7 has been dispatched via Dravelo Express, AWB #A 1.'],
  [
    order('READY_AT_STORE', [], { shopAddress: '{' }),
    'Your order is ready for pickup at your selected store',
  ],
])('says what a status means: %#', (given, description) => {
  expect(messageOf(given)?.description).toBe(description);
});

test('leads to the page of a courier, and to no other', () => {
  expect(trackingPageOf(shipped(courier))).toMatch(/#package\/A%201$/);
  expect(trackingPageOf(shipped({ ...courier, trackingNo: null }))).toBeUndefined();
  // Without a tracking number there is nothing to fall back on once the address is turned down.
  expect(trackingPageOf(shipped({ trackingUrl: 'https://elsewhere.example/1' }))).toBeUndefined();
});
