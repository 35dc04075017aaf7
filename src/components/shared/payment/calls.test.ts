/*
 * Tests the payment calls against a buyer made by planBuyer. The first test watches fetch to prove
 * that bad input is refused before a request leaves. The others go through whole payments: one
 * makes a payment order, one begins and ends a mock netbanking payment and then reads the order
 * again.
 */
import { planBuyer } from '../../../../jest/planBuyer';
import type { VeloraClient } from '@/graphql/client/client';
import { disturb } from '../../../../jest/showScreen';
import * as calls from './calls';
import { openPayment } from './openPayment';

const NO_CLIENT = 'Please provide valid api client';

/**
 * The variables are typed never so that calls with different inputs fit into one table; the tests
 * cast what they pass.
 */
type Call = (client: VeloraClient | undefined, variables: never) => Promise<unknown>;
const changes: [Call, string][] = [
  [calls.bookAppointmentWithSubscription, 'Invalid appointment payload'],
  [calls.bookRegularAppointment, 'Invalid appointment payload'],
  [calls.createInternalOrder, 'Invalid order creation payload'],
  [calls.createUserSubscriptionCall, 'Invalid create user subscription creation payload'],
  [calls.initiateMockNetbankingPayment, 'Invalid netbanking payment payload'],
  [calls.initiateMockCardPayment, 'Invalid card payment payload'],
  [calls.initiateMockTransactionStatus, 'Invalid mock transaction payment payload'],
];

// The spy is set after planBuyer has finished, so requests made while the buyer was being prepared
// don't count.
test('what cannot succeed is refused here and never sent', async () => {
  const { client } = await planBuyer('9716400001');
  const sent = jest.spyOn(globalThis, 'fetch');
  for (const [call, whenEmpty] of changes) {
    // The variables have a key here, so that the missing client is the only thing to refuse.
    await expect(call(undefined, { order: {} } as never)).rejects.toThrow(NO_CLIENT);
    await expect(call(client, {} as never)).rejects.toThrow(whenEmpty);
  }
  // A number of blanks alone counts as missing, as it is trimmed before the check.
  for (const cardBin of [undefined, '', '  '])
    await expect(calls.isNativeOTPSupportedOnCard(client, cardBin)).rejects.toThrow(
      'Please provide valid card number',
    );
  await expect(calls.isNativeOTPSupportedOnCard(undefined, '411111')).rejects.toThrow(NO_CLIENT);
  // Must stand before the next call, which does reach the back end.
  expect(sent).not.toHaveBeenCalled();

  // Emptiness inside is the back end's to judge.
  await expect(calls.createInternalOrder(client, { order: {} })).rejects.toThrow('INVALID_ORDER_ID');
  expect(sent).toHaveBeenCalled();
  sent.mockRestore();
});

test('a payment order with its number is made, also where nothing else is said of it', async () => {
  const buyer = await planBuyer('9716400009');
  const { SubscriptionOrderDetails: plan } = await buyer.order(await buyer.buy());
  // Takes success out of the answer: a missing flag must not be read as a refusal while the number
  // is there.
  disturb('createOrderInternal', { without: ['success'] });
  const order = { orders: { subscription: [{ order_id: plan!._id, amount: 199 }] }, total_amount: 199 };
  expect(await openPayment(buyer.client, order)).toMatch(/^\d+$/);
});

test('a payment without the payment kit ends as the tester chose, and a refused end is told, not thrown', async () => {
  const buyer = await planBuyer('9716400002');
  const order_id = await buyer.buy();
  // The payment has to be begun for this order before netbanking can be tried on it.
  await buyer.begin(order_id);
  const payment = await calls.initiateMockNetbankingPayment(buyer.client, {
    netbankingPayment: { order_id, payment_method: 'NB_VARA', payment_method_type: 'NB' },
  });
  const end = (txn_id: string) =>
    calls.initiateMockTransactionStatus(buyer.client, { status: 'SUCCESS', txn_id });
  // Runs before the real ending, which shows that an unknown transaction leaves the payment open
  // to be ended.
  expect(await end('another')).toMatchObject({ success: false, error: 'Unknown transaction' });
  expect(await end(payment!.txn_id!)).toMatchObject({ success: true, error: null });
  expect(await buyer.order(order_id)).toMatchObject({ payment_status: 'TXN_SUCCESS' });
});
