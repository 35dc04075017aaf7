/*
 * Pins the texts, date labels and final statuses that pages show for orders of medicines and lab
 * tests, including what an empty, null or unlisted status gives. The calls run while the table is
 * built, so each row holds only a result and what it should be.
 */
import * as status from './orderStatus';

test.each([
  [status.getOrderStatusText('OUT_FOR_DELIVERY'), 'Out for Delivery'],
  [status.getOrderStatusText('RETURN_ACCEPTED_WITH_PICKUP'), 'Return Accepted With Pickup'],
  [status.getOrderStatusText(''), ''],
  [status.getTestOrderStatusText('PAYMENT_PENDING'), 'Confirmation Pending'],
  [status.getTestOrderStatusText('PAYMENT_PENDING_PG'), 'Payment pending'],
  [status.getTestOrderStatusText('PHLEBO_CHECK_IN'), 'Velora Agent on the way'],
  [status.getTestOrderStatusText('SAMPLE_NOT_COLLECTED_IN_LAB'), 'Samples Received for Testing'],
  [status.getTestOrderStatusText('SAMPLE_NOT_COLLECTED_IN_LAB', true), '2nd Sample pending'],
  [status.getTestOrderStatusText('ORDER_COMPLETED', true), 'Order completed'],
  [status.getTestOrderStatusText('DEPT_RECEIVED'), ''],
  [status.getMedicineTimeTitle('SHIPPED'), 'Est. Delivery on - '],
  [status.getMedicineTimeTitle('RETURN_RTO'), 'Delivered on - '],
  [status.getMedicineTimeTitle('ON_HOLD'), 'Ordered on - '],
  [status.getLabTestTimeTitle('PHLEBO_CHECK_IN'), 'Est. Pickup Time - '],
  [status.getLabTestTimeTitle('SAMPLE_SUBMITTED'), 'Est. Report Publish Time - '],
  [status.getLabTestTimeTitle(null), 'Sample Collected on - '],
])('%s', (shown, expected) => {
  expect(shown).toBe(expected);
});

// A requested return counts as final and an accepted one does not. `map` also passes an index,
// which is harmless as long as `isTerminalStatus` takes one argument.
test('final statuses', () => {
  expect(['RETURN_REQUESTED', 'RETURN_ACCEPTED', null].map(status.isTerminalStatus)).toEqual([
    true,
    false,
    false,
  ]);
});
