/*
 * Checks, against a mocked `expo-sharing`, that a shared file is offered to every new listener
 * until a sign-out clears it.
 */
import { waitFor } from '@testing-library/react-native';
import { forgetUser } from '@/common/session';
import { onFilesShared, type SharedFile } from '.';

const scan = { contentUri: 'content://scan', originalName: 'scan.pdf', mimeType: 'application/pdf' };
const mockWaiting = [scan];
jest.mock('expo-sharing', () => ({
  getSharedPayloads: () => mockWaiting,
  getResolvedSharedPayloadsAsync: async () => mockWaiting,
  // Empties the list in place, because the two getters above hand out this same array.
  clearSharedPayloads: () => void mockWaiting.splice(0),
}));

test('a shared file waits for its user, and is not offered to the next', async () => {
  const offered: (string | undefined)[] = [];
  const hear = (files: SharedFile[]) => void offered.push(...files.map(({ fileName }) => fileName));
  // Unsubscribes at once: the look that began with the call still ends, and later changes of the
  // application's state add nothing to `offered`.
  onFilesShared(hear)();
  await waitFor(() => expect(offered).toEqual(['scan.pdf']));
  onFilesShared(hear)();
  await waitFor(() => expect(offered).toEqual(['scan.pdf', 'scan.pdf']));

  await forgetUser();
  mockWaiting.push({ ...scan, originalName: 'report.pdf' });
  onFilesShared(hear)();
  await waitFor(() => expect(offered.slice(2)).toEqual(['report.pdf']));
});
