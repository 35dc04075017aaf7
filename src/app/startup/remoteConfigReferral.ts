/*
 * Gives each referral page in the store its content, read from the remote settings as JSON or
 * taken from the built-in texts. It runs in every refresh and again after a sign-out. Each page
 * gets a value either way, so nothing from before stays in place.
 */
import type { RemoteConfigKey } from '@/config/remoteConfigKeys';
import { refAndEarn, referrerInnerBanner } from '@/config/strings/referral';
import { CommonBugFender } from '@/platform/logging';
import { getRemoteConfigValue, remote } from '@/helpers/remoteConfig';
import * as referral from '@/store/referralProgram/slice';
import { store } from '@/store/store';

/** A page's content: a record of texts, or a list of terms or questions. */
type Content = NonNullable<Parameters<typeof referral.setRefererFAQsData>[0]>;

/** Hands the texts of the referral pages to the store: the operator's, or else the built-in ones. */
export function applyReferralConfig() {
  // Only null and undefined lead to the built-in content. The cast checks nothing, so the shape is
  // up to the operator.
  const contentOf = (key: RemoteConfigKey, builtIn: unknown) =>
    (getRemoteConfigValue(key, remote.json) ?? builtIn) as Content;
  try {
    // The whole array of actions is built before the first dispatch, so an error while reading one
    // page changes none.
    for (const action of [
      referral.setReferralGlobalData(contentOf('REFERRER_GLOBAL_CONTENT', refAndEarn.global)),
      referral.setReferralMainBanner(
        contentOf('REFERRER_MAIN_BANNER_CONTENT', refAndEarn.referralMainBanner),
      ),
      referral.setReferrerInnerBannerConent(contentOf('REFERRER_INNER_BANNER', referrerInnerBanner)),
      referral.setShareReferrerLinkData(
        contentOf('SHARE_REFERRER_LINK_CONENT', refAndEarn.shareReferrerLink),
      ),
      referral.setYourRewardsScreenData(contentOf('YOUR_REWARD_SCREEN_DATA_CONTENT', refAndEarn.yourRewards)),
      referral.setCongratulationPageData(
        contentOf('REFERRER_CONGRATULATIONS_PAGE', refAndEarn.congratulationPage),
      ),
      referral.setRefererTermsAndConditionData(
        contentOf('REFERRER_TERMS_AND_CONDITION_DATA', refAndEarn.refererTermsAndCondition),
      ),
      referral.setRefererFAQsData(contentOf('REFERRER_FAQS_DATA', refAndEarn.refererFAQs)),
    ])
      store.dispatch(action);
  } catch (error) {
    // Caught here, so that the check for an update, which comes next in a refresh, still runs.
    void CommonBugFender('ReferralConfigErr', error);
  }
}
