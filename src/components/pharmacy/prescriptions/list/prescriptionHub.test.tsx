/*
 * Tests ordering by prescription through the screens, from the first upload over the list to the
 * placed order, with the real store and a mocked file picker. Each test uses its own mobile number
 * and starts with open, directly or after some preparation; open resets the cart and the homepage
 * data in the shared store. disturb makes one named server operation fail until the function it
 * returned is called, so a failure can be placed between two steps.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { AppRoutes } from '@/common/routes';
import { updateAddress } from '@/components/shared/addresses/savedAddresses';
import { Text } from '@/components/ui/Text';
import { LINK_UHID } from '@/graphql/documents/account/profiles';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { pickFiles } from '@/platform/files';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions, resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { UploadPrescriptionNext } from '../order/UploadPrescriptionNext';
import { UploadedPrescriptionsView } from './UploadedPrescriptionsView';
import { UploadPrescriptionMain } from './UploadPrescriptionMain';

// Passes photos through unshrunk, as the picked files here have no image behind them.
jest.mock('@/platform/photos', () => ({ shrinkPhoto: async (file: object) => file }));
// pickFiles gets its answer from choose, and readBase64 gives the same content for any file,
// because nothing exists under the uris.
jest.mock('@/platform/files', () => ({ pickFiles: jest.fn(), readBase64: async () => 'cGhvdG8=' }));

const Stack = createNativeStackNavigator();
/**
 * Takes the place of the payment status page and prints its route params, so that a test can read
 * the order id from the screen.
 */
const Result = ({ route }: { route: { params?: object } }) => (
  <Text>{`result ${JSON.stringify(route.params)}`}</Text>
);

/**
 * The first screen listed is where the stack begins; the others are reached by the navigation of
 * the screens themselves.
 */
const Hub = () => (
  <DiagnosticsCartProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AppRoutes.UploadPrescriptionMain} component={UploadPrescriptionMain} />
      <Stack.Screen name={AppRoutes.UploadPrescriptionList} component={UploadedPrescriptionsView} />
      <Stack.Screen name={AppRoutes.UploadPrescriptionNext} component={UploadPrescriptionNext} />
      <Stack.Screen name={AppRoutes.PaymentStatusPharma} component={Result} />
    </Stack.Navigator>
  </DiagnosticsCartProvider>
);

/**
 * Reads the store anew on each call, which lets waitFor see later changes.
 */
const cart = () => store.getState().pharmacyCart;
/**
 * The flag is also false before a call has begun, so this alone does not prove that a change was
 * saved.
 */
const isIdle = () => waitFor(() => expect(cart().serverCartLoading).toBe(false));
/**
 * The resets come before the screens are shown: a cart filled by an earlier test would lead from
 * the upload page straight to the list.
 */
async function open(mobile: string) {
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
  const customer = await pharmacyCustomer(mobile);
  await showTo(mobile, Hub);
  return customer;
}

/**
 * Sets the answer of the picker before the press that asks for it. The answer holds for one call,
 * so each picking needs its own choose.
 */
async function choose(...names: string[]) {
  const files = names.map((name) => ({ uri: name, name, type: 'image/jpeg', size: 10 }));
  jest.mocked(pickFiles).mockResolvedValueOnce(files);
  await userEvent.press(await screen.findByTestId('button-Gallery'));
}

/**
 * The header says DELETE and the answer to the question says Delete. Matching by a string respects
 * case, so the two are not mixed up.
 */
async function deleteShown() {
  await userEvent.press(await screen.findByText('DELETE'));
  await userEvent.press(await screen.findByText('Delete'));
}

/** The prescription of the only visit on that day. */
const ofIshaan = () =>
  screen.findByRole('checkbox', { name: new RegExp(dayjs().subtract(20, 'day').format('DD MMM YYYY')) });

test('collects five prescriptions at most, and deletes the one that is shown', async () => {
  await open('9800000541');
  // While uploads fail nothing reaches the cart, so the upload page stays and its Gallery button
  // serves the second try.
  const restore = disturb('uploadDocument', 'noConnection');
  await choose('a.jpg');
  await userEvent.press(await screen.findByText('OKAY, PROCEED'));
  restore();
  await choose('a.jpg', 'b.jpg', 'c.jpg');
  await screen.findByText('Uploaded Prescriptions');
  await isIdle();

  await userEvent.press(await screen.findByText('Add more'));
  // 3 in the cart and 3 more make 6, which is over 5. The whole batch is refused, not filled up to
  // the limit, so the cart keeps 3.
  await choose('d.jpg', 'e.jpg', 'f.jpg');
  await screen.findByText('Cannot add more than 5 prescriptions');
  expect(cart().cartPrescriptions).toHaveLength(3);

  // The last one is shown first.
  await deleteShown();
  await waitFor(() => expect(cart().cartPrescriptions).toHaveLength(2));
  // The cart held a, b, c and the list shows c, b, a, so deleting the page in front took c.jpg.
  expect(cart().cartPrescriptions.map((one) => one?.meta?.fileName)).toEqual(['a.jpg', 'b.jpg']);
  await isIdle();
  await deleteShown();
  await waitFor(() => expect(cart().cartPrescriptions).toHaveLength(1));
  await isIdle();

  // A deletion that cannot be saved keeps the user on the list. After lose() the same step works,
  // and the emptied cart brings back the upload page.
  const lose = disturb('saveCartV2', 'noConnection');
  await deleteShown();
  await userEvent.press(await screen.findByText('OKAY, PROCEED'));
  screen.getByText('Uploaded Prescriptions');
  lose();
  await isIdle();
  await deleteShown();
  await screen.findByText('Add via Photos / PDF using:');
});

test('an order whose answer is lost is found among the others, and leaves no prescription behind', async () => {
  const { client } = await open('9800000542');
  const orders = async () => {
    const answer = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST });
    return answer.data.getMedicineOrdersOMSList?.medicineOrdersList ?? [];
  };
  // Counted before ordering, as the account may have orders already.
  const before = await orders();
  await choose('a.jpg');
  await userEvent.press(await screen.findByText('PROCEED'));
  await userEvent.press(await screen.findByText('ADD INSTRUCTIONS'));
  await userEvent.type(screen.getByTestId('textInput-instructions'), 'Two strips');
  await userEvent.press(screen.getByText('Add'));

  // The order reaches the server although its answer does not come back, as the count of orders
  // further down shows.
  const restore = disturb('saveMedicineOrderV3', 'lostAnswer');
  // Spied on without a replacement, so the requests still go out and are merely recorded.
  const sent = jest.spyOn(globalThis, 'fetch');
  await userEvent.press(await screen.findByText('PLACE ORDER'));
  const result = await screen.findByText(/^result /);
  restore();
  // Collects the bodies of the requests that place an order. There has to be exactly one, since a
  // second would mean that the app ordered again after the lost answer. Its comment joins the
  // fixed sentence and the typed instructions with a comma.
  const orderings = sent.mock.calls.flatMap(([, init]) =>
    String(init?.body).includes('saveMedicineOrderV3') ? String(init?.body) : [],
  );
  expect(orderings).toEqual([
    expect.stringContaining('"customerComment":"Order all medicines from prescription,Two strips"'),
  ]);

  const after = await act(orders);
  expect(after).toHaveLength(before.length + 1);
  // Relies on the list of orders giving the newest one first.
  expect(result).toHaveTextContent(new RegExp(`"orderID":${after[0]!.orderAutoId}`));
  await waitFor(() => expect(cart().cartPrescriptions).toEqual([]));
  // The pages below do not come forward for that.
  screen.getByText(/^result /);
});

test('promises no delivery to an address that was moved to where nobody delivers', async () => {
  const { client, patientId } = await open('9800000545');
  await choose('a.jpg');
  await userEvent.press(await screen.findByText('PROCEED'));
  // Waits for a promised time, such as one ending in " by 7PM", so that its absence at the end
  // means that it was withdrawn.
  await screen.findByText(/ by \d+[AP]M$/);
  const { addresses } = store.getState().pharmacyHomepage;
  // Takes the address that the cart uses, as moving another one would not touch the promise.
  const { id } = addresses!.find((one) => one?.id === cart().cartAddressId)!;
  // The update changes the address on the server, and the dispatch then hands the moved address to
  // the store as the only one.
  await act(async () => {
    const moved = await updateAddress(client, patientId, { id }, { zipcode: '682024' });
    store.dispatch(pharmacyHomepageActions.setAddresses([moved]));
  });
  await screen.findByText('We do not deliver to this address yet. Please choose another one.');
  expect(screen.queryByText(/ by \d+[AP]M$/)).toBeNull();
});

test('a relative’s prescription is ordered by in their own cart', async () => {
  const { client, patients } = await open('9800000543');
  const ishaan = patients.find((one) => one?.firstName === 'Ishaan')!;
  await userEvent.press(await screen.findByText('Select from past prescription'));
  await userEvent.press(await ofIshaan());
  await userEvent.press(screen.getByText('UPLOAD'));
  await screen.findByText('Uploaded Prescriptions');
  // Asks the server by the patient id of the relative, which shows that the prescription was saved
  // in that cart and not just held in the store.
  const { data } = await act(() => fetchCartServerCall({ client, patientId: ishaan.id }));
  expect(data.fetchCartV2?.data?.prescriptionDetails).toMatchObject([{ meta: { patientName: 'Ishaan' } }]);
});

test('a prescription under a hospital id that was linked with one’s own is one’s own', async () => {
  // Signs in ahead of open, because the hospital ids have to be linked before the screens are
  // shown.
  const { client, patients, patientId } = await pharmacyCustomer('9800000544');
  // Takes the ids of the first and the third patient; the empty place between the commas skips the
  // second.
  const [primaryUhid = '', , linked = ''] = patients.map((one) => one?.uhid ?? '');
  await client.mutate({ mutation: LINK_UHID, variables: { primaryUhid, linkedUhids: [linked] } });
  await open('9800000544');
  await userEvent.press(await screen.findByText('Select from past prescription'));
  await userEvent.press(await ofIshaan());
  await userEvent.press(screen.getByText('UPLOAD'));
  await screen.findByText('Uploaded Prescriptions');
  // The cart still belongs to the user's own patient id, unlike in the test before, where the
  // profiles were not linked.
  expect(cart()).toMatchObject({ cartPatientId: patientId, cartPrescriptions: [expect.anything()] });
  // By then the last question is answered.
  await waitFor(() => expect(store.getState().pharmacyHomepage.checkedPincode).toBe('500033'));
});
