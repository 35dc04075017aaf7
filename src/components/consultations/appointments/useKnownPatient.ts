import { useEffect, useEffectEvent } from 'react';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';

/** The selected profile. Links open an appointment before the family is loaded. */
export function useKnownPatient() {
  const patient = useCurrentPatient();
  const { getPatientApiCall } = useAuth();
  const hasPatient = Boolean(patient);
  const load = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  useEffect(() => {
    if (!hasPatient) load();
  }, [hasPatient]);
  return patient;
}
