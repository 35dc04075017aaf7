/*
 * Turns patient profiles into the texts that are shown for them, and reads a stored value from the
 * device. Names, gender and age come from small helpers that accept missing profiles and fields,
 * so callers get empty parts instead of errors.
 */
import { Relation } from '@/graphql/enums/patients';
import { storage } from '@/platform/storage';
import { getAge, type Instant } from './dates';
import { nameFormater } from './text';

type Text = string | null | undefined;

/**
 * All fields are optional, and texts may be null, so each use needs a fallback.
 */
type Profile = {
  id?: Text;
  firstName?: Text;
  lastName?: Text;
  gender?: Text;
  dateOfBirth?: Instant;
  isConsulted?: boolean | null;
};
type Profiles = readonly (Profile | null)[] | null | undefined;

/**
 * Keeps the space when a name is missing: no profile at all gives a single space, not an empty
 * text.
 */
const fullName = (profile?: Profile | null) => `${profile?.firstName || ''} ${profile?.lastName || ''}`;

/**
 * Keys are matched exactly, in capitals; other genders get no salutation.
 */
const salutations: Record<string, string | undefined> = { FEMALE: 'Ms.', MALE: 'Mr.' };

/** Empty without a date of birth that can be read. */
function ageText({ dateOfBirth }: Profile) {
  const age = dateOfBirth ? getAge(dateOfBirth) : NaN;
  // Tests for NaN and not for a falsy age, because a newborn's 0 must be shown.
  return Number.isNaN(age) ? '' : String(age);
}

export const extractPatientDetails = (profile?: Profile | null) => ({
  patientName: fullName(profile),
  genderAgeText: genderAndAge(profile),
  patientSalutation: salutations[profile?.gender ?? ''] ?? '',
});

/** Such as "Female, 38". */
export const genderAndAge = (profile?: Profile | null) =>
  `${nameFormater(profile?.gender, 'title')}, ${ageText(profile ?? {})}`;

export function getPatientNameById(profiles: Profiles, id: string) {
  const profile = profiles?.find((one) => one?.id === id);
  // An unknown id gives an empty text here, without the lone space of `fullName`.
  return profile ? fullName(profile) : '';
}

/** What a profile can be to the user, the user first and "Other" last. */
export const getRelations = (titleOfSelf?: string) => [
  { key: Relation.ME, title: titleOfSelf || 'Self' },
  ...Object.values(Relation)
    .filter((relation) => relation !== Relation.ME && relation !== Relation.OTHER)
    .map((relation) => ({ key: relation, title: nameFormater(relation) })),
  { key: Relation.OTHER, title: 'Other' },
];

/**
 * Takes anything: what is not a list counts as new, and `isConsulted` must be the boolean true.
 */
export const getUserType = (profiles: unknown) =>
  Array.isArray(profiles) && profiles.some((profile: Profile | null) => profile?.isConsulted === true)
    ? 'Repeat'
    : 'New';

/** What the device keeps under a key. Rejects when it cannot be read. */
export async function dataSavedUserID(key: string): Promise<string | null> {
  const kept = await storage.get(key);
  // The value must have been stored as JSON: "42" in quotes gives the text 42, while malformed
  // JSON rejects. The cast is not checked at run time.
  return kept ? (JSON.parse(kept) as string | null) : null;
}
