/*
 * Builds and posts the analytics events of the doctor search, from starting and leaving it to
 * pressing a suggestion, a speciality, a past search or a doctor. Callers pass the `Facts` of the
 * current render, and small helpers turn parts of them into attributes that several events share.
 * The functions keep no state, so what an event tells depends on its arguments. Attribute names
 * differ between events and are part of what is sent, so renaming a key changes the data.
 */
import type { LocationDetails } from '@/helpers/address';
import {
  postConsultPastSearchSpecialityClicked,
  postConsultSearchCleverTapEvent,
} from '@/helpers/analytics/consultEvents';
import type { Membership } from '@/helpers/analytics/membership';
import { AppsFlyerEventName, CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import {
  attempt,
  postAppsFlyerEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';
import { calculateOrvanaDoctorPricing } from '@/helpers/doctorPricing';
import { getUserType } from '@/helpers/profiles';
import { languagesOf } from '../card/model';
import type { Reader } from '../profile/events';
import type { DoctorRecord } from '../types';
import type { Found, PastSearch, Speciality } from './model';
import { patientInfoAttributes } from './patientEvents';

/** What the events of the search tell of the user. */
export type Facts = Reader & {
  /**
   * Kept whole next to the flattened fields of `Reader`, because the event for past searches
   * passes it on as it is.
   */
  membership: Membership;
  place: LocationDetails | null;
  /** The title of the consult home's tab. */
  tab: string;
  hasPackages: boolean;
};

/**
 * Needs only a `Reader`, so it works without place or tab.
 */
const aboutMembership = ({ isMember, planType }: Reader) => ({
  'Orvana Member': isMember,
  'Orvana Plan type': planType,
});

/**
 * The tab's title is sent twice, bare as the consult mode and inside the source: a tab "Video"
 * gives "Video home screen".
 */
const aboutHome = ({ tab, hasPackages }: Facts) => ({
  Nav_Source: `${tab} home screen`,
  'Package holder': hasPackages ? 'Yes' : 'No',
  'Consult mode selected': tab,
});

export const postSearchStarted = ({ patient }: Facts, text: string) =>
  postFirebaseEvent(FirebaseEventName.DOCTOR_SEARCH, {
    SearchText: text,
    ...patientInfoAttributes(patient),
  });

export const postSearchLeft = (facts: Facts, text: string, foundNothing: boolean) =>
  postConsultSearchCleverTapEvent(
    text,
    facts.patient,
    facts.family,
    foundNothing,
    'speciality screen',
    facts.isMember,
    facts.planType,
  );

const joined = (values: readonly unknown[]) => values.join(', ');

/**
 * Shared by the events for shown and for pressed suggestions. The labels of the buckets bring
 * their own separators, so doctors and symptoms without the other two give "Doctor, Symptoms".
 * Doctors appear by name among the suggestions but by id under `Doctors`.
 */
function aboutSuggestions(facts: Facts, text: string, found: Found) {
  const specialities = found.specialities.map(({ name }) => name);
  const procedures = found.procedures.map(({ name }) => name);
  const symptoms = found.symptoms.map(({ name }) => name);
  const doctors = found.doctors.map(({ displayName }) => displayName);
  return {
    ...patientInfoAttributes(facts.patient),
    Keyword: text,
    'Search suggestions': joined([...specialities, ...doctors, ...procedures, ...symptoms]),
    Bucket: [
      doctors.length > 0 && 'Doctor, ',
      specialities.length > 0 && 'Speciality, ',
      procedures.length > 0 && 'Procedure, ',
      symptoms.length > 0 && 'Symptoms',
    ]
      .filter(Boolean)
      .join(''),
    Doctors: joined(found.doctors.map(({ id }) => id)),
    Symptoms: joined(symptoms),
    Specialities: joined(specialities),
    Procedures: joined(procedures),
    User_Type: getUserType(facts.family),
    'Count of Doctors Suggested': doctors.length,
    'Screen Name': 'All Specialities Screen',
  };
}

/**
 * These values are sent unchanged as the bucket that was clicked.
 */
export type Bucket = 'Speciality' | 'Doctor' | 'Procedure' | 'Symptoms';

/** Without a pressed suggestion it tells what a search has brought. */
export const postSearchedResultCTEvent = (
  facts: Facts,
  search: { text: string; found: Found; foundNothing?: boolean },
  pressed?: { name: unknown; bucket: Bucket },
) =>
  attempt(() => {
    const suggestions = aboutSuggestions(facts, search.text, search.found);
    // `foundNothing` matters in this branch only. Left out, it counts as a success, so a caller
    // must set it for an empty result.
    if (!pressed)
      return postCleverTapEvent(CleverTapEventName.CONSULT_SEARCH_SUGGESTIONS, {
        ...suggestions,
        'search result success': search.foundNothing ? 'No' : 'Yes',
        'Count of Specialities Suggested': search.found.specialities.length,
      });
    // A name that is null or undefined is sent as an empty string.
    postCleverTapEvent(CleverTapEventName.CONSULT_SEARCH_SUGGESTIONS_CLICKED, {
      ...suggestions,
      'Bucket clicked': pressed.bucket,
      'Search suggestion clicked': pressed.name ?? '',
      Source: 'Speciality screen',
      ...aboutMembership(facts),
      'Count of Specialities Suggested': 0,
    });
  }, 'AllSpecialities_postSearchedResultCTEvent');

/**
 * The default source stands for a press on a row of the list, and other places that show
 * specialities pass their own.
 */
export const postSpecialityEvent = (facts: Facts, name: unknown, id: unknown, source = 'Speciality list') =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SPECIALITY_CLICKED, {
    ...patientInfoAttributes(facts.patient),
    'Speciality name': name,
    'Speciality ID': id,
    User_Type: getUserType(facts.family),
    ...aboutMembership(facts),
    Source: source,
    ...aboutHome(facts),
  });

/** A tile of the top specialities names the patient in another way than a row does. */
export function postSpecialityTileEvent(facts: Facts, name: unknown, id: string) {
  // Takes the id out of the shared attributes and sends it as `Customer ID`, so that `Patient ID`
  // is absent from this event. The rest of the patient's attributes stay as they are. Unlike the
  // event of a row, this one has no `Source`.
  const { 'Patient ID': customer, ...patient } = patientInfoAttributes(facts.patient);
  postCleverTapEvent(CleverTapEventName.CONSULT_SPECIALITY_CLICKED, {
    ...patient,
    'Customer ID': customer,
    'Speciality name': name,
    'Speciality ID': id,
    User_Type: getUserType(facts.family),
    ...aboutMembership(facts),
    ...aboutHome(facts),
  });
}

/**
 * The name of the place falls back with `||`, so an empty `placeName` also gives way to the place
 * in the facts, and then to an empty string. The speciality may be partial, and its missing name
 * or id is sent as an empty string.
 */
export const postEventClickSelectLocation = (
  facts: Facts,
  speciality: Partial<Speciality>,
  placeName: string,
  isOnline: boolean,
) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SELECT_LOCATION, {
    ...patientInfoAttributes(facts.patient),
    'Speciality name': speciality.name ?? '',
    'Location details': placeName || facts.place?.displayName || '',
    ...aboutHome(facts),
    'Orvana User': facts.isMember,
    User_Type: getUserType(facts.family),
    'Consult mode': isOnline ? 'Video Consult' : 'Hospital Visit',
    'Speciality ID': speciality.id ?? '',
  });

export const postSymptomTrackEvent = ({ patient }: Facts) =>
  postCleverTapEvent(
    CleverTapEventName.SYMPTOM_TRACKER_CLICKED_ON_SPECIALITY_SCREEN,
    patientInfoAttributes(patient),
  );

/**
 * The caller tells whether the past search was for a doctor, as nothing here derives it from
 * `search`.
 */
export const postPastSearchEvent = (
  { patient, family, membership }: Facts,
  search: PastSearch,
  isDoctor: boolean,
) => postConsultPastSearchSpecialityClicked(patient, family, search, membership, isDoctor);

function postDoctorProfileViewed(facts: Facts, doctor: DoctorRecord) {
  // Priced without naming a consult mode. The event takes the online discount from it, or 0 if
  // there is none, and the cashback amount counts only while cashback is enabled: an amount of 60
  // with cashback disabled is sent as 0.
  const prices = calculateOrvanaDoctorPricing(doctor);
  postCleverTapEvent(CleverTapEventName.CONSULT_DOCTOR_PROFILE_VIEWED, {
    ...patientInfoAttributes(facts.patient),
    'Doctor ID': doctor.id,
    'Doctor name': doctor.displayName,
    'Speciality name': doctor.specialtydisplayName,
    'Speciality ID': 'NA',
    'Media source': 'NA',
    Experience: String(doctor.experience ?? ''),
    User_Type: getUserType(facts.family),
    Fee: Number(doctor.onlineConsultationFees),
    Languages: languagesOf(doctor).join(','),
    Source: 'Search',
    'Doctor card clicked': 'Yes',
    // A search gives its doctors no place in a list.
    Rank: undefined,
    Is_TopDoc: 'No',
    DOTH: 'F',
    'Doctor tab': 'NA',
    'Search screen': 'Speciality listing',
    'Doctor category': doctor.doctorType,
    'Appointment CTA': 'NA',
    'Available in mins': String(doctor.earliestSlotInMinutes ?? ''),
    'Orvana Membership added': String(facts.hasChosenPlan),
    'Orvana discount': prices.onlineConsultDiscountedPrice ?? 0,
    'Orvana Cashback': prices.cashbackEnabled ? prices.cashbackAmount : 0,
    'Doctor city': 'NA',
    'Hospital name': 'NA',
    'Customer ID': facts.patient?.id,
  });
}

/**
 * One press posts to three services in turn. The steps share one callback, so an exception in an
 * earlier step would skip the later ones.
 */
export const postDoctorClicked = (facts: Facts, doctor: DoctorRecord) =>
  attempt(() => {
    postDoctorProfileViewed(facts, doctor);
    postAppsFlyerEvent(AppsFlyerEventName.DOCTOR_CLICKED, {
      'customer id': facts.patient?.id ?? '',
      'doctor id': doctor.id,
      'specialty id': doctor.specialty?.id,
    });
    // `Fee` is the doctor's general fee here, whereas the profile event sends the fee for online
    // consultations.
    postFirebaseEvent(FirebaseEventName.DOCTOR_CLICKED, {
      DoctorName: doctor.displayName,
      Source: 'Search',
      DoctorID: doctor.id,
      SpecialityID: doctor.specialty?.id,
      DoctorCategory: doctor.doctorType,
      Fee: Number(doctor.fee),
      DoctorSpeciality: doctor.specialty?.name,
    });
  }, 'AllSpecialities_postDoctorClicked');
