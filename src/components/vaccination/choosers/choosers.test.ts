/*
 * Checks the pure functions beneath the choosers: gridOf lays out the days, firstFree searches
 * them and citiesFor filters names.
 */
import dayjs from 'dayjs';
import { citiesFor } from './cities';
import type { Site } from './records';
import { firstFree, gridOf } from './siteGrid';

/**
 * Fixed, so that the expected dates do not move with the clock.
 */
const today = dayjs('2025-01-30');
const site = (id: string, ...session_dates: { date: string; available?: boolean }[]) =>
  ({ id, name: id, session_dates }) as Site;

test('each site has one cell a day, whatever sessions it has', () => {
  const grid = gridOf(
    [
      site('a', { date: '2025-01-31', available: false }, { date: '2025-03-02', available: true }),
      site('b', { date: '2025-01-31', available: false }, { date: '2025-01-31', available: true }),
      site('c', { date: '2025-01-31' }, { date: '2025-01-29', available: true }),
    ],
    today,
  );
  expect(grid).toHaveLength(31);
  expect(grid[0]).toEqual({ date: '2025-01-30', day: 30, month: 'Jan', cells: ['NA', 'NA', 'NA'] });
  // One free session is enough for b although another is booked out, and c's session, which does
  // not say whether it is available, counts as free.
  expect(grid[1]?.cells).toEqual(['FILLED', 'free', 'free']);
  // Thirty days after 30 January 2025 is 1 March, so a's session on 2 March falls just outside.
  expect(grid.at(-1)).toMatchObject({ date: '2025-03-01', cells: ['NA', 'NA', 'NA'] });
  expect(firstFree(grid)).toEqual({ day: 1, site: 1 });
});

test('nothing is chosen where nothing is free', () => {
  expect(firstFree(gridOf([site('a', { date: '2025-02-01', available: false })], today))).toBeUndefined();
});

test.each([
  ['de', ['Delhi']],
  ['d', ['Delhi', 'Mumbai', 'Chennai']],
  ['xy', ['Mumbai']],
  [' de', ['Mumbai']],
])('a search for "%s" shows %j', (text, shown) =>
  expect(citiesFor(text, ['Delhi', 'Mumbai', 'Chennai'], ['Mumbai'])).toEqual(shown),
);
