import { useAllCurrentPatients } from '@/providers/patients';

/**
 * The patient of the glucose diary: the one whose health records were opened last, or else the selected one. A page
 * about one reading gives the id of its patient, as another may be chosen while the page is open.
 */
export function useProgrammePatient(id?: string | null) {
  const { allCurrentPatients, phrCurrentPatient, currentPatient } = useAllCurrentPatients();
  return id ? allCurrentPatients.find((patient) => patient.id === id) : (phrCurrentPatient ?? currentPatient);
}
