/*
 * Checks the pure rules of the profile form: what may be typed, which problem is reported first,
 * what a change of gender does to the relation, and how known data fills the fields. No component
 * is rendered; each test passes plain forms to the functions and compares the results.
 */
import dayjs from 'dayjs';
import {
  emptyForm,
  offeredRelations,
  prefilled,
  problemOf,
  typedName,
  withGender,
  type ProfileForm,
} from './model';
import { relationOf } from './relations';

/**
 * Passes every check as it stands, with an empty e-mail address too, so a row below fails only
 * through what it changes.
 */
const filled: ProfileForm = {
  firstName: 'Tara',
  lastName: 'Sen',
  dateOfBirth: '1990-02-28',
  gender: 'FEMALE',
  relation: relationOf('ME'),
  email: '',
};

// Each row replaces a few fields and names the expected text, or undefined for a valid form. The
// row with 50,000 letters guards against a name pattern that backtracks, which would take very
// long to refuse it. The row with a bad e-mail address and no gender fixes the order: the address
// is reported first.
test.each<[Partial<ProfileForm>, string | undefined]>([
  [{}, undefined],
  [{ firstName: '   ' }, 'Enter valid first name'],
  [{ firstName: "Tara'" }, 'Enter valid first name'],
  [{ firstName: `${'a'.repeat(50_000)}''` }, 'Enter valid first name'],
  [{ lastName: 'van  Dyk' }, 'Enter valid last name'],
  [{ firstName: 'Mary Ann ', lastName: 'O\u2019Neil' }, undefined],
  [{ dateOfBirth: '' }, 'Enter valid date of birth'],
  [{ dateOfBirth: dayjs().add(1, 'day').format('YYYY-MM-DD') }, 'Enter valid date of birth'],
  [{ dateOfBirth: dayjs().format('YYYY-MM-DD') }, undefined],
  [{ email: 'tara@mail.example.co.in' }, undefined],
  [{ email: 'tara@example.museum', gender: undefined }, 'Enter valid email'],
  [{ email: 'tara@example.com', gender: undefined }, 'Please select gender'],
])('%j: %s', (part, problem) => {
  expect(problemOf({ ...filled, ...part })?.text).toBe(problem);
});

// The exemption needs an address that is really given: with the empty one of `filled`, the gender
// is still asked for.
test('where an e-mail address is enough the gender may stay open', () => {
  const form = { ...filled, gender: undefined };
  const rules = { isEmailEnough: true };
  expect(problemOf({ ...form, email: 'tara@example.com' }, rules)).toBeUndefined();
  expect(problemOf(form, rules)?.at).toBe('gender');
});

// A refused change leaves the old text whole, so "Tara1" gives "Tara". The last entry has two
// marks in a row and is accepted while typing, though `problemOf` would not let it be saved.
test('a name takes letters, apostrophes and blanks', () => {
  expect(
    ['Tara1', 'Tar\u00e1', 'Ta-ra', "T'ara", 'T\u2019 ara'].map((text) => typedName('Tara', text)),
  ).toEqual(['Tara', 'Tara', 'Tara', "T'ara", 'T\u2019 ara']);
});

test('another gender offers other relations and asks for the relation again', () => {
  const male = withGender(filled, 'MALE');
  expect(male.relation).toBeUndefined();
  expect(offeredRelations(male).map(({ title }) => title)).toEqual(
    expect.arrayContaining(['Father', 'Grandson']),
  );
  expect(offeredRelations(male).map(({ title }) => title)).not.toContain('Wife');
  expect(withGender(filled, 'OTHER').relation?.title).toBe('Self');
});

// The first source's "OTHER" hides the stored "FEMALE", and only male and female are taken over,
// so the gender stays open.
test('what is known of the person fills the form, the first source before the second', () => {
  const stored = { firstName: 'Old', lastName: 'Sen', gender: 'FEMALE', dateOfBirth: '1990-02-28' };
  expect(prefilled(emptyForm, { firstName: 'Tara', gender: 'OTHER' }, stored)).toMatchObject({
    firstName: 'Tara',
    lastName: 'Sen',
    gender: undefined,
    dateOfBirth: '1990-02-28',
  });
});
