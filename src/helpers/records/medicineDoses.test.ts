/*
 * Checks how many packs a prescription takes and how medicine units read in words.
 */
import { getPrescriptionItemQuantity, medUnitFormatArray } from './medicineDoses';

// Packs are units a day times days, divided by the pack size and rounded up: (1 + 1) × 14 / 10 =
// 2.8 gives 3. The pattern without a night has no fourth dose, so the day falls back to 1 unit: 14
// / 10 gives 2. In the capsule row AS_NEEDED adds 1 to 2 + 2, so 5 × 4 / 10 gives 2.
test.each<[string, Parameters<typeof getPrescriptionItemQuantity>, number]>([
  ['twice a day for two weeks', ['TABLET', ['MORNING', 'NIGHT'], '1-0-0-1', null, 2, 'WEEKS', 10], 3],
  ['a pattern without the night', ['TABLET', ['MORNING', 'NIGHT'], '1-0-1', null, 2, 'WEEKS', 10], 2],
  ['half a tablet', ['TABLET', ['MORNING'], '1/2-0-0-0', null, 1, 'MONTHS', 5], 3],
  ['two at each time', ['CAPSULE', ['MORNING', 'NOON', 'AS_NEEDED'], '', 2, 4, 'DAYS', 10], 2],
  ['a syrup', ['SYRUP', ['MORNING'], '1-0-0-0', null, 3, 'MONTHS', 1], 1],
  ['a pack of unknown size', ['TABLET', ['MORNING'], null, 1, 3, 'MONTHS', 0], 1],
])('%s', (_, prescription, packs) => {
  expect(getPrescriptionItemQuantity(...prescription)).toBe(packs);
});

test('units in words', () => {
  const words = Object.fromEntries(medUnitFormatArray.map(({ key, value }) => [key, value]));
  expect(Object.keys(words)).toHaveLength(29);
  expect(words).toMatchObject({ AS_PRESCRIBED: 'as prescribed', TABLET: 'tablet(s)', TEASPOON: 'teaspoon' });
});
