import { extractPatientDetails, genderAndAge } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';

export function patientNameText(patient?: Parameters<typeof extractPatientDetails>[0]) {
  const { patientSalutation, patientName } = extractPatientDetails(patient);
  return `${patientSalutation} ${patientName}`.trim();
}

/** Such as "Mr. Rohan Verma (Male, 34)". */
export const patientText = (patient: Patient) => `${patientNameText(patient)} (${genderAndAge(patient)})`;
