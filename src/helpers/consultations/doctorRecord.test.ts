/*
 * Covers the singular for one year, zero as a known value, texts such as "10+", and null.
 */
import { experienceText } from './doctorRecord';

test.each([
  [0, '0 YRS Exp.'],
  [1, '1 YR Exp.'],
  ['12', '12 YRS Exp.'],
  ['10+', '10+ YRS Exp.'],
  [null, ''],
])('the experience %p is written as "%s"', (experience, text) => {
  expect(experienceText(experience)).toBe(text);
});
