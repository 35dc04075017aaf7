/*
 * Asks the back end for the report message of one item in one city, with the slot and the place
 * the user has chosen, and gives back plain text for a page to show.
 */
import { getReportTAT } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { slotMoment } from '@/helpers/slots';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** When the report of an item would be there. Empty until that is known. */
export function useReportMessage(itemId: number | undefined, cityId: string | undefined) {
  const client = useClient();
  const { diagnosticSlot: slot } = useDiagnosticsCart();
  const { pincode, latitude, longitude } = useAppCommonData().diagnosticLocation ?? {};

  const { answer } = useLoad(
    'fetchReportTat_Tests',
    async () => {
      // Slot and location may both be missing. A pincode that is absent or not numeric would
      // become NaN, so it goes out as 0.
      const { data } = await getReportTAT(
        client,
        slotMoment(slot?.date, slot?.slotStartTime),
        Number(cityId),
        Number(pincode) || 0,
        [Number(itemId)],
        latitude,
        longitude,
        'CART_PAGE',
      );
      return data.getConfigurableReportTAT?.preOrderReportTATMessage;
    },
    { key: itemId && cityId ? `${itemId} in ${cityId}` : '' },
  );
  // Covers both the time before an answer and an answer that has no message.
  return answer ?? '';
}
