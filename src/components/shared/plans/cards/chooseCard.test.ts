/*
 * Checks row by row which card and state follow from status, renewal mark, savings and days left,
 * including the rows that give no card.
 */
import { DAY } from '@/helpers/dates';
import { chooseCard } from './chooseCard';

/**
 * NaN makes a missing end date, which counts as still running. Fractions work too: 0.5 is twelve
 * hours ahead and must still count as time left.
 */
const inDays = (days: number) =>
  Number.isNaN(days) ? undefined : new Date(Date.now() + days * DAY).toISOString();

test.each([
  ['active', true, 120, 3, 1, 'About to Expire'],
  ['active', true, 0, 3, 2, 'About to Expire'],
  ['active', false, 120, 40, 3, 'Not Expiring'],
  ['active', false, 0, 0.5, 4, 'Not Expiring'],
  ['active', false, 0, -2, 5, 'Expired'],
  ['active', true, 120, -2, undefined, undefined],
  ['active', false, 120, NaN, 3, 'Not Expiring'],
  ['active', true, 0, NaN, 2, 'About to Expire'],
  ['disabled', false, 10, -2, 5, 'Expired'],
  ['disabled', true, 0, 10, 6, 'Expired'],
  ['', false, 120, 40, undefined, undefined],
])('%s, renewing %s, ₹%d saved, %d days left: card %s', (status, isRenewing, savings, days, card, state) => {
  const choice = chooseCard({ status, isRenewing, savings, endDate: inDays(days) });
  expect(choice?.card).toBe(card);
  expect(choice?.state).toBe(state);
});
