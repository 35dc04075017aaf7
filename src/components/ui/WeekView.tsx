/*
 * Shows one week as a row of day cells and reports a tapped day as a Date. The week is counted
 * from the selected date by weeksAway, which swipes and the ref's handle change by one; selecting
 * another day sets it back to 0. Moving between weeks selects nothing.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayOf } from '@/helpers/days';
import { dateOf, isOutside, weekOf } from './calendarDays';
import { DayCell } from './DayCell';
import { recogniseSwipes } from './swipes';

export type WeekViewHandle = { getPreviousWeek: () => void; getNextWeek: () => void };

type WeekViewProps = {
  ref?: Ref<WeekViewHandle>;
  /** The selected date; its week shows first. */
  date: Date;
  minDate?: Date;
  maxDate?: Date;
  onTapDate: (date: Date) => void;
};

export function WeekView({ ref, date, minDate, maxDate, onTapDate }: WeekViewProps) {
  const selected = dayOf(date);
  const [weeksAway, setWeeksAway] = useState(0);
  const [lastSelected, setLastSelected] = useState(selected);
  // Setting state while rendering makes React render again before it draws the children, so the
  // new date never shows with the old offset. Storing the new day makes the condition false and
  // ends the repetition.
  if (selected !== lastSelected) {
    setLastSelected(selected);
    setWeeksAway(0);
  }
  // The swipes and the handle are created once and keep the move of the first render. It still
  // counts correctly, because it updates from the current number of weeks.
  const move = (by: number) => setWeeksAway((weeks) => weeks + by);
  useImperativeHandle(ref, () => ({ getPreviousWeek: () => move(-1), getNextWeek: () => move(1) }), []);
  const [swipe] = useState(() => recogniseSwipes(move));

  const first = minDate && dayOf(minDate);
  const last = maxDate && dayOf(maxDate);
  return (
    <View {...swipe.panHandlers} style={styles.strip}>
      {weekOf(date, weeksAway).map((day, place) => (
        <View key={place} style={styles.day}>
          <DayCell
            day={day}
            selected={day === selected}
            disabled={isOutside(day, first, last)}
            onPress={(tapped) => onTapDate(dateOf(tapped))}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    height: 48,
    paddingHorizontal: 5,
    paddingBottom: 7,
  },
  day: { flex: 1, alignItems: 'center' },
});
