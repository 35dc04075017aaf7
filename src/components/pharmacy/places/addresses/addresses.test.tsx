/*
 * Runs the map and the address form for medicines inside a real navigation stack, with a plain
 * cart screen at its root. The tests drive the screens by test ids, break or replace single
 * back-end answers, and then compare three things: the open screens, the saved addresses and what
 * the store tells the cart. `startWith` has to come first, because it mounts the screens and fills
 * `app`, on which the helpers rely.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { answerTo, noConnection } from '../../../../../jest/answerTo';
import { askForAddresses, type SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { Text } from '@/components/ui/Text';
import { useClient } from '@/graphql/client/context';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { setSelectedAddressId } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { EditAddressPharmacy } from './form/EditAddressPharmacy';
import { AddNewAddressPharmacy } from './map/AddNewAddressPharmacy';
import { passTime } from '../../../../../jest/passTime';

// Permission is granted at once, so that no test stops at a system dialog.
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => 'authorized',
  requestPermission: async () => 'authorized',
}));
// Every test finds the device at the same point, which the first test expects to see as the
// address in Bengaluru.
jest.mock('@/platform/location', () => ({
  currentPosition: async () => ({ latitude: 12.9719, longitude: 77.6412 }),
  switchOnLocationServices: async () => {},
}));
const Stack = createNativeStackNavigator();

function useApp() {
  return {
    navigation: useNavigation<Navigation>(),
    client: useClient(),
    patientId: useCurrentPatient()?.id ?? '',
  };
}
/**
 * Written by the `Cart` screen, so that the tests can navigate and query from outside the
 * component tree. Unset until that screen has rendered.
 */
let app: ReturnType<typeof useApp>;

function Cart() {
  const here = useApp();
  // Has no dependency list, so it runs after each render and `app` keeps up with the current
  // client and patient.
  useEffect(() => {
    app = here;
  });
  return <Text>The cart</Text>;
}

const Screens = () => (
  <DiagnosticsCartProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Cart" component={Cart} />
      <Stack.Screen name="AddNewAddressPharmacy" component={AddNewAddressPharmacy} />
      <Stack.Screen name="EditAddressPharmacy" component={EditAddressPharmacy} />
    </Stack.Navigator>
  </DiagnosticsCartProvider>
);

const field = (name: string) => screen.getByTestId(`textInput-${name}`);
const button = (name: string) => screen.getByTestId(`button-${name}`);
const press = (name: string) => fireEvent.press(button(name));
/**
 * The names of the open screens from the root up, which shows whether a step opened, closed or
 * kept a form.
 */
const stack = () => app.navigation.getState().routes.map(({ name }) => name);
const saved = () => askForAddresses(app.client, app.patientId);
/**
 * The id by which the cart learns of a new or moved address; an empty string means that there is
 * none.
 */
const added = () => store.getState().pharmacyHomepage.newAddressAdded;
const settled = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
/** A button takes a second press within a second for the same one. */

async function startWith(mobile: string) {
  await showTo(mobile, Screens);
  await screen.findByText('The cart');
  // The store is shared by the tests of this file, so an id left by an earlier one would spoil the
  // checks of `added()`.
  await act(() => void store.dispatch(pharmacyHomepageActions.setNewAddressAdded('')));
}
async function edit(address: SavedAddress) {
  await act(async () =>
    app.navigation.navigate('EditAddressPharmacy', { KeyName: 'Update', DataAddress: address }),
  );
  // Waits for the form and then for its spinner to go, since the form may still be loading when
  // its title shows.
  await screen.findByText('EDIT ADDRESS');
  await settled();
}

test('a new address is the cart’s only once it is saved', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await startWith('9733000071');
  const before = (await saved()).length;
  // A marker that is no real id: the last line of the test shows that saving leaves the cart's
  // chosen address alone.
  await act(() => void store.dispatch(setSelectedAddressId('the one before')));
  await act(async () =>
    app.navigation.navigate('AddNewAddressPharmacy', {
      KeyName: 'addAddress',
      addOnly: true,
      source: 'Cart',
    }),
  );
  await screen.findByText('Cedar Bank, Bengaluru, Bengaluru, Karnataka, 560038, India');
  await press('CONFIRM LOCATION AND PROCEED');
  await fireEvent.changeText(field('*House no | Apartment name'), '12, Lake View');
  await press('OFFICE');
  await settled();

  // The first attempt to save fails, to show that a failure announces no address and closes no
  // screen.
  const reconnect = disturb('mutation savePatientAddress', 'noConnection');
  await press('SAVE ADDRESS');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // Three screens are the cart, the map and the form: the user still has what was typed.
  expect([added(), stack().length]).toEqual(['', 3]);
  reconnect();
  // Lets the second press on the same button count as a new one.
  passTime();
  await press('SAVE ADDRESS');
  await waitFor(() => expect(stack()).toEqual(['Cart']));
  const list = await saved();
  // One more and not two, although saving was pressed twice.
  expect(list).toHaveLength(before + 1);
  expect(list[0]).toMatchObject({ addressLine1: '12, Lake View', zipcode: '560038', latitude: 12.9719 });
  expect(added()).toBe(list[0]!.id);
  expect(store.getState().pharmacyCart.cartAddressId).toBe('the one before');
});

test('only a pin code that the pharmacy is known to serve can be saved', async () => {
  await startWith('9733000072');
  const [address] = await saved();
  // Set before the form opens, so that already its first check of the pin code fails.
  const reconnect = answerTo('/serviceability/', noConnection);
  await edit(address!);
  await screen.findByTestId('button-checkPincode');
  // Not knowing whether the pin code is served blocks saving just as a refusal does.
  expect(button('SAVE ADDRESS')).toBeDisabled();
  reconnect();
  await press('checkPincode');
  await waitFor(() => expect(button('SAVE ADDRESS')).toBeEnabled());

  // Now the check succeeds but says no: a message takes the place of the button for asking again.
  const restore = answerTo('/serviceability/', () => Response.json({ response: { servicable: false } }));
  await fireEvent.changeText(field('Enter pin code'), '560038');
  await screen.findByText('Invalid Pincode');
  expect(button('SAVE ADDRESS')).toBeDisabled();
  restore();
});

// Covers both ways through the map after a change: confirming the old point saves at once, while
// moving it leads back to the form first.
test('a changed address is confirmed on the map, or moved there and looked through once more', async () => {
  await startWith('9733000073');
  const [address] = await saved();
  await act(() => void store.dispatch(setSelectedAddressId(address!.id)));
  await edit(address!);
  await fireEvent.changeText(field('*House no | Apartment name'), 'Flat 7');
  await press('SAVE ADDRESS');
  await screen.findByText(/^Flat 7, /);
  await press('CONFIRM LOCATION');
  await waitFor(() => expect(stack()).toEqual(['Cart']));
  const [changed] = await saved();
  const { id, latitude, longitude, zipcode } = address!;
  // Only the typed line differs; the id, the point and the pin code are those from before.
  expect(changed).toMatchObject({ id, latitude, longitude, zipcode, addressLine1: 'Flat 7' });
  // The place is the same, so the cart is told nothing.
  expect(added()).toBe('');

  await edit(changed!);
  await fireEvent.changeText(field('*House no | Apartment name'), 'Flat 8');
  passTime();
  await press('SAVE ADDRESS');
  const map = await screen.findByTestId('map');
  // The drag comes before the new region, as when a user moves the map by hand.
  await fireEvent(map, 'panDrag');
  const moved = { latitude: 12.9719, longitude: 77.6412, latitudeDelta: 0.002, longitudeDelta: 0.002 };
  await fireEvent(map, 'regionChangeComplete', moved);
  await screen.findByText(/^Cedar Bank, /);
  passTime();
  await press('CONFIRM LOCATION');
  // The form is open again and nothing is saved yet, because the postal fields now belong to
  // another place.
  await waitFor(() => expect(stack()).toEqual(['Cart', 'EditAddressPharmacy']));
  // What the user typed outlives the move, while the pin code is that of the new point.
  expect(field('*House no | Apartment name').props.value).toBe('Flat 8');
  expect(field('Enter pin code').props.value).toBe('560038');
  await settled();
  await press('SAVE ADDRESS');
  await waitFor(() => expect(stack()).toEqual(['Cart']));
  expect((await saved())[0]).toMatchObject({ id: address!.id, addressLine1: 'Flat 8', city: 'Bengaluru' });
  // The cart learns that its place has changed.
  expect(added()).toBe(address!.id);
});

test('an address without a point is not saved without one', async () => {
  await startWith('9733000074');
  const [address] = await saved();
  const reconnect = answerTo('/geocode/', noConnection);
  // The point is removed only from what the form is opened with; with geocoding cut off as well,
  // none can be found.
  await edit({ ...address!, latitude: null, longitude: null });
  await press('SAVE ADDRESS');
  await screen.findByText('Location not found');
  expect(button('CONFIRM LOCATION')).toBeDisabled();
  reconnect();
});
