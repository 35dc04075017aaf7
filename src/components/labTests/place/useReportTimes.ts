import { useEffect, useEffectEvent, useRef } from 'react';
import { within } from '@/common/within';
import { useClient } from '@/graphql/client/context';
import { getReportTAT } from '@/graphql/calls/labTests';
import { getSelectedUniquePatientCartItems } from '@/helpers/labTests/patients';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { PlaceAddress } from './usePlaceCheck';

const LIMIT = 15_000;
type Times = Map<number, string>;

/** When reports would be ready where the user was, to tell whether another address changes that. */
export function useReportTimes() {
  const client = useClient();
  const { patientCartItems, deliveryAddressCityId } = useDiagnosticsCart();
  const { diagnosticLocation: start } = useAppCommonData();
  const initial = useRef<Promise<Times | undefined>>(undefined);

  async function ask(cityId: number, place: PlaceAddress | undefined): Promise<Times | undefined> {
    const ids = getSelectedUniquePatientCartItems(patientCartItems).selectedUniqueItemIds;
    if (!ids.length) return undefined;
    try {
      const { latitude, longitude, zipcode } = place ?? {};
      const asked = getReportTAT(
        client,
        null,
        cityId,
        Number(zipcode) || 0,
        ids,
        latitude,
        longitude,
        'CART_PAGE',
      );
      const { data } = await within(LIMIT, asked, 'Asking for report times');
      const times = data.getConfigurableReportTAT?.itemLevelReportTATs;
      if (!times) return undefined;
      return new Map(times.map((one) => [Number(one?.itemId), one?.preOrderReportTATMessage ?? '']));
    } catch (error) {
      void CommonBugFender('fetchReportTat_TestSlotSelection', error);
      return undefined;
    }
  }

  const loadInitial = useEffectEvent(() => {
    initial.current ??= ask(
      Number(deliveryAddressCityId) || 0,
      start ? { ...start, zipcode: start.pincode } : undefined,
    );
  });
  useEffect(() => loadInitial(), []);

  /** False where nobody can tell. */
  return async (cityId: string, address: PlaceAddress) => {
    const isSamePlace =
      Number(address.latitude) === Number(start?.latitude) &&
      Number(address.longitude) === Number(start?.longitude);
    if (isSamePlace) return false;
    const [before, now] = await Promise.all([initial.current, ask(Number(cityId), address)]);
    return Boolean(before && now) && [...now!].some(([id, message]) => before!.get(id) !== message);
  };
}
