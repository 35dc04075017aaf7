import { onConnectionChanged } from '.';

let report: (isConnected: boolean) => void;

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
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
