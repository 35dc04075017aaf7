/*
 * Draws the bookable days as a horizontal row of radio buttons under the name of a month. It keeps
 * no state: the parent passes the selected day and the days known to be empty, and a tap goes back
 * through `onSelect`, after which new props move the highlight.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { Day } from '@/helpers/days';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type DayStripProps = {
  days: readonly Day[];
  selected: Day;
  /**
   * These days are only dimmed. They can still be tapped, so the user can look at a day that was
   * passed over.
   */
  emptyDays: readonly Day[];
  onSelect: (day: Day) => void;
};

export function DayStrip({ days, selected, emptyDays, onSelect }: DayStripProps) {
  // Follows the selected day, not the whole strip. If the strip runs from 30 January to 3
  // February, the title stays on January until a February day is selected.
  const month = dayjs(selected).format('MMMM YYYY');
  return (
    <View style={styles.box}>
      <Text style={styles.month}>{month}</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        <View role="radiogroup" aria-label={month} style={styles.days}>
          {days.map((day) => {
            // Days are compared by value here and in `emptyDays.includes`, and they serve as keys,
            // so a day may appear only once in `days`.
            const isSelected = day === selected;
            const weekday = dayjs(day).format('ddd');
            const date = dayjs(day).format('DD');
            return (
              <Touchable
                key={day}
                {...generateTestID('button-testSlotSelection')}
                role="radio"
                aria-checked={isSelected}
                onPress={() => onSelect(day)}
                style={[styles.day, isSelected && styles.selected, emptyDays.includes(day) && styles.empty]}
              >
                <Text style={[styles.date, isSelected && styles.onSelected]}>{date}</Text>
                <Text style={[styles.weekday, isSelected && styles.onSelected]}>{weekday}</Text>
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` with centring keeps a short strip in the middle, while a longer one scrolls. Five
 * days take 5 × 52 + 4 × 8 = 292, or 316 with the padding on both sides.
 */
const styles = StyleSheet.create({
  box: { gap: 4, paddingVertical: 6, borderWidth: 1, borderRadius: 10, borderColor: colors.SEPARATOR_LINE },
  month: { ...fonts.IBMPlexSansMedium(13), textAlign: 'center', color: colors.SHERPA_BLUE },
  strip: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 12 },
  days: { flexDirection: 'row', gap: 8 },
  day: { alignItems: 'center', justifyContent: 'center', width: 52, height: 48, borderRadius: 8 },
  selected: { backgroundColor: colors.APP_GREEN },
  empty: { opacity: 0.6 },
  date: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  weekday: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16, color: colors.SHERPA_BLUE },
  onSelected: { color: colors.WHITE },
});
