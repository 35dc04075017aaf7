/*
 * Draws the weeks of one month as rows of day cells. The month comes from weeksOfMonth, and the
 * caller decides through its props which day is selected, which are disabled and what a press
 * does.
 */
import { StyleSheet, View } from 'react-native';
import { dayOf, type Day } from '@/helpers/days';
import { monthOf, weeksOfMonth } from './calendarDays';
import { DayCell } from './DayCell';

type MonthViewProps = {
  /** Any date of the month. */
  month: Date;
  /**
   * Compared with ===, so it must be the very value that weeksOfMonth yields for that day.
   */
  selected: Day;
  isDisabled: (day: Day) => boolean;
  onPressDay: (day: Day) => void;
};

export function MonthView({ month, selected, isDisabled, onPressDay }: MonthViewProps) {
  // Tells the month's own days from those of its neighbours in the first and last weeks. Their
  // places stay empty but keep their width, so the columns remain aligned.
  const thisMonth = monthOf(dayOf(month));
  return (
    <View style={styles.month}>
      {weeksOfMonth(month).map((week, row) => (
        // Keys are places, not days, so that another month is drawn into the same cells.
        <View key={row} style={styles.week}>
          {week.map((day, column) => (
            <View key={column} style={styles.day}>
              {monthOf(day) === thisMonth && (
                <DayCell
                  day={day}
                  selected={day === selected}
                  disabled={isDisabled(day)}
                  onPress={onPressDay}
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingBottom: 5 },
  week: { flexDirection: 'row', marginHorizontal: 10, paddingTop: 12, paddingBottom: 15 },
  day: { flex: 1, alignItems: 'center', marginTop: -11 },
});
