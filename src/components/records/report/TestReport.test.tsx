/*
 * Runs the report page as a member would use it: open it with a record or with an id, press its
 * buttons, then look at the screen, the alerts and the calls for files. Records are first read
 * through the same API for the given mobile number, so the tests name documents by their title and
 * not by a fixed id. File functions and alerts are replaced by mocks that record their calls. Each
 * test uses a mobile number of its own.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { failures } from '@/config/strings/failures';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { fetchToShare, openFile, saveFile, shareFile } from '@/platform/files';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { reportIn } from './model';
import { TestReport } from './TestReport';
import type { TestReportParams } from './useTestReport';
import { passTime } from '../../../../jest/passTime';

// Jest lifts this above the imports, so the page gets the mocks as well. The first two answer with
// a file object carrying the uri and name they were given, which lets the steps that follow carry
// on.
jest.mock('@/platform/files', () => ({
  saveFile: jest.fn(async (uri, name) => ({ uri, name, type: '', size: 1 })),
  fetchToShare: jest.fn(async (uri, name) => ({ uri, name, type: '', size: 1 })),
  openFile: jest.fn(async () => {}),
  shareFile: jest.fn(async () => {}),
}));
/**
 * Keeps alerts from showing and records their arguments, so that a test can look for a message in
 * the last call.
 */
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => void told.mockClear());

const open = (mobile: string, params: TestReportParams) =>
  showWidget(mobile, TestReport, [AppRoutes.InformativeContent], {}, params);
/**
 * Waits for the button to appear, so a test can press right after opening, while the page is still
 * loading.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * The non-null assertions do not check anything at run time: a number without such records ends in
 * a TypeError here, before the page is opened.
 */
async function recordsOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  // Without "as const" these would widen to string and no longer fit the parameter's type.
  const kinds = ['TEST_REPORT' as const, 'HEALTHCHECK' as const];
  const data = await getPatientLumyxMedicalRecordsApi(client, '', kinds, '', true, mobile);
  const { labResults, healthChecks } = data.getPatientLumyxMedicalRecords_V3!;
  return { tests: labResults!.response!, checks: healthChecks!.response! };
}

/** A document with two tests, by default the one that the member wrote down. */
async function documentOf(mobile: string, name = 'Camp at the office') {
  const { tests } = await recordsOf(mobile);
  // Tests of one document share its id, so the first match will do.
  return tests.find((test) => test?.documentName === name)!.documentId!;
}

test('a report shows its tests, explains a value, and is shared', async () => {
  const { tests } = await recordsOf('9805100104');
  // The list may hold nulls. Giving an empty array for each drops it: [a, null, b] becomes [a, b].
  const data = reportIn(
    tests.flatMap((test) => test ?? []),
    await documentOf('9805100104'),
  );
  await open('9805100104', { data });
  await screen.findByText('Camp at the office');
  // A button with the name of a test is the heading of its folding card, so this shows that the
  // tests are drawn in cards.
  screen.getByRole('button', { name: 'Lipid Profile' });
  screen.getByText('212 mg/dL');

  await fireEvent.press((await screen.findAllByTestId('button-lightBulb'))[0]!);
  const [route, params] = (await whereItLed())!;
  expect([route, params]).toEqual([
    AppRoutes.InformativeContent,
    expect.objectContaining({ relatedFAQ: expect.any(Array) }),
  ]);

  await press('Share the report');
  await waitFor(() => expect(shareFile).toHaveBeenCalledTimes(1));
  expect(shareFile).toHaveBeenCalledWith(expect.anything(), 'application/pdf');
  // The second argument is the file name. Only its fixed parts are spelled out, as the rest varies
  // from record to record and run to run.
  expect(jest.mocked(fetchToShare).mock.lastCall![1]).toMatch(/^TestReport_\S+_Velorahub\d{13}\S+\.pdf$/);
  await toldBy('9805100104', 'PHR Share Lab Test Report', {
    'Nav src': 'Test Reports',
  });
});

test('the history of a value leads to the report in which it stands', async () => {
  await open('9805100105', { healthrecordId: await documentOf('9805100105') });
  // Only this one query fails, and only until the returned function is called; the report itself
  // still loads.
  const reconnect = disturb('getVisualizationData', 'noConnection');
  await press('History of HbA1c');
  await waitFor(() => expect(told.mock.lastCall).toContain(failures.genericError));
  reconnect();
  passTime();
  // The same button must work again after a failure, so an error may not leave the page stuck.
  await press('History of HbA1c');
  await screen.findByText('HEALTH INSIGHTS');
  // Only what is handed to the page is explained, not what it has looked for.
  expect(screen.queryByTestId('button-lightBulb')).toBeNull();
  // This is the card below the chart, which stands for the selected value and opens its report.
  await fireEvent.press(screen.getByTestId('button-serviceName'));
  await waitFor(() => expect(screen.queryByText('HEALTH INSIGHTS')).toBeNull());
  // Of the document's two tests only the one to which the value belongs.
  screen.getByText('5.9 %');
  expect(screen.queryByText('212 mg/dL')).toBeNull();
  await screen.findAllByTestId('button-lightBulb');
});

test('a report with several files is downloaded as one', async () => {
  const healthrecordId = await documentOf('9805100106', 'Travel check');
  // Only the id is handed over, so the page has to find the record itself.
  await open('9805100106', { healthrecordId });
  await screen.findByText('Hepatitis B Screen');
  screen.getByText('Urine Routine');
  await press('DOWNLOAD TEST REPORT');
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(1));
  // Several files end in one zip, whose name lacks the middle part that the shared PDF has.
  expect(jest.mocked(saveFile).mock.lastCall![1]).toMatch(/^TestReport_\S+_\d{13}\.zip$/);
  await toldBy('9805100106', 'PHR Download Record', {
    'Nav src': 'Test Report Screen View',
  });
});

test('the only test of a document shows without a card of its own', async () => {
  const { tests } = await recordsOf('9805100109');
  const test = tests.find((one) => one?.labTestName === 'Vitamin B12')!;
  // The list holds a single test, and the document is named like a file.
  await open('9805100109', { data: { ...test, documentName: 'Scan.pdf', reports: [test] } });
  await screen.findByText('Impressions');
  // No card means no button with the test's name. The file name must not show up as a title
  // either, not even without its ending.
  expect(screen.queryByRole('button', { name: 'Vitamin B12' })).toBeNull();
  expect(screen.queryByText('Scan')).toBeNull();
});

test('the hospital’s document is fetched where none came with the report', async () => {
  const { tests } = await recordsOf('9805100107');
  const data = tests.find((test) => test?.labTestName === 'Blood Culture')!;
  await open('9805100107', { data });
  // The button can be pressed only once the document has been fetched, so this press is also the
  // check.
  await press('Open Velora_TestReport.pdf');
  await press('READ MORE of Growth');
  // This caption stands in the pop-up alone, which proves that the long result was opened.
  expect(await screen.findByText('COMMENTS:')).toBeTruthy();
});

/**
 * Chooses the current patient as the one whose records are shown, and draws the page only when
 * that patient is there. The choice is made in an effect, so the first render may still be empty.
 */
function OfProfile() {
  const { currentPatientId, phrCurrentPatient, setCurrentPHRPatientId: choose } = useAllCurrentPatients();
  useEffect(() => choose(currentPatientId), [choose, currentPatientId]);
  return phrCurrentPatient && <TestReport />;
}

test('a hospital’s document that is not there yet is told of', async () => {
  const { tests } = await recordsOf('9805100110');
  const data = tests.find((test) => test?.labTestName === 'Blood Culture')!;
  // A function in place of a named failure sets the answer itself, here an error of the server
  // with its own message.
  disturb('getIndividualTestResultPdf', () => ({ errors: [{ message: 'REPORT_NOT_AVAILABLE' }] }));
  await showWidget('9805100110', OfProfile, [], {}, { data });
  await waitFor(() => expect(told.mock.lastCall).toContain('Report is yet not available'));
  // The missing document costs only the file; the findings stay on the screen.
  screen.getByText('Impressions');
});

test('a health check is kept for the user when it is shared', async () => {
  // Earlier tests have called both mocks, and the counts below must start from zero.
  jest.mocked(openFile).mockClear();
  jest.mocked(shareFile).mockClear();
  const [data] = (await recordsOf('9805100108')).checks;
  await open('9805100108', { data: data! });
  await screen.findByText('Annual Health Check');
  await press('Share the report');
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(1));
  // Checked after openFile was seen, so the press has already run its course and a share would
  // have shown.
  expect(shareFile).not.toHaveBeenCalled();
});
