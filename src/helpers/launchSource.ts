import { onInstallConversion, type LinkData } from '@/platform/attribution/openings';
import { attempt, postCleverTapEvent } from './analytics/senders';
import { checkUniversalURL } from './links';
import { removeNullFromObj } from './safeAccess';

/** What the event about the source of a launch may tell, of all that links and campaigns carry. */
const attributes = new Set([
  'CT Session Id',
  'channel',
  'CT Source',
  'CT App Version',
  'deep_link_value',
  'is_deferred',
  'campaign',
  'match_type',
  'media_source',
  'source',
  'utm_campaign',
  'utm_medium',
  'source_url',
  'utm_source',
  'install_time',
  'is_first_launch',
  'is_incentivized',
  'retargeting_conversion_type',
  'orig_cost',
  'cost_cents_USD',
  'iscache',
  'click_time',
  'is_retargeting',
  'adgroupid',
  'keyword',
  'adtype',
  'device',
  'utm_content',
  'is_mobile_data_terms_signed',
  'is_fb',
  'is_paid',
  'adgroup',
  'campaign_id',
  'Nav Src',
]);

export const clevertapEventForAppsflyerDeeplink = (data: LinkData) =>
  postCleverTapEvent('App Launch Source New', { ...data });

/** Takes what has no value out of the given map, too. */
export const filterAppLaunchSoruceAttributesByKey = (data: LinkData): LinkData =>
  Object.fromEntries(Object.entries(removeNullFromObj(data)).filter(([name]) => attributes.has(name)));

/** What a link that opened the application tells of its source. */
export function sourceOf(address: string, data: LinkData): LinkData {
  const page = checkUniversalURL(address);
  if (!page.universal) return { ...filterAppLaunchSoruceAttributesByKey(data), 'Nav Src': 'deeplink' };
  const isOrganic = Object.keys(data).length < 2;
  return {
    ...(!isOrganic && filterAppLaunchSoruceAttributesByKey(data)),
    source_url: page.source_url,
    ...(isOrganic && { channel: 'Organic' }),
    'Nav Src': 'universal URL',
  };
}

/** Reports the install as the source, once the attribution service tells of it. */
export function reportInstallAsSource() {
  const release = onInstallConversion((data) => {
    attempt(() =>
      clevertapEventForAppsflyerDeeplink({
        ...filterAppLaunchSoruceAttributesByKey(data),
        'Nav Src': 'deffered deeplink',
        is_first_launch: true,
      }),
    );
    release();
  });
}
