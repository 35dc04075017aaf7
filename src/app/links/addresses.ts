import { Linking } from 'react-native';
import { settings } from '@/config/settings';
import { target } from '@/platform/os';

const { site, pharmacySite, attributionLinks } = settings.hosts;

export const APP_SCHEME = 'vudovuderovozi://';

/** What an address of ours begins with. */
export const prefixes = [APP_SCHEME, `${pharmacySite}/`, `${site}/`, `${attributionLinks}/`];

/** In a browser the application stands for the web site: its paths mean the same. */
function ofSite(address: string) {
  const { origin, pathname, search } = new URL(address);
  if (origin !== window.location.origin || prefixes.some((prefix) => address.startsWith(prefix)))
    return address;
  return pathname === '/' && !search ? null : `${site}${pathname}${search}`;
}

/** The address that opened the application, or none. */
export async function initialAddress() {
  const address = await Linking.getInitialURL();
  return address && target === 'web' ? ofSite(address) : address || null;
}

/** The attribution service opens links of its own and tells where they lead. */
export function onAddress(listener: (address: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!url.includes(attributionLinks.replace(/^https?:\/\//, ''))) listener(url);
  });
  return () => subscription.remove();
}
