/*
 * Runs whole payments against a local backend, which has to be up: buyers act through GraphQL, and
 * the bank's side is played over plain HTTP. A test buys, begins an attempt to get a client token,
 * settles it with a chosen outcome, and reads back what the buyer sees. Each test has mobile
 * numbers of its own, so credits, memberships and wallets of one do not disturb another.
 */
import { planBuyer } from '../../../jest/planBuyer';
import { settings } from '@/config/settings';
import { CREATE_WALLET, LINK_USER_WALLET } from '@/graphql/documents/payments/instruments';

/** The bank, as the payment kit asks it. */
async function kit(path: string, body: object) {
  const answer = await fetch(`${settings.localBackend}/bank/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  // The HTTP status is returned as `code` because the body has a `status` too: a rejected request
  // shows as code 400, a declined payment as AUTHORIZATION_FAILED.
  return { code: answer.status, ...((await answer.json()) as { status?: string; wallets?: object[] }) };
}

const upi = { type: 'UPI', method: 'in.org.npci.upiapp' };

test('a payment that failed is tried again, succeeds once, and makes a member of its owner alone', async () => {
  const [asha, ravi] = await Promise.all([planBuyer('9716000001'), planBuyer('9716000002')]);
  const orderId = await asha.buy();
  const first = await asha.begin(orderId);
  // The token stays a parameter so that a stranger's or an empty one can be tried on the same
  // order.
  const pay = (clientAuthToken: string, outcome: string) =>
    kit('settle', { clientAuthToken, orderId, outcome, ...upi });
  const token = first.mobile_token!.client_auth_token!;
  expect(await pay(token, 'failure')).toMatchObject({ status: 'AUTHORIZATION_FAILED' });
  expect(await asha.order(orderId)).toMatchObject({ payment_status: 'TXN_FAILURE' });
  // The kit cannot make a success of an attempt that is over.
  expect(await pay(token, 'success')).toMatchObject({ status: 'AUTHORIZATION_FAILED' });
  expect(await asha.memberships()).toEqual([]);

  // Needed before any success: the failure ended the first attempt, and finishPayment accepts no
  // success without an open one. The token of the first attempt still serves for this one.
  await asha.begin(orderId);
  const his = (await ravi.begin(await ravi.buy())).mobile_token!.client_auth_token!;
  expect(await pay(his, 'success')).toMatchObject({ code: 400 });
  expect(await pay('', 'success')).toMatchObject({ code: 401 });
  // Both answers are CHARGED because finishPayment reports success again for a paid order; the
  // single membership below shows that it took effect once.
  const answers = await Promise.all([pay(token, 'success'), pay(token, 'success')]);
  expect(answers.map(({ status }) => status)).toEqual(['CHARGED', 'CHARGED']);
  const paid = await asha.order(orderId);
  expect(paid).toMatchObject({
    payment_status: 'TXN_SUCCESS',
    payment_method_type: 'UPI',
    total_amount: 199,
    SubscriptionOrderDetails: { status: 'active', payment_reference: { amount_paid: 199 } },
  });
  expect(await asha.begin(orderId)).toMatchObject({ payment_status: 'TXN_SUCCESS' });
  // finishPayment draws a new random id for each outcome it records, so an unchanged one shows
  // that nothing was recorded again.
  expect((await asha.order(orderId)).txn_id).toBe(paid.txn_id);
  expect(await asha.memberships()).toHaveLength(1);
  expect(await ravi.memberships()).toEqual([]);
  await expect(ravi.order(orderId)).rejects.toMatchObject({
    error: { message: 'GraphQL error: INVALID_PAYMENT_ORDER_ID' },
  });
});

test('health credits are spent once by two payments at the same time', async () => {
  const asha = await planBuyer('9805100114');
  const prices = [199, 299];
  const orders = [await asha.buy(), await asha.buyConsultation()];
  const before = await asha.credits();
  // The credits must cover either price but not the sum of 498. allSettled keeps the refusal as a
  // result instead of ending the test.
  const outcomes = await Promise.allSettled(
    orders.map((id, place) => asha.begin(id, prices[place], prices[place])),
  );
  // Sorted, since either request may win; the price of the winner is looked up below.
  expect(outcomes.map(({ status }) => status).toSorted()).toEqual(['fulfilled', 'rejected']);
  expect(outcomes.find(({ status }) => status === 'rejected')).toMatchObject({
    reason: { message: 'GraphQL error: INSUFFICIENT_HEALTH_CREDITS' },
  });
  const paid = prices[outcomes.findIndex(({ status }) => status === 'fulfilled')]!;
  expect(await asha.credits()).toMatchObject({
    availableHC: before.availableHC! - paid,
    burnedCredits: before.burnedCredits! + paid,
  });
});

test('a wallet is linked with the code that was sent to its number, and pays no more than it holds', async () => {
  const asha = await planBuyer('9716000004');
  const created = await asha.client.mutate({
    mutation: CREATE_WALLET,
    variables: { createWallet: { gateway: 'PAYTM', mobile_number: '6160000004' } },
  });
  const { id, linking_otp_length: length } = created.data.createWallet!;
  const outbox = await fetch(`${settings.localBackend}/dev/outbox?mobile=6160000004`);
  const [message] = (await outbox.json()) as { text: string }[];
  // The code is read from the digits that open the message.
  const right = /^\d+/.exec(message!.text)![0];
  expect(right).toHaveLength(length!);
  const link = async (otp: string) =>
    (await asha.client.mutate({ mutation: LINK_USER_WALLET, variables: { otp, wallet_id: id! } })).data
      .linkUserWallet;
  expect(await link('000000')).toMatchObject({ success: false, linked: false });
  expect(await link(right)).toMatchObject({ success: true, current_balance: 350 });

  const instrument = { type: 'WALLET', method: 'PAYTM', outcome: 'success' };
  const statuses = [];
  const orders = [
    { orderId: await asha.buy(), price: 199 },
    { orderId: await asha.buyConsultation(), price: 299 },
  ];
  // One after the other, as the second result depends on the first: 350 less 199 leaves 151, too
  // little for 299.
  for (const { orderId, price } of orders) {
    const clientAuthToken = (await asha.begin(orderId, 0, price)).mobile_token!.client_auth_token!;
    statuses.push((await kit('settle', { clientAuthToken, orderId, ...instrument })).status);
  }
  expect(statuses).toEqual(['CHARGED', 'AUTHORIZATION_FAILED']);
});
