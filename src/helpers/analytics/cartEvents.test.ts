/*
 * Runs the cart and prescription events through the reported helper and checks the data recorded
 * for each. The events are picked by position, so the order of the calls, and of the services
 * within one call, is part of what is tested. The number passed last to reported matches the
 * events expected.
 */
import { reported } from '../../../jest/reported';
import {
  fireCustomizeButtonClickedEvent,
  pharmacyCartViewedEvents,
  postProceedToPayEvent,
} from './cartEvents';
import { postPrescriptionEvent, uploadPrescriptionOptionSubmitted } from './prescriptionEvents';

const amount = {
  cartTotal: 300,
  estimatedAmount: 284.88,
  deliveryCharges: 40,
  isDeliveryFree: true,
  couponSavings: 10.123,
  cartSavings: 5,
};
/**
 * Aspirin needs a prescription and is shippable but has no reminder; Balm is the reverse, and
 * lacks isShippable altogether, which makes it the one item out of stock.
 */
const items = [
  { sku: 'A', name: 'Aspirin', quantity: 2, price: 150, isPrescriptionRequired: '1', isShippable: true },
  {
    sku: 'B',
    name: 'Balm',
    quantity: 1,
    price: 90,
    isPrescriptionRequired: '0',
    setReminder: true,
    reminderDuration: 30,
  },
];
const refused = { coupon: 'SAVE10', valid: false };

test('the cart as the user sees it', async () => {
  // Half an hour over 15 leaves room for the time the test takes, so the whole hours left are
  // still 15.
  const tat = new Date(Date.now() + 15.5 * 3_600_000).toISOString();
  const shipments = [{ tat }];
  const events = await reported(
    '9111120008',
    () => {
      pharmacyCartViewedEvents(
        'U1',
        {},
        {},
        amount,
        true,
        items,
        refused,
        1,
        shipments,
        [{ addedBy: 'AUTO_UPLOAD' }],
        null,
      );
      postProceedToPayEvent(amount, items, true, false, refused, 1, tat, {}, {}, shipments, null);
      fireCustomizeButtonClickedEvent(items);
    },
    5,
  );
  // Viewing the cart yields three events, for CleverTap, Firebase and AppsFlyer; the last of them
  // is skipped here.
  const [viewed, firebase, , proceed, reminders] = events.map(({ data }) => data!);
  // Absent values and zeros show up as text in the recorded data, such as 'undefined' and '0'. The
  // discount is 10.123 + 5, rounded to 15.12.
  expect(viewed).toMatchObject({
    'Shipping charges': '0',
    'Total discount': 15.12,
    'User type': 'undefined',
    autoverified: 'Yes',
    TAT_Min: tat,
    TAT_Min_hours: 15,
    TAT_Max: 'null',
    TAT_Max_hours: '0',
  });
  // The key itself must be missing, since an undefined value would be recorded as text, as the
  // user type above shows.
  expect(viewed).not.toHaveProperty('Coupon code used');
  expect(firebase).not.toHaveProperty('CouponCodeUsed');
  // This event reports the plain charge of 40 although delivery is free, and the coupon code
  // although it was refused.
  expect(proceed).toMatchObject({
    'Shipping Charges': 40,
    'Delivery charge': 40,
    'Coupon Applied': 'SAVE10',
    'No. of out of stock items': 1,
  });
  expect(JSON.parse(reminders!.cartItemsReminderConfiguration as string)).toEqual([
    { sku: 'A', quantity: 2, unitReminderDuration: -1 },
    { sku: 'B', quantity: 1, unitReminderDuration: 30 },
  ]);
});

test('each way to choose the medicines of a prescription has its event', async () => {
  const events = await reported(
    '9111120009',
    async () => {
      // 'Later' sends nothing, so these three options account for only two of the five events.
      for (const option of ['Later', 'All Medicine', 'Call me for details'])
        uploadPrescriptionOptionSubmitted({ id: 'U1' }, 'Pune', true, 'New', 'after 5', 30, option);
      await postPrescriptionEvent('noPrescription', items, amount, {}, { id: 'U1' }, 'New');
      await postPrescriptionEvent('pageViewed', items, amount, {}, { id: 'U1' }, 'New');
      await postPrescriptionEvent('pageViewed', items, amount, {}, { id: 'U1' }, 'New', true);
    },
    5,
  );
  expect(events).toMatchObject([
    { name: 'Pharmacy All medicines selected', data: { duration: 30, orvana: 'Yes' } },
    { name: 'Pharmacy Call me for Details Selected', data: { comment: 'after 5' } },
    { name: 'Pharmacy does not have prescription', data: { prescription_items: ['Aspirin'] } },
    { name: 'Pharmacy Prescription Page Viewed', data: { 'ROS enabled': 'Yes' } },
    { name: 'Pharmacy Prescription Page Viewed', data: { cartItems: items } },
  ]);
  // The ROS attribute is absent from the no-prescription event and from the page view sent with
  // the extra true argument.
  for (const at of [2, 4]) expect(events[at]!.data).not.toHaveProperty('ROS enabled');
});
