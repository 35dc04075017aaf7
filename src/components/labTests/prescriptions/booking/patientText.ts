/*
 * Words a patient's name for display, alone or followed by gender and age.
 */
import { extractPatientDetails } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';

export function patientNameText(patient?: Parameters<typeof extractPatientDetails>[0]) {
  const { patientSalutation, patientName } = extractPatientDetails(patient);
  // The trim removes the space left over when the salutation or the name is empty.
  return `${patientSalutation} ${patientName}`.trim();
}

/** Such as "Mr.Rohan Verma - Male | 34". */
export function patientText(patient: Patient) {
  const { patientSalutation, patientName, genderAgeText } = extractPatientDetails(patient);
  return `${patientSalutation}${patientName} - ${genderAgeText.replaceAll(',', ' |')}`;
}
