/*
 * Runs a table of answers through `normalise`, which changes them in place, and compares each with
 * what should be left.
 */
import { normalise } from './normalise';

test.each<[string, unknown, unknown?]>([
  ['null counts as missing, at any depth', { a: null, b: [{ c: null, d: '' }] }, { b: [{ d: '' }] }],
  ['an amount may be a text', { price: '40', special_price: '36.5' }, { price: 40, special_price: 36.5 }],
  ['ids and codes stay texts', { sku: '0123', pincode: '560038' }, { sku: '0123', pincode: '560038' }],
  ['words stay words', { price: '', discount: '0-45', MaxOrderQty: 'ten' }, undefined],
  [
    'a schema holds for its own records, not for free ones in them',
    { __typename: 'Plan', price: '5', name: null, response: { price: '5', name: null } },
    { __typename: 'Plan', price: '5', name: null, response: { price: 5 } },
  ],
  ['a list stays as long as it is', [null, 'x'], undefined],
  ['a text is an answer, too', 'x', undefined],
])('%s', (_, answer, expected = structuredClone(answer)) => {
  // A row without an expectation must come out unchanged: its copy is made as a parameter's
  // default, before this call can alter the answer.
  normalise(answer);
  // Strict, since a key kept with undefined must not pass for a deleted one.
  expect(answer).toStrictEqual(expected);
});
