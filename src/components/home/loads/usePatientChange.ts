import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import { dataSavedUserID } from '@/helpers/profiles';
import type { HomeRoute } from '@/components/shared/homePages/types';
import type { HomeLoads } from './useHomeLoads';

/** Fetches what belongs to the selected patient, at first and whenever somebody else is selected. */
export function usePatientChange(loads: HomeLoads) {
  const { comingFromLink, isFreeConsult, isReset } = useRoute<HomeRoute>().params ?? {};
  const { id, uhid } = useCurrentPatient() ?? {};
  const last = useRef<string>(undefined);

  const load = useEffectEvent(async () => {
    if (!id) return loads.loadPatientScopedData();
    const before = last.current;
    last.current = id;
    // The device may remember things of whoever was selected when the application ended.
    const remembered = before ?? (await dataSavedUserID('selectedProfileId').catch(() => null));
    if (remembered && remembered !== id) await loads.forgetLastPatient();
    loads.loadPatientScopedData();
    if (before === id) return;
    void loads.loadHealthCredits();
    if (before || !comingFromLink) {
      loads.loadPharmacyCart();
      void loads.loadPatientAddresses();
    }
    if (before && !isFreeConsult && !isReset) void loads.checkCallPermissions();
  });
  useEffect(() => void load(), [id, uhid]);
}
