/*
 * Checks the two rules of the number field: which typed text it accepts, and which problem is
 * reported before a code can be asked for.
 */
import { problemOf, typedNumber } from './model';

test.each([
  ['98', '987', '987'],
  ['98', '98a', '98'],
  ['98', '98 ', '98'],
  ['9', '', ''],
])('the number field holding %j takes %j', (before, text, after) => {
  expect(typedNumber(before, text)).toBe(after);
});

// The row with an empty number and no consent fixes the order of the checks: the number's problem
// is reported before the missing consent.
test.each([
  ['9876590000', true, undefined],
  ['2345678901', true, undefined],
  ['5876543210', true, 'Please enter a valid 10-digit phone number'],
  ['987654321', true, 'Please enter a valid 10-digit phone number'],
  ['', false, 'Please enter a valid 10-digit phone number'],
  ['9876590000', false, 'Please accept the T&C and Privacy Policy to continue'],
])('%j with consent %j: %j', (number, consent, problem) => {
  expect(problemOf(number, consent)).toBe(problem);
});
