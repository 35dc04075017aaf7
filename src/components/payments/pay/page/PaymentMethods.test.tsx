/*
 * Runs the payment screen against a local back end, with the tests playing the payer, the bank and
 * sometimes a second phone. A typical test opens the screen for a buyer of its own, settles how
 * the payer will answer the payment dialog, presses a way to pay, and then checks both where the
 * app navigates and what the back end says of the order. The dialog's answer has to be set before
 * the press that brings the dialog up. Recorded navigation and the dialog's stub are shared
 * between tests and cleared after each one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { payerPresses as letPayerPress } from '../../../../../jest/payer';
import { handedToBank } from '../../../../../jest/lateBank';
import { labTestBuyer, labTests } from '../../../../../jest/labTestBuyer';
import { passTime } from '../../../../../jest/passTime';
import { planBuyer } from '../../../../../jest/planBuyer';
import type * as planBuyers from '../../../../../jest/planBuyer';
import { restart } from '../../../../../jest/restart';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { disturb, showTo } from '../../../../../jest/showScreen';
import type * as signIn from '../../../../../jest/signIn';
import { tellNews } from '@/common/news';
import { diagnosticCancelOrder } from '@/graphql/calls/labTestOrders';
import { settings } from '@/config/settings';
import { healthCredits, rupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { InitiateCardTxn, InitiateNetBankingTxn } from '@/platform/payments';
import { sessionRecording } from '@/platform/sessionRecording';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { setCartLocationDetails } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import type { PaymentParams } from '@/components/shared/payment/types';
import { PaymentMethods } from './PaymentMethods';

const opened: NavigationRequest[] = [];
// Subscribed once for the whole run. The tests therefore empty this same array instead of
// replacing it.
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => opened.push(request));

let dialog: ReturnType<typeof letPayerPress> | undefined;
/**
 * Takes away the former answer first, so a test can refuse once and pay the next time. The spy is
 * returned so that a test can count how often the payer was asked.
 */
function payerPresses(name: string) {
  dialog?.mockRestore();
  return (dialog = letPayerPress(name));
}
// An answer or a navigation left over would otherwise count in the next test.
afterEach(() => {
  dialog?.mockRestore();
  opened.length = 0;
});

/** The application hears of what its own client changes, but not of another phone. */
const onOtherPhone = () =>
  restart(() => ({
    ...(require('../../../../../jest/signIn') as typeof signIn),
    ...(require('../../../../../jest/planBuyer') as typeof planBuyers),
  }));

const Screen = () => (
  <DiagnosticsCartProvider>
    <PaymentMethods />
  </DiagnosticsCartProvider>
);

/** A plan of ₹199 on the payment screen. */
async function open(mobile: string, more: Partial<PaymentParams> = {}, firstText = 'Deccan Bank') {
  const buyer = await planBuyer(mobile);
  const paymentId = await buyer.buy();
  // `more` is spread last, so a test can replace the business line or add parameters of its own.
  const params: PaymentParams = {
    paymentId,
    amount: 199,
    businessLine: 'subscription',
    orderDetails: { orderId: 'plan', orvanaParams: { orvanaActivated: true } },
    movedFrom: 'deeplink',
    ...more,
  };
  await showTo(mobile, Screen, params);
  await screen.findByText(firstText);
  return {
    ...buyer,
    paymentId,
    // Asks the back end and not the page, so a test notices when the two disagree.
    status: async () => (await act(() => buyer.order(paymentId))).payment_status,
  };
}

/**
 * Waits for the text to appear, so presses can follow one another without waiting in between.
 */
const press = async (name: string) => fireEvent.press(await screen.findByText(name));
const leadsTo = (name: string, params: object = {}) =>
  waitFor(() => {
    // Compares the whole list, so a second navigation fails the test as much as a wrong one.
    expect(opened).toEqual([expect.objectContaining({ name, params: expect.objectContaining(params) })]);
    // A membership that is bought leaves the medicine cart.
    expect(store.getState().pharmacyCart.serverCartLoading).toBe(false);
  });

test('a payment that fails is told, and the order is paid once then, however often the user taps', async () => {
  const { status, memberships } = await open('9705100013');
  payerPresses('Refuse');
  await press('Deccan Bank');
  await screen.findByText('Payment Failed');
  expect(await status()).toBe('TXN_FAILURE');
  expect(opened).toEqual([]);

  await press('RETRY WITH ANOTHER PAYMENT METHOD');
  // Set only after the refusal, so the count below covers the second try alone.
  const asked = payerPresses('Pay');
  const bank = await screen.findByText('Coastal Bank');
  // The taps come faster than the payment can end. One dialog and one membership show that the
  // four others started nothing.
  for (let tap = 0; tap < 5; tap++) await fireEvent.press(bank);
  await leadsTo('TabBar', { paymentStatus: 'success', orvanaActivated: true });
  expect(asked).toHaveBeenCalledTimes(1);
  expect(await status()).toBe('TXN_SUCCESS');
  expect(await act(memberships)).toHaveLength(1);
});

test('an order is paid also where the back end leaves out which ways are open, and the number that it was asked about', async () => {
  // Disturbed before the screen opens, so that what it loads first is affected too.
  disturb('getPaymentMethodsV3', { without: ['state'] });
  disturb('createAndUpdateOrder', { without: ['payment_order_id'] });
  const { status } = await open('9705100099');
  payerPresses('Pay');
  await press('Deccan Bank');
  await leadsTo('TabBar', { paymentStatus: 'success' });
  expect(await status()).toBe('TXN_SUCCESS');
});

test('recordings cover the page while a bank is paid', async () => {
  const named = jest.spyOn(sessionRecording, 'tagScreen');
  const covered = jest.spyOn(sessionRecording, 'applyOcclusion');
  const uncovered = jest.spyOn(sessionRecording, 'removeOcclusion');
  await open('9705100098');
  payerPresses('Refuse');
  await press('Deccan Bank');
  await screen.findByText('Payment Failed');
  // The name is taken from the first screen that was tagged. Covering and uncovering must both use
  // it, or the cover would be lifted from another page than the one it was laid on.
  const page = expect.objectContaining({ screens: [named.mock.calls[0]![0]] });
  expect([covered.mock.lastCall, uncovered.mock.lastCall]).toEqual([[page], [page]]);
});

test('credits that a failed payment has not spent are free again', async () => {
  const mobile = '9705100046';
  const { begin, buyConsultation } = await planBuyer(mobile);
  // Starts a consultation of ₹299 with 150 credits, which leaves fewer for the plan.
  await begin(await buyConsultation(), 150, 299);
  await open(mobile);
  await press('Use Health Credits');
  // 199 − 99 = 100 credits are now set against the plan. After the refusal the amount must be back
  // at ₹199.
  await waitFor(() => expect(screen.getByTestId('amount')).toHaveTextContent('₹99'));
  payerPresses('Refuse');
  await press('Deccan Bank');
  await press('RETRY WITH ANOTHER PAYMENT METHOD');
  await waitFor(() => expect(screen.getByTestId('amount')).toHaveTextContent('₹199'));
});

test('a payment that arrived although it was called failed is not ordered again', async () => {
  const { begin, paymentId } = await open('9716500010', { businessLine: 'consult' });
  payerPresses('Refuse');
  await press('Deccan Bank');
  await screen.findByText('Payment Failed');
  // 199 credits cover the full price, so the order is paid behind the page's back while it still
  // shows the failure. The retry has to find this out.
  await act(() => begin(paymentId, 199));
  await press('RETRY WITH ANOTHER PAYMENT METHOD');
  await leadsTo('PaymentStatusConsult', { paymentStatus: 'success', paymentId });
  expect(screen.queryByText('Payment Failed')).toBeNull();
});

test('a consultation waits for the bank, and is not called failed before the time is up', async () => {
  const { paymentId } = await open('9705100014', { businessLine: 'consult' });
  // Replaces the answer with a short waiting time, so that the wait runs out within the test. The
  // number comes as text.
  disturb('getTimeoutByPaymentOrderId', () => ({
    data: { getTimeoutByPaymentOrderId: { wait_time: '2' } },
  }));
  payerPresses('Leave pending');
  await press('Deccan Bank');
  await screen.findByText('Please Wait');
  // While the page waits it must not navigate; only the end of the time leads to `PaymentFailed`.
  expect(opened).toEqual([]);
  await leadsTo('PaymentFailed', { paymentId, amount: 199, disableCodOption: true });
});

test('a membership that the bank has not confirmed is not called bought', async () => {
  await open('9716500011');
  payerPresses('Leave pending');
  await press('Deccan Bank');
  // `verdictOf` marks a pending subscription as not awaited, so the app goes on at once and has to
  // carry the `pending` status along.
  await leadsTo('TabBar', { paymentStatus: 'pending' });
  expect(await screen.findByText('Payment Pending')).toBeOnTheScreen();
});

// The same business line and the same answer of the payer as in the waiting test above, but with
// the waiting time that the back end gives by itself. Here the app moves on to `PaymentPending`,
// and the order stays open.
test('nobody waits for a bank that takes hours', async () => {
  const { paymentId, status } = await open('9705100015', { businessLine: 'consult' });
  payerPresses('Leave pending');
  await press('Deccan Bank');
  await leadsTo('PaymentPending', { paymentId, amount: 199, businessLine: 'consult' });
  expect(await status()).toBe('PENDING');
});

test('health credits whose answer is lost have paid, and once', async () => {
  const { status, credits } = await open('9705100016');
  const { availableHC } = await act(credits);
  await press('Use Health Credits');
  await waitFor(() => expect(screen.getByTestId('amount')).toHaveTextContent('₹0'));
  // Disturbed only now, after the credits are chosen, so it strikes the request that places the
  // order.
  disturb('createAndUpdateOrder', 'lostAnswer');
  await press('PLACE ORDER');
  await leadsTo('TabBar', { paymentStatus: 'success' });
  expect(await status()).toBe('TXN_SUCCESS');
  // Exactly 199 fewer than before: a repeated order that was charged again would have taken 398.
  expect((await act(credits)).availableHC).toBe(availableHC! - 199);
});

// Each row has the button, the buyer and the credits spent before and after the page has read the
// balance. In the first row 299 go before and 100 after; in the second nothing goes before and 299
// after.
test.each([
  ['Deccan Bank', '9800000721', [299, 100]],
  ['PLACE ORDER', '9800000722', [0, 299]],
])(
  'credits that were spent on another phone leave more to pay, which is told and not taken: %s',
  async (way, mobile, [before = 0, meanwhile = 0]) => {
    // A client of its own, since spending through the app's client would let the page hear of it.
    const other = await onOtherPhone().planBuyer(mobile);
    const spend = async (credits: number) => other.begin(await other.buyConsultation(), credits, 299);
    if (before) await spend(before);
    const { status } = await open(mobile);
    await press('Use Health Credits');
    // Comes after the credits are chosen, so the page goes on showing a balance that no longer
    // holds.
    await act(() => spend(meanwhile));
    const asked = payerPresses('Pay');
    await press(way);
    // The remaining balance is read, not assumed. With 50 left, for example, the alert would have
    // to name 50 credits and 149 rupees to pay.
    const left = (await act(other.credits)).availableHC!;
    const changes = `Health credits: ${healthCredits(left)} To pay: ${rupees(199 - left)}`;
    await screen.findByText(
      `This has changed since you saw it: ${changes} Please check it before you order.`,
    );
    expect(screen.getByTestId('amount')).toHaveTextContent(rupees(199 - left));
    expect(asked).not.toHaveBeenCalled();
    expect(await status()).toBe('PAYMENT_NOT_INITIATED');

    // Once the change has been read, the same page takes the payment at the new amount.
    await press('OK, GOT IT');
    await press('Deccan Bank');
    await leadsTo('TabBar', { paymentStatus: 'success' });
  },
);

test('an order that was paid meanwhile is not asked for again', async () => {
  const { begin, paymentId } = await open('9716500005');
  await act(() => begin(paymentId, 199));
  const asked = payerPresses('Pay');
  await press('Deccan Bank');
  await leadsTo('TabBar', { paymentStatus: 'success' });
  expect(asked).not.toHaveBeenCalled();
});

/** The payment of lab tests that were ordered in cash for three of a family, one of whom is then cancelled elsewhere. */
async function openForThree(mobile: string) {
  const { patients, book } = await labTestBuyer(mobile);
  // One list of tests for each patient, in order. `cancel` relies on it: `orders[index]` and
  // `patients[index]` must belong together.
  const { orders, paymentId, amount } = await book([labTests.blood], [labTests.sugar], [labTests.travel]);
  const [{ id = '' } = {}] = orders;
  // The cancelling is done through this separate client, so the open page isn't told of it.
  const { client } = await onOtherPhone().signInForTests(mobile);
  const params = { paymentId, amount, businessLine: 'paymentLink', isDiagOrder: true, orderDetails: { id } };
  await showTo(mobile, Screen, params);
  await screen.findByText('Deccan Bank');
  expect(screen.getByTestId('amount')).toHaveTextContent(rupees(amount));
  return {
    id,
    amount,
    cancel: (index: number) =>
      act(() =>
        diagnosticCancelOrder(client, {
          orderIds: [orders[index]!.id],
          patientId: patients[index]!.id,
          reason: 'Changed my mind',
          allowCancellationRequest: true,
        }),
      ),
  };
}
const showsAmount = (amount: number) =>
  waitFor(() => expect(screen.getByTestId('amount')).toHaveTextContent(rupees(amount)));

test('less than the page shows is told before it is taken, when a part was cancelled on another phone', async () => {
  const { amount, cancel } = await openForThree('9800000731');
  await cancel(1);
  const asked = payerPresses('Pay');
  await press('Deccan Bank');
  // Index 1 is the sugar test, whose cancelling takes 90 off the bill.
  const left = amount - 90;
  // The space at the end closes the number; without it, 40 would also match 400.
  await screen.findByText(new RegExp(`To pay: ${rupees(left)} `));
  await showsAmount(left);
  expect(asked).not.toHaveBeenCalled();

  await press('OK, GOT IT');
  await press('Deccan Bank');
  await leadsTo('PaymentConfirmation', { paymentStatus: 'success', amount: left });
});

test('the page keeps up with an order that is cancelled part by part, and leads on when nothing is left', async () => {
  const { id, amount, cancel } = await openForThree('9800000732');
  await cancel(1);
  // Prompts the page to look at the order again, with no press on a way to pay.
  tellNews();
  await showsAmount(amount - 90);
  await cancel(0);
  await cancel(2);
  tellNews();
  await screen.findByText('Nothing left to pay');
  // The message comes first, and the app leaves only when it has been acknowledged.
  expect(opened).toEqual([]);
  await press('OK, GOT IT');
  await leadsTo('TestOrderDetails', { orderId: id });
});

test.each([
  ['SUCCESS', 'TabBar', '9716500014'],
  ['PENDING', 'PaymentPending', '9716500015'],
] as const)('a payment on another phone that is %s leads on at once', async (status, page, mobile) => {
  const { client, begin, paymentId } = await open(mobile);
  await act(async () => {
    await begin(paymentId);
    // Hands the payment to the bank and returns the means to settle it. In the `PENDING` row it
    // isn't used, so the bank's decision stays open.
    const decide = await handedToBank(client, paymentId);
    if (status === 'SUCCESS') await decide(status);
  });
  // No button was pressed here, so the navigation can only come from the page noticing the payment
  // by itself.
  await waitFor(() => expect(opened).toEqual([expect.objectContaining({ name: page })]));
});

test.each(['Deccan Bank', 'PLACE ORDER'])(
  'an order that is closed meanwhile is placed anew: %s',
  async (way) => {
    const { buy, paymentId } = await open(way === 'Deccan Bank' ? '9716500031' : '9705100032');
    // Placing the order without a bank needs the credits to be chosen first.
    if (way === 'PLACE ORDER') await press('Use Health Credits');
    // Buying a second plan is what closes the order that the page was opened for.
    await act(buy);
    const asked = payerPresses('Pay');
    await press(way);
    await leadsTo('PaymentFailed', { paymentId, disableCodOption: true });
    expect(asked).not.toHaveBeenCalled();
  },
);

test('without a connection nobody is asked for money, and the next try pays', async () => {
  await open('9716500006');
  const connect = disturb('createAndUpdateOrder', 'noConnection');
  const asked = payerPresses('Pay');
  await press('Deccan Bank');
  await screen.findByText('Oops! seems like we are having an issue. Please try again.');
  expect(asked).not.toHaveBeenCalled();
  // Ends the disturbance. The same page then has to pay, without being opened again.
  connect();
  await press('OK, GOT IT');
  await press('Deccan Bank');
  await leadsTo('TabBar', { paymentStatus: 'success' });
});

test('whoever goes back after a payment that could not start is reported, but not after a refused one', async () => {
  const mobile = '9716500089';
  await open(mobile);
  const [start, back] = ['Payment Txn Initiated', 'payment_initiated_back_navigate'];
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  payerPresses('Refuse');
  await press('Deccan Bank');
  await press('RETRY WITH ANOTHER PAYMENT METHOD');
  // The failure has to be gone before going back, so that the press reaches the page and not the
  // message.
  await waitFor(() => expect(screen.queryByText('Payment Failed')).toBeNull());
  await pressBack();
  const connect = disturb('createAndUpdateOrder', 'noConnection');
  await press('Deccan Bank');
  await press('OK, GOT IT');
  connect();
  await pressBack();
  await waitFor(async () => {
    const answer = await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
    const names = ((await answer.json()) as { name: string }[]).map(({ name }) => name);
    // The refused payment gives the first `start` and its back press adds nothing. The try without
    // a connection gives the second `start`, and the back press after it the only `back`. Other
    // events are filtered out, but the order counts.
    expect(names.filter((name) => [start, back].includes(name))).toEqual([start, start, back]);
  });
});

test('a voucher stays typed in its sheet while the order could not be paid, and pays at the next try', async () => {
  const { status } = await open('9716500088');
  await press('Vouchers');
  await press('Velora Pharmacy e-vouchers');
  await fireEvent.changeText(screen.getByLabelText('Enter Voucher Number'), '6001000000000002');
  await fireEvent.changeText(screen.getByLabelText('Enter Pin'), '100002');
  const connect = disturb('createAndUpdateOrder', 'noConnection');
  await press('REDEEM AND PLACE ORDER');
  await press('OK, GOT IT');
  connect();
  passTime();
  // Pressed without typing again: number and PIN must have outlived the failed order.
  await press('REDEEM AND PLACE ORDER');
  await leadsTo('TabBar', { paymentStatus: 'success' });
  expect(await status()).toBe('TXN_SUCCESS');
});

test('a late answer for another order is not the answer for this one', async () => {
  const { buyConsultation, begin, order } = await open('9716500007');
  const earlier = await act(buyConsultation);
  const { mobile_token } = await act(() => begin(earlier, 0, 299));
  const clientAuthToken = mobile_token!.client_auth_token!;
  payerPresses('Pay');
  // Goes to the kit directly, past the page, with the token of the earlier order, while the page
  // is open for the new one.
  InitiateNetBankingTxn({ requestId: 'patient', clientAuthToken, orderId: earlier }, 'NB_DECCAN');
  // The earlier success has to be settled before the new payment is refused. If the page took it
  // for its own, `opened` would not be empty at the end.
  await waitFor(async () => expect((await order(earlier)).payment_status).toBe('TXN_SUCCESS'));
  payerPresses('Refuse');
  await press('Coastal Bank');
  await screen.findByText('Payment Failed');
  expect(opened).toEqual([]);
});

test('paid medicines are reported to each service with the attributes made for it', async () => {
  const mobile = '9716500087';
  // The two sets carry different order numbers, 7 and 71, so the event shows which of them it was
  // built from.
  await open(mobile, {
    businessLine: 'pharma',
    checkoutEventAttributes: { 'Order ID': 7 },
    cleverTapCheckoutEventAttributes: { 'Order ID(s)': '71' },
  });
  const place = { id: '1', city: 'Hyderabad', state: 'Telangana', zipcode: '500033', coordinate: null };
  // Stored before the payment, because the events below take `City` and `Pincode` from this place.
  await act(() => store.dispatch(setCartLocationDetails(place)));
  payerPresses('Pay');
  await press('Deccan Bank');
  await leadsTo('PaymentStatusPharma');
  const event = (name: string, data: object) =>
    expect.objectContaining({ name, data: expect.objectContaining(data) });
  // Asks repeatedly, as the events may reach the back end later than the navigation happens.
  await waitFor(async () => {
    const answer = await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
    expect(await answer.json()).toEqual(
      expect.arrayContaining([
        event('Pharmacy Payment Initiated', { City: 'Hyderabad', Pincode: '500033' }),
        event('Pharmacy Checkout completed', {
          'Order ID(s)': '71',
          'Payment type': 'Prepaid',
          City: 'Hyderabad',
        }),
      ]),
    );
  });
});

test('a card number that is none is told, and fails no payment', async () => {
  const { paymentId } = await open('9716500009');
  // The last digit breaks the card checksum: the Luhn sum is 31, and a valid number needs a
  // multiple of 10.
  const card = { cardType: 'VISA', cardNumber: '4111111111111112', ExpMonth: '08', ExpYear: '39' };
  const attempt = { requestId: 'patient', clientAuthToken: 'any', orderId: paymentId };
  InitiateCardTxn(attempt, { ...card, CVV: '123', name: 'Asha' }, false);
  await screen.findByText('Invalid Card number');
  expect(screen.queryByText('Payment Failed')).toBeNull();
});

test('a payment service that does not answer keeps nobody from paying', async () => {
  // Kept before the spy is set, since calling `fetch` from inside the stub would call the stub
  // again.
  const send = globalThis.fetch;
  // Only requests that ask for the client token hang, with a promise that never settles; the
  // others go through. A page that waited for this answer without limit would never pay.
  const line = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, init) =>
      String(init?.body).includes('get_client_auth_token') ? new Promise(() => {}) : send(address, init),
    );
  const { status } = await open('9716500013', { customerId: 'silent' });
  payerPresses('Pay');
  await press('Deccan Bank');
  await leadsTo('TabBar', { paymentStatus: 'success' });
  expect(await status()).toBe('TXN_SUCCESS');
  // The shared clean-up restores the dialog only, so this spy is taken off here.
  line.mockRestore();
});
