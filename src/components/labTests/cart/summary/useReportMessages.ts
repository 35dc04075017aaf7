/*
 * Asks when reports are due and collects the answers in one record, which grows over several
 * calls, as for the cart and then for its suggestions.
 */
import { useState } from 'react';
import { getReportTAT } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Place } from './suggestions';

/** What the laboratory says of when the report of each item comes, by the item's id. */
export function useReportMessages() {
  const client = useClient();
  const { latitude, longitude } = useAppCommonData().diagnosticLocation ?? {};
  const [messages, setMessages] = useState<Readonly<Record<number, string | undefined>>>({});

  // Failures are caught and logged here, so callers may leave the promise unawaited.
  async function ask(ids: readonly number[], { cityId, pincode }: Place, isNewest: () => boolean) {
    if (!ids.length) return;
    try {
      const { data } = await getReportTAT(
        client,
        null,
        cityId,
        pincode,
        [...ids],
        latitude,
        longitude,
        'CART_PAGE',
      );
      if (!isNewest()) return;
      const times = data.getConfigurableReportTAT?.itemLevelReportTATs ?? [];
      const told = times.map((one) => [Number(one?.itemId), one?.preOrderReportTATMessage ?? undefined]);
      // Ids without an answer lose their old message: if 5 and 6 are asked and only 6 is answered,
      // 5 becomes undefined. The answers must be spread last to win.
      const untold = ids.map((id) => [id, undefined]);
      setMessages((known) => ({ ...known, ...Object.fromEntries([...untold, ...told]) }));
    } catch (error) {
      void CommonBugFender('fetchReportTat_CartSummaryView', error);
    }
  }

  return { messages, ask };
}
