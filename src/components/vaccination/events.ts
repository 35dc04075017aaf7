import type { Maybe } from '@/common/maybe';
import { getAge } from '@/helpers/dates';
import type { Profile } from '@/helpers/analytics/people';
import { osName } from '@/platform/os';

/** What events of vaccinations tell of the patient. The blanks at the end of some names are meant to be there. */
export const vaccinationPatient = (patient: Maybe<Profile>, ageName = 'Pateint Age ') => ({
  'Patient ID': patient?.id ?? '',
  'Patient First Name': patient?.firstName?.trim(),
  'Patient Last Name': patient?.lastName?.trim(),
  'Patient UHID': patient?.uhid,
  'Patient Number': patient?.mobileNumber,
  'Patient Gender': patient?.gender,
  [ageName]: getAge(patient?.dateOfBirth),
  'Source ': osName,
});
