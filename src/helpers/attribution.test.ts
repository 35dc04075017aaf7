/*
 * Plays the attribution service by publishing installs and links on the bus, then checks which
 * page opens, which sources are reported and what is kept in storage. `start` registers the
 * listeners, so it has to run before anything is told. The later tests fill the storage themselves
 * and follow a parked link as after the sign-in. The listeners and the storage outlive a test, so
 * both are cleared around each one.
 */
import { waitFor } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { cleverTap } from '@/platform/analytics';
import { publish } from '@/platform/bus';
import type { DeepLink, LinkData } from '@/platform/attribution/openings';
import { storage } from '@/platform/storage';
import { APPStateActive, InitiateAppsFlyer } from './attribution';
import { deferredDeepLinkRedirectionData } from './parkedLinks';
import { ports } from './ports';
import { checkSoftHardUpgrade } from './updateCheck';
import { keysOnDevice } from '../../jest/keysOnDevice';

jest.mock('./updateCheck', () => ({ checkSoftHardUpgrade: jest.fn() }));
// Only the tests say what the service tells.
jest.mock('@/platform/attribution/openings', () => ({
  ...jest.requireActual('@/platform/attribution/openings'),
  startAttribution: jest.fn(),
}));

const pushTheView = jest.fn();
/** Reads the word after the last slash as the route. */
const handleOpenURL = (link: string) =>
  link.endsWith('/nowhere') ? undefined : { routeName: link.split('?')[0]!.split('/').at(-1)! };
const event = jest.spyOn(cleverTap, 'event').mockResolvedValue();
/**
 * The second argument of each CleverTap call, in the order of sending.
 */
const sources = () => event.mock.calls.map(([, attributes]) => attributes);

const tellInstall = (data: LinkData) => publish('attribution:install', data);
const tellLink = (data: LinkData, isDeferred = false) =>
  publish('attribution:deepLink', { isDeferred, status: 'success', data } satisfies DeepLink);

const openRoute = jest.fn();
const onNoLink = jest.fn();
const onCarePersona = jest.fn();
/**
 * The promise resolves only once an install is told, so tests that tell none must not await it.
 */
const start = (openedWith?: string) => InitiateAppsFlyer({ openRoute, openedWith, onNoLink, onCarePersona });

beforeEach(async () => {
  // Whoever still waits for the install has heard of it then.
  tellInstall({});
  // Comes after the install above, so that calls set off by it do not count in the test. The
  // implementations of the mocks stay.
  jest.clearAllMocks();
  ports.linkRouter = { handleOpenURL, pushTheView };
  await storage.removeMany(await storage.allKeys());
});
afterEach(() => {
  // Releases the listeners of the last `start`; otherwise they would answer what the next test
  // publishes.
  APPStateActive();
  jest.useRealTimers();
});

const kept = async (...keys: string[]) => {
  const values = await storage.getMany(keys);
  return Object.fromEntries(keys.map((key, index) => [key, values[index]]));
};
const link = (word: string) => `https://app.test/${word}`;
const parked = (routeName: string) => JSON.stringify({ routeName });

// Each case gives the install data, the expected agent code and the expected storage, where null
// means that the key is absent. 'true', 1 and true all count as a first launch. With false, the
// code is empty and nothing is kept, although the data names an agent. For a friend,
// `JSON.stringify` leaves out the undefined fields, so two remain.
test.each<[string, LinkData, code: string, stored: Record<string, string | null>]>([
  [
    'through an agent',
    { is_first_launch: 'true', af_sub1: 'AGNT1234', af_dp: 'doctors' },
    'AGNT1234',
    { deeplinkReferalCode: 'AGNT1234', deeplink: 'doctors', deferred_deep_link_value: null },
  ],
  [
    'long ago',
    { is_first_launch: false, af_sub1: 'AGNT1234', uhid: 'U1', deep_link_value: link('Doctor') },
    '',
    { deeplinkReferalCode: null, uhid: null, deferred_deep_link_value: null },
  ],
  [
    'for a test report',
    {
      is_first_launch: 1,
      campaign: 'digitizedTestReportLink',
      documentId: 'D1',
      patientId: 'P1',
      mobileNumber: '98',
      deep_link_value: link('phrtestreport'),
    },
    '',
    {
      documentId: 'D1',
      patientId: 'P1',
      mobileNumber: '98',
      allProfile: 'true',
      deferred_deep_link_value: parked('phrtestreport'),
    },
  ],
  [
    'for a health record that leads nowhere',
    { is_first_launch: true, uhid: 'U1', documentId: 'D1', deep_link_value: link('nowhere') },
    '',
    { uhid: 'U1', documentId: 'D1', mobileNumber: null, deferred_deep_link_value: null },
  ],
  [
    'through a friend',
    { is_first_launch: true, linkToUse: 'ForReferrarInstall', referrerId: 'R1', campaignId: 'C1' },
    '',
    { app_referral_data: '{"af_referrer_customer_id":"R1","campaign":"C1"}' },
  ],
])('an install %s', async (_name, data, agentReferralCode, stored) => {
  await storage.set('mobileNumber', 'of an earlier link');
  // Only cases that name the number start with the old one: the test report must replace it with
  // '98', and the health record, which brings none, must clear it.
  if (!('mobileNumber' in stored)) await storage.remove('mobileNumber');
  // Held without awaiting, because the install that resolves it is told on the next line.
  const install = start();
  tellInstall(data);
  expect(await install).toEqual({ agentReferralCode });
  // The writes to storage are not awaited by the code that starts them, so the check repeats until
  // they are done.
  await waitFor(async () => expect(await kept(...Object.keys(stored))).toEqual(stored));
});

test('a care persona is told at once and kept for the sign-in', async () => {
  void start();
  tellLink({ carePersonaId: 'C1', mobileNumber: '98', deep_link_value: link('carepersona') });
  expect(onCarePersona).toHaveBeenCalledWith(
    expect.objectContaining({ carePersonaId: 'C1', mobileNumber: '98' }),
  );
  // The target also carries an undefined `documentId`, which this matcher ignores.
  expect(openRoute).toHaveBeenCalledWith({ routeName: 'carepersona' });
  const follow = jest.fn();
  // Parking is not awaited by the listener, so the sign-in step must wait until the link is
  // stored.
  await waitFor(async () => expect(await storage.get('deferred_deep_link_value')).toBeTruthy());
  await deferredDeepLinkRedirectionData({ onNoLink, onCarePersona: follow });
  expect(follow).toHaveBeenCalledWith({ carePersonaId: 'C1', mobileNumber: '98' });
});

test('an address of the web site opens its own page, and only once', async () => {
  void start(`${settings.hosts.site}/Doctor?x=1`);
  // The web address wins over the link data, which has no target of its own. The router drops the
  // query, so the route is 'Doctor'.
  tellLink({ utm_source: 'sms' });
  expect(openRoute.mock.calls).toEqual([[{ routeName: 'Doctor' }]]);
  expect(sources()).toEqual([
    { channel: 'Organic', source_url: `${settings.hosts.site}/Doctor`, 'Nav Src': 'universal URL' },
  ]);
  // A web address opens its page and returns before anything is parked.
  expect(await storage.get('deferred_deep_link_value')).toBeNull();

  // The opening address was used up by the first link, so this one is led by its own
  // `deep_link_value`. Neither `secret` nor the null `keyword` reaches the event.
  tellLink({ deep_link_value: link('Test'), media_source: 'sms', secret: 'x', keyword: null });
  expect(openRoute).toHaveBeenLastCalledWith({ routeName: 'Test' });
  expect(sources().at(-1)).toEqual({
    deep_link_value: link('Test'),
    media_source: 'sms',
    'Nav Src': 'deeplink',
  });
});

test('a link that comes after one of our own scheme does not open the first page again', () => {
  // The address does not start with 'http', so it is not kept as the opening one, and the link
  // itself names no target.
  void start('vudovuderovozi://Doctor');
  tellLink({ utm_source: 'sms' });
  expect(openRoute).not.toHaveBeenCalled();
});

test('a deferred link waits for the sign-in', async () => {
  void start();
  tellLink({ deep_link_value: link('Doctor') }, true);
  tellInstall({ is_first_launch: 'true', media_source: 'ads' });
  // The wait for the install ended with the first one, so this one adds no event.
  tellInstall({ is_first_launch: 'true', media_source: 'again' });
  expect(openRoute).not.toHaveBeenCalled();
  expect(sources()).toEqual([
    { deep_link_value: link('Doctor') },
    { media_source: 'ads', 'Nav Src': 'deffered deeplink', is_first_launch: true },
  ]);
  expect(await storage.get('deferred_deep_link_value')).toBe(parked('Doctor'));
});

test('a test report that is a health record, too, counts as two sources of the install', () => {
  void start();
  tellLink({ campaign: 'digitizedTestReportLink', uhid: 'U1', documentId: 'D1' });
  // Drops the event of the link itself, so only those set off by the install are counted.
  event.mockClear();
  tellInstall({ media_source: 'ads' });
  const source = { media_source: 'ads', 'Nav Src': 'deffered deeplink', is_first_launch: true };
  expect(sources()).toEqual([source, source]);
});

// `calls` lists the arguments of `onNoLink`; true is the first launch told before. A link of our
// own scheme is left before it counts as seen, so it ends like no link at all.
test.each<[string, data: LinkData | undefined, calls: boolean[][]]>([
  ['without a link', undefined, [[true]]],
  ['with a link of our own scheme', { deep_link_value: 'vudovuderovozi://doctors' }, [[true]]],
  ['with a link', { deep_link_value: link('Doctor') }, []],
])('after five seconds %s', async (_name, data, calls) => {
  // Must come before `start`, which sets the five-second timer.
  jest.useFakeTimers();
  void start();
  tellInstall({ is_first_launch: true });
  if (data) tellLink(data);
  await jest.advanceTimersByTimeAsync(5000);
  expect(onNoLink.mock.calls).toEqual(calls);
  // The check for an upgrade runs whether or not a link has come.
  expect(checkSoftHardUpgrade).toHaveBeenCalledTimes(1);
});

test('in the background nobody listens', () => {
  void start();
  APPStateActive();
  // A second call finds an empty list and does nothing.
  APPStateActive();
  tellLink({ deep_link_value: link('Doctor') });
  expect(openRoute).not.toHaveBeenCalled();
});

test.each([
  ['no link', null],
  ['a link that cannot be read', '{"routeName'],
  ['a link without a route', '{}'],
  ['a link of another kind', 'null'],
])('after the sign-in %s leads home', async (_name, text) => {
  if (text) await storage.set('deferred_deep_link_value', text);
  await deferredDeepLinkRedirectionData({ onNoLink });
  expect(onNoLink).toHaveBeenCalledTimes(1);
  expect(pushTheView).not.toHaveBeenCalled();
  // The text is removed even when it could not be used, so it is not tried again at the next
  // sign-in.
  expect(await keysOnDevice()).toEqual([]);
});

test('after the sign-in a parked link opens with all that was kept for it', async () => {
  await storage.set(
    'deferred_deep_link_value',
    '{"routeName":"PaymentMethods","id":"1","params":{"a":1,"b":1}}',
  );
  await storage.set('paymentDeepLinkData', '{"b":2}');
  await deferredDeepLinkRedirectionData({ onNoLink });
  // The kept payment data is laid over the parameters of the link: `b` becomes 2, and `a` stays 1.
  expect(pushTheView.mock.calls).toEqual([
    [{ routeName: 'PaymentMethods', id: '1', params: { a: 1, b: 2 } }],
  ]);

  for (const [key, value] of Object.entries({
    documentId: 'D',
    mobileNumber: '98',
    patientId: 'P',
    allProfile: 'true',
  }))
    await storage.set(key, value);
  await storage.set('deferred_deep_link_value', parked('HealthRecordHome'));
  const onHealthRecord = jest.fn();
  await deferredDeepLinkRedirectionData({ onNoLink, onHealthRecord });
  // `allProfile` is stored as a text and arrives as a boolean.
  expect(onHealthRecord).toHaveBeenCalledWith({
    documentId: 'D',
    mobileNumber: '98',
    patientId: 'P',
    allProfile: true,
  });
  expect(await keysOnDevice()).toEqual([]);
});
