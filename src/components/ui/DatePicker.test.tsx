/*
 * Tests the date picker through the accessibility actions of its wheels and checks which date the
 * callback receives. `open` renders a visible picker, waits for the lazily loaded card by its
 * Confirm button, and returns helpers to turn a wheel and press Confirm, along with the mock that
 * records the picked date.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { passTime } from '../../../jest/passTime';
import { DatePicker } from './DatePicker';

type Props = Partial<ComponentProps<typeof DatePicker>>;

async function open(props: Props) {
  const picked = jest.fn<void, [Date]>();
  await render(
    <DatePicker isDateTimePickerVisible handleDatePicked={picked} hideDateTimePicker={() => {}} {...props} />,
  );
  const confirm = await screen.findByTestId('button-Confirm');
  return {
    turn: (wheel: string, actionName: 'increment' | 'decrement') =>
      fireEvent(screen.getByLabelText(wheel), 'accessibilityAction', { nativeEvent: { actionName } }),
    press: () => fireEvent.press(confirm),
    picked,
  };
}

const written = (date: Date) => dayjs(date).format('YYYY-MM-DD HH:mm');
// Runs even after a failed test, so the fake timers of the first one cannot leak into those that
// follow.
afterEach(() => jest.useRealTimers());

test('the wheels can be turned in any order, and only the finished date is judged', async () => {
  // Months count from 0, so this is 5 March 2024. One day on is 6 March, which is refused; one
  // month back from there is 6 February, which is accepted.
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 9, 30), doNotFake: ['performance'] });
  const { turn, press, picked } = await open({});
  await turn('Day', 'increment');
  await press();
  screen.getByText('This day lies ahead. Please choose today or a day before.');
  expect(picked).not.toHaveBeenCalled();
  await turn('Month', 'decrement');
  expect(screen.queryByText(/^This day lies ahead/)).toBeNull();
  passTime();
  await press();
  expect(picked.mock.calls.map(([date]) => written(date))).toEqual(['2024-02-06 09:30']);
});

// Either prop alone lifts the upper limit, because the picker joins the two with an "or".
test.each<Props>([{ shouldShowFutureTime: true }, { maximumDate: false }])(
  'allows a later date with %j',
  async (props) => {
    const { turn, press, picked } = await open(props);
    await turn('Year', 'increment');
    await press();
    expect(picked.mock.lastCall![0].getFullYear()).toBe(dayjs().year() + 1);
  },
);

test('picks a time of the given day', async () => {
  // The expected result keeps the hour at 11 and the day at 31 January; only the change from AM to
  // PM shows.
  const { turn, press, picked } = await open({ time: true, date: new Date(2023, 0, 31, 11, 59) });
  await turn('Hour', 'increment');
  await turn('AM or PM', 'increment');
  await press();
  expect(written(picked.mock.lastCall![0])).toBe('2023-01-31 23:59');
});
