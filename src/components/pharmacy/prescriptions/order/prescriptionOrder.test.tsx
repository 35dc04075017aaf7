/*
 * Drives the upload screen for orders by prescription inside a small navigator, with a test
 * customer and the app's own store, then reads the orders back through GraphQL to see what was
 * saved. One test places an order from the prescriptions in the cart, another sends better
 * prescriptions for an order on hold. Both start through the same opening helper and break a named
 * request on the way, to show that a failed or unanswered request neither loses nor doubles
 * anything. The last test checks the reading of options alone and renders nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import {
  GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
  GET_MEDICINE_ORDERS_OMS__LIST,
} from '@/graphql/documents/pharmacy/orders';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { optionsFrom, orderOptions } from './options';
import { UploadPrescription } from './UploadPrescription';
import { passTime } from '../../../../../jest/passTime';

const Stack = createNativeStackNavigator();
/**
 * The params of this component's own route go to Start, which holds them until its text is
 * pressed. The upload screen is thus reached by navigation and has a screen beneath it to go back
 * to.
 */
const Screens = ({ route }: { route: { params?: object } }) => (
  <DiagnosticsCartProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Start" component={Start} initialParams={route.params} />
      <Stack.Screen name={AppRoutes.UploadPrescription} component={UploadPrescription} />
      <Stack.Screen name={AppRoutes.MedicineSearch} component={Search} />
    </Stack.Navigator>
  </DiagnosticsCartProvider>
);
const Search = () => <Text>The search</Text>;
function Start({ route }: { route: { params?: object } }) {
  const navigation = useNavigation<Navigation>();
  return (
    <Text onPress={() => navigation.navigate(AppRoutes.UploadPrescription, route.params)}>The start</Text>
  );
}

/**
 * The doctor's name hangs on the appointment: prescription('c', 'visit') has one,
 * prescription('a') has undefined there. The name on the page is therefore a sign that the third
 * prescription has arrived.
 */
const prescription = (id: string, appointmentId?: string) => ({
  fileUrl: `https://files.example.com/${id}.jpg`,
  lumyxFileId: id,
  appointmentId,
  meta: { fileName: `${id}.jpg`, doctorName: appointmentId && 'Dr. Meera Joshi' },
});

type Customer = Awaited<ReturnType<typeof pharmacyCustomer>>;

/**
 * The store outlives a single test, so the cart and the home page data are reset before the
 * customer is set up. `given` runs before anything is shown: it can fill the cart or look up an
 * order, and what it returns becomes the params of the upload screen.
 */
async function open(mobile: string, given: (customer: Customer) => object | undefined | Promise<object>) {
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
  const customer = await pharmacyCustomer(mobile);
  await showTo(mobile, Screens as ComponentType, await act(() => given(customer)));
  await userEvent.press(screen.getByText('The start'));
  return customer;
}

async function ordersOf({ client, patientId }: Customer) {
  const { data } = await client.query({
    query: GET_MEDICINE_ORDERS_OMS__LIST,
    variables: { patientId, pageSize: 50 },
  });
  return data.getMedicineOrdersOMSList?.medicineOrdersList ?? [];
}

/**
 * Gives the file ids as one comma-separated string, such as "b,c", or undefined when the order has
 * no details.
 */
async function prescriptionsOf({ client, patientId }: Customer, orderAutoId: number) {
  const { data } = await client.query({
    query: GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
    variables: { patientId, orderAutoId },
  });
  return data.getMedicineOrderOMSDetailsWithAddress?.medicineOrderDetails?.lumyxPrescriptionFileId;
}

test('orders what the cart holds by now, once its last change is known to have arrived', async () => {
  const customer = await open('9800000551', ({ change }) => {
    const prescriptionDetails = [prescription('a'), prescription('b'), prescription('c', 'visit')];
    change('UPLOAD_PRESCRIPTIONS', { prescriptionType: 'UPLOADED', prescriptionDetails });
    return undefined;
  });
  await screen.findByText('Dr. Meera Joshi');
  await userEvent.press(screen.getByText('Search and select medicines by myself'));
  await screen.findByText('PROCEED');
  await userEvent.press(screen.getByText('Call me to confirm my order'));
  await screen.findByText(/that’s our pharmacist!$/);

  // The first removal has to fail, so that a.jpg is still there to be removed again. The
  // connection must be restored before the second press, or that one would fail as well.
  const restore = disturb('saveCartV2', 'noConnection');
  await userEvent.press(await screen.findByLabelText('Remove a.jpg'));
  await userEvent.press(await screen.findByText('OKAY, PROCEED'));
  restore();
  passTime();
  await userEvent.press(await screen.findByLabelText('Remove a.jpg'));
  await waitFor(() => expect(screen.queryByLabelText('Remove a.jpg')).toBeNull());
  await userEvent.press(screen.getByText('PLACE ORDER'));
  // The time that the card has named.
  await screen.findByText(/we will call you (within|by) \d/);
  screen.getByText('The start');
  const [order] = await act(() => ordersOf(customer));
  // The page opened with a, b and c; the order names only the two that were left in the cart after
  // the second removal.
  expect(await act(() => prescriptionsOf(customer, order!.orderAutoId!))).toBe('b,c');
});

const photo = (title: string) => ({ base64: 'YQ==', fileType: 'jpg', title });
const record = {
  id: 'record',
  date: '2026-12-01',
  doctorName: 'Dr. Rahul Sen',
  forPatient: 'Asha',
  medicines: '',
  uploadedUrl: 'https://files.example.com/record.pdf',
  lumyxPrescriptionFileId: 'file-of-record',
};

test('hands in better prescriptions once, though the answer is lost, and removes all of the same name', async () => {
  let orderAutoId = 0;
  const customer = await open('9800000552', async (one) => {
    // The account needs an order on hold; without one, `waiting` is undefined and the test stops
    // at the next line.
    const waiting = (await ordersOf(one)).find(({ currentStatus }) => currentStatus === 'ON_HOLD');
    orderAutoId = waiting!.orderAutoId!;
    // Two photos share the title "a" on purpose: one press on Remove takes both away, which leaves
    // b and the record.
    const phyPrescriptionsProp = [photo('a'), photo('a'), photo('b')];
    return { isReUpload: true, orderAutoId, phyPrescriptionsProp, ePrescriptionsProp: [record] };
  });
  passTime();
  await userEvent.press((await screen.findAllByLabelText('Remove a'))[0]!);
  expect(screen.queryByLabelText('Remove a')).toBeNull();

  const offline = disturb('uploadDocument', 'noConnection');
  disturb('reUploadPrescription', 'lostAnswer');
  // Spying starts once the screen is open, so only requests from here on are counted. The spy
  // still lets them through.
  const sent = jest.spyOn(globalThis, 'fetch');
  const requests = (name: string) =>
    sent.mock.calls.filter(([, init]) => String(init?.body).includes(name)).length;
  const submit = () => userEvent.press(screen.getByText('SUBMIT PRESCRIPTION'));
  await submit();
  await screen.findByText('Error occurred while uploading physical prescription(s).');
  // The order must not be touched while a photo is not yet stored, so a failed upload ends the
  // attempt before this request.
  expect(requests('reUploadPrescription')).toBe(0);
  offline();
  await userEvent.press(screen.getByText('OK, GOT IT'));
  passTime();

  await submit();
  await screen.findByText(/submitted successfully/);
  // The answer to this request is lost, yet success is shown without a second request.
  expect(requests('reUploadPrescription')).toBe(1);
  const files = await act(() => prescriptionsOf(customer, orderAutoId));
  // Two ids remain: a new one for photo b, whose value the test cannot know, and the one the
  // record brought along.
  expect(files!.split(',')).toEqual([expect.any(String), 'file-of-record']);
  expect(store.getState().pharmacyHomepage.onHoldOptionOrder).toEqual([{ id: String(orderAutoId) }]);
});

test('takes the options of the remote settings where they can be read', () => {
  // An entry without an id is dropped, and a missing subtitle becomes an empty text.
  expect(optionsFrom([{ id: 'x', title: 'X' }, { title: 'without an id' }])).toEqual([
    { id: 'x', title: 'X', subTitle: '' },
  ]);
  // With no usable entry left, the built-in list itself is returned, hence toBe rather than
  // toEqual.
  expect(optionsFrom([{}])).toBe(orderOptions);
});
