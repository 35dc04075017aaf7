/*
 * Checks the rules by which raw items become what the cards show and what the cart receives. Small
 * builders make pricing rows and contents, and tables of cases vary one thing at a time: the
 * screen, the number of lines, or where the contents come from. The comparisons with toMatchObject
 * look only at the fields they name, so other fields may change without failing them.
 */
import { AppRoutes } from '@/common/routes';
import { cartItemFrom, contentsOf, countOn, countText, itemsToShow, pricesOnCard } from './model';
import type { TestCardsProps, TestItem } from './types';

/**
 * An active row without dates and with a list price of 1000; later fields replace the earlier
 * ones.
 */
const row = (groupPlan: string, price: number, more?: object) => ({
  groupPlan,
  mrp: 1000,
  price,
  status: 'active',
  ...more,
});
const titles = ['Iron', 'Sugar', 'Calcium', 'Vitamin D', 'Uric acid'];
const fiveTests = titles.map((incTitle, index) => ({ incItemId: index + 1, incTitle }));
/**
 * Counted by values this makes 3: two cells, since the heading is left out, and one for Iron,
 * which has no values of its own. Counted by tests it makes 2.
 */
const withValues = [
  {
    incTitle: 'Blood count',
    incObservationData: [
      { observationName: 'Cells:', isHeader: 'Yes' },
      { observationName: 'red cells', isHeader: 'No' },
      { observationName: 'white cells', isHeader: 'No' },
    ],
  },
  { incTitle: 'Iron', incObservationData: [] },
];

const home: TestCardsProps = { source: 'Home page', sourceScreen: AppRoutes.Tests };
const details = { ...home, sourceScreen: AppRoutes.TestDetails };
/**
 * With this screen and heading, contents are counted from the ids in inclusions, even if
 * inclusionData has more.
 */
const fromPastOrders = {
  ...home,
  sourceScreen: AppRoutes.TestListing,
  widgetHeading: 'Recommended For You',
};

// The number in each case is how many lines there are for names. Five tests on two lines give two
// names and 5 - 2 = 3 more. On the details page values are ignored, so parameterCount is 0 and the
// names are those of the tests.
test.each<[string, TestItem, TestCardsProps, number, object]>([
  [
    'tests without values',
    { inclusionData: fiveTests },
    home,
    2,
    { total: 5, names: ['Iron', 'Sugar'], more: 3 },
  ],
  [
    'with a line more for members',
    { inclusionData: fiveTests },
    home,
    3,
    { names: ['Iron', 'Sugar', 'Calcium'], more: 2 },
  ],
  [
    'values, with a heading that does not count',
    { inclusionData: withValues },
    home,
    3,
    { total: 3, parameterCount: 3, names: ['Cells:', 'Red Cells', 'White Cells'], more: 0 },
  ],
  [
    'only its tests on the details page',
    { inclusionData: withValues },
    details,
    2,
    { total: 2, parameterCount: 0, names: ['Blood Count', 'Iron'], more: 0 },
  ],
  [
    'ids alone',
    { inclusions: [1, 2, 3], inclusionData: fiveTests },
    fromPastOrders,
    2,
    { total: 3, names: [], more: 0 },
  ],
  ['nothing', { inclusionData: null }, home, 2, { total: 0, names: [], more: 0 }],
])('tells what a package holds: %s', (_, item, props, lines, expected) =>
  expect(contentsOf(item, props, lines)).toMatchObject(expected),
);

test('counts what is measured, and in the right number', () => {
  expect(countText(countOn({ inclusionData: withValues }, AppRoutes.Tests))).toBe('3 tests included');
  // An item with no contents counts as one test, itself, although contentsOf gives a total of 0
  // for it.
  expect(countText(countOn({ inclusionData: null }, AppRoutes.Tests))).toBe('1 test included');
});

test('once prices are known, only what is sold today shows', () => {
  // Active by its status, but its period is over.
  const ended = row('ALL', 500, { startDate: '2020-01-01', endDate: '2020-01-31' });
  const items = [
    { itemId: 1, diagnosticPricing: [row('ALL', 500)] },
    { itemId: 2, diagnosticPricing: [ended] },
    { itemId: 3 },
  ];
  // Before prices are known nothing is filtered, so the item without pricing stays too. Afterwards
  // both it and the ended one drop out.
  expect(itemsToShow(items)).toHaveLength(3);
  expect(itemsToShow(items, true)).toEqual([items[0]]);
});

test('members see their own price, others what they would pay as members', () => {
  const item = { itemId: 1, diagnosticPricing: [row('ALL', 900), row('ORVANA', 700)] };
  // Savings are measured from 1000: 1000 - 900 = 100 for others and 1000 - 700 = 300 for members.
  expect(pricesOnCard(item, false)).toMatchObject({ priceToShow: 900, savings: 100, hasRibbon: true });
  expect(pricesOnCard(item, true)).toMatchObject({ priceToShow: 700, savings: 300, hasRibbon: true });
  // Gives the member row a higher list price than the row for all. The lower 1000 is still the one
  // struck out, so the saving stays 300 and doesn't grow to 1200 - 700 = 500.
  const dearer = item.diagnosticPricing.map((plan) => ({
    ...plan,
    mrp: plan.groupPlan === 'ALL' ? 1000 : 1200,
  }));
  expect(pricesOnCard({ diagnosticPricing: dearer }, true)).toMatchObject({
    slashedPrice: 1000,
    savings: 300,
  });
});

// Ids from inclusionData win over inclusions, which serve only when inclusionData is absent. A
// null inclusionData is different: the item then holds just its own id, 7. The parameterCount of 0
// passed in gives way to the number of inclusions: 5, 2 and 1.
test.each<[string, TestItem, number[]]>([
  ['of the content service', { inclusionData: fiveTests, inclusions: [9] }, [1, 2, 3, 4, 5]],
  ['of the back end', { inclusions: [8, 9] }, [8, 9]],
  ['a test contains itself', { inclusionData: null, inclusions: [8, 9] }, [7]],
])('puts a package into the cart with its tests: %s', (_, item, inclusions) =>
  expect(cartItemFrom({ ...item, itemId: 7, itemTitle: 'Check-up', gender: 'F' }, 0)).toMatchObject({
    id: '7',
    name: 'Check-up',
    gender: 'FEMALE',
    inclusions,
    parameterCount: inclusions.length,
  }),
);
