import { StorageKeys } from '@/app/storageKeys';
import { InitiateAppsFlyer } from '@/helpers/attribution';
import { CommonBugFender, setBugFenderLog } from '@/helpers/logging';
import { ports, type LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { setAgentReferralCode } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { prefixes } from './addresses';
import { postAppOpenedEvent, trackAttributionLink } from './events';
import { handleOpenURL, loggable } from './handleOpenURL';
import type { LinkHost } from './linkHost';
import { openForUser } from './openForUser';
import { followLink, routeDeepLink } from './routeDeepLink';

const isOurs = (address: string) => prefixes.some((prefix) => `${address}/`.startsWith(prefix));

const isSame = (one: LinkTarget, other?: LinkTarget) =>
  one.routeName === other?.routeName && one.id === other?.id && one.dealId === other?.dealId;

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

/** Links that a screen or the sign-in wants followed. */
async function followInApp(host: LinkHost, link: LinkTarget) {
  if (await storage.get(StorageKeys.userLoggedIn))
    await followLink({ ...host, openRoute: openForUser }, link);
}

/** The one place that follows links, whoever was signed in when they came. */
export type LinkRouter = {
  /** Follows the address that opened the application. False when it is none of ours. */
  followLaunch: (address: string | null) => boolean;
  /** Follows an address that came later. */
  followAddress: (address: string) => void;
};

export function createLinkRouter(host: LinkHost): LinkRouter {
  ports.linkRouter = {
    handleOpenURL,
    pushTheView: (link) => void followInApp(host, link),
  };

  let launch: LinkTarget | undefined;
  return {
    followLaunch(address) {
      startAttribution(address, (link) => {
        // The address was enough; a second opening would take away what the user does there.
        if (link && !isSame(link, launch)) routeDeepLink(host, link);
      });
      if (!address || !isOurs(address)) return false;
      void setBugFenderLog('DEEP_LINK_URL', loggable(address));
      launch = handleOpenURL(address);
      routeDeepLink(host, launch, true);
      void postAppOpenedEvent(address);
      return true;
    },

    followAddress(address) {
      void setBugFenderLog('DEEP_LINK_EVENT', { url: loggable(address) });
      trackAttributionLink(address);
      routeDeepLink(host, handleOpenURL(address));
      void postAppOpenedEvent(address);
    },
  };
}
