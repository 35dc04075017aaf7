/*
 * Runs the prescription screen against test customers and follows a press through to its effect:
 * medicines in the server's cart, or a file handed to the opener. The screen receives its record
 * as a route parameter, so a test can alter the record before opening it. File access and alerts
 * are replaced by mocks, which the download test reads. The last test needs no screen and checks
 * how documents are gathered and named.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Text } from '@/components/ui/Text';
import { failures } from '@/config/strings/failures';
import { GET_PRESCRIPTIONS } from '@/graphql/documents/records/reading';
import { openFile, saveFile } from '@/platform/files';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { cartChangesArrived } from '@/store/pharmacyCart/changes';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import type { Consultation } from '../consults/model';
import { detailsOf, documentsOf, keptName } from './model';
import { PrescriptionDetailsComponent } from './PrescriptionDetailsComponent';
import { passTime } from '../../../../jest/passTime';

// Nothing is written to a device. `saveFile` returns undefined until a test gives it an
// implementation, so a test that downloads must do that first.
jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), openFile: jest.fn(async () => {}) }));
/**
 * Silences the alert and records its arguments, from which the failure message is read.
 */
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const Stack = createNativeStackNavigator();

/**
 * Stands in for the cart screen and shows the name of its route, so arriving there can be awaited
 * by test id.
 */
function Elsewhere({ route }: { route: { name: string } }) {
  return <Text testID="elsewhere">{route.name}</Text>;
}

const open = (mobile: string, data: Consultation) =>
  showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Page" component={PrescriptionDetailsComponent} initialParams={{ data }} />
        <Stack.Screen name="PharmacyCart" component={Elsewhere} />
      </Stack.Navigator>
    </DiagnosticsCartProvider>
  ));

/** A number with the newest record that holds findings. */
async function customer(mobile: string) {
  const known = await pharmacyCustomer(mobile);
  const { data } = await known.client.query({
    query: GET_PRESCRIPTIONS,
    variables: { patientId: known.patientId, allProfiles: true },
  });
  // Detailed findings are required because the screen shows medicines, and the button to order
  // them, only for such a record.
  const record = data.getPresciptions!.consultations!.find((one) => one?.details?.isDetailedFinding)!;
  return { ...known, record };
}

test('the medicines of a prescription go into the cart with it, each once', async () => {
  const { client, patientId, record } = await customer('9805100015');
  await open('9805100015', record);
  const { medicinePrescription } = record.details!;
  expect(screen.getAllByText(/ for \d+ day\(s\) /)).toHaveLength(medicinePrescription!.length);
  // The estimate comes from two loads in a row, so it is awaited. The pattern expects a six-digit
  // postal code and a time such as "9:05 AM, 02 Jan 2031".
  await screen.findByText(/ at \(\d{6}\) by \d+:\d\d\s[AP]M, \d\d \w+ \d+$/);

  await userEvent.press(screen.getByTestId('button-ORDER MEDICINES NOW'));
  await screen.findByTestId('elsewhere');
  await act(() => cartChangesArrived(patientId));
  const cart = (await fetchCartServerCall({ client, patientId })).data.fetchCartV2!.data!;
  // Both sides are sorted, since the order of cart lines does not matter here, only that each
  // medicine is there with quantity 1.
  expect(cart.medicineOrderCartLineItems!.map((line) => [line!.sku, line!.quantity]).toSorted()).toEqual(
    medicinePrescription!.map((medicine) => [medicine!.id, 1]).toSorted(),
  );
  expect(cart.prescriptionDetails!.map((one) => [one!.lumyxFileId, one!.uhid])).toEqual([
    [record.saveCartDetails!.lumyxPrescriptionFileId, record.mainContent!.uhid],
  ]);
});

test('several documents come as one archive, and a failure is said and can be mended', async () => {
  const { record } = await customer('9805100016');
  const { uhid } = record.mainContent!;
  const [file] = record.details!.downloadPrescriptionURL!;
  // The same file twice is enough to make several documents, which is what leads to an archive.
  const details = { ...record.details!, downloadPrescriptionURL: [file!, file!] };
  // Echoes the name it is given, so the name chosen by the download can be read from the call to
  // `openFile`.
  jest.mocked(saveFile).mockImplementation(async (uri, name) => ({ uri, name, type: '', size: 1 }));
  await open('9805100016', { ...record, details });

  const reconnect = disturb('convertToZip', 'noConnection');
  await userEvent.press(screen.getByTestId('button-DOWNLOAD PRESCRIPTION'));
  await waitFor(() => expect(told.mock.lastCall).toContain(failures.genericError));
  reconnect();
  passTime();
  await userEvent.press(screen.getByTestId('button-DOWNLOAD PRESCRIPTION'));
  // Exactly one call shows that the failed attempt opened nothing.
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(1));
  const { name, type } = jest.mocked(openFile).mock.lastCall![0];
  // The digits before ".zip" are cut off, so the test need not know them.
  expect([name.replace(/\d+\.zip$/, ''), type]).toEqual([`${uhid}_`, 'application/zip']);
  await toldBy('9805100016', 'PHR Download Record', {
    Source: 'Prescription View Page',
    uhid,
  });
});

test('a document is kept under its own name, and a photo stays a photo', () => {
  const record = {
    details: {
      downloadPrescriptionURL: [{ fileName: 'Rx.pdf', downloadUrl: 'https://a.example/1' }, null],
      documents: { patientUploaded: ['https://a.example/2.JPG?sig=1', 'https://a.example/3'] },
    },
  } as unknown as Consultation;
  // The null file is dropped. The address ending in "2.JPG?sig=1" loses its query before the
  // extension is read, and "3" has no extension and falls back to ".pdf".
  expect(documentsOf(detailsOf(record)).map(keptName)).toEqual([
    'Rx.pdf',
    'Velora_Prescription.JPG',
    'Velora_Prescription.pdf',
  ]);
  expect(documentsOf({})).toEqual([]);
});
