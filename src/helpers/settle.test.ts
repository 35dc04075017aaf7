import { refusalOf, SaveError } from './settle';

test.each([
  ['its own words', new SaveError('refused', 'This slot is taken.'), 'This slot is taken.'],
  ['a code', new SaveError('refused', 'GraphQL error: NO_SLOT', 'NO_SLOT'), ''],
  ['nothing', new SaveError('refused'), ''],
  ['a lost connection', new SaveError('unsure', 'Network request failed'), ''],
])('the user hears of a refusal with %s', (_, error, text) => {
  expect(refusalOf(error)).toBe(text);
});
