import { useAllCurrentPatients } from '@/providers/patients';
import { useSwitchPatient } from '../useSwitchPatient';

/**
 * Goes on with what belongs to one of the family and fills a cart of theirs: as that patient, or the next page would
 * show the cart of another.
 */
export function useGoOnFor() {
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const switchPatient = useSwitchPatient();

  return (patientId: string | null | undefined, goOn: () => void) => {
    const patient = family.find(({ id }) => id === patientId);
    if (patient && patient.id !== currentPatient?.id) switchPatient(patient);
    goOn();
  };
}
