/*
 * Drives the whole page of a health record through its buttons and alerts, with records read for
 * test users and only the file functions and `Alert` replaced. The first tests download a bill and
 * a report and check the name under which the file is saved. The later ones open the page from a
 * link and check the values it shows or the reason it gives. `disturb` makes a single query fail
 * or answer differently, and the function it returns ends that.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { openFile, saveFile } from '@/platform/files';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { HealthRecordDetails } from './HealthRecordDetails';
import type { HealthRecordParams } from './useHealthRecord';
import { passTime } from '../../../../jest/passTime';

// `saveFile` gets its behaviour in `beforeEach`, because `mockReset` there removes it before each
// test.
jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), openFile: jest.fn(async () => {}) }));
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// A reset also drops a one-time rejection that was not used up. `openFile` is not reset here; only
// the first test counts its calls.
beforeEach(() => {
  told.mockClear();
  jest
    .mocked(saveFile)
    .mockReset()
    .mockImplementation(async (uri, name) => ({ uri, name, type: '', size: 1 }));
});

const open = (mobile: string, params: HealthRecordParams) =>
  showWidget(mobile, HealthRecordDetails, [AppRoutes.YourOrdersTest], {}, params);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * The arguments of the latest save: the address first, then the file name.
 */
const saved = () => jest.mocked(saveFile).mock.lastCall;

/**
 * The assertions with `!` make a test fail at once if the user has no such records.
 */
async function recordsOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const kinds = ['TEST_REPORT', 'MEDICALBILL'] as const;
  const data = await getPatientLumyxMedicalRecordsApi(client, '', [...kinds], '', true, mobile);
  const { labResults, medicalBills } = data.getPatientLumyxMedicalRecords_V3!;
  return { reports: labResults!.response!, bills: medicalBills!.response! };
}

test('a bill shows with its file, which is kept and opened; a failure is said and leaves the way open', async () => {
  const { bills } = await recordsOf('9800310971');
  const data = bills.find((one) => one?.bill_no === 'JH-20418')!;
  await open('9800310971', { data, medicalBill: true });
  screen.getByText('JH-20418');
  screen.getByRole('button', { name: /^Open .*\.pdf$/ });
  expect(screen.queryByText('DETAILED FINDINGS')).toBeNull();

  // The rejection holds for one call, so the second tap below reaches the normal mock and
  // succeeds.
  jest.mocked(saveFile).mockRejectedValueOnce(new Error('gone'));
  await press('DOWNLOAD BILLS');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  // The spinner must be gone before the second tap, since the page is still busy until then.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  // The button is quiet for a second after a tap.
  passTime();
  await press('DOWNLOAD BILLS');
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(1));
  // The name is the prefix of the category, a date and a stamp of 13 digits, as in `Bill_05 03
  // 2024_Velorahub1700000000000.pdf`.
  expect(saved()).toEqual([
    data.fileUrl,
    expect.stringMatching(/^Bill_\d\d \d\d \d{4}_Velorahub\d{13}.*\.pdf$/),
  ]);
  // `Nav src` is the `source` text of the bill category.
  await toldBy('9800310971', 'PHR Download Record', {
    'Nav src': 'Bills',
    'Patient UHID': data.uhid,
    'Patient age': expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
  });
});

test('what the user attached to a report and the laboratory’s own document come in one archive', async () => {
  const { reports } = await recordsOf('9800310972');
  const data = reports.find((one) => one?.testResultFiles?.length && one.labTestSource !== 'Hospital')!;
  // The laboratory answers, but without an address for its PDF. The attached files alone must not
  // be saved then, hence the check that `saveFile` was not called.
  const reconnect = disturb('getLabResultpdf', () => ({ data: { getLabResultpdf: { url: null } } }));
  await open('9800310972', { data, labResults: true });
  await press('DOWNLOAD TEST REPORT');
  await waitFor(() => expect(told.mock.lastCall).toContain('Report is yet not available'));
  expect(saveFile).not.toHaveBeenCalled();
  reconnect();
  passTime();
  await press('DOWNLOAD TEST REPORT');
  await waitFor(() => expect(saveFile).toHaveBeenCalled());
  // The second argument is the name. Its `.zip` ending shows that an archive was kept instead of a
  // single file.
  expect(saved()![1]).toMatch(new RegExp(String.raw`^TestReport_${data.uhid}_\d{13}\.zip$`));
});

/** An order of several tests, and what they found. */
async function orderWithReports(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await getDiagnosticsOrder(client, mobile, 20, 1);
  const { reports } = await recordsOf(mobile);
  // Reports belong to an order when their `identifier` equals its visit number. An order without a
  // visit number gets no reports.
  const orders = data.getDiagnosticOrdersListByMobile!.ordersList!.map((order) => ({
    displayId: String(order!.displayId),
    tests: reports.filter((one) => order!.visitNo && one?.identifier === order!.visitNo),
  }));
  // At least two reports are needed, so that the test can tell a joined report from a single one.
  return orders.find(({ tests }) => tests.length > 1)!;
}

test('a link shows all values of an order, or says that they could not be loaded', async () => {
  const { displayId: id, tests } = await orderWithReports('9800310973');
  // Only the query for records fails. The order is still found, so the failure is told as an error
  // and not as a missing report.
  const reconnect = disturb('getPatientLumyxMedicalRecords_V3', 'noConnection');
  await open('9800310973', { movedFrom: 'deeplink', id });
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  reconnect();
  await open('9800310973', { movedFrom: 'deeplink', id });
  await screen.findByText('DETAILED FINDINGS');
  const values = tests.flatMap((one) => one?.labTestResults ?? []);
  // Each value forms a group of its own with one "Normal Range" row, so counting these rows counts
  // the values.
  expect(screen.getAllByText('Normal Range')).toHaveLength(values.length);
});

// The first case leaves the query undisturbed. The second answers with an order of another
// patient, which is refused although it has a visit number.
test.each([
  ['unknown', undefined, 'We could not fetch your report. Please view report in my order section'],
  ['1', { patientId: 'stranger', visitNo: 'V1' }, 'This report does not belongs to this user.'],
])('a link to the order %s says why there is no report', async (id, ordersList, reason) => {
  if (ordersList)
    disturb('getDiagnosticOrderDetailsByDisplayID', () => ({
      data: { getDiagnosticOrderDetailsByDisplayID: { ordersList } },
    }));
  await open('9800310974', { movedFrom: 'deeplink', id });
  await screen.findByText(reason);
  await press('OK, GOT IT');
  // The list of orders helps only with one's own.
  await waitFor(() => expect(screen.queryAllByText('Elsewhere')).toHaveLength(ordersList ? 0 : 1));
});
