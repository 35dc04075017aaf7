/*
 * Finds, orders and pages doctors for the lists of the application, and tells which filters it can
 * offer. A request passes through `matching`, which tests each doctor against the filter, then
 * `sorted`, which ranks by distance or by the next free slot, and for the main list `ranked`,
 * which puts doctors matched by name first. The main list is kept for each account between pages;
 * the featured doctors and the filters are worked out afresh.
 */
import { isOnBadDay, perAccount } from '../core/accounts.ts';
import { originOf, signedIn, type Context } from '../core/context.ts';
import { HOUR } from '../core/dates.ts';
import { membershipOf } from '../core/membership.ts';
import { places } from '../maps/places.ts';
import { listedDoctor } from './doctorRecords.ts';
import { brands, doctors, priceFor, type Doctor, type Mode } from './doctors.ts';
import { distance, type Point } from './hospitals.ts';
import { freeSlots, nextSlot } from './slots.ts';
import { specialitiesAbout, specialities, specialityOf, specialityRecord } from './specialities.ts';

type Maybe<Value> = Value | null | undefined;
type Range = { minimum?: Maybe<number>; maximum?: Maybe<number> };

/**
 * All fields may be missing or null, and lists may hold nulls, so the helpers below treat an
 * absent choice as no restriction.
 */
type DoctorFilter = {
  pincode?: Maybe<string>;
  doctorType?: Maybe<Maybe<string>[]>;
  city?: Maybe<Maybe<string>[]>;
  experience?: Maybe<Maybe<Range>[]>;
  availability?: Maybe<Maybe<string>[]>;
  availableNow?: Maybe<string>;
  fees?: Maybe<Maybe<Range>[]>;
  gender?: Maybe<Maybe<string>[]>;
  language?: Maybe<Maybe<string>[]>;
  specialty?: Maybe<string>;
  slugName?: Maybe<string>;
  specialtyName?: Maybe<Maybe<string>[]>;
  geolocation?: Maybe<{ latitude?: Maybe<number>; longitude?: Maybe<number> }>;
  sort?: Maybe<string>;
  pageNo?: Maybe<number>;
  pageSize?: Maybe<number>;
  searchText?: Maybe<string>;
  isCare?: Maybe<boolean>;
  consultMode?: Maybe<Mode | 'BOTH'>;
};

const LARGEST_PAGE = 100;
/** How soon a doctor must be free to count as available now. */
const NOW = HOUR;

/** Whether a filter allows one of the values; a filter without a choice allows everything. */
const among = (chosen: Maybe<Maybe<string>[]>, ...values: string[]) => {
  // Nulls and empty strings vanish here, because `flatMap` flattens the empty array away. A list
  // of nothing but nulls therefore counts as no choice.
  const wanted = (chosen ?? []).flatMap((one) => (one ? one.toLowerCase() : []));
  return !wanted.length || values.some((value) => wanted.includes(value.toLowerCase()));
};
/**
 * Both bounds are included, and an open one becomes 0 or Infinity. With the ranges 0 to 5 and 16
 * upwards, 5 and 16 pass and 8 does not.
 */
const within = (ranges: Maybe<Maybe<Range>[]>, value: number) =>
  !ranges?.length ||
  ranges.some((range) => value >= (range?.minimum ?? 0) && value <= (range?.maximum ?? Infinity));

/**
 * Keeps the order of the doctor's own modes, on which `shownPrice` relies when it takes the first.
 */
const modesOf = (doctor: Doctor, mode: DoctorFilter['consultMode']) =>
  doctor.modes.filter((one) => !mode || mode === 'BOTH' || one === mode);

/** The price on the doctor's card, which is that of a visit where all is by request. */
function shownPrice(doctor: Doctor, { consultMode }: DoctorFilter, isMember: boolean) {
  // The `!` holds because `matching` has already dropped doctors without a fitting mode. Its test
  // of the modes must stay ahead of the one of the fees.
  const mode = doctor.byRequest.length > 1 ? 'PHYSICAL' : modesOf(doctor, consultMode)[0]!;
  return priceFor(doctor, mode, isMember).pays;
}

function isFreeThen(doctor: Doctor, filter: DoctorFilter) {
  const modes = modesOf(doctor, filter.consultMode);
  const days = (filter.availability ?? []).filter(Boolean);
  if (!days.length && !filter.availableNow) return true;
  // A doctor without a next slot counts as free at Infinity, and so is never soon.
  const soon = modes.some((mode) => (nextSlot(doctor, mode) ?? Infinity) < Date.now() + NOW);
  // One fitting choice is enough: free within the hour, or a free slot on one of the days. The
  // time is added to the day because a bare date would be read as UTC, while one with a time is
  // read as local.
  return (
    (!!filter.availableNow && soon) ||
    days.some((day) => modes.some((mode) => freeSlots(doctor, mode, new Date(`${day}T00:00`)).length > 0))
  );
}

function isAbout(doctor: Doctor, text: string) {
  // "Dr. Anna Ra" becomes "anna" and "ra".
  const words = text
    .trim()
    .toLowerCase()
    .replace(/^dr\.? /, '')
    .split(/\s+/)
    .filter(Boolean);
  const names = `${doctor.firstName} ${doctor.lastName}`.toLowerCase().split(' ');
  // Each word must begin some part of the name, in whatever order, so "ra anna" finds Anna Rao but
  // "nna" does not. Without words this is true for everybody, which is why callers test for an
  // empty text first.
  return words.every((word) => names.some((name) => name.startsWith(word)));
}

function wantedSpecialities({ specialty, slugName, specialtyName }: DoctorFilter) {
  // `specialty` wins over `slugName`, and the names in `specialtyName` are added to it.
  const keys = [specialty || slugName, ...(specialtyName ?? [])].filter(Boolean);
  return keys.length ? keys.map(specialityOf) : specialities;
}

const pointOf = ({ geolocation, pincode }: DoctorFilter): Maybe<Point> => {
  const { latitude, longitude } = geolocation ?? {};
  // Tested by type and not by truth, since 0 is a valid coordinate. Half a position is ignored in
  // favour of the pincode.
  if (typeof latitude === 'number' && typeof longitude === 'number') return { latitude, longitude };
  return places.find((place) => place.pincode === pincode);
};

function sorted(found: Doctor[], filter: DoctorFilter) {
  // Without a point, sorting by distance falls back to the soonest slot.
  const point = filter.sort?.toLowerCase() === 'distance' ? pointOf(filter) : undefined;
  const soonest = (doctor: Doctor) =>
    Math.min(...modesOf(doctor, filter.consultMode).map((mode) => nextSlot(doctor, mode) ?? Infinity));
  const rank = point ? (doctor: Doctor) => distance(point, doctor.hospital.place) : soonest;
  // The rank is worked out once for each doctor, not at each comparison. Equal ranks go by the
  // doctor's number; testing equality first also covers two doctors without slots, as Infinity
  // minus Infinity is NaN and no order.
  return found
    .map((doctor) => ({ doctor, at: rank(doctor) }))
    .toSorted((one, other) =>
      one.at === other.at ? one.doctor.number - other.doctor.number : one.at - other.at,
    )
    .map(({ doctor }) => doctor);
}

function matching(filter: DoctorFilter, isMember = false) {
  const wanted = wantedSpecialities(filter);
  const text = filter.searchText?.trim() ?? '';
  const about = specialitiesAbout(text);
  // A text may fit the doctor's name or the speciality. The search for free slots stands last, so
  // it runs only for doctors who pass all the other tests.
  return doctors.filter(
    (doctor) =>
      wanted.includes(doctor.speciality) &&
      modesOf(doctor, filter.consultMode).length > 0 &&
      (!text || isAbout(doctor, text) || about.includes(doctor.speciality)) &&
      among(filter.doctorType, doctor.type) &&
      among(filter.city, doctor.hospital.place.city) &&
      among(filter.gender, doctor.gender) &&
      among(filter.language, ...doctor.languages) &&
      within(filter.experience, doctor.experience) &&
      within(filter.fees, shownPrice(doctor, filter, isMember)) &&
      (!filter.isCare || doctor.prices.some(({ forMembers }) => forMembers)) &&
      isFreeThen(doctor, filter),
  );
}

function ranked(filter: DoctorFilter, isMember: boolean) {
  // The second sort below is stable, so the doctors matched by name, and likewise the rest, keep
  // the order made here.
  const found = sorted(matching(filter, isMember), filter);
  const text = filter.searchText?.trim();
  // Whoever types a name looks for that doctor first.
  return text
    ? found.toSorted((one, other) => Number(isAbout(other, text)) - Number(isAbout(one, text)))
    : found;
}

/** The list that an account turns the pages of: it keeps its order while doctors are being booked. */
const openLists = perAccount(() => ({ filter: '', found: [] as Doctor[] }));

export function getDoctorList(
  _: unknown,
  { filterInput }: { filterInput?: Maybe<DoctorFilter> },
  context: Context,
) {
  const filter = filterInput ?? {};
  const account = signedIn(context);
  const open = openLists(account);
  // The page number is blanked, so that all pages of one search share a key. Of `availableNow`
  // only its presence counts, so a changed text there does not start a new list.
  const key = JSON.stringify({ ...filter, availableNow: !!filter.availableNow, pageNo: null });
  // The first page always makes a new list. A later page does so only when its filter differs from
  // the stored one.
  if ((filter.pageNo ?? 1) <= 1 || open.filter !== key)
    Object.assign(open, { filter: key, found: ranked(filter, !!membershipOf(account)) });
  const { found } = open;
  // Between 1 and 100, and 25 when not given: 500 becomes 100, and 0 becomes 1.
  const size = Math.min(Math.max(filter.pageSize ?? 25, 1), LARGEST_PAGE);
  // Page 3 of 25 starts at index 50. A page past the end comes out empty.
  const start = (Math.max(filter.pageNo ?? 1, 1) - 1) * size;
  // Counted over the whole list and not the page, so the two totals stay the same while pages are
  // turned.
  const partners = found.filter(({ type }) => type === 'PELLARIS').length;
  const mode = filter.consultMode === 'PHYSICAL' ? 'PHYSICAL' : undefined;
  return {
    doctors: found.slice(start, start + size).map((doctor) => listedDoctor(originOf(context), doctor, mode)),
    specialties: specialitiesAbout(filter.searchText ?? '').map((one) =>
      specialityRecord(originOf(context), one),
    ),
    veloraDoctorCount: found.length - partners,
    partnerDoctorCount: partners,
  };
}

type Featured = {
  specialtyId?: Maybe<string>;
  zoneType?: Maybe<string>;
  zone?: Maybe<string>;
  partnerDoctor?: Maybe<boolean>;
};

/** The most experienced doctor of the area who can be booked. */
export function getPlatinumDoctor(
  _: unknown,
  { specialtyId, zoneType, zone, partnerDoctor }: Featured,
  context: Context,
) {
  const speciality = specialityOf(specialtyId);
  // Without `partnerDoctor` only doctors of other types than PELLARIS are considered. The zone is
  // compared with the city for CITY and with the state for anything else. Of two equally
  // experienced doctors the earlier in `doctors` wins, as the sort is stable.
  const [best] = doctors
    .filter(
      ({ speciality: own, type, hospital: { place }, shifts }) =>
        own === speciality &&
        (type === 'PELLARIS') === !!partnerDoctor &&
        (zoneType === 'CITY' ? place.city : place.state) === zone &&
        shifts.length > 0,
    )
    .toSorted((one, other) => other.experience - one.experience);
  if (!best) return { doctors: [] };
  const record = listedDoctor(originOf(context), best);
  return {
    doctors: [
      {
        ...record,
        availabilityTitle: { ...record.availabilityTitle, DOCTOR_OF_HOUR: 'Doctor of the Hour!' },
      },
    ],
  };
}

const options = (...names: string[]) => names.map((name) => ({ name }));
const distinct = (values: string[]) => [...new Set(values)].toSorted();

/** The filters offer only what some doctor of the speciality has. */
export function getDoctorListFilters(_: unknown, { specialtyId }: { specialtyId: string }, context: Context) {
  const speciality = specialityOf(specialtyId);
  // Where no speciality is found, the filters are drawn from all doctors.
  const own = speciality ? doctors.filter((doctor) => doctor.speciality === speciality) : doctors;
  const at = own.map(({ hospital }) => hospital.place);
  const types = distinct(own.map(({ type }) => type));
  // State, city, brand and language come from the doctors chosen above; experience, availability,
  // fee and gender are fixed lists.
  return {
    filters: {
      city: distinct(at.map(({ state }) => state)).map((state) => ({
        state,
        data: distinct(at.filter((place) => place.state === state).map(({ city }) => city)),
      })),
      brands: Object.entries(brands)
        .filter(([type]) => types.includes(type))
        .map(([name, brandName]) => ({
          name,
          brandName,
          image: `${originOf(context)}/pictures/tile/hospital/${name}.png`,
        })),
      language: options(...distinct(own.flatMap(({ languages }) => languages))),
      experience: options('0-5', '6-10', '11-15', '16+'),
      availability: options('Now', 'Today', 'Tomorrow', 'Next 3 Days'),
      fee: options('0-500', '501-1000', '1000+'),
      gender: options('MALE', 'FEMALE'),
    },
  };
}

type OfTheHour = {
  doctorsOfTheHourInput?: Maybe<{ specialtyIds?: Maybe<Maybe<string>[]>; limit?: Maybe<number> }>;
};

/** Who can be seen by video next, no two of one speciality. On a bad day there is a single one. */
export function getDoctorsOfTheHours(
  _: unknown,
  { doctorsOfTheHourInput: input }: OfTheHour,
  context: Context,
) {
  const wanted = input?.specialtyIds?.length ? input.specialtyIds.map(specialityOf) : specialities;
  // A speciality without a fitting doctor yields an empty slice and drops out. The key 'none'
  // replaces a missing id because an undefined one would count as no choice and let in every
  // speciality.
  return wanted
    .flatMap((speciality) =>
      sorted(matching({ specialty: speciality?.id ?? 'none', consultMode: 'ONLINE' }), {}).slice(0, 1),
    )
    .slice(0, isOnBadDay(signedIn(context)) ? 1 : (input?.limit ?? 20))
    .map((doctor) => {
      const { id, displayName, thumbnailUrl } = listedDoctor(originOf(context), doctor);
      return {
        doctorId: id,
        doctorName: displayName,
        specialtyId: doctor.speciality.id,
        specialtyName: doctor.speciality.singular,
        experienceText: `${doctor.experience} yrs experience`,
        thumbnailUrl,
      };
    });
}

export const getAllSpecialties = (_: unknown, _arguments: unknown, context: Context) =>
  specialities.map((speciality) => specialityRecord(originOf(context), speciality));
