/*
 * Holds the data shapes of the doctor search and the rules that need neither React nor a service.
 * Raw answers pass through the filters by kind, by section and by top speciality, and the hooks
 * store what is left. Other functions decide how much of a result is shown and where the symptom
 * checker appears. The functions keep no state and return new lists instead of changing the given
 * ones, so they can be called in any order.
 */
import type { Maybe } from '@/common/maybe';
import type { ClinicalResult } from '@/api/symptoms';
import type { GET_PATIENT_PAST_SEARCHES } from '@/graphql/documents/consultations/discovery';
import type { ResultOf } from '@/graphql/graphql';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';

export type Speciality = {
  id: string;
  name?: Maybe<string>;
  image?: Maybe<string>;
  specialistPluralTerm?: Maybe<string>;
  shortDescription?: Maybe<string>;
  /** One text, the symptoms separated by commas. */
  symptoms?: Maybe<string>;
};

export type TopSpeciality = { speciality_id: string; image_url?: Maybe<string> };

export type KnownDoctor = {
  id?: Maybe<string>;
  typeId?: Maybe<string>;
  displayName?: Maybe<string>;
  photoUrl?: Maybe<string>;
  specialty?: Maybe<{ name?: Maybe<string>; image?: Maybe<string> }>;
};

export type PastSearch = NonNullable<
  NonNullable<ResultOf<typeof GET_PATIENT_PAST_SEARCHES>['getPatientPastSearches']>[number]
>;

/** What a search finds. */
export type Found = {
  doctors: readonly DoctorRecord[];
  specialities: readonly Speciality[];
  procedures: readonly ClinicalResult[];
  symptoms: readonly ClinicalResult[];
};

/**
 * Looks at whatever lists the object holds, so a new list added to Found is counted without a
 * change here.
 */
export const isEmpty = (found: Found) => Object.values(found).every((list) => list.length === 0);

/**
 * The tag is compared in capitals, so 'symptom' and 'SYMPTOM' both match. A result without a tag
 * belongs to neither kind.
 */
export const ofKind = (results: readonly ClinicalResult[], kind: 'PROCEDURE' | 'SYMPTOM') =>
  results.filter(({ tag }) => tag?.toUpperCase() === kind);

type Section = { section_type?: unknown; section_title?: unknown; metadata?: unknown };

export const sectionOf = <One extends Section>(sections: Maybe<readonly One[]>, type: string) =>
  sections?.find(({ section_type }) => section_type === type);

/**
 * Gives undefined, not an empty list, when the section, its metadata or its specialities are
 * missing. A caller can then tell that there is nothing to split by.
 */
export function topSpecialitiesOf(sections: Maybe<readonly Section[]>) {
  const metadata = sectionOf(sections, 'TOP_SPECIALITIES')?.metadata as Maybe<{
    specialities?: Maybe<readonly TopSpeciality[]>;
  }>;
  return metadata?.specialities ?? undefined;
}

const isAmong = (top: readonly TopSpeciality[]) => {
  // The ids are put into a set once, before the filter runs, so the top list is not walked again
  // for every speciality.
  const ids = new Set(top.map((entry) => entry.speciality_id));
  return ({ id }: Speciality) => ids.has(id);
};

/**
 * Without a top list nothing is taken away, and the result is a copy of the whole list.
 */
export const withoutTop = (all: readonly Speciality[], top: readonly TopSpeciality[] = []) => {
  const isTop = isAmong(top);
  return all.filter((speciality) => !isTop(speciality));
};

export const onlyTop = (all: readonly Speciality[], top: readonly TopSpeciality[]) =>
  all.filter(isAmong(top));

/** Sorts by name, with capitals before small letters. */
export const byName = (one: Speciality, other: Speciality) => {
  // A missing name counts as an empty text and so sorts before any other name.
  const [first, second] = [one.name ?? '', other.name ?? ''];
  if (first === second) return 0;
  return first < second ? -1 : 1;
};

/** The doctors without repeats, each at the place where they first stand. */
export const differentDoctors = (doctors: readonly KnownDoctor[]) =>
  doctors.filter(({ id }, at) => doctors.findIndex((doctor) => doctor.id === id) === at);

export const capitalised = (symptoms: Maybe<string>) => {
  const text = symptoms ?? '';
  // For 'fever,cough,  cold' the first letter gives 'Fever', then ',c' becomes ', C' and ',  c'
  // becomes ', C' as well, which makes 'Fever, Cough, Cold'.
  return (text.charAt(0).toUpperCase() + text.slice(1)).replaceAll(
    /,\s*([a-z])/g,
    (_, letter: string) => `, ${letter.toUpperCase()}`,
  );
};

/** How many doctors stand among the other results, and whether there are more to show. */
export function doctorRows({ doctors, ...others }: Found, showsAll: boolean) {
  // The doctors were taken out of the object above, so just the other three lists are counted.
  const otherGroups = Object.values(others).filter((list) => list.length > 0).length;
  if (showsAll || otherGroups === 0) return { count: doctors.length, hasMore: false };
  // This is a limit, not a length: 1 doctor beside one group still gives a count of 6.
  const count = otherGroups === 1 ? 6 : 2;
  return { count, hasMore: doctors.length > count };
}

/**
 * The numbers are lengths of lists. Three searches show the checker whatever the doctors are, but
 * four do so just with fewer than 3 doctors. Specialities also wait for isSearchesListKnown, since
 * a length of 0 alone does not tell an empty list from one that has not come.
 */
type Lists = { doctors: number; searches: number; specialities: number; isSearchesListKnown: boolean };

/** The lists of the opened search field that show the symptom checker after their third entry. */
export const trackerPlaces = ({ doctors, searches, specialities, isSearchesListKnown }: Lists) => ({
  doctors: doctors >= 3,
  searches: searches === 3 || (searches > 3 && doctors < 3),
  specialities: specialities > 3 && isSearchesListKnown && searches < 3 && doctors < 4,
});
