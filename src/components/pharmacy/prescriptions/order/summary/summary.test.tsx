/*
 * Checks the summary page with a signed-in test user, and the two pure functions behind it by
 * themselves. The long test changes the address, loses the answer to the order and then compares
 * the number of orders and the requests sent. The short ones pin down how attachments are turned
 * into the order's input and how the closing message names the time of the call.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../../../jest/showScreen';
import { signInForTests } from '../../../../../../jest/signIn';
import { orderInput, successText, type PrescriptionOrder } from './model';
import { PrescriptionOrderSummary } from './PrescriptionOrderSummary';

const record = {
  id: 'record',
  date: '1 Dec 2026',
  doctorName: 'Dr. Meera Joshi',
  forPatient: 'Asha',
  medicines: 'Paracetamol',
  uploadedUrl: 'https://files.example/record.pdf',
  lumyxPrescriptionFileId: 'file-of-record',
  appointmentId: 'visit',
};
const photo = { base64: 'aGVsbG8=', fileType: 'jpg', title: 'IMG_20000001' };
/**
 * The days are a text here, as the type allows; the input sent must hold the number 15.
 */
const order: PrescriptionOrder = {
  physicalPrescription: [photo],
  ePrescription: [record],
  selectedMedicineOption: 'Call me for details',
  prescriptionOption: 'duration',
  durationDays: '15',
};

/**
 * The summary does not fetch the cart itself, so this wrapper does it, and again if the client or
 * the patient changes.
 */
function WithCart() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  useEffect(() => {
    store.dispatch({ type: 'FETCH_CART_API', payload: { client, patientId } });
  }, [client, patientId]);
  return <PrescriptionOrderSummary />;
}

beforeEach(() =>
  act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  }),
);

test('sends the prescriptions to the address that is shown: one order, whatever the connection does', async () => {
  const { client } = await signInForTests('9805100020');
  // Counts the orders on the server, so that the test can compare before and after instead of
  // relying on a fixed number.
  const orders = async () => {
    const answer = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST });
    return answer.data.getMedicineOrdersOMSList?.medicineOrdersList?.length ?? 0;
  };
  const before = await orders();
  await showTo(
    '9805100020',
    () => (
      <DiagnosticsCartProvider>
        <WithCart />
      </DiagnosticsCartProvider>
    ),
    order,
  );
  await screen.findByText('UPLOADED PRESCRIPTION');
  // At least two addresses must be loaded, or there would be none to change to.
  await waitFor(() => expect(store.getState().pharmacyHomepage.addresses?.length).toBeGreaterThan(1));
  const { addresses } = store.getState().pharmacyHomepage;
  const { cartAddressId } = store.getState().pharmacyCart;
  const other = addresses!.find((one) => one && one.id !== cartAddressId && one.latitude)!;
  await userEvent.press(screen.getByLabelText('CHANGE the delivery address'));
  await userEvent.press(await screen.findByTestId(`button-address-${other.id}`));
  // The order takes its address from what is chosen by now, so the change has to reach the cart
  // before the order is placed.
  await waitFor(() => expect(store.getState().pharmacyCart.cartAddressId).toBe(other.id));

  // The order request is to arrive while its answer gets lost, the case in which a plain retry
  // would order twice.
  const restore = disturb('savePrescriptionMedicineOrderOMS', 'lostAnswer');
  const sent = jest.spyOn(globalThis, 'fetch');
  const requests = (name: string) =>
    sent.mock.calls.map(([, init]) => String(init?.body)).filter((body) => body.includes(name));
  await userEvent.press(await screen.findByText('PLACE ORDER'));
  await screen.findByText('Hi :)');
  restore();
  expect(await orders()).toBe(before + 1);
  // One upload and one order request: the lost answer repeats neither. The order's body must carry
  // the address chosen above, not the one the cart began with.
  expect(requests('UploadDocumentInput')).toHaveLength(1);
  expect(requests('savePrescriptionMedicineOrderOMS')).toEqual([
    expect.stringContaining(`"patinetAddressId":"${other.id}"`),
  ]);
});

test('names the files and records in the order in which they were attached', () => {
  // Only the second photo has an id of its own. The image addresses thus list three entries and
  // the file ids two, as missing values are left out, not kept as gaps.
  const files = [photo, { ...photo, lumyxPrescriptionFileId: 'own' }];
  const to = { patientId: 'patient', addressId: 'address' };
  expect(orderInput({ ...order, physicalPrescription: files }, ['/1', '/2'], to)).toMatchObject({
    patinetAddressId: 'address',
    prescriptionImageUrl: `/1,/2,${record.uploadedUrl}`,
    lumyxPrescriptionFileId: 'own,file-of-record',
    appointmentId: 'visit',
    isEprescription: 1,
    durationDays: 15,
  });
  // The order still says 15 days, but with an option other than "duration" they are sent as null.
  expect(orderInput({ ...order, ePrescription: [], prescriptionOption: 'all' }, ['/1'], to)).toMatchObject({
    appointmentId: '',
    isEprescription: 0,
    durationDays: null,
  });
});

test('says after the order the same about the call as before it', () => {
  // The call time replaces the text from "within one hour" up to the last full stop, which stays.
  // An empty time leaves the message as it is.
  expect(successText('by 10am tomorrow')).toMatch(/we will call you by 10am tomorrow\.$/);
  expect(successText('')).toMatch(/within one hour \(Calling hours: 8AM to 8PM\)\.$/);
});
