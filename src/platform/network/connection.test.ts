import { isOnline, onConnectionChanged } from '.';

let mockState = { isConnected: true, isInternetReachable: true };
let report: (isConnected: boolean) => void;

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => mockState,
  addNetworkStateListener: (listener: (state: object) => void) => {
    report = (isConnected) => listener({ isConnected });
    return { remove: () => {} };
  },
}));

test('what the phone reports without a change is not told', async () => {
  const told: boolean[] = [];
  const stop = onConnectionChanged((isConnected) => told.push(isConnected));
  for (const isConnected of [true, true, false, false, true]) report(isConnected);
  expect(told).toEqual([false, true]);
  stop();
  report(false);
  expect(told).toEqual([false, true]);
});

test.each([
  ['a Wi-Fi that lets through to the back end alone', true, false, true],
  ['no network', false, false, false],
])('%s', async (_name, isConnected, isInternetReachable, expected) => {
  mockState = { isConnected, isInternetReachable };
  expect(await isOnline()).toBe(expected);
});
