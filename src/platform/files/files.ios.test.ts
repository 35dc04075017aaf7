/*
 * Follows a file from `saveFile` to `openFile` on an iPhone, with the native preview and the
 * download replaced. The address under which it was saved must reach the preview.
 */
import { requireOptionalNativeModule } from 'expo';
import { File, type Directory } from 'expo-file-system';
import { openFile, saveFile } from '.';

jest.mock('expo', () => {
  const preview = { open: jest.fn(async () => {}) };
  const actual = jest.requireActual<typeof import('expo')>('expo');
  // Other native modules are still looked up for real, since the imported code may need them.
  const find = (name: string) =>
    name === 'DocumentPreview' ? preview : actual.requireOptionalNativeModule<object>(name);
  return { ...actual, requireOptionalNativeModule: find };
});

test('a download of an iPhone goes to the folder of documents, and opens in the preview', async () => {
  // Hands back the target it was given, so the address checked below comes from `fetchForUser`.
  const download = jest
    .spyOn(File, 'downloadFileAsync')
    .mockImplementation(async (_address, target) => target as File);
  const file = await saveFile('https://files.test/a', 'Report.pdf');
  expect((download.mock.lastCall![1] as Directory).uri).toBe('file:///documents/Report.pdf');
  await openFile(file);
  expect(requireOptionalNativeModule<{ open: () => void }>('DocumentPreview')!.open).toHaveBeenCalledWith(
    'file:///documents/Report.pdf',
  );
});
