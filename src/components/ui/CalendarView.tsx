/*
 * Shows a month or a week of days under a header with arrows, and tells the parent which day is
 * pressed. The parent owns the selected date and the mode; the component itself keeps the date
 * that the view is opened at, which may lie in another month than the selection. Picking a day,
 * changing the mode or receiving another selected day brings the two together again. In month mode
 * the arrows move that date, while in week mode they call the week view through its ref.
 */
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { dayOf, today, type Day } from '@/helpers/days';
import { dateOf, isOutside, monthAway } from './calendarDays';
import { ArrowLeft } from './icons/ArrowLeft';
import { ArrowRight } from './icons/ArrowRight';
import { DropdownBlueDown } from './icons/DropdownBlueDown';
import { DropdownBlueUp } from './icons/DropdownBlueUp';
import { MonthView } from './MonthView';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';
import { WeekView, type WeekViewHandle } from './WeekView';

export const CALENDAR_TYPE = { MONTH: 'MONTH', WEEK: 'WEEK' } as const;
export type CalendarType = keyof typeof CALENDAR_TYPE;

type CalendarViewProps = {
  /** The selected date. */
  date: Date;
  minDate?: Date;
  maxDate?: Date;
  /**
   * Left out, it counts as MONTH. The parent must hand back the type it is told, or the mode does
   * not change.
   */
  calendarType?: CalendarType;
  /** Offers to change between month and week. */
  showWeekView?: boolean;
  onPressDate: (date: Date) => void;
  onCalendarTypeChanged?: (type: CalendarType) => void;
  /**
   * Runs for the arrows in month mode; picking a day or moving by weeks does not call it.
   */
  onMonthChanged?: (date: Date) => void;
  /** "Tests": nothing after today can be picked unless a last date is given. */
  source?: string;
  styles?: StyleProp<ViewStyle>;
};

export function CalendarView(props: CalendarViewProps) {
  const { date, minDate, maxDate, calendarType, showWeekView = true, source } = props;
  const isWeek = calendarType === CALENDAR_TYPE.WEEK;
  // Filled while the week view is mounted, so it is null in month mode.
  const week = useRef<WeekViewHandle>(null);

  const selected = dayOf(date);
  // A date within the month or week on view, not the selection. The header's month name comes from
  // it.
  const [shown, setShown] = useState(date);
  const [lastSelected, setLastSelected] = useState(selected);
  // Follows a date that the parent changes. Setting state during render makes React render again
  // before anything is drawn, so the old month does not flash up. Days are compared, not Date
  // objects: a parent that passes a new Date for the same day does not pull the user back from a
  // month they browsed to. lastSelected must be set as well, or this would repeat without end.
  if (selected !== lastSelected) {
    setLastSelected(selected);
    setShown(date);
  }

  // Moves the view at once, without waiting for the parent to accept the date.
  const pick = (picked: Date) => {
    props.onPressDate(picked);
    setShown(picked);
  };
  // Takes -1 or 1. The selection stays, so two steps on from November show January with the
  // selected day out of view.
  const moveMonth = (by: number) => {
    const month = monthAway(shown, by);
    setShown(month);
    props.onMonthChanged?.(month);
  };
  const changeType = () => {
    // Drops any browsing, so the new mode opens around the selected date: from February back to
    // the week of 30 November.
    setShown(date);
    props.onCalendarTypeChanged?.(isWeek ? CALENDAR_TYPE.MONTH : CALENDAR_TYPE.WEEK);
  };
  const monthName = dayjs(shown).format('MMM YYYY');
  const first = minDate && dayOf(minDate);
  const last = maxDate && dayOf(maxDate);
  // Used for the days of the month view. For "Tests" a missing last date is replaced by today:
  // with 11 June as both minDate and today, the 12th is disabled. Without a minDate nothing is
  // disabled for that source, even after a given maxDate.
  const isDisabled = (day: Day) =>
    source === 'Tests'
      ? Boolean(first) && isOutside(day, first, last ?? today())
      : isOutside(day, first, last);

  return (
    <View style={[viewStyles.cardContainer, props.styles]}>
      <View style={styles.header}>
        <Touchable
          {...generateTestID('button-arrowLeft')}
          accessibilityLabel={isWeek ? 'Previous week' : 'Previous month'}
          opacity={0.5}
          onPress={() => (isWeek ? week.current?.getPreviousWeek() : moveMonth(-1))}
        >
          <ArrowLeft />
        </Touchable>
        <View style={styles.title}>
          <Text {...generateTestID('calendarDate')} accessibilityLabel={monthName} style={styles.month}>
            {monthName}
          </Text>
          {showWeekView && (
            <Touchable
              {...generateTestID(isWeek ? 'button-dropDown' : 'button-dropDownUp')}
              accessibilityLabel={isWeek ? 'Show the month' : 'Show the week'}
              opacity={0.5}
              onPress={changeType}
            >
              {isWeek ? <DropdownBlueDown /> : <DropdownBlueUp />}
            </Touchable>
          )}
        </View>
        <Touchable
          {...generateTestID('button-arrowRight')}
          accessibilityLabel={isWeek ? 'Next week' : 'Next month'}
          opacity={0.5}
          onPress={() => (isWeek ? week.current?.getNextWeek() : moveMonth(1))}
        >
          <ArrowRight />
        </Touchable>
      </View>
      {weekdays}
      {isWeek ? (
        <WeekView ref={week} date={shown} minDate={minDate} maxDate={maxDate} onTapDate={pick} />
      ) : (
        <View style={styles.body}>
          <MonthView
            month={shown}
            selected={selected}
            isDisabled={isDisabled}
            onPressDay={(day) => pick(dateOf(day))}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Must stand above the weekday row, which reads these styles as soon as the module loads.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(2, 71, 91, 0.3)',
  },
  title: { flexDirection: 'row', alignItems: 'center' },
  month: { ...fonts.IBMPlexSansMedium(14), color: colors.LIGHT_BLUE },
  weekdays: { flexDirection: 'row', alignSelf: 'center', width: '97.4%', marginVertical: 14 },
  weekday: {
    ...fonts.IBMPlexSansSemiBold(12),
    flex: 1,
    letterSpacing: 0.3,
    textAlign: 'center',
    color: '#80a3ad',
  },
  body: { marginTop: 8.5 },
});

/**
 * Built once and shared by all calendars, since it depends on no props. The week begins on Monday,
 * and the order must match the columns of both views. Keys are indexes because T and S occur
 * twice.
 */
const weekdays = (
  <View style={styles.weekdays}>
    {[...'MTWTFSS'].map((letter, index) => (
      <Text key={index} style={styles.weekday}>
        {letter}
      </Text>
    ))}
  </View>
);
