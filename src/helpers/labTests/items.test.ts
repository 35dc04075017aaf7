/*
 * Checks how items from the back end become cart items, how another city's prices are laid over an
 * item already in the cart, and how gender codes and the one test for children are recognised.
 */
import * as items from './items';

const pricing = [{ groupPlan: 'ALL', mrp: 500, price: 400, status: 'active' }];

test('an item comes into the cart selected, for whom it is, with what it measures', () => {
  const item = items.createDiagnosticAddToCartObject({ id: 12, name: 'Sugar', gender: 'F', price: 500 });
  expect(item).toEqual({
    id: '12',
    name: 'Sugar',
    gender: 'FEMALE',
    price: 500,
    mou: 1,
    thumbnail: '',
    collectionMethod: 'HC',
    inclusions: [12],
    isSelected: true,
    parameterCount: 1,
  });
  // Both the count of 0 and `isSelected: false` are replaced, since they go through `||`: the
  // count becomes the 3 inclusions, and the selection comes from the configuration. The text '2'
  // becomes a number.
  const more = { id: 1, gender: 'X', inclusions: [1, '2', 3], parameterCount: 0, isSelected: false };
  expect(items.createDiagnosticAddToCartObject(more)).toMatchObject({
    gender: 'ALL',
    inclusions: [1, 2, 3],
    parameterCount: 3,
    isSelected: true,
  });
  expect(['Male', 'Female', undefined].map(items.DiagnosticPopularSearchGenderMapping)).toEqual([
    'M',
    'F',
    'B',
  ]);
});

test('another city changes what an item costs, not whom it is for, and never makes it free', () => {
  const item = { id: '12', name: 'Sugar', gender: 'MALE', price: 300, isSelected: false };
  // The code 'B' would map to 'ALL', yet the result keeps 'MALE', because gender is taken from the
  // cart item.
  const priced = { itemId: 12, itemName: 'Sugar, fasting', gender: 'B', diagnosticPricing: pricing };
  expect(items.createDiagnosticCartSettingObject(priced, item)).toMatchObject({
    id: '12',
    name: 'Sugar, fasting',
    gender: 'MALE',
    price: 500,
    specialPrice: 400,
    groupPlan: 'ALL',
    isSelected: false,
    inclusions: [12],
  });
  // `toBe` demands the very same object: without prices nothing is copied or reset.
  expect(items.createDiagnosticCartSettingObject(undefined, item)).toBe(item);
  expect(items.createDiagnosticCartSettingObject({ ...priced, diagnosticPricing: [] }, item)).toBe(item);
});

test('the test that children may have is known by its number', () => {
  expect([[], [{ id: '2446' }], [{ id: 7 }]].map(items.isRtpcrInCart)).toEqual([false, true, false]);
});
