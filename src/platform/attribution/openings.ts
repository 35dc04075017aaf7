import { applicationId, getInstallReferrerAsync } from 'expo-application';
import { Linking } from 'react-native';
import { settings } from '@/config/settings';
import { publish, subscribe } from '@/platform/bus';
import { report } from '@/platform/localServices';
import { target } from '@/platform/os';
import { secrets } from '@/platform/secrets';

/** What a link carries, by the names that the link itself gives. */
export type LinkData = Record<string, unknown>;
export type DeepLink = { isDeferred: boolean; status: 'success' | 'failure'; data: LinkData };
type Options = { developerKey: string; applicationId: string; isDebug: boolean };

const INSTALL = 'attribution:install';
const DEEP_LINK = 'attribution:deepLink';
const APP_OPEN = 'attribution:appOpen';
// Kept among the secrets, as signing out empties the device storage.
const LAUNCHED = 'launchedBefore';

const { attributionLinks, pharmacySite, site } = settings.hosts;
const ownLinks = [attributionLinks, pharmacySite, site];

export { applicationId };

/** What the store knows of the link that led to the install; empty where it tells nothing. */
export const installReferrer = () => getInstallReferrerAsync().catch(() => '');

/** The link that led to the install: from the store, in a browser from the first address. */
const firstLink = async () =>
  target === 'web' ? ((await Linking.getInitialURL())?.split('?')[1] ?? '') : installReferrer();

async function readInstall(): Promise<LinkData> {
  const isKnown = await secrets.get(LAUNCHED).catch(() => 'true');
  if (isKnown) return { is_first_launch: false };
  await secrets.set(LAUNCHED, 'true').catch(() => {});
  const given = Object.fromEntries(new URLSearchParams(await firstLink()));
  return { ...given, is_first_launch: true };
}

function tellOf(address: string | null | undefined) {
  if (!address || !ownLinks.some((root) => address.startsWith(root))) return;
  const data = Object.fromEntries(new URL(address).searchParams);
  // The application must hear of the address itself first, as if a service had to look the address up.
  setTimeout(() => {
    publish(DEEP_LINK, { isDeferred: false, status: 'success', data } satisfies DeepLink);
    if (address.startsWith(attributionLinks)) publish(APP_OPEN, data);
  });
}

async function tellOfInstall() {
  const data = await readInstall();
  if (data.deep_link_value)
    publish(DEEP_LINK, { isDeferred: true, status: 'success', data } satisfies DeepLink);
  publish(INSTALL, data);
}

/** Begins to tell how the application was installed and which links open it. Once in a run. */
export function startAttribution(options: Options) {
  void report({ service: 'attribution', name: 'start', data: options });
  void tellOfInstall();
  void Linking.getInitialURL()
    .then(tellOf)
    .catch(() => {});
  Linking.addEventListener('url', ({ url }) => tellOf(url));
}

/** Each of the three returns the function that ends it. */
export const onInstallConversion = (listener: (data: LinkData) => void) => subscribe(INSTALL, listener);
export const onDeepLink = (listener: (link: DeepLink) => void) => subscribe(DEEP_LINK, listener);
export const onAppOpenAttribution = (listener: (data: LinkData) => void) => subscribe(APP_OPEN, listener);
