/*
 * Draws a ring that empties as the seconds run out, with the time left in its middle. It keeps no
 * clock of its own: the caller passes secondsLeft, and CHECKING is the full span that it is
 * measured against.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { payment } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';
import { CHECKING } from './usePaidOrder';

const SIZE = 102;
const RING = 7;
/**
 * Half the stroke falls outside the radius, so it is taken off here: 47.5 + 3.5 = 51, just half of
 * SIZE. With a larger radius the edge of the ring would be cut off.
 */
const RADIUS = (SIZE - RING) / 2;
/**
 * The circumference, about 298. It serves as one dash, which the offset pushes out of sight:
 * nothing is hidden at the start, about 149 at half time, everything at 0.
 */
const LENGTH = 2 * Math.PI * RADIUS;

const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: RING, fill: 'none' };

/** Counts down while the back end is asked what became of the payment. */
export const Checking = ({ secondsLeft }: { secondsLeft: number }) => (
  <View style={styles.block}>
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={styles.circle}>
        <Circle {...ring} stroke={colors.WHITE} />
        <Circle
          {...ring}
          stroke={colors.APP_GREEN}
          strokeLinecap="round"
          strokeDasharray={LENGTH}
          strokeDashoffset={LENGTH * (1 - secondsLeft / CHECKING)}
        />
      </Svg>
      <Text {...generateTestID('secondsLeft')} accessibilityLabel={undefined} style={styles.time}>
        {`00:${String(secondsLeft).padStart(2, '0')}`}
      </Text>
    </View>
    <Text role="heading" aria-level={1} style={styles.title}>
      {payment.pleaseWait}
    </Text>
    <Text role="status" style={styles.text}>
      We are checking your payment status
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, padding: 20 },
  ring: { alignItems: 'center', justifyContent: 'center', width: SIZE, height: SIZE, marginBottom: 12 },
  // Turned so that the ring begins at the top.
  circle: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  time: { ...fonts.IBMPlexSansBold(20), color: colors.SHERPA_BLUE },
  title: { ...fonts.IBMPlexSansBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
