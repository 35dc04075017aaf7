/*
 * Runs the checkout from its route to the confirmation, and checks a failed and repeated order, a
 * change of address and a patient who has none. The shared opener signs in, puts a test into the
 * cart and hands the page one health record and one photo. Each test has a mobile number of its
 * own, so the orders counted in one are not those of another.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { disturb } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { cbc, press, startWith } from '../../patients/testFrame';
import { PrescriptionOrderConfirmed } from '../confirmed/PrescriptionOrderConfirmed';
import { PrescriptionCheckout } from './PrescriptionCheckout';
import { passTime } from '../../../../../jest/passTime';

/**
 * Without the healthRecord mark this counts as a file of the device, so it has to be filed before
 * the order can name it.
 */
const photo = { title: 'Photo.jpg', fileType: 'jpg', base64: 'cGhvdG8=' };
/**
 * The type CONSULT makes the page name the doctor, and the UTC date is expected on the page as 05
 * Mar, 2026.
 */
const record = {
  healthRecord: true,
  id: 'record',
  name: '',
  blobName: 'Visit of March',
  fileType: 'pdf',
  uploadedUrl: '',
  forPatient: 'Asha Rao',
  doctorName: 'Dr. Sen',
  dateUTC: '2026-03-05T10:00:00Z',
  prescriptionType: 'CONSULT',
};

/**
 * The cart holds a test that is done at a centre, which must not get in the way of a home visit
 * for prescriptions.
 */
async function open(mobile: string) {
  const { client } = await signInForTests(mobile);
  const app = await startWith(
    mobile,
    { PrescriptionCheckout, PrescriptionOrderConfirmed },
    [AppRoutes.AddAddressNew],
    [{ ...cbc, collectionMethod: 'CENTER' }],
  );
  const [patient] = app.family();
  // The address is taken from a record that the patient really has, because booking looks up a
  // published address for it.
  const filed = patient && (await getPatientLumyxMedicalRecordsApi(client, patient.id, ['PRESCRIPTION']));
  const fileUrl = filed?.getPatientLumyxMedicalRecords_V3?.prescriptions?.response?.[0]?.fileUrl;
  await app.open(AppRoutes.PrescriptionCheckout, {
    uploadedPrescriptions: [{ ...record, fileUrl }, photo],
    selectedPatient: patient,
    userComment: 'Fasting since nine',
    prescriptionType: 'Gallery',
  });
  return app;
}

test('places one order, in the order of the page, once all prescriptions are on record', async () => {
  const mobile = '9800300811';
  const { client } = await signInForTests(mobile);
  // Keeps only the orders made without the cart, since the list can hold other kinds.
  const orders = async () => {
    const { data } = await getDiagnosticsOrder(client, mobile, 20, 1);
    const all = data.getDiagnosticOrdersListByMobile?.ordersList ?? [];
    return all.filter((order) => order?.isNonCartOrder);
  };
  await open(mobile);
  expect(screen.getByText('Asha Rao | 05 Mar, 2026')).toBeOnTheScreen();
  expect(screen.getByText('Prescribed by: Dr. Sen')).toBeOnTheScreen();
  const button = () => screen.getByTestId('button-PLACE ORDER');
  await waitFor(() => expect(button()).toBeEnabled());

  // Filing the photo is the first step of booking. When it fails, the user must be told and no
  // order may exist.
  const restore = disturb('addPatientPrescriptionRecord', 'noConnection');
  await press('PLACE ORDER');
  await screen.findByText(/^Sorry cannot submit/);
  expect(await orders()).toEqual([]);
  await press('OK, GOT IT');
  restore();
  // A button waits for a second without a tap.
  passTime();
  await press('PLACE ORDER');
  await screen.findByText('Prescription Uploaded Successfully');
  // Two presses, one of them failed, must leave exactly one order.
  const [order, ...others] = await orders();
  expect(others).toEqual([]);
  const names = order?.prescriptionItemsObj?.prescriptions?.map((one) => one?.prescriptionName);
  // The record comes first as on the page, although only the photo had to be filed.
  expect(names).toEqual(['Visit of March', 'Photo.jpg']);
});

test('takes another address, whatever the cart holds, and tells which', async () => {
  const mobile = '9800300813';
  const app = await open(mobile);
  // A second address is needed, or there would be none to change to.
  await waitFor(() => expect(app.cart().addresses.length).toBeGreaterThan(1));
  await fireEvent.press(screen.getByTestId('button-changeAddress'));
  const other = app.cart().addresses.find(({ id }) => id !== app.cart().deliveryAddressId);
  await fireEvent.press(await screen.findByTestId(`button-address-${other?.id}`));
  await toldBy(mobile, 'AddressSelected');
});

test('who has no address adds one first', async () => {
  const app = await open('8700300812');
  await screen.findByText('No address selected!');
  await fireEvent.press(screen.getByTestId('button-ADD ADDRESS'));
  expect(app.stack().at(-1)).toBe(AppRoutes.AddAddressNew);
  // Here addOnly is true because the button uses the navigation of the cart's address card, not
  // the form opened by useVisitAddress, which passes false.
  expect(app.lastParams()).toEqual({ addOnly: true, source: 'Diagnostics Cart' });
  await toldBy('8700300812', 'Pharmacy Proceed to Add Address Clicked');
});
