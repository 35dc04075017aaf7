/*
 * Drives the calendar through a small parent that keeps the selected date and the mode in state,
 * as the component expects from its users. The cases cover picking days in several time zones,
 * browsing away from the selected date and back, and the limits for lab tests.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { inTimeZones, setClock } from '../../../jest/timeZones';
import { CalendarView, type CalendarType } from './CalendarView';

/**
 * Drops the weekday: "Wed Jun 11 2025" becomes "Jun 11 2025", in local time.
 */
const dayOf = (date: Date) => date.toDateString().slice(4);
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const pressDay = (label: RegExp) => fireEvent.press(screen.getByLabelText(label));
const title = () => screen.getByTestId('calendarDate').props.children as string;
/**
 * Finds days by a label that ends in a year, which leaves out the arrows and the mode button.
 */
const namesOf = (state: { selected?: boolean; disabled?: boolean }) =>
  screen.queryAllByRole('button', { name: / 20\d\d$/, ...state }).map((day) => day.props.accessibilityLabel);

function Booking({
  type,
  onPick,
  source,
}: {
  type?: CalendarType;
  onPick?: (date: Date) => void;
  source?: string;
}) {
  // Kept in state so that the first allowed day stays the same from render to render.
  const [now] = useState(() => new Date());
  const [date, setDate] = useState(now);
  const [shownAs, setShownAs] = useState(type);
  return (
    <CalendarView
      date={date}
      minDate={now}
      calendarType={shownAs}
      source={source}
      onCalendarTypeChanged={setShownAs}
      onPressDate={(picked) => {
        setDate(picked);
        onPick?.(picked);
      }}
    />
  );
}

afterEach(() => jest.useRealTimers());

inTimeZones(() => {
  test.each(['MONTH', 'WEEK'] as const)(
    'the day that is pressed is the day that is told (%s)',
    async (type) => {
      setClock('2025-06-11T21:30:00');
      const onPick = jest.fn<void, [Date]>();
      await render(<Booking type={type} onPick={onPick} />);
      await pressDay(/10 June/);
      // The day before minDate is disabled, so the press must not reach the parent.
      expect(onPick).not.toHaveBeenCalled();
      await pressDay(/11 June/);
      await pressDay(/13 June/);
      // Compares the local day with the UTC day of the same date: a picked date must fall on one
      // calendar day in both, or callers that send the ISO text would book the wrong day.
      expect(onPick.mock.calls.map(([date]) => [dayOf(date), date.toISOString().slice(0, 10)])).toEqual([
        ['Jun 11 2025', '2025-06-11'],
        ['Jun 13 2025', '2025-06-13'],
      ]);
      expect(namesOf({ selected: true })).toEqual(['Friday, 13 June 2025']);
    },
  );
});

test('another month stays until the mode changes, which comes back to the selected date', async () => {
  setClock('2025-11-30T10:00:00');
  await render(<Booking />);
  // From 30 November three steps must end in February, which has no 30th, and not run over into
  // March.
  for (const _ of [1, 2, 3]) await press('button-arrowRight');
  expect(title()).toBe('Feb 2026');
  expect(screen.getAllByTestId('button-dayDate')).toHaveLength(28);
  // The selection itself has not moved, so no day in February is marked.
  expect(namesOf({ selected: true })).toEqual([]);
  await press('button-dropDownUp');
  expect(title()).toBe('Nov 2025');
  // The week of 30 November runs from Monday the 24th to Sunday the 30th.
  expect(
    screen.getAllByTestId('button-dayDate').map((day) => within(day).getByText(/\d/).props.children),
  ).toEqual([24, 25, 26, 27, 28, 29, 30]);
  await press('button-arrowRight');
  expect(screen.getByLabelText('Monday, 1 December 2025')).toBeOnTheScreen();
  // Moving by weeks leaves the month's name alone until a day is picked.
  expect(title()).toBe('Nov 2025');
});

test('lab tests have no days to come unless a last date is given', async () => {
  setClock('2025-06-11T10:00:00');
  await render(<Booking source="Tests" />);
  // minDate and the missing last date both come down to today, so one day is left.
  expect(namesOf({ disabled: false })).toEqual(['Wednesday, 11 June 2025']);
});
