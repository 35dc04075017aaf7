import type { Patient } from './appCommonValues';
import { defaultPatient } from './auth/patientChoice';

/** The profile with the selected id; one that is gone gives way to whoever is selected without a choice. */
export const choosePatient = (patients: Patient[], id: string | null) =>
  id ? (patients.find((patient) => patient.id === id) ?? defaultPatient(patients)) : undefined;

/** The profile that stands for a person: hospital ids that were linked with each other are one person's. */
export const personOf = (family: readonly Patient[], patientId: string) =>
  family.find(({ id }) => id === patientId)?.primaryPatientId || patientId;
