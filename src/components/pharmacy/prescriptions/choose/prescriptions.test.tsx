/*
 * Runs the prescription step of the medicine cart and the order form as a customer would, with
 * only photo picking and file reading replaced. Steps on the screen change the shared store, and
 * the checks read the screen, the store and the cart that the server returns. Each cart change has
 * to settle before the next step, which is what `isIdle` waits for. The last tests call the pure
 * functions of the model directly, without rendering.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from '@/components/ui/Text';
import { pickPhotos } from '@/platform/photos';
import { useAppCommonData } from '@/providers/AppCommonData';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { ChennaiNonCartOrderForm } from './ChennaiNonCartOrderForm';
import { MedicineCartPrescription } from './MedicineCartPrescription';
import { continueButton, itemsToPrescribe } from './model';
import { passTime } from '../../../../../jest/passTime';

// `pickPhotos` has no default result, so a test must queue one before it opens the gallery.
// `shrinkPhoto` hands back the same file, which keeps names and sizes as the test gave them.
jest.mock('@/platform/photos', () => ({ pickPhotos: jest.fn(), shrinkPhoto: async (file: object) => file }));
// The uris in these tests, such as 'a.jpg', point to no real file, so reading one yields fixed
// text.
jest.mock('@/platform/files', () => ({ readBase64: async () => 'cGhvdG8=' }));

// The store is one module-wide object that outlives a test, so without this reset the
// prescriptions of one test would count in the next.
beforeEach(() => act(() => void store.dispatch(resetPharmacyCart())));

/**
 * Prints the type kept in the app's common data, which is separate from the cart's own
 * `cartPrescriptionType`, so that a test can check that the one follows the other.
 */
const ChosenWay = () => <Text testID="chosenWay">{useAppCommonData().selectedPrescriptionType}</Text>;
const Prescribing = () => (
  <>
    <MedicineCartPrescription />
    <ChosenWay />
  </>
);

const cart = () => store.getState().pharmacyCart;
const isIdle = () => waitFor(() => expect(cart().serverCartLoading).toBe(false));

test('photos go into the cart one by one and out again, and a consultation needs a patient', async () => {
  const { client, patientId, patients, change } = await pharmacyCustomer('9733500031');
  const prescribed = { medicineSKU: 'velora-metformin-500-mg-tablet-15-s', quantity: 1 };
  change('ADD_TO_CART', { medicineOrderCartLineItems: [...lines({ vitamins: 1 }), prescribed] });
  await isIdle();
  // Asks the server afresh instead of reading the store, so the count proves what was saved and
  // not merely what is shown. A cart without prescriptions counts as 0.
  const held = async () => {
    const { data } = await fetchCartServerCall({ client, patientId });
    return data.fetchCartV2?.data?.prescriptionDetails?.length ?? 0;
  };
  await showTo('9733500031', Prescribing);
  // The photo is queued for one pick only, so every upload needs its own call. The uri doubles as
  // the name.
  const upload = async (name: string) => {
    jest.mocked(pickPhotos).mockResolvedValueOnce([{ uri: name, name, type: 'image/jpeg', size: 10 }]);
    await userEvent.press(await screen.findByTestId('button-Gallery'));
    await userEvent.press(await screen.findByText('Photo Library'));
  };

  // The upload fails until `restore` is called. The error must reach the store and the server's
  // cart must still hold nothing, so that the same photo can be sent again below.
  const restore = disturb('uploadDocument', 'noConnection');
  await upload('a.jpg');
  await waitFor(() => expect(cart().serverCartErrorMessage).toMatch(/^Error occurred while uploading/));
  restore();
  expect(await held()).toBe(0);

  // The heading is singular for one prescription and plural for two, so finding it shows that the
  // new count has reached the screen.
  await upload('a.jpg');
  await screen.findByText('Physical Prescription');
  await isIdle();
  await upload('b.jpg');
  await screen.findByText('Physical Prescriptions');
  await isIdle();
  expect(await held()).toBe(2);
  await userEvent.press(screen.getAllByTestId('button-removePrescription')[0]!);
  await screen.findByText('Physical Prescription');
  expect(await held()).toBe(1);

  // Choosing a consultation is not enough to continue: the button stays disabled until a patient
  // is pressed, which sets `consultProfile` in the cart.
  await userEvent.press(screen.getByText("I don't have a prescription"));
  const next = await screen.findByLabelText('CONTINUE WITHOUT PRESCRIPTION');
  expect(next).toBeDisabled();
  await userEvent.press(await screen.findByTestId(`button-${patients[1]!.firstName}`));
  expect(screen.getByLabelText('CONTINUE WITHOUT PRESCRIPTION')).toBeEnabled();
  expect(cart().consultProfile?.id).toBe(patients[1]!.id);
  expect(screen.getByTestId('chosenWay')).toHaveTextContent('CONSULT');

  // One photo was left after the removal, so this one makes two. Uploading while CONSULT is chosen
  // also has to switch the chosen way back to UPLOADED.
  await upload('c.jpg');
  await screen.findByText('Physical Prescriptions');
  await isIdle();
  expect(screen.getByTestId('chosenWay')).toHaveTextContent('UPLOADED');
});

test('a cart that holds many prescriptions takes another', async () => {
  const { change } = await pharmacyCustomer('9733500033');
  // Ten are put in directly through the cart, without the picker. The eleventh comes from the
  // gallery and must not be refused because of those already held.
  const prescriptionDetails = Array.from({ length: 10 }, (_, at) => ({
    fileUrl: `https://files.test/${at}.pdf`,
    lumyxFileId: `file-${at}`,
  }));
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }), prescriptionDetails });
  await waitFor(() => expect(cart().prescriptionDetails).toHaveLength(10));
  await showTo('9733500033', Prescribing);
  jest.mocked(pickPhotos).mockResolvedValueOnce([{ uri: 'a', name: 'a.jpg', type: 'image/jpeg', size: 10 }]);
  await userEvent.press(await screen.findByTestId('button-Gallery'));
  await userEvent.press(await screen.findByText('Photo Library'));
  await waitFor(() => expect(cart().prescriptionDetails).toHaveLength(11));
});

test('the order form takes an address, or none, and refuses half of one', async () => {
  const answer = jest.fn();
  await showTo('9733500032', ChennaiNonCartOrderForm, { onSubmitOrder: answer });
  const field = screen.getByTestId('textInput-name@example.com');
  const submit = () => userEvent.press(screen.getByText('SUBMIT TO CONFIRM ORDER'));
  await userEvent.clear(field);
  // The address still lacks its ending. The first submit comes before consent and the second after
  // it, and neither may call `answer`.
  await userEvent.type(field, 'asha@velora');
  await submit();
  await userEvent.press(screen.getByText(/^I agree to share/));
  await submit();
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  expect(answer).not.toHaveBeenCalled();

  await userEvent.type(field, '.example');
  passTime();
  await submit();
  expect(answer).toHaveBeenCalledWith(true, 'asha@velora.example');
});

test.each([
  [{ type: null, prescriptions: 0 }, 'WITH', false],
  [{ type: 'NA', prescriptions: 0 }, 'WITH', true],
  [{ type: 'UPLOADED', prescriptions: 0 }, 'WITH', true],
  [{ type: 'UPLOADED', prescriptions: 1 }, 'WITH', false],
  [{ type: 'LATER', prescriptions: 0 }, 'WITHOUT', false],
  [{ type: 'CONSULT', prescriptions: 0 }, 'WITHOUT', true],
])('the way on with %j', (choice, word, isDisabled) =>
  expect(continueButton(choice)).toEqual({ title: `CONTINUE ${word} PRESCRIPTION`, isDisabled }),
);

test('only what needs a prescription is listed', () =>
  expect(
    itemsToPrescribe([
      { name: 'A', isPrescriptionRequired: '1' },
      { name: 'B', isPrescriptionRequired: '0' },
      null,
    ]),
  ).toEqual(['A']));
