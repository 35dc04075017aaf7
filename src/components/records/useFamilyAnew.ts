import { useEffect, useEffectEvent } from 'react';
import { useAuth } from '@/providers/Auth';

/** Where no profile is chosen for the health records, the family may have grown since it was loaded. */
export function useFamilyAnew(isUnknown: boolean) {
  const { getPatientApiCall } = useAuth();
  const load = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  useEffect(() => {
    if (isUnknown) load();
  }, [isUnknown]);
}
