/*
 * Checks how links are taken apart, and which addresses learn the user's token and number. The
 * first table and the last two tests use the helpers as this build configures them. The two tables
 * between need the hosts of production, and as `links` works out its web sites when it loads,
 * `production` loads a second copy under a changed environment.
 */
import { settings } from '@/config/settings';
import * as links from './links';

/**
 * Ends in "://", since `extractDeeplinkParams` cuts out just this text and the path word has to
 * come first in what is left.
 */
const scheme = 'vudovuderovozi://';
const { site, pharmacySite } = settings.hosts;

// The calls run while the table is built, before a test starts, so one that throws fails the whole
// file and not just its row.
test.each<[operation: string, result: unknown, expected: unknown]>([
  [
    'the first address in a text',
    links.extractUrlFromString('Track: http://a.test/1?x=2 or https://b.test'),
    'http://a.test/1?x=2',
  ],
  ['no address', links.extractUrlFromString('call us'), undefined],
  ['a repeated name', links.getQueryParams('x?a=1&b=&a=%202#c=3'), { a: '%202', b: '' }],
  ['a name without a value', links.getQueryParams('x?a&b=1'), { 'a&b': '1' }],
  [
    'the last segment of a value',
    links.getQueryStringParamValue(`https://l.test/?af_dp=${scheme}test-cart-page/123&x=1`, 'af_dp'),
    '123',
  ],
  ['a missing parameter', links.getQueryStringParamValue('https://l.test/?a=1', 'af_dp'), null],
  ['a name with signs of patterns', links.getQueryStringParamValue('x?aXb=1', 'a.b'), null],
  ['an empty link', links.getQueryStringParamValue('', 'af_dp'), ''],
  ['a decoded value', links.getParameterByName('q', 'x?q=a+b%20c'), 'a b c'],
  ['a broken code', links.getParameterByName('q', 'x?q=100%&r'), '100%'],
  ['a name alone', links.getParameterByName('r', 'x?q=1&r'), ''],
  ['no such name', links.getParameterByName('s', 'x?q=1&r'), null],
  [
    'a campaign',
    links.getUTMdataFromURL('https://a.test/b?utm_source=sms&x=1&flag?utm_medium=2'),
    {
      source_url: 'https://a.test/b',
      utm_source: 'sms',
      utm_medium: null,
      utm_campaign: null,
      x: '1',
      flag: undefined,
    },
  ],
  ['no link', links.getUTMdataFromURL(undefined), false],
  [
    'an attribution link',
    links.extractDeeplinkParams(`https://l.test/x?af_dp=${scheme}doctors/7`, scheme),
    ['doctors', '7'],
  ],
  [
    'one with a query',
    links.extractDeeplinkParams(`https://l.test/x?af_dp=${scheme}doctors?a/b`, scheme),
    ['doctors', 'a/b'],
  ],
  ['another link', links.extractDeeplinkParams('https://l.test/x', scheme), undefined],
  [
    'a page of the site',
    links.checkUniversalURL(`${site}/doctors?x=1`),
    { universal: true, source_url: `${site}/doctors` },
  ],
  [
    'the same, attributed',
    links.checkUniversalURL(`${pharmacySite}/a?deep_link_value=b`),
    { universal: false },
  ],
  ['a page elsewhere', links.checkUniversalURL('https://other.test/doctors'), { universal: false }],
])('%s', (_operation, result, expected) => expect(result).toEqual(expected));

/** The helpers of a build for production, with hosts of its own. */
function production() {
  // A copy, because the assignment below changes the environment in place and would change a mere
  // reference too.
  const before = { ...process.env };
  // Has to come before the modules load. The tables below expect "{env}" to become "prod", and a
  // partner host to match whatever its capitals.
  Object.assign(process.env, {
    EXPO_PUBLIC_APP_ENV: 'PROD',
    EXPO_PUBLIC_SITE_URL: 'https://www.site.test',
    EXPO_PUBLIC_TEST_SITES_URL: 'https://{env}.site.test',
    EXPO_PUBLIC_PHARMACY_SITE_URL: 'https://www.pharmacy.test',
    EXPO_PUBLIC_ASSETS_URL: 'https://assets.test',
    EXPO_PUBLIC_PAYMENTS_URL: 'https://{env}-pay.test',
    EXPO_PUBLIC_PARTNER_HOSTS: 'bank.test, www.Clinic.test',
  });
  let build!: typeof links & typeof import('./ownHosts');
  // A registry of its own makes `require` run the modules again; otherwise the copy imported above
  // would come back with its local hosts. The callback runs at once, so `build` is set when it
  // returns.
  jest.isolateModules(() => {
    build = { ...require('./links'), ...require('./ownHosts') } as typeof build;
  });
  // By now the modules have loaded with the changed values, and the tests that follow get the
  // former environment back.
  process.env = before;
  return build;
}
const { formatUrl, isOwnHost, mayOpenAddress } = production();

/**
 * The encoded forms of "t+1" and "+9198". A bare plus would be read as a space, as
 * `getParameterByName` does.
 */
const user = 'utm_token=t%2B1&utm_mobile_number=%2B9198&user_from_device=true';

// The values follow "?" or, after an existing query, "&", and a fragment stays last. The site
// counts as our own without "www" too.
test.each([
  ['https://www.site.test/deal', `https://www.site.test/deal?${user}`],
  ['https://site.test/deal?a=1', `https://site.test/deal?a=1&${user}`],
  ['https://www.pharmacy.test/deal#top', `https://www.pharmacy.test/deal?${user}#top`],
  ['https://prod-pay.test/consultpayment?a=1', `https://prod-pay.test/consultpayment?a=1&${user}`],
])('%s learns who the user is', (address, opened) => {
  expect(formatUrl(address, 't+1', '+9198')).toBe(opened);
});

// Several rows hold the site's name in the wrong place: as the start of a longer host, in the
// query, before an "@" or after a backslash. Searching the text for the name would accept them, so
// the host itself has to decide.
test.each([
  ['http://www.site.test/deal', false],
  ['https://www.site.test.evil.test/', false],
  ['https://evil.test/?from=https://www.site.test/', false],
  ['https://www.site.test@evil.test/', false],
  ['https://evil.test\\@www.site.test/', false],
  ['https://assets.test/report.pdf', true],
  ['https://bank.test/offer', true],
  ['https://www.clinic.test/offer', true],
  ['javascript:alert(1)//www.site.test', false],
  ['http://127.0.0.1:4000/site', false],
  ['www.site.test', false],
  ['', false],
])('%s learns nothing; may it be opened? %s', (address, isKnown) => {
  expect(formatUrl(address, 'token', '98')).toBe(address);
  // Opening and telling are separate rights: assets and partners may be opened, yet their address
  // stays unchanged and carries no token.
  expect([isOwnHost(address), mayOpenAddress(address)]).toEqual([false, isKnown]);
});

test('the local back end counts as our own in a local build', () => {
  // A space is encoded as "%20", and a number that is not given still appears, with an empty
  // value.
  expect(links.formatUrl(`${site}/deal`, 'a b')).toBe(
    `${site}/deal?utm_token=a%20b&utm_mobile_number=&user_from_device=true`,
  );
});

test('the health check opens with the token, with or without a hospital', async () => {
  const loading = jest.fn();
  // The word "mobileNumber" is expected as it stands, since the helper is given no number to put
  // there.
  const rest = 'utm_mobile_number=mobileNumber&deviceType=Velorahub_Android';
  const address = await links.handleWelvioDeeplinkHelper(async () => 'a&b', loading, '7');
  expect(address).toMatch(new RegExp(`/velora-welvio\\?hospital_id=7&utm_token=a%26b&${rest}$`));
  // A single call with false: the helper ends the loading state but never starts it, which is left
  // to the caller.
  expect(loading.mock.calls).toEqual([[false]]);
  // A token that cannot be had does not prevent the address: `utm_token` stays in it, empty.
  // Without a hospital its parameter is left out altogether.
  const offline = () => Promise.reject(new Error('offline'));
  expect(await links.handleWelvioDeeplinkHelper(offline)).toMatch(
    new RegExp(`/velora-welvio\\?utm_token=&${rest}$`),
  );
});
