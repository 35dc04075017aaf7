/*
 * Plays three user journeys through the rendered test report screen: opening and downloading a
 * bill, deleting first one value and then a whole document, and following a link. Each test signs
 * in or opens by its own mobile number, so a deletion in one does not change the records another
 * reads. Files and alerts are mocked, and the tests press the buttons of an alert by calling its
 * handlers. The menu helpers act on the last card in sight, so the chosen sorting decides which
 * record is hit.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, type FlatListProps } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { saveFile } from '@/platform/files';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { TestReportScreen } from './TestReportScreen';
import type { TestReportListParams } from './useTestReports';

jest.mock('@/platform/files', () => ({
  saveFile: jest.fn(async (uri, name) => ({ uri, name, type: '', size: 1 })),
  openFile: jest.fn(async () => {}),
}));
// The list draws only what is in sight.
jest.mock('@shopify/flash-list', () => {
  // Jest lifts the mock above the imports, so the factory has to fetch what it needs by itself.
  const { FlatList } = jest.requireActual<typeof import('react-native')>('react-native');
  // With 500 rows drawn at once, the queries also find cards that would start below the visible
  // part.
  return { FlashList: (props: FlatListProps<unknown>) => <FlatList {...props} initialNumToRender={500} /> };
});
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// Clearing forgets the calls but keeps the silent implementation, so alerts are counted afresh in
// each test.
beforeEach(() => void told.mockClear());

const routes = [
  AppRoutes.SelfReportDetailsScreen,
  AppRoutes.TestReportViewScreen,
  AppRoutes.AddRecord,
  AppRoutes.AddMultiTestRecord,
];
const open = (mobile: string, params?: TestReportListParams) =>
  showWidget(mobile, TestReportScreen, routes, {}, params);

/**
 * Reads the tests of one document through the API instead of the screen, so that the assertions
 * compare what is on record. Null entries drop out in the same step.
 */
async function testsOf(mobile: string, document: string) {
  const { client } = await signInForTests(mobile);
  const data = await getPatientLumyxMedicalRecordsApi(client, '', ['TEST_REPORT'], '', true, mobile);
  const tests = data.getPatientLumyxMedicalRecords_V3!.labResults!.response!;
  return tests.flatMap((test) => (test?.documentName === document ? [test] : []));
}

async function sortBy(name: string) {
  await fireEvent.press(screen.getByLabelText('Sort by'));
  await fireEvent.press(await screen.findByRole('menuitem', { name }));
}
async function chooseFromMenu(option: string) {
  // The last menu belongs to the last card. With a single menu on the screen this would be the one
  // that sorts.
  await fireEvent.press(screen.getAllByTestId('skuReminderList').at(-1)!);
  await fireEvent.press(await screen.findByRole('menuitem', { name: option }));
}
async function confirmDeletion() {
  await screen.findByText('Are you sure you want to delete the selected test results?');
  await fireEvent.press(screen.getByTestId('button-OK'));
}

test('a test of a bill opens, and the bill is downloaded', async () => {
  await open('9805100301');
  await screen.findByText('Past 7 days');
  await fireEvent.press(screen.getAllByText('Complete Blood Count (CBC)')[0]!);
  const [route, params] = (await whereItLed())!;
  expect(route).toBe(AppRoutes.TestReportViewScreen);
  expect(params).toMatchObject({ data: { labTestSource: 'Hospital' }, testReport: expect.any(Array) });
  const event = await toldBy('9805100301', 'PHR No Of Users Seen Records');
  expect(event).toMatchObject({
    labTestName: 'Complete Blood Count (CBC)',
    labTestResults: expect.any(Array),
  });
  // The results go into the event, but no web address may come along with them.
  expect(JSON.stringify(event)).not.toContain('http');

  await fireEvent.press(screen.getAllByText('DOWNLOAD')[0]!);
  // The skipped argument is the message. The first button is OK, whose handler starts the
  // download.
  const [title, , buttons] = told.mock.lastCall!;
  expect(title).toBe('This option will download all reports in this bill.');
  await act(async () => buttons![0]!.onPress!());
  await waitFor(() => expect(saveFile).toHaveBeenCalledTimes(1));

  // The hospital has its report, though it did not come with the record.
  await fireEvent.press(screen.getByRole('button', { name: 'DOWNLOAD Bill No: JH-20418' }));
  await act(async () => told.mock.lastCall![2]![0]!.onPress!());
  await waitFor(() => expect(saveFile).toHaveBeenCalledTimes(2));
  // The dot in the uhid has become an underscore, and the 13 digits are the milliseconds of
  // Date.now(). The ending is .pdf because one file was found, not several, and it has no file
  // name to take an ending from.
  expect(jest.mocked(saveFile).mock.lastCall![1]).toMatch(/^TestReport_VLR1_\d+_\d{13}\.pdf$/);
});

test('a value is taken out of a report, and then the report itself', async () => {
  const mobile = '9805100302';
  const before = await testsOf(mobile, 'Camp at the office');
  await open(mobile);
  await screen.findByText('Past 7 days');
  await sortBy('Parameter Name');
  await screen.findByRole('heading', { name: 'HDL Cholesterol' });
  // The first one sorts.
  const menus = () => screen.getAllByTestId('skuReminderList').length - 1;
  expect(menus()).toBe(3);
  await chooseFromMenu('Delete Test Report');
  await confirmDeletion();
  await waitFor(() => expect(menus()).toBe(2));
  // Parameter sections stand in alphabetical order, so the last menu pressed above was that of
  // this value.
  const gone = 'Total Cholesterol';
  const after = await testsOf(mobile, 'Camp at the office');
  // Everything but the removed value must survive, since the whole document is sent again to
  // delete one value.
  expect(after).toEqual(
    before.map((one) => ({
      ...one,
      labTestResults: one.labTestResults!.filter(({ parameterName }) => parameterName !== gone),
    })),
  );

  await sortBy('Source');
  await screen.findByText('Camp at the office');
  // Until agree() is called, the deletion is answered with status false: one alert must appear and
  // the card must stay.
  const agree = disturb('deletePatientLabTestRecord_V1', () => ({
    data: { deletePatientLabTestRecord_V1: { status: false } },
  }));
  await chooseFromMenu('Delete Test Report');
  await confirmDeletion();
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  // getByText throws when nothing matches, so this line is an assertion without expect.
  screen.getByText('Camp at the office');
  agree();
  await chooseFromMenu('Delete Test Report');
  await confirmDeletion();
  await waitFor(() => expect(screen.queryByText('Camp at the office')).toBeNull());
  expect(await testsOf(mobile, 'Camp at the office')).toEqual([]);
});

test('a link opens its report once', async () => {
  const { documentId } = (await testsOf('9805100303', 'Camp at the office'))[0]!;
  await open('9805100303', { source: 'deeplink', allProfileClick: true, documentId });
  const [route, params] = (await whereItLed())!;
  expect(route).toBe(AppRoutes.SelfReportDetailsScreen);
  expect(params).toMatchObject({
    data: { reports: [{ labTestName: 'HbA1c' }, { labTestName: 'Lipid Profile' }] },
  });
  await sortBy('Source');
  await screen.findByRole('heading', { name: 'Self upload' });
  expect(screen.queryByText('Elsewhere')).toBeNull();

  await chooseFromMenu('Edit Details');
  // The document holds several tests, so editing leads to the form for many tests, not to
  // AddRecord.
  expect((await whereItLed())![0]).toBe(AppRoutes.AddMultiTestRecord);
});
