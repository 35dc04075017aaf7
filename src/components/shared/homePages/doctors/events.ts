/*
 * Turns a tap on a known doctor or on the symptom checker into an analytics event. Callers pass in
 * the patient, the profiles and what was tapped; nothing is read from the store here. Both
 * functions flatten these into named attributes and hand them to postCleverTapEvent.
 */
import type { Maybe } from '@/common/maybe';
import type { GET_PATIENT_PAST_CONSULTED_DOCTORS } from '@/graphql/documents/consultations/doctors';
import type { ResultOf } from '@/graphql/graphql';
import { nameOf, roundedAge, type Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import type { Attributes } from '@/platform/analytics';

type PastDoctors = ResultOf<typeof GET_PATIENT_PAST_CONSULTED_DOCTORS>['getPatientPastConsultedDoctors'];
/** Somebody whom the user has consulted, with the latest consultation. */
export type ConsultedDoctor = NonNullable<NonNullable<PastDoctors>[number]>;

/**
 * Taken from getUserType itself, so the two cannot drift apart.
 */
type Profiles = Parameters<typeof getUserType>[0];

/**
 * The position counts from 0 and is sent plus 1. The extra attributes are spread last and so
 * replace any of the same name.
 */
export function myConsultedDoctorsClickedWEBEngage(
  patient: Maybe<Profile>,
  doctor: ConsultedDoctor,
  profiles: Profiles,
  pageName: string,
  extra: Attributes = {},
  position = 0,
) {
  // A doctor may come without a consultation. The texts about it then become empty strings, while
  // the flag and the plan ids stay undefined.
  const { consultDetails: last } = doctor;
  postCleverTapEvent('Consult my doctor clicked', {
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
    'Mobile number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    User_Type: getUserType(profiles),
    'Doctor name': doctor.fullName ?? '',
    'Doctor Id': doctor.id,
    'Doctor Speciality': doctor.specialty?.name,
    'Page Name': pageName,
    'Nav src': pageName === 'Home Screen' ? 'homepage bar' : 'Bottom bar',
    'Previous consult Details': {
      'Consult Date & Time': last?.consultDateTime ?? '',
      'Display ID': last?.displayId ?? '',
      'Appointment Id': last?.appointmentId ?? '',
      'Hospital Id': last?.hospitalId ?? '',
      'Hospital Name': last?.hospitalName ?? '',
      _Velorahub_Flag: last?._Vari,
      'Consult Mode': last?.consultMode ?? '',
    },
    'Package Name': last?.planDetails?.planId,
    'Plan Name': last?.planDetails?.subPlanId,
    Position: position + 1,
    ...extra,
  });
}

/**
 * A symptom left undefined means the button: "Option Selected" is then "Primary CTA" and "Symptom
 * Selected" is "NA". With "Stomach pain" they are "Symptoms" and "Stomach pain".
 */
type Checked = { link: string; screenName: string; symptom?: string };
type Reader = { patient: Maybe<Profile>; profiles: Profiles; isMember: boolean; hasPackages: boolean };

/** The symptom checker was opened, for one symptom or at its start. */
export function postSymptomCheckerClicked({ link, screenName, symptom }: Checked, reader: Reader) {
  const { patient } = reader;
  // The fallbacks use || and not ??, so an empty string or an age of 0 is also sent as "NA".
  // Whether the user counts as logged in is judged by the first name alone.
  postCleverTapEvent('Symptom Checker Clicked', {
    'Patient name': nameOf(patient) || 'NA',
    'Patient UHID': patient?.uhid || 'NA',
    Relation: patient?.relation || 'NA',
    'Patient age': getAge(patient?.dateOfBirth) || 'NA',
    'Patient gender': patient?.gender || 'NA',
    'Mobile number': patient?.mobileNumber || 'NA',
    'Customer ID': patient?.id || 'NA',
    User_Type: getUserType(reader.profiles),
    'Orvana User': reader.isMember,
    'Package holder': reader.hasPackages ? 'Yes' : 'No',
    'Type of user': patient?.firstName ? 'Logged-in' : 'non-logged-in',
    URL: link,
    'Screen name': screenName,
    'Option Selected': symptom === undefined ? 'Primary CTA' : 'Symptoms',
    'Symptom Selected': symptom ?? 'NA',
    'UTM Campaign': 'NA',
    'UTM Medium': 'NA',
    'UTM Source': 'NA',
  });
}
