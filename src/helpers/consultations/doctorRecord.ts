import type { Maybe } from '@/common/maybe';
import type {
  GET_DOCTOR_DETAILS_BY_ID,
  GET_PLATINUM_DOCTOR,
} from '@/graphql/documents/consultations/doctors';
import type { ConsultMode } from '@/graphql/enums/consultations';
import type { ResultOf } from '@/graphql/graphql';

/** Any part may be missing: lists, teams and searches each give what they need of a doctor. */
export type Loose<Value> = Value extends readonly (infer Item)[]
  ? readonly Loose<Item>[]
  : Value extends object
    ? { [Field in keyof Value]?: Loose<Value[Field]> }
    : Value;

type Details = NonNullable<ResultOf<typeof GET_DOCTOR_DETAILS_BY_ID>['getDoctorDetailsById']>;
type Featured = NonNullable<
  NonNullable<ResultOf<typeof GET_PLATINUM_DOCTOR>['getPlatinumDoctor']>['doctors']
>[number];

/** `ONLINE`, `PHYSICAL` or `BOTH`. */
export type Mode = keyof typeof ConsultMode;

/** A doctor as the list, the card, the profile and the search know one. */
export type DoctorRecord = Loose<
  Omit<Details, 'id' | 'languages'> & Omit<Featured, keyof Details | 'consultMode'>
> & {
  id: string;
  /** Lists give them one by one, the details joined by commas. */
  languages?: Maybe<string | readonly string[]>;
  consultMode?: Maybe<string>;
  /** The place in the list, as the back end counts it. */
  rowId?: Maybe<number>;
  specialtyId?: Maybe<string>;
  specialistSingularTerm?: Maybe<string>;
  doctorfacilityId?: Maybe<string>;
  doctorfacilityCity?: Maybe<string>;
};

/** "12 YRS", where only the years are written. The back end may send a text, such as "10+". */
export const yearsText = (experience: Maybe<string | number>) =>
  experience || experience === 0 ? `${experience} YR${Number(experience) > 1 ? 'S' : ''}` : '';

/** "12 YRS Exp.", as most pages write how long a doctor has practised; empty where that is not known. */
export const experienceText = (experience: Maybe<string | number>) =>
  experience || experience === 0 ? `${experience} YR${Number(experience) === 1 ? '' : 'S'} Exp.` : '';

const offers = ({ consultMode, availableModes }: DoctorRecord, mode: Mode) =>
  [consultMode, ...(availableModes ?? [])].some((one) => one === mode || one === 'BOTH');

/** How a doctor can be consulted; undefined when the record does not tell. */
export function offeredMode(doctor: DoctorRecord): Mode | undefined {
  if (!offers(doctor, 'ONLINE')) return offers(doctor, 'PHYSICAL') ? 'PHYSICAL' : undefined;
  return offers(doctor, 'PHYSICAL') ? 'BOTH' : 'ONLINE';
}

/** The consultations that a doctor grants only on request. */
export function requestMode(doctor: DoctorRecord): Mode | undefined {
  if (doctor.allowBookingRequestForOnline) return doctor.allowBookingRequest ? 'BOTH' : 'ONLINE';
  return doctor.allowBookingRequest ? 'PHYSICAL' : undefined;
}

/** "ONLINE" as users read it. */
export const modeOf = (appointmentType?: string | null) =>
  `${(appointmentType ?? '').charAt(0).toUpperCase()}${(appointmentType ?? '').slice(1).toLowerCase()}`;
