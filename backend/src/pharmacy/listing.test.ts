/*
 * Tries search on the real catalogue, so a change of products or their descriptions can fail these
 * tests.
 */
import { search } from './listing.ts';

test.each([
  // Not what causes it.
  ['cough', ['Dextromethorphan']],
  ['Headache', ['Paracetamol']],
  ['acidity', ['Pantoprazole', 'Omeprazole', 'Aluminium & Magnesium Hydroxide']],
  ['velora para', ['Paracetamol']],
  ['used for', []],
])('"%s" finds the medicines for it', (text, substances) => {
  // A Set keeps the order of first appearance, so the ranking of the substances is tested along
  // with the finding.
  expect([...new Set(search(text).map(({ substance }) => substance))]).toEqual(substances);
});

test('what is called as somebody typed comes before what is for it', () => {
  expect(search('glucose').map(({ name }) => name)[0]).toMatch(/Glucose Powder/);
  expect(search('ors')[0]?.name).toMatch(/ORS Powder/);
});
