/*
 * Shows the two kinds of reward on the claimed tab, one for a friend's purchase and one for the
 * user's own sign-up. Both turn into a RewardCard with the same amount format, except that a
 * sign-up without eligibility becomes a plain notice.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useReferralContent } from '../shared/content';
import { dateText, refereeExpiry, type Referee, type Rewards } from '../shared/rewards';
import { RewardCard } from './RewardCard';

/**
 * Both the list and its entries may be null, so both are stripped.
 */
type Claimed = NonNullable<NonNullable<Rewards['claimed']>[number]>;

/**
 * A value of 50 and the type HC give "50HC"; a null part adds nothing.
 */
const amountOf = ({ rewardValue, rewardType }: Pick<Claimed, 'rewardValue' | 'rewardType'>) =>
  `${rewardValue ?? ''}${rewardType ?? ''}`;

/** The reward for a friend who has bought something. */
export const ClaimedReward = ({ reward }: { reward: Claimed }) => (
  <RewardCard isCredited name={reward.name} date={dateText(reward.expiryDate)} amount={amountOf(reward)}>
    {dateText(reward.txnDate)}
  </RewardCard>
);

/** The reward for the user's own sign-up by somebody's link. */
export function RefereeReward({ referee }: { referee: Referee }) {
  const { eligible, notEligible } = useReferralContent().rewards.claimedCard ?? {};
  if (!referee.rewardEligibility)
    return (
      <Text style={styles.text}>
        <Text style={styles.code}>{notEligible?.useYourFirstTnc}</Text>
        {notEligible?.firstThreeMedecineTransition}
      </Text>
    );
  // The date and the text after it are joined directly, so a space between them has to come from
  // the configured text.
  return (
    <RewardCard
      isCredited
      name={referee.name}
      date={dateText(refereeExpiry(referee.registrationDate))}
      amount={amountOf(referee)}
    >
      {`${eligible?.youEarnedRefreePoints ?? ''}\n`}
      {`${dateText(referee.registrationDate)}${eligible?.firstTimeLogin ?? ''}`}
    </RewardCard>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 21, color: colors.SHERPA_BLUE },
  code: fonts.IBMPlexSansBold(14),
});
