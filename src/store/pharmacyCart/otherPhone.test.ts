/*
 * Checks that an order is held back when a second sign-in with the same number has changed the
 * cart since the first one showed it. The second session writes straight to the back end, so the
 * store keeps the old cart until an order is tried. Each difference must then give a fitting
 * message, no new mutation and no opened screen; after that, whatever is left in the cart can be
 * ordered. The store and the list of opened screens are shared by the tests, so both are reset
 * before each one.
 */
import { waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { UPDATE_PATIENT_ADDRESS } from '@/graphql/documents/account/addresses';
import type { VariablesOf } from '@/graphql/graphql';
import { subscribe } from '@/platform/bus';
import { buyer } from '../../../jest/pharmacyBuyer';
import { lines } from '../../../jest/pharmacyCustomer';
import { disturb } from '../../../jest/showScreen';
import { signInForTests } from '../../../jest/signIn';
import { store } from '../store';
import { checkCart } from './checkCart';
import { saveCartServerCall, type CartChange } from './serverCalls';
import { resetPharmacyCart, setCartErrorAlertMessage } from './slice';

const cart = () => store.getState().pharmacyCart;
const addresses = () => store.getState().pharmacyHomepage.addresses ?? [];
/**
 * An error is raised before the saga's last step clears the loading flag, so its message alone
 * does not mean that the saga has ended.
 */
const isIdle = () => waitFor(() => expect(cart().serverCartLoading).toBe(false));

let opened: { name?: string }[] = [];
subscribe(PubSubTypes.Navigation, (request) => void opened.push(request as never));
beforeEach(() => {
  store.dispatch(resetPharmacyCart());
  opened = [];
});

type Update = VariablesOf<typeof UPDATE_PATIENT_ADDRESS>['UpdatePatientAddressInput'];
type Changes = Omit<CartChange['cartInputDataV2'], 'patientId'>;

/** Somebody whose cart holds two things, and the same number on another phone. */
async function family(mobile: string) {
  const his = await buyer(mobile);
  const { client, patientId } = his;
  store.dispatch({ type: 'GET_PATIENT_ADDRESS_LIST', payload: { client, patientId } });
  his.change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1, thermometer: 1 }) });
  // confirmCart takes whatever the store holds at the tap as the terms the user has seen, so the
  // cart and the addresses must both be there before the other phone changes anything.
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(2));
  await waitFor(() => expect(addresses().length).toBeGreaterThan(1));
  const hers = await signInForTests(mobile);
  return {
    ...his,
    herClient: hers.client,
    // Nothing is dispatched here, so the store learns of the change only when the cart is next
    // read.
    onHerPhone: (changes: Changes) =>
      saveCartServerCall({ client: hers.client, cartInputDataV2: { patientId, ...changes } }),
  };
}
type Family = Awaited<ReturnType<typeof family>>;

/** Another one than that of the cart, which can be delivered to. */
const otherAddress = () => addresses().find((one) => one?.latitude && one.id !== cart().cartAddressId)!;

/**
 * Each entry holds the end of the test's title, a number of its own so that carts do not mix, the
 * change made behind the user's back, and what the message must match.
 */
const differences: [string, string, (hers: Family) => Promise<unknown>, RegExp][] = [
  [
    'goes elsewhere',
    '9800096108',
    ({ onHerPhone }) => {
      const { id, zipcode } = otherAddress();
      return onHerPhone({ address: { id, zipcode } });
    },
    /\nAddress: .*Cyber Heights/,
  ],
  [
    'goes to an address that was corrected',
    '9800096109',
    ({ herClient }) => {
      const { id, name, city, state, zipcode, mobileNumber, latitude, longitude } = addresses().find(
        (one) => one?.id === cart().cartAddressId,
      )!;
      // The id stays that of the cart's address while its first line changes, so a comparison of
      // ids alone would not notice this case.
      const at = { id, name, city, state, zipcode, mobileNumber, latitude, longitude, addressType: 'HOME' };
      const variables = { UpdatePatientAddressInput: { ...at, addressLine1: '7 Plum Row' } as Update };
      return herClient.mutate({ mutation: UPDATE_PATIENT_ADDRESS, variables });
    },
    /\nAddress: .*7 Plum Row/,
  ],
  [
    'holds more',
    '9800000713',
    ({ onHerPhone }) => onHerPhone({ medicineOrderCartLineItems: lines({ vitamins: 3 }) }),
    /Vitamin C.*: 3\nTotal amount: ₹/,
  ],
  [
    'holds less',
    '9800000714',
    ({ onHerPhone }) => onHerPhone({ medicineOrderCartLineItems: lines({ thermometer: 0 }) }),
    /Thermometer.*: none\nTotal amount: ₹/,
  ],
  [
    'was paid for',
    '9800000715',
    async ({ herClient, payWithHealthCredits }) => {
      payWithHealthCredits(undefined, herClient);
      await waitFor(() => expect(opened).toHaveLength(1));
      await isIdle();
      // The other phone's payment opened a screen through the same bus. It is forgotten here
      // because the test later expects that nothing was opened.
      opened = [];
    },
    /^Your cart is empty by now/,
  ],
];

test.each(differences)('a cart that %s by now is shown and not ordered', async (_, mobile, act, text) => {
  const both = await family(mobile);
  const { placeOrder, payWithHealthCredits, placements } = both;
  await act(both);
  // Filling the cart was a mutation too, so the calls are counted before the attempt; an equal
  // count afterwards proves that this client sent no order or payment.
  const changes = jest.mocked(both.client.mutate).mock.calls.length;
  payWithHealthCredits();
  await waitFor(() => expect(cart().serverCartErrorMessage).toMatch(text));
  await isIdle();
  expect(jest.mocked(both.client.mutate).mock.calls).toHaveLength(changes);
  expect(placements()).toBe(0);
  expect(opened).toEqual([]);

  // Now it was shown.
  store.dispatch(setCartErrorAlertMessage(null));
  // A cart that was paid for is empty and leaves nothing to order. In the other cases the refused
  // attempt has stored the back end's cart, so its terms now count as shown and the next attempt
  // passes.
  if (!cart().serverCartItems?.length) return;
  placeOrder();
  await waitFor(() => expect(opened).toMatchObject([{ name: 'PaymentMethods' }]));
  expect(opened).toMatchObject([{ params: { amount: cart().serverCartAmount?.estimatedAmount } }]);
});

test('an order by prescription does not mind what lies in the cart, but where it goes', async () => {
  const { client, onHerPhone } = await family('9800000716');
  await onHerPhone({ medicineOrderCartLineItems: lines({ vitamins: 0, thermometer: 0 }) });
  expect(await checkCart(client)).toBe(true);

  // An answer without a cart must not pass as an unchanged one: confirmCart marks the cart as
  // needed, so fetchCart throws, raises the generic message and gives false.
  const recover = disturb('fetchCartV2', { without: ['fetchCartV2'] });
  expect(await checkCart(client)).toBe(false);
  expect(cart().serverCartErrorMessage).toBe('Oops! Something went wrong.');
  recover();

  const { id, zipcode } = otherAddress();
  await onHerPhone({ address: { id, zipcode } });
  expect(await checkCart(client)).toBe(false);
  expect(cart().serverCartErrorMessage).toMatch(/\nAddress: .*Cyber Heights/);
});
