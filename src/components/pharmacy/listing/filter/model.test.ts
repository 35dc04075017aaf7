import { chosenIn, hasChoices, isSameSelection, toggled, withoutInternal } from './model';

test.each([
  [{ price: ['200', ''] }, { price: ['200', '1000000'] }],
  [{ price: ['', '300'] }, { price: ['0', '300'] }],
  [{ price: ['', ''], discount_percentage: ['0', '100'], brand: [] }, {}],
  [{ discount: ['10', '100'] }, { discount: ['10', '100'] }],
])('the choices %j ask for %j', (selection, asked) => {
  expect(chosenIn(selection)).toEqual(asked);
  expect(hasChoices(selection)).toBe(Object.keys(asked).length > 0);
});

test('what was chosen and taken back is no change', () => {
  const brand = { id: 'brand', title: 'Brand', isMulti: true, values: [] };
  const once = toggled({ category: ['1'] }, brand, 'A');
  expect(isSameSelection(once, { category: ['1'] })).toBe(false);
  expect(isSameSelection(toggled(once, brand, 'A'), { category: ['1'] })).toBe(true);
  expect(toggled({ brand: ['B'] }, { ...brand, isMulti: false }, 'A')).toEqual({ brand: ['A'] });
});

test('internal categories are not offered, however they are written', () => {
  const named = (name: string) => ({ name });
  expect(withoutInternal([named('Most Viewed'), named('PL'), named('Skin Care')])).toEqual([
    named('Skin Care'),
  ]);
});
