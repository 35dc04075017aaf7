/*
 * Asks the back end for the message that tells when the item's report would be ready, given the
 * place, the city and any slot chosen in the cart. The place depends on the page before: from the
 * cart it is the delivery address, otherwise the location set in the app.
 */
import { AppRoutes } from '@/common/routes';
import { getReportTAT } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { slotMoment } from '@/helpers/slots';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/**
 * Stands in only for a missing location; a cart without a matching address does not use it.
 */
const DEFAULT_PINCODE = '500030';

/** When the report of the item would be there. Empty until that is known, and where nobody can tell. */
export function useReportTat(itemId: ItemId | undefined, cityId: number, comingFrom?: string) {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { diagnosticLocation: location } = useAppCommonData();
  const pincode =
    comingFrom === AppRoutes.CartPage
      ? cart.addresses.find(({ id }) => id === cart.deliveryAddressId)?.zipcode
      : location?.pincode || DEFAULT_PINCODE;

  const { answer } = useLoad(
    'fetchReportTat_TestDetails',
    async () => {
      // A pincode that is missing or not a number is sent as 0, since NaN would not be a usable
      // number.
      const { data } = await getReportTAT(
        client,
        slotMoment(cart.diagnosticSlot?.date, cart.diagnosticSlot?.slotStartTime),
        cityId,
        Number(pincode) || 0,
        [Number(itemId)],
        location?.latitude,
        location?.longitude,
        'TEST_DETAILS_PAGE',
      );
      return data.getConfigurableReportTAT?.preOrderReportTATMessage;
    },
    { key: itemId ? `${itemId} in ${cityId}` : '' },
  );
  return answer ?? '';
}
