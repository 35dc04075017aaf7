/*
 * Draws the bar confirming that the membership is in the cart, with a status role so that screen
 * readers can announce it. It keeps no state or timer of its own.
 */
import { StyleSheet } from 'react-native';
import { GreenCircleTick } from '@/components/ui/icons/GreenCircleTick';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';

/** The page takes it away after a while. */
export const MembershipAddedToast = () => (
  <News role="status" style={styles.bar}>
    <GreenCircleTick />
    <Text style={styles.text}>{pharmacyStrings.membershipAddedToCart}</Text>
  </News>
);

/**
 * The text takes the width left beside the tick, and `minHeight` lets the bar grow when it wraps.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 20,
    backgroundColor: colors.COMMON_TOAST_BG,
  },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, color: colors.WHITE },
});
