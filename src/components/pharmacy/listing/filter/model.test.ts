/*
 * Checks the pure functions that change a selection or prepare it for sending, on small hand-made
 * data.
 */
import { chosenIn, toggled, withEnds, withoutInternal, withoutZeros } from './model';

// An empty end is filled with its widest value, while '0' is a text like any other and stays, so
// the discount is not widened to 100. The brand without values is dropped.
test.each([
  [{ price: ['200', ''] }, { price: ['200', '1000000'] }],
  [{ price: ['', '300'], brand: [] }, { price: ['0', '300'] }],
  [
    { price: ['', ''], discount_percentage: ['0', '0'] },
    { price: ['0', '1000000'], discount_percentage: ['0', '0'] },
  ],
])('the choices %j ask for %j', (selection, asked) => expect(chosenIn(withEnds(selection))).toEqual(asked));

// One end other than zero is enough to keep a range, as in ['0', '5'].
test('a search takes an emptied range for none', () =>
  expect(withoutZeros({ price: ['0', '0'], discount: ['0', '5'], brand: ['A'] })).toEqual({
    price: [],
    discount: ['0', '5'],
    brand: ['A'],
  }));

test('a second press takes a choice back, and some groups hold only one', () => {
  const brand = { id: 'brand', title: 'Brand', isMulti: true, values: [] };
  const both = toggled({ brand: ['B'] }, brand, 'A');
  expect(both).toEqual({ brand: ['B', 'A'] });
  expect(toggled(both, brand, 'B')).toEqual({ brand: ['A'] });
  // Where a group holds only one, 'A' replaces 'B' instead of joining it.
  expect(toggled({ brand: ['B'] }, { ...brand, isMulti: false }, 'A')).toEqual({ brand: ['A'] });
  // What was changed last is told last.
  expect(Object.keys(toggled({ ...both, price: ['1', '2'] }, brand, 'C'))).toEqual(['price', 'brand']);
});

test('internal categories are not offered, however they are written', () => {
  const named = (name: string) => ({ name });
  // Names are lower-cased before they are looked up, which is why 'PL' matches 'pl'.
  expect(withoutInternal([named('Most Viewed'), named('PL'), named('Skin Care')])).toEqual([
    named('Skin Care'),
  ]);
});
