/*
 * Checks the lookups of help topics and the texts on an order's card against small hand-made data.
 * The same issues serve both lookup tests, first as children of a line of business, then as a
 * plain list. The card tests compare status, subtitle and date of an order in one go.
 */
import { getCategoriesData, getCategoriesDataByOrderStatus } from './lookups';
import { dateOf, statusTextOf, subtitleOf } from './orderCard';

const issue = (codeKey: string, metadata?: object) => ({ codeKey, metadata });
/**
 * Two issues name statuses, one is for questions without an order, and one has no metadata at all.
 */
const issues = [
  issue('late', { visibleForStatus: ['SHIPPED'] }),
  issue('unknown'),
  issue('prescription', { nonOrderQuery: true }),
  issue('refund', { visibleForStatus: ['SHIPPED', 'DELIVERED'] }),
];
const tree = [issue('lab_tests'), { codeKey: 'medicines', children: issues }];
const keysOf = (found: { codeKey?: string | null }[]) => found.map(({ codeKey }) => codeKey);

test('finds a line of business and an issue in it, but nothing below', () => {
  expect(getCategoriesData(tree, 'medicines', '', '')).toBe(tree[1]);
  expect(getCategoriesData(tree, 'medicines', 'refund')).toBe(issues[3]);
  expect(getCategoriesData(tree, 'lab_tests', 'refund')).toBeUndefined();
  // The refund issue has no children, so a further key has to yield undefined and not the issue
  // found so far.
  expect(getCategoriesData(tree, 'medicines', 'refund', 'late')).toBeUndefined();
});

// Late and refund both list SHIPPED, so just these two are expected there. No issue lists ON_HOLD,
// and then the whole list is expected, the issue without metadata included.
test.each([
  [true, 'SHIPPED', ['late', 'refund']],
  [false, undefined, ['prescription']],
  [true, 'ON_HOLD', ['late', 'unknown', 'prescription', 'refund']],
])('with an order: %s, at %s: %s', (hasOrder, status, expected) => {
  expect(keysOf(getCategoriesDataByOrderStatus(issues, hasOrder, status))).toEqual(expected);
});

describe('the card of an order', () => {
  const date = '2024-06-14T10:00:00';
  // The two blanks after the comma count, since toEqual compares strings exactly.
  const shown = 'Fri,  14 Jun 2024, 10:00 AM';
  const from = (path: string) => ({ dataToDisplay: { operation: 'NONE', dataPaths: [{ path }] } });
  // Diagnostics and consult are empty, yet their orders below still have to get a date.
  const categories = { pharmacy: { OUT_FOR_DELIVERY: from('orderTat') }, diagnostics: {}, consult: {} };

  test.each([
    [
      { BU: 'Medicines', currentStatus: 'OUT_FOR_DELIVERY', orderTat: date },
      ['Out for delivery', undefined, { label: 'Est. Delivery on - ', value: shown }],
    ],
    [{ BU: 'Medicines', currentStatus: 'OUT_FOR_DELIVERY' }, ['Out for delivery', undefined, undefined]],
    [
      {
        BU: 'Lab Tests',
        orderStatus: 'PICKUP_REQUESTED',
        slotDateTimeInUTC: date,
        patientObj: { firstName: 'Asha', lastName: null },
      },
      ['Order confirmed', 'for Asha', { label: 'Est. Pickup Time - ', value: shown }],
    ],
    [
      {
        BU: 'Doctor Appointments',
        status: 'COMPLETED',
        appointmentDateTime: date,
        doctorInfo: { specialty: { name: 'Cardiology' } },
      },
      ['Completed', 'Cardiology', { label: 'Scheduled for - ', value: shown }],
    ],
  ])('%j', (order, expected) => {
    expect([statusTextOf(order), subtitleOf(order), dateOf(order, categories)]).toEqual(expected);
  });

  test('takes no other date for that of the delivery while it is not known which it is', () => {
    // The order does carry a date, so undefined shows that it was passed over and not merely
    // absent.
    const order = { BU: 'Medicines', currentStatus: 'DELIVERED', quoteDateTime: date };
    expect(dateOf(order, undefined)).toBeUndefined();
  });
});
