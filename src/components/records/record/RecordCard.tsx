/*
 * Draws the card at the top of a record page. `linesOf` and `datesOf` choose the texts for the
 * category, and this code gives them their size, an optional tick and a ruled-off block for the
 * dates. Lines without text have already been dropped, so every line here is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { RoundGreenTickIcon } from '@/components/ui/icons/RoundGreenTickIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { datesOf, linesOf, type Category, type HealthRecord } from './model';

type RecordCardProps = { category: Category; record: HealthRecord };

/** What a record is, where it comes from and when it was. */
export function RecordCard({ category, record }: RecordCardProps) {
  // The heading is shown even when there is no date: a report without one says just "Checkup
  // Date".
  const dates = datesOf(category, record);
  return (
    <View style={styles.card}>
      {linesOf(category, record).map(({ text, isLarge, hasTick }, at) => (
        <View key={at} style={styles.line}>
          <Text style={isLarge ? styles.name : styles.text}>{text}</Text>
          {hasTick && <RoundGreenTickIcon style={styles.tick} />}
        </View>
      ))}
      <View style={styles.dates}>
        <Text style={styles.text}>{dates.heading}</Text>
        {!!dates.text && <Text style={styles.date}>{dates.text}</Text>}
      </View>
    </View>
  );
}

/**
 * `flexShrink` makes a long name wrap and leave room for the tick beside it, which keeps its width
 * of 18.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 20, padding: 16, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // `minWidth: 0` lets a long number without blanks break, too.
  name: {
    ...fonts.IBMPlexSansSemiBold(20),
    flexShrink: 1,
    minWidth: 0,
    lineHeight: 28,
    color: colors.SHERPA_BLUE,
  },
  tick: { width: 18, height: 18 },
  text: {
    ...fonts.IBMPlexSansMedium(14),
    flexShrink: 1,
    minWidth: 0,
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
  },
  dates: {
    marginTop: 8,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: 'rgba(2, 71, 91, 0.2)',
  },
  date: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
