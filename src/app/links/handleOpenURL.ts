/*
 * Turns the address of a link into a route name with parameters. The address is first cut into
 * parts according to its host or scheme, then its path word is looked up in pathNameMapping, and
 * the flags of the row found decide which fields the result has. On the way the campaign is
 * written to storage, without waiting for it. An error thrown in any of these steps leads to home.
 */
import { landingPage } from '@/config/landingPage';
import { UTM_PARAMS } from '@/common/storageKeys';
import { settings } from '@/config/settings';
import { isVOZPage } from '@/config/tables/webPages';
import type { CampaignParams } from '@/helpers/campaign';
import { getQueryStringParamValue } from '@/helpers/links';
import { setBugFenderLog } from '@/platform/logging';
import { isOwnHost } from '@/helpers/ownHosts';
import type { LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { APP_SCHEME } from './addresses';
import { pathNameMapping, type PathRow } from './pathTable';

const { site, pharmacySite, attributionLinks } = settings.hosts;
const pharmacyTestSite = pharmacySite.replace('//www.', '//staging.');

type Link = {
  address: string;
  /** The parts of the address after its host, the path word first. */
  parts: string[];
  /**
   * Still spelled as in the link, and on a web page perhaps with its query. targetOf cuts and
   * lowers it for the lookup.
   */
  word: string;
  isAppLink?: boolean;
  /** On one of the web sites, whose pages have routes of their own. */
  isPage?: boolean;
  dealId?: string;
};

const HOME: LinkTarget = { routeName: 'ConsultRoom' };

/** The route that a link leads to, with its parameters. Also stores the campaign that the link came from. */
export function handleOpenURL(address: string | null | undefined): LinkTarget | undefined {
  if (!address) return undefined;
  try {
    // Drops everything from the first parameter that starts with af_, so 'x1?af_dp=a' becomes
    // 'x1'.
    const link = address.split('&af_')[0]!.split('?af_')[0]!;
    if (isOwnHost(link) && isVOZPage(link)) {
      const page = { url: link };
      return { routeName: 'DealPageWebView', params: page, urlParams: page };
    }
    return targetOf(read(link));
  } catch {
    return HOME;
  }
}

/** The part of a link that may be logged. The rest can hold numbers, documents and tokens of its user. */
export const loggable = (address: string) => /^(?:https?:\/\/[^/]*\/|\w+:\/\/)?[^/?#]*/.exec(address)![0];

/** What follows the host, or undefined for the address of another host. */
function pathOn(host: string, address: string) {
  const rest = address.startsWith(host) ? address.slice(host.length) : undefined;
  // A rest such as '.other/x' belongs to a longer host name and is refused. '/orders/5' gives
  // 'orders/5', and the bare host gives an empty path.
  return rest === undefined || /^[^/?#]/.test(rest) ? undefined : rest.replace('/', '');
}

const piecesOf = (path: string) => path.split(path.includes('?') ? '?' : '/');

function read(address: string): Link {
  const page = pathOn(site, address) ?? pathOn(pharmacySite, address);
  // The test site is read like the others but does not set isPage, so follow won't use
  // webRouteOfPage for it.
  const path = page ?? pathOn(pharmacyTestSite, address);
  if (path !== undefined) {
    // Only slashes divide a web path: 'orders/123' names an order, while 'orders?123' stays one
    // part and opens the list.
    const parts = path.split('/');
    const dealId = parts[0] === 'deal' ? parts[1]?.split('?')[0] : undefined;
    return linkOf(address, parts, { isPage: page !== undefined, dealId });
  }

  if (address.startsWith(APP_SCHEME)) {
    const parts = piecesOf(address.slice(APP_SCHEME.length));
    void setBugFenderLog('DEEP_LINK_DATA', parts[0]);
    const dealId = parts[0] === 'deal' ? dealNumber(parts[1]) : undefined;
    return linkOf(address, parts, { isAppLink: true, dealId });
  }

  if (pathOn(attributionLinks, address) !== undefined) return linkOf(address, []);

  const parts = piecesOf(address.replace(/^.*\/\/[^/]*/, '').replace('/', ''));
  // 'orders/5?x=1' was cut at the question mark, so its path is cut again into 'orders' and '5',
  // and the query is dropped.
  return linkOf(address, parts[0]!.includes('/') ? parts[0]!.split('/') : parts);
}

const linkOf = (address: string, parts: string[], more?: Partial<Link>): Link => ({
  address,
  parts,
  word: parts[0] ?? '',
  ...more,
});

function dealNumber(text = '') {
  // The trim matters because Number('') is 0, which would let an empty text pass as a deal. A text
  // that is no number may still contain '/deal/55', which gives '55'.
  const number = text.trim() && !Number.isNaN(Number(text)) ? text : /\/deal\/(\d+)/.exec(text)?.[1];
  if (!number) throw new Error('The link names no deal');
  return number;
}

function targetOf(link: Link): LinkTarget {
  const { address, parts, isAppLink } = link;
  const details = parts[1] ?? '';
  // Returns before keepCampaign, so a link to the consult room leaves the stored campaign as it
  // is.
  if (isAppLink && ['chatroom', 'doctorcall'].includes(link.word.toLowerCase()))
    return { routeName: link.word, id: details.split('&')[0]! };

  keepCampaign(parts);
  const word = link.word.split('?')[0]!.toLowerCase();
  if (!word) return { routeName: landingPage() };
  const row = pathNameMapping.find(({ words }) => words.includes(word));
  if (!row)
    return address.startsWith(`${pharmacySite}/`) ? { routeName: 'Medicine' } : { ...HOME, timeout: true };
  return follow(row, word, link, valuesOf(word, link));
}

/** Keeps where the link came from for the events of the screens that it leads to. */
function keepCampaign(parts: string[]) {
  const [word, details] = parts;
  let kept = '';
  if (details !== undefined) {
    const campaign: CampaignParams = {
      utmSource: utmValue(details, 'utm_source'),
      utmCampaign: utmValue(details, 'utm_campaign'),
      utmMedium: utmValue(details, 'utm_medium'),
    };
    kept = JSON.stringify(campaign);
    if (word === 'specialties') void setBugFenderLog('DEEP_LINK_SPECIALITY_ID', details.split(/[?&]/)[0]);
  }
  // Not awaited, and a failed write is swallowed: the link opens all the same.
  void storage.set(UTM_PARAMS, kept).catch(() => {});
}

const utmValue = (text: string, name: string) => decoded(text.split(`${name}=`)[1]?.split('&')[0]);

/** Links are typed by hand: a lone percent sign is meant as one. */
export function decoded(text: string | undefined, decode = decodeURIComponent) {
  try {
    return text && decode(text);
  } catch {
    return text;
  }
}

/** What the link says after its word, by name. */
function valuesOf(word: string, { address, parts }: Link) {
  const identifier = (parts[1] ?? '').split('?')[0]!;
  const pairs = identifier.split('&').map((piece) => piece.split('='));
  // The last pair whose name contains the wanted one wins, and upper and lower case count.
  const valueOf = (name: string) => pairs.findLast(([key]) => key!.includes(name))?.[1];
  const patientId = valueOf('patientId');

  // A link to a whole category may name nothing but the campaign that it is from.
  let id = identifier.startsWith('utm_') ? '' : identifier.split('&')[0] || identifier;
  if (word === 'medicines-cart') id = getQueryStringParamValue(address, 'reminderId') ?? '';
  else if (/test-?cart-?page/.test(word) && parts[1]) id = decoded(parts[1], decodeURI)!;

  // Read from the uncut part, because identifier has lost what follows the question mark:
  // 'dr-rao-12?media_source=sms' gives 'sms'.
  const mediaSource = /(?:^|[?&])media_source=([^=&]*)(?:&|$)/.exec(parts[1] ?? '')?.[1];
  return {
    id,
    mobileNumber: valueOf('mobileNumber'),
    documentId: valueOf('documentId'),
    patientId,
    patientUhid: valueOf('uhid') ?? patientId,
    carePersonaId: valueOf('carePersonaId'),
    allProfile: true,
    mediaSource: mediaSource ?? 'not set',
  };
}

function follow(row: PathRow, word: string, link: Link, values: ReturnType<typeof valuesOf>): LinkTarget {
  const { parts, isPage, isAppLink } = link;
  const { route, carries = [], routeOfPage, webRouteOfPage } = row;
  const { id } = values;
  const urlParams = isAppLink && carries.includes('urlParams') ? parts : '';

  if (routeOfPage || webRouteOfPage) {
    // A bare word such as 'lab-tests' names no single page, so it opens the row's general route.
    if (parts.length < 2) return { routeName: route };
    if (isPage && webRouteOfPage) return { routeName: webRouteOfPage, id, data: '' };
    return { routeName: routeOfPage, data: parts };
  }
  if (row.withId) {
    const mediaSource = carries.includes('mediaSource') ? values.mediaSource : '';
    return { routeName: row.withId, id, urlParams, mediaSource };
  }
  if (row.isServerCart) return { routeName: route, movedFrom: 'splashscreen', id, data: word };
  if (row.isWebPage) {
    // A page address with a query was cut at its own question mark; here 'param=…/blog' and
    // 'category=heart' become '…/blog?category=heart'.
    const [, page = '', query] = parts;
    return { routeName: word, id: page.replace('param=', '') + (query === undefined ? '' : `?${query}`) };
  }
  // A row without carries gets the route alone. An empty list would instead give the full set of
  // fields, with empty texts for those not carried.
  if (!row.carries) return { routeName: route };

  const given = Object.fromEntries(
    (['mobileNumber', 'documentId', 'patientId', 'patientUhid', 'carePersonaId', 'allProfile'] as const).map(
      (name) => [name, carries.includes(name) ? values[name] : ''],
    ),
  );
  return { routeName: route, id, dealId: link.dealId ?? '', urlParams, ...given };
}
