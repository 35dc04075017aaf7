import type { Patient } from '@/providers/appCommonValues';

/** What the events of the symptom screens tell of the patient. */
export const patientAttributes = (patient?: Patient) => ({
  'Patient UHID': patient?.uhid,
  'Patient ID': patient?.id,
  'Patient Name': patient?.firstName,
  'Mobile Number': patient?.mobileNumber,
  'Date of Birth': patient?.dateOfBirth,
  Email: patient?.emailAddress,
  Relation: patient?.relation,
});
