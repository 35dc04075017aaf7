/*
 * Checks which ways to pay and banks are offered, and after which errors the booking is over.
 */
import { SaveError } from '@/helpers/settle';
import { choicesIn, endsBooking } from './model';

/**
 * Uses the name as the payment mode too, so an option named NB counts as net banking.
 */
const on = (name: string, seq: number, paymentMode = name) => ({ name, seq, paymentMode, enabled: true });
const bank = (name: string, seq: number) => ({ ...on(name, seq), bankCode: name });
/**
 * Joins the names into one string for modes and one for banks, so order and content are compared
 * together.
 */
const namesOf = (options: Parameters<typeof choicesIn>[0]) => {
  const { modes, banks } = choicesIn(options);
  return [modes, banks].map((list) => list.map(({ name }) => name).join(' '));
};

test('offers what is enabled in its order, and the first four banks', () => {
  // map passes the index as seq: B, C, D and A get 0 to 3. E, with 5, comes fifth and is cut off,
  // and X is disabled, so its seq of 0 doesn't matter.
  const banksList = [bank('E', 5), { ...bank('X', 0), enabled: false }, ...['B', 'C', 'D', 'A'].map(bank)];
  expect(
    namesOf([on('UPI', 3), { ...on('CC', 1), enabled: false }, on('DC', 2), { ...on('NB', 0), banksList }]),
  ).toEqual(['DC UPI', 'B C D A']);
});

test('net banking without banks is a way to pay like the others', () => {
  // With its only bank disabled, net banking has no banks left and is listed among the modes.
  const banksList = [{ ...bank('X', 0), enabled: false }];
  expect(namesOf([on('UPI', 2), { ...on('NB', 1), banksList }])).toEqual(['NB UPI', '']);
});

test.each([
  ['refused', 'GraphQL error: APPOINTMENT_EXIST_ERROR', true],
  ['refused', 'GraphQL error: SOMETHING', true],
  ['refused', 'GraphQL error: DOCTOR_SLOT_BLOCKED', false],
  ['refused', 'GraphQL error: Internal Error', false],
  ['notSaved', 'Network error: gone', false],
] as const)('%s, "%s": is the booking over? %s', (outcome, message, isOver) => {
  expect(endsBooking(new SaveError(outcome, message))).toBe(isOver);
});
