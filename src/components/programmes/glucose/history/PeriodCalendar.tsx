/*
 * Shows one month at a time and lets the user page by arrow or swipe from the current month to
 * three months back. The only state held here is how many months away the page is. The chosen days
 * belong to the parent: a pressed day goes out through onPressDay, and the band follows the period
 * that comes back in.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOutside, monthAway, monthOf, weeksOfMonth } from '@/components/ui/calendarDays';
import { today, type Day } from '@/helpers/days';
import { ArrowLeft } from '@/components/ui/icons/ArrowLeft';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { recogniseSwipes } from '@/components/ui/swipes';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import type { Days } from './model';

/**
 * Limits both the paging and the earliest day that can be pressed, so the two stay in step.
 */
const MONTHS_BACK = 3;

type PeriodCalendarProps = { period?: Days; onPressDay: (day: Day) => void };

/** The months that readings are shown of, with a band over the chosen days. */
export function PeriodCalendar({ period, onPressDay }: PeriodCalendarProps) {
  const { bottom } = useWindowEdges();
  // Runs from -MONTHS_BACK to 0, where 0 is the month of today.
  const [monthsAway, setMonthsAway] = useState(0);
  const last = today();
  // Has the same form as the days of the grid, so that comparing the strings compares the dates.
  // Day.js falls back to the last day of a shorter month: from 2024-05-31 it gets to 2024-02-29.
  const first = dayjs(last).subtract(MONTHS_BACK, 'month').format('YYYY-MM-DD');
  const month = monthAway(dayjs(last).toDate(), monthsAway);
  // The new value is worked out from the state at the time of the update, not from this render.
  // The swipe recogniser depends on that, as it keeps the move of the first render for good. At -3
  // a step of -1 gives -4, which is raised to -3 again.
  const move = (by: 1 | -1) => setMonthsAway((away) => Math.max(-MONTHS_BACK, Math.min(0, away + by)));
  // Made once, in the initialiser, so that a gesture under way keeps its recogniser when the
  // calendar renders again.
  const [swipe] = useState(() => recogniseSwipes(move));

  // A press at either end changes nothing even if it gets through, since move clamps the month.
  const arrow = (by: 1 | -1, isEnd: boolean) => {
    const Arrow = by < 0 ? ArrowLeft : ArrowRight;
    return (
      <Touchable
        accessibilityLabel={by < 0 ? 'Previous month' : 'Next month'}
        aria-disabled={isEnd}
        onPress={() => move(by)}
        style={isEnd && viewStyles.disabled}
      >
        <Arrow />
      </Touchable>
    );
  };

  return (
    <View {...swipe.panHandlers} style={[styles.card, { paddingBottom: 32 + bottom }]}>
      <View style={styles.header}>
        {arrow(-1, monthsAway === -MONTHS_BACK)}
        <Text role="heading" aria-level={2} style={styles.month}>
          {dayjs(month).format('MMMM')}
        </Text>
        {arrow(1, monthsAway === 0)}
      </View>
      <View aria-hidden style={styles.week}>
        {[...'MTWTFSS'].map((letter, at) => (
          <Text key={at} style={[styles.day, styles.letter]}>
            {letter}
          </Text>
        ))}
      </View>
      {weeksOfMonth(month).map((week) => (
        <View key={week[0]} style={styles.week}>
          {week.map((day) => {
            // The weeks at the edges also hold days of the neighbouring months. An empty cell
            // takes their place, so that the other days stay below their weekday.
            if (monthOf(day) !== monthOf(dayjs(month).format('YYYY-MM-DD')))
              return <View key={day} style={styles.day} />;
            // If today is 2024-05-20, 19 February is disabled and 20 February is the first day
            // that can be pressed.
            const isDisabled = day < first;
            const isMarked = Boolean(period) && !isOutside(day, period?.from, period?.to);
            return (
              <Touchable
                key={day}
                accessibilityLabel={dayjs(day).format('dddd, D MMMM YYYY')}
                isChosen={isMarked}
                disabled={isDisabled}
                onPress={() => onPressDay(day)}
                style={[
                  styles.day,
                  isMarked && styles.marked,
                  isMarked && day === period?.from && styles.start,
                  isMarked && day === period?.to && styles.end,
                ]}
              >
                <Text style={[styles.number, isDisabled && styles.disabled]}>{Number(day.slice(-2))}</Text>
              </Touchable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * Cells touch each other, so marked neighbours run together into one band. The radius of 18 is
 * half the cell's height; a period of a single day gets both the start and the end style and
 * becomes fully rounded.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    ...viewStyles.sheetColumn,
    padding: 16,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { ...fonts.IBMPlexSansSemiBold(16), color: colors.Grey1 },
  week: { flexDirection: 'row', marginTop: 8 },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 36 },
  letter: { ...fonts.IBMPlexSansRegular(12), lineHeight: 36, textAlign: 'center', color: colors.Grey3 },
  marked: { backgroundColor: colors.Grey4 },
  start: { borderTopLeftRadius: 18, borderBottomLeftRadius: 18 },
  end: { borderTopRightRadius: 18, borderBottomRightRadius: 18 },
  number: { ...fonts.IBMPlexSansMedium(14), color: colors.Grey2 },
  disabled: { color: '#ced3db' },
});
