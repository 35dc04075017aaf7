import { settings } from '@/config/settings';
import {
  applicationId,
  onAppOpenAttribution,
  onDeepLink,
  onInstallConversion,
  startAttribution,
  type DeepLink,
  type LinkData,
} from '@/platform/attribution/openings';
import { osName } from '@/platform/os';
import { storage } from '@/platform/storage';
import { attempt } from './analytics/senders';
import { clevertapEventForAppsflyerDeeplink, reportInstallAsSource, sourceOf } from './launchSource';
import { checkUniversalURL, isAttributionLink } from './links';
import { setBugFenderLog } from '@/platform/logging';
import { parkPersonalLink, parkTarget, targetOf, type CarePersona } from './parkedLinks';
import type { LinkTarget } from './ports';
import { removeNullFromObj } from './safeAccess';
import { checkSoftHardUpgrade } from './updateCheck';

const WAIT_FOR_LINK = 5000;

let releases: (() => void)[] = [];

/** Stops listening to the attribution service, when the application leaves the front. */
export function APPStateActive() {
  for (const release of releases) release();
  releases = [];
}

type Launch = {
  openRoute: (target: LinkTarget | undefined) => void;
  /** The address that opened the application. */
  openedWith?: string | null;
  /** Called when no link has come after five seconds. */
  onNoLink: (isFirstLaunch: boolean) => void;
  onCarePersona?: (persona: CarePersona) => void;
};

const isTrue = (value: unknown) => ['true', '1'].includes(String(value));

/** Keeps the agent's link and code for the sign-up, and logs what came. */
function keepReferral(data: LinkData, logPrefix = '') {
  for (const [name, key, tag] of [
    ['af_dp', 'deeplink', 'APPS_FLYER_DEEP_LINK'],
    ['af_sub1', 'deeplinkReferalCode', 'APPS_FLYER_DEEP_LINK_Referral_Code'],
  ] as const) {
    const value = data[name];
    if (!value) continue;
    void storage.set(key, String(value)).catch(() => {});
    void setBugFenderLog(logPrefix + tag, value);
  }
  void setBugFenderLog(`${logPrefix}APPS_FLYER_DEEP_LINK_COMPLETE`, data);
}

const keepReferrer = (data: LinkData) =>
  void storage
    .set(
      'app_referral_data',
      JSON.stringify({
        af_channel: data.af_channel,
        af_referrer_customer_id: data.referrerId,
        campaign: data.campaignId,
        rewardId: data.rewardId,
        shortlink: data.shortlink,
        installTime: data.install_time,
      }),
    )
    .catch(() => {});

/**
 * Starts the attribution service, once in a run. Resolves when the service tells how the application was
 * installed: with the code of the agent who brought the user, empty after the first launch.
 */
export function InitiateAppsFlyer({ openRoute, openedWith, onNoLink, onCarePersona }: Launch) {
  return new Promise<{ agentReferralCode: string }>((resolve) => {
    let isFirstLaunch = false;
    let isLinkSeen = false;
    // The service tells of web addresses only: after one of our own scheme the first link it tells of is a later one.
    let openingAddress = openedWith?.startsWith('http') ? openedWith : '';

    startAttribution({
      developerKey: settings.keys.attribution,
      applicationId: osName === 'ios' ? settings.accounts.appStoreId : (applicationId ?? ''),
      isDebug: true,
    });

    function takeInstall(data: LinkData) {
      isFirstLaunch = isTrue(data.is_first_launch);
      resolve({ agentReferralCode: isFirstLaunch ? String(data.af_sub1 ?? '') : '' });
      if (!isFirstLaunch) return;
      keepReferral(data);
      parkPersonalLink(data, onCarePersona);
      if (data.linkToUse === 'ForReferrarInstall') keepReferrer(data);
    }

    function takeLink({ isDeferred, status, data }: DeepLink) {
      // It belongs to the first link alone: a later one must not open the first page again.
      const opening = openingAddress;
      openingAddress = '';
      // The application opens addresses of its own scheme itself.
      if (osName === 'android' && String(data.deep_link_value).includes('vudovuderovozi://')) return;
      isLinkSeen = true;
      if (isDeferred) {
        reportInstallAsSource();
        parkTarget(targetOf(data.deep_link_value));
        if (status === 'success') clevertapEventForAppsflyerDeeplink(removeNullFromObj({ ...data }));
        return;
      }
      parkPersonalLink(data, onCarePersona);
      clevertapEventForAppsflyerDeeplink(sourceOf(opening, data));
      if (checkUniversalURL(opening).universal) {
        openRoute(targetOf(opening));
        return;
      }
      const isShortLink = isAttributionLink(opening);
      const found = (!isShortLink && targetOf(opening)) || targetOf(data.deep_link_value);
      if (!found) return;
      const target = { ...found, documentId: data.documentId as string | undefined };
      parkTarget(target);
      openRoute(target);
    }

    releases = [
      onInstallConversion((data) => attempt(() => takeInstall(data))),
      onAppOpenAttribution((data) => {
        if (osName === 'ios') keepReferral(data, 'onAppOpenAttribution_');
      }),
      onDeepLink((link) => attempt(() => takeLink(link))),
    ];
    setTimeout(() => {
      if (!isLinkSeen) onNoLink(isFirstLaunch);
      void checkSoftHardUpgrade();
    }, WAIT_FOR_LINK);
  });
}
