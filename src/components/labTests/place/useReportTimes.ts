/*
 * Compares the report times at the user's first known place with those at another address. The
 * first request starts on mount and its promise is kept in a ref; the returned function awaits it
 * together with a new request for the address. Both go through `ask`, where a failed request
 * becomes undefined, so a comparison that lacks either side ends as false.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { getReportTAT } from '@/graphql/calls/labTests';
import { getSelectedUniquePatientCartItems } from '@/helpers/labTests/patients';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { PlaceAddress } from './usePlaceCheck';

type Times = Map<number, string>;

/** When reports would be ready where the user was, to tell whether another address changes that. */
export function useReportTimes() {
  const client = useClient();
  const { patientCartItems, deliveryAddressCityId } = useDiagnosticsCart();
  const { diagnosticLocation } = useAppCommonData();
  const initial = useRef<{ place?: PlaceAddress; times: Promise<Times | undefined> }>(undefined);

  async function ask(cityId: number, place: PlaceAddress | undefined): Promise<Times | undefined> {
    // With no selected tests there is nothing to time, and no request is sent.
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
      const { data } = await inTime(asked, 'Asking for report times');
      const times = data.getConfigurableReportTAT?.itemLevelReportTATs;
      if (!times) return undefined;
      // Ids become numbers so that both answers share their keys. A missing message is kept as
      // empty text, which still differs from an id that is absent.
      return new Map(times.map((one) => [Number(one?.itemId), one?.preOrderReportTATMessage ?? '']));
    } catch (error) {
      void CommonBugFender('fetchReportTat_TestSlotSelection', error);
      return undefined;
    }
  }

  const loadInitial = useEffectEvent(() => {
    const place = diagnosticLocation
      ? { ...diagnosticLocation, zipcode: diagnosticLocation.pincode }
      : undefined;
    // `??=` keeps the first place and its request, so later changes of location or cart do not
    // move the baseline. The promise is stored unawaited, which lets a comparison begin before it
    // settles.
    initial.current ??= { place, times: ask(Number(deliveryAddressCityId) || 0, place) };
  });
  useEffect(() => loadInitial(), []);

  /** Resolves with false if the times could not be compared. */
  return async (cityId: string, address: PlaceAddress) => {
    const { place, times } = initial.current ?? {};
    // Without an initial place its coordinates become NaN, which equals nothing, so the comparison
    // goes on.
    const isSamePlace =
      Number(address.latitude) === Number(place?.latitude) &&
      Number(address.longitude) === Number(place?.longitude);
    if (isSamePlace) return false;
    const [before, now] = await Promise.all([times, ask(Number(cityId), address)]);
    // One changed message is enough: 'Monday' before and 'Tuesday' now for item 12 gives true. A
    // test that only the new answer lists counts as changed, too; one that only the old answer
    // lists does not.
    return !!before && !!now && [...now].some(([id, message]) => before.get(id) !== message);
  };
}
