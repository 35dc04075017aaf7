/*
 * Holds the rules of the profile form as plain functions: a stored profile becomes a form, a
 * change of gender adjusts it, checks judge it, and it ends as the fields to save. The form
 * carries its own relation menu, so gender, menu and chosen relation change together in one step.
 * No function here alters the form it is given; a change yields a new object.
 */
import type { Patient } from '@/providers/appCommonValues';
import { common } from '@/config/strings/common';
import { Gender, GENDER, Relation } from '@/graphql/enums/patients';
import { getAge } from '@/helpers/dates';
import { storedDay } from '@/helpers/days';
import { isSatisfyingEmailRegex, validateEmail } from '@/helpers/validation';
import {
  emptyForm,
  fieldsOf as personFieldsOf,
  identityProblemOf,
  type GenderKey,
  type ProfileForm,
} from '@/components/shared/people/form/model';
import {
  allRelations,
  relationOf,
  relationsFor,
  relationsToChangeTo,
  type RelationOption,
} from '@/components/shared/people/form/relations';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';

export type { GenderKey };

export type Mode = 'first' | 'modify' | 'edit' | 'add';

export const titles: Record<Mode, string> = {
  first: 'Complete your profile',
  modify: 'MODIFY PATIENT DETAILS',
  edit: 'EDIT PROFILE',
  add: 'ADD NEW FAMILY MEMBER',
};

export const notes = {
  add: common.add_profile_imp_text,
  edit: common.edit_profile_imp_text,
  modify: common.modify_profile_imp_text,
};

export const ONLY_RTPCR = 'We allow only RTPCR bookings for children less than 10 years old';

export const genderTitles: Record<GenderKey, string> = { MALE: 'Male', FEMALE: 'Female', OTHER: 'Other' };
const allGenders: GenderKey[] = [Gender.MALE, Gender.FEMALE, Gender.OTHER];

/** The genders that an order leaves to choose from. */
export const gendersFor = (skuGenderName?: string) =>
  skuGenderName && skuGenderName !== GENDER.ALL && allGenders.includes(skuGenderName as GenderKey)
    ? [skuGenderName as GenderKey]
    : allGenders;

/**
 * The chosen relation need not be among the offered ones, because an opened profile keeps its
 * stored relation until the gender changes.
 */
export type MemberForm = ProfileForm & {
  /** Whether the user has picked the date here: one that the profile already had never stops an order. */
  isDatePicked?: boolean;
  /** What the relation menu offers. */
  relations: RelationOption[];
};

export function formOf(profile?: Patient): MemberForm {
  // A missing gender, or one outside the three known ones, becomes undefined, which problemOf can
  // then report as 'Select a gender'.
  const gender = allGenders.find((one) => one === profile?.gender);
  return {
    firstName: profile?.firstName ?? '',
    lastName: profile?.lastName ?? '',
    dateOfBirth: storedDay(profile?.dateOfBirth),
    gender,
    relation: relationOf(profile?.relation),
    email: profile?.emailAddress ?? '',
    relations: relationsToChangeTo(gender) ?? allRelations(),
  };
}

/**
 * Keeps the relation menu that was on offer, while the other fields come from the empty form.
 */
export const cleared = ({ relations }: MemberForm): MemberForm => ({ ...emptyForm, relations });

const limits = (gender?: GenderKey) => gender === Gender.MALE || gender === Gender.FEMALE;

/**
 * Choosing the same gender again returns the very same form, so the relation survives. From MALE
 * to OTHER only the gender changes; from MALE to FEMALE the menu is replaced and the relation
 * cleared, since it may not fit. An opened profile gets the menu of allowed changes, and falls
 * back to the general one where there is none.
 */
export function withGender(form: MemberForm, gender: GenderKey, isOpenedProfile: boolean): MemberForm {
  if (gender === form.gender) return form;
  if (!limits(gender)) return { ...form, gender };
  const relations = (isOpenedProfile ? relationsToChangeTo(gender) : undefined) ?? relationsFor(gender);
  return { ...form, gender, relations, relation: undefined };
}

/** Only one of a family can be the account holder. */
export const canBe = (relation: RelationOption, family: Patient[], opened?: Patient) =>
  relation.key !== Relation.ME ||
  opened?.relation === Relation.ME ||
  !family.some((one) => one.relation === Relation.ME);

/**
 * The bound is exclusive: a picked date that gives 9 years stops the order, one that gives 10 does
 * not.
 */
export const isTooYoung = (
  { dateOfBirth, isDatePicked }: MemberForm,
  { isModify, isRtpcr }: EditProfileParams,
) => Boolean(isModify && !isRtpcr && isDatePicked && getAge(dateOfBirth) < 10);

/** The first thing that keeps the profile from being saved. */
export function problemOf(form: MemberForm, params: EditProfileParams): string | undefined {
  // The order of the checks decides which message the user reads, and identity problems come
  // before them all. An empty email is fine, but two spaces are not equal to '' and are then
  // checked as the trimmed '', which gives 'Enter valid email'.
  const email = form.email.trim();
  const checks: [isFine: boolean, problem: string][] = [
    [form.gender !== undefined, 'Select a gender'],
    [form.relation !== undefined, 'Select a valid relation'],
    [form.email === '' || isSatisfyingEmailRegex(email), 'Enter valid email'],
    [form.email === '' || validateEmail(email), 'Enter valid email2'],
    [!isTooYoung(form, params), ONLY_RTPCR],
  ];
  return identityProblemOf(form) ?? checks.find(([isFine]) => !isFine)?.[1];
}

/**
 * Without an opened profile the answer is false. A missing email or photo in the profile is
 * compared as '', because the form holds '' for it.
 */
export const isUnchanged = (form: MemberForm, photoUrl: string, opened?: Patient) =>
  opened !== undefined &&
  form.firstName === opened.firstName &&
  form.lastName === opened.lastName &&
  form.dateOfBirth === opened.dateOfBirth &&
  form.gender === opened.gender &&
  form.relation?.key === (opened.relation ?? '') &&
  form.email === (opened.emailAddress ?? '') &&
  photoUrl === (opened.photoUrl ?? '');

/** The form as the back end takes it. */
export const fieldsOf = (form: MemberForm, photoUrl: string) => ({ ...personFieldsOf(form), photoUrl });
