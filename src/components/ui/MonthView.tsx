import { StyleSheet, View } from 'react-native';
import { isSameMonth, weeksOfMonth, type Day } from './calendarDays';
import { DayCell } from './DayCell';
import { colors } from './theme';

type MonthViewProps = {
  /** Any date of the month. */
  month: Date;
  selected: Day;
  isDisabled: (day: Day) => boolean;
  onPressDay: (day: Day) => void;
};

export function MonthView({ month, selected, isDisabled, onPressDay }: MonthViewProps) {
  return (
    <View style={styles.month}>
      {weeksOfMonth(month).map((week) => (
        <View key={week[0]} style={styles.week}>
          {week.map((day) => (
            <View key={day} style={styles.day}>
              {isSameMonth(day, month) && (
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
  month: { paddingBottom: 5, backgroundColor: colors.CARD_BG },
  week: { flexDirection: 'row', marginHorizontal: 10, paddingTop: 12, paddingBottom: 15 },
  day: { flex: 1, alignItems: 'center', marginTop: -11 },
});
