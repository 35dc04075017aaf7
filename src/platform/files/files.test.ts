import { requireOptionalNativeModule } from 'expo';
import { openFile, saveFile } from '.';
import { FileRefused } from './types';

jest.mock('expo', () => {
  // Made once per mocked module, so the test and the code under test share the same three
  // functions.
  const downloads = { fetch: jest.fn(), keep: jest.fn(), open: jest.fn() };
  const actual = jest.requireActual<typeof import('expo')>('expo');
  const find = (name: string) =>
    name === 'Downloads' ? downloads : actual.requireOptionalNativeModule<object>(name);
  return { ...actual, requireOptionalNativeModule: find };
});
const downloads = jest.mocked(
  requireOptionalNativeModule<{ fetch: (...given: unknown[]) => Promise<string>; open: () => void }>(
    'Downloads',
  )!,
);

test('a download of Android goes to the folder of all applications, and opens by its type', async () => {
  downloads.fetch.mockResolvedValue('content://downloads/7');
  const headers = { Authorization: 'Bearer made-up' };
  const file = await saveFile('https://files.test/a', 'Report.pdf', headers);
  expect(downloads.fetch).toHaveBeenCalledWith('https://files.test/a', 'Report.pdf', headers);
  await openFile({ ...file, type: 'application/pdf' });
  expect(downloads.open).toHaveBeenCalledWith('content://downloads/7', 'application/pdf');
});

// Only a status of exactly three digits becomes a `FileRefused`. In 1006 the digits 100 are
// followed by another, so the pattern fails and the original error passes through.
test.each([
  ['a refusal', 'The response has status 404', 404],
  ['a full phone', 'The response has status 1006', undefined],
])('%s is no file', async (_name, message, status) => {
  downloads.fetch.mockRejectedValue(new Error(message));
  const failure = await saveFile('https://files.test/a', 'Report.pdf').catch((error: unknown) => error);
  expect(failure instanceof FileRefused ? failure.status : undefined).toBe(status);
  expect(failure).toBeInstanceOf(Error);
});
