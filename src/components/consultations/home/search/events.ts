/*
 * Builds and sends the analytics events of the search on the consultation home page.
 * `consultHomeReports` is the set of callbacks handed to the shared search hook, which gets its
 * reporting for this page from there. The small builders describe the patient in the key style of
 * each service, and the posting functions add what was tapped or found. One piece of state
 * outlives a single event: the last suggestions, which `aboutSearch` updates each time it runs and
 * which are dropped at sign-out.
 */
import { AppRoutes } from '@/common/routes';
import { onSignOut } from '@/common/session';
import type { Reader } from '@/components/shared/booking/useReader';
import { aboutConsultPatient } from '@/helpers/analytics/aboutPatient';
import { AppsFlyerEventName, CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import {
  attempt,
  postAppsFlyerEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { languagesOf } from '../../doctors/card/model';
import { aboutHome, aboutMembership, aboutSuggestions, postSearchLeft } from '../../doctors/search/events';
import type { Speciality } from '../../doctors/search/model';
import { patientInfoAttributes } from '../../doctors/search/patientEvents';
import type { Bucket, Search, SearchReports } from '../../doctors/search/reports';

const SCREEN = 'Consult Home Screen';

const aboutPatient = ({ patient }: Reader) => ({
  'Patient name': nameOf(patient),
  'Patient UHID': patient?.uhid,
  'Patient age': roundedAge(patient),
  'Patient gender': patient?.gender,
  'Mobile number': patient?.mobileNumber,
  'Customer ID': patient?.id,
});

/**
 * An empty relation is turned into undefined here, while `forFirebase` passes the relation on as
 * it is.
 */
const forCleverTap = (reader: Reader) => ({
  ...aboutPatient(reader),
  Relation: reader.patient?.relation || undefined,
});

/**
 * The same facts as `aboutPatient`, under keys without spaces, since Firebase accepts only
 * letters, digits and underscores in parameter names.
 */
const forFirebase = ({ patient }: Reader) => ({
  PatientName: nameOf(patient),
  PatientUHID: patient?.uhid,
  Relation: patient?.relation,
  PatientAge: roundedAge(patient),
  PatientGender: patient?.gender,
  MobileNumber: patient?.mobileNumber,
  CustomerID: patient?.id,
});

/**
 * Nothing is sent while no patient is known. The speciality fields are fixed at 'NA', as none has
 * been chosen when the field is merely touched.
 */
export const postSearchBarClicked = ({ patient }: Reader) =>
  patient &&
  postCleverTapEvent('Search Bar Clicked ', {
    'Mobile Number': patient.mobileNumber,
    'Screen Name': SCREEN,
    'Speciality ID': 'NA',
    User_Type: patient.isConsulted ? 'Repeat' : 'New',
    'Speciality Name': 'NA',
  });

/** Where the user looks for a doctor, and for which speciality. */
export const aboutPlace = (reader: Reader, { name }: Partial<Speciality> = {}, placeName = '') => ({
  'Patient name': nameOf(reader.patient),
  'Patient UHID': reader.patient?.uhid,
  'Patient age': getAge(reader.patient?.dateOfBirth),
  'Mobile number': reader.patient?.mobileNumber,
  'Speciality name': name ?? '',
  'Location details': placeName || reader.place?.displayName || '',
  ...aboutHome(reader),
  'Orvana User': reader.isMember,
  User_Type: getUserType(reader.family),
});

/** The user has chosen a place, for a speciality or in general. */
export const postPlacePicked: SearchReports['pickedPlace'] = (reader, speciality, placeName, isOnline) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SELECT_LOCATION, {
    ...aboutPlace(reader, speciality, placeName),
    'Consult mode': isOnline ? 'Video Consult' : 'Hospital Visit',
    'Speciality ID': speciality.id ?? '',
  });

/** A speciality was tapped, in the results or among the past searches. */
export function postSpecialityClicked(
  reader: Reader,
  name: unknown,
  id: unknown,
  source = 'Speciality list',
) {
  // `Source` stands after the spreads, so no field of the same name from them can replace it.
  // Callers who give no source are reported as 'Speciality list'.
  postCleverTapEvent(CleverTapEventName.CONSULT_SPECIALITY_CLICKED, {
    ...forCleverTap(reader),
    'Speciality name': name,
    'Speciality ID': id,
    User_Type: getUserType(reader.family),
    ...aboutMembership(reader),
    Source: source,
  });
  postAppsFlyerEvent(AppsFlyerEventName.SPECIALITY_CLICKED, {
    ...aboutConsultPatient(reader.patient),
    'Mobile Number': reader.patient?.mobileNumber,
    'Speciality Name': name,
    'Speciality ID': id,
    User_Type: getUserType(reader.family),
    ...aboutMembership(reader),
    Source: source,
  });
  postFirebaseEvent(FirebaseEventName.SPECIALITY_CLICKED, {
    ...forFirebase(reader),
    SpecialityName: name,
    SpecialityID: id,
  });
}

/**
 * Tells three services that a booking was started from a doctor in the search results. Each gets
 * its own set of fields: AppsFlyer only the customer, the other two the doctor and the fee.
 */
function postBookingBegun({ patient, family }: Reader, doctor: DoctorRecord) {
  // A fee held as text, such as '500', is sent as the number 500.
  const fee = Number(doctor.fee);
  postCleverTapEvent(CleverTapEventName.CONSULT_BOOK_APPOINTMENT_CONSULT_CLICKED, {
    'Doctor Name': doctor.displayName,
    Source: 'List',
    'Doctor ID': doctor.id,
    'Doctor Category': doctor.doctorType,
    Fee: fee,
    'Doctor Speciality': doctor.specialtydisplayName,
    Rank: doctor.rowId,
    User_Type: getUserType(family),
    'Screen Name': 'Consult Home Search Doctor',
  });
  postAppsFlyerEvent(AppsFlyerEventName.BOOK_APPOINTMENT, { 'customer id': patient?.id ?? '' });
  postFirebaseEvent(FirebaseEventName.BOOK_APPOINTMENT, {
    DoctorName: doctor.displayName,
    Source: 'Search',
    DoctorID: doctor.id,
    SpecialityID: doctor.specialty?.id,
    DoctorCategory: doctor.doctorType,
    Fee: fee,
    DoctorSpeciality: doctor.specialty?.name,
  });
}

/**
 * The fee here prefers the online one, unlike the booking events. With an online fee of 400 and a
 * general fee of 500, this event says 400 and `postBookingBegun` says 500. Because of `??`, an
 * online fee of 0 is kept and does not fall back.
 */
const postProfileViewed = (reader: Reader, doctor: DoctorRecord) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_DOCTOR_PROFILE_VIEWED, {
    'Nav src': 'Searchbar',
    ...aboutPatient(reader),
    'Doctor ID': doctor.id,
    'Doctor name': doctor.displayName,
    'Speciality name': doctor.specialtydisplayName,
    Experience: String(doctor.experience ?? ''),
    'Media source': 'NA',
    User_Type: getUserType(reader.family),
    Languages: languagesOf(doctor).join(','),
    Fee: Number(doctor.onlineConsultationFees ?? doctor.fee),
    Source: 'Doctor Card clicked',
    'Doctor card clicked': 'Yes',
    Rank: doctor.rowId,
    'Doctor category': doctor.doctorType,
    'Appointment CTA': 'NA',
    'Available in mins': doctor.earliestSlotInMinutes ?? '',
    'Orvana Membership added': String(reader.hasChosenPlan),
    'Doctor city': 'NA',
    'Hospital name': 'NA',
  });

/**
 * The name and age written after the spread replace those of the shared attributes, so this event
 * carries the first name alone and the rounded age.
 */
export const postSymptomsTracked = ({ patient }: Reader) =>
  postCleverTapEvent(CleverTapEventName.SYMPTOM_TRACKER_CLICKED_ON_SPECIALITY_SCREEN, {
    ...patientInfoAttributes(patient),
    'Patient name': patient?.firstName,
    'Patient age': roundedAge(patient),
  });

/** The last suggestions: the event of a search without any carries those of the search before. */
let suggested = { 'Search suggestions': '', Bucket: '' };
// Without this reset, the first search after another user signs in could report the suggestions of
// the previous one.
onSignOut(() => {
  suggested = { 'Search suggestions': '', Bucket: '' };
});

/**
 * Describes a search for both the answer event and the click event. It also writes to `suggested`,
 * so the order in which searches are reported affects what later events contain.
 */
function aboutSearch(reader: Reader, { text, found }: Search) {
  const about = aboutSuggestions(reader, text, found);
  // Each field falls back by itself. If one search suggested "Cardiology" and the next suggests
  // nothing, the second event still says "Cardiology".
  suggested = {
    'Search suggestions': about['Search suggestions'] || suggested['Search suggestions'],
    Bucket: about.Bucket || suggested.Bucket,
  };
  // `suggested` must be spread after `about`, or the blank fields of a search without suggestions
  // would overwrite the remembered ones.
  return {
    ...about,
    ...suggested,
    ...forCleverTap(reader),
    'Count of Specialities Suggested': found.specialities.length,
    'Screen Name': SCREEN,
  };
}

const postResultClicked = (reader: Reader, name: unknown, bucket: Bucket, search: Search) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SEARCH_SUGGESTIONS_CLICKED, {
    ...aboutSearch(reader, search),
    'Bucket clicked': bucket,
    'Search suggestion clicked': name ?? '',
    Source: 'Speciality screen',
    ...aboutMembership(reader),
  });

export const consultHomeReports: SearchReports = {
  logTag: AppRoutes.ConsultHomeScreen,
  issue: 'ConsultHomeScreen_fetchSearchData_try',
  started: (reader, text) =>
    postFirebaseEvent(FirebaseEventName.DOCTOR_SEARCH, { SearchText: text, ...forFirebase(reader) }),
  // Success is judged by `foundNothing`, not by the suggestion fields, which may stem from an
  // earlier search.
  answered: (reader, search) =>
    postCleverTapEvent(CleverTapEventName.CONSULT_SEARCH_SUGGESTIONS, {
      ...aboutSearch(reader, search),
      'search result success': search.foundNothing ? 'No' : 'Yes',
    }),
  left: (reader, search) => postSearchLeft(reader, search, search.found.doctors),
  // Sends two kinds of event: the speciality click, which goes to all three services, and the
  // suggestion click, which goes to CleverTap with the details of the search.
  pressedSpeciality(reader, { name, id }, search) {
    postSpecialityClicked(reader, name, id);
    postResultClicked(reader, name, 'Speciality', search);
  },
  // A tap on a doctor counts as a booking begun, a result clicked and a profile viewed. The three
  // share one callback, so an exception in one keeps those after it from being sent.
  pressedDoctor: (reader, doctor, search) =>
    attempt(() => {
      postBookingBegun(reader, doctor);
      postResultClicked(reader, doctor.displayName, 'Doctor', search);
      postProfileViewed(reader, doctor);
    }, 'ConsultHomeScreen_pressedDoctor'),
  pressedResult: postResultClicked,
  pickedPlace: postPlacePicked,
  trackedSymptoms: postSymptomsTracked,
};
