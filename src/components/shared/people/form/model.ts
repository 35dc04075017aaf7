import dayjs from 'dayjs';
import { Gender, Relation } from '@/graphql/enums/patients';
import { calendarRead } from '@/helpers/dates';
import { storedDay } from '@/helpers/days';
import { validateEmailEmpty, validateName } from '@/helpers/validation';
import { relationOf, relationsFor, type RelationOption } from './relations';

export const genders = ['Male', 'Female', 'Others'] as const;
export type GenderChoice = (typeof genders)[number];

export type ProfileForm = {
  firstName: string;
  lastName: string;
  /** "YYYY-MM-DD", or empty. */
  dateOfBirth: string;
  gender?: GenderChoice;
  relation?: RelationOption;
  email: string;
};

export const emptyForm: ProfileForm = { firstName: '', lastName: '', dateOfBirth: '', email: '' };

export const shownDate = (day: string) => (day ? calendarRead(day).format('DD/MM/YYYY') : '');

/** Where the date picker opens. */
export const pickerDate = (day: string) =>
  day && calendarRead(day).isValid() ? calendarRead(day).toDate() : dayjs().subtract(25, 'year').toDate();

const nameCharacters = /^[A-Za-z'\u2019 ]*$/;
/** A name field after a change: one that brings in another character is not taken. */
export const typedName = (before: string, text: string) => (nameCharacters.test(text) ? text : before);

const genderValues: Record<string, keyof typeof Gender | undefined> = {
  Male: Gender.MALE,
  Female: Gender.FEMALE,
};
const genderValue = (choice?: GenderChoice) => genderValues[choice ?? ''] ?? Gender.OTHER;

/** Another gender offers other relations, so the chosen one is asked for again. */
export function withGender(form: ProfileForm, gender: GenderChoice): ProfileForm {
  const keepsRelation = gender === 'Others' || gender === form.gender;
  return { ...form, gender, relation: keepsRelation ? form.relation : undefined };
}

export const offeredRelations = ({ gender }: ProfileForm) => relationsFor(genderValue(gender));

export const isReadyToSave = ({ firstName, lastName, dateOfBirth, relation }: ProfileForm) =>
  Boolean(firstName && lastName && dateOfBirth && relation);

export type FormProblem = { at?: 'email' | 'gender'; text: string };

const isValidBirthDate = (day: string) => {
  const date = calendarRead(day || null);
  return date.isValid() && !date.isAfter(dayjs());
};

/** The first thing that keeps the form from being saved. */
export function problemOf(form: ProfileForm): FormProblem | undefined {
  if (!validateName(form.firstName.trim())) return { text: 'Enter valid first name' };
  if (!validateName(form.lastName.trim())) return { text: 'Enter valid last name' };
  if (!isValidBirthDate(form.dateOfBirth)) return { text: 'Enter valid date of birth' };
  if (!validateEmailEmpty(form.email)) return { at: 'email', text: 'Enter valid email' };
  if (!form.gender) return { at: 'gender', text: 'Please select gender' };
  return undefined;
}

/** The form as the back end takes it. */
export const fieldsOf = (form: ProfileForm) => ({
  firstName: form.firstName.trim(),
  lastName: form.lastName.trim(),
  dateOfBirth: form.dateOfBirth,
  gender: genderValue(form.gender),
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
  const gender = known('gender').toLowerCase();
  return {
    ...form,
    firstName: known('firstName') || form.firstName,
    lastName: known('lastName') || form.lastName,
    email: known('emailAddress').trim() || form.email,
    gender: genders.find((choice) => choice.toLowerCase() === gender) ?? form.gender,
    dateOfBirth: storedDay(known('dateOfBirth')) || form.dateOfBirth,
  };
}

export const ownRelation = relationOf(Relation.ME);
