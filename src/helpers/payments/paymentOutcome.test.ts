/*
 * Checks how paymentStatusOf settles on one status from two questions to the back end. A fake
 * client tells the questions apart by their query document, so each case decides which of them
 * succeeds. The table varies refunds and purchases of a successful payment; the last test leaves
 * answers out.
 */
import { GET_PAYMENT_STATUS } from '@/graphql/documents/payments/orders';
import { paymentStatusOf } from './paymentOutcome';

const [visit, plan, usedPlan, tests] = [
  { AppointmentDetails: [{ displayId: 7 }] },
  { SubscriptionOrderDetails: { _id: 'S1', status: 'active' } },
  { SubscriptionOrderDetails: { _id: 'S1', status: 'CANCELLED' } },
  { DiagnosticsPaymentDetails: { ordersList: [{ orderStatus: 'ORDER_CANCELLED' }] } },
];

type Asked = { query: unknown };
/** `short` and `whole` answer for the status alone and for the whole order; one that is missing fails. */
const answering = (short?: object, whole?: object) => ({
  query: async ({ query }: Asked) => {
    const getOrderInternal = query === GET_PAYMENT_STATUS ? short : whole;
    if (!getOrderInternal) throw new Error('Not understood');
    return { data: { getOrderInternal } };
  },
});
const statusFrom = (...answers: Parameters<typeof answering>) =>
  paymentStatusOf(answering(...answers) as never, '1');

const isPaid = { payment_status: 'TXN_SUCCESS' };

test.each([
  ['a consultation', visit, 300, 'AUTO_REFUNDED'],
  ['a package, of which a part was used', usedPlan, 200, 'AUTO_REFUNDED'],
  ['a consultation, but not the membership that came with it', { ...visit, ...plan }, 200, 'TXN_SUCCESS'],
  ['all that a bank and a voucher had paid for', tests, 200, 'AUTO_REFUNDED'],
  ['one of two orders of medicines', {}, 200, 'TXN_SUCCESS'],
  [
    'medicines that credits had paid a part of',
    { internal_orders: [{ health_credits_redeemed: 100 }] },
    200,
    'AUTO_REFUNDED',
  ],
  ['nothing', visit, 0, 'TXN_SUCCESS'],
])('a payment of ₹300 after %s was cancelled', async (_name, bought, amount, status) => {
  // Both answers say TXN_SUCCESS, so only the refund and the purchase can turn the result. With
  // 200 given back, the cancelled plan yields AUTO_REFUNDED, while a visit with an active plan
  // stays TXN_SUCCESS, because the plan is looked at before the appointment.
  expect(await statusFrom(isPaid, { ...isPaid, total_amount: 300, refunds: [{ amount }], ...bought })).toBe(
    status,
  );
});

test('each of two questions makes up for the other, and without any answer nobody can tell', async () => {
  expect(await statusFrom(isPaid)).toBe('TXN_SUCCESS');
  expect(await statusFrom(undefined, isPaid)).toBe('TXN_SUCCESS');
  // A told status other than TXN_SUCCESS is returned at once, so the absent whole order is not
  // asked for.
  expect(await statusFrom({ payment_status: 'PENDING' })).toBe('PENDING');
  await expect(statusFrom()).rejects.toThrow('Not understood');
});
