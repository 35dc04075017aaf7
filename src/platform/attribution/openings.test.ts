/*
 * Starts attribution twice with a mocked store referrer and a mocked opening address, and collects
 * what the listeners hear, to show that the install's data is told with the first start only.
 */
import { waitFor } from '@testing-library/react-native';
import { getInstallReferrerAsync } from 'expo-application';
import { Linking } from 'react-native';
import { settings } from '@/config/settings';
import * as openings from './openings';

// Replaces the referrer alone, as openings also takes applicationId from this module.
jest.mock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  getInstallReferrerAsync: jest.fn(),
}));

const options = { developerKey: '', applicationId: '', isDebug: true };
const address = `${settings.hosts.attributionLinks}/x?deep_link_value=vudovuderovozi%3A%2F%2Fdoctors&a=1`;

test('an install is a first launch once, and opening links are told with what they carry', async () => {
  jest.mocked(getInstallReferrerAsync).mockResolvedValue('af_sub1=AGNT1234&deep_link_value=a%2Fb');
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(address);
  const installs: unknown[] = [];
  const links: unknown[] = [];
  // Subscribed before the start, since the bus keeps nothing for later listeners.
  const release = openings.onInstallConversion((data) => installs.push(data));
  openings.onDeepLink((link) => links.push(link));

  openings.startAttribution(options);
  const install = { af_sub1: 'AGNT1234', deep_link_value: 'a/b', is_first_launch: true };
  await waitFor(() => expect(installs).toEqual([install]));
  await waitFor(() => expect(links).toHaveLength(2));
  // The install and the opening address are read independently, so their order is left open.
  expect(links).toEqual(
    expect.arrayContaining([
      { isDeferred: true, status: 'success', data: install },
      {
        isDeferred: false,
        status: 'success',
        data: { deep_link_value: 'vudovuderovozi://doctors', a: '1' },
      },
    ]),
  );

  // The first start has stored its mark among the secrets, so this one does not read the referrer
  // again.
  openings.startAttribution(options);
  await waitFor(() => expect(installs).toEqual([install, { is_first_launch: false }]));
  release();
});
