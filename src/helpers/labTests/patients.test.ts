/*
 * Checks the helpers that sort a lab-test cart by patient, on small carts built by hand. The first
 * tests ask which items count, how often and under which ids; the one on common items feeds each
 * helper's result into the next. The last turns to profiles. Three tests share `both`, so a helper
 * that changed its input would disturb the others.
 */
import * as patients from './patients';
import type { DiagnosticsPatientCartItem } from './types';

const labTest = (id: string, isSelected: boolean | number) => ({ id, isSelected });

test('the cart counts what is selected for somebody or given to nobody', () => {
  const carts = [
    { patientId: '1', cartItems: [labTest('A', true), labTest('B', false)] },
    { patientId: '2', cartItems: [labTest('B', 0), labTest('A', 1)] },
  ];
  const cart = [labTest('A', true), labTest('B', true), labTest('C', true)];
  // A is selected by both patients but comes once: the later record, with 1, takes the place of
  // the first. B drops out although the cart marks it, because both patients have it unselected.
  expect(patients.calculateDiagnosticCartItems(cart, carts)).toEqual([labTest('A', 1), labTest('C', true)]);
  expect(patients.calculateDiagnosticCartItems([labTest('A', 1), labTest('B', 0)], [])).toEqual([
    labTest('A', 1),
  ]);
  expect(patients.calculateDiagnosticCartItems(null, null)).toEqual([]);

  expect(patients.isDiagnosticSelectedCartEmpty(carts.slice(0, 1))).toEqual([
    { patientId: '1', cartItems: [labTest('A', true)] },
  ]);
  expect(patients.isDiagnosticSelectedCartEmpty([{ patientId: '2', cartItems: [labTest('B', 0)] }])).toEqual(
    [],
  );
});

/**
 * Test 7 is text for A and a number for B, so the helpers must match ids whatever their type.
 */
const both: DiagnosticsPatientCartItem[] = [
  {
    patientId: 'A',
    cartItems: [
      { id: '2446', isSelected: true },
      { id: '7', isSelected: true },
    ],
  },
  { patientId: 'B', cartItems: [{ id: 7, isSelected: true, inclusions: [7, 8] }] },
  { patientId: 'C', cartItems: [{ id: '9', isSelected: false }] },
];

test('a test for two patients is one item, booked twice', () => {
  const found = patients.getSelectedUniquePatientCartItems(both);
  expect(found.selectedUniqueItems).toHaveLength(3);
  expect(found).toMatchObject({ selectedUniqueItemIds: [2446, 7], hasPackageSKU: true });
  expect(
    patients.getUniqueObject('id', [
      { id: 1, of: 'A' },
      { id: 2, of: 'A' },
      { id: 1, of: 'B' },
    ]),
  ).toEqual([
    { id: 1, of: 'B' },
    { id: 2, of: 'A' },
  ]);
});

test('a request is about the cart, or about the order that is being changed', () => {
  const idsOf = (...given: Parameters<typeof patients.getUniquePatientCartItemIds>) =>
    patients.getUniquePatientCartItemIds(...given).itemIdArray;
  expect(idsOf(both, false, [1])).toEqual([2446, 7]);
  expect(idsOf([], false)).toEqual([]);
  // The ordered ids step in only when nothing in the cart is selected.
  expect(idsOf([], false, [1, 2])).toEqual([1, 2]);
  expect(idsOf(both, true, 5)).toEqual([5]);
});

test('items that the same patients have stand together', () => {
  // C is cut off first because this helper ignores `isSelected` and would list test 9 too.
  const items = patients.createCommonItemsPatientList(both.slice(0, 2));
  const groups = patients.convertedGroupedPatientListArray(patients.createCommonPatientItemsList(items));
  // Ids sort as numbers, so 7 stands before 2446; as text it would be the other way round.
  expect(groups).toMatchObject([
    { patientId: ['A', 'B'], cartItems: [{ id: '7' }] },
    { patientId: ['A'], cartItems: [{ id: '2446' }] },
  ]);
  expect(both[0]!.cartItems[1]).toEqual({ id: '7', isSelected: true });
});

test('patients with tests come first, but for those who keep their place', () => {
  const family = ['A', 'B', 'C', '+ADD MEMBER'].map((id) => ({ id, uhid: id === 'B' ? '' : `U${id}` }));
  const cart = [{ patientId: 'C', cartItems: [] }];
  const carts = [...cart, { patientId: 'B', cartItems: [] }];
  const ordered = patients.getPatientOrderingList(carts, ['B'], patients.filteredPatientsList(family));
  // B has a cart too but is named as keeping its place, so only C moves up.
  expect(ordered.map(({ id }) => id)).toEqual(['C', 'A', 'B']);
  expect(patients.selectedPatientUhid(cart, family).selectedPatientUhidArray).toEqual(['UC']);
  // The row for adding a member counts here, as this list is unfiltered; only B, with an empty
  // `uhid`, drops out.
  expect(patients.checkUhidForAllPatient(family)).toHaveLength(3);
  expect(patients.getModifiedPatientList(family, [{ patientId: 'B' }])).toEqual([family[1]]);
  expect(patients.getModifiedPatientList(family, [])).toEqual([]);
});
