import { StorageKeys } from '@/common/storageKeys';
import { InitiateAppsFlyer } from '@/helpers/attribution';
import { CommonBugFender, setBugFenderLog } from '@/platform/logging';
import { ports, type LinkTarget } from '@/helpers/ports';
import { onDeepLink } from '@/platform/attribution/openings';
import { osName, target } from '@/platform/os';
import { storage } from '@/platform/storage';
import { setAgentReferralCode } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { APP_SCHEME, prefixes } from './addresses';
import { postAppOpenedEvent, trackAttributionLink } from './events';
import { handleOpenURL, loggable } from './handleOpenURL';
import type { LinkHost } from './linkHost';
import { openForUser } from './openForUser';
import { pageAt } from './pagesByName';
import { followLink, routeDeepLink } from './routeDeepLink';

const isOurs = (address: string) => prefixes.some((prefix) => `${address}/`.startsWith(prefix));

const isSame = (one?: LinkTarget, other?: LinkTarget) =>
  one?.routeName === other?.routeName && one?.id === other?.id && one?.dealId === other?.dealId;

function startAttribution(openedWith: string | null, openRoute: (link: LinkTarget | undefined) => void) {
  try {
    InitiateAppsFlyer({ openRoute, openedWith, onNoLink: () => {} }).then(
      ({ agentReferralCode }) => store.dispatch(setAgentReferralCode(agentReferralCode)),
      () => {},
    );
  } catch (error) {
    void CommonBugFender('APPS_FLYER_INIT_FAILED', error);
  }
}

/** Follows a link for a screen, or after the sign-in. */
async function followInApp(host: LinkHost, link: LinkTarget) {
  if (await storage.get(StorageKeys.userLoggedIn))
    await followLink({ ...host, openRoute: openForUser, isInApp: true }, link);
}

/** Follows all links to the application, or keeps them for after the sign-in. */
export type LinkRouter = {
  /** Follows the address that opened the application. False when it is none of ours. */
  followLaunch: (address: string | null) => boolean;
  /** Follows an address that came later. */
  followAddress: (address: string) => void;
};

/** Where an address leads. In a browser it may name a page that is loaded anew. */
const targetOf = (address: string) =>
  (target === 'web' ? pageAt(address) : undefined) ?? handleOpenURL(address);

/** Milliseconds within which the phone and the attribution service may both report the same link. */
const SAME_LINK = 5000;

export function createLinkRouter(host: LinkHost): LinkRouter {
  ports.linkRouter = {
    handleOpenURL,
    pushTheView: (link) => void followInApp(host, link),
  };

  let last: { link: LinkTarget | undefined; at: number } | undefined;
  const follow = (link: LinkTarget | undefined) => {
    last = { link, at: Date.now() };
    routeDeepLink(host, link);
  };
  const followReported = (link: LinkTarget | undefined) => {
    // Opening the same link again would undo what the user has begun on its screen.
    const isFollowed = last && Date.now() - last.at < SAME_LINK && isSame(link, last.link);
    if (link && !isFollowed) follow(link);
  };

  // The attribution service leaves links with our own scheme to the phone, which does not always open them.
  if (osName === 'android')
    onDeepLink(({ isDeferred, data }) => {
      const address = String(data.deep_link_value);
      if (!isDeferred && address.startsWith(APP_SCHEME)) followReported(handleOpenURL(address));
    });

  return {
    followLaunch(address) {
      startAttribution(address, followReported);
      if (!address) return false;
      void setBugFenderLog('DEEP_LINK_URL', loggable(address));
      if (!isOurs(address)) return false;
      follow(targetOf(address));
      void postAppOpenedEvent(address);
      return true;
    },

    followAddress(address) {
      void setBugFenderLog('DEEP_LINK_EVENT', { url: loggable(address) });
      trackAttributionLink(address);
      follow(targetOf(address));
      void postAppOpenedEvent(address);
    },
  };
}
