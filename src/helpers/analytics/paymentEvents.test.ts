/*
 * Follows payments, a pharmacy order and consultations from the reporting functions to the events
 * that each service receives. The expected lists are in posting order, so they also pin down which
 * service comes first. Frozen inputs stand for checkout data that the functions must not change.
 */
import { reported } from '../../../jest/reported';
import {
  fireConsultBookedEvent,
  firePurchaseEvent,
  InAppReviewEvent,
  PharmaOrderPlaced,
} from './orderEvents';
import {
  firePaymentOrderStatusEvent,
  firePaymentStatusEvent,
  PaymentInitiated,
  PaymentStatus,
  PaymentTxnInitiated,
} from './paymentEvents';

test('a payment from its start to its status', async () => {
  const payment = { mobileNumber: '9111120005', vertical: 'pharma', amount: 500, paymentId: 'P1' };
  const events = await reported(
    '9111120005',
    () => {
      // Matches no case, as the business line has to read "diagnostics" exactly, and so posts
      // nothing. The other five calls make the seven events, since two of them post to two
      // services each.
      PaymentInitiated(500, 'Diagnostic', 'CARD', 'P1');
      PaymentInitiated(500, 'consult', 'CARD', 'P1');
      // 500 is left to pay in cash and 100 was redeemed in credits: a total of 600, with 500 as
      // the COD amount.
      PaymentTxnInitiated(payment, 100, 'COD', 'COD', '', false, '', false, true, 0, false);
      PaymentStatus('failure', 'pharma', undefined);
      firePaymentStatusEvent('success', undefined);
      firePaymentOrderStatusEvent('pending', { payload: { action: 'UPI' } }, payment);
    },
    7,
  );
  expect(events).toMatchObject([
    { name: 'Consult Payment Initiated', data: { Amount: 500, LOB: 'consult' } },
    {
      name: 'Payment Txn Initiated',
      data: { 'Total Amount': 600, 'COD Amount': 500, 'Prepaid Amount': '0' },
    },
    { service: 'attribution', name: 'Payment Status', data: { paymentOrderId: 'undefined' } },
    { service: 'firebaseAnalytics', name: 'PAYMENT_STATUS', data: { paymentOrderId: 'undefined' } },
    { service: 'firebaseAnalytics', name: 'PAYMENT_STATUS', data: { Payment_Status: 'success' } },
    { service: 'attribution', name: 'Payment Status', data: { Appointment_Id: 'undefined' } },
    { data: { BackendPaymentStatus: 'PAYMENT_PENDING', Status: 'PAYMENT_PENDING' } },
  ]);
  // Firebase is served before AppsFlyer here, so the missing id has not yet become the text
  // "undefined" and the key is absent. A partial match could not show that.
  expect(events[4]!.data).not.toHaveProperty('Appointment_Id');
});

test('a prepaid pharmacy order reports what was paid, less the health credits', async () => {
  const cart = {
    serverCartItems: [{ sku: 'A', name: 'Aspirin', quantity: 2, price: 250, sellingPrice: 225.25 }],
    serverCartAmount: { estimatedAmount: 450.5, deliveryCharges: 30 },
    cartCoupon: { coupon: 'OLD', valid: false },
    cartSubscriptionDetails: { userSubscriptionId: 'M1' },
  };
  // Module code runs in strict mode, so a write to this frozen map would throw.
  const checkout = Object.freeze({ 'Grand total': 450.5 });
  const events = await reported(
    '9111120006',
    () =>
      PharmaOrderPlaced(checkout, 'UPI', 'T1', 50, false, null, 71, 'New', cart, null, [], {
        User_Type: 'New',
      }),
    4,
  );
  // The coupon OLD is not valid: the purchase event leaves it blank, while the checkout event
  // still names it.
  expect(events.map(({ data }) => data)).toMatchObject([
    { 'Grand total': 450.5, 'Payment type': 'Prepaid', 'Payment instrument': 'UPI' },
    { coupon: '', value: 400.5, items: [{ item_id: 'A', price: 225.25, index: 1 }] },
    { coupon: 'OLD', shipping: 30, value: 450.5, orvana_membership_added: 'Existing', payment_type: 'COD' },
    { af_revenue: 450.5, af_order_id: 'T1', af_price: [225.25], 'coupon applied': 'false', User_Type: 'New' },
  ]);
});

test('a booked consultation tells only the engagement service who the user is', async () => {
  // Both levels are frozen, so neither the consultation nor a map inside it can be written to
  // unnoticed.
  const consult = Object.freeze({
    cleverTapConsultBookedEventAttributes: Object.freeze({ fee: 500 }),
    appsflyerEventAttributes: Object.freeze({ af_revenue: 500 }),
    fireBaseEventAttributes: Object.freeze({ value: 500 }),
  });
  const events = await reported(
    '9111120007',
    async () => {
      fireConsultBookedEvent(9, consult, [{ isConsulted: true }], { Source: 'AskVelora' });
      // Awaited because the prompt is posted only after the device lookup.
      await InAppReviewEvent({ firstName: 'Asha', lastName: 'Rao' }, {}, {});
    },
    4,
  );
  // An exact comparison: a display id or user type that reached the first two maps would fail it.
  expect(events.map(({ data }) => data)).toEqual([
    { af_revenue: 500 },
    { value: 500 },
    { fee: 500, 'Display ID': 9, User_type: 'Repeat', 'Dr of hour appointment': 'No', Source: 'AskVelora' },
    expect.objectContaining({ 'CT Source': 'android', 'Page Name': 'Dignostic Order Completed' }),
  ]);
  expect(events[3]!.name).toBe('Playstore review popup showed');
});

// Checkouts use either spelling of the key, and both have to end up as the item variant.
test.each(['consultMode', 'Consult Mode'])('a bought consultation tells its mode by "%s"', async (name) => {
  const consult = { price: '449.1', webEngageEventAttributes: { [name]: 'Online' } };
  const [event] = await reported('9111190000', () => firePurchaseEvent(consult), 1);
  expect(event).toMatchObject({ data: { value: 449.1, items: [{ item_variant: 'Online' }] } });
});
