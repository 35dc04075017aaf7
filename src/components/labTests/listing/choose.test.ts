/*
 * Runs `listsOf` and `sectionsOf` together over a small mixed list and compares the ids that come
 * out. The first splits the items into packages and tests and drops what is not for sale; the
 * second filters, sorts and cuts each kind. `show` joins the two and fills in defaults, so each
 * test states only what differs.
 */
import type { TestItem } from '../cards/types';
import { FIRST_SHOWN, listsOf, sectionsOf } from './choose';
import { nothingChosen, type SortFilterChoice } from './sortFilter/choice';

/**
 * With a list price of 1000 throughout, discounts are easy to read off: a price of 300 is 70 per
 * cent off.
 */
const plan = (groupPlan: string, price: number) => ({ groupPlan, mrp: 1000, price, status: 'active' });
const measures = (count: number) => Array.from({ length: count }, (_, at) => ({ observationName: `${at}` }));
/**
 * Each argument is one included test with that many values: `holding(9, 9)` has two tests and 18
 * values. More than one included test makes an item a package.
 */
const holding = (...counts: number[]) =>
  counts.map((count, at) => ({ incItemId: at, incTitle: `${at}`, incObservationData: measures(count) }));

/**
 * `itemProductScore` is read before `productScore`, and as 'unknown' is not empty, the 99 is never
 * reached. This item therefore comes last by popularity.
 */
const test1: TestItem = {
  itemId: 1,
  itemName: 'Zinc',
  sub_cat: ['Vitamins'],
  itemProductScore: 'unknown',
  productScore: 99,
  diagnosticPricing: [plan('ALL', 500)],
  inclusionData: holding(2),
};
/**
 * Uses the other field names for title and categories. The small first letter shows that sorting
 * by name ignores case, as capitals would otherwise come first.
 */
const test2: TestItem = {
  itemId: 2,
  itemTitle: 'albumin',
  subCategoryList: ['Liver', 'Kidney'],
  productScore: 10,
  diagnosticPricing: [plan('ALL', 700), plan('SPECIALDISCOUNTS', 300)],
  inclusionData: holding(1),
};
const test3: TestItem = {
  itemId: 3,
  itemName: 'Iron',
  itemProductScore: '50',
  // Members pay the least for this one, everybody else the most.
  diagnosticPricing: [plan('ALL', 900), plan('ORVANA', 100)],
  inclusionData: holding(9),
};
/**
 * Drops out as soon as prices count as loaded.
 */
const unpriced: TestItem = { itemId: 4, itemName: 'Sodium' };
const packages = [5, 6, 7].map((itemId): TestItem => ({
  itemId,
  itemName: `Package ${itemId}`,
  sub_cat: ['Heart'],
  diagnosticPricing: [plan('ALL', itemId * 100)],
  inclusions: [1, 2],
}));
/**
 * The kinds are interleaved and a test comes first, so the order of sections and the order within
 * them are both visible.
 */
const items = [test1, packages[0]!, test2, unpriced, test3, packages[1]!, packages[2]!];

/**
 * `listed` overrides the input of `listsOf`. Items shrink to their ids, while `count` and
 * `hasMore` stay for the comparison.
 */
const show = (
  choice: Partial<SortFilterChoice>,
  isMember = false,
  listed: object = {},
  sizes = FIRST_SHOWN,
) =>
  sectionsOf(
    listsOf({ items, arePriced: true, ...listed }),
    { ...nothingChosen, ...choice },
    sizes,
    isMember,
  ).map(({ kind, items: shown, ...rest }) => ({ kind, ids: shown.map(({ itemId }) => itemId), ...rest }));

const sortBy = (section: string, option: string) => ({ selectedSortOptions: { section, option } });

// Everybody pays 500, 300 and 900 for items 1, 2 and 3, but members pay 100 for item 3, which
// moves it to the front. Deals ignore membership: 50, 70 and 10 per cent off give 2, 1, 3 both
// times. Choosing categories filters only, so 1 stays before 2 although Kidney is named first.
test.each<[string, Partial<SortFilterChoice>, boolean, number[]]>([
  ['nothing', {}, false, [1, 2, 3]],
  ['price', sortBy('Price', 'Low to High'), false, [2, 1, 3]],
  ['price for members', sortBy('Price', 'Low to High'), true, [3, 2, 1]],
  ['price, falling', sortBy('Price', 'High to Low'), false, [3, 1, 2]],
  ['name', sortBy('Name', 'A-Z'), false, [2, 3, 1]],
  ['popularity', sortBy('Popularity', 'High to Low'), false, [3, 2, 1]],
  ['number of values', sortBy('No of tests', 'High to Low'), false, [3, 1, 2]],
  ['deals', { selectedDeal: true }, false, [2, 1, 3]],
  ['deals for members', { selectedDeal: true }, true, [2, 1, 3]],
  ['categories', { selectedCategory: ['Kidney', 'Vitamins'] }, false, [1, 2]],
  [
    'categories and price',
    { selectedCategory: ['Kidney', 'Vitamins'], ...sortBy('Price', 'Low to High') },
    false,
    [2, 1],
  ],
])('narrows and sorts by %s', (_, choice, isMember, ids) => {
  expect(show({ selectedType: 'TEST', ...choice }, isMember)).toEqual([
    { kind: 'TEST', ids, count: ids.length, hasMore: false },
  ]);
});

test('sorts recommended packages by their tests, which their cards count', () => {
  // Three tests with one value each, against two tests with nine each below. By values 18 beats 3,
  // so 9 leads; with `countsTests` 3 beats 2, so 8 leads.
  const largest = { ...packages[0]!, itemId: 8, inclusionData: holding(1, 1, 1) };
  const mostMeasured = { ...packages[0]!, itemId: 9, inclusionData: holding(9, 9) };
  const choice = sortBy('No of tests', 'High to Low');
  const listed = { items: [largest, mostMeasured] };
  expect(show(choice, false, listed)).toMatchObject([{ ids: [9, 8] }]);
  expect(show(choice, false, { ...listed, countsTests: true })).toMatchObject([{ ids: [8, 9] }]);
});

test('shows a few of each kind at first, the kind of the first item before the other', () => {
  // Two of the three packages fit the first size, so only that section has more to show.
  expect(show({})).toEqual([
    { kind: 'TEST', ids: [1, 2, 3], count: 3, hasMore: false },
    { kind: 'PACKAGE', ids: [5, 6], count: 3, hasMore: true },
  ]);
  expect(show({}, false, {}, { PACKAGE: 3, TEST: 1 })).toMatchObject([
    { ids: [1], hasMore: true },
    { ids: [5, 6, 7], hasMore: false },
  ]);
});

test('takes what the back end recommends for the same kind before and after it has a price', () => {
  // Before pricing only `diagnosticInclusions` tells that there are two tests; afterwards
  // `inclusionData` does. Both must yield a package, or the item would change sections once prices
  // arrive.
  const recommended = { itemId: 8, diagnosticInclusions: holding(1, 1) };
  const before = { items: [recommended], arePriced: false };
  const priced = { ...recommended, diagnosticPricing: [plan('ALL', 500)], inclusionData: [1, 2] };
  expect(show({}, false, before)).toMatchObject([{ kind: 'PACKAGE', ids: [8] }]);
  expect(show({}, false, { items: [priced] })).toMatchObject([{ kind: 'PACKAGE', ids: [8] }]);
});

test('keeps the kind of the first item before the other where the city does not sell that item', () => {
  const sold = { items: [packages[0], test1] };
  expect(show({}, false, sold)).toMatchObject([{ kind: 'PACKAGE' }, { kind: 'TEST' }]);
  // `first` is not among the items sold, so it is judged by itself. It includes nothing and counts
  // as a test, which puts tests ahead of the package that starts the list.
  expect(show({}, false, { ...sold, first: unpriced })).toMatchObject([
    { kind: 'TEST' },
    { kind: 'PACKAGE' },
  ]);
});

test('shows all of a kind that stands alone, and says which kind a category lacks', () => {
  // No test belongs to Heart, yet its section stays, empty, because tests are on offer before
  // filtering. With no tests beside them, the packages ignore their limit of two.
  expect(show({ selectedCategory: ['Heart'] })).toEqual([
    { kind: 'TEST', ids: [], count: 0, hasMore: false },
    { kind: 'PACKAGE', ids: [5, 6, 7], count: 3, hasMore: false },
  ]);
  // Six, because the unpriced one of the seven items is left out.
  expect(show({}, false, { cardType: 'package' })).toMatchObject([{ kind: 'PACKAGE', count: 6 }]);
});

test('lists what has no price only while prices load, and ten recommendations of a kind', () => {
  expect(show({}, false, { arePriced: false })[0]).toMatchObject({ ids: [1, 2, 4, 3] });
  // Twelve copies of one package are cut to ten before counting, so `count` is 10 as well.
  const many = Array.from({ length: 12 }, () => packages[0]!);
  expect(show({}, false, { items: many, isRecommended: true })[0]).toMatchObject({ count: 10 });
});
