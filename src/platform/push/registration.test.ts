/*
 * Plays a missing and a working network through the mocked unregister call, and counts the calls
 * to see whether a registration is still marked as left.
 */
import { unregisterForNotificationsAsync } from 'expo-notifications';
import { beginRegistration, endLeftRegistration, endRegistration } from './registration';

const unregister = jest.mocked(unregisterForNotificationsAsync);

test('a registration that could not end without a network ends later, but not under the next user', async () => {
  unregister.mockRejectedValue(new Error('SERVICE_NOT_AVAILABLE'));
  await endRegistration();
  await endLeftRegistration();
  // One call from each function: the second try fails too and keeps the mark.
  expect(unregister).toHaveBeenCalledTimes(2);
  unregister.mockResolvedValue();
  await endLeftRegistration();
  await endLeftRegistration();
  // Success removed the mark, so the last call did nothing: 2 + 1 = 3.
  expect(unregister).toHaveBeenCalledTimes(3);

  unregister.mockRejectedValue(new Error('SERVICE_NOT_AVAILABLE'));
  await endRegistration();
  await beginRegistration();
  // beginRegistration has itself tried once; only calls after it count here.
  unregister.mockClear();
  await endLeftRegistration();
  expect(unregister).not.toHaveBeenCalled();
});
