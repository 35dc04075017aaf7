import type { Maybe } from '@/common/maybe';
import { getUserType } from '@/helpers/profiles';
import { nameOf, roundedAge, type Profile } from './people';

/** The attributes that tell whom an event is about. Some events count the age in completed years. */
export const aboutPatient = (
  patient: Maybe<Profile>,
  family: Parameters<typeof getUserType>[0],
  age = roundedAge(patient),
) => ({
  'Patient name': nameOf(patient),
  'Patient UHID': patient?.uhid,
  Relation: patient?.relation,
  'Patient age': age,
  'Patient gender': patient?.gender,
  'Mobile Number': patient?.mobileNumber,
  'Customer ID': patient?.id,
  User_Type: getUserType(family),
});

/** The same in the words of the events of consultations and records. */
export const aboutConsultPatient = (patient: Maybe<Profile>) => ({
  'Patient Name': nameOf(patient),
  'Patient UHID': patient?.uhid,
  Relation: patient?.relation,
  'Patient Age': roundedAge(patient),
  'Patient Gender': patient?.gender,
  'Customer ID': patient?.id,
});
