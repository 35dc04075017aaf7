/*
 * Checks the model with small hand-made items: what joins an order, which inclusion a row shows
 * and what may enter the cart. The last test goes through a signed-in client instead, to compare
 * the two ways into the cart. The shared `order` and `priced` objects are passed or spread, not
 * changed, so the tests can run in any order.
 */
import { signInForTests } from '../../../../jest/signIn';
import { getDiagnosticsByItemIdCityId, getDiagnosticSearchResults } from '@/graphql/calls/labTests';
import { cartItemOf } from '@/helpers/labTests/items';
import { cartItemOfFound, cartItemOfListed, sectionsOf, shownInclusion } from './model';
import type { FoundTest } from './types';

/**
 * The cast lets a test give just the fields it is about.
 */
const found = (part: Partial<FoundTest>) =>
  ({ diagnostic_item_gender: 'B', diagnostic_item_itemType: 'TEST', ...part }) as FoundTest;

/**
 * A female patient's order with a single test and a package. Tests 101 and 105 are inside package
 * 201, which matters for the ids used below.
 */
const order = {
  patientId: 'asha',
  patientObj: { gender: 'FEMALE' },
  diagnosticOrderLineItems: [
    { itemId: 7, itemName: 'Iron Studies', itemObj: { inclusions: [7] } },
    { itemId: 201, itemName: 'Full Body Check-up', itemObj: { inclusions: [101, 105] } },
  ],
};

test('offers for an order only what can join it', () => {
  const listed = (id: number, gender: string, ...inclusions: string[]) => ({
    diagnostic_item_id: String(id),
    diagnostic_item_gender: gender,
    diagnostic_inclusions: inclusions,
  });
  // The inclusion counts decide the section: 5 and 201 have two names and are packages, while 6
  // has none and appears in neither list.
  const popular = [
    listed(9, 'Both', 'a'),
    listed(105, 'Both', 'a'),
    listed(3, 'Male', 'a'),
    listed(4, 'Female', 'a'),
    listed(5, 'Both', 'a', 'b'),
    listed(6, 'Both'),
    listed(201, 'Both', 'a', 'b'),
  ];
  // Relies on the key order of `sectionsOf`: recent, tests, packages.
  const ids = (sections: ReturnType<typeof sectionsOf>) =>
    Object.values(sections).map((tests) => tests.map((test) => Number(test.diagnostic_item_id)));
  const recent = [listed(101, 'B', 'a'), listed(8, 'M', 'a'), listed(9, 'B', 'a'), listed(5, 'F', 'a', 'b')];
  expect(ids(sectionsOf(popular, recent, order))).toEqual([[5], [4], [5, 201]]);
  // Without an order nothing is held back from the recent list, and 9 and 5 stand both there and
  // in their own section.
  expect(ids(sectionsOf(popular, recent, undefined))).toEqual([
    [101, 8, 9, 5],
    [9, 105, 3, 4],
    [5, 201],
  ]);
});

// The match ignores case. "zinc" matches nothing and "li" is below three letters, so both fall
// back to the first name, although "li" is part of "Liver".
test.each([
  ['liver', 'Liver function (lft)'],
  ['KIDNEY', 'Kidney function'],
  ['zinc', 'Blood count'],
  ['li', 'Blood count'],
])('of a package found by "%s" shows %s', (searched, shown) => {
  const names = ['BLOOD_COUNT', 'kidney function', 'Liver Function (LFT)'];
  expect(shownInclusion(found({ diagnostic_inclusions: names }), searched)).toBe(shown);
});

const priced = {
  itemId: 201,
  diagnosticPricing: [{ groupPlan: 'ALL', status: 'active', mrp: 900, price: 700 }],
};

// The ids come as strings and must be numbers in the cart.
test.each(['diagnostic_inclusion_ids', 'diagnostic_item_inclusion_ids'])(
  'a package stays one where the list has its tests as %s',
  (field) => {
    const item = cartItemOfListed({ diagnostic_item_id: '201', [field]: ['101', '105'] }, priced);
    expect(item).toMatchObject({ id: '201', inclusions: [101, 105], specialPrice: 700 });
  },
);

test.each([
  ['is not known', undefined],
  ['has no price', { ...priced, diagnosticPricing: [] }],
  [
    'is no longer sold',
    { ...priced, diagnosticPricing: [{ ...priced.diagnosticPricing[0], status: 'inactive' }] },
  ],
])('what %s does not come into the cart', (_, answer) => {
  expect(cartItemOfListed({ diagnostic_item_id: '201' }, answer)).toBeUndefined();
});

// The count of a found test comes from the search answer, that of a priced one from the price
// answer; both must agree for the same item.
test('a package holds as many tests wherever it comes into the cart from', async () => {
  const { client } = await signInForTests('9700000715');
  const { data } = await getDiagnosticSearchResults(client, 'full body', 9, 10);
  const [test] = data.searchDiagnosticItem!.data!;
  const prices = await getDiagnosticsByItemIdCityId(client, 9, [Number(test!.diagnostic_item_id)]);
  const priced = cartItemOf(prices.data.findDiagnosticsByItemIDsAndCityID!.diagnostics![0]!);
  expect(cartItemOfFound(test!).parameterCount).toBe(priced.parameterCount);
});
