/*
 * Checks payment methods, payment history, UPI ids and card fingerprints through the running local
 * backend, by GraphQL and plain HTTP. Tests that need a finished payment buy a plan and let settle
 * play the bank. Each test signs in with a number of its own, so the payments of one do not show
 * up in the lists of another.
 */
import { planBuyer } from '../../../jest/planBuyer';
import { settings } from '@/config/settings';
import { CONSULT_ORDER_PAYMENT_DETAILS } from '@/graphql/documents/payments/history';
import { VERIFY_VPA } from '@/graphql/documents/payments/instruments';
import { GET_PAYMENT_METHODS } from '@/graphql/documents/payments/orders';

/**
 * Begins the payment to get its client token, then reports the outcome to the bank endpoint. The
 * fields of how are spread last and override the defaults, so { outcome: 'failure' } turns the
 * usual success into a failure.
 */
async function settle(buyer: Awaited<ReturnType<typeof planBuyer>>, orderId: string, how: object) {
  const clientAuthToken = (await buyer.begin(orderId)).mobile_token!.client_auth_token!;
  await fetch(`${settings.localBackend}/bank/settle`, {
    method: 'POST',
    body: JSON.stringify({ clientAuthToken, orderId, type: 'UPI', outcome: 'success', ...how }),
  });
}

test('a payment that failed is listed with the amount that it was about', async () => {
  const buyer = await planBuyer('9716300004');
  await settle(buyer, await buyer.buy(), { method: 'com.phonepe.app', outcome: 'failure' });
  const { data } = await buyer.client.query({
    query: CONSULT_ORDER_PAYMENT_DETAILS,
    variables: { patientId: buyer.patientId, pageNo: 1, pageSize: 8 },
  });
  // No money was taken, yet both places name the 199 that was asked for.
  expect(data.consultOrders?.appointments?.[0]).toMatchObject({
    PaymentOrders: { paymentStatus: 'TXN_FAILURE', amountPaid: 199 },
    subscriptionOrderDetails: { payment_reference: { amount_paid: 199 } },
  });
});

test('what somebody paid with lately stands under its kind once, the last first', async () => {
  const buyer = await planBuyer('9716300001');
  // The payments are settled one after another, because the expected order below depends on which
  // came last: PhonePe first, then Paytm.
  for (const method of ['com.phonepe.app', 'net.one97.paytm'])
    await settle(buyer, await buyer.buy(), { method });
  // Asks for the methods of a third order, which is bought but not settled and so adds nothing to
  // the recent ones.
  const { data } = await buyer.client.query({
    query: GET_PAYMENT_METHODS,
    variables: { payment_order_id: await buyer.buy(), prepaid_amount: 199 },
  });
  const { all_payment_modes: modes, preferred_payment_methods: preferred } = data.getPaymentMethodsV3!;
  // Reduced to names, so the comparison covers the grouping and the order and ignores other
  // fields.
  expect(
    preferred?.recently_used_or_defined?.map((group) => [
      group?.name,
      group?.payment_methods?.map((method) => method?.payment_method_name),
    ]),
  ).toEqual([['UPI', ['Paytm', 'PhonePe']]]);
  expect(modes?.filter((mode) => mode?.state === 'CLOSE').map((mode) => mode?.name)).toEqual([
    'CARD',
    'PAY_LATER',
    'REWARD',
    'VOUCHER',
  ]);
});

/**
 * Serves both as the input and as the expected result, so a new case needs just one row.
 */
const ids: [string, string][] = [
  ['asha@upi', 'VALID'],
  ['9800090006@upi', 'VALID'],
  ['1234567890@upi', 'INVALID'],
  ['nobody@upi', 'INVALID'],
  ['unknown@upi', 'UNKNOWN'],
];
test('not every UPI id belongs to somebody', async () => {
  const { client } = await planBuyer('9716300002');
  const statuses = [];
  // Asked in turn, which keeps the statuses in the order of the table.
  for (const [vpa] of ids) {
    const { data } = await client.mutate({ mutation: VERIFY_VPA, variables: { verifyVPA: { vpa } } });
    statuses.push([vpa, data.verifyVPA?.status]);
  }
  expect(statuses).toEqual(ids);
});

test('a card is told by its fingerprint, and never asked for in an address', async () => {
  const buyer = await planBuyer('9716300003');
  const { mobile_token } = await buyer.begin(await buyer.buy());
  const address = `${settings.hosts.paymentCards}/card/fingerprint`;
  const card = { card_number: '4111111111111111', client_auth_token: mobile_token!.client_auth_token! };
  // Returns status and body together, so one comparison covers both.
  const ask = async (body: object) => {
    const answer = await fetch(address, { method: 'POST', body: JSON.stringify(body) });
    return [answer.status, await answer.json()];
  };
  const told = [200, { card_fingerprint: expect.stringMatching(/^[\da-f]{32}$/) }];
  expect(await ask(card)).toEqual(told);
  // The same card gives the same fingerprint when asked again.
  expect(await ask(card)).toEqual(await ask(card));
  // The right card with a token that belongs to no payment is refused.
  expect((await ask({ ...card, client_auth_token: 'another' }))[0]).toBe(403);
  // Without a method, fetch sends a GET; the card details in the query string find no route.
  expect((await fetch(`${address}?${new URLSearchParams(card).toString()}`)).status).toBe(404);
});
