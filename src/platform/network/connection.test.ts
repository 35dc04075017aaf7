/*
 * Checks which reports of the phone reach the listeners and how `isOnline` reads a state. The mock
 * hands over `report` only when a listener is registered, so a test has to subscribe before it
 * reports.
 */
import { isOnline, onConnectionChanged } from '.';

let mockState = { isConnected: true, isInternetReachable: true };
let report: (isConnected: boolean, isInternetReachable?: boolean) => void;

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => mockState,
  addNetworkStateListener: (listener: (state: object) => void) => {
    report = (isConnected, isInternetReachable = isConnected) =>
      listener({ isConnected, isInternetReachable });
    return { remove: () => {} };
  },
}));

test('what the phone reports without a change is not told', async () => {
  const told: boolean[] = [];
  const stop = onConnectionChanged((isConnected) => told.push(isConnected));
  // The first report is only the starting point, since nothing is known before it. Of true, true,
  // false, false, true just the third and the fifth differ from the one before, which gives
  // [false, true].
  for (const isConnected of [true, true, false, false, true]) report(isConnected);
  expect(told).toEqual([false, true]);
  // From mobile data to a Wi-Fi that lets through to the back end alone, also through a lift.
  report(true, false);
  report(false);
  report(true, false);
  expect(told).toEqual([false, true, true, false, true]);
  stop();
  report(false);
  expect(told).toHaveLength(5);
});

test.each([
  ['a Wi-Fi that lets through to the back end alone', true, false, true],
  ['no network', false, false, false],
])('%s', async (_name, isConnected, isInternetReachable, expected) => {
  mockState = { isConnected, isInternetReachable };
  expect(await isOnline()).toBe(expected);
});
