/*
 * Runs checkSoftHardUpgrade against mocked remote values and compares the days handed to the
 * store: flattening the calls makes one call with 3 read [3] and no call read [].
 */
import { InAppUpdate } from '@/platform/inAppUpdate';
import { fetchAndActivate, remoteValue } from '@/platform/remoteSettings';
import { checkSoftHardUpgrade } from './updateCheck';

jest.mock('@/platform/remoteSettings', () => ({ fetchAndActivate: jest.fn(), remoteValue: jest.fn() }));

test.each<[string, Record<string, number | boolean | string>, asked: number[]]>([
  ['off', { ACTIVATE_SOFT_HARD_UPGRADE: false, SOFT_HARD_UPGRADE_STALE_DAYS: 3 }, []],
  ['on', { ACTIVATE_SOFT_HARD_UPGRADE: true, SOFT_HARD_UPGRADE_STALE_DAYS: '3' }, [3]],
  ['on without days', { ACTIVATE_SOFT_HARD_UPGRADE: true }, [0]],
])('the update of the store, %s', async (_name, values, asked) => {
  const check = jest.spyOn(InAppUpdate, 'checkUpdate').mockReset();
  jest.mocked(remoteValue).mockImplementation((name) => values[name]);
  await checkSoftHardUpgrade();
  expect(check.mock.calls.flat()).toEqual(asked);

  // The rejected fetch ends the second check before the switch is read, so the call count stays at
  // that of the first.
  jest.mocked(fetchAndActivate).mockRejectedValueOnce(new Error('offline'));
  await checkSoftHardUpgrade();
  expect(check).toHaveBeenCalledTimes(asked.length);
});
