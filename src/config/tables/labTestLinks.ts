import { settings } from '@/config/settings';

/** What a link to book a test at one tap turned out to hold. */
export const ONE_TAP_DEEPLINK_FETCH_PRICE_SOURCE = {
  INVALID_PATIENT: 'Invalid Patient Id',
  INVALID_ADDRESS: 'Invalid Address Id',
  VALID_ADDRESS: 'Valid Address Id',
  UNSERVICEABLE_ADDRESS: 'Unserviceable Address Id',
} as const;

/** With these results the user goes on to choose an address. */
export const ONE_TAP_ADDRESS_SET_DELIVERY_ID_ARRAY: readonly string[] = [
  ONE_TAP_DEEPLINK_FETCH_PRICE_SOURCE.VALID_ADDRESS,
  ONE_TAP_DEEPLINK_FETCH_PRICE_SOURCE.UNSERVICEABLE_ADDRESS,
];

/** Values of a link's parameter that mean the same as no parameter. */
export const INVALID_DEEPLINK_ARRAY: readonly (string | null | undefined)[] = [
  undefined,
  'undefined',
  null,
  'null',
  '',
  '[]',
  "['']",
];

/** Banners lead through this page of the web site; the link into the application follows the sign. */
export const BANNER_PMT_URL = `${settings.hosts.site}/deeplink?url=`;
