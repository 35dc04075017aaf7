/*
 * Checks which items end up selected for a patient when they are chosen, added unasked, given
 * something new or tapped. Carts are built from small fixtures whose inclusions decide which item
 * covers another, and the notices shown beside the items are checked on the same results. The
 * pairs of similar tests are set for the whole run and put back afterwards.
 */
import { AppConfig } from '@/config/AppConfig';
import { itemRows } from './itemNotices';
import {
  isUnavailable,
  itemsAfterTap,
  itemsForChosen,
  itemsForNew,
  itemsWith,
  onlyGenderOf,
  withNewItems,
} from './itemRules';
import type { DiagnosticsCartItem } from './types';

const settings = AppConfig.Configuration;
const pairs = settings.DIAGNOSTICS_SIMILAR_ITEMS_COMBINATION;
beforeAll(() => {
  // 7 and 1020 name each other, whereas 27 names 867 without being named back. This gives both a
  // mutual and a one-sided pair, whatever the real settings hold.
  settings.DIAGNOSTICS_SIMILAR_ITEMS_COMBINATION = { 7: ['1020'], 1020: ['7'], 27: ['867'], 867: ['849'] };
});
afterAll(() => {
  settings.DIAGNOSTICS_SIMILAR_ITEMS_COMBINATION = pairs;
});

/**
 * Items start selected and include only their own id, so two of them overlap only where a test
 * overrides the inclusions. The selected start matters: similar items are compared by their
 * current marks.
 */
const item = (id: number, more?: Partial<DiagnosticsCartItem>): DiagnosticsCartItem => ({
  id: String(id),
  name: `Test ${id}`,
  gender: 'ALL',
  price: 400,
  inclusions: [id],
  isSelected: true,
  ...more,
});
const selected = (items: readonly DiagnosticsCartItem[] = []) =>
  items.filter(({ isSelected }) => isSelected).map(({ id }) => Number(id));
const notices = (patient: typeof asha, items: DiagnosticsCartItem[]) =>
  itemRows(patient, items, false).map(({ notice }) => notice);

const asha = { id: 'asha', gender: 'FEMALE', dateOfBirth: '1988-07-21' };
const rohan = { id: 'rohan', gender: 'MALE', dateOfBirth: '1986-01-09' };
const noor = { id: 'noor', gender: 'OTHER', dateOfBirth: '1990-01-01' };
/**
 * The year is counted back from today, so that the patient stays a child whenever the tests run.
 */
const child = { id: 'child', gender: 'MALE', dateOfBirth: `${new Date().getFullYear() - 5}-01-01` };
const family = [asha, rohan, noor, child];

const forWomen = item(114, { gender: 'FEMALE' });
const forMen = item(115, { gender: 'MALE' });
const covid = item(2446);
const pack = item(50, { name: 'Package', inclusions: [1, 2, 3] });
/**
 * Shares test 2 with the package and is smaller, so it gives way, although the package lacks test
 * 4.
 */
const inPack = item(2, { inclusions: [2, 4] });

// Items are decided one after another, and each sees the marks set before it. Of 7 and 1020, 7
// goes first because its partner is still selected; 1020 then finds 7 deselected and stays. Item
// 51 shares test 3 with the larger package 50 and gives way, so it no longer keeps 9 out.
test.each([
  ['the later of two similar tests', asha, [item(7), item(1020)], [1020]],
  ['of a one-sided pair always the same', asha, [item(867), item(27)], [867]],
  ['a package in place of what it contains', asha, [inPack, pack], [50]],
  ['a test as large as the package beside it', asha, [item(9, { inclusions: [1, 2, 8] }), pack], [9, 50]],
  ['a test that only the package of others contains', rohan, [inPack, { ...pack, gender: 'FEMALE' }], [2]],
  [
    'a test whose package gives way to another',
    asha,
    [item(9), item(51, { inclusions: [3, 9] }), pack],
    [9, 50],
  ],
  ['a test whose similar one is for others', rohan, [item(1020), item(7, { gender: 'FEMALE' })], [1020]],
  ['what is for their gender', rohan, [forWomen, forMen], [115]],
  ['everything, for whom no gender is told', noor, [forWomen, forMen], [114, 115]],
  ['the one test that children may have', child, [item(101), covid], [2446]],
])('a patient who is chosen gets %s', (_, patient, cart, ids) =>
  expect(selected(itemsForChosen(patient, cart))).toEqual(ids),
);

test('a patient who comes unasked gets similar tests both', () =>
  expect(selected(itemsForNew(asha, [item(7), item(1020), inPack, pack]))).toEqual([7, 1020, 50]));

// A patient with the gender OTHER is in the family too, but is not left out by any of these carts.
test.each([
  [[forWomen], 'FEMALE', ['rohan', 'child']],
  [[forMen], 'MALE', ['asha']],
  [[forWomen, forMen], undefined, []],
  [[forWomen, covid], undefined, []],
])('a cart for one gender only leaves out the others (%#)', (cart, gender, unavailable) => {
  expect(onlyGenderOf(cart)).toBe(gender);
  expect(family.filter((one) => isUnavailable(one, cart)).map(({ id }) => id)).toEqual(unavailable);
});

test('a tap swaps similar tests, a second one leaves neither', () => {
  const items = itemsForChosen(asha, [item(7), item(1020)]);
  expect(notices(asha, items)).toEqual(['Test 7 cannot be added along with Test 1020', undefined]);
  const swapped = itemsAfterTap(asha, items, items[0]!);
  expect(selected(swapped)).toEqual([7]);
  // The first tap had already deselected 1020, and deselecting 7 does not bring it back, so
  // nothing is left to cause a notice.
  const none = itemsAfterTap(asha, swapped, swapped[0]!);
  expect(selected(none)).toEqual([]);
  expect(notices(asha, none)).toEqual([undefined, undefined]);
});

test('without a package its tests come back, but not to whom they are not for', () => {
  const womens = item(3, { gender: 'FEMALE' });
  const items = itemsForChosen(rohan, [pack, inPack, womens]);
  expect(itemRows(rohan, items, false)).toMatchObject([
    { isIncluded: false, notice: undefined },
    {
      isIncluded: true,
      notice: expect.stringMatching(/^Some tests of this package are already included in Package\./),
    },
    { isForPatient: false, notice: 'This test can be added for female patients only.' },
  ]);
  const without = itemsAfterTap(rohan, items, items[0]!);
  expect(selected(without)).toEqual([2]);
  // The first item is the package, now deselected, so this tap selects it again and test 2 gives
  // way once more.
  expect(selected(itemsAfterTap(rohan, without, without[0]!))).toEqual([50]);
});

test('without the largest of three packages only those come back that go together', () => {
  const [large, medium, small] = [
    item(201, { inclusions: [1, 2, 3, 4] }),
    item(202, { inclusions: [2, 3, 5] }),
    item(203, { inclusions: [3, 6] }),
  ];
  const items = itemsForChosen(asha, [small!, medium!, large!]);
  expect(selected(items)).toEqual([201]);
  // Both smaller packages were covered by 201, but 203 shares test 3 with the larger 202. They are
  // weighed against each other before they come back, so only 202 does.
  expect(selected(itemsAfterTap(asha, items, items[2]!))).toEqual([202]);
});

test('what is new in the cart comes to all for whom it is', () => {
  const own = (patientId: string, ...cartItems: DiagnosticsCartItem[]) => ({ patientId, cartItems });
  const after = (carts: ReturnType<typeof own>[], cart: DiagnosticsCartItem[]) =>
    withNewItems(carts, cart, family).map(({ cartItems }) => selected(cartItems));

  const before = [own('asha', inPack), own('child', covid)];
  // Only the package and the item for men count as new: the free item is skipped, and the others
  // are already in somebody's cart. The package displaces test 2 for asha, while the child is
  // given neither.
  expect(after(before, [inPack, covid, pack, item(5, { price: 0 }), forMen])).toEqual([[50], [2446]]);
  // Both similar tests arrive deselected, and what was selected before stays.
  expect(after(before, [inPack, covid, item(7), item(1020)])).toEqual([[2], [2446]]);
  // A package that somebody does not want keeps no new test from them, nor one that they have chosen.
  const unwanted = { ...pack, isSelected: false };
  // Only the selected items of a patient are weighed against new ones, so the deselected package
  // cannot hold back test 2.
  expect(after([own('asha', covid, unwanted)], [covid, pack, inPack])).toEqual([[2446, 2]]);
  expect(after([own('asha', inPack, unwanted)], [inPack, pack])).toEqual([[2]]);
});

test('a package that a patient is given takes the place of what it contains', () =>
  expect(selected(itemsWith([item(9), inPack], pack))).toEqual([9, 50]));
