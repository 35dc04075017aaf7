/*
 * Draws a dot, a title and, if there is one, a value at the right. The title takes the free width
 * and the value at most half of the row, so long texts wrap beside each other.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type BulletRowProps = { title?: string | null; /** Stands at the right. */ value?: string | null };

/** One thing that a record says; nothing without a title. */
export function BulletRow({ title, value }: BulletRowProps) {
  if (!title) return null;
  return (
    <View style={styles.row}>
      <View style={styles.dot} />
      <Text style={styles.title}>{title}</Text>
      {!!value && <Text style={styles.value}>{value}</Text>}
    </View>
  );
}

/**
 * The dot starts 8 down and is 5 high, so its centre lies at 10.5, about the middle of the title's
 * first line of 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 4 },
  dot: { width: 5, height: 5, marginTop: 8, borderRadius: 2.5, backgroundColor: colors.SHERPA_BLUE },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  value: {
    ...fonts.IBMPlexSansRegular(14),
    flexShrink: 1,
    maxWidth: '50%',
    lineHeight: 20,
    textAlign: 'right',
    color: colors.SHERPA_BLUE,
  },
});
