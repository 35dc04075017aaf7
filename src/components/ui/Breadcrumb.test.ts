/*
 * Pins the limits by letter count: 4 + 56 = 60 stays whole, 4 + 60 = 64 and 9 + 9 + 45 = 63 are
 * shortened.
 */
import { shortenedTitles } from './Breadcrumb';

const letters = (count: number) => 'x'.repeat(count);

test.each([
  [
    ['Home', letters(56)],
    ['Home', letters(56)],
  ],
  [
    ['Home', letters(60)],
    ['Home...', `${letters(45)}...`],
  ],
  [
    ['Medicines', 'Skin Care', letters(45)],
    ['Medi...', 'Skin...', letters(45)],
  ],
])('%j reads %j', (titles, expected) => {
  expect(shortenedTitles(titles)).toEqual(expected);
});
