import { StyleSheet, View } from 'react-native';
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
    <View style={styles.middle}>
      <EmptyState
        title={mainHeading}
        text={hasFriends ? undefined : subHeading}
        button={buttonText}
        isBusy={isInviting}
        onPress={onPressInvite}
        style={styles.card}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  card: { margin: 0 },
});
