/*
 * Calls the logic behind the code boxes directly, without rendering. `boxes` writes a row of
 * digits as text, where a missing character is a box never filled.
 */
import {
  codeIn,
  countDownText,
  emptyCode,
  enterDigits,
  eraseDigit,
  toneOf,
  wrongCodeText,
} from './oneTimeCode';

/** A blank stands for a digit that was erased. */
const boxes = (text: string) => emptyCode().map((_, at) => text[at]?.trim());

test.each([
  ['a digit goes on to the next box', '', 0, '1', '1', 1],
  ['a second digit replaces the first', '12', 0, '13', '32', 1],
  ['the same digit again keeps the box', '12', 0, '11', '12', 1],
  ['a letter changes nothing', '12', 2, 'x', '12', 2],
  ['an erased digit leads one back', '1234', 3, '', '123 ', 2],
  ['a digit takes the place of an erased one', '123 ', 2, '9', '1239', 3],
  ['a pasted code fills all boxes, whichever took it', '98', 3, '123456', '123456', 5],
  ['a code with blanks and words around it', '', 0, 'Code: 123 456', '123456', 5],
  ['a part of a code goes on from its box', '12', 2, '345', '12345', 5],
])('%s', (_name, before, index, text, after, next) => {
  // In '12' at box 0, the text '13' loses the held '1'; the '3' overwrites box 0, as box 1 holds
  // '2' and was not erased. In '123 ' box 3 was erased, so the '9' goes there instead.
  expect(enterDigits(boxes(before), index, text)).toEqual({ digits: boxes(after), next });
});

test('backspace empties the box, or the one before it', () => {
  expect(eraseDigit(boxes('123'), 2)).toEqual({ digits: boxes('12 '), next: 1 });
  expect(eraseDigit(boxes('12'), 2)).toEqual({ digits: boxes('1 '), next: 1 });
  // The first box has none before it, so the index stays at 0.
  expect(eraseDigit(boxes('1'), 0)).toEqual({ digits: boxes(' '), next: 0 });
});

test('tells how many tries are left', () => {
  expect([0, 1, 2, 3].map(wrongCodeText)).toEqual([
    'Incorrect OTP. You have 2 more tries.',
    'Incorrect OTP. You have 1 more try.',
    'Incorrect OTP. You have 0 more tries.',
    'Please enter the correct OTP',
  ]);
  // `toneOf` compares whole texts, and one it does not list counts as a failure.
  expect(toneOf(wrongCodeText(0))).toBe('failure');
});

test('finds the code in an SMS', () => {
  expect(codeIn('<#> 482913 is your code. Valid for 10 minutes')).toBe('482913');
  // Five digits are too few: the pattern needs six in a row.
  expect(codeIn('Your order 12345 is on its way')).toBeUndefined();
});

test('shows the time left', () => {
  // 899 seconds are 14 times 60 and 59 more.
  expect([countDownText(30, true), countDownText(180), countDownText(899)]).toEqual([
    ' 00 : 30 secs ',
    ' 03 : 00 ',
    ' 14 : 59 ',
  ]);
});
