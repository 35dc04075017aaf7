import { settings } from '@/config/settings';
import { postFirebaseEvent } from '@/helpers/analytics/senders';
import { clevertapEventForAppsflyerDeeplink, sourceOf } from '@/helpers/launchSource';
import { installReferrer, onDeepLink } from '@/platform/attribution/openings';
import { APP_SCHEME } from './addresses';

const unknownSource = {
  utm_source: 'not set',
  utm_medium: 'not set',
  utm_campaign: 'not set',
  utm_term: 'not set',
  utm_content: 'not set',
  referrer: 'not set',
};

/** The parameters of a query, without secrets and without the ids of people and documents. */
const pairsOf = (query: string) =>
  Object.fromEntries(
    query
      .split('&')
      .map((piece) => piece.split('='))
      .filter(
        ([name, ...values]) =>
          values.length === 1 && !/token|mobile|document|patient|uhid|persona/i.test(name!),
      ),
  ) as Record<string, string>;

/** Tells where the user came from when a link opened the application. */
export async function postAppOpenedEvent(address: string) {
  if (!address) return;
  const isAppLink = address.startsWith(APP_SCHEME);
  const isPage = address.startsWith(settings.hosts.site);
  const query = address.split('?')[1];
  if ((isAppLink || isPage) && query) postFirebaseEvent('AppOpened', { ...unknownSource, ...pairsOf(query) });
  else if (isPage) postFirebaseEvent('AppOpened', { ...unknownSource, referrer: await installReferrer() });
  else if (!isAppLink) postFirebaseEvent('AppOpened', unknownSource);
}

let release = () => {};

/** Reports the source of a link once the attribution service has looked it up, which it does not for every link. */
export function trackAttributionLink(address: string) {
  release();
  release = onDeepLink(({ data }) => {
    release();
    clevertapEventForAppsflyerDeeplink(sourceOf(address, data));
  });
}
