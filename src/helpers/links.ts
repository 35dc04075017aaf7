import { AppConfig } from '@/config/AppConfig';
import { settings } from '@/config/settings';
import { bookingSource } from '@/graphql/thisDevice';
import { CommonBugFender } from '@/platform/logging';
import { isOwnHost } from './ownHosts';

type Text = string | null | undefined;

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** The first web address in a text. */
export const extractUrlFromString = (text: string) => /https?:\/\/[^ ]*/.exec(text)?.[0];

/** Names and values as the link has them, not decoded; of a repeated name the last value. */
export const getQueryParams = (link: string): Record<string, string> =>
  Object.fromEntries(
    [...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name!, value!] as const),
  );

/** The last segment of a value, which may be a path. Null when the link does not have it. */
export function getQueryStringParamValue(link: Text, name: Text) {
  if (!link || !name) return '';
  const value = new RegExp(`[?&]${escaped(name)}=([^&#]*)`).exec(link)?.[1];
  return value === undefined ? null : value.split('/').at(-1)!;
}

/** The decoded value, empty for a name without one, null when the link does not have it. */
export function getParameterByName(name: string, link: string) {
  const found = new RegExp(`[?&]${escaped(name)}(?:=([^&#]*)|&|#|$)`).exec(link);
  if (!found) return null;
  const value = (found[1] ?? '').replaceAll('+', ' ');
  try {
    return decodeURIComponent(value);
  } catch {
    // A lone percent sign is meant as one.
    return value;
  }
}

type UtmData = Record<string, string | null | undefined>;

/** The campaign values in a link, and its address without them; false without a link. */
export function getUTMdataFromURL(link: Text): UtmData | false {
  if (typeof link !== 'string') return false;
  const [address, query] = link.split('?');
  const given = query === undefined ? [] : query.split('&').map((piece) => piece.split('='));
  return {
    utm_source: null,
    utm_medium: null,
    utm_campaign: null,
    source_url: address!,
    ...(Object.fromEntries(given) as UtmData),
  };
}

/** The path word of the screen that an attribution link leads to, and what follows it. */
export function extractDeeplinkParams(link: string, scheme: string) {
  const path = link.split('?af_dp=')[1]?.replace(scheme, '');
  return path?.split(path.includes('?') ? '?' : '/');
}

const withoutScheme = (address: string) => address.replace(/^https?:\/\//, '');
const webSites = [settings.hosts.site, settings.hosts.pharmacySite].map(withoutScheme);

/** A plain address of one of the web sites, which the application opens in their place. */
export function checkUniversalURL(
  link: string,
): { universal: false } | { universal: true; source_url: string } {
  const isAttributed = link.includes('af_dp') || link.includes('deep_link_value');
  if (isAttributed || !webSites.some((site) => link.includes(site))) return { universal: false };
  return { universal: true, source_url: link.split('?')[0]! };
}

/** Whether the attribution service has to look the address up. */
export const isAttributionLink = (link: string) =>
  link.includes(withoutScheme(settings.hosts.attributionLinks));

/** Adds encoded values to an address, before its fragment. */
export function withQuery(address: string, values: Record<string, string>) {
  const [page = '', ...fragment] = address.split('#');
  const query = Object.entries(values).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return [`${page}${page.includes('?') ? '&' : '?'}${query.join('&')}`, ...fragment].join('#');
}

/** Lets a page of our own know the signed-in user. Other addresses stay as they are. */
export const formatUrl = (address = '', token = '', mobileNumber = '') =>
  isOwnHost(address)
    ? withQuery(address, {
        utm_token: token,
        utm_mobile_number: mobileNumber,
        user_from_device: 'true',
      })
    : address;

/** The address at which the Welvio health check begins. Resolves with nothing when it cannot be made. */
export async function handleWelvioDeeplinkHelper(
  getToken: () => Promise<Text>,
  setLoading?: (isLoading: boolean) => void,
  hospitalId?: Text,
) {
  const token = await getToken().catch(() => '');
  try {
    return withQuery(AppConfig.Configuration.WELVIO_BOOKING_URL, {
      ...(hospitalId && { hospital_id: hospitalId }),
      utm_token: token ?? '',
      // The start of the application puts the number of the selected profile in place of this word.
      utm_mobile_number: 'mobileNumber',
      deviceType: bookingSource,
    });
  } catch (error) {
    void CommonBugFender('handleWelvioDeeplinkHelper_helperFunctions', error);
    return undefined;
  } finally {
    setLoading?.(false);
  }
}
