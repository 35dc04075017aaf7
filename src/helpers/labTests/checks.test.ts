/*
 * Checks the rules on who may have which lab test and which tests may be booked together. The
 * first tests cover gender and age, the later ones pairs of similar tests and packages that
 * contain other items. The pairs come from the app's settings, where 7 and 9 exclude each other
 * and 5 has no partner.
 */
import dayjs from 'dayjs';
import * as checks from './checks';

// The third value says whether the item's gender is a back-end code such as `M` or a word such as
// `MALE`. A match for both genders may stand on either side, so patient `OTHER` may have an item
// for `MALE`.
test.each([
  ['FEMALE', 'M', true, false],
  ['FEMALE', 'B', true, true],
  ['OTHER', 'MALE', false, true],
  ['MALE', 'ALL', false, true],
  [undefined, 'MALE', false, false],
  [undefined, undefined, false, true],
])('patient %s, item %s', (patient, item, isCode, mayHave) => {
  expect(checks.checkSku(patient, item, isCode)).toBe(mayHave);
});

test('an order can go to a patient whom its tests suit', () => {
  const order = [{ itemObj: { gender: 'F' } }, { itemObj: { gender: 'B' } }, {}];
  const isRefused = (gender?: string, lines: typeof order = order) =>
    checks.checkPatientWithSkuGender(lines, { gender }).nonValidPatient;
  expect(['FEMALE', 'MALE', 'OTHER', undefined].map((gender) => isRefused(gender))).toEqual([
    false,
    true,
    true,
    true,
  ]);
  // Without the first line no test is tied to one gender, so the order suits anyone.
  expect(isRefused('MALE', order.slice(1))).toBe(false);
});

test('who turns ten today is no child any more', () => {
  // Reckoned from today, so that the birthday itself is always the boundary: ten years ago to the
  // day is no child, one day less is.
  const tenth = dayjs().subtract(10, 'year');
  const isChild = (dateOfBirth?: string) => checks.checkPatientAge({ dateOfBirth });
  expect(isChild(tenth.format('YYYY-MM-DD'))).toBe(false);
  expect(isChild(tenth.add(1, 'day').format('YYYY-MM-DD'))).toBe(true);
  expect(isChild()).toBe(false);
});

test('of two similar tests the later one was added', () => {
  const [seven, nine, five] = [{ id: '7' }, { id: '9' }, { id: '5' }];
  expect(checks.checkSimilarTests([seven, nine])).toMatchObject({
    addedItemId: 9,
    notAddedItemId: 7,
    addedTest: nine,
    notAddedTest: seven,
  });
  // The partner's number is reported even though it is not in the list; only the test itself is
  // undefined.
  expect(checks.checkSimilarTests([seven, five])).toMatchObject({
    notAddedItemId: 9,
    notAddedTest: undefined,
  });
  expect(checks.checkSimilarTests([five])).toMatchObject({ addedItemId: 0, addedTest: undefined });
  expect(checks.checkSimilarTestsToToggle([seven, nine], { itemId: 9 })).toEqual({
    addedTest: nine,
    notAddedTest: seven,
  });
  expect(checks.checkSimilarTestsToToggle([seven, nine], five).addedTest).toBeUndefined();
});

test('what a larger package contains gives way to it, while it is selected', () => {
  const large = { id: 100, inclusions: [1, 2, 3], isSelected: true };
  const small = { id: '200', inclusions: [1, 9] };
  const one = { id: '2', inclusions: [2] };
  // Shared by the next two calls on purpose, since each check adds to the list it is given.
  const conflicts: checks.Conflict[] = [];
  expect(checks.checkInclusionsForItems([large, one], one, conflicts)).toBe(true);
  expect(checks.checkInclusionsForItems([large], small, conflicts)).toBe(true);
  // The package has no test 9: whoever booked that one keeps it.
  expect(conflicts).toEqual([{ itemToKeepId: 100, itemToRemove: [2, 1, 200] }]);
  // A package has to be strictly larger to win: two inclusions against two is no conflict.
  expect(checks.checkInclusionsForItems([small, one], { id: 1, inclusions: [1, 2] }, [])).toBe(false);

  const isOut = (lists?: (typeof large)[][]) =>
    checks.patientCartInclusionLevelConflict([large], one, [], lists).isTestConflictSku;
  // Without lists, being contained in the package is enough.
  expect(isOut()).toBe(true);
  expect(isOut([[], [large]])).toBe(true);
  // The lists are searched in order, so the unselected copy in the first one decides, although the
  // second has it selected. A package found in no list does not count as selected either.
  expect(isOut([[{ ...large, isSelected: false }], [large]])).toBe(false);
  expect(isOut([[]])).toBe(false);
});
