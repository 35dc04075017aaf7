import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/ui/EmptyState';
import { useReferralContent } from '../shared/content';

type NoRewardsProps = {
  /** The other list is not empty: friends have signed up by the user's link. */
  hasFriends: boolean;
  isInviting: boolean;
  onPressInvite: () => void;
};

/** Stands in place of an empty list of rewards. */
export function NoRewards({ hasFriends, isInviting, onPressInvite }: NoRewardsProps) {
  const { mainHeading = '', subHeading, buttonText } = useReferralContent().rewards.noReferralReward ?? {};
  return (
    <EmptyState
      title={mainHeading}
      text={hasFriends ? undefined : subHeading}
      button={buttonText}
      isBusy={isInviting}
      onPress={onPressInvite}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({ card: { margin: 0 } });
