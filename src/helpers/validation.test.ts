/*
 * Holds the text checks to tables of examples, each with texts to accept and texts to refuse, and
 * then to a time limit on very long input. Both tests go through one object of checks, by name for
 * the tables and as a whole for the timing.
 */
import { getUuidV4 } from './safeAccess';
import {
  validateEmail,
  validateEmailEmpty,
  validateName,
  isValidName,
  validateNumber,
  isValidPhoneNumber,
  isValidReferralCode,
  isOtpValid,
  isValidText,
  isValidSearch,
  isValidImageUrl,
  isSatisfyingEmailRegex,
  checkIfValidUUID,
} from './validation';

/**
 * A check added here is timed by the last test even before it has a row of examples.
 */
const checks = {
  validateEmail,
  validateEmailEmpty,
  validateName,
  isValidName,
  validateNumber,
  isValidPhoneNumber,
  isValidReferralCode,
  isOtpValid,
  isValidText,
  isValidSearch,
  isValidImageUrl,
  isSatisfyingEmailRegex,
  checkIfValidUUID,
};

const cases: [keyof typeof checks, string[], string[]][] = [
  [
    'validateEmail',
    ['a.b-c_1@mail.co.in', '.a@b.com'],
    ['', 'a@b', 'a@b.c', 'a@b.store', 'a b@c.in', 'a@@b.in'],
  ],
  ['validateEmailEmpty', ['', 'a@b.in'], ['a@b']],
  ['validateName', ["O'Brien", 'Mary Ann', 'D\u2019Souza'], ['', 'Mary ', 'Mary  Ann', 'Anne-Marie', 'A1']],
  ['isValidName', ['', 'Mary Ann'], [' ', 'Mary ']],
  ['validateNumber', ['0123456789'], ['123456789', '12345678901', '12345678a0']],
  [
    'isValidPhoneNumber',
    ['9', '2345', '234567890123', '9876543210'],
    ['', '5123456789', '98765432101', '23'],
  ],
  ['isValidReferralCode', ['AbCd1234'], ['ABC1234', 'ABCD12345']],
  ['isOtpValid', ['abcdef'], ['12345']],
  ['isValidText', ['', 'Dr.Smith', 'word ', 'a,b'], ['Dr. Smith', 'a - b', ' a', '-a', 'a  b', 'a+b']],
  ['isValidSearch', ['', 'a ', '- a'], [' a', 'a  b']],
  [
    'isValidImageUrl',
    [
      'x https://a.b/my photo.JPG?w=1',
      'http:.png',
      'http://127.0.0.1:4000/a.png',
      'https://small.in/https://a.b/c.png',
    ],
    ['', 'https://a.b/c.Jpg', 'https://a.b/c%20d.jpg', 'ftp://a/b.png'],
  ],
  [
    'isSatisfyingEmailRegex',
    ['a.b@c-d.in', '"any thing"@b.com', 'a@[1.2.3.4]', '"a@b"@c.in'],
    ['a..b@c.in', 'a@b_c.in', 'a@b.c', 'a'],
  ],
  ['checkIfValidUUID', [getUuidV4(), 'AAAAAAAA-1111-1111-1111-aaaaaaaaaaaa'], ['', getUuidV4() + '0']],
];

// Gathers the wrongly judged texts of both lists before comparing, so one failure names them all
// instead of stopping at the first.
test.each(cases)('%s', (name, valid, invalid) => {
  const rejected = valid.filter((text) => !checks[name](text));
  const accepted = invalid.filter((text) => checks[name](text));
  expect({ rejected, accepted }).toEqual({ rejected: [], accepted: [] });
});

// Long runs of nearly matching pieces, closed by a "!", make a pattern with ambiguous repetition
// backtrack for very long. The 200 ms cover all 52 calls together: 4 texts through 13 checks.
test('a long invalid text is refused at once', () => {
  const long = ['a'.repeat(10_000), 'a.'.repeat(5_000), 'https:'.repeat(2_000), `${'a-'.repeat(5_000)}@`];
  const started = Date.now();
  for (const text of long) for (const check of Object.values(checks)) check(`${text}!`);
  expect(Date.now() - started).toBeLessThan(200);
});
