/*
 * Checks how a family of variants becomes the choices on screen, and which variants need a stock
 * check. The families are built by hand, so each expected line can be traced to a key of
 * `products`.
 */
import { choicesOf, variantsToCheck, variantsOf } from './model';

/**
 * Codes count from 1, so the key '1_2' means the first value of the first attribute with the
 * second value of the second.
 */
const valuesOf = (...labels: string[]) => labels.map((label, at) => ({ code: at + 1, label }));
const product = (sku: string, is_in_stock = 1, unit_of_measurement = '') => ({
  sku,
  is_in_stock,
  unit_of_measurement,
});
/**
 * Flattens each choice to "label state sku", one array for each attribute. A choice that opens
 * nothing ends in "undefined".
 */
const shown = (family: Parameters<typeof choicesOf>[0], sku: string) =>
  choicesOf(family, variantsOf(family), sku).map(({ choices }) =>
    choices.map(({ label, state, sku: opens }) => `${label} ${state} ${opens}`),
  );

test('the sizes of a product show their unit, and which of them cannot be had', () => {
  const sizes = {
    attributes: [{ label: 'pack_size', values: valuesOf('100', '200', '500') }],
    products: { 1: product('A', 1, 'ml'), 2: product('B', 0, 'ml') },
  };
  // No product has code 3, yet 500 stays listed because it belongs to the first attribute. With no
  // match it has neither unit nor sku.
  expect(shown(sizes, 'A')).toEqual([['100ml selected A', '200ml outOfStock B', '500 outOfStock undefined']]);
  expect(choicesOf(sizes, variantsOf(sizes), 'A')[0]).toMatchObject({ name: 'Pack Size', selected: '100ml' });
  // No variant has the sku Z, so nothing counts as chosen.
  expect(choicesOf(sizes, variantsOf(sizes), 'Z')[0]!.selected).toBe('');
  expect(variantsToCheck(variantsOf(sizes), 'A')).toHaveLength(2);
});

test('a size that the chosen flavour lacks shows no unit of another flavour', () => {
  const family = {
    attributes: [
      { label: 'pack_size', values: valuesOf('200', '400') },
      { label: 'flavour', values: valuesOf('plain', 'mango') },
    ],
    products: { '1_1': product('A', 1, 'ml'), '2_2': product('B', 1, 'g') },
  };
  // 400 with plain would be '2_1', which does not exist, so '2_2' is opened instead. It shares no
  // code with '1_1', hence no "g". Mango is dropped, as nothing matches '1_2'.
  expect(shown(family, 'A')).toEqual([['200ml selected A', '400 plain B'], ['plain selected A']]);
});

test('of later attributes only what goes with the choices before them is listed', () => {
  const family = {
    attributes: [
      { label: 'size', values: valuesOf('S', 'M') },
      { label: 'count', values: valuesOf('10', '20') },
      { label: 'colour', values: valuesOf('red', 'blue') },
    ],
    products: {
      '1_1_1': product('S10red'),
      '1_1_2': product('S10blue', 0),
      '1_2_1': product('S20red'),
      '2_2_2': product('M20blue', 0),
    },
  };
  // M falls back from '2_1_1' to '2_2_2'. That one is out of stock, but a first attribute among
  // several stays plain as long as it is not selected.
  expect(shown(family, 'S10red')).toEqual([
    ['S selected S10red', 'M plain M20blue'],
    ['10 selected S10red', '20 plain S20red'],
    ['red selected S10red', 'blue outOfStock S10blue'],
  ]);
  expect(variantsToCheck(variantsOf(family), 'S10red').map(({ sku }) => sku)).toEqual([
    'S10red',
    'S10blue',
    'S20red',
  ]);
});
