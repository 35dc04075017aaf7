import dayjs from 'dayjs';
import { dayText } from '@/helpers/dates';

/** What the wheels say, each by its name. It need not be a day that there is. */
type Dialled = Record<string, number>;
export type Wheel = { name: string; options: { value: number; label: string }[] };
type Limits = { earliest?: Date; allowsFuture: boolean };

type Dial = {
  wheelsFor: (date: Date, limits: Limits) => Wheel[];
  dial: (date: Date) => Dialled;
  /** The date that the wheels say; what they do not say is as it was. */
  read: (dialled: Dialled, before: Date) => Date;
  /** What limits are compared by. */
  unit: 'day' | 'minute';
  ahead: string;
};

const FIRST_YEAR = 1900;
const YEARS_AHEAD = 50;

const range = (first: number, last: number, label: (value: number) => string = String) =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    value: first + index,
    label: label(first + index),
  }));

const twoDigits = (value: number) => String(value).padStart(2, '0');
const monthName = (month: number) => dayjs(new Date(2000, month, 1)).format('MMM');

export const dayDial: Dial = {
  wheelsFor(date, { earliest, allowsFuture }) {
    const year = date.getFullYear();
    const last = new Date().getFullYear() + (allowsFuture ? YEARS_AHEAD : 0);
    return [
      // Always all of them: somebody who wants the 31st may turn the month later.
      { name: 'Day', options: range(1, 31) },
      { name: 'Month', options: range(0, 11, monthName) },
      {
        name: 'Year',
        options: range(Math.min(earliest?.getFullYear() ?? FIRST_YEAR, year), Math.max(last, year)),
      },
    ];
  },
  dial: (date) => ({ Day: date.getDate(), Month: date.getMonth(), Year: date.getFullYear() }),
  read: ({ Day, Month, Year }, before) =>
    new Date(Year!, Month!, Day, before.getHours(), before.getMinutes()),
  unit: 'day',
  ahead: 'This day lies ahead. Please choose today or a day before.',
};

const NOON = 12;

export const timeDial: Dial = {
  wheelsFor: () => [
    { name: 'Hour', options: range(0, 11, (hour) => String(hour || NOON)) },
    { name: 'Minute', options: range(0, 59, twoDigits) },
    {
      name: 'AM or PM',
      options: [
        { value: 0, label: 'AM' },
        { value: NOON, label: 'PM' },
      ],
    },
  ],
  dial: (date) => ({
    Hour: date.getHours() % NOON,
    Minute: date.getMinutes(),
    'AM or PM': date.getHours() < NOON ? 0 : NOON,
  }),
  read: ({ Hour, Minute, 'AM or PM': half }, before) =>
    dayjs(before)
      .hour(half! + Hour!)
      .minute(Minute!)
      .toDate(),
  unit: 'minute',
  ahead: 'This time lies ahead. Please choose an earlier one.',
};

/** Why the date that the wheels say cannot be taken, if so. Only the finished date counts, not the way to it. */
export function problemWith({ read, unit, ahead }: Dial, dialled: Dialled, before: Date, limits: Limits) {
  const date = dayjs(read(dialled, before));
  const { Day, Month, Year } = dialled;
  if (Day && date.date() !== Day) return `There is no ${Day} ${monthName(Month!)} ${Year}.`;
  if (!limits.allowsFuture && date.isAfter(dayjs(), unit)) return ahead;
  if (limits.earliest && date.isBefore(limits.earliest, unit))
    return `Please choose ${dayText(limits.earliest)} or a later day.`;
  return undefined;
}
