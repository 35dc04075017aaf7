/*
 * Turns what is known about a patient and a chosen place into attributes for analytics. One
 * function returns a plain set of patient attributes, the other builds a whole event and posts it
 * to CleverTap. They do not call each other: the event takes its patient part from
 * aboutConsultPatient. The patient may be missing in both, and the fields read directly from it
 * are then undefined.
 */
import type { Maybe } from '@/common/maybe';
import { aboutConsultPatient } from '@/helpers/analytics/aboutPatient';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, type Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';

/** The attributes about the patient in the events of the consult screens. */
export const patientInfoAttributes = (patient: Maybe<Profile>) => ({
  'Patient UHID': patient?.uhid,
  'Patient ID': patient?.id,
  'Patient name': nameOf(patient),
  'Mobile number': patient?.mobileNumber,
  Relation: patient?.relation,
  'Patient age': getAge(patient?.dateOfBirth),
  'Patient gender': patient?.gender,
});

/** Reports that the user has given or changed the place of a search for doctors or of a consultation. */
export function consultUserLocationCleverTapEvents(
  patient: Maybe<Profile>,
  userLocation: unknown,
  screen: string,
  type: string,
  doctorDetails: unknown,
  hasChanged: boolean,
  tabTitle: string,
  orvanaUser: unknown,
  profiles: Parameters<typeof getUserType>[0],
  packages: unknown,
  hasConsultAttributes: boolean,
) {
  // The text is a key of CleverTapEventName, not the name that is sent, so it has to match a key
  // there.
  const event = hasChanged ? 'USER_CHANGED_LOCATION' : 'CONSULT_USER_LOCATION';
  // Keys written after the first spread win over equal ones from aboutConsultPatient. When
  // hasConsultAttributes is false, spreading it adds no keys at all. The package holder is 'Yes'
  // just for a list with an entry; undefined and [] both give 'No'.
  postCleverTapEvent(CleverTapEventName[event], {
    ...aboutConsultPatient(patient),
    'Mobile Number': patient?.mobileNumber,
    'User location': userLocation,
    Screen: screen,
    Platform: 'App',
    'Doctor details': doctorDetails,
    Type: type,
    ...(hasConsultAttributes && {
      Nav_Source: `${tabTitle} home screen`,
      'Orvana User': Boolean(orvanaUser),
      User_Type: getUserType(profiles),
      'Package holder': Array.isArray(packages) && packages.length > 0 ? 'Yes' : 'No',
      'Consult mode selected': tabTitle,
    }),
  });
}
