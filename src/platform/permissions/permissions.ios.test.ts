/*
 * Checks that a refusal which iOS will not ask about again reaches pages as 'denied', and not as
 * the 'restricted' that the type also allows.
 */
import { requestForegroundPermissionsAsync } from 'expo-location';
import { requestPermission } from '.';

jest.mock('expo-location', () => ({ requestForegroundPermissionsAsync: jest.fn() }));

test('an iPhone that may not be located says so as pages expect it', async () => {
  const refusal = { granted: false, canAskAgain: false, status: 'denied', expires: 'never' };
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue(refusal as never);
  expect(await requestPermission('location')).toBe('denied');
});
