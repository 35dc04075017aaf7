/*
 * Versions compare by number, not as text: 9 < 10 makes 5.9.3 older than 5.10, and an empty or
 * undefined side gives false.
 */
import { isOlderVersion } from './versions';

test.each([
  ['5.9.3', '5.10', true],
  ['5.10', '5.9.3', false],
  ['6', '6.0.0', false],
  ['v6.0.0 (412)', '6.0.1-beta', true],
  ['', '6.0.0', false],
  ['6.0.0', undefined, false],
])('%s is older than %s: %s', (version, other, isOlder) => {
  expect(isOlderVersion(version, other)).toBe(isOlder);
});
