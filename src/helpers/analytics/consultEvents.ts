import dayjs from 'dayjs';
import type { Maybe } from '@/common/maybe';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import type { Attributes } from '@/platform/analytics';
import { reasonOf } from '@/platform/logging';
import type { Membership } from './membership';
import type { CleverTapEvent } from './names';
import { nameOf, roundedAge, type Profile } from './people';
import { postCleverTapEvent } from './senders';

type Profiles = Parameters<typeof getUserType>[0];

type Appointment = {
  doctorId?: Maybe<string>;
  displayId?: Maybe<string | number>;
  appointmentDateTime?: Maybe<string>;
  appointmentType?: Maybe<string>;
  doctorInfo?: Maybe<{
    displayName?: Maybe<string>;
    doctorType?: Maybe<string>;
    mobileNumber?: Maybe<string>;
    specialty?: Maybe<{ id?: Maybe<string>; name?: Maybe<string> }>;
    doctorHospital?: Maybe<
      readonly Maybe<{ facility?: Maybe<{ name?: Maybe<string>; city?: Maybe<string> }> }>[]
    >;
  }>;
};

export const postConsultHomeEvent = (attributes: Attributes) =>
  postCleverTapEvent('Consult Home:  Widget Action', attributes);

export function postAppointmentCleverTapEvents(
  event: CleverTapEvent,
  appointment: Maybe<Appointment>,
  patient: Maybe<Profile>,
  secretary?: Maybe<{ name?: Maybe<string>; mobileNumber?: Maybe<string> }>,
  membership?: Maybe<Membership>,
) {
  const doctor = appointment?.doctorInfo;
  const hospital = doctor?.doctorHospital?.[0]?.facility;
  const time = appointment?.appointmentDateTime;
  const attributes: Attributes = {
    'Doctor name': doctor?.displayName,
    'Speciality ID': doctor?.specialty?.id,
    'Speciality name': doctor?.specialty?.name,
    'Doctor category': doctor?.doctorType,
    'Appointment datetime': time ? new Date(time) : undefined,
    'Consult mode': appointment?.appointmentType === 'ONLINE' ? 'Online' : 'Physical',
    'Hospital name': hospital?.name,
    'Hospital city': hospital?.city,
    'Doctor ID': appointment?.doctorId || undefined,
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
    'Customer ID': patient?.id,
    'Secretary name': secretary?.name,
    'Secretary number': secretary?.mobileNumber,
    'Doctor number': doctor?.mobileNumber,
    'Patient number': patient?.mobileNumber || undefined,
    'Display ID': appointment?.displayId || '',
  };
  if (event === 'Consult cancel clicked by patient')
    Object.assign(attributes, {
      'Orvana Member': Boolean(membership?.orvanaSubscriptionId),
      'Orvana Plan type': membership?.orvanaSubPlanId || '',
    });
  postCleverTapEvent(event, attributes);
}

export function postConsultSearchCleverTapEvent(
  keyword: string,
  patient: Maybe<Profile>,
  profiles: Profiles,
  foundNothing: boolean,
  source: string,
  isMember: unknown,
  planType: unknown,
  doctors?: Maybe<readonly { displayName?: Maybe<string> }[]>,
) {
  postCleverTapEvent('Consult Search', {
    Keyword: keyword,
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
    'Patient Number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    User_Type: getUserType(profiles),
    Source: source,
    'Search result success': foundNothing ? 'No' : 'Yes',
    'Orvana Member': isMember,
    'Orvana Plan type': planType,
    'Count of Doctors Suggested': doctors?.length ?? 0,
    'Name of doctors suggested': (doctors ?? [])
      .slice(0, 5)
      .map(({ displayName }) => displayName)
      .join(', '),
  });
}

/** An earlier search: for a doctor, or for a speciality. */
type PastSearch = {
  typeId?: Maybe<string>;
  name?: Maybe<string>;
  specialtyId?: Maybe<string>;
  specialty?: Maybe<string>;
  facility?: Maybe<{ name?: Maybe<string>; city?: Maybe<string> }>;
  languages?: unknown;
  fee?: unknown;
};

export function postConsultPastSearchSpecialityClicked(
  patient: Maybe<Profile>,
  profiles: Profiles,
  search: Maybe<PastSearch>,
  membership: Maybe<Membership>,
  isDoctor: boolean,
) {
  postCleverTapEvent('Consult past searches clicked', {
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
    User_Type: getUserType(profiles),
    'Orvana Member': Boolean(membership?.orvanaSubscriptionId),
    'Orvana Plan type': membership?.orvanaSubPlanId,
    ...(isDoctor
      ? {
          'Specialty ID': search?.specialtyId || undefined,
          'Specialty name': search?.specialty || undefined,
          'Doctor ID': search?.typeId || undefined,
          'Doctor name': search?.name || undefined,
          'Doctor hospital': search?.facility?.name || undefined,
          Languages: search?.languages || undefined,
          'Hospital City': search?.facility?.city || undefined,
          fee: search?.fee || undefined,
        }
      : { 'Specialty ID': search?.typeId || undefined, 'Specialty name': search?.name || undefined }),
  });
}

export function postDoctorShareCleverTapEvents(
  doctor: Maybe<{
    id?: Maybe<string>;
    displayName?: Maybe<string>;
    specialtydisplayName?: Maybe<string>;
  }>,
  event: CleverTapEvent,
  patient: Maybe<Profile>,
  specialityId: Maybe<string>,
  isDoctorOfTheHour: boolean | number = true,
) {
  postCleverTapEvent(event, {
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
    'Mobile number': patient?.mobileNumber,
    'Doctor ID': doctor?.id,
    'Doctor name': doctor?.displayName,
    'Speciality name': doctor?.specialtydisplayName,
    DOTH: isDoctorOfTheHour ? 'Yes' : 'No',
    'Speciality ID': specialityId,
    Source: 'Doctor listing',
  });
}

/** Medicines or tests of a prescription were ordered. */
export function postPrescOrderClickEvent(
  event: CleverTapEvent,
  patient: Maybe<Profile>,
  appointment: Maybe<Appointment>,
) {
  const doctor = appointment?.doctorInfo;
  const hospital = doctor?.doctorHospital?.[0]?.facility;
  postCleverTapEvent(event, {
    'Appointment Date Time': appointment?.appointmentDateTime,
    'Event date-time': dayjs().format('DD/MM/YYYY hh:mm'),
    'Display ID': appointment?.displayId,
    'Consult Mode': appointment?.appointmentType,
    'Doctor Category': doctor?.doctorType,
    'Doctor Name': doctor?.displayName,
    'Customer ID': patient?.id,
    'Hospital City': hospital?.city,
    'Hospital Name': hospital?.name,
    'Patient age': getAge(patient?.dateOfBirth),
    'Patient Gender': patient?.gender,
    'Patient Name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Specialty ID': doctor?.specialty?.id,
    'Specialty Name': doctor?.specialty?.name,
  });
}

/** A consultation screen could not load or save something. */
export function postCTConsultAPIError(
  patient: Maybe<Profile>,
  screen: string,
  operation: string,
  error: unknown,
  doctorId?: Maybe<string>,
) {
  const reason = reasonOf(error);
  postCleverTapEvent('Patient API_Error', {
    'Patient Name': nameOf(patient),
    'Patient ID': patient?.id,
    'Patient Number': patient?.mobileNumber,
    'Doctor ID': doctorId || '',
    'Screen Name': screen,
    'API Name': operation,
    'Error Name': (reason as Maybe<{ message?: string }>)?.message || reason,
  });
}
