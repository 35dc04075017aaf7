/*
 * Runs the page of an order through real presses, inside a small navigator, against a back end
 * whose operations can be disturbed one at a time. Each test signs in with a number of its own, so
 * an order cancelled or rated in one test does not change what another finds. The usual path is
 * show, which looks an order up by its status and opens it from a starting screen; routes that the
 * page leads to are replaced by a recorder.
 */
import { useNavigation, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Alert, DeviceEventEmitter, Linking } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import type { ListedOrder } from '@/components/shared/orders/medicines/order';
import { Text } from '@/components/ui/Text';
import { failures } from '@/config/strings/failures';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import type { OrderDetailsParams } from './model';
import { OrderDetailsScene } from './OrderDetailsScene';
import { passTime } from '../../../../../jest/passTime';

const Stack = createNativeStackNavigator<ParamListBase>();
const opened = jest.fn();

/**
 * Gives the page something to go back to. The params given to showTo arrive here as initial params
 * and are passed on, so a test can hand the page a function such as onGoBack.
 */
function Start({ route }: { route: { params?: object } }) {
  const navigation = useNavigation<Navigation>();
  return <Text onPress={() => navigation.navigate(AppRoutes.OrderDetailsScene, route.params)}>The list</Text>;
}
/**
 * Records the route while rendering, so one visit may be recorded more than once. The tests
 * therefore ask whether a call was made, not how many.
 */
const Opened = ({ route }: { route: { name: string; params?: object } }) => {
  opened(route.name, route.params);
  return null;
};
const Screens = ({ route }: { route: { params?: object } }) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Start" component={Start} initialParams={route.params} />
    <Stack.Screen name={AppRoutes.OrderDetailsScene} component={OrderDetailsScene} />
    {[AppRoutes.NeedHelpQueryDetails, AppRoutes.UploadPrescription, AppRoutes.PharmacyCart].map((name) => (
      <Stack.Screen key={name} name={name} component={Opened} />
    ))}
  </Stack.Navigator>
);

/** An order of the member at a status. */
async function orderOf(mobile: string, status: string) {
  const { client } = await signInForTests(mobile);
  // The orders are those of the first member of the family, whom the test of ordering for somebody
  // else relies on.
  const [patient] = await (await familyOf(mobile))();
  const { data } = await client.query({
    query: GET_MEDICINE_ORDERS_OMS__LIST,
    variables: { patientId: patient!.id, pageSize: 50 },
  });
  const all: ListedOrder[] = data.getMedicineOrdersOMSList?.medicineOrdersList ?? [];
  // The status must exist among the 50 orders asked for; otherwise this is undefined and the
  // caller fails when it reads the number.
  return all.find(({ currentStatus }) => currentStatus === status)!;
}

/**
 * Returns the number of the order, for tests that look for it on the page or in what is handed to
 * another screen.
 */
async function show(mobile: string, status: string, params: OrderDetailsParams = {}) {
  const { orderAutoId } = await orderOf(mobile, status);
  await showTo(mobile, Screens as ComponentType, { orderAutoId, ...params });
  await press('The list');
  return orderAutoId;
}

/**
 * Waits for the text to appear before pressing, so steps can follow one another without waits of
 * their own. It is declared below show, which is fine because show runs only after the module has
 * loaded.
 */
const press = async (name: string) => userEvent.press(await screen.findByText(name));

test('cancels an order once its user has said why, though the answer is lost', async () => {
  const number = await show('9818110001', 'ON_HOLD');
  await screen.findByText(`#${number}`, { exact: false });
  await press('Request Cancellation');
  await press('I ordered by mistake');
  await press('Others (please specify)');
  const submit = screen.getByTestId('button-SUBMIT REQUEST');
  const comment = screen.getByPlaceholderText('Enter your comments here');
  // These are nine characters, one short of the minimum of 10; the letter typed next makes the
  // comment long enough.
  await userEvent.type(comment, 'nine char');
  expect(submit).toBeDisabled();
  screen.getByText('Minimum characters required are 10');
  await userEvent.type(comment, 's');
  // The order can still be read while the answer to the cancellation is lost, and the page reports
  // success all the same. The next test cuts that reading too, and gets an error instead.
  const mend = disturb('CancelMedicineOrderOMS', 'lostAnswer');
  await userEvent.press(submit);
  await screen.findByText(/^Your cancellation request has been accepted/);
  mend();
  await press('OK, GOT IT');
  await screen.findByText('RE ORDER');
  expect(screen.queryByText('Request Cancellation')).toBeNull();
  await press('REFUND STATUS');
  await screen.findByText('Order cancelled');
  await userEvent.press(screen.getByText(/^Tap here/));
  await screen.findByText(/^Refund Expected, \d+(st|nd|rd|th) \w+ \d{4}$/);
  await press('OKAY');
});

test('a cancellation that went through unseen shows once there is a connection', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await show('9818110006', 'ON_HOLD');
  await press('Request Cancellation');
  await press('I ordered by mistake');
  await press('Wrong address');
  // With both disturbed, the page can learn neither from the answer nor from the order whether the
  // cancellation went through, so it has to show the general error.
  const mends = [
    disturb('CancelMedicineOrderOMS', 'lostAnswer'),
    disturb('getMedicineOrderOMSDetailsWithAddress', 'noConnection'),
  ];
  await press('SUBMIT REQUEST');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe(failures.genericError));
  for (const mend of mends) mend();
  // Nothing is pressed after the connection returns: the page must find the cancelled order by
  // itself, and without a second alert.
  await screen.findByText('RE ORDER');
  expect(alert).toHaveBeenCalledTimes(1);
});

test('the back key leaves the page, also while the reasons for a cancellation show', async () => {
  const onGoBack = jest.fn();
  const orderAutoId = await show('9818110007', 'ON_HOLD', { onGoBack });
  await press('Request Cancellation');
  await screen.findByText('I ordered by mistake');
  // Sent as the event of the Android back key. It is wrapped in act because it changes the screen
  // outside userEvent.
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(screen.queryByText('HELP')).toBeNull());
  screen.getByText('The list');
  // Compares the whole list of calls, so it also proves that onGoBack ran exactly once, with the
  // order.
  expect(onGoBack.mock.calls).toEqual([[expect.objectContaining({ orderAutoId, currentStatus: 'ON_HOLD' })]]);
});

test('says that an order cannot be loaded, and loads it when asked again', async () => {
  // Set before the page opens, so its first load fails. show still finds the number, since it
  // reads the list of orders and not the details.
  const mend = disturb('getMedicineOrderOMSDetailsWithAddress', 'noConnection');
  const number = await show('9818110002', 'DELIVERED');
  await screen.findByText('Seems like we are having an issue. Please try again.');
  mend();
  await userEvent.press(screen.getByLabelText('Try again'));
  await screen.findByText(`#${number}`, { exact: false });
  screen.getByText('Shipment Delivered');

  await press('HELP');
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      AppRoutes.NeedHelpQueryDetails,
      expect.objectContaining({
        queryIdLevel1: 'medicines',
        orderDetail: expect.objectContaining({ orderAutoId: number, BU: 'Medicines' }),
      }),
    ),
  );
});

test('what is ordered again for somebody else goes into their cart, and the user goes on for them', async () => {
  const mobile = '9818110008';
  const { orderAutoId } = await orderOf(mobile, 'DELIVERED');
  const family = await (await familyOf(mobile))();
  const [asha, other] = [family[0]!, family[1]!];
  // The user is acting for the second member while the order belongs to the first. After the press
  // the stored selection must have moved to the owner of the order.
  await showTo(mobile, Screens as ComponentType, { orderAutoId }, { selectUserId: other.id });
  await press('The list');
  // The recorder is shared by the tests, so earlier visits are forgotten before the press that
  // should cause one.
  opened.mockClear();
  await press('RE ORDER');
  await waitFor(() => expect(opened).toHaveBeenCalledWith(AppRoutes.PharmacyCart, expect.anything()));
  expect(await storage.get('selectUserId')).toBe(asha.id);
});

test('finds out whether the cart was filled when the answer is lost', async () => {
  await show('9818110009', 'DELIVERED');
  opened.mockClear();
  // First neither the answer nor the cart can be read, and the page says it was unable to reorder.
  // Then only the cart is restored: the answer is still lost at the second press, yet the page
  // goes on to the cart, having been able to read it.
  const lose = disturb('pharmaReOrder', 'lostAnswer');
  const cut = disturb('fetchCartV2', 'noConnection');
  await press('RE ORDER');
  await screen.findByText("We're sorry! Unable to re-order right now.");
  cut();
  await press('OK, GOT IT');
  await press('RE ORDER');
  await waitFor(() => expect(opened).toHaveBeenCalledWith(AppRoutes.PharmacyCart, expect.anything()));
  lose();
});

test('says so when an order cannot be ordered again', async () => {
  await show('9818110021', 'DELIVERED');
  opened.mockClear();
  // Replaces the answer itself. A success of false must keep the user on the page, even though
  // isCart is true.
  disturb('pharmaReOrder', () => ({ data: { pharmaReOrder: { success: false, isCart: true } } }));
  await press('RE ORDER');
  await screen.findByText("We're sorry! Unable to re-order right now.");
  expect(opened).not.toHaveBeenCalled();
});

test('lets users rate a delivery once', async () => {
  await show('9818110003', 'DELIVERED');
  await press('Rate your recent purchase');
  await screen.findByText(/^Delivered On: \d+ \w+ \d{4}$/);
  await userEvent.press(screen.getAllByRole('radio')[0]!);
  // The radios are looked up again for the second press, so this takes the last one of those on
  // the page at that moment.
  await userEvent.press(screen.getAllByRole('radio').at(-1)!);
  await press('SUBMIT FEEDBACK');
  await screen.findByText('Your feedback has been submitted. Thanks for your time.');
  // The invitation to rate is gone after the feedback, which is what keeps a delivery from being
  // rated twice.
  expect(screen.queryByText('Rate your recent purchase')).toBeNull();
});

test('hands a prescription from the records over for the order that waits for one', async () => {
  const number = await show('9818110005', 'ON_HOLD');
  await press('RE-UPLOAD PRESCRIPTION');
  // The label contains a line break, and the text is matched in full, so the break has to be
  // written here.
  await press('SELECT FROM\nE-PRESCRIPTION');
  await userEvent.press((await screen.findAllByRole('checkbox'))[0]!);
  await press('UPLOAD');
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(AppRoutes.UploadPrescription, {
      ePrescriptionsProp: [expect.objectContaining({ id: expect.any(String) })],
      type: 'E-Prescription',
      showOptions: false,
      isReUpload: true,
      orderAutoId: number,
      patientId: expect.any(String),
    }),
  );
});

test('tells the store that somebody comes for an order', async () => {
  const moved = jest.fn();
  // The way back to the tabs is announced on the bus and not through the navigator of this test,
  // so it is observed there.
  const forget = subscribe(PubSubTypes.Navigation, moved);
  // Replaced so that no call is started; only the tel address is checked.
  const call = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await show('9818110004', 'READY_AT_STORE');
  await press('CALL THE STORE');
  expect(call).toHaveBeenCalledWith(expect.stringMatching(/^tel:\d+$/));
  const mend = disturb('alertMedicineOrderPickup', 'noConnection');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await press('ALERT THE STORE');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // After a failed alert the user stays on the page; the move is expected only once the store has
  // been told.
  expect(moved).not.toHaveBeenCalled();
  mend();
  // The button counts the next press after a second.
  passTime();
  await press('ALERT THE STORE');
  await screen.findByText('Your store has been alerted.');
  expect(moved).toHaveBeenCalledWith({ name: AppRoutes.TabBar });
  forget();
});
