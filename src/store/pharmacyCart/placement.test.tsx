/*
 * Runs whole order placements through the real store: taps go in as actions, and the tests look at
 * the cart state, the mutations sent and the screens asked for on the navigation bus. They cover
 * repeated taps, lost answers, the single retry after a refresh, refusals and payments still with
 * a bank. Answers are replaced on the client where the back end has to misbehave. A test that taps
 * again first waits for the previous placement to end, as taps during a running one are ignored.
 */
import {
  NavigationContainer,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { PubSubTypes } from '@/common/pubSubTypes';
import {
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import type { VeloraClient } from '@/graphql/client/client';
import {
  CREATE_AND_UPDATE_ORDER,
  GET_ORDER_INFO,
  ONE_CLICK_PAYMENT,
} from '@/graphql/documents/payments/orders';
import { handToBank, type BankPayment } from '@/helpers/payments/bankPayments';
import { subscribe } from '@/platform/bus';
import { disturb } from '../../../jest/showScreen';
import { buyer } from '../../../jest/pharmacyBuyer';
import { lines } from '../../../jest/pharmacyCustomer';
import { store } from '../store';
import {
  resetPharmacyCart,
  setCallSaveMedicineOrderV4Api,
  setCartErrorAlertMessage,
  setCartLoading,
} from './slice';
import { usePlaceOrderAgain } from './usePlaceOrderAgain';

const cart = () => store.getState().pharmacyCart;
/**
 * The flag is cleared in the sagas' finally blocks, after the message or the navigation, so
 * waiting for those alone could end too early.
 */
const isIdle = () => waitFor(() => expect(cart().serverCartLoading).toBe(false));
/**
 * A function and not a value, as the amount changes with each cart the store receives.
 */
const toPay = () => cart().serverCartAmount?.estimatedAmount;
const somethingWentWrong = 'Something went wrong. Please try again after some time';

type Opened = { name: string; params: Record<string, unknown> & { orderDetails: { displayId: number } } };
let opened: Opened[] = [];
let unsubscribe = () => {};
beforeEach(() => {
  store.dispatch(resetPharmacyCart());
  opened = [];
  // Subscribed anew for each test and released afterwards; a subscription left behind would push
  // every request into the list once more.
  unsubscribe = subscribe<Opened>(PubSubTypes.Navigation, (request) => void opened.push(request));
});
afterEach(() => unsubscribe());

test('five quick taps right after a change place one order, of the changed cart', async () => {
  const { change, placeOrder, payWithHealthCredits, placements } = await buyer('9700000411');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  change('UPDATE_CART_ITEM_QUANTITY', { medicineOrderCartLineItems: lines({ vitamins: 2 }) });
  // The first tap starts a placement and the other four find it running, so they are dropped, as
  // is the health credit payment after them. confirmCart waits for both cart changes, which is why
  // the order holds a quantity of 2 and not 1.
  for (let tap = 0; tap < 5; tap++) placeOrder();
  payWithHealthCredits();
  await waitFor(() => expect(opened).toHaveLength(1));
  await isIdle();
  expect(placements()).toBe(1);
  expect(cart().serverCartItems).toMatchObject([{ quantity: 2 }]);
  expect(opened).toMatchObject([
    {
      name: 'PaymentMethods',
      params: {
        amount: toPay(),
        businessLine: 'pharma',
        orderDetails: { orders: [{ estimatedAmount: toPay() }], isStorePickup: false },
        cleverTapCheckoutEventAttributes: { 'Grand total': toPay() },
        disableCOD: false,
        hcEnabled: false,
      },
    },
  ]);
});

test('an answer that is lost on its way leads to an error, and the next tap to the same order', async () => {
  const { client, change, placeOrder } = await buyer('9700000412');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  const first = jest.fn();
  placeOrder({
    ...client,
    // The order does reach the back end, and its answer is kept for comparison before the error is
    // thrown. The app therefore knows nothing of an order that exists.
    mutate: async (options) => {
      first(await client.mutate(options));
      throw new Error('Network error: gone');
    },
  });
  await waitFor(() => expect(cart().serverCartErrorMessage).toBe(somethingWentWrong));
  await isIdle();
  placeOrder();
  await waitFor(() => expect(opened).toHaveLength(1));
  // The second tap sends the order again. The same transaction id shows that the back end answered
  // with the first order and did not make another.
  const { transactionId } = first.mock.calls[0][0].data.saveMedicineOrderV4.data;
  expect(opened[0]?.params.orderDetails.displayId).toBe(transactionId);
});

test('a placed order is paid for even when its amount cannot be looked up', async () => {
  const { client, change, placeOrder } = await buyer('9700000413');
  // With the estimates gone from the orders and the lookup failing below, both earlier sources of
  // the amount are missing, and the cart's estimate has to be used.
  disturb('saveMedicineOrderV4', { without: ['estimatedAmount'] });
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  placeOrder({
    ...client,
    query: async (options) => {
      if (options.query === GET_ORDER_INFO) throw new Error('Network error: gone');
      return client.query(options);
    },
  });
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: 'PaymentMethods', params: { amount: toPay() } }]),
  );
  expect(cart().serverCartErrorMessage).toBeNull();
});

const Stack = createNativeStackNavigator<ParamListBase>();

/** The cart with the review screen on top of it; both can place the order. */
async function openScreens(placeOrder: () => void) {
  const navigation = createNavigationContainerRef<ParamListBase>();
  const Screen = () => {
    // Both screens register the same callback, so a retry answered by each mounted screen would
    // show up as two calls.
    usePlaceOrderAgain(placeOrder);
    return null;
  };
  const { unmount } = await render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Cart" component={Screen} />
          <Stack.Screen name="Review" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Navigating keeps Cart mounted underneath Review, which is the situation where two screens
  // could answer the same flag.
  await act(async () => navigation.navigate('Review'));
  return unmount;
}

test('a cart that has to be read again is ordered once more, by the screen in front', async () => {
  const { client, patientId, change, placeOrder, placements } = await buyer('9700000414');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(1));
  const again = jest.fn(() => void placeOrder());
  await openScreens(again);
  const refusal = { saveMedicineOrderV4: { status: false, refreshCart: true } };
  // Replaces one answer only: the first order is refused with a wish for a refresh, and the retry
  // gets through to the test back end.
  jest.mocked(client.mutate).mockResolvedValueOnce({ data: refusal });
  await act(async () => void placeOrder());
  await waitFor(() => expect(opened).toHaveLength(1));
  await isIdle();
  expect(again).toHaveBeenCalledTimes(1);
  // The refused request counts as well, so 2 means one refusal and one order that went through.
  expect(placements()).toBe(2);
  expect(opened[0]).toMatchObject({ name: 'PaymentMethods', params: { amount: toPay() } });
  expect(cart()).toMatchObject({ callSaveMedicineOrderV4Api: false, serverCartErrorMessage: null });
  expect(cart().tatDetailsForPrescriptionOptions?.patientid).toBe(patientId);
});

test('a second refusal ends it: nothing is ordered again, and opening a screen orders nothing', async () => {
  const { client, placeOrder } = await buyer('9700000415');
  const refusal = { saveMedicineOrderV4: { status: false, refreshCart: true } };
  const mutate = jest.fn(async () => ({ data: refusal }));
  const again = jest.fn(() => void placeOrder({ ...client, mutate } as unknown as VeloraClient));
  const close = await openScreens(again);
  // This is the first call of the callback; the screen in front makes the second when the flag is
  // set. Both are refused, and the second attempt ends in the error instead of setting the flag
  // again.
  await act(async () => again());
  await waitFor(() => expect(cart().serverCartErrorMessage).toBe(somethingWentWrong));
  expect(mutate).toHaveBeenCalledTimes(2);
  expect(cart()).toMatchObject({ callSaveMedicineOrderV4Api: false, serverCartLoading: false });

  await close();
  // Set while no screen is mounted. Screens opened afterwards find the flag already true and must
  // not take it for a request, so the count stays at 2.
  store.dispatch(setCallSaveMedicineOrderV4Api(true));
  await openScreens(again);
  expect(again).toHaveBeenCalledTimes(2);
});

test('a refusal is shown in the words of the back end, or in ours, and the screen is usable again', async () => {
  const { client, placeOrder, payWithHealthCredits } = await buyer('9700000416');
  const told = async (message: string) => {
    await waitFor(() => expect(cart().serverCartErrorMessage).toBe(message));
    await isIdle();
    // Cleared so that the next wait cannot be satisfied by an old message, which matters as
    // several cases expect the same words.
    store.dispatch(setCartErrorAlertMessage(null));
  };
  placeOrder();
  await told('Your cart is empty.');
  // The flag is already true before the payment starts, so the wait for idle also shows that the
  // saga clears a flag it did not set first.
  store.dispatch(setCartLoading(true));
  payWithHealthCredits();
  await told('Your cart is empty.');

  // In order: no words give the text for an incomplete payment, a single text is used as it is,
  // the first entry of a list counts, and a pending payment without an order is no success even
  // though the status is true.
  const answers = [
    [{ status: false }, 'Could not complete your payment request'],
    [{ status: false, errorMessage: 'Too few credits' }, 'Too few credits'],
    [{ status: false, errorMessage: ['Too few credits', 'Code 7'] }, 'Too few credits'],
    [{ status: true, data: { paymentStatus: 'PENDING', paymentOrderID: '1' } }, somethingWentWrong],
  ] as const;
  for (const [oneClickPayment, message] of answers) {
    jest.mocked(client.mutate).mockResolvedValueOnce({ data: { oneClickPayment } });
    payWithHealthCredits();
    await told(message);
  }
  expect(jest.mocked(client.mutate).mock.lastCall?.[0].mutation).toBe(ONE_CLICK_PAYMENT);

  // In order: a refusal without words, a success without payment attributes and so without a
  // payment id, and no answer at all. The last two pass the check for a refusal and are stopped in
  // openPayment.
  const withoutWords = [
    { status: false, refreshCart: false, message: null },
    { status: true, data: { transactionId: 7, paymentAttrs: null, orders: [] } },
    null,
  ];
  for (const saveMedicineOrderV4 of withoutWords) {
    jest.mocked(client.mutate).mockResolvedValueOnce({ data: { saveMedicineOrderV4 } });
    placeOrder();
    await told(somethingWentWrong);
  }
  expect(opened).toEqual([]);
});

test('medicines whose payment is with a bank are not ordered again, also with something added', async () => {
  const { client, change, placeOrder, payWithHealthCredits, placements } = await buyer('9700000000');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 2 }) });
  placeOrder();
  await waitFor(() => expect(opened).toHaveLength(1));
  const { paymentId, amount, paysFor } = opened[0]!.params as unknown as BankPayment;
  const order_input = { payment_order_id: paymentId, health_credits_used: 0, prepaid_amount: amount };
  // This and the next two calls bring the payment to a pending state at the mock payment service,
  // so that the bank has yet to decide on it.
  await client.mutate({ mutation: CREATE_AND_UPDATE_ORDER, variables: { order_input } });
  const netbankingPayment = { order_id: paymentId, payment_method: 'NB_VARA', payment_method_type: 'NB' };
  const { txn_id } = (await initiateMockNetbankingPayment(client, { netbankingPayment }))!;
  await initiateMockTransactionStatus(client, { status: 'PENDING', txn_id: txn_id! });

  // The cart now differs from the one being paid for, yet it still holds the vitamins, so the open
  // payment must still be found.
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ paracetamol: 1 }) });
  const isTold = async (order: () => void) => {
    order();
    await waitFor(() => expect(cart().serverCartErrorMessage).toContain('is being checked by the bank'));
    await isIdle();
    store.dispatch(setCartErrorAlertMessage(null));
  };
  // Records the goods along with the payment. confirmCart matches them against the cart, and
  // without this record there would be nothing to hold the order back.
  await handToBank({ paymentId, amount, paysFor, asked: amount, businessLine: 'pharma', orderDetails: {} });
  await isTold(placeOrder);
  await isTold(payWithHealthCredits);
  // The one placement is the original order; both later attempts were stopped before anything was
  // sent.
  expect(placements()).toBe(1);

  await initiateMockTransactionStatus(client, { status: 'SUCCESS', txn_id: txn_id! });
  placeOrder();
  await waitFor(() => expect(cart().serverCartErrorMessage).toContain('has come through'));
  // Two products were in the cart and one is left once the payment has succeeded. The order is
  // still held back this time, so that the user sees the message and the changed cart first.
  expect(cart().serverCartItems).toHaveLength(1);
  expect(opened).toHaveLength(1);
});
