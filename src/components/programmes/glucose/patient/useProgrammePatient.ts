import { useAllCurrentPatients } from '@/providers/patients';

/** Whose glucose is logged and shown: whose records are looked at, else whoever is selected. */
export function useProgrammePatient() {
  const { phrCurrentPatient, currentPatient } = useAllCurrentPatients();
  return phrCurrentPatient ?? currentPatient;
}
