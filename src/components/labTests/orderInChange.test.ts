/*
 * Checks that each of three obstacles is reported for an order, and that the same items meet none
 * when no order is being changed.
 */
import { obstacleTo } from './orderInChange';

/**
 * Item 7 stands alone, while 201 is a package, so 105 is found only through its inclusions.
 */
const order = {
  patientId: 'asha',
  patientObj: { gender: 'FEMALE' },
  diagnosticOrderLineItems: [
    { itemId: 7, itemName: 'Iron Studies', itemObj: { inclusions: [7] } },
    { itemId: 201, itemName: 'Full Body Check-up', itemObj: { inclusions: [101, 105] } },
  ],
};

test.each([
  ['one like a test of the order', { id: '9' }, /cannot be added since Iron Studies is already/],
  ['one in a package of the order', { id: 105 }, /already included in other items/],
  ['one for men', { id: 3, gender: 'MALE' }, 'This test can be added for male patients only.'],
])('keeps %s out of a woman’s order, and of nothing else', (_, item, reason) => {
  // The item is spread last, so its own gender, as in the third case, replaces ALL.
  expect(obstacleTo({ gender: 'ALL', ...item }, order)).toMatch(reason);
  expect(obstacleTo({ gender: 'ALL', ...item }, undefined)).toBeUndefined();
});
