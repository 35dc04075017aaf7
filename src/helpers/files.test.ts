/*
 * Checks downloading, sharing and naming of documents with the device layer mocked, so no real
 * file is touched. Downloads and shares go on after the call has returned, so the tests wait for
 * the last mocked step before they check the rest. The pure helpers for sizes, links and names are
 * compared in one table at the end.
 */
import { waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alerts';
import { crashReporting } from '@/platform/crashReporting';
import * as device from '@/platform/files';
import { requestPermission } from '@/platform/permissions';
import * as files from './files';

jest.mock('@/platform/files');
jest.mock('@/platform/permissions');
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));

const { fetchToShare, saveFile, openFile, readBase64, shareFile } = jest.mocked(device);
const ask = jest.mocked(requestPermission);
const log = jest.spyOn(crashReporting, 'log').mockResolvedValue();
/**
 * Keeps the first argument of each log call, which is enough to tell which step failed.
 */
const recorded = () => log.mock.calls.map(([line]) => line);

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing mocks forgets calls but not implementations, so the permission and the saved file are
  // set anew here; otherwise a refusal or failure set by one test would reach the next.
  ask.mockResolvedValue('authorized');
  saveFile.mockImplementation(async (_address, name) => ({ uri: 'file:///x', name, type: '', size: 1 }));
});

/**
 * Holds a space, which must be encoded, and %2B, which must stay as it is. encodeURI makes %252B
 * of the latter, and the replacement that follows turns it back into %2B.
 */
const address = 'https://files.test/a b.pdf?sig=x%2By';

// Separators are stripped before runs of dots, so dots that a slash kept apart are caught too:
// "../../9" becomes "....9" and then "9". When nothing is left, as with "../..", the generated
// name is used. Its suffix for an order that is not complete is a random number from 0 to 299.
test.each<[string, Parameters<typeof files.downloadDiagnosticReport>[0], RegExp]>([
  [
    'a complete report',
    { address, orderStatus: 'ORDER_COMPLETED', orderDisplayId: 123, isReport: true },
    /^Velorahub_123_labreport_complete_\d{13}\.pdf$/,
  ],
  ['an invoice', { address, orderDisplayId: '../../9' }, /^Velorahub_9_labinvoice_[12]?\d{1,2}_\d{13}\.pdf$/],
  ['a given name', { address, fileName: 'report.final.pdf' }, /^report\.final\.pdf$/],
  ['a name that leads elsewhere', { address, fileName: './.\\%2e/etc/my.pdf' }, /^2eetcmy\.pdf$/],
  ['a name that no phone takes', { address, fileName: 'Report #2: "sugar"?.pdf' }, /^Report 2 sugar\.pdf$/],
  ['a name of nothing else', { address, fileName: '../..' }, /^Velorahub__labinvoice_/],
])('%s is downloaded and opened', async (_name, report, name) => {
  const setLoading = jest.fn();
  await files.downloadDiagnosticReport({ ...report, setLoading });
  // The download promise resolves once the transfer has begun, so opening has to be waited for
  // separately.
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(1));
  expect(saveFile).toHaveBeenCalledWith(
    'https://files.test/a%20b.pdf?sig=x%2By',
    expect.stringMatching(name),
  );
  // The mocked save returns an empty type; the one passed on is derived from the file name.
  expect(openFile.mock.calls[0]![0].type).toBe('application/pdf');
  expect(setLoading.mock.calls).toEqual([[true], [false]]);
});

test('a download that fails is told and recorded', async () => {
  saveFile.mockRejectedValue(new Error('404'));
  const setLoading = jest.fn();
  await files.downloadDiagnosticReport({ address, setLoading });
  // The transfer fails after the call has resolved, so the error appears in the log and the alert,
  // not as a rejection.
  await waitFor(() => expect(recorded()).toEqual(['TestOrderDetails_ViewReport']));
  expect(showAlert).toHaveBeenCalledWith(
    'Uh oh.. :(',
    'Oops! seems like we are having an issue. Please try again.',
  );
  expect(setLoading).toHaveBeenLastCalledWith(false);
});

test('an address that cannot be one ends the download before it begins', async () => {
  const setLoading = jest.fn();
  // A lone surrogate makes encodeURI throw a URIError. That happens before the transfer starts, so
  // the caller gets a rejection and the loading state is still taken back.
  await expect(files.downloadDiagnosticReport({ address: '\uD800', setLoading })).rejects.toThrow(
    'Something went wrong',
  );
  expect(setLoading).toHaveBeenLastCalledWith(false);
});

test.each([
  ['denied', 0],
  ['restricted', 1],
] as const)('without storage (%s) nothing is downloaded', async (status, alerts) => {
  ask.mockResolvedValue(status);
  const setLoading = jest.fn();
  await files.downloadDiagnosticReport({ address, setLoading });
  // Counted before shareDocument runs, because that call takes the same permission path again and
  // could add an alert of its own.
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(alerts));
  // The identifier comes back even when nothing is shared.
  expect(await files.shareDocument(address, undefined, 7)).toBe(7);
  expect(saveFile).not.toHaveBeenCalled();
  expect(fetchToShare).not.toHaveBeenCalled();
  expect(setLoading).toHaveBeenLastCalledWith(false);
});

test('a document is shared under its name', async () => {
  // The identifier is returned untouched, while the file name made from it loses the slash: "a/7"
  // gives "a7".
  expect(files.downloadDocument(' https://files.test/a.pdf\n', undefined, 'a/7', true)).toBe('a/7');
  await waitFor(() => expect(shareFile).toHaveBeenCalledTimes(1));
  expect(fetchToShare).toHaveBeenCalledWith('https://files.test/a.pdf', 'Velorahub_a7_labreport.pdf');
});

test('a file that cannot be read is empty', async () => {
  readBase64.mockRejectedValue(new Error('gone'));
  expect(await files.fileToBase64('file:///a')).toBe('');
});

// The results are worked out while the table is built, before any test runs. 1536 bytes are 1.5 KB
// and round to 2, 0 skips the logarithm, and the upload limit itself is already too large.
test.each<[unknown, unknown]>([
  [
    [0, 1, 1023, 1536, 1_048_576].map(files.formatBytes),
    ['0 Bytes', '1 Bytes', '1023 Bytes', '2 KB', '1 MB'],
  ],
  [[5_242_879, 5_242_880].map(files.checkSizeIfUploadable), [true, false]],
  [
    [' https://a.test/x.PNG?w=1', 'a.mp4', 'https://www.youtube.com/watch?v=1', 'a.pdf', '', undefined].map(
      files.getFileTypeFromUrl,
    ),
    ['image', 'video', 'youtubeVideo', null, null, null],
  ],
  [['report.final.pdf', 'report'].map((name) => files.docName({ name })), ['report.final', '']],
  [['image/jpeg', ''].map((type) => files.docType({ type })), ['JPEG', undefined]],
])('%j', (result, expected) => expect(result).toEqual(expected));

test('an invoice is named after the minute', () => {
  // Months count from 0, so 2 is March. The date is built in local time, as the name is formatted
  // in local time.
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 7, 8) });
  expect(files.getConsultInvoiceDownloadPath()).toBe('Velora_Consult_InvoiceMar_5_2026_07_08.pdf');
  jest.useRealTimers();
});
