/*
 * Draws a coloured band with one of two texts set up by the operator, depending on whether the
 * user counts as a member. Membership is worked out from two store slices on each render, so the
 * text changes and the logo with its dividing line comes or goes as soon as either slice does. The
 * `show` field is not read here: once rendered, the band is drawn whatever it says.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

/** As the operator sets it up for a page. */
export type Nudge = { show?: string; nudgeMessage?: string; nudgeMessageNonOrvana?: string };

/** What a membership does for the user, or would do. */
export function NudgeMessage({ nudgeMessage: nudge }: { nudgeMessage: Nudge }) {
  const { isOrvanaExpired } = useSelector(orvanaMembershipSelector);
  const { cartSubscriptionDetails } = useSelector(pharmacyCartSelector);
  // Both conditions must hold. A subscription id with an expired membership gives the non-member
  // text without the logo, and so does a cart whose subscription details are still undefined.
  const isMember = Boolean(cartSubscriptionDetails?.userSubscriptionId) && !isOrvanaExpired;
  return (
    <View style={styles.band}>
      {isMember && (
        <>
          <OrvanaLogo resizeMode="contain" style={styles.logo} />
          <View style={styles.rule} />
        </>
      )}
      <Text style={styles.text}>{isMember ? nudge.nudgeMessage : nudge.nudgeMessageNonOrvana}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 16,
    backgroundColor: '#FFF5DE',
  },
  logo: { width: 36, height: 20 },
  rule: { width: 1, height: 16, backgroundColor: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, lineHeight: 17, color: colors.SHERPA_BLUE },
});
