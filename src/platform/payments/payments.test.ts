/*
 * Runs the payment functions against the kit and the local back end, with dialogs pressed by
 * `payerPresses`. Every test starts with a fresh service, and the answers gather in `results`,
 * from which `answer` takes them one by one. The tests with buyers go through real orders, while
 * the group "requests" only looks at what would be sent to the kit.
 */
import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { payerPresses } from '../../../jest/payer';
import { planBuyer } from '../../../jest/planBuyer';
import { HyperServices } from './kit';
import * as kit from '.';

/**
 * A queue in order of arrival. An answer that a test does not take would be mistaken for the next
 * one.
 */
const results: kit.ProcessResult[] = [];
let stop = () => {};
beforeEach(() => {
  stop = kit.onHyperEvent(({ event, payload }) => {
    if (event === 'process_result') results.push(payload);
  });
  // Ending the service first makes the kit drop late answers to an earlier test, and it also
  // forgets the token and any open payment.
  kit.terminateSDK();
  kit.createHyperServiceObject();
  kit.initiateSDK('customer', 'customer', 'velorahub');
});
afterEach(() => {
  stop();
  // Emptied in place, because the listener and `answer` hold on to this same array.
  results.length = 0;
  jest.restoreAllMocks();
});

const answer = () =>
  waitFor(() => {
    // The error makes `waitFor` try again until an answer is there or its time is up.
    if (!results.length) throw new Error('The kit has not answered.');
    return results.shift()!;
  });

/** An attempt to pay ₹199 that waits for its payer. */
async function attemptOf(buyer: Awaited<ReturnType<typeof planBuyer>>, orderId: string) {
  const { mobile_token } = await buyer.begin(orderId);
  return { requestId: 'patient', clientAuthToken: mobile_token!.client_auth_token!, orderId };
}

/**
 * The number passes the check digit: its digits, every second one doubled from the right, add up
 * to 30. The year has two digits, as the kit puts "20" before it.
 */
const visa: kit.NewCard = {
  cardType: 'VISA',
  cardNumber: '4111111111111111',
  ExpMonth: '08',
  ExpYear: String((new Date().getFullYear() + 3) % 100),
  CVV: '123',
  name: 'Asha',
};

test('what the payer decides is told for the order that it is about, and an order is paid once', async () => {
  const buyer = await planBuyer('9716200001');
  const orderId = await buyer.buy();
  // Makes a new attempt at the same order each time, and returns the status, the error code of the
  // payment or else of the offer, and the text of the dialog. That text is undefined when no
  // dialog was opened.
  const decide = async (button: string, offerId?: string) => {
    const dialog = payerPresses(button);
    kit.InitiateCardTxn(await attemptOf(buyer, orderId), visa, false, { offerId });
    const { errorCode, payload } = await answer();
    expect(payload).toMatchObject({ action: 'cardTxn', orderId });
    return [
      payload.status,
      errorCode ?? payload.otherInfo?.offers?.[0]?.errorCode,
      dialog.mock.calls[0]?.[1],
    ];
  };
  const asked = expect.stringContaining('₹199');
  expect(await decide('Refuse')).toEqual(['AUTHORIZATION_FAILED', 'JP_005', asked]);
  expect(await decide('Close')).toEqual(['PENDING_VBV', 'JP_002', asked]);
  // This button exists only when the request names an offer. The code stands with the offer and
  // not in `errorCode`.
  expect(await decide('Refuse the offer', 'offer-visa-10')).toEqual(['JUSPAY_DECLINED', 'JP704', asked]);
  // A pending payment does not close the order, so it can still be paid below.
  expect(await decide('Leave pending')).toEqual(['AUTHORIZING', undefined, asked]);
  expect(await buyer.order(orderId)).toMatchObject({ payment_status: 'PENDING' });
  expect(await decide('Pay')).toEqual(['CHARGED', undefined, asked]);
  const { txn_id } = await buyer.order(orderId);
  // Clears the recorded dialogs, so that an undefined text below proves that no new one was
  // opened.
  jest.restoreAllMocks();
  // Nobody is asked to pay it again.
  expect(await decide('Pay')).toEqual(['CHARGED', undefined, undefined]);
  // The same `txn_id` shows that the second attempt made no second payment: the bank's quote
  // already said that the order was paid.
  expect(await buyer.order(orderId)).toMatchObject({ payment_status: 'TXN_SUCCESS', txn_id });
});

test('a payment whose answer is lost is pending, and not failed', async () => {
  const buyer = await planBuyer('9716200002');
  const orderId = await buyer.buy();
  const attempt = await attemptOf(buyer, orderId);
  payerPresses('Pay');
  // Kept before the mock takes its place; calling `globalThis.fetch` inside the mock would call
  // the mock again.
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const found = await send(...request);
    // Thrown after the real request went through: the bank has booked the payment, and only its
    // answer gets lost.
    if (String(request[0]).endsWith('/settle')) throw new TypeError('offline');
    return found;
  });
  kit.InitiateNetBankingTxn(attempt, 'NB_VARA');
  // JP_006 says that the outcome is unknown, so that the application asks the back end instead of
  // taking the payment for failed.
  expect(await answer()).toMatchObject({ errorCode: 'JP_006', payload: { status: 'PENDING_VBV', orderId } });
  expect(await buyer.order(orderId)).toMatchObject({ payment_status: 'TXN_SUCCESS' });
});

test.each([
  ['has failed where the payer was never asked', '/order', 'JP_005'],
  ['is pending where the payer had agreed', '/settle', 'JP_006'],
])('a payment that the bank never answers %s', async (_, silent, errorCode) => {
  // Each case has a buyer of its own, so that neither meets the orders of the other.
  const buyer = await planBuyer(silent === '/order' ? '9716200013' : '9716200014');
  const attempt = await attemptOf(buyer, await buyer.buy());
  payerPresses('Pay');
  const send = globalThis.fetch;
  const isAsked = new Promise<void>((resolve) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation((...request) => {
      if (!String(request[0]).endsWith(silent)) return send(...request);
      // The clock is faked only from here on, because the requests before this one are real and
      // need real time.
      jest.useFakeTimers();
      resolve();
      return new Promise(() => {});
    });
  });
  kit.InitiateNetBankingTxn(attempt, 'NB_VARA');
  await isAsked;
  // Lets the time limit of `askBank` pass. Without a quote nothing can have been paid, hence
  // JP_005; after the payer's "Pay" it may have been, hence JP_006.
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  expect(await answer()).toMatchObject({ errorCode, payload: { status: 'PENDING_VBV' } });
});

test('a press on "pay" is answered once, also when it comes twice', async () => {
  const buyer = await planBuyer('9716200006');
  const attempt = await attemptOf(buyer, await buyer.buy());
  const dialog = payerPresses('Pay');
  kit.InitiateNetBankingTxn(attempt, 'NB_VARA');
  // The first call marks the service as paying before it waits for anything, so the second is
  // dropped even without a pause between them.
  kit.InitiateNetBankingTxn(attempt, 'NB_VARA');
  // Nobody leaves the screen while a payment is open.
  expect(kit.onSDKBackPressed()).toBe(true);
  expect((await answer()).payload.status).toBe('CHARGED');
  // The mark is taken away before the answer goes out, so whoever has the answer may leave the
  // screen.
  expect(kit.onSDKBackPressed()).toBe(false);
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(results).toEqual([]);
});

test('a wallet that holds too little is filled on its own page, after it was linked', async () => {
  const buyer = await planBuyer('9716200003');
  const attempt = await attemptOf(buyer, await buyer.buy());
  payerPresses('Link');
  // Asks through the dialog whose "Link" is pressed above, and no order takes part in it.
  kit.createAPayWallet('patient', attempt.clientAuthToken, 'consult');
  const { payload: linked } = await answer();
  expect(kit.formatRefreshWalletPayload(linked)).toEqual({
    AMAZONPAY: expect.objectContaining({ linked: true, current_balance: 350 }),
  });
  const pay = async (button: string, { clientAuthToken, orderId }: kit.Attempt) => {
    payerPresses(button);
    const request = { requestId: 'patient', clientAuthToken, orderId };
    kit.directWalletDebit(request, 'AMAZONPAY', linked.token!, 'ANDROID_AMAZONPAY_TOKENIZED');
    return (await answer()).payload.status;
  };
  expect(await pay('Pay', attempt)).toBe('CHARGED');
  // The first payment leaves 350 - 199 = 151, which is 48 too little for the second. Only then
  // does the dialog offer this button in place of "Pay".
  expect(await pay('Add money and pay', await attemptOf(buyer, await buyer.buy()))).toBe('CHARGED');
  kit.fetchWalletBalance('patient', attempt.clientAuthToken);
  const { payload } = await answer();
  // The missing 48 were added and the whole 199 taken, so nothing is left.
  expect(kit.formatRefreshWalletPayloadList(payload.list)).toMatchObject({
    AMAZONPAY: { current_balance: 0 },
  });
});

test('rewards pay for the customer whose token was used last, up to the points that there are', async () => {
  const buyer = await planBuyer('9716200004');
  const { requestId, orderId, clientAuthToken } = await attemptOf(buyer, await buyer.buy());
  const dialog = payerPresses('Pay');
  // No request has carried a token to this service yet, so the bank gives no quote and the payment
  // fails before any dialog.
  kit.directPayWithRewards({ requestId, orderId }, 'TWID');
  expect((await answer()).payload).toMatchObject({ status: 'PENDING_VBV', orderId });
  expect(dialog).not.toHaveBeenCalled();
  // Brings the token to the service, which keeps it for the next request that has none.
  kit.fetchWalletBalance(requestId, clientAuthToken);
  // Takes the answer about the balances out of the queue, so that the next one is that of the
  // payment.
  await answer();
  kit.directPayWithRewards({ requestId, orderId }, 'TWID');
  // 120 points are too few for ₹199.
  expect((await answer()).payload).toMatchObject({ status: 'AUTHORIZATION_FAILED', orderId });
});

test('a UPI app tells its own view of the payment', async () => {
  const buyer = await planBuyer('9716200005');
  payerPresses('Refuse');
  kit.InitiateUPIIntentTxn(await attemptOf(buyer, await buyer.buy()), 'com.phonepe.app');
  const result = await answer();
  // A JSON text and not a record, since the tests do not run as iOS; `upiAppAnswer` has to parse
  // it.
  expect(result.payload.otherInfo?.response?.dropoutInfo?.activityResponse).toBe('{"Status":"FAILURE"}');
  expect(kit.upiAppAnswer(result)).toEqual({ Status: 'FAILURE' });
});

test('a number that belongs to no card fails no payment', async () => {
  // Neither the token nor the order has to exist: the number is checked before the bank is asked.
  const attempt = { requestId: 'patient', clientAuthToken: 'any', orderId: '1' };
  // The last digit is one higher than in `visa`, so the sum is 31 and no multiple of ten.
  kit.InitiateCardTxn(attempt, { ...visa, cardNumber: '4111111111111112' }, false);
  const { error, errorMessage, payload } = await answer();
  // The missing action is how a wrong number differs from a failed payment: the kit's answer
  // overwrites it with undefined, and the JSON text then leaves it out.
  expect([error, errorMessage, payload.action]).toEqual([true, 'Card number is invalid.', undefined]);
});

test('a card that nobody answers about cannot be checked', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  // The `catch` is attached before the clock moves on, so the rejection never stands unhandled.
  const failure = kit.CardInfo('411111').catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await failure).toContain('took too long');
  jest.useRealTimers();
});

test('who pays without the kit having been started is told that it failed', async () => {
  const dialog = jest.spyOn(Alert, 'alert');
  kit.terminateSDK();
  expect(await kit.isSDKInitialised()).toBe(false);
  // There is no service both when this is asked and when it is answered, so the answer is not
  // dropped as one for an earlier service.
  kit.InitiateNetBankingTxn({ requestId: 'patient', clientAuthToken: 'any', orderId: '7' }, 'NB_VARA');
  expect((await answer()).payload).toMatchObject({ status: 'PENDING_VBV', orderId: '7' });
  expect(dialog).not.toHaveBeenCalled();
});

describe('requests', () => {
  const attempt = { requestId: 'patient', clientAuthToken: 'token', orderId: '7' };
  const saved = { card_brand: 'VISA', card_token: 'card', card_isin: '411111' };
  // Sent only along with `nativeOtpFor`, whose value becomes `amount`; `cardBin` comes from the
  // saved card's `card_isin`.
  const otp = { authType: 'OTP', amount: 199, cardBin: '411111' };
  // Without an offer the member is still sent, as `null`: JSON keeps it, and `toEqual` would not
  // accept its absence.
  const offers = null;
  // The name of the case, the call, and the members that it sends besides those common to all
  // cases.
  const cases: [string, () => void, object][] = [
    [
      'a card without an offer and without the bank’s code in the application',
      () => kit.InitiateSavedCardTxn(attempt, saved, '123'),
      { action: 'cardTxn', paymentMethod: 'VISA', cardToken: 'card', cardSecurityCode: '123', offers },
    ],
    [
      'a card with both',
      () => kit.InitiateSavedCardTxn(attempt, saved, '123', { nativeOtpFor: 199, offerId: 'ten' }),
      {
        action: 'cardTxn',
        paymentMethod: 'VISA',
        cardToken: 'card',
        cardSecurityCode: '123',
        offers: ['ten'],
        ...otp,
      },
    ],
    [
      'an app that pays by UPI alone',
      () => kit.InitiateUPISDKTxn(attempt, 'GOOGLEPAY', 'ANDROID_GOOGLEPAY'),
      {
        action: 'walletTxn',
        paymentMethod: 'GOOGLEPAY',
        sdkPresent: 'ANDROID_GOOGLEPAY',
        allowedMethods: ['UPI'],
        offers,
      },
    ],
    [
      'an app that also pays otherwise',
      () => kit.InitiateUPISDKTxn(attempt, 'PHONEPE', 'ANDROID_PHONEPE'),
      { action: 'walletTxn', paymentMethod: 'PHONEPE', sdkPresent: 'ANDROID_PHONEPE', offers },
    ],
  ];
  test.each(cases)('%s', (_name, act, payload) => {
    // Records the request and keeps it from the kit, so no payer is asked and no answer comes.
    const process = jest.spyOn(HyperServices, 'process').mockImplementation(() => {});
    act();
    const sent = JSON.parse(process.mock.calls[0]![0]) as { payload: object };
    // Compares the whole payload, so a member that is sent without being listed fails the case as
    // well.
    expect(sent.payload).toEqual({
      orderId: '7',
      clientAuthToken: 'token',
      endUrls: [expect.any(String)],
      ...payload,
    });
  });

  test('rewards are paid without a token', () => {
    const process = jest.spyOn(HyperServices, 'process').mockImplementation(() => {});
    kit.directPayWithRewards(attempt, 'TWID');
    const sent = JSON.parse(process.mock.calls[0]![0]) as { payload: object };
    // The attempt does hold a token, and still neither it nor `endUrls` may appear here.
    expect(sent.payload).toEqual({ action: 'rewardTxn', orderId: '7', paymentMethod: 'TWID' });
  });
});

test('balances are kept by account, the last one of a code counts, and what is not linked is left out', () => {
  const linked = { id: '1', token: 'a', linked: true };
  const balance = { ...linked, current_balance: 5 };
  // LAZYPAY comes twice, with 9 and then 5, and 5 stays. PAYTM gives way to its two accounts: its
  // own balance of 1 disappears, while both take over the `id` and `token` of the link.
  expect(
    kit.formatRefreshWalletPayloadList([
      { ...linked, wallet: 'LAZYPAY', currentBalance: 9 },
      { ...linked, wallet: 'SIMPL', linked: false },
      { ...linked, wallet: 'LAZYPAY', currentBalance: 5 },
      {
        ...linked,
        wallet: 'PAYTM',
        currentBalance: 1,
        subDetails: [
          { paymentMethod: 'PAYTM_WALLET', currentBalance: 5 },
          { paymentMethod: 'PAYTM_POSTPAID', currentBalance: 5 },
        ],
      },
    ]),
  ).toEqual({
    LAZYPAY: { ...balance, wallet: 'LAZYPAY' },
    PAYTM_WALLET: { ...balance, wallet: 'PAYTM_WALLET' },
    PAYTM_POSTPAID: { ...balance, wallet: 'PAYTM_POSTPAID' },
  });
  // A single wallet follows the same rule: one that is not linked gives an empty record, not an
  // entry with `linked: false`.
  expect(kit.formatRefreshWalletPayload({ ...linked, wallet: 'PAYTM', linked: false })).toEqual({});
});
