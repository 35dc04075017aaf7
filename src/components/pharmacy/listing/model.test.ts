/*
 * Checks how choices are translated for the catalogue and for the search and back, which events a
 * change of filters causes, and which products are recommended. The data is made by hand, so no
 * screen or request is needed.
 */
import { filterActions } from './events';
import { filtersOf, groupsOf, recommendedProducts } from './category';
import { answerOf, filtersOf as searchFiltersOf, selectionOf } from './search';

/**
 * Each name serves as id and name alike. Without names the values are empty, as they are for a
 * range.
 */
const filter = (attribute: string, select_type: string, ...names: string[]) => ({
  attribute,
  name: attribute,
  select_type,
  values: names.map((name) => ({ id: name, name })),
});

test('the catalogue gets both ends of a range, and lists only where several values can be chosen', () => {
  const groups = groupsOf([filter('brand', 'single', 'A', 'B'), filter('price', 'single')]);
  // The same choice goes out as plain 'A' from a group that holds one value, and as ['A'] from one
  // that holds several.
  expect(filtersOf({ brand: ['A'], price: ['0', '50'] }, groups)).toEqual({ brand: 'A', price: ['0', '50'] });
  expect(filtersOf({ brand: ['A'] }, groupsOf([filter('brand', 'multi', 'A')]))).toEqual({ brand: ['A'] });
});

test('of the category trees the first that has any is offered, last and without internal categories', () => {
  const filters = [
    filter('__categories', 'multi'),
    filter('__categories', 'multi', 'PL', 'Skin Care'),
    filter('color', 'multi', 'Red'),
    filter('brand', 'multi', 'A'),
  ];
  // The first tree is empty and is passed over; the second loses 'PL' and moves behind the brand.
  expect(groupsOf(filters).map(({ id, values }) => [id, ...values.map(({ name }) => name)])).toEqual([
    ['brand', 'A'],
    ['__categories', 'Skin Care'],
  ]);
});

test('a search gets back its own ids and ranges', () => {
  const values = [{ id: 7, name: 'Seven' }];
  const { groups } = answerOf({ filters: [{ id: 'brand', name: 'Brand', type: 'list', values }] });
  const sent = [
    { id: 'brand', selValues: [7] },
    { id: 'price', selMin: 0, selMax: 90 },
  ];
  // The number 7 is held as '7' in between and finds its way back through the groups.
  expect(searchFiltersOf(selectionOf(sent), groups)).toEqual(sent);
  // An emptied range is still sent, as 0 to 0.
  expect(searchFiltersOf({ price: [] }, groups)).toEqual([{ id: 'price', selMin: 0, selMax: 0 }]);
});

// Taking B away tells nothing, adding C does, and the same two ends in another order count as a
// changed price. An emptied category is told of only where there was no entry for it before.
test.each([
  [{ brand: ['A'] }, { brand: ['A', 'B'] }, []],
  [{ brand: ['A', 'C'] }, { brand: ['A'] }, ['brand_filter_applied']],
  [{ price: ['0', '9'], category: ['1'] }, { price: ['9', '0'], category: ['1'] }, ['price_filters_applied']],
  [{ category: [], brand: [] }, {}, ['category_filter_applied']],
  [{ category: [] }, { category: ['1'] }, []],
])('after %j in place of %j events tell of %j', (selection, before, actions) => {
  expect(filterActions('Category', selection, before)).toEqual(actions);
});

test('what can no longer be had is not recommended, and an equal price is no offer', () => {
  const one = {
    productSku: 'A',
    productName: 'Aspirin',
    productImage: null,
    productPrice: '20',
    productSpecialPrice: '20',
    isPrescriptionNeeded: 0,
    categoryName: 'Pharma',
    status: 'Enabled',
    mou: null,
    urlKey: null,
    MaxOrderQty: 3,
  } as unknown as Parameters<typeof recommendedProducts>[0][number];
  // The disabled copy is dropped, and the special price of 20, equal to the price, becomes an
  // empty text.
  expect(recommendedProducts([one, { ...one!, status: 'Disabled' }])).toEqual([
    expect.objectContaining({ sku: 'A', price: 20, special_price: '', type_id: 'PHARMA' }),
  ]);
});
