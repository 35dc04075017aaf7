import { chosenIn, hasChoices, toggled, withoutInternal } from './model';

test.each([
  [{ price: ['200', ''] }, { price: ['200', '1000000'] }],
  [{ price: ['', '300'] }, { price: ['0', '300'] }],
  [{ price: ['', ''], discount_percentage: ['0', '100'], brand: [] }, {}],
  [{ discount: ['10', '100'] }, { discount: ['10', '100'] }],
])('the choices %j ask for %j', (selection, asked) => {
  expect(chosenIn(selection)).toEqual(asked);
  expect(hasChoices(selection)).toBe(Object.keys(asked).length > 0);
});

test('a second press takes a choice back, and some groups hold only one', () => {
  const brand = { id: 'brand', title: 'Brand', isMulti: true, values: [] };
  const both = toggled({ brand: ['B'] }, brand, 'A');
  expect(both).toEqual({ brand: ['B', 'A'] });
  expect(toggled(both, brand, 'B')).toEqual({ brand: ['A'] });
  expect(toggled({ brand: ['B'] }, { ...brand, isMulti: false }, 'A')).toEqual({ brand: ['A'] });
});

test('internal categories are not offered, however they are written', () => {
  const named = (name: string) => ({ name });
  expect(withoutInternal([named('Most Viewed'), named('PL'), named('Skin Care')])).toEqual([
    named('Skin Care'),
  ]);
});
