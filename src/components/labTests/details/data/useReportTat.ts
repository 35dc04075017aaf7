import { AppRoutes } from '@/common/routes';
import { within } from '@/common/within';
import { getReportTAT } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { slotStart } from '@/helpers/slots';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart, type DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAnswer, valueOf } from './useAnswer';

const LIMIT = 15_000;
const DEFAULT_PINCODE = '500030';

/** The chosen slot; null without one. */
function momentOf({ diagnosticSlot: slot }: DiagnosticsCart) {
  if (!slot?.date || !slot.slotStartTime) return null;
  const moment = slotStart(slot.date, slot.slotStartTime);
  return moment.isValid() ? moment.toISOString() : null;
}

/** When the report of the item would be there. Empty until that is known, and where nobody can tell. */
export function useReportTat(itemId: ItemId | undefined, cityId: number, comingFrom?: string) {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { diagnosticLocation: location } = useAppCommonData();
  const moment = momentOf(cart);
  const pincode =
    comingFrom === AppRoutes.CartPage
      ? cart.addresses.find(({ id }) => id === cart.deliveryAddressId)?.zipcode
      : location?.pincode || DEFAULT_PINCODE;

  const question = itemId ? JSON.stringify([itemId, cityId, pincode, moment]) : '';
  const answer = useAnswer(question, async () => {
    try {
      const asked = getReportTAT(
        client,
        moment,
        cityId,
        Number(pincode) || 0,
        [Number(itemId)],
        location?.latitude,
        location?.longitude,
        'TEST_DETAILS_PAGE',
      );
      const { data } = await within(LIMIT, asked, 'Asking for the report time');
      return data.getConfigurableReportTAT?.preOrderReportTATMessage ?? undefined;
    } catch (error) {
      void CommonBugFender('fetchReportTat_TestDetails', error);
      return undefined;
    }
  });
  return valueOf(answer) ?? '';
}
