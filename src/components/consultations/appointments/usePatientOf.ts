import type { Maybe } from '@/common/maybe';
import { useAllCurrentPatients } from '@/providers/patients';

/** Whose appointment it is, which need not be the selected one of the family. */
export function usePatientOf({ patientId }: { patientId?: Maybe<string> }) {
  const { allCurrentPatients: family } = useAllCurrentPatients();
  return family.find(({ id }) => id === patientId);
}
