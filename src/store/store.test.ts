/*
 * Runs the whole store with its routines to check two promises: signing out returns every slice to
 * its first state even while a cart load is under way, and a routine that throws is started again
 * and goes on saving. Both tests use the one store of the module, so what the first leaves in it
 * is there for the second.
 */
import { waitFor } from '@testing-library/react-native';
import { forgetUser } from '@/common/session';
import type { VeloraClient } from '@/graphql/client/client';
import { lines, pharmacyCustomer } from '../../jest/pharmacyCustomer';
import { setOrvanaSubscriptionId } from './orvanaMembership/slice';
import { fetchCartServerCall } from './pharmacyCart/serverCalls';
import { setCartPatient } from './pharmacyCart/slice';
import { pharmacyHomepageActions } from './pharmacyHomepage/slice';
import { setRewardId } from './referralProgram/slice';
import { store } from './store';
import { setSubscriptions } from './subscriptions/slice';

/**
 * Read before any test runs, so it is the state the reducers give by themselves.
 */
const untouched = store.getState();
const cart = () => store.getState().pharmacyCart;

test('signing out leaves nothing of the user, not even what is still on its way', async () => {
  const { client, patientId, change } = await pharmacyCustomer('9700000441');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(1));
  store.dispatch(setOrvanaSubscriptionId('S1'));
  store.dispatch(setRewardId('R1'));
  store.dispatch(pharmacyHomepageActions.setPinCode('500033'));
  store.dispatch(setSubscriptions([{ _id: 'S1' } as never]));

  const late = jest.spyOn(client, 'query');
  store.dispatch({ type: 'FETCH_CART_API', payload: { client, patientId } });
  await forgetUser();
  // Without this wait the comparison below could pass simply because the load had not been sent.
  await waitFor(() => expect(late).toHaveBeenCalled());
  // What is asked later is answered later.
  await fetchCartServerCall({ client, patientId });
  expect(store.getState()).toEqual(untouched);

  // The next user's changes are sent once.
  const sent = jest.spyOn(client, 'mutate');
  // Signing out emptied the cart slice, so the patient has to be set again.
  store.dispatch(setCartPatient(patientId));
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 2 }) });
  await waitFor(() => expect(cart().serverCartItems).toMatchObject([{ quantity: 2 }]));
  // Routines left over from before the sign-out would send the same change a second time.
  expect(sent).toHaveBeenCalledTimes(1);
});

test('a routine that fails beyond its own handling leaves the others running', async () => {
  const { change } = await pharmacyCustomer('9700000442');
  const broken = { query: () => Promise.reject(new Error('Network error: gone')) } as unknown as VeloraClient;
  // A listener that throws makes the dispatch throw, so the error reaches the routine while it is
  // reporting the failed load.
  const fail = jest.fn(() => {
    if (cart().serverCartErrorMessage) throw new Error('A screen cannot show the message');
  });
  const unsubscribe = store.subscribe(fail);
  store.dispatch({ type: 'FETCH_CART_API', payload: { client: broken, patientId: 'P' } });
  await waitFor(() => expect(cart().serverCartErrorMessage).toBeTruthy());
  unsubscribe();
  expect(fail).toHaveReturned();
  expect(fail.mock.results.at(-1)?.type).toBe('throw');

  // Saved only if the watcher for cart changes is listening again.
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  await waitFor(() => expect(cart().serverCartItems).toMatchObject([{ quantity: 1 }]));
});
