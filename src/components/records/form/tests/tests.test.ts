/*
 * Proves how laboratory text becomes range ends, field contents and numbers to send. Tables of
 * cases cover splitting a range, one change in a number field and the check of a range. The later
 * tests build parameters from stored records and hand them back untouched or altered, because
 * untouched values are exempt from checks that typed ones must pass.
 */
import {
  boundsOf,
  hasWordsToSend,
  hasWrongRange,
  newParameter,
  numbersToSend,
  singleTestOf,
  testOf,
  typedNumber,
} from './tests';

// A minus parts two ends only after a digit or a per cent sign, or with a space behind it at the
// start or after a space. So "-10--5" splits at its second minus, while "-5" stays one minimum.
test.each([
  ['4 - 5.7', '4', '5.7'],
  ['10-20', '10', '20'],
  ['-5 - 10', '-5', '10'],
  ['-10--5', '-10', '-5'],
  ['- 5', '', '5'],
  ['-5', '-5', ''],
  ['5% - 10%', '5%', '10%'],
  ['Absent - Trace', 'Absent', 'Trace'],
  ['Non-reactive', 'Non-reactive', ''],
  ['< 200', '< 200', ''],
  [null, '', ''],
])('the range %s goes from "%s" to "%s"', (range, minimum, maximum) => {
  expect(boundsOf(range)).toEqual([minimum, maximum]);
});

test.each([
  ['1', '1.', '1.'],
  ['1.5', '1.5.', '1.5'],
  ['', '-', '-'],
  ['4', '4a', '4'],
  ['1.0', '1.05', '1.05'],
  ['0', '07', '7'],
  ['7', '7,', '7,'],
  ['< 200', '< 20', ''],
])('in a number field %s becomes %s as %s', (before, after, held) => {
  expect(typedNumber(before, after)).toBe(held);
});

// An empty end counts as 0: from 5 to nothing is wrong since 0 <= 5, but from -5 to nothing is
// not.
test.each([
  ['5', '', true],
  ['', '5', false],
  ['-5', '', false],
  ['3', '3', true],
  ['', '', false],
])('a typed range from "%s" to "%s" is wrong: %s', (minimum, maximum, isWrong) => {
  expect(hasWrongRange([{ ...newParameter(), minimum, maximum }])).toBe(isWrong);
});

test('a single test has the ends of its ranges as numbers, which counts as no change', () => {
  const { parameters } = singleTestOf({ labTestResults: [{ result: '4.10', range: '4.0 - 5.60' }] });
  expect(parameters).toMatchObject([{ result: '4.1', minimum: '4', maximum: '5.6' }]);
  // The lone end 10 would be wrong if typed, as 0 <= 10; as a stored value it passes.
  const { parameters: wrong } = singleTestOf({ labTestResults: [{ result: '4', range: '10.0' }] });
  expect(hasWrongRange(wrong)).toBe(false);
});

test('values in words are neither sent as numbers nor lost', () => {
  const { parameters } = testOf({
    labTestResults: [
      { parameterName: 'Dengue', result: 'Negative' },
      { parameterName: 'HDL', result: null, range: '10' },
    ],
  });
  const [dengue, hdl] = parameters as [(typeof parameters)[0], (typeof parameters)[0]];
  expect(hasWrongRange(parameters)).toBe(false);
  expect(numbersToSend(parameters, parameters)).toBeUndefined();
  expect(hasWordsToSend(parameters, parameters)).toBe(false);
  expect(hasWordsToSend([dengue, { ...hdl, result: '47' }], parameters)).toBe(true);
  // Nobody but the user knows whether 1,005 is little or much.
  expect(hasWordsToSend([{ ...hdl, result: '1,005' }], [hdl])).toBe(true);
  expect(numbersToSend([hdl, newParameter()], [hdl])).toEqual([
    { parameterName: 'HDL', unit: '', result: null, minimum: 10, maximum: null },
  ]);
});
