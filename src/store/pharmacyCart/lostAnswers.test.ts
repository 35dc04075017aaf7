/*
 * Checks that the cart and the orders made from it stay right when an answer of the back end is
 * lost, empty or slow. Clients wrapped around the buyer's own let a mutation go through and
 * withhold its answer, so that what the back end holds differs from what the application was told.
 * The outcome is read from the cart state, the count of placements and the navigation requests
 * that the bus delivers into opened. The cart slice and that list are shared, so both are emptied
 * before a test.
 */
import { waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { subscribe } from '@/platform/bus';
import { buyer } from '../../../jest/pharmacyBuyer';
import { lines } from '../../../jest/pharmacyCustomer';
import { store } from '../store';
import { fetchCartServerCall } from './serverCalls';
import { resetPharmacyCart, setCartErrorAlertMessage } from './slice';

const cart = () => store.getState().pharmacyCart;
const isIdle = () => waitFor(() => expect(cart().serverCartLoading).toBe(false));

let opened: unknown[] = [];
subscribe(PubSubTypes.Navigation, (request) => void opened.push(request));
beforeEach(() => {
  store.dispatch(resetPharmacyCart());
  opened = [];
});

const gone = new Error('Network error: gone');
const cartNotSaved = 'Your last change was not saved. Please check your cart before you order.';

test('nothing is ordered while the removal of an item is not known to have arrived', async () => {
  const { client, change, placeOrder, payWithHealthCredits, placements } = await buyer('9700000417');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1, thermometer: 1 }) });
  // Both ways of ordering go through the same steps: the removal fails once, and the order follows
  // without waiting for it.
  for (const order of [() => placeOrder(), () => payWithHealthCredits()]) {
    await waitFor(() => expect(cart().serverCartItems).toHaveLength(2));
    jest.mocked(client.mutate).mockRejectedValueOnce(gone);
    change('DELETE_ITEM_FROM_CART', { medicineOrderCartLineItems: lines({ thermometer: 0 }) });
    order();
    await waitFor(() => expect(cart().serverCartErrorMessage).toBe(cartNotSaved));
    await isIdle();
    // The message is cleared, or the second round would pass on the one from the first.
    store.dispatch(setCartErrorAlertMessage(null));
  }
  expect(placements()).toBe(0);
  expect(opened).toEqual([]);

  // The user has seen the cart as it is by now, and orders that.
  expect(cart().serverCartItems).toHaveLength(2);
  placeOrder();
  await waitFor(() => expect(opened).toMatchObject([{ name: 'PaymentMethods' }]));
});

const lost = () => {
  throw gone;
};
const empty = () => ({ data: { saveCartV2: null } }) as never;
test.each([
  ['is lost', lost, '9705100000'],
  ['holds no cart', empty, '9705100911'],
])('a removal that has arrived is no failure, though its answer %s', async (_, answer, mobile) => {
  const { client, change } = await buyer(mobile);
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1, thermometer: 1 }) });
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(2));
  const { mutate } = client;
  // The change reaches the back end before its answer is replaced, unlike the mocked rejection
  // above, which sends nothing. holdsChange can recognise such a removal: the requested quantity 0
  // equals the 0 that it takes for an item the cart lacks.
  const lossy = {
    ...client,
    async mutate(options: Parameters<typeof mutate>[0]) {
      await mutate(options);
      return answer();
    },
  };
  const cartInputDataV2 = {
    patientId: cart().cartPatientId,
    medicineOrderCartLineItems: lines({ thermometer: 0 }),
  };
  store.dispatch({ type: 'DELETE_ITEM_FROM_CART', payload: { client: lossy, cartInputDataV2 } });
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(1));
  // It is judged as soon as the cart was read again.
  await waitFor(() => expect(cart().isFetchingServerCart).toBe(false));
  expect(cart().serverCartErrorMessage).toBeFalsy();
});

test('an order waits for a removal, however slow it is', async () => {
  const { client, patientId, change, placeOrder, placements } = await buyer('9705100003');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 2, thermometer: 1 }) });
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(2));
  const { mutate } = client;
  let goOn = () => {};
  const held = new Promise<void>((resolve) => (goOn = resolve));
  const slow = {
    ...client,
    // The removal is not even sent before goOn is called, so an order that went ahead would still
    // include the thermometer.
    mutate: async (options: Parameters<typeof mutate>[0]) => {
      await held;
      return mutate(options);
    },
  };
  const removal = { patientId: cart().cartPatientId, medicineOrderCartLineItems: lines({ thermometer: 0 }) };
  store.dispatch({
    type: 'DELETE_ITEM_FROM_CART',
    payload: { client: slow, cartInputDataV2: removal },
  });
  placeOrder();
  // An order that did not wait would be on its way after one question.
  for (let asked = 0; asked < 2; asked++) await fetchCartServerCall({ client, patientId });
  expect(placements()).toBe(0);
  goOn();
  await waitFor(() => expect(opened).toHaveLength(1));
  // The amount is that of the cart after the removal, with just the two vitamins: an amount read
  // before the wait would be too old.
  expect(opened).toMatchObject([{ params: { amount: cart().serverCartAmount?.estimatedAmount } }]);
  expect(cart().serverCartItems).toMatchObject([{ quantity: 2 }]);
});

test.each([
  ['lost on its way', '9800000429', []],
  ['lost with the connection', '9800000430', ['the next tap']],
])('an order that is paid with health credits is shown when its answer is %s', async (_, mobile, offline) => {
  const { client, patientId, change, payWithHealthCredits } = await buyer(mobile);
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(1));
  let isOffline = false;
  const pay = jest.fn();
  const via: VeloraClient = {
    query: async (options) => {
      if (isOffline) throw gone;
      return client.query(options);
    },
    // The payment is made and counted before the error is thrown. In the first row queries still
    // work, so paidSince can find the new order; in the second they fail too, and the payment
    // stays open for this version of the cart.
    mutate: async (options) => {
      pay(await client.mutate(options));
      isOffline = offline.length > 0;
      throw gone;
    },
  };
  payWithHealthCredits(undefined, via);
  // The list sets the number of further taps: none for the first row, one for the second. With the
  // connection back, earlierPayment can find the order, as the cart has not changed between the
  // taps.
  for (const _tap of offline) {
    await waitFor(() => expect(cart().serverCartErrorMessage).toMatch(/^We could not confirm your payment/));
    await isIdle();
    isOffline = false;
    payWithHealthCredits(undefined, via);
  }
  await waitFor(() => expect(opened).toHaveLength(1));
  const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: { patientId } });
  const orderID = data.getMedicineOrdersOMSList?.medicineOrdersList?.[0]?.orderAutoId;
  expect(opened).toMatchObject([
    { name: 'PaymentStatusPharma', type: 'Clear', params: { paymentStatus: 'TXN_SUCCESS', orderID } },
  ]);
  // One payment even after two taps: the second must find the first instead of paying again.
  expect(pay).toHaveBeenCalledTimes(1);
});
