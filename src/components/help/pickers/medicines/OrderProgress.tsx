/*
 * Draws the result of progressOf as a plain line for a failed or finished order, and otherwise as
 * two parts with an icon between them.
 */
import { StyleSheet, View } from 'react-native';
import { OrderPlacedIcon } from '@/components/ui/icons/OrderPlacedIcon';
import { colors } from '@/components/ui/theme';
import type { progressOf } from './model';

/**
 * Must match the full way in progressOf. A progress of 1 gives the parts the widths 1 and 3, which
 * puts the icon about a quarter along.
 */
const STEPS = 4;

/** A line on which the order moves from left to right. */
export function OrderProgress({ progress }: { progress: ReturnType<typeof progressOf> }) {
  // Both words have to be dealt with first, as the subtraction below needs a number.
  if (progress === 'failed') return <View style={[styles.line, styles.failed]} />;
  if (progress === 'finished') return <View style={[styles.line, styles.finished]} />;
  return (
    <View style={styles.row}>
      <View style={[styles.part, styles.passed, { flex: progress }]} />
      <OrderPlacedIcon style={styles.icon} resizeMode="contain" />
      <View style={[styles.part, styles.ahead, { flex: STEPS - progress }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 4, marginVertical: 12, borderRadius: 2 },
  failed: { backgroundColor: colors.D4_GRAY, opacity: 0.5 },
  finished: { backgroundColor: colors.APP_GREEN },
  row: { flexDirection: 'row', alignItems: 'center' },
  part: { height: 4, borderRadius: 2 },
  passed: { backgroundColor: colors.SKY_BLUE },
  ahead: { backgroundColor: colors.APP_GREEN, opacity: 0.3 },
  icon: { width: 28, height: 28 },
});
