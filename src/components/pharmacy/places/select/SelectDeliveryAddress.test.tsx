/*
 * Tests the choice of a delivery address inside a stack of two screens, so that closing it shows
 * as a return to the start. The first test follows an order of medicines through two failures down
 * to the cart of the back end. The second follows a choice for lab tests, which ends in a
 * callback.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from '@/components/ui/Text';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { SelectDeliveryAddress } from './SelectDeliveryAddress';
import { passTime } from '../../../../../jest/passTime';

const Stack = createNativeStackNavigator();
/**
 * Passes its own params on to the tested screen, which has to be opened from here to have
 * something to go back to.
 */
function Start({ route }: { route: { params?: object } }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return <Text onPress={() => navigation.navigate('Address', route.params)}>The start</Text>;
}
const Screens = ({ route }: { route: { params?: object } }) => (
  <DiagnosticsCartProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Start" component={Start} initialParams={route.params} />
      <Stack.Screen name="Address" component={SelectDeliveryAddress} />
    </Stack.Navigator>
  </DiagnosticsCartProvider>
);

/**
 * The store is emptied before the screen is shown, so that no choice from another test counts as
 * an earlier one.
 */
async function open(mobile: string, params?: object) {
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
  const customer = await pharmacyCustomer(mobile);
  await showTo(mobile, Screens as ComponentType, params);
  await userEvent.press(screen.getByText('The start'));
  return customer;
}

const office = async () => screen.findByRole('radio', { name: /5th floor/ });
/**
 * An unknown id or a list not yet loaded gives false, so the test cannot pass for want of data.
 */
const isOffice = (id?: string | null) =>
  store.getState().pharmacyHomepage.addresses?.find((one) => one?.id === id)?.addressType === 'OFFICE';

test('sends the cart of the back end to the address, if the pharmacy delivers there', async () => {
  const { client, patientId } = await open('9800000561');
  const done = () => userEvent.press(screen.getByText('DONE'));
  await userEvent.press(await office());

  // The first answer says that the pin code is not served. The second lacks `response`, which
  // makes the hook throw and show its failure message instead.
  const answers = [{ response: { servicable: false } }, {}];
  // Kept before the spy takes its place; calling globalThis.fetch inside the mock would call the
  // mock again.
  const send = globalThis.fetch;
  const service = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    // Only requests about serviceability use up an answer. Once the list is empty, `shift` gives
    // undefined and the request goes through.
    const answer = /serviceab/i.test(String(address)) && answers.shift();
    return answer ? Response.json(answer) : send(address, init);
  });
  for (const text of [/working hard to get to this area/, /unable to check serviceability/]) {
    await done();
    await screen.findByText(text);
    await userEvent.press(screen.getByText('OK, GOT IT'));
    passTime();
  }
  service.mockRestore();

  await done();
  await screen.findByText('The start');
  // The cart is read from the back end and not from the store, so an address that was merely kept
  // on the phone would fail here.
  const { data } = await act(() => fetchCartServerCall({ client, patientId }));
  expect(isOffice(data.fetchCartV2?.data?.address?.id)).toBe(true);
});

test('hands the choice for lab tests back without asking the pharmacy', async () => {
  const isChanged = jest.fn();
  await open('9800000562', { isTest: true, isChanged });
  // Nothing was chosen earlier and no selectedAddressId was given, so no address is marked yet.
  expect(await screen.findByLabelText('DONE')).toBeDisabled();
  await userEvent.press(await office());
  // With the saving of the cart disturbed, the callback below can be reached only if the choice
  // does not depend on it.
  disturb('saveCartV2', 'noConnection');
  await userEvent.press(screen.getByText('DONE'));
  expect(isChanged).toHaveBeenCalledWith(true, expect.any(String), expect.stringMatching(/^\d{6}$/));
});
