import { useWelvio } from '../programmes/useWelvio';
import { useHomeValues } from './useHomeValues';
import { useMedibar } from './useMedibar';
import { useMembershipLoads } from './useMembershipLoads';
import { useNotifications } from './useNotifications';
import { usePatientLoads } from './usePatientLoads';

export type HomeLoads = ReturnType<typeof useHomeLoads>;

/** Everything that home fetches, with what came of it. */
export function useHomeLoads() {
  const values = useHomeValues();
  const membership = useMembershipLoads();
  const shown = { ...values, ...membership };
  return { ...shown, ...usePatientLoads(shown), ...useNotifications(), ...useMedibar(), ...useWelvio() };
}
