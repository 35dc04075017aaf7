/*
 * Asks whether an address is served and, if it is, stores the city for both the cart and the rest
 * of the app. The caller passes `isNewest`, which is checked after the wait and before the first
 * setter, so an outdated answer changes no state.
 */
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import type { Address } from '@/helpers/address';
import { askAboutAddress } from '@/helpers/labTests/serviceability';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** Asks whether samples are collected at an address, and keeps which city serves it. An answer too late is none. */
export function useServiceability() {
  const client = useClient();
  const { setIsAddressChanged, setDeliveryAddressCityId } = useDiagnosticsCart();
  const { setDiagnosticServiceabilityData } = useAppCommonData();

  return async (address: Address, isNewest: () => boolean) => {
    const asked = askAboutAddress(client, address);
    const { status, serviceability } = await inTime(asked, 'Asking whether the address is served');
    if (!isNewest()) return undefined;
    setIsAddressChanged(false);
    // A yes without a city has `isWithoutCity` true, a plain no has it false. Either way the city
    // stored earlier stays.
    if (!status || !serviceability) return { isServed: false, isWithoutCity: Boolean(status) } as const;

    const { cityID, stateID, state, city } = serviceability;
    // A missing id becomes '0', so the city id is text in each case.
    const cityId = String(cityID ?? 0);
    setDeliveryAddressCityId(cityId);
    setDiagnosticServiceabilityData({
      cityId,
      stateId: String(stateID ?? 0),
      state: state ?? '',
      city: city ?? '',
    });
    return { isServed: true, cityId } as const;
  };
}
