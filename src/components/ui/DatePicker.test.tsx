import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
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
    pick: async () => {
      await fireEvent.press(confirm);
      return picked.mock.calls[0]![0];
    },
  };
}

const nextYear = dayjs().add(1, 'year');

test.each<[string, Props, number]>([
  ['nothing after now', {}, dayjs().year()],
  ['any later date with future times', { shouldShowFutureTime: true }, nextYear.year()],
  ['any later date without a maximum', { maximumDate: false }, nextYear.year()],
])('allows %s', async (_, limits, year) => {
  const { turn, pick } = await open({ date: new Date(), ...limits });
  await turn('Year', 'increment');
  expect((await pick()).getFullYear()).toBe(year);
});

test('never gives a date before the earliest', async () => {
  const minimumDate = new Date(2020, 4, 10);
  const { turn, pick } = await open({ date: new Date(2020, 4, 11), minimumDate });
  await turn('Day', 'decrement');
  await turn('Day', 'decrement');
  expect(await pick()).toEqual(minimumDate);
});

test('keeps to the days that a month has', async () => {
  const { turn, pick } = await open({ date: new Date(2023, 0, 31) });
  await turn('Month', 'increment');
  expect(dayjs(await pick()).format('YYYY-MM-DD')).toBe('2023-02-28');
});

test('picks a time of the given day', async () => {
  const { turn, pick } = await open({ time: true, date: new Date(2023, 0, 31, 11, 59) });
  await turn('Hour', 'increment');
  await turn('AM or PM', 'increment');
  expect(dayjs(await pick()).format('YYYY-MM-DD HH:mm')).toBe('2023-01-31 23:59');
});
