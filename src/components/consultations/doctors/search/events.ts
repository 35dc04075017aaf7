/*
 * Turns what the user does in the doctor search into analytics events for CleverTap, Firebase and
 * AppsFlyer. The about functions build groups of attributes from the reader and the results, and
 * the post functions spread them into their events. allSpecialitiesReports ties the handlers
 * together as a SearchReports object, so its user can report a moment of the search without
 * knowing the event names. No state is kept: reader, text and results come in with the call.
 */
import type { Reader } from '@/components/shared/booking/useReader';
import {
  postConsultPastSearchSpecialityClicked,
  postConsultSearchCleverTapEvent,
} from '@/helpers/analytics/consultEvents';
import { AppsFlyerEventName, CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import {
  attempt,
  postAppsFlyerEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';
import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { getUserType } from '@/helpers/profiles';
import { languagesOf } from '../card/model';
import type { Found, PastSearch, Speciality } from './model';
import { patientInfoAttributes } from './patientEvents';
import type { Bucket, Search, SearchReports } from './reports';

/**
 * The keys, with their spaces and capitals, are the attribute names that are sent, so renaming one
 * changes the events that spread it.
 */
export const aboutMembership = ({ isMember, planType }: Reader) => ({
  'Orvana Member': isMember,
  'Orvana Plan type': planType,
});

/**
 * One tab value feeds two attributes: a tab 'X' gives the source 'X home screen' and the mode 'X'.
 */
export const aboutHome = ({ home }: Reader) => ({
  Nav_Source: `${home.tab} home screen`,
  'Package holder': home.hasPackages ? 'Yes' : 'No',
  'Consult mode selected': home.tab,
});

const postSearchStarted = ({ patient }: Reader, text: string) =>
  postFirebaseEvent(FirebaseEventName.DOCTOR_SEARCH, {
    SearchText: text,
    ...patientInfoAttributes(patient),
  });

/**
 * A missing foundNothing is sent as false and missing doctors as an empty list. The helper takes
 * its arguments by position, so their order matters.
 */
export const postSearchLeft = (
  reader: Reader,
  { text, foundNothing = false }: Search,
  doctors: readonly DoctorRecord[] = [],
) =>
  postConsultSearchCleverTapEvent(
    text,
    reader.patient,
    reader.family,
    foundNothing,
    'speciality screen',
    reader.isMember,
    reader.planType,
    doctors,
  );

/**
 * A missing name leaves an empty entry: 'A', undefined and 'B' give 'A, , B'.
 */
const joined = (values: readonly unknown[]) => values.join(', ');

/**
 * Flattens the results into strings. The suggestions run specialities, doctors, procedures,
 * symptoms, while Bucket puts doctors first; its separators belong to the entries, so doctors and
 * symptoms give 'Doctor, Symptoms'. Doctors appear by name among the suggestions but by id under
 * Doctors.
 */
export function aboutSuggestions(reader: Reader, text: string, found: Found) {
  const specialities = found.specialities.map(({ name }) => name);
  const procedures = found.procedures.map(({ name }) => name);
  const symptoms = found.symptoms.map(({ name }) => name);
  const doctors = found.doctors.map(({ displayName }) => displayName);
  return {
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
    User_Type: getUserType(reader.family),
    'Count of Doctors Suggested': doctors.length,
  };
}

/** Reports a pressed suggestion or, without one, what a search has found. */
const postSearchedResultCTEvent = (
  reader: Reader,
  search: Search,
  pressed?: { name: unknown; bucket: Bucket },
) =>
  attempt(() => {
    // Built inside attempt and shared by both events below.
    const suggestions = {
      ...patientInfoAttributes(reader.patient),
      ...aboutSuggestions(reader, search.text, search.found),
      'Screen Name': 'All Specialities Screen',
    };
    // The return keeps the click event below from going out as well when nothing was pressed.
    if (!pressed)
      return postCleverTapEvent(CleverTapEventName.CONSULT_SEARCH_SUGGESTIONS, {
        ...suggestions,
        'search result success': search.foundNothing ? 'No' : 'Yes',
        'Count of Specialities Suggested': search.found.specialities.length,
      });
    postCleverTapEvent(CleverTapEventName.CONSULT_SEARCH_SUGGESTIONS_CLICKED, {
      ...suggestions,
      'Bucket clicked': pressed.bucket,
      'Search suggestion clicked': pressed.name ?? '',
      Source: 'Speciality screen',
      ...aboutMembership(reader),
      'Count of Specialities Suggested': 0,
    });
  }, 'AllSpecialities_postSearchedResultCTEvent');

/**
 * allSpecialitiesReports passes no source, so its events say 'Speciality list'.
 */
export const postSpecialityEvent = (reader: Reader, name: unknown, id: unknown, source = 'Speciality list') =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SPECIALITY_CLICKED, {
    ...patientInfoAttributes(reader.patient),
    'Speciality name': name,
    'Speciality ID': id,
    User_Type: getUserType(reader.family),
    ...aboutMembership(reader),
    Source: source,
    ...aboutHome(reader),
  });

/** A tile of the top specialities was tapped. Its event names the patient in another way than a row's. */
export function postSpecialityTileEvent(reader: Reader, name: unknown, id: string) {
  // Takes 'Patient ID' out of the attributes and sends its value as 'Customer ID'; the others pass
  // through unchanged. Unlike postSpecialityEvent, this one sets no Source.
  const { 'Patient ID': customer, ...patient } = patientInfoAttributes(reader.patient);
  postCleverTapEvent(CleverTapEventName.CONSULT_SPECIALITY_CLICKED, {
    ...patient,
    'Customer ID': customer,
    'Speciality name': name,
    'Speciality ID': id,
    User_Type: getUserType(reader.family),
    ...aboutMembership(reader),
    ...aboutHome(reader),
  });
}

/**
 * The location is placeName, else the reader's own place, else blank: an empty placeName and a
 * reader's place displayed as 'Pune' give 'Pune'. The speciality may be partial, so its name and
 * id fall back to blank too.
 */
export const postEventClickSelectLocation = (
  reader: Reader,
  speciality: Partial<Speciality>,
  placeName: string,
  isOnline: boolean,
) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SELECT_LOCATION, {
    ...patientInfoAttributes(reader.patient),
    'Speciality name': speciality.name ?? '',
    'Location details': placeName || reader.place?.displayName || '',
    ...aboutHome(reader),
    'Orvana User': reader.isMember,
    User_Type: getUserType(reader.family),
    'Consult mode': isOnline ? 'Video Consult' : 'Hospital Visit',
    'Speciality ID': speciality.id ?? '',
  });

export const postSymptomTrackEvent = ({ patient }: Reader) =>
  postCleverTapEvent(
    CleverTapEventName.SYMPTOM_TRACKER_CLICKED_ON_SPECIALITY_SCREEN,
    patientInfoAttributes(patient),
  );

export const postPastSearchEvent = (
  { patient, family, membership }: Reader,
  search: PastSearch,
  isDoctor: boolean,
) => postConsultPastSearchSpecialityClicked(patient, family, search, membership, isDoctor);

/**
 * Runs within the attempt of postDoctorClicked. Cashback is sent as 0 unless the prices say it is
 * enabled, and a missing discount is 0 as well. Missing experience or slot minutes become an empty
 * string, as String alone would send the text 'undefined'. The fee here is the online one, while
 * the Firebase event below sends doctor.fee.
 */
function postDoctorProfileViewed(reader: Reader, doctor: DoctorRecord) {
  const prices = calculateOrvanaDoctorPricing(doctor);
  postCleverTapEvent(CleverTapEventName.CONSULT_DOCTOR_PROFILE_VIEWED, {
    ...patientInfoAttributes(reader.patient),
    'Doctor ID': doctor.id,
    'Doctor name': doctor.displayName,
    'Speciality name': doctor.specialtydisplayName,
    'Speciality ID': 'NA',
    'Media source': 'NA',
    Experience: String(doctor.experience ?? ''),
    User_Type: getUserType(reader.family),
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
    'Orvana Membership added': String(reader.hasChosenPlan),
    'Orvana discount': prices.onlineConsultDiscountedPrice ?? 0,
    'Orvana Cashback': prices.cashbackEnabled ? prices.cashbackAmount : 0,
    'Doctor city': 'NA',
    'Hospital name': 'NA',
    'Customer ID': reader.patient?.id,
  });
}

/**
 * Sends to CleverTap, AppsFlyer and Firebase in this order. The three share one attempt, so a
 * throw in an earlier one skips those after it.
 */
const postDoctorClicked = (reader: Reader, doctor: DoctorRecord) =>
  attempt(() => {
    postDoctorProfileViewed(reader, doctor);
    postAppsFlyerEvent(AppsFlyerEventName.DOCTOR_CLICKED, {
      'customer id': reader.patient?.id ?? '',
      'doctor id': doctor.id,
      'specialty id': doctor.specialty?.id,
    });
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

/**
 * A pressed speciality or doctor sends its own event first and then the click on a suggestion;
 * pressedResult sends just the latter, with the bucket chosen by the caller.
 */
export const allSpecialitiesReports: SearchReports = {
  logTag: 'ConsultHomeScreen',
  issue: 'DoctorSearch_fetchSearchData_try',
  started: postSearchStarted,
  answered: postSearchedResultCTEvent,
  left: postSearchLeft,
  pressedSpeciality(reader, { name, id }, search) {
    postSpecialityEvent(reader, name, id);
    postSearchedResultCTEvent(reader, search, { name, bucket: 'Speciality' });
  },
  pressedDoctor(reader, doctor, search) {
    postDoctorClicked(reader, doctor);
    postSearchedResultCTEvent(reader, search, { name: doctor.displayName, bucket: 'Doctor' });
  },
  pressedResult: (reader, name, bucket, search) =>
    postSearchedResultCTEvent(reader, search, { name, bucket }),
  pickedPlace: postEventClickSelectLocation,
  trackedSymptoms: postSymptomTrackEvent,
};
