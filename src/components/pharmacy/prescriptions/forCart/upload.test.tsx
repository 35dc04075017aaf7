/*
 * Runs the upload page against a test customer's cart and checks both the store and what the
 * server holds. The helper show fills the cart, waits until the store has it and then renders the
 * page in a small navigator. The tests cover choosing a patient for the doctor's call, the limit
 * on files and a relative's prescription; the last two check the pure functions of the model
 * without a screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { showAlert } from '@/platform/alerts';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { callTimeOf, durationText, listedOptions } from './model';
import { PharmacyCartUploadPrescription } from './PharmacyCartUploadPrescription';

// Jest lifts this call above the imports, so the page gets the mock too. The test of the limit
// reads its calls.
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));

const Stack = createNativeStackNavigator();
/**
 * Reads the store anew at each call, which waitFor depends on: a state object kept in a variable
 * would not change between its tries.
 */
const cart = () => store.getState().pharmacyCart;
const prescription = (at: number) => ({
  fileUrl: `https://files.test/${at}.pdf`,
  lumyxFileId: `file-${at}`,
  meta: { fileName: `file-${at}` },
});

/**
 * The number held is how many files the cart has at the start; 9 leaves room for one more below
 * the limit of ten.
 */
async function show(mobile: string, held = 0) {
  // One store serves the whole test file, so what the test before has left must go before the next
  // customer's cart comes in.
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
  const customer = await pharmacyCustomer(mobile);
  await act(() =>
    customer.change('ADD_TO_CART', {
      // Of another day: for whom the doctor was to call is forgotten.
      prescriptionType: 'CONSULT',
      medicineOrderCartLineItems: [
        ...lines({ vitamins: 2 }),
        { medicineSKU: 'velora-metformin-500-mg-tablet-15-s', quantity: 7 },
      ],
      prescriptionDetails: Array.from({ length: held }, (_, at) => prescription(at)),
    }),
  );
  // The page looks at the cart's type and files once, as it mounts. Were it shown before the cart
  // is in the store, it would decide on an empty one.
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(2));
  // The second screen is a stand-alone text under the real route name, so that finding the text
  // proves the navigation.
  await showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Upload" component={PharmacyCartUploadPrescription} />
        <Stack.Screen name={AppRoutes.ReviewPharmacyCart}>{() => <Text>The review</Text>}</Stack.Screen>
      </Stack.Navigator>
    </DiagnosticsCartProvider>
  ));
  // The cart has two lines, yet the heading counts one, because the vitamins need no prescription.
  await screen.findByText('1 ITEM IN CART NEED PRESCRIPTION');
  return customer;
}

test('a doctor is asked for whom the cart knows, and not after the user turns to an upload', async () => {
  const { client, patientId, patients } = await show('9800000495');
  // Asks the server and not the store, since the store may change before anything has been saved.
  const typeOfCart = async () =>
    (await fetchCartServerCall({ client, patientId })).data.fetchCartV2?.data?.prescriptionType;
  const rohan = patients.find((one) => one?.firstName === 'Rohan')!;
  // The sheet is rendered after the bottom bar of the cart, so of the buttons with this ID its own
  // comes last. It is looked up again each time, to see the current state.
  const proceed = () => screen.getAllByTestId('button-PROCEED').at(-1)!;
  await userEvent.press(await screen.findByTestId('BTN-freeConsultation'));
  await screen.findByText('20 mins');
  // The cart's type is already CONSULT here, but mounting has cleared the patient, and without one
  // the button stays disabled.
  expect(proceed()).toBeDisabled();

  // While saving fails, choosing Rohan sets him in the store at once and takes him back when no
  // answer comes.
  const restore = disturb('saveCartV2', 'noConnection');
  await userEvent.press(screen.getByTestId('button-Rohan'));
  await waitFor(() => expect(cart().consultProfile).toBeNull());
  expect(proceed()).toBeDisabled();
  restore();

  await userEvent.press(screen.getByTestId('button-Rohan'));
  await waitFor(() => expect(proceed()).toBeEnabled());
  expect(cart().consultProfile?.id).toBe(rohan.id);
  expect(await typeOfCart()).toBe('CONSULT');
  await userEvent.press(proceed());
  await screen.findByText('The review');

  // The upload page now lies beneath the review in the stack, so its elements count as hidden.
  await userEvent.press(screen.getByTestId('BTN-uploadPrescription', { includeHiddenElements: true }));
  // Needs no waiting: the patient is dropped from the store during the press, whereas the type
  // follows the server's answer.
  expect(cart().consultProfile).toBeNull();
  await waitFor(() => expect(cart().cartPrescriptionType).toBe('UPLOADED'));
  expect(await typeOfCart()).toBe('UPLOADED');
});

test('records go into the cart up to its limit, and files out of it', async () => {
  await show('9800000496', 9);
  // The cart comes with files but with the type CONSULT; mounting the page turns it to UPLOADED
  // because files are there.
  await waitFor(() => expect(cart().cartPrescriptionType).toBe('UPLOADED'));
  const addRecords = async (count: number) => {
    await userEvent.press(await screen.findByTestId('button-UPLOAD MORE'));
    await userEvent.press(screen.getByTestId('button-Select from E-Prescriptions'));
    const boxes = await screen.findAllByRole('checkbox');
    for (const box of boxes.slice(0, count)) await userEvent.press(box);
    await userEvent.press(screen.getByText('UPLOAD'));
  };
  // 9 and 2 make 11, one above the limit. The whole selection is refused, so the count stays at 9
  // and does not rise to 10.
  await addRecords(2);
  expect(showAlert).toHaveBeenCalledWith('Note!', 'Please upload not more than 10 files!');
  expect(cart().prescriptionDetails).toHaveLength(9);

  await waitFor(() => expect(cart().serverCartLoading).toBe(false));
  // 9 and 1 make exactly 10, which is still allowed.
  await addRecords(1);
  await waitFor(() => expect(cart().prescriptionDetails).toHaveLength(10));
  await userEvent.press(screen.getByLabelText('Remove file-0'));
  await waitFor(() => expect(cart().prescriptionDetails).toHaveLength(9));
  expect(screen.queryByText('file-0')).toBeNull();
});

test('a relative’s prescription lets nothing of another’s cart through: its medicines become theirs', async () => {
  const { client, patientId, patients } = await show('9800000487');
  const ishaan = patients.find((one) => one?.firstName === 'Ishaan')!;
  await userEvent.press(await screen.findByTestId('BTN-uploadPrescription'));
  await userEvent.press(screen.getByTestId('button-Select from E-Prescriptions'));
  // The only visit on that day was Ishaan's.
  const day = new RegExp(dayjs().subtract(20, 'day').format('DD MMM YYYY'));
  // The checkbox is found by the day in its name, so the pattern has to use the same date format
  // as the list.
  await userEvent.press(await screen.findByRole('checkbox', { name: day }));
  await userEvent.press(screen.getByText('UPLOAD'));

  // Gives the names of the medicines and the number of files in one patient's cart, as the server
  // has them.
  const held = async (id: string) => {
    const { data } = (await fetchCartServerCall({ client, patientId: id })).data.fetchCartV2!;
    return [data!.medicineOrderCartLineItems!.map((line) => line?.name), data!.prescriptionDetails!.length];
  };
  const medicine = expect.stringMatching(/metformin/i);
  // The vitamins stay behind without a file, while the metformin goes with the prescription to
  // Ishaan's cart. The first check is retried until the move has reached the server; the second
  // then reads once.
  await waitFor(async () => expect(await held(patientId)).toEqual([[expect.stringMatching(/vitamin/i)], 0]));
  expect(await held(ishaan.id)).toEqual([[medicine], 1]);
  await screen.findByText('1 ITEM IN CART NEED PRESCRIPTION');
});

test('what cannot be chosen is explained, and what is not listed tells nothing but its note', () => {
  // The second option is listed but closed, which brings out the notes. The third is not listed,
  // yet its note is part of the joined text.
  const options = [
    { id: 'havePrescription', enable: true, visible: true, note: 'One. ' },
    { id: 'noPrescriptionDoConsult', enable: true, visible: false, completionTime: 45 },
    { id: 'sharePrescriptionLater', enable: false, visible: false, note: 'Two.' },
  ];
  expect(listedOptions(options)).toEqual({ rows: options.slice(0, 2), note: 'One. Two.' });
  // With nothing closed among the listed options the note is empty, although this option has one.
  expect(listedOptions(options.slice(0, 1)).note).toBe('');
  // The search runs from the end and passes over the third option, which has no time, to the 45 of
  // the second.
  expect(callTimeOf(options)).toBe(45);
});

// Minutes are used up to 59; from 60 on, whole hours are counted and the rest is dropped, so 90
// gives 1 hour.
test.each([
  [1, '1 min'],
  [59, '59 mins'],
  [90, '1 hour'],
  [120, '2 hours'],
])('%i minutes are %s', (minutes, text) => expect(durationText(minutes)).toBe(text));
