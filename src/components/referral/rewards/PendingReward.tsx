import { replaceVariableInString } from '@/helpers/text';
import { useReferralContent } from '../shared/content';
import { dateText, type Rewards } from '../shared/rewards';
import { RewardCard } from './RewardCard';

type Pending = NonNullable<NonNullable<Rewards['pending']>[number]>;

/** A friend who has bought nothing yet, or who brings no reward because the user has had too many. */
export function PendingReward({ friend }: { friend: Pending }) {
  const texts = useReferralContent().rewards.pendingCard ?? {};
  return (
    <RewardCard name={friend.name}>
      {friend.rewardEligibility
        ? replaceVariableInString(texts.signedUpPurchasePending, {
            signedUpDate: dateText(friend.registrationDate),
          })
        : texts.notEligibleForRewardMaxLimitReadched}
    </RewardCard>
  );
}
