/*
 * Compares the array methods and `allSettled` with results written out by hand, and checks that
 * the tests really run on the versions from `builtins`.
 */
import { builtins } from './builtins';

/**
 * Taken by position: the array methods must stay the first entry of `builtins`, those of `Promise`
 * the second.
 */
const [[, array], [, promise]] = builtins;
const letters = ['c', 'a', 'b'];
// Tests run on our own; each case says what the language promises.
test.each([
  [letters.at(-1), 'b'],
  [letters.at(3), undefined],
  [letters.toReversed(), ['b', 'a', 'c']],
  [letters.toSorted(), ['a', 'b', 'c']],
  [[10, 9, 1].toSorted((one, other) => one - other), [1, 9, 10]],
  [letters.toSpliced(1, 1, 'x', 'y'), ['c', 'x', 'y', 'b']],
  [letters.toSpliced(1), ['c']],
  [letters.with(-1, 'z'), ['c', 'a', 'z']],
])('%j is %j', (given, expected) => {
  expect(given).toEqual(expected);
  // The calls in the table all work on this one array, so a method that changed it in place would
  // show here.
  expect(letters).toEqual(['c', 'a', 'b']);
});

test('tests run on what phones are given', () => {
  expect(letters.toSorted).toBe(array.toSorted);
  expect(Promise.allSettled).toBe(promise.allSettled);
  // Three letters have the places 0 to 2, so 3 is the first that is refused.
  expect(() => letters.with(3, 'd')).toThrow(RangeError);
});

test('settled promises tell what became of each', async () => {
  const lost = new Error('lost');
  // The plain 1 is no promise and still counts as fulfilled.
  expect(await Promise.allSettled([1, Promise.resolve(2), Promise.reject(lost)])).toEqual([
    { status: 'fulfilled', value: 1 },
    { status: 'fulfilled', value: 2 },
    { status: 'rejected', reason: lost },
  ]);
});
