/*
 * Checks the wording of the headings and which offers a whole booking gets, through pure functions
 * that need no cart, network or screen.
 */
import { headingOf } from './heading';
import { offersForAll, type RecommendedPackage } from './offers';

// The rows cover each branch of headingOf: 249.6 is rounded to 250, a negative difference hides
// the amount, and 0 gives no heading at all.
test.each([
  ['C', 1, 249.6, 'Add 1 more Test @ ₹ 250 Only'],
  ['C, D', 2, 100, 'Add 2 more Tests @ ₹ 100 Only'],
  ['C', 1, -1, 'Add 1 more tests @ no extra cost'],
  ['C', 1, 0, undefined],
  ['', 0, -50, 'Add a package @ no extra cost'],
  // Nobody is told that it costs nothing more where it does.
  ['', 0, 50, 'Add a package @ ₹ 50 Only'],
])('a package with the new tests "%s" (%d) for %d more says %s', (tests, count, priceDiff, heading) => {
  expect(headingOf({ extraInclusionsCount: count }, tests, priceDiff)).toBe(heading);
});

test('what a package costs more for several patients is told as such', () => {
  expect(headingOf({ extraInclusionsCount: 9 }, 'C', 5678, 3)).toBe(
    'Add 9 more Tests @ ₹ 5678 Only for 3 patients',
  );
});

/**
 * The cast is enough because offersForAll reads only these two fields. Number-like keys are listed
 * in ascending order, so the packages come out by id however they are written.
 */
const recommended = (patientId: string, packages: Record<number, number[]>) => ({
  patientId,
  packages: Object.entries(packages).map(
    ([itemId, includedItemIds]) => ({ itemId: Number(itemId), includedItemIds }) as RecommendedPackage,
  ),
});
const asha = recommended('asha', { 201: [101], 202: [101, 102] });

// In the last row only two of three patients have packages, so the filter for common ones is
// skipped and 201 stays with asha alone.
test.each([
  ['one patient gets all that is recommended', [asha], 1, ['201 asha:101', '202 asha:101,102']],
  [
    'two have in common what both are recommended, each with their own tests',
    [asha, recommended('rohan', { 202: [103] })],
    2,
    ['202 asha:101,102 rohan:103'],
  ],
  ['two have nothing in common', [asha, recommended('rohan', { 203: [103] })], 2, []],
  [
    'a third is recommended nothing, and gets nothing',
    [asha, recommended('rohan', { 202: [103] }), recommended('meera', {})],
    3,
    ['201 asha:101', '202 asha:101,102 rohan:103'],
  ],
])('%s', (_, found, patientCount, expected) => {
  // Each offer becomes one string, such as "202 asha:101,102 rohan:103", which checks the order of
  // packages and takers too.
  const shown = offersForAll(found, patientCount).map(({ data, takers }) =>
    [data.itemId, ...takers.map((taker) => `${taker.patientId}:${taker.includedItemIds.join()}`)].join(' '),
  );
  expect(shown).toEqual(expected);
});
