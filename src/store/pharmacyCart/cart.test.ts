/*
 * Dispatches cart actions to the shared store and compares what ends up in its pharmacyCart state
 * with what the back end holds. A change goes out as an action with a client in its payload and
 * takes effect later, so the tests wait on flags in the state. Slow, lost and crossing answers are
 * made by wrapping the client or by mocking one call of it. The tests use different customers, as
 * the records in changes.ts are kept per patient and outlive a reset of the slice.
 */
import { waitFor } from '@testing-library/react-native';
import type { VeloraClient } from '@/graphql/client/client';
import { lines, pharmacyCustomer } from '../../../jest/pharmacyCustomer';
import { PharmacyActionTypes } from '../actionTypes';
import { store } from '../store';
import { fetchCartServerCall } from './serverCalls';
import {
  resetPharmacyCart,
  setCartItems,
  setCartPatient,
  setCartValues,
  setConsultProfile,
  setSaveCartApiSuccessValue,
} from './slice';

const cart = () => store.getState().pharmacyCart;
const quantities = () =>
  Object.fromEntries((cart().serverCartItems ?? []).map((one) => [one.name, one.quantity]));
/**
 * The success flag is put back to false after the wait. Without that, the next call could pass at
 * once on the success of the change before.
 */
const saved = async () => {
  await waitFor(() => expect(cart()).toMatchObject({ serverCartLoading: false, isSaveCartApiSuccess: true }));
  store.dispatch(setSaveCartApiSuccessValue(false));
};

beforeEach(() => store.dispatch(resetPharmacyCart()));

test('every change reaches the back end, and its cart is the one in the store', async () => {
  const { client, patientId, change } = await pharmacyCustomer('9700000401');
  const expectSame = async () => {
    const { data } = await fetchCartServerCall({ client, patientId });
    const held = data.fetchCartV2!.data!;
    expect(cart()).toMatchObject({
      serverCartItems: held.medicineOrderCartLineItems,
      serverCartAmount: held.amount,
      cartCoupon: held.couponDetails,
      prescriptionDetails: held.prescriptionDetails,
      cartLocationDetails: held.address,
    });
  };

  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1, thermometer: 1 }) });
  await saved();
  await expectSame();
  change('DELETE_ITEM_FROM_CART', { medicineOrderCartLineItems: lines({ thermometer: 0 }) });
  await saved();
  expect(Object.values(quantities())).toEqual([1]);
  change('COUPON_ADDED_TO_CART', { coupon: 'WELLNESS20', subscription: { subscriptionApplied: false } });
  await saved();
  expect(cart().cartCoupon?.coupon).toBe('WELLNESS20');
  const photo = { fileUrl: 'https://files.test/rx.jpg', lumyxFileId: 'rx-1', uhid: '' };
  change('UPLOAD_PRESCRIPTIONS', { prescriptionType: 'UPLOADED', prescriptionDetails: [photo] });
  await saved();
  expect(cart()).toMatchObject({
    cartPrescriptionType: 'UPLOADED',
    cartPrescriptions: [{ lumyxFileId: 'rx-1' }],
  });
  change('ADDRESS_CHANGE', { address: { id: '', zipcode: '560038' } });
  await saved();
  expect(cart().cartLocationDetails?.zipcode).toBe('560038');
  await expectSame();

  // After the reset the slice holds nothing of the cart, so what expectSame finds below must come
  // from the fetch. The patient has to be set again first, as the payload names none.
  store.dispatch(resetPharmacyCart());
  store.dispatch(setCartPatient(patientId));
  store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client, reminderId: '' } });
  expect(cart().isFetchingServerCart).toBe(true);
  await waitFor(() => expect(cart().isFetchingServerCart).toBe(false));
  await expectSame();
});

/** Something that is waited for until the test lets it go on. */
function pause() {
  let end = () => {};
  const isOver = new Promise<void>((resolve) => (end = resolve));
  return { isOver, end };
}

/** A network on which the first change is slow to arrive, and the answers to queries are slow to return. */
function onSlowNetwork(client: VeloraClient) {
  const arrived: unknown[] = [];
  const [beforeFirst, beforeAnswers] = [pause(), pause()];
  let isFirst = true;
  const slow: VeloraClient = {
    query: async (options) => {
      // The question is put before the pause, so the held answer tells the cart as it was then,
      // not as it is when the pause ends.
      const answer = await client.query(options);
      await beforeAnswers.isOver;
      return answer;
    },
    mutate: async (options) => {
      // isFirst is cleared before the await, because a second change may come in while the first
      // still waits. For later changes wait is false, and awaiting that does not hold them up.
      const wait = isFirst && beforeFirst.isOver;
      isFirst = false;
      await wait;
      const answer = await client.mutate(options);
      arrived.push(answer);
      return answer;
    },
  };
  return { slow, arrived, beforeFirst, beforeAnswers };
}

// If both changes were sent at once, the held one with quantity 1 would reach the back end after
// the 3 and undo it. sendCartChange prevents this by starting a change after the one before has
// settled.
test('quick changes end with the last one, on both sides, also when a fetch crosses them', async () => {
  const { client, patientId } = await pharmacyCustomer('9700000402');
  const { slow, arrived, beforeFirst, beforeAnswers } = onSlowNetwork(client);
  const change = (type: string, quantity: number) => {
    const cartInputDataV2 = { patientId, medicineOrderCartLineItems: lines({ vitamins: quantity }) };
    store.dispatch({ type, payload: { client: slow, cartInputDataV2 } });
  };
  store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client: slow } });
  change('ADD_TO_CART', 1);
  change('UPDATE_CART_ITEM_QUANTITY', 3);
  // Time for the second to overtake the first.
  await fetchCartServerCall({ client, patientId });
  beforeFirst.end();
  await waitFor(() => expect(arrived).toHaveLength(2));
  // Query answers are let go after both changes have arrived: a cart from before them must not
  // replace the newer one in the store.
  beforeAnswers.end();
  await waitFor(() =>
    expect(cart()).toMatchObject({ isFetchingServerCart: false, serverCartLoading: false }),
  );
  expect(Object.values(quantities())).toEqual([3]);
  const { data } = await fetchCartServerCall({ client, patientId });
  expect(data.fetchCartV2?.data?.medicineOrderCartLineItems).toMatchObject([{ quantity: 3 }]);
});

test('a failed change keeps the last good cart and says so; without a patient nothing is sent', async () => {
  const { client, patientId, change } = await pharmacyCustomer('9700000403');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 2 }) });
  await saved();
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: -1 }) });
  await waitFor(() => expect(cart().serverCartErrorMessage).toBe('Oops! Something went wrong.'));
  expect(cart()).toMatchObject({ serverCartLoading: false, isSaveCartApiSuccess: false });
  expect(Object.values(quantities())).toEqual([2]);

  const calls = [jest.spyOn(client, 'query'), jest.spyOn(client, 'mutate')];
  change('ADD_TO_CART', {}, '');
  store.dispatch({ type: PharmacyActionTypes.FETCH_NON_CART_DATA, payload: { client, patientId: '' } });

  store.dispatch({ type: PharmacyActionTypes.FETCH_NON_CART_DATA, payload: { client, patientId } });
  store.dispatch({ type: PharmacyActionTypes.LAST_MINUTE_BUYS, payload: { client } });
  await waitFor(() => expect(cart().lastMinuteBuyProducts.length).toBeGreaterThan(0));
  await waitFor(() => expect(cart().nonCartTatOption).toMatch(/^\d\d-\w{3}-\d{4} \d\d:\d\d$/));
  store.dispatch({ type: PharmacyActionTypes.LAST_MINUTE_BUYS, payload: { client } });
  // Two queries and no mutation: the requests without a patient add nothing, nor does the second
  // LAST_MINUTE_BUYS, sent when products are already held.
  expect(calls.map((call) => call.mock.calls.length)).toEqual([2, 0]);
});

test('a message without a cart leaves the cart alone, and a cart without a message leaves the message', async () => {
  const { client, patientId, change } = await pharmacyCustomer('9700000404');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  await saved();
  const message = { showOnlyAtCart: true, value: 'Prices have changed' };
  store.dispatch(setCartValues({ message, data: null }));
  expect(cart()).toMatchObject({ serverCartMessageDetails: message, serverCartItems: [{ quantity: 1 }] });
  const { data } = await fetchCartServerCall({ client, patientId });
  const { data: held } = data.fetchCartV2!;
  store.dispatch(
    setCartValues({ message: null, data: { ...held!, medicineOrderCartLineItems: null, amount: null } }),
  );
  // The null list of items is kept as an empty one, while the null amount stays null. The message
  // survives, as null here means no news and not its removal.
  expect(cart()).toMatchObject({
    serverCartMessageDetails: message,
    serverCartItems: [],
    serverCartAmount: null,
  });
  expect(cart().tatDetailsForPrescriptionOptions).toEqual({ patientid: patientId });
});

const gone = new Error('Network error: gone');

test('of two products added quickly the one that was lost is told, and the other does not hide it', async () => {
  const { client, change } = await pharmacyCustomer('9700000405');
  // The mutation for vitamins fails, and the one after it works. sendCartChange still sends the
  // second, since before resolves to false instead of rejecting, and the second's arrived then
  // yields that false too: the later success cannot cover the earlier loss.
  jest.spyOn(client, 'mutate').mockRejectedValueOnce(gone);
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ thermometer: 1 }) });
  await waitFor(() => expect(Object.keys(quantities())).toHaveLength(1));
  await waitFor(() => expect(cart().serverCartLoading).toBe(false));
  expect(cart()).toMatchObject({
    isSaveCartApiSuccess: false,
    serverCartErrorMessage: 'Oops! Something went wrong.',
  });
});

test('a change that did not arrive is taken back from what the screens show already', async () => {
  const { client, change } = await pharmacyCustomer('9700000406');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  await saved();
  jest.spyOn(client, 'mutate').mockRejectedValueOnce(gone);
  // Stands for a screen that shows the item as gone before the back end has agreed. When the
  // removal is lost, the quantity of 1 has to come back.
  store.dispatch(setCartItems([]));
  change('DELETE_ITEM_FROM_CART', { medicineOrderCartLineItems: lines({ vitamins: 0 }) });
  await waitFor(() => expect(Object.values(quantities())).toEqual([1]));
});

test('a late answer about one patient leaves the cart of the next alone', async () => {
  const { client, patients } = await pharmacyCustomer('9700000407');
  const [first, next] = patients.map((patient) => patient!.id);
  // Taken before the spy replaces it, so that the mock calls the client's own function. The change
  // is carried out, and just its answer is held.
  const { mutate } = client;
  const late = pause();
  jest.spyOn(client, 'mutate').mockImplementationOnce(async (options) => {
    const answer = await mutate(options);
    await late.isOver;
    return answer as never;
  });
  const answered = new Promise((onAnswer) => {
    const cartInputDataV2 = { patientId: first!, medicineOrderCartLineItems: lines({ vitamins: 1 }) };
    store.dispatch({ type: 'ADD_TO_CART', payload: { client, cartInputDataV2, onAnswer } });
  });
  store.dispatch(setConsultProfile({ id: first }));
  const showNext = () => {
    store.dispatch(setCartPatient(next!));
    store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client } });
  };
  // The first fetch for the next patient fails, which leaves serverCartItems null. With no other
  // cart to cover it, a late answer that was wrongly accepted would show.
  jest.spyOn(client, 'query').mockRejectedValueOnce(gone);
  showNext();
  await waitFor(() => expect(cart().isFetchingServerCart).toBe(false));
  late.end();
  await answered;
  // Besides the items, the loading state of the first patient's change must not linger, and the
  // profile set for that patient is dropped with the switch.
  expect(cart()).toMatchObject({ serverCartItems: null, serverCartLoading: false, consultProfile: null });
  showNext();
  await waitFor(() => expect(cart().tatDetailsForPrescriptionOptions?.patientid).toBe(next));
});

test('what is saved for somebody else leaves the cart that shows alone', async () => {
  const { client, patientId, patients, change } = await pharmacyCustomer('9700000408');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  await saved();
  const before = cart();
  const other = patients[1]!.id;
  await new Promise((onAnswer) => {
    const cartInputDataV2 = { patientId: other, medicineOrderCartLineItems: lines({ thermometer: 1 }) };
    store.dispatch({ type: 'ADD_TO_CART', payload: { client, cartInputDataV2, onAnswer } });
    // A promise's executor runs synchronously, so this looks at the state right after the
    // dispatch. toBe compares the object itself: not even a loading flag may have changed.
    expect(cart()).toBe(before);
  });
  expect(cart()).toBe(before);
  expect(cart().cartPatientId).toBe(patientId);
  // The change did go through for the other patient; it is just not shown.
  const { data } = await fetchCartServerCall({ client, patientId: other });
  expect(data.fetchCartV2?.data?.medicineOrderCartLineItems).toHaveLength(1);
});
