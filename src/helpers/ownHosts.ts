import { environmentValues, sites } from '@/config/environments';
import { addressOf, settings } from '@/config/settings';

const { hosts, localBackend, pages, partnerHosts } = settings;
const hostsOf = (addresses: string[]) => addresses.map((address) => new URL(addressOf(address)).host);

const ownSites = new Set(
  hostsOf([...Object.values(sites), hosts.pharmacySite, environmentValues.CONSULT_PG_BASE_URL]),
);
const known = new Set([
  ...ownSites,
  ...hostsOf([...Object.values(hosts), ...Object.values(pages)]),
  ...partnerHosts.split(',').map((host) => host.trim().toLowerCase()),
]);

function leadsTo(listed: ReadonlySet<string>, address?: string | null) {
  // Browsers read a backslash as a slash and phones do not, so the two would see different hosts.
  if (!address || address.includes('\\')) return false;
  try {
    const { host, origin, protocol } = new URL(address);
    if (settings.environment === 'LOCAL' && origin === new URL(localBackend).origin) return true;
    return protocol === 'https:' && listed.has(host);
  } catch {
    return false;
  }
}

/** Whether an address is one of the operator's own web sites: only these may learn who the user is. */
export const isOwnHost = (address?: string | null) => leadsTo(ownSites, address);

/** Whether an address that came from outside, in a link, a message or a text, may be opened at all. */
export const mayOpenAddress = (address?: string | null) => leadsTo(known, address);
