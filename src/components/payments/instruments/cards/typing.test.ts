/*
 * Plays keystrokes into the writers of the card number and the expiry, feeding each result back as
 * the text before the next key, as a field does. Deleting matters most, since a separator that
 * came by itself must not return at once.
 */
import { digitsOf, isWhole, longestWritten, placeBefore, writtenNumber } from './cardNumber';
import { isPast, writtenExpiry } from './expiry';

type Write = (typed: string, before: string) => string;
/** Keys pressed one after the other; "<" deletes. */
const typed = (keys: string, write: Write) =>
  [...keys].reduce((text, key) => write(key === '<' ? text.slice(0, -1) : text + key, text), '');

// In the last two rows the network allows several lengths, so 16 digits are whole although the
// dash already waits for more.
test.each([
  ['4111111111111111', '4111-1111-1111-1111', true],
  ['41111111111111119', '4111-1111-1111-1111', true],
  ['4111<', '4111', false],
  ['4111<1', '4111-1', false],
  ['41111<', '4111-', false],
  ['371449635398431', '3714-4963-5398-431', true],
  ['6521111111111111', '6521-1111-1111-1111', true],
  ['5018111111111111', '5018-1111-1111-1111-', true],
  ['5018111111111111111', '5018-1111-1111-1111-111', true],
])('the keys %s write %s', (keys, number, whole) => {
  const written = typed(keys, writtenNumber);
  expect([written, isWhole(digitsOf(written))]).toEqual([number, whole]);
});

// Dashes are not counted: going from four digits to five crosses the dash at 14 and lands on 13.
test.each([
  [0, 19],
  [4, 15],
  [5, 13],
  [16, 0],
])('%i digits stand behind place %i', (digits, place) =>
  expect(placeBefore(digits, '4111-1111-1111-1111')).toBe(place),
);

// Nineteen digits make five groups and four dashes, hence 23.
test('a pasted number is read however it is written', () => {
  expect(writtenNumber('4111 1111 1111 1111', '')).toBe('4111-1111-1111-1111');
  expect(['', '4111', '3714', '5018'].map(longestWritten)).toEqual([19, 19, 18, 23]);
});

test.each([
  ['5', '05/'],
  ['13', '12/'],
  ['1229', '12/29'],
  ['12<9', '12/9'],
  ['12/29', '12/29'],
  ['1/29', '01/29'],
  ['12/2<', '12/'],
  ['12/2<9', '12/9'],
])('the keys %s write the expiry %s', (keys, expiry) => expect(typed(keys, writtenExpiry)).toBe(expiry));

// A year of one digit or none is not judged yet.
test('a card is past from the year after its own', () => {
  const now = new Date(2031, 11, 31);
  expect(['01/31', '12/30', '12/3', ''].map((expiry) => isPast(expiry, now))).toEqual([
    false,
    true,
    false,
    false,
  ]);
});
