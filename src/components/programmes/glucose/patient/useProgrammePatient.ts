import { useAllCurrentPatients } from '@/providers/patients';

/**
 * Whose glucose is logged and shown: whose records are looked at, else whoever is selected. A page about the reading
 * of one person gives their id, as another may be chosen while it is open.
 */
export function useProgrammePatient(id?: string | null) {
  const { allCurrentPatients, phrCurrentPatient, currentPatient } = useAllCurrentPatients();
  return id ? allCurrentPatients.find((patient) => patient.id === id) : (phrCurrentPatient ?? currentPatient);
}
