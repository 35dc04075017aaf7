import { Linking } from 'react-native';
import { settings } from '@/config/settings';
import { isRepeated } from '@/helpers/openingMessage';
import { target } from '@/platform/os';
import { onOpened, type PushMessage } from '@/platform/push';

const { site, pharmacySite, attributionLinks } = settings.hosts;

export const APP_SCHEME = 'vudovuderovozi://';

/** The beginnings of all addresses that lead into the application. */
export const prefixes = [APP_SCHEME, `${pharmacySite}/`, `${site}/`, `${attributionLinks}/`];

/** The iPhone opens this address after files were shared with the application. It is no link to follow. */
const isShare = (address: string | null | undefined) => address === `${APP_SCHEME}expo-sharing`;

/** In a browser the application stands for the web site: its paths mean the same. */
function ofSite(address: string) {
  const { origin, pathname, search } = new URL(address);
  if (origin !== window.location.origin || prefixes.some((prefix) => address.startsWith(prefix)))
    return address;
  return pathname === '/' && !search ? null : `${site}${pathname}${search}`;
}

const hasLink = ({ data }: PushMessage) => Boolean(data?.link);

/** The link of the notification that opened the application. */
async function linkOfNotification() {
  let opening: PushMessage | undefined;
  // The opening notification is handed over at once, and later ones are for `onAddress`: so stop listening here.
  onOpened((message) => (opening = message), hasLink)();
  return opening && !(await isRepeated(opening.messageId)) ? opening.data?.link : undefined;
}

/** The address that opened the application, or none. Ask before `onAddress`, which takes what comes from then on. */
export async function initialAddress() {
  const address = (await linkOfNotification()) ?? (await Linking.getInitialURL());
  if (isShare(address)) return null;
  return address && target === 'web' ? ofSite(address) : address || null;
}

/** The attribution service opens links of its own and tells where they lead. */
export function onAddress(listener: (address: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (isShare(url)) return;
    if (!url.includes(attributionLinks.replace(/^https?:\/\//, ''))) listener(url);
  });
  const stopTaps = onOpened(({ data }) => data?.link && listener(data.link), hasLink);
  return () => {
    subscription.remove();
    stopTaps();
  };
}
