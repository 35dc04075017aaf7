/*
 * Holds the rules of the registration form apart from any screen. A person becomes a form through
 * formOf, hintsFor judges single entries during typing, isComplete judges the whole before it may
 * be sent, and registrationOf turns it into what the registry's call takes.
 */
import type { Maybe } from '@/common/maybe';
import type { COWIN_GOVT_PHOTO_ID } from '@/graphql/enums/help';
import type { VariablesOf } from '@/graphql/graphql';
import type { COWIN_REGISTRATION } from '@/graphql/documents/vaccination/vaccination';
import { isValidPhoneNumber } from '@/helpers/phoneNumber';
import { fullName } from '@/helpers/text';

type PhotoId = keyof typeof COWIN_GOVT_PHOTO_ID;

/**
 * The key is stored and sent; the value is what the menu shows.
 */
export const photoIds: { key: PhotoId; value: string }[] = [
  { key: 'AADHAAR_CARD', value: 'Aadhaar Card' },
  { key: 'DRIVING_LICENSE', value: 'Driving License' },
  { key: 'PAN_CARD', value: 'PAN Card' },
  { key: 'PASSPORT', value: 'Passport' },
  { key: 'PENSION_PASSBOOK', value: 'Pension Passbook' },
  { key: 'NPR_SMART_CARD', value: 'NPR Smart Card' },
  { key: 'VOTER_ID', value: 'Voter ID' },
  { key: 'UNIQUE_DISABILITY_ID', value: 'Unique Disability ID' },
];

export const genders = [
  ['MALE', 'Male'],
  ['FEMALE', 'Female'],
  ['OTHER', 'Others'],
] as const;

/**
 * Everything may be missing, so that a profile fits as well as the patient of a booking.
 */
type Person = {
  firstName?: Maybe<string>;
  lastName?: Maybe<string>;
  dateOfBirth?: Maybe<string>;
  gender?: Maybe<string>;
  mobileNumber?: Maybe<string>;
  uhid?: Maybe<string>;
};

/**
 * The year is the part before the first dash: '1986-01-09' gives '1986'. Without a date it is '0',
 * which isBirthYear refuses.
 */
export const formOf = (person: Maybe<Person>) => ({
  name: fullName(person),
  birthYear: person?.dateOfBirth?.split('-')[0] ?? '0',
  gender: person?.gender ?? '',
  phone: person?.mobileNumber ?? '',
  photoId: '' as PhotoId | '',
  photoIdNumber: '',
  uhid: person?.uhid,
});

export type RegistrationForm = ReturnType<typeof formOf>;

const isBirthYear = (text: string) =>
  /^\d{4}$/.test(text) && Number(text) >= 1900 && Number(text) <= new Date().getFullYear();

type Hint = string | false | undefined;

/** What is wrong with an entry, as far as the user is told while typing. Undefined leaves the last hint. */
export const hintsFor: Partial<Record<keyof RegistrationForm, (text: string) => Hint>> = {
  name: (text) => text.length < 3 && 'Please check your name. It must be according to Govt. ID ',
  // Three outcomes: '' and '0' give undefined and leave the last hint, '198' gives the text, and
  // '1986' gives false, which clears it.
  birthYear: (text) =>
    Number(text) > 0
      ? !isBirthYear(text) && 'Please check your year of birth. It must be according to Govt. ID'
      : undefined,
  // The prefix is cut off before counting: '+9198' leaves '98', too short for a number.
  phone(text) {
    const number = text.replace(/^\+91/, '');
    return (number.length < 10 || !isValidPhoneNumber(number)) && 'Please check entered mobile phone number.';
  },
  photoIdNumber: (text) =>
    text.length <= 3 && 'Please check your photo ID number . It must be according to Govt. ID ',
};

/**
 * With the prefix the length alone decides, 3 + 10 = 13; without it isValidPhoneNumber does.
 */
export const isComplete = (form: RegistrationForm) =>
  form.name.length > 3 &&
  isBirthYear(form.birthYear) &&
  (form.phone.includes('+91') ? form.phone.length === 13 : isValidPhoneNumber(form.phone)) &&
  Boolean(form.gender && form.photoId && form.photoIdNumber);

type Registration = VariablesOf<typeof COWIN_REGISTRATION>['cowinRegistration'];

/**
 * The form's 'OTHER', like any value but the first two, is sent as 'OTHERS'.
 */
export const registrationOf = (form: RegistrationForm): Registration => ({
  mobileNumber: form.phone,
  name: form.name,
  gender_id: form.gender === 'MALE' || form.gender === 'FEMALE' ? form.gender : 'OTHERS',
  birth_year: form.birthYear,
  photo_id_type: form.photoId,
  photo_id_number: form.photoIdNumber,
  uhid: form.uhid,
});
