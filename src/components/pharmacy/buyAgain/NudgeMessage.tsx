/*
 * Draws the membership line in one of two wordings, with a logo and a divider before the one for
 * members. It does not look at `show` or at empty texts: the bar asks isNudgeShown first and
 * mounts this component when there is something to say.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { belongsToMember } from '@/store/pharmacyCart/slice';
import type { NudgeSettings } from './model';

/** One line about the membership. */
export function NudgeMessage({ nudgeMessage: nudge }: { nudgeMessage: NudgeSettings }) {
  const { isOrvanaExpired } = useSelector(orvanaMembershipSelector);
  // An expired membership counts as none, so its holder gets the other wording and no logo. The
  // selector stands left of `&&` because a hook must run on every render; on the right it would be
  // skipped for expired members.
  const isMember = useSelector(belongsToMember) && !isOrvanaExpired;
  return (
    <View style={styles.band}>
      {isMember && (
        <>
          <OrvanaLogo resizeMode="contain" style={styles.logo} />
          <View style={styles.line} />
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
    minHeight: 32,
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: '#FFF5DE',
  },
  logo: { width: 40, height: 20 },
  line: { width: 1, height: 16, backgroundColor: 'rgba(2, 71, 91, 0.3)' },
  text: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, lineHeight: 16, color: colors.SHERPA_BLUE },
});
