/*
 * Tests the medicine page inside a real stack navigator, whose second screen is a plain text, so
 * that a finished order shows by that text appearing. The helper customer signs somebody in and
 * returns prescription ids with a way to read the cart, and open then mounts the page for the same
 * mobile number. Saving and opening files and the native alert are mocked. Each test that mounts
 * the page has a mobile number of its own, which keeps their carts apart; the last one checks the
 * naming functions without a screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Text } from '@/components/ui/Text';
import { GET_PRESCRIPTIONS } from '@/graphql/documents/records/reading';
import { openFile, saveFile } from '@/platform/files';
import { cartChangesArrived } from '@/store/pharmacyCart/changes';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { pharmacyCustomer, products } from '../../../../../jest/pharmacyCustomer';
import { showTo } from '../../../../../jest/showScreen';
import { MedicineConsultDetails } from './MedicineConsultDetails';
import { namedFiles, openingText, type MedicineConsultParams } from './model';

// openFile has to return a promise, because the page chains catch and finally onto it; saveFile
// gets its result in the test that downloads.
jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), openFile: jest.fn(async () => {}) }));
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// Clearing the spy makes the last call belong to the running test; void keeps the hook from
// returning the mock to Jest.
beforeEach(() => void told.mockClear());

const Stack = createNativeStackNavigator();
const Cart = () => <Text>the cart</Text>;

const open = (mobile: string, params: MedicineConsultParams) =>
  showTo(mobile, () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Medicine" component={MedicineConsultDetails} initialParams={params} />
      <Stack.Screen name="PharmacyCart" component={Cart} />
    </Stack.Navigator>
  ));

/** Somebody signed in, their cart and two prescriptions that the records hold. */
async function customer(mobile: string) {
  const { client, patientId } = await pharmacyCustomer(mobile);
  const variables = { patientId, allProfiles: false };
  const { data } = await client.query({ query: GET_PRESCRIPTIONS, variables });
  const ids = data.getPresciptions!.consultations!.map(
    (one) => one!.saveCartDetails!.lumyxPrescriptionFileId!,
  );
  const cart = async () => {
    // This call may update mounted components, hence act, and it is awaited before the cart is
    // fetched.
    await act(() => cartChangesArrived(patientId));
    const { data: held } = (await fetchCartServerCall({ client, patientId })).data.fetchCartV2!;
    return {
      lines: held!.medicineOrderCartLineItems!.map((line) => [line!.sku, line!.quantity]),
      files: held!.prescriptionDetails!.map((one) => one!.lumyxFileId),
    };
  };
  // Two ids are enough to tell one file from a list, and the tests wait for just that many
  // buttons.
  return { cart, ids: ids.slice(0, 2) };
}

const reorder = () => userEvent.press(screen.getByTestId('button-RE-ORDER MEDICINES'));

test('a medicine goes into the cart, with its prescription if it needs one', async () => {
  const { cart, ids } = await customer('9805100010');
  // join without an argument puts commas between the ids, the form that piecesOf splits again.
  const files = { lumyxPrescriptionFileId: ids.join(), medicineDate: '2024-03-05' };

  // The quantity is text here on purpose of the type, which allows both; quantityOf turns '2' into
  // the number 2 expected below.
  const free = { medicineSKU: products.vitamins, medicineName: 'Vitamin C', quantity: '2' };
  await open('9805100010', { ...files, data: free });
  // An order takes the first loaded address along, so the test waits for both files before it
  // presses the button.
  await waitFor(() => expect(screen.getAllByText(/^Open File/)).toHaveLength(2));
  await reorder();
  await screen.findByText('the cart');
  expect(await cart()).toEqual({ lines: [[expect.any(String), 2]], files: [] });

  // Without a quantity, quantityOf falls back to 1.
  await open('9805100010', { ...files, data: { medicineSKU: 'velora-ibuprofen-200-mg-tablet-15-s' } });
  await waitFor(() => expect(screen.getAllByText(/^Open File/)).toHaveLength(2));
  await reorder();
  await screen.findByText('the cart');
  const held = await cart();
  // The line of the first order is still in the cart, so the quantities are 1 and 2; sorting makes
  // the order of the lines irrelevant.
  expect(held.lines.map(([, quantity]) => quantity).toSorted()).toEqual([1, 2]);
  // Both ids travel as one comma-separated text in a single prescription, so the cart holds one
  // entry and not two.
  expect(held.files).toEqual([ids.join()]);
});

test('what cannot be ordered is said', async () => {
  await open('9805100011', { data: { medicineSKU: 'unknown', medicineName: 'Unknown' } });
  await reorder();
  await waitFor(() => expect(told).toHaveBeenCalled());
  // toContain looks through the arguments of the call here, so one of them must equal the whole
  // sentence.
  expect(told.mock.lastCall).toContain('This item is out of stock.');
});

test('files are kept under names of their own, and offered one after the other', async () => {
  const { ids } = await customer('9805100012');
  jest
    .mocked(saveFile)
    .mockImplementation(async (uri, name) => ({ uri, name, type: 'application/pdf', size: 1 }));
  // Plain text as data gives a name without a SKU: nothing can be ordered, yet the files load and
  // can be downloaded.
  await open('9805100012', { data: 'Medicine', lumyxPrescriptionFileId: ids.join() });
  await waitFor(() => expect(screen.getAllByText(/^Open File/)).toHaveLength(2));
  await userEvent.press(screen.getByTestId('button-download'));
  // The second alert comes only after the first file has been opened, so the count goes up by one
  // in each round.
  for (const count of [1, 2]) {
    await screen.findByText(/^Downloaded : /);
    await userEvent.press(screen.getByText('OK, GOT IT'));
    await waitFor(() => expect(openFile).toHaveBeenCalledTimes(count));
  }
});

test('files are named by the end of their addresses', () => {
  const addresses = [
    'https://a.example/x/rx.pdf',
    'https://b.example/get?fileName=rx.pdf',
    'https://c.example/',
  ];
  // The second address is cut at its last slash and then at its last equals sign, which leaves
  // rx.pdf again; that name was first seen at index 0, so index 1 becomes '2 rx.pdf'. The third
  // ends in a slash, leaves nothing and falls back to 'Document'.
  expect(namedFiles(addresses).map(({ name }) => name)).toEqual(['rx.pdf', '2 rx.pdf', 'Document']);
  expect(addresses.map(openingText)).toEqual(['Open File', 'Open File: rx.pdf', 'Open File']);
});
