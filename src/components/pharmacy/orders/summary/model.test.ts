/*
 * Checks the rules behind the order summary without rendering anything: which widgets show and in
 * what order, what is said of the arrival, when an order can be cancelled and when it counts as
 * just delivered. The orders are partial objects cast to the full type, so a case holds just the
 * fields that its rule reads. Most of the tests are tables, with the expected result as the last
 * item of a row.
 */
import type { Order } from '@/components/shared/orders/medicines/order';
import { arrivalOf } from './estimate';
import { isCancellable } from './OrderJourneySection';
import { wasJustDelivered } from './NotDeliveredSection';
import { getEnabledWidgets, shownWidgets } from './widgets';

// The clock stands still because the test of wasJustDelivered counts its dates back from
// Date.now(). The text has no time zone, so it is read as local time, like the dates of the orders
// below.
beforeAll(() => jest.useFakeTimers({ now: new Date('2024-03-05T12:00:00') }));

const orderOf = (given: object) => given as Order;
const widget = (elementId: string, sequence: number | null, enabled = true) => ({
  elementId,
  sequence,
  enabled,
});

test('the back end chooses the widgets; without its choice the usual ones show', () => {
  const usual = getEnabledWidgets({ widgetConfig: [] });
  expect(usual).toHaveLength(8);
  expect(getEnabledWidgets(undefined)).toEqual(usual);
  // MDND is switched off and drops out in spite of its sequence of 1; the others sort by 1, 2, 3
  // into ETA, OTP, PAY_NOW.
  const widgetConfig = [widget('PAY_NOW', 3), widget('MDND', 1, false), widget('OTP', 2), widget('ETA', 1)];
  expect(getEnabledWidgets({ widgetConfig })).toEqual(['ETA', 'OTP', 'PAY_NOW']);
  // Only an explicit false switches a widget off, so null counts as on.
  expect(getEnabledWidgets({ widgetConfig: [{ elementId: 'ETA', sequence: 1, enabled: null }] })).toEqual([
    'ETA',
  ]);
});

/**
 * Just enough of a shipment for an order to count as billed.
 */
const bill = { medicineOrderShipments: [{ medicineOrderInvoice: [{ billDetails: '{}' }] }] };
// A bill lets the later widgets through for a prescription order that is out for delivery, but not
// for one on hold, whose status still counts as early. A cart order needs no bill.
test.each([
  ['CART_ORDER', 'ORDER_PLACED', {}, ['SHIPMENT_DETAILS', 'OTP']],
  ['UPLOAD_PRESCRIPTION', 'OUT_FOR_DELIVERY', {}, []],
  ['UPLOAD_PRESCRIPTION', 'OUT_FOR_DELIVERY', bill, ['SHIPMENT_DETAILS', 'OTP']],
  ['UPLOAD_PRESCRIPTION', 'ON_HOLD', bill, []],
])('%s at %s, bill %j: %j', (orderType, currentStatus, more, expected) => {
  const order = orderOf({ orderType, currentStatus, ...more });
  expect(shownWidgets(['SHIPMENT_DETAILS', 'OTP'], order)).toEqual(expected);
});

test('the one-time password shows once', () => {
  expect(shownWidgets(['OTP', 'ETA'], orderOf({ orderType: 'CART_ORDER' }))).toEqual(['ETA']);
});

const entry = (orderStatus: string, statusDate = '2024-03-05T10:00:00', hideStatus = true) => ({
  orderStatus,
  statusDate,
  hideStatus,
});
const arriving = 'Arriving by 05 Mar before 07:30 PM';
const onItsWay = { label: 'Estimated delivery', isOnHold: false, text: arriving };

// A row holds the status, whatever differs from the usual order and estimate, and the expected
// arrival.
test.each<[string, object, object | undefined]>([
  // The history may lack the current status; that is no attempt to deliver.
  ['OUT_FOR_DELIVERY', { entries: [] }, { ...onItsWay, note: 'Soon', otp: '4711' }],
  ['OUT_FOR_DELIVERY', { delayMsg: 'Late' }, { ...onItsWay, otp: '4711' }],
  ['SHIPPED', { orderTat: null }, { ...onItsWay, text: undefined, note: 'Soon', otp: '4711' }],
  [
    'ON_HOLD',
    {},
    { ...onItsWay, isOnHold: true, text: 'ETA will be updated soon.', note: undefined, otp: '4711' },
  ],
  [
    'ORDER_PLACED',
    { entries: [entry('ON_HOLD')], delayMsg: 'Late' },
    { ...onItsWay, note: 'Delivery date will be updated after successful verification', otp: '4711' },
  ],
  [
    'DELIVERY_ATTEMPTED',
    {
      entries: [
        entry('DELIVERY_ATTEMPTED', '2024-03-05T19:30:00'),
        entry('DELIVERY_ATTEMPTED', '2024-03-04T09:00:00'),
      ],
    },
    { isOnHold: false, text: 'Delivery Attempted at 7:30 PM, 5th March', otp: '4711' },
  ],
  ['DELIVERY_ATTEMPTED', { entries: [] }, { isOnHold: false, text: 'Delivery Attempted', otp: '4711' }],
  ['DELIVERED', {}, undefined],
  ['READY_AT_STORE', {}, { ...onItsWay, note: 'Soon', otp: '4711' }],
  ['RETURN_ACCEPTED', { entries: [entry('DELIVERED')] }, undefined],
])('arrival at %s, %j', (currentStatus, given, expected) => {
  // The entries go into the order's history; what is left overrides the usual estimate below, so
  // `orderTat: null` takes the date away.
  const { entries = [], ...estimate } = given as { entries?: object[] };
  const order = orderOf({
    orderType: 'CART_ORDER',
    currentStatus,
    medicineOrdersStatus: entries,
    medicineOrderOTP: { deliveryotp: '4711' },
  });
  const known = { orderTat: '2024-03-05T19:30:00', orderTatMessage: 'Soon', ...estimate };
  // toEqual treats an undefined key like a missing one, so the rows for an attempted delivery can
  // leave out label and note.
  expect(arrivalOf(order, known, ['ETA', 'OTP'])).toEqual(expected);
});

test('without its widget the estimate stays away and the password stands alone', () => {
  const order = orderOf({ currentStatus: 'SHIPPED', medicineOrderOTP: { deliveryotp: '4711' } });
  expect(arrivalOf(order, {}, ['OTP'])).toEqual({ isOnHold: false, otp: '4711' });
});

// At ORDER_PLACED a cart order can be cancelled at once, a prescription order only with
// PRESCRIPTION_VERIFIED in its history.
test.each([
  ['CART_ORDER', 'ORDER_PLACED', [], true],
  ['CART_ORDER', 'PAYMENT_PENDING', [], false],
  ['UPLOAD_PRESCRIPTION', 'ORDER_PLACED', [], false],
  ['UPLOAD_PRESCRIPTION', 'ORDER_PLACED', [entry('PRESCRIPTION_VERIFIED')], true],
])('%s at %s, %j, can be cancelled: %s', (orderType, currentStatus, medicineOrdersStatus, expected) => {
  expect(isCancellable(orderOf({ orderType, currentStatus, medicineOrdersStatus }))).toBe(expected);
});

test.each([
  [23, true],
  [25, false],
  [NaN, false],
])('%s hours after its delivery an order can be missed: %s', (hours, expected) => {
  // NaN is falsy and stands for an order without a DELIVERED entry; the other rows put the
  // delivery 23 or 25 hours back, on either side of the limit.
  const statusDate = hours ? new Date(Date.now() - hours * 3_600_000).toISOString() : undefined;
  const medicineOrdersStatus = hours ? [entry('DELIVERED', statusDate)] : [];
  expect(wasJustDelivered(orderOf({ currentStatus: 'DELIVERED', medicineOrdersStatus }))).toBe(expected);
});
