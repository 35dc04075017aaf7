/*
 * Draws one small mark per page in a centred row, the mark at index `current` being 14 wide and
 * green instead of 8 and grey. For a count of 0 or 1 it gives `false`, which draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

/** Which of several pages shows. */
export const Dots = ({ count, current }: { count: number; current: number }) =>
  count > 1 && (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index === current && styles.current]} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 25 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.LIGHT_GRAY },
  current: { width: 14, backgroundColor: colors.APP_GREEN },
});
