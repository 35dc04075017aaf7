/*
 * Takes `startUpdates` through a start and two resumes with a mocked update library, to show that
 * the id of the installed update decides whether a download follows.
 */
import { checkForUpdateAsync, fetchUpdateAsync } from 'expo-updates';
import { AppState } from 'react-native';
import { startUpdates } from '.';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  setExtraParamAsync: jest.fn(async () => {}),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: true })),
}));

test('an installed update is not fetched again on the next resume, but a newer one is', async () => {
  const found = (id: string) =>
    jest.mocked(checkForUpdateAsync).mockResolvedValueOnce({ isAvailable: true, manifest: { id } } as never);
  const resumes = jest.spyOn(AppState, 'addEventListener');
  const statuses: string[] = [];
  // Lets the chain of settled promises in `sync` run out, up to the reset of `isBusy`; a resume
  // before that would be ignored.
  const settled = () => new Promise((resolve) => setImmediate(resolve));
  const resume = async () => {
    // Calls the listener that `startUpdates` registered, as if the application had come to the
    // foreground.
    resumes.mock.calls[0]![1]('active');
    await settled();
  };

  found('first');
  startUpdates({
    deploymentKey: '',
    onStatus: (status) => statuses.push(status),
    onProgress: () => {},
  });
  await settled();
  expect(statuses.at(-1)).toBe('UPDATE_INSTALLED');

  found('first');
  await resume();
  expect(statuses.at(-1)).toBe('UPDATE_INSTALLED');
  expect(fetchUpdateAsync).toHaveBeenCalledTimes(1);

  found('second');
  await resume();
  expect(fetchUpdateAsync).toHaveBeenCalledTimes(2);
});
