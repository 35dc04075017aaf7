/*
 * Mounts a small page built on the real cart hooks and store, and drives it as a user would: by
 * pressing an address or the payment button. `show` prepares a customer with a filled cart before
 * each test. Requests to navigate that go over the bus are gathered in `opened`, while pushes
 * inside the navigator are seen by the text of the page they open.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { rupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart, setCartErrorAlertMessage } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { showTo } from '../../../../../jest/showScreen';
import { useCartAddresses } from './useCartAddresses';
import { useCartMessage } from './useCartMessage';
import { useOrdering } from './useOrdering';

const Stack = createNativeStackNavigator();
/**
 * Shared by the whole file and never emptied, so the expected length of 1 counts every request
 * since the file was loaded.
 */
const opened: { name?: string; params?: { amount?: number } }[] = [];
subscribe(PubSubTypes.Navigation, (request) => void opened.push(request as never));

/**
 * Joins the hooks as a page has to: `useCartMessage` gets the same `addresses` object, so that
 * accepting a message can close the list and open the address for editing.
 */
function Cart() {
  const ordering = useOrdering();
  const addresses = useCartAddresses();
  useCartMessage({ screen: 'cart', addresses });
  return (
    <View>
      <Text>{`To pay ${rupees(ordering.amountToPay)}`}</Text>
      {addresses.addresses.map((address) => (
        <Text key={address.id} onPress={() => void addresses.choose(address)}>
          {`Address ${address.id}`}
        </Text>
      ))}
      <Button title="PROCEED TO PAY" onPress={ordering.proceedToPay} />
    </View>
  );
}

/**
 * Stands in for the real form and shows only the id it was given, enough to tell which address was
 * handed over.
 */
const EditAddress = ({ route }: { route: { params?: { DataAddress?: { id?: string } } } }) => (
  <Text>{`Edit ${route.params?.DataAddress?.id}`}</Text>
);

/**
 * Resets both slices first, because the store outlives a test and would carry over the last cart
 * and addresses. The provider is needed by `useCartAddresses`, which reads the lab test cart.
 */
async function show(mobile: string) {
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
  const { change } = await pharmacyCustomer(mobile);
  await showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Stack.Navigator>
        <Stack.Screen name="Cart" component={Cart} />
        <Stack.Screen name={AppRoutes.EditAddressPharmacy} component={EditAddress as never} />
      </Stack.Navigator>
    </DiagnosticsCartProvider>
  ));
  // The change is started but not awaited here. The wait below holds the test until the store has
  // the one line, after which the amounts can be read.
  await act(() => void change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 2 }) }));
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).toHaveLength(1));
}

test('an order asks for the amount that the cart showed', async () => {
  await show('9800000481');
  const { estimatedAmount } = store.getState().pharmacyCart.serverCartAmount!;
  expect(await screen.findByText(`To pay ${rupees(estimatedAmount)}`)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('PROCEED TO PAY'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened).toMatchObject([{ name: 'PaymentMethods', params: { amount: estimatedAmount } }]);
});

test('an address that was never placed on the map has to be completed before anything goes there', async () => {
  await show('9800000482');
  await waitFor(() => expect(store.getState().pharmacyHomepage.addresses?.length).toBeGreaterThan(1));
  const { cartAddressId } = store.getState().pharmacyCart;
  // A missing latitude is what makes this address unfit to be chosen as it stands.
  const vague = store.getState().pharmacyHomepage.addresses!.find((one) => !one?.latitude)!;
  await userEvent.press(await screen.findByText(`Address ${vague.id}`));
  await screen.findByText('Hi! Please update your address to proceed');
  await userEvent.press(screen.getByText('OKAY, PROCEED'));
  expect(await screen.findByText(`Edit ${vague.id}`)).toBeOnTheScreen();
  // Being asked to complete an address does not choose it: the cart still goes where it went
  // before.
  expect(store.getState().pharmacyCart.cartAddressId).toBe(cartAddressId);

  // The cart is not in front any more.
  await act(() => void store.dispatch(setCartErrorAlertMessage('Something about the cart')));
  // The edit page now has the focus, so the message stays in the store and is not shown.
  expect(screen.queryByText('Something about the cart')).toBeNull();
});
