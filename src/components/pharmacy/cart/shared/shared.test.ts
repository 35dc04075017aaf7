/*
 * Checks the wording of delivery times and the choice of the name on the bill, both as plain
 * functions without a page. The clock is fixed for each test, because the wording depends on what
 * today is.
 */
import { arrivalText, deliveryText, deliveryTexts } from './arrival';
import { billedPatient, billTo } from './billTo';

// Months count from 0 here, so this is 31 December 2026, 9 in the morning; tomorrow falls in the
// next year.
beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 11, 31, 9) }));
afterEach(() => void jest.useRealTimers());

/**
 * Months count from 1 here, and 13 runs over: `at(13, 22)` is 22 January 2027.
 */
const at = (month: number, day: number, hour = 18, minute = 30) =>
  new Date(2026, month - 1, day, hour, minute).toISOString();

test.each([
  [at(12, 31), 'Today, by 6:30 PM', 'Arriving Today, by 6:30 PM'],
  [at(13, 1, 0, 5), 'Tomorrow, by 12:05 AM', 'Arriving Tomorrow, by 12:05 AM'],
  [at(12, 30), 'Wednesday, 30th December', 'Arriving on 30th December'],
  [at(13, 22), 'Friday, 22nd January', 'Arriving on 22nd January'],
])('%s is told as "%s" and "%s"', (time, delivery, arrival) => {
  expect(deliveryText(time)).toBe(delivery);
  expect(arrivalText(time)).toBe(arrival);
});

test('each of several shipments has a line, unless an item of it is missing', () => {
  const item = (shipmentNo: number, tat: string | null, isShippable = true) => ({
    shipmentNo,
    tat,
    isShippable,
  });
  const today = at(12, 31);
  // The second shipment has no time and gets no line, yet keeps its number, so the next is still
  // 3. The fourth is left out for its missing item.
  expect(deliveryTexts([item(1, today), item(2, null), item(3, today), item(4, today, false)], 4)).toEqual([
    'Shipment 1 - Today, by 6:30 PM',
    'Shipment 3 - Today, by 6:30 PM',
  ]);
  expect(deliveryTexts([item(1, today)], 2)).toEqual(['Today, by 6:30 PM']);
  // Without a time the text falls back to two days from now: 31 December becomes 2 January, with
  // the month cut short.
  expect(deliveryTexts([item(1, null)], 1)).toEqual(['Saturday, 2nd Jan']);
  // A single shipment is told even with an item missing; only several are filtered.
  expect(deliveryTexts([item(1, today, false)], 1)).toEqual(['Today, by 6:30 PM']);
});

const address = { name: 'Asha Rao' };
const patient = { firstName: 'Rohan', lastName: 'Rao' };
const medicine = { isPrescriptionRequired: '1' };
const prescription = (patientName?: string) => ({ meta: { patientName } });

// The last two columns are the name on the cart and the name in the review; undefined means that
// the review fixes nobody.
test.each([
  ['no medicine on prescription', {}, 'UPLOADED', [prescription('Kiran')], 'Asha Rao', undefined],
  [
    'a name on the second file',
    medicine,
    'UPLOADED',
    [prescription(), prescription('Kiran')],
    'Kiran',
    'Kiran',
  ],
  ['files without a name', medicine, 'UPLOADED', [prescription()], 'Asha Rao', 'Rohan'],
  ['files still to come', medicine, 'UPLOADED', [], 'Asha Rao', 'Asha Rao'],
  ['a consultation', medicine, 'CONSULT', [], 'Mira', 'Mira'],
  ['nothing chosen yet', medicine, 'NA', [], 'Asha Rao', 'Rohan'],
])(
  'with %s the cart names somebody, and the review who is billed for good',
  (_, item, cartPrescriptionType, prescriptionDetails, onCart, onReview) => {
    const cart = {
      serverCartItems: [item],
      cartPrescriptionType,
      prescriptionDetails,
      consultProfile: { firstName: 'Mira' },
    } as unknown as Parameters<typeof billTo>[0];
    expect([billTo(cart, address, patient), billedPatient(cart, address, patient)]).toEqual([
      onCart,
      onReview,
    ]);
    // Without an address the prescription plays no part, so this holds for every row.
    expect([billTo(cart, undefined, patient), billTo(cart, undefined, {})]).toEqual(['Rohan Rao', '----']);
  },
);
