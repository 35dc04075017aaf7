import dayjs, { type Dayjs } from 'dayjs';

type WheelOption = { value: number; label: string };
export type Wheel = {
  name: string;
  options: WheelOption[];
  value: number;
  /** The date that results from turning the wheel to a value. */
  turnTo: (value: number) => Date;
};
export type Limits = { earliest?: Date; latest?: Date };

const FIRST_YEAR = 1900;
const YEARS_AHEAD = 50;

const range = (first: number, last: number, label: (value: number) => string = String): WheelOption[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    value: first + index,
    label: label(first + index),
  }));

const twoDigits = (value: number) => String(value).padStart(2, '0');

export function within(date: Date, { earliest, latest }: Limits) {
  if (earliest && date < earliest) return earliest;
  return latest && date > latest ? latest : date;
}

export function dateWheels(date: Date, limits: Limits): Wheel[] {
  const now = dayjs(date);
  const firstYear = Math.min(limits.earliest?.getFullYear() ?? FIRST_YEAR, now.year());
  const lastYear = Math.max(
    limits.latest?.getFullYear() ?? new Date().getFullYear() + YEARS_AHEAD,
    now.year(),
  );
  const turnTo = (turned: (value: number) => Dayjs) => (value: number) =>
    within(turned(value).toDate(), limits);
  return [
    {
      name: 'Day',
      options: range(1, now.daysInMonth()),
      value: now.date(),
      turnTo: turnTo((day) => now.date(day)),
    },
    {
      name: 'Month',
      options: range(0, 11, (month) => now.startOf('month').month(month).format('MMM')),
      value: now.month(),
      turnTo: turnTo((month) => now.month(month)),
    },
    {
      name: 'Year',
      options: range(firstYear, lastYear),
      value: now.year(),
      turnTo: turnTo((year) => now.year(year)),
    },
  ];
}

export function timeWheels(date: Date, limits: Limits): Wheel[] {
  const now = dayjs(date);
  const half = now.hour() < 12 ? 0 : 12;
  const turnTo = (turned: (value: number) => Dayjs) => (value: number) =>
    within(turned(value).toDate(), limits);
  return [
    {
      name: 'Hour',
      options: range(0, 11, (hour) => String(hour || 12)),
      value: now.hour() - half,
      turnTo: turnTo((hour) => now.hour(half + hour)),
    },
    {
      name: 'Minute',
      options: range(0, 59, twoDigits),
      value: now.minute(),
      turnTo: turnTo((minute) => now.minute(minute)),
    },
    {
      name: 'AM or PM',
      options: [
        { value: 0, label: 'AM' },
        { value: 12, label: 'PM' },
      ],
      value: half,
      turnTo: turnTo((to) => now.hour((now.hour() % 12) + to)),
    },
  ];
}
