/*
 * Checks the pure rules of the profile form without rendering anything. The cases share one opened
 * profile, a brother, and lay small changes over the form made from it, so a row shows the effect
 * of its own change. The nine-year-old's date is reckoned from today, which keeps the age cases
 * true on whatever day they run.
 */
import dayjs from 'dayjs';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';
import type { Patient } from '@/providers/appCommonValues';
import {
  canBe,
  formOf,
  gendersFor,
  isUnchanged,
  ONLY_RTPCR,
  problemOf,
  withGender,
  type MemberForm,
} from './model';

const rohan: Patient = {
  id: '2',
  firstName: 'Rohan',
  lastName: 'Rao',
  gender: 'MALE',
  dateOfBirth: '1986-01-09',
  relation: 'BROTHER',
};
const form = formOf(rohan);
const nineYearsOld = dayjs().subtract(9, 'year').format('YYYY-MM-DD');
const picked = { dateOfBirth: nineYearsOld, isDatePicked: true };

// The first row changes nothing and so proves that the shared form has no problem of its own. The
// last four rows show that the age limit needs three things together: modify mode, no RTPCR, and a
// date picked here.
test.each<[Partial<MemberForm>, EditProfileParams, string | undefined]>([
  [{}, {}, undefined],
  [{ firstName: 'R2' }, {}, 'Enter valid first name'],
  [{ dateOfBirth: '' }, {}, 'Enter valid date of birth'],
  [{ relation: undefined }, {}, 'Select a valid relation'],
  [{ email: '  ' }, {}, 'Enter valid email'],
  [{ email: 'rohan@example.museum' }, {}, 'Enter valid email2'],
  [{ dateOfBirth: nineYearsOld }, { isModify: true }, undefined],
  [picked, { isModify: true }, ONLY_RTPCR],
  [picked, { isModify: true, isRtpcr: true }, undefined],
  [picked, {}, undefined],
])('%j with %j: %s', (part, params, problem) => {
  expect(problemOf({ ...form, ...part }, params)).toBe(problem);
});

test('an opened profile keeps a relation that its menu no longer offers, until the gender changes', () => {
  expect(form.relation?.title).toBe('Brother');
  expect(form.relations.map(({ title }) => title)).toEqual([
    'Self',
    'Father',
    'Son',
    'Husband',
    'Grandfather',
    'Grandson',
    'Cousin',
    'Other',
  ]);
  // The new gender swaps the menu and drops the brother, while an unopened form gets the longer
  // menu of ten.
  const female = withGender(form, 'FEMALE', true);
  expect(female.relation).toBeUndefined();
  expect(female.relations).toHaveLength(8);
  expect(withGender(formOf(), 'FEMALE', false).relations).toHaveLength(10);
});

test('missing details count as empty ones; the account holder stays the only one', () => {
  expect(isUnchanged(form, '', { ...rohan, emailAddress: null, photoUrl: null })).toBe(true);
  expect(isUnchanged({ ...form, email: 'a@b.in' }, '', rohan)).toBe(false);
  const self = formOf({ ...rohan, relation: 'ME' }).relation!;
  const family: Patient[] = [{ id: '1', relation: 'ME' }, rohan];
  // In turn: Rohan cannot become the holder beside profile 1, profile 1 may stay the holder, and
  // with no holder in the family the place is free.
  expect([canBe(self, family, rohan), canBe(self, family, family[0]), canBe(self, [rohan])]).toEqual([
    false,
    true,
    true,
  ]);
  expect(gendersFor('FEMALE')).toEqual(['FEMALE']);
  expect(gendersFor('ALL')).toHaveLength(3);
});
