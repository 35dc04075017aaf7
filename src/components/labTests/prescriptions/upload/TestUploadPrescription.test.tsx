/*
 * Runs the booking by prescription from start to end on the rendered pages: picking files, taking
 * a photo, choosing from the records, and placing the order. Alerts, files and the camera are
 * mocked, while disturb makes single calls fail or answer differently. Results are checked on the
 * screen and also by asking for the patient's records and the orders through the client, because a
 * success message alone would not show a duplicate. Each test has its own mobile number, so that
 * orders and records of one do not count in another.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { showAlert } from '@/platform/alerts';
import { pickFiles } from '@/platform/files';
import { takePhoto } from '@/platform/photos';
import { disturb } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { press, startWith } from '../../patients/testFrame';
import { PrescriptionCamera } from '../camera/PrescriptionCamera';
import { PrescriptionOrderConfirmed } from '../confirmed/PrescriptionOrderConfirmed';
import { EPrescriptionSelection } from '../records/EPrescriptionSelection';
import { TestUploadPrescription } from './TestUploadPrescription';
import { passTime } from '../../../../../jest/passTime';

// Jest lifts these mocks above the imports, so the pages get them although the imports stand
// first.
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));
// The content is the same for each file, so files differ here by name and size alone.
jest.mock('@/platform/files', () => ({ pickFiles: jest.fn(), readBase64: async () => 'cGhvdG8=' }));
jest.mock('@/platform/photos', () => ({
  askForCamera: async () => true,
  takePhoto: jest.fn(),
  // Hands the photo back as it came, so no image has to be processed.
  shrinkPhoto: async (file: object) => file,
}));
const pages = {
  TestUploadPrescription,
  EPrescriptionSelection,
  PrescriptionCamera,
  PrescriptionOrderConfirmed,
};
/**
 * Without a type, a file can be told to be a PDF by its name alone. The default size is far below
 * the limit.
 */
const file = (name: string, size = 1000) => ({ uri: name, name, type: '', size });
const pdf = 'scan.pdf';

/**
 * Waits until loading has finished, since the buttons depend on the patient and the address.
 * Besides the app it returns two readers that fetch anew on each call, so a test can compare the
 * state before and after.
 */
async function open(mobile: string) {
  const { client } = await signInForTests(mobile);
  const app = await startWith(mobile, pages, [AppRoutes.AddAddressNew], []);
  await app.open(AppRoutes.TestUploadPrescription);
  await screen.findByText('Booking Details');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  return {
    ...app,
    recordsOf: async (firstName: string) => {
      const patient = app.family().find((one) => one.firstName === firstName);
      const data = await getPatientLumyxMedicalRecordsApi(client, patient?.id, ['PRESCRIPTION']);
      const records = data.getPatientLumyxMedicalRecords_V3?.prescriptions?.response ?? [];
      return records.map((one) => one?.prescriptionName);
    },
    orders: async () => {
      const { data } = await getDiagnosticsOrder(client, mobile, 20, 1);
      const all = data.getDiagnosticOrdersListByMobile?.ordersList ?? [];
      // Orders placed through the cart are left out of the count.
      return all.filter((order) => order?.isNonCartOrder);
    },
  };
}

async function pick(...files: ReturnType<typeof file>[]) {
  // Set for one call only, so a later pick that was not prepared does not get these files again.
  // It has to come before the press that asks for them.
  jest.mocked(pickFiles).mockResolvedValueOnce(files);
  await press('GALLERY');
}
const proceed = () => screen.getByTestId('button-PROCEED');
const confirmed = () => screen.findByText('Prescription Uploaded Successfully');

// Covers the worst case for duplicates: the user presses once, but the replies to both the filing
// and the booking go missing.
test('files each picture and places one order, also where the answers are lost', async () => {
  const mobile = '9805100024';
  const app = await open(mobile);
  const before = await app.recordsOf('Asha');
  expect(proceed()).toBeDisabled();
  // Two files of the same name on purpose, which must be kept apart by the time they are filed.
  await pick(file(pdf), file(pdf));
  await press('E PRESCRIPTION');
  await fireEvent.press((await screen.findAllByRole('checkbox'))[0]!);
  await press('UPLOAD');
  await waitFor(() => expect(screen.getAllByLabelText(/^Remove /)).toHaveLength(3));
  // Nothing is on record before the user says so.
  expect(await app.recordsOf('Asha')).toEqual(before);

  disturb('addPatientPrescriptionRecord', 'lostAnswer');
  disturb('saveDiagnosticBookHCOrderv2', 'lostAnswer');
  await press('PROCEED');
  await confirmed();
  // Three prescriptions are sent but two are new: the third came from the records and must not be
  // filed again. A repeated filing after a lost reply would raise the number further.
  expect(await app.recordsOf('Asha')).toHaveLength(before.length + 2);
  const orders = await app.orders();
  expect(orders).toHaveLength(1);
  const sent = orders[0]?.prescriptionItemsObj?.prescriptions ?? [];
  // The second file of the same name gets a number before its ending, and the sequence is that in
  // which they were added.
  expect(sent.map((one) => one.prescriptionName)).toEqual([pdf, 'scan (2).pdf', 'Prescription for Asha Rao']);
  // Each address in the order has to lead to a real file, not merely be filled in.
  for (const { prescriptionUrl } of sent) expect((await fetch(prescriptionUrl ?? '')).status).toBe(200);
  expect(screen.getByText(`#${orders[0]?.displayId}`)).toBeOnTheScreen();
  // The types name each source once, although two files came from the gallery.
  await toldBy(mobile, 'Diagnostic prescription submitted', {
    'Journey Type': 'Upload Prescription',
    'Prescription Type': '["Gallery","E-prescription"]',
    DisplayId: orders[0]?.displayId,
  });
  // The way back leads past the upload.
  expect(app.stack()).toEqual(['Start', AppRoutes.PrescriptionOrderConfirmed]);
});

test('says what failed, keeps what is held, and files for the patient who is booked in the end', async () => {
  const app = await open('9805100025');
  const before = await app.recordsOf('Rohan');
  await pick(file(pdf));
  await press('E PRESCRIPTION');
  await fireEvent.press((await screen.findAllByRole('checkbox'))[0]!);
  await press('UPLOAD');
  await waitFor(() => expect(screen.getAllByLabelText(/^Remove /)).toHaveLength(2));

  // What is on record belongs to somebody; a picture does not.
  await press('CHANGE patient');
  await fireEvent.press(await screen.findByText('Mr. Rohan Rao'));
  await press('DONE');
  // Changing the patient drops the record chosen for Asha and keeps the picked file, so one of two
  // is left.
  expect(screen.getByLabelText(`Remove ${pdf}`)).toBeOnTheScreen();
  expect(screen.getAllByLabelText(/^Remove /)).toHaveLength(1);

  // The first attempt fails while filing. The file must survive that, since the second attempt
  // below goes ahead without picking again.
  const restore = disturb('addPatientPrescriptionRecord', 'noConnection');
  await press('PROCEED');
  await screen.findByText(/^Sorry cannot submit/);
  await press('OK, GOT IT');
  restore();
  // This call keeps failing during the second attempt, and the order must go through regardless.
  disturb('fetchBlobURLWithLUMYXData', 'noConnection');
  // A button waits for a second without a tap.
  passTime();
  await press('PROCEED');
  await confirmed();
  expect(await app.recordsOf('Rohan')).toEqual(expect.arrayContaining([...before, pdf]));
  // The file was picked while Asha was booked, so this shows that the patient is read at the time
  // of filing.
  expect(await app.recordsOf('Asha')).not.toContain(pdf);
  expect(screen.getByText('Tests for Mr. Rohan Rao')).toBeOnTheScreen();
});

test('takes prescriptions until there are three, none of them too large, and a photo only once it is accepted', async () => {
  await open('9805100026');
  // One of the two is 30,000,000 bytes and above the 25MB limit. The whole pick is refused, and
  // the small file is not taken either.
  await pick(file(pdf), file('b.pdf', 30_000_000));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Uh oh.. :(', expect.stringContaining('25MB')));
  expect(screen.queryByLabelText(/^Remove /)).toBeNull();

  // Unlike the gallery mock this one stays, as the photo is taken twice: first deleted, then
  // accepted.
  jest.mocked(takePhoto).mockResolvedValue([file('')]);
  await press('TAKE PICTURE');
  await press('Delete the photo');
  expect(screen.queryByLabelText(/^Remove /)).toBeNull();
  await press('TAKE PICTURE');
  await press('Use the photo');
  await screen.findByLabelText(/^Remove IMG_200/);
  // With the photo this makes four, one above the limit: a pick may overshoot, but no further one
  // is possible. Removing a.pdf leaves three and the button stays off; removing b.pdf leaves two
  // and it works again.
  await pick(file('a.pdf'), file('b.pdf'), file('c.pdf'));
  await screen.findByLabelText('Remove c.pdf');
  expect(screen.getByRole('button', { name: 'GALLERY' })).toBeDisabled();
  await press('Remove a.pdf');
  expect(screen.getByRole('button', { name: 'GALLERY' })).toBeDisabled();
  await press('Remove b.pdf');
  expect(screen.getByRole('button', { name: 'GALLERY' })).toBeEnabled();
});

test('nobody comes to an address that is not served', async () => {
  disturb('getDiagnosticServiceability', () => ({
    data: { getDiagnosticServiceability: { status: false, serviceability: null } },
  }));
  await open('9805100027');
  // A file is held, so the address is all that keeps the button off.
  await pick(file(pdf));
  await screen.findByText('This address is not serviceable');
  expect(proceed()).toBeDisabled();
});

test('checks the address again once the connection is back', async () => {
  const restore = disturb('getDiagnosticServiceability', 'noConnection');
  const app = await open('9805100142');
  await pick(file(pdf));
  // A check that could not be made does not block the button, unlike the clear refusal in the test
  // before.
  await waitFor(() => expect(proceed()).toBeEnabled());
  expect(app.cart().deliveryAddressCityId).toBe('');
  restore();
  // Nothing is pressed here: the news alone must lead to a new check that fills in the city.
  tellNews();
  await waitFor(() => expect(app.cart().deliveryAddressCityId).toBe('9'));
});

test('books nothing before it is known whether somebody can come', async () => {
  const restore = disturb('getDiagnosticServiceability', 'noConnection');
  const app = await open('9805100141');
  await pick(file(pdf));
  await waitFor(() => expect(proceed()).toBeEnabled());
  restore();
  // The first press makes up for the failed check and books nothing. Once the button is ready
  // again the city is known, and the second press places the order.
  await press('PROCEED');
  await waitFor(() => expect(proceed()).toBeEnabled());
  expect(app.cart().deliveryAddressCityId).toBe('9');
  await press('PROCEED');
  await waitFor(() => expect(app.stack().at(-1)).toBe('PrescriptionOrderConfirmed'));
});

test('asks who is new for a profile before anything can be booked', async () => {
  const app = await open('7000000745');
  await pick(file(pdf));
  await screen.findByLabelText(`Remove ${pdf}`);
  expect(proceed()).toBeDisabled();
  // Records belong to a patient, so choosing among them has to wait for a profile, whereas the
  // gallery already works.
  expect(screen.getByRole('button', { name: 'E PRESCRIPTION' })).toBeDisabled();

  await press('ADD patient');
  // The back key.
  await fireEvent(await screen.findByLabelText('Complete your profile'), 'requestClose');
  await waitFor(() => expect(screen.queryByTestId('button-Save')).toBeNull());
  // Asking a second time must bring the form back after it was dismissed with the back key.
  await press('ADD patient');
  await fireEvent.changeText(await screen.findByTestId('textInput-First Name *'), 'Tara');
  await fireEvent.changeText(screen.getByTestId('textInput-Last Name *'), 'Sen');
  await fireEvent.press(screen.getByTestId('button-dob'));
  await fireEvent.press(await screen.findByText('Confirm'));
  await fireEvent.press(screen.getByText('Female'));
  await fireEvent.press(screen.getByTestId('skuReminderList'));
  await fireEvent.press(await screen.findByText('Self'));
  await fireEvent.press(screen.getByTestId('button-Save'));
  await screen.findByText(/^Ms.Tara Sen/);
  // The new profile is taken as the patient without another choice, and the records open up.
  await waitFor(() => expect(screen.getByRole('button', { name: 'E PRESCRIPTION' })).toBeEnabled());
  expect(screen.queryByTestId('button-Save')).toBeNull();
  // Nobody can come yet.
  expect(proceed()).toBeDisabled();
  await press('ADD address');
  expect(app.stack().at(-1)).toBe(AppRoutes.AddAddressNew);
});
