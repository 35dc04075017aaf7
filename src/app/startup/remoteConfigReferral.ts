import type { RemoteConfigKey } from '@/config/remoteConfigKeys';
import { CommonBugFender } from '@/helpers/logging';
import { getRemoteConfigValue, remote } from '@/helpers/remoteConfig';
import * as referral from '@/store/referralProgram/slice';
import { store } from '@/store/store';

const contents = [
  ['REFERRER_GLOBAL_CONTENT', referral.setReferralGlobalData],
  ['REFERRER_MAIN_BANNER_CONTENT', referral.setReferralMainBanner],
  ['REFERRER_INNER_BANNER', referral.setReferrerInnerBannerConent],
  ['SHARE_REFERRER_LINK_CONENT', referral.setShareReferrerLinkData],
  ['YOUR_REWARD_SCREEN_DATA_CONTENT', referral.setYourRewardsScreenData],
  ['REFERRER_CONGRATULATIONS_PAGE', referral.setCongratulationPageData],
  ['REFERRER_TERMS_AND_CONDITION_DATA', referral.setRefererTermsAndConditionData],
  ['REFERRER_FAQS_DATA', referral.setRefererFAQsData],
] as const satisfies readonly (readonly [RemoteConfigKey, unknown])[];

/** Hands the texts of the referral pages to the store: the operator's, or else the built-in ones. */
export async function applyReferralConfig() {
  try {
    for (const [key, set] of contents) {
      const content = getRemoteConfigValue(key, remote.json) as Record<string, unknown> | undefined;
      if (content) store.dispatch(set(content));
    }
  } catch (error) {
    void CommonBugFender('ReferralConfigErr', error);
  }
}
