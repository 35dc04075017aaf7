/*
 * Checks the pure functions behind the cart page: the count line, the choice of patients for an
 * item, and the further items on offer. Each table row carries its name, its input and the
 * expected result.
 */
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import { choiceRows } from './choiceRows';
import { itemsToOffer } from './furtherItems';
import { countLine } from './model';

/**
 * Ids are strings here while the facts use numbers, so the cases also cover the numeric
 * comparison.
 */
const item = (id: number, more?: object) => ({
  id: String(id),
  name: `Test ${id}`,
  isSelected: true,
  ...more,
});

// In the first case a count of 0 is taken as 1, so 1 + 5 gives 6. In the second, 4 + 3 gives 7 and
// the fact for item 3 is ignored, as it is not in the cart. In the last, the facts add up to 0 and
// the item itself counts as 1.
test.each([
  [
    'counts what the items say',
    [item(1, { parameterCount: 0 }), item(2, { parameterCount: 5 })],
    [],
    '2 items | 6 tests included ',
  ],
  [
    'prefers what the content service says',
    [item(1), item(2)],
    [
      [1, 4],
      [2, 3],
      [3, 9],
    ],
    '2 items | 7 tests included ',
  ],
  ['has a word for one', [item(1)], [[1, 0]], '1 item | 1 test included '],
])('%s', (_, items, facts, line) => {
  const reports = facts.map(([itemId, itemParameterCount]) => ({ itemId, itemParameterCount }));
  expect(countLine(items, reports)).toBe(line);
});

const asha: Patient = {
  id: 'asha',
  firstName: 'Asha',
  lastName: 'Rao',
  gender: 'FEMALE',
  dateOfBirth: '1988-01-01',
};
const rohan: Patient = { ...asha, id: 'rohan', firstName: 'Rohan', gender: 'MALE' };
/**
 * Born at the moment of the run, so the age check holds whatever the date.
 */
const child: Patient = { ...asha, id: 'child', dateOfBirth: new Date().toISOString() };

test.each<[string, string, DiagnosticsCartItem[], string[], string[]]>([
  ['everybody but children', 'ALL', [], ['asha', 'rohan'], []],
  ['women', 'FEMALE', [], ['asha'], ['This test can be added for female patients only.']],
  [
    'who has no similar test, wherever it stands in their cart',
    'ALL',
    [item(7), item(9)],
    ['rohan'],
    ['Vitamin B12 cannot be added along with Test 7'],
  ],
])('an item is for %s', (_, gender, cartItems, free, notices) => {
  // Only Asha has a cart, so a conflict can block her alone.
  const shown = choiceRows([asha, rohan, child], {
    item: { itemId: 9, itemTitle: 'vitamin B12' },
    gender,
    carts: [{ patientId: 'asha', cartItems }],
  });
  expect(shown.rows.flatMap((row) => (row.isUnavailable || row.isChild ? [] : row.patient.id))).toEqual(free);
  expect(shown.notices).toEqual(notices);
});

// Three recommendations suffice, so 4 and 5 stay out. With two, item 4 is in both lists but is
// offered once.
test.each([
  ['enough recommendations alone', [1, 2, 3], false, [1, 2, 3]],
  ['few of them with their like, each once', [1, 4], false, [1, 4, 5]],
  ['with a package no single tests that are like it', [1, 2], true, [4, 5]],
])('offers %s', (_, recommended, hasPackage, shown) => {
  const asItems = (ids: number[]) => ids.map((itemId) => ({ itemId }));
  const items = itemsToOffer({ recommended: asItems(recommended), related: asItems([4, 5]) }, hasPackage);
  expect(items.map(({ itemId }) => itemId)).toEqual(shown);
});
