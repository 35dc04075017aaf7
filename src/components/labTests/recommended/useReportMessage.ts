import { useEffect, useEffectEvent, useState } from 'react';
import { getReportTAT } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { slotStart } from '@/helpers/slots';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

type Slot = ReturnType<typeof useDiagnosticsCart>['diagnosticSlot'];

function momentOf(slot: Slot) {
  if (!slot?.slotStartTime) return null;
  const moment = slotStart(slot.date, slot.slotStartTime);
  return moment.isValid() ? moment.toISOString() : null;
}

/** When the report of an item would be there. Empty until that is known. */
export function useReportMessage(itemId: number | undefined, cityId: string | undefined) {
  const client = useClient();
  const { diagnosticSlot } = useDiagnosticsCart();
  const { pincode, latitude, longitude } = useAppCommonData().diagnosticLocation ?? {};
  const loads = useNewestWins();
  const [told, setTold] = useState({ of: '', message: '' });
  const asked = itemId && cityId ? `${itemId} in ${cityId}` : '';

  const load = useEffectEvent(() => {
    const request = () =>
      getReportTAT(
        client,
        momentOf(diagnosticSlot),
        Number(cityId),
        Number(pincode) || 0,
        [Number(itemId)],
        latitude,
        longitude,
        'CART_PAGE',
      );
    loads.run(request, {
      onAnswer: ({ data }) =>
        setTold({ of: asked, message: data.getConfigurableReportTAT?.preOrderReportTATMessage ?? '' }),
      onFailure: (error) => void CommonBugFender('fetchReportTat_Tests', error),
    });
  });
  useEffect(() => {
    if (asked) load();
  }, [asked]);
  return told.of === asked ? told.message : '';
}
