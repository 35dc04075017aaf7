/*
 * Turns the search criteria into the input of the doctor query, and the doctors that come back
 * into tabs and numbered rows. useDoctorList sends the input and collects the pages; the helpers
 * for tabs and rows then work on the collected doctors. No state is held here, but the days and
 * the present minute are read from the clock, so equal criteria can give different inputs at
 * different times.
 */
import dayjs from 'dayjs';
import { AppConfig } from '@/config/AppConfig';
import type { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import type { VariablesOf } from '@/graphql/graphql';
import type { LocationDetails } from '@/helpers/address';
import { offeredMode, type DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { checkIfValidUUID } from '@/helpers/validation';
import type { Criteria, ListingParams, Tab } from './params';

export type FilterInput = NonNullable<VariablesOf<typeof GET_DOCTOR_LIST>['filterInput']>;

/** "0-500" has both ends, "1000+" has no upper one. */
function rangeOf(option: string) {
  // "11 - 15" splits into "11 " and " 15", and Number ignores the spaces. "15+" has no hyphen, so
  // the upper end is undefined and becomes null.
  const [from = '', to] = option.split('-');
  return { minimum: Number(from.replaceAll('+', '')), maximum: to === undefined ? null : Number(to) };
}

/**
 * Offsets in days from today. "Now" has none, since filterInput sends it as a minute in
 * availableNow instead.
 */
const daysAhead: Record<string, number[] | undefined> = {
  Now: [],
  Today: [0],
  Tomorrow: [1],
  'Next 3 Days': [1, 2, 3],
};

/**
 * Any option without an entry is taken as a date already and passed on, as with "2026-04-01". The
 * days follow the device's own time zone.
 */
const daysOf = (option: string) =>
  daysAhead[option]?.map((days) => dayjs().add(days, 'day').format('YYYY-MM-DD')) ?? [option];

/** The present minute in Greenwich. */
const greenwichMinute = () => new Date().toISOString().slice(0, 16).replace('T', ' ');

type Asking = { params: ListingParams; patientId?: string; place?: LocationDetails | null };

/** The question for the first page. */
export function filterInput(
  { speciality, mode, sorting, choices, searchText }: Criteria,
  { params, patientId = '', place }: Asking,
): FilterInput {
  const availability = choices.availability.chosen;
  // A brand or city from the route replaces the chosen ones instead of joining them. useDoctorList
  // compares the whole input as JSON to spot a repeated question, so with "Now" chosen the same
  // criteria count as new once the minute changes. Later pages reuse this input with another
  // pageNo.
  return {
    patientId,
    pincode: place?.pincode ?? null,
    doctorType: params.brand ? [params.brand] : [...choices.brands.chosen],
    city: params.city ? [params.city] : [...choices.city.chosen],
    experience: choices.experience.chosen.map(rangeOf),
    availability: availability.flatMap(daysOf),
    fees: choices.fee.chosen.map(rangeOf),
    gender: choices.gender.chosen as FilterInput['gender'],
    language: [...choices.language.chosen],
    ...(availability.includes('Now') && { availableNow: greenwichMinute() }),
    ...(params.specialities && {
      specialtyName: [params.specialities].flat(),
      specialtySearchType: 'NAME' as const,
    }),
    geolocation: { latitude: place?.latitude ?? null, longitude: place?.longitude ?? null },
    sort: sorting.value === 'location' ? 'distance' : sorting.value,
    pageNo: 1,
    pageSize: AppConfig.Configuration.Doctors_Page_Size,
    searchText,
    isCare: params.isOrvanaOnly ?? false,
    consultMode: mode,
    ...(checkIfValidUUID(speciality) ? { specialty: speciality } : { slugName: speciality }),
  };
}

type Text = string | null;
type Speciality = {
  id: string;
  name?: Text;
  slugName?: Text;
  specialistPluralTerm?: Text;
  specialistSingularTerm?: Text;
};

/** The id of the speciality that a link names. */
export function specialityNamed(slug: string, specialities?: readonly (Speciality | null)[] | null) {
  if (!slug) return undefined;
  // "earandnose-care" becomes "ear&nose-care", which is what isNamed makes of "Ear&Nose Care".
  const name = slug.replace('and', '&');
  const isNamed = (text?: string | null) => text?.toLowerCase().replace(' ', '-') === name;
  // The slugName is compared with the slug as given, the names with the changed form. The first
  // match in list order wins, and null entries are passed over.
  return specialities?.find(
    (one) =>
      one &&
      (one.slugName === slug ||
        isNamed(one.name) ||
        isNamed(one.specialistPluralTerm) ||
        isNamed(one.specialistSingularTerm)),
  )?.id;
}

const isPartner = ({ doctorType }: DoctorRecord) => doctorType === 'PELLARIS';

/**
 * Each doctor falls into exactly one tab; those with any other type, or none, belong to VELORA.
 */
export const doctorsOfTab = (doctors: readonly DoctorRecord[], tab: Tab) =>
  doctors.filter((doctor) => isPartner(doctor) === (tab === 'PARTNERS'));

/** The tab to show: the chosen one, or the other when only that one has doctors. */
export const tabToShow = (chosen: Tab, counts: Record<Tab, number>): Tab =>
  counts[chosen] > 0 || counts.VELORA + counts.PARTNERS === 0
    ? chosen
    : chosen === 'VELORA'
      ? 'PARTNERS'
      : 'VELORA';

/**
 * Numbers start at 1 because the events treat a falsy row number as the doctor of the hour.
 */
export type Row = { doctor: DoctorRecord; rowId: number };

/** The doctors for a way to consult, each once. */
export function rowsOf(doctors: readonly DoctorRecord[], mode: Criteria['mode']): Row[] {
  const seen = new Set<string>();
  return doctors
    .filter((doctor) => {
      // An id is remembered only once its doctor passes the mode check, so an unfit record doesn't
      // hide a later fit one. The set that add returns is truthy and keeps the doctor.
      if (seen.has(doctor.id) || ![mode, 'BOTH'].includes(offeredMode(doctor) ?? '')) return false;
      return seen.add(doctor.id);
    })
    .map((doctor, index) => ({ doctor, rowId: index + 1 }));
}

export function nobodyFoundText(mode: Criteria['mode'], specialities: ListingParams['specialities']) {
  // Only a list of exactly one speciality is named in the text; otherwise it says "Specialist".
  const only = Array.isArray(specialities) && specialities.length === 1 ? String(specialities[0]) : undefined;
  const rest =
    mode === 'PHYSICAL'
      ? ' available for Physical Consult. Please you try Online Consultation.'
      : ' available to match your filters. Please try again with different filters.';
  return `There is no ${only ?? 'Specialist'}${rest}`;
}
