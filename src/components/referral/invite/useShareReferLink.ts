/*
 * Gives the page that shares a referral link its state and its actions. Once a patient is known, a
 * link is made ahead of time, and the patient's rewards are asked for because their referee part
 * yields the expiry shown. Copying and sharing go through useInvite, which waits for that early
 * link and makes another if the store has none. Their events are posted from callbacks that run
 * after the copy or share has succeeded.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useClient } from '@/graphql/client/context';
import { CleverTapEventName as events } from '@/helpers/analytics/names';
import { goTo } from '@/helpers/goTo';
import { navigateToHome } from '@/helpers/navigation';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { askForRewards, refereeExpiry, type Referee } from '../shared/rewards';
import { useInvite } from '../shared/useInvite';
import { useReferralEvent } from '../shared/useReferralEvent';

const DEEPLINK = 'deeplink';
const TOAST_MS = 2000;

/** Until when the user can spend the reward for having been invited; undefined where there is none any more. */
export function rewardExpiryOf(referee: Referee | null | undefined) {
  // A sign-up 29 days ago gives an expiry one day ahead, which is returned. One 30 days ago gives
  // an expiry that is no longer after now, so the result is undefined.
  const expiry = refereeExpiry(referee?.registrationDate);
  return referee?.name && referee.rewardEligibility && expiry && dayjs().isBefore(expiry)
    ? expiry
    : undefined;
}

export function useShareReferLink() {
  const navigation = useNavigation<Navigation>();
  const { comingFrom } = (useRoute().params ?? {}) as { comingFrom?: string };
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const post = useReferralEvent('Referral page');
  const invite = useInvite();
  const [isCopied, setCopied] = useState(false);

  useEffect(() => tagScreenForUxCam(uxCamScreenName['refer&Earn']), []);
  // useInvite builds its functions anew when it renders. As a dependency of the effect below,
  // prepare would make further links without a new patient; an effect event calls the latest one
  // and stays out of the list.
  const prepare = useEffectEvent(invite.prepare);
  useEffect(() => {
    // Without an id the link would be made for an empty referrer and credit nobody.
    if (patientId) prepare();
  }, [patientId]);
  const rewards = useLoad('ShareReferralLink_generatingCampaignId', () => askForRewards(client, patientId), {
    key: patientId,
  });
  const reportView = useEffectEvent(() => post(events.REFERRAL_HOMEPAGE_VIEWED, comingFrom ?? DEEPLINK));
  useEffect(() => reportView(), [comingFrom]);
  useBackPress(useIsFocused() && comingFrom === DEEPLINK, () => navigateToHome({}, true));

  useEffect(() => {
    // The cleanup also runs when the page goes away, so the timer cannot fire after that.
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setCopied(false), TOAST_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);

  return {
    rewardExpiry: rewardExpiryOf(rewards.answer?.referee),
    isCopied,
    isBusy: invite.isBusy,
    leave: () => navigation.goBack(),
    spend: () => goTo({ name: AppRoutes.MEDICINES }),
    inviteOnWhatsApp: () =>
      invite.shareOnWhatsApp('OnWhatsUpShare', () => post(events.REFERAL_LINK_SHARE, 'Whatsapp')),
    copyLink: () =>
      invite.copyLink(() => {
        setCopied(true);
        post(events.REFERAL_LINK_SHARE, 'Copy Link');
      }),
    openTerms() {
      post(events.REFERRAL_TNC_FAQ_CLICKED, 'TnC');
      navigation.navigate(AppRoutes.RefererTermsAndCondition);
    },
    openQuestions() {
      post(events.REFERRAL_TNC_FAQ_CLICKED, 'FAQ');
      navigation.navigate(AppRoutes.RefererFAQ);
    },
    openRewards() {
      post(events.REFERRAL_CHECK_REWARDS_CLICKED, 'Referral Page');
      navigation.navigate(AppRoutes.YourRewardsScreen);
    },
  };
}
