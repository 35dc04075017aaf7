/*
 * Checks how an order is named in an enquiry, from no record at all up to a full one.
 */
import { enquiredOrder } from './order';

const bought = { BU: 'Medicines', orderAutoId: 7, billNumber: 'HYD-7' };

// In the first row the unit has no number beside it and is ignored, hence PHARMACY. The delivery
// row would fail if its bill number were passed on.
test.each([
  ['nothing', [undefined, 'lab_tests'], { orderId: 0, orderType: 'PHARMACY' }],
  ['a number alone', [undefined, 'lab_tests', 5], { orderId: 5, orderType: 'DIAGNOSTICS' }],
  ['an appointment', [{ BU: 'Doctor Appointments', displayId: 6 }], { orderId: 6, orderType: 'CONSULT' }],
  ['a delivery', [{ ...bought, currentStatus: 'DELIVERED' }], { orderId: 7, orderType: 'PHARMACY' }],
  [
    'a purchase in a store',
    [{ ...bought, currentStatus: 'PURCHASED_IN_STORE' }],
    { orderId: 7, billNumber: 'HYD-7', orderType: 'PHARMACY' },
  ],
] as [string, Parameters<typeof enquiredOrder>, object][])('an enquiry about %s', (_, given, named) =>
  expect(enquiredOrder(...given)).toEqual(named),
);
