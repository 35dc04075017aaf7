/*
 * Reads the test files as text and fails when one mobile number turns up in two of them, listing
 * the number with its files.
 */
import { globSync, readFileSync } from 'node:fs';

test('no two test files use one mobile number: one would meet what the other has left in the back end', () => {
  const users = new Map<string, string[]>();
  for (const file of globSync('{backend,jest,scripts,src}/**/*.test.{ts,tsx}')) {
    // A leading 91 is dropped, so 919876543210 and 9876543210 count as one number.
    const numbers = readFileSync(file, 'utf8').matchAll(/(?<!\d)(?:91)?([6-9]\d{9})(?!\d)/g);
    for (const number of new Set([...numbers].map(([, digits]) => digits!)))
      users.set(number, [...(users.get(number) ?? []), file]);
  }
  expect([...users].filter(([, files]) => files.length > 1)).toEqual([]);
});
