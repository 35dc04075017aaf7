/*
 * Pins down how many measured values the app shows for a test or package, from a plain list of
 * observations up to cards, details and the cart. The lists are built from heading marks alone,
 * since the counting reads nothing else of an observation.
 */
import * as counts from './inclusions';

const observations = (...marks: string[]) => marks.map((isHeader) => ({ isHeader }));
const three = observations('No', 'No', 'No');

// Only a heading directly before a value drops out. In the first row that is the leading 'Yes',
// while the 'YES' at the end counts because nothing follows it; in the second only the later of
// the two headings goes.
test.each([
  [['Yes', 'No', 'No', 'YES'], 3],
  [['No', 'Yes', 'Yes', 'No'], 3],
  [[], 0],
])('headings %j are not measured', (marks, count) => {
  expect(counts.calculateObservationCount(observations(...marks))).toBe(count);
});

test('an item that comes into the cart counts what its tests measure', () => {
  const of = (diagnosticInclusions: object[] | null) =>
    counts.getParameterCountForAddCart({ diagnosticInclusions });
  // An empty list still counts as 1, unlike null; in the last case three listed values and one
  // test without a list make 4.
  expect([of(null), of([]), of([{}, {}]), of([{ allObservations: three }, {}])]).toEqual([0, 1, 2, 4]);
});

test.each([
  ['a single test', {}, false, 1],
  ['a test that lists its values', { allObservations: three }, false, 3],
  ['a package without lists', { inclusionData: [{}, {}, {}] }, false, 3],
  ['a package of the content service', { inclusionData: [{ incObservationData: three }, {}] }, false, 4],
  ['a package of the back end', { diagnosticInclusions: [{ allObservations: three }, {}] }, true, 4],
  // Once, although the back end does not list it.
  ['a package that one service lists', { inclusionData: [{ incObservationData: three }] }, true, 3],
])('the card of %s', (_, item, hasPricedItems, count) => {
  expect(counts.inclusionParameterLogicForItemCards(item, hasPricedItems).countToShow).toBe(count);
});

test('the details of a package, whole and by category', () => {
  const two = observations('No', 'No');
  const inclusions = [1, 2, 3, 4, 5, 6].map((inclusionId) => ({ inclusionId, TestObservation: two }));
  const item = { diagnosticInclusionName: [...inclusions, { inclusionId: 7, TestObservation: '' }] };
  const { nonInclusionParamters, ...found } = counts.skuParameterInclusionLogicOnTDP(item);
  expect(found).toMatchObject({ getMandatoryParameterCount_topFour: 8, getAllParameterCount: 12 });
  expect(nonInclusionParamters).toHaveLength(1);

  // The ids match as numbers, so '2' finds inclusion 2. Heart has its two values plus one for
  // inclusion 7, which lists none.
  const categories = { Heart: { icon: 'heart.png', inclusions: ['2', '7'] }, Liver: { inclusions: [99] } };
  const countOf = (name: string) =>
    counts.getAssociatedInclusionDataForCategories(name, categories, item.diagnosticInclusionName)
      .finalObservationCount;
  expect([countOf('Heart'), countOf('Liver'), countOf('Bones')]).toEqual([3, 0, 0]);
});

test('the cart names each item that gives way once', () => {
  // Equal texts merge before they are split into names, and the empty one is dropped. A parameter
  // count of 0 is shown as 1.
  const conflicts = ['A:: B', 'A:: B', ''].map((itemsToRemovalName) => ({
    toKeepItemIds: '5',
    itemsToRemovalName,
  }));
  const item = { id: 5, groupPlan: 'ORVANA', orvanaSpecialPrice: 100 };
  expect(counts.cartItemCardHelpers(conflicts, item, {}, { itemParameterCount: 0 }, true)).toEqual({
    hasExtraData: true,
    inclusionCount: 1,
    showSavingsView: true,
    inclusionsArray: ['A', 'B'],
  });
  expect(counts.cartItemCardHelpers(null, item, {}, {}, false)).toMatchObject({
    hasExtraData: false,
    inclusionCount: undefined,
  });
});
