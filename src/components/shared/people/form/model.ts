import dayjs from 'dayjs';
import { Gender, Relation } from '@/graphql/enums/patients';
import { calendarRead } from '@/helpers/dates';
import { storedDay } from '@/helpers/days';
import { validateEmailEmpty } from '@/helpers/validation';
import { relationOf, relationsFor, type RelationOption } from './relations';

export type GenderKey = keyof typeof Gender;

/** What is entered of a person, new or known. */
export type ProfileForm = {
  firstName: string;
  lastName: string;
  /** "YYYY-MM-DD", or empty. */
  dateOfBirth: string;
  gender?: GenderKey;
  relation?: RelationOption;
  email: string;
};

export const emptyForm: ProfileForm = { firstName: '', lastName: '', dateOfBirth: '', email: '' };

export const shownDate = (day: string) => (day ? calendarRead(day).format('DD/MM/YYYY') : '');

/** Where the date picker opens. */
export const pickerDate = (day: string) =>
  day && calendarRead(day).isValid() ? calendarRead(day).toDate() : dayjs().subtract(25, 'year').toDate();

/** In what the forms for a new person differ. */
type FormRules = {
  /** Whether who gives an e-mail address may leave the gender open. */
  isEmailEnough: boolean;
};
export const usualRules: FormRules = { isEmailEnough: false };

/** A name field after a change: one that brings in another character is not taken. Some phones write an apostrophe as U+2019. */
export const typedName = (before: string, text: string) => (/^[A-Za-z' \u2019]*$/.test(text) ? text : before);

/** Words of letters, with a single mark between two of them. */
const isName = (text: string) => /^[A-Za-z]+(?:[' \u2019][A-Za-z]+)*$/.test(text.trim());

/** Another gender offers other relations, so the chosen one is asked for again. */
export function withGender(form: ProfileForm, gender: GenderKey): ProfileForm {
  const keepsRelation = gender === Gender.OTHER || gender === form.gender;
  return { ...form, gender, relation: keepsRelation ? form.relation : undefined };
}

export const offeredRelations = ({ gender }: ProfileForm) => relationsFor(gender);

export const isReadyToSave = ({ firstName, lastName, dateOfBirth, relation }: ProfileForm) =>
  Boolean(firstName && lastName && dateOfBirth && relation);

export type FormProblem = { at?: 'email' | 'gender'; text: string };

const isValidBirthDate = (day: string) => {
  const date = calendarRead(day || null);
  return date.isValid() && !date.isAfter(dayjs());
};

/** What is wrong with who somebody is, for every form that asks it. */
export function identityProblemOf({ firstName, lastName, dateOfBirth }: ProfileForm) {
  if (!isName(firstName)) return 'Enter valid first name';
  if (!isName(lastName)) return 'Enter valid last name';
  return isValidBirthDate(dateOfBirth) ? undefined : 'Enter valid date of birth';
}

/** The first thing that keeps the form from being saved. */
export function problemOf(form: ProfileForm, rules = usualRules): FormProblem | undefined {
  const text = identityProblemOf(form);
  if (text) return { text };
  if (!validateEmailEmpty(form.email)) return { at: 'email', text: 'Enter valid email' };
  if (!form.gender && !(rules.isEmailEnough && form.email))
    return { at: 'gender', text: 'Please select gender' };
  return undefined;
}

/** The form as the back end takes it. */
export const fieldsOf = (form: ProfileForm) => ({
  firstName: form.firstName.trim(),
  lastName: form.lastName.trim(),
  dateOfBirth: form.dateOfBirth,
  gender: form.gender ?? Gender.OTHER,
  relation: form.relation?.key ?? Relation.ME,
  emailAddress: form.email.trim(),
});

type Known = {
  firstName?: string | null;
  lastName?: string | null;
  emailAddress?: string | null;
  gender?: string | null;
  dateOfBirth?: string | null;
};

/** Fills the form with what is known of the person; the first source that has a value gives it. */
export function prefilled(form: ProfileForm, ...sources: (Known | null | undefined)[]): ProfileForm {
  const known = (name: keyof Known) => sources.map((source) => source?.[name]).find(Boolean) ?? '';
  const gender = known('gender').toUpperCase();
  return {
    ...form,
    firstName: known('firstName') || form.firstName,
    lastName: known('lastName') || form.lastName,
    email: known('emailAddress').trim() || form.email,
    gender: ([Gender.MALE, Gender.FEMALE] as const).find((key) => key === gender) ?? form.gender,
    dateOfBirth: storedDay(known('dateOfBirth')) || form.dateOfBirth,
  };
}

export const ownRelation = relationOf(Relation.ME);
