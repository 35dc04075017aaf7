import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { AppConfig } from '@/config/AppConfig';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { dataSavedUserID } from '@/helpers/profiles';
import { useAskAgain } from '@/helpers/useAskAgain';
import { useLoad } from '@/helpers/useLoad';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { HomeRoute } from '@/components/shared/homePages/types';
import type { HomeLoads } from './useHomeLoads';

/** Fetches what belongs to the selected patient, at first, whenever somebody else is selected and when there is news. */
export function usePatientChange(loads: HomeLoads) {
  const { comingFromLink, isFreeConsult, isReset } = useRoute<HomeRoute>().params ?? {};
  const { id, uhid } = useCurrentPatient() ?? {};
  const last = useRef<string>(undefined);

  const load = useEffectEvent(async () => {
    if (!id) return loads.loadPatientScopedData();
    const before = last.current;
    last.current = id;
    // At a start the device still holds values of the patient who was selected when the application ended.
    const remembered = before ?? (await dataSavedUserID('selectedProfileId').catch(() => null));
    if (remembered && remembered !== id) await loads.forgetLastPatient();
    loads.loadPatientScopedData();
    if (before === id) return;
    void loads.loadHealthCredits();
    if (before || !comingFromLink) void loads.loadPatientAddresses();
    if (before && !isFreeConsult && !isReset) void loads.checkCallPermissions();
  });
  useEffect(() => void load(), [id, uhid]);

  // What a purchase, a message or somebody on another phone of the family may have changed since.
  const { getPatientApiCall } = useAuth();
  useLoad(
    'HomeScreen_catchUp',
    async (isLoaded = false) => {
      if (isLoaded)
        await Promise.all([
          loads.loadActiveSubscriptions(),
          loads.loadSubscriptionsWithBenefits(),
          loads.loadOrvanaSavings(),
          loads.loadHomeBanners(),
          loads.loadHealthCredits({ isOutdated: true }),
          loads.loadNotifications(),
          getPatientApiCall(),
        ]);
      return true;
    },
    { key: (!AppConfig.Configuration.IS_LEANER_VERSION && id) || '', isLive: true, isOnce: true },
  );

  // Without an answer the carts' badge would be missing until the next start.
  const { serverCartItems, isFetchingServerCart } = useSelector(pharmacyCartSelector);
  useAskAgain(Boolean(id) && !serverCartItems && !isFetchingServerCart, loads.loadPharmacyCart);
}
