/*
 * Loads the rewards of the current patient and keeps the state of the rewards page: the chosen
 * tab, the cleaned lists and the invite action. An answer passes through entriesOf before it is
 * counted or shown, so the pages deal with real entries.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { updateUserProfileWithReferrInformation } from '@/helpers/identities';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { askForRewards, type Rewards } from '../shared/rewards';
import { useInvite } from '../shared/useInvite';
import { useReferralEvent } from '../shared/useReferralEvent';

type RewardsTab = 'claimed' | 'pending';

/**
 * A missing list becomes empty and null entries are dropped.
 */
const entriesOf = <Entry>(list: readonly (Entry | null)[] | null | undefined) =>
  (list ?? []).filter((entry) => entry !== null);

export function useYourRewards() {
  const navigation = useNavigation();
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const post = useReferralEvent('Your Reward page');
  const invite = useInvite();
  const [tab, setTab] = useState<RewardsTab>('claimed');

  const {
    state,
    answer: rewards,
    retry,
  } = useLoad<Rewards | undefined>(
    'ShareReferralLink_generatingCampaignId',
    async (known) => {
      const found = await askForRewards(client, patientId);
      // An empty answer keeps what was known before, so a refresh does not wipe the page.
      if (!found) return known;
      // Two claimed and one pending friend are reported as 3; the user's own sign-up is not
      // counted.
      updateUserProfileWithReferrInformation(
        entriesOf(found.claimed).length + entriesOf(found.pending).length,
      );
      return found;
    },
    { key: patientId, onFailure: () => handleGraphQlError() },
  );

  // A referee without a name is treated as absent. After a failed first load isKnown is true
  // although there are no rewards, and without a patient isLoading stays false.
  return {
    tab,
    setTab,
    total: rewards ? rewards.totalRewardValue : 0,
    claimed: entriesOf(rewards?.claimed),
    pending: entriesOf(rewards?.pending),
    referee: rewards?.referee?.name ? rewards.referee : undefined,
    /** Before the first answer nobody is told that they have no rewards. */
    isKnown: rewards !== undefined || state !== 'loading',
    isLoading: patientId !== '' && state === 'loading',
    refresh: retry,
    leave: () => navigation.goBack(),
    isInviting: invite.isBusy,
    inviteFriend: () =>
      invite.shareOnWhatsApp('OnWhatsupShare', () =>
        post(CleverTapEventName.REFER_EARN_CTA_CLICKED, 'Whatsapp'),
      ),
  };
}
