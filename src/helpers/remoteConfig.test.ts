/*
 * Checks how remote settings are named for each environment, what an unreadable setting gives, and
 * how a user's segment leads to a layout. The platform's remote settings are mocked, so each test
 * decides what a fetch or a read returns.
 */
import { waitFor } from '@testing-library/react-native';
import type { RemoteConfigKey } from '@/config/remoteConfigKeys';
import { firebaseAnalytics } from '@/platform/analytics';
import { crashReporting } from '@/platform/crashReporting';
import { fetchAndActivate, remoteValue } from '@/platform/remoteSettings';
import * as config from './remoteConfig';

jest.mock('@/platform/remoteSettings', () => ({ fetchAndActivate: jest.fn(), remoteValue: jest.fn() }));

const names = {
  everywhere: { PROD: 'p' },
  each: { PROD: 'p', QA: 'q', DEV: 'd' },
  notInQA: { PROD: 'p', DEV: 'd' },
  notInDEV: { PROD: 'p', QA: 'q' },
};

// The letters follow the order of `names`. QA4 and VAPT take the QA name and fall back to PROD.
// QA7 and DEVReplica take the DEV name, then QA, then PROD: `notInDEV` gives "q" and `everywhere`
// gives "p".
test.each([
  ['PROD', ['p', 'p', 'p', 'p']],
  ['QA4', ['p', 'q', 'p', 'q']],
  ['VAPT', ['p', 'q', 'p', 'q']],
  ['QA7', ['p', 'd', 'd', 'q']],
  ['DEVReplica', ['p', 'd', 'd', 'q']],
])('the names of the settings in %s', (environment, expected) => {
  const keys = Object.keys(names) as (keyof typeof names)[];
  expect(keys.map((key) => config.getKeyBasedOnEnv(environment, names, key))).toEqual(expected);
});

test('a setting that cannot be read is recorded and gives nothing', async () => {
  const log = jest.spyOn(crashReporting, 'log').mockResolvedValue();
  expect(config.getRemoteConfigValue('no such key' as RemoteConfigKey, config.remote.text)).toBeUndefined();
  // The value is returned at once, while the log entry may arrive later, so the test waits for it.
  await waitFor(() => expect(log.mock.calls).toEqual([['getRemoteConfigValue error:']]));
});

test('the segment of the user decides the layout of the consultation home', async () => {
  const tell = jest.spyOn(firebaseAnalytics, 'setUserProperty').mockResolvedValue();
  jest.mocked(remoteValue).mockReturnValue('layout-2');
  expect(await config.setConsultUserPropertyInFirebase('regular')).toBe('layout-2');
  expect(tell).toHaveBeenCalledWith('consult_segment_name', 'regular');
  // Unlike an unreadable setting, a failed fetch reaches the caller, who must handle the
  // rejection.
  jest.mocked(fetchAndActivate).mockRejectedValueOnce(new Error('offline'));
  await expect(config.setConsultUserPropertyInFirebase('regular')).rejects.toThrow('offline');
});
