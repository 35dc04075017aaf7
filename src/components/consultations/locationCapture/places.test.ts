/*
 * Pins down that `isOtherCity` ignores upper and lower case and is false when either city is
 * missing.
 */
import { isOtherCity } from './places';

test.each([
  ['Mumbai', 'Hyderabad', true],
  ['HYDERABAD', 'Hyderabad', false],
  ['Mumbai', '', false],
  [undefined, 'Hyderabad', false],
])('who moves to %s with lab tests for %j in the cart: another city is %s', (city, labTestCity, isOther) =>
  expect(isOtherCity(city, labTestCity)).toBe(isOther),
);
