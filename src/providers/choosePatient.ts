import type { Patient } from './appCommonValues';

/** The profile with the selected id; one that is gone gives way to the holder of the primary hospital ID. */
export const choosePatient = (patients: Patient[], id: string | null) =>
  id
    ? (patients.find((patient) => patient.id === id) ?? patients.find((patient) => patient.isUhidPrimary))
    : undefined;
