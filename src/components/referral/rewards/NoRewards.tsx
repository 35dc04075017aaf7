/*
 * Shows a heading, a line of text and an invite button, with the wording taken from the referral
 * content and the action from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useReferralContent } from '../shared/content';

/**
 * While isInviting is true the button is disabled, so a second press cannot start another
 * invitation.
 */
type NoRewardsProps = { isInviting: boolean; onPressInvite: () => void };

/** Stands in place of an empty list of rewards. */
export function NoRewards({ isInviting, onPressInvite }: NoRewardsProps) {
  // The fallback object matters: destructuring an absent noReferralReward would throw, whereas now
  // the texts are merely undefined.
  const { mainHeading, subHeading, buttonText } = useReferralContent().rewards.noReferralReward ?? {};
  return (
    <View style={styles.view}>
      <Text style={styles.heading}>{mainHeading}</Text>
      <Text style={styles.text}>{subHeading}</Text>
      <Button title={buttonText} disabled={isInviting} onPress={onPressInvite} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  heading: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.TEXT_LIGHT_BLUE },
  button: { width: 220, marginTop: 16 },
});
