/*
 * Manages the people of an account: registering, editing, deleting and linking their hospital ids.
 * New profiles, edits and updates go through change, which checks first and writes afterwards, so
 * a refused request leaves the person as it was. Links are one level deep: linkedTo holds the id
 * of the primary person, and patientOf derives the flags and primary ids of an answer from it.
 * People are altered in place, so the next query sees the change.
 */
import { newPerson, newUhid, type Account, type Person } from '../core/accounts.ts';
import { ownMobile, ownPerson, signedIn, type Context } from '../core/context.ts';
import { HOUR } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { rememberSignUp } from './devices.ts';

/** A person as the application's `Patient`. */
export function patientOf(account: Account, person: Person) {
  // Someone without a link, or whose link names nobody in the account, is their own primary.
  const primary = account.people.find((one) => one.id === person.linkedTo) ?? person;
  const { bloodGroup, height, weight } = person;
  return {
    ...person,
    isLinked: primary !== person,
    isUhidPrimary: account.people.some((one) => one.linkedTo === person.id),
    primaryUhid: primary.uhid,
    primaryPatientId: primary.id,
    patientMedicalHistory: { bloodGroup, height, weight },
  };
}

const patients = (account: Account) => ({
  patients: account.people.map((person) => patientOf(account, person)),
});

/** Registers a number that has no profile yet. */
export function getCurrentPatients(
  _: unknown,
  { referralCode }: { referralCode?: string | null },
  context: Context,
) {
  const account = signedIn(context);
  // Only an empty account gets a person, so repeated calls do not add a second one.
  if (!account.people.length)
    account.people.push(newPerson(account.mobile, { relation: 'ME', referralCode: referralCode || null }));
  return patients(account);
}

export const getPatientByMobileNumber = (
  _: unknown,
  { mobileNumber }: { mobileNumber?: string | null },
  context: Context,
) => patients(ownMobile(context, mobileNumber));

/**
 * The only fields that change copies; id, uhid and linkedTo cannot be overwritten by what a
 * request sends.
 */
const editable = [
  'firstName',
  'lastName',
  'dateOfBirth',
  'gender',
  'relation',
  'emailAddress',
  'photoUrl',
] as const;
type Fields = Partial<Pick<Person, (typeof editable)[number]>>;

function checkedDate(date: string) {
  // A malformed date becomes NaN, and the negated comparison refuses that as well, which a plain
  // greater-than would let through. At 10:00 UTC on the 5th, the 6th is exactly 14 hours ahead and
  // still accepted.
  const time = /^\d{4}-\d\d-\d\d$/.test(date) ? Date.parse(date) : NaN;
  // In the easternmost time zones today's date begins 14 hours early.
  if (!(time <= Date.now() + 14 * HOUR)) throw refuse('INVALID_DATE_OF_BIRTH');
  return date;
}

/**
 * Missing or empty values are never the same, so two profiles without a birth date do not match on
 * it.
 */
const isSame = (a: string | null | undefined, b: string | null | undefined) =>
  !!a && a.trim().toLowerCase() === b?.trim().toLowerCase();

/**
 * Only one person is the user. Who corrects their own name or day of birth gets a profile beside the old one,
 * which earlier documents go on naming.
 */
function isSomebodyElse(account: Account, person: Person, fields: Fields) {
  // Other relations need no check, and whoever is ME already may send ME again.
  if (fields.relation !== 'ME' || person.relation === 'ME') return false;
  const own = account.people.filter((one) => one !== person && one.relation === 'ME');
  // A new person is not in the list yet, since addNewProfile adds them only after this check.
  const isNew = !account.people.includes(person);
  const isCorrected = own.some(
    (one) =>
      isSame(one.dateOfBirth, fields.dateOfBirth) ||
      (isSame(one.firstName, fields.firstName) && isSame(one.lastName, fields.lastName)),
  );
  // Without another ME the relation is free. With one, a new profile passes if the birth date or
  // the full name matches; an existing profile never does.
  return own.length > 0 && !(isNew && isCorrected);
}

/** What was not sent stays as it is; an empty text clears only what may be empty. */
function change(account: Account, person: Person, fields: Fields) {
  if (isSomebodyElse(account, person, fields)) throw refuse('SELF_ALREADY_EXISTS');
  if (fields.dateOfBirth) checkedDate(fields.dateOfBirth);
  const changes: Record<string, string | null> = {};
  for (const name of editable) {
    // Null and missing values give undefined and are skipped. Blanks alone trim to an empty text,
    // which clears the email address or photo but leaves a name untouched.
    const text = fields[name]?.trim();
    if (text) changes[name] = text;
    else if (text === '' && (name === 'emailAddress' || name === 'photoUrl')) changes[name] = null;
  }
  Object.assign(person, changes);
  // Given once, as soon as both values are known; later edits keep the same id.
  if (person.firstName && person.dateOfBirth) person.uhid ??= newUhid();
  return { patient: patientOf(account, person) };
}

export function addNewProfile(
  _: unknown,
  { patientProfileInput: fields }: { patientProfileInput: Fields & { mobileNumber?: string | null } },
  context: Context,
) {
  const account = ownMobile(context, fields.mobileNumber);
  if (!fields.firstName?.trim()) throw refuse('INVALID_NAME');
  const person = newPerson(account.mobile);
  const answer = change(account, person, fields);
  // Must follow change: a person already in the list would not count as new, so a corrected own
  // profile would be refused, and a refused person would stay in the account.
  account.people.push(person);
  return answer;
}

export const editProfile = (
  _: unknown,
  { editProfileInput: { id, ...fields } }: { editProfileInput: Fields & { id: string } },
  context: Context,
) => change(signedIn(context), ownPerson(context, id), fields);

type Update = Fields & {
  id: string;
  mobileNumber?: string | null;
  referralCode?: string | null;
  deviceCode?: string | null;
  whatsappOptIn?: boolean | null;
};

export function updatePatient(
  _: unknown,
  {
    patientInput: { id, mobileNumber, referralCode, deviceCode, whatsappOptIn, ...fields },
  }: { patientInput: Update },
  context: Context,
) {
  const account = ownMobile(context, mobileNumber);
  const person = ownPerson(context, id);
  // Runs before the other writes, so a refusal here also leaves the referral code, sign-up record
  // and WhatsApp choices alone.
  const answer = change(account, person, fields);
  if (referralCode) person.referralCode = referralCode;
  if (deviceCode) rememberSignUp(deviceCode, account.mobile);
  // An explicit false switches both off; null or a missing value changes neither.
  if (whatsappOptIn != null) person.whatsAppMedicine = person.whatsAppConsult = whatsappOptIn;
  return answer;
}

export function deleteProfile(_: unknown, { patientId }: { patientId?: string | null }, context: Context) {
  const account = signedIn(context);
  const person = ownPerson(context, patientId);
  if (person.relation === 'ME') throw refuse('SELF_CANNOT_BE_DELETED');
  account.people = account.people.filter((one) => one !== person);
  // Those linked under the deleted person become unlinked instead of pointing to an id that is
  // gone.
  for (const one of account.people) if (one.linkedTo === person.id) one.linkedTo = null;
  return { status: true };
}

type Parameters = Pick<Person, 'height' | 'weight' | 'bloodGroup'>;

export function updatePatientMedicalParameters(
  _: unknown,
  {
    patientMedicalParameters: given,
  }: { patientMedicalParameters?: Partial<Parameters> & { patientId: string } },
  context: Context,
) {
  const person = ownPerson(context, given?.patientId);
  // The defaults apply only to values left out; an explicit null is stored and clears the old
  // value, unlike in change.
  const { height = person.height, weight = person.weight, bloodGroup = person.bloodGroup } = given!;
  Object.assign(person, { height, weight, bloodGroup });
  return { patient: patientOf(signedIn(context), person) };
}

const withUhid = (account: Account, uhid: string | null | undefined) => {
  // People without a hospital id are passed over, so a null argument is refused instead of
  // matching one of them.
  const person = account.people.find((one) => one.uhid && one.uhid === uhid);
  if (!person) throw refuse('INVALID_UHID');
  return person;
};

export function linkUhids(
  _: unknown,
  { primaryUhid, linkedUhids }: { primaryUhid: string; linkedUhids?: (string | null)[] | null },
  context: Context,
) {
  const account = signedIn(context);
  const primary = withUhid(account, primaryUhid);
  // All ids are looked up before any link changes, so one unknown id refuses the whole request.
  // The primary is taken out of its own list so that it is not linked to itself.
  const linked = (linkedUhids ?? []).map((uhid) => withUhid(account, uhid)).filter((one) => one !== primary);
  // A primary may not be linked under someone else, or the links would form a chain.
  primary.linkedTo = null;
  for (const person of linked) {
    // Who was primary until now brings along those linked under it.
    for (const one of account.people)
      if (one !== primary && one.linkedTo === person.id) one.linkedTo = primary.id;
    person.linkedTo = primary.id;
  }
  return true;
}

export function unlinkUhids(
  _: unknown,
  { primaryUhid, unlinkUhids: uhids }: { primaryUhid: string; unlinkUhids?: (string | null)[] | null },
  context: Context,
) {
  const account = signedIn(context);
  const primary = withUhid(account, primaryUhid);
  const released = (uhids ?? []).map((uhid) => withUhid(account, uhid));
  // Someone linked under another primary is left as they are, and the answer is still true.
  for (const person of released) if (person.linkedTo === primary.id) person.linkedTo = null;
  return true;
}
