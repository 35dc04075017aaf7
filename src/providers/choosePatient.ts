import type { Patient } from './appCommonValues';
import { defaultPatient } from './auth/patientChoice';

/** The profile with the selected id; one that is gone gives way to whoever is selected without a choice. */
export const choosePatient = (patients: Patient[], id: string | null) =>
  id ? (patients.find((patient) => patient.id === id) ?? defaultPatient(patients)) : undefined;

/** The profile that stands for a person: hospital ids that were linked with each other are one person's. */
export const personOf = (family: readonly Patient[], patientId: string) =>
  family.find(({ id }) => id === patientId)?.primaryPatientId || patientId;

/** For whom of the family something is: what stands under an id that was linked with the selected patient's is theirs. */
export function patientFor(family: readonly Patient[], selected: Patient, patientId?: string | null) {
  const person = personOf(family, patientId || selected.id);
  if (person === personOf(family, selected.id)) return selected;
  return family.find(({ id }) => id === person) ?? selected;
}
