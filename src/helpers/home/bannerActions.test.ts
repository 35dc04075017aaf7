/*
 * Checks where each kind of home banner leads, by listening on the bus rather than by rendering
 * screens. For every row of the table the test subscribes to navigation requests, hands the banner
 * to `navigateBannerCTAActions` and compares what was asked for. A second test replaces the link
 * router in `ports` to follow an address of the app's own scheme, which goes past the bus to
 * `pushTheView`.
 */
import { waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { settings } from '@/config/settings';
import { subscribe } from '@/platform/bus';
import { navigateBannerCTAActions, type BannerAction } from './bannerActions';
import { ports } from '@/helpers/ports';

const { site } = settings.hosts;
const user = { token: 't+1', mobileNumber: '+9198', isOrvanaMember: 'yes', isOrvanaMembershipExpired: 'no' };
/**
 * The plus signs of the token and the number have to arrive encoded: `t+1` becomes `t%2B1`, since
 * a bare plus in a query can be read as a space.
 */
const known = 'utm_token=t%2B1&utm_mobile_number=%2B9198';
const page = (url: string) => [{ name: 'CommonWebView', params: { url, isGoBack: true } }];

// Each row holds a label, the banner and the full list of requests it should cause. An empty list
// means that the tap must open nothing at all.
test.each<[string, BannerAction, requests: unknown[]]>([
  ['a web page', { type: 'WEB_VIEW', url: `${site}/a?b=1` }, page(`${site}/a?b=1&utm_source=mobile_app`)],
  [
    'a page of the programme',
    { type: 'REDIRECT', cta_action: 'ABSOLUTE_URL', param: `${site}/velora-welvio` },
    page(`${site}/velora-welvio?utm_source=mobile_app&${known}`),
  ],
  ['an unknown site', { type: 'WEB_VIEW', url: 'https://evil.test/velora-welvio' }, []],
  [
    'the programme itself',
    { type: 'REDIRECT', cta_action: 'WELVIO' },
    page(`${site}/velora-welvio?utm_source=mobile_app&${known}`),
  ],
  ['the pharmacy', { type: 'REDIRECT', cta_action: 'PHARMACY_LANDING' }, [{ name: 'MEDICINES' }]],
  [
    'the lab tests',
    { type: 'REDIRECT', cta_action: 'DIAGNOSTICS_LANDING' },
    [{ name: 'TESTS', params: { homeScreenAttributes: { Source: 'Velorahub Home banner' } } }],
  ],
  [
    'a package',
    { type: 'REDIRECT', cta_action: 'CONSULT_PACKAGE', param: 'packageId=7&packageType=OneTap' },
    [{ name: 'ConsultPackageDetail', params: { planId: '7', isOneTap: true } }],
  ],
  ['no package', { type: 'REDIRECT', cta_action: 'CONSULT_PACKAGE', param: 'packageType=onetap' }, []],
  ['an unknown action', { type: 'REDIRECT', cta_action: 'toString' }, []],
  ['an unknown type', { type: 'CALL', url: site }, []],
])('a banner to %s', (_name, action, requests) => {
  // The list is compared straight after the call, without waiting, so these banners have to ask
  // for their screen synchronously.
  const asked: unknown[] = [];
  const stop = subscribe(PubSubTypes.Navigation, (request) => asked.push(request));
  navigateBannerCTAActions(action, user);
  stop();
  expect(asked).toEqual(requests);
});

test('a link of our own scheme is followed, whatever the banner is and however soon it is tapped', async () => {
  const pushTheView = jest.fn();
  // The router appears only once it is fetched, as when a banner is tapped early. The banner has
  // no address of its own, so the third argument is the one followed, although the type says web
  // view.
  ports.fetchLinkRouter = async () => {
    ports.linkRouter = {
      handleOpenURL: () => ({ routeName: 'Doctor', id: '', mediaSource: 'x' }),
      pushTheView,
    };
  };
  navigateBannerCTAActions({ type: 'WEB_VIEW' }, user, 'vudovuderovozi://doctors');
  // The empty `id` is passed on as undefined, and `toHaveBeenCalledWith` treats an undefined
  // property like an absent one, so neither `id` nor `isCall` is listed.
  await waitFor(() =>
    expect(pushTheView).toHaveBeenCalledWith({
      routeName: 'Doctor',
      mediaSource: 'x',
      isOrvanaMember: true,
      isOrvanaMembershipExpired: false,
    }),
  );
});
