import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { findOrderId, loadBill, loadCollector, loadTracking } from './loads';
import type { TestOrderParams } from './model';
import { useKeptAnswer } from '../useKeptAnswer';

/** The order of a page, read anew whenever the user comes back to it: a payment or a refund may have changed it. */
export function useLoadedOrder({ orderId, comingFrom }: TestOrderParams) {
  const client = useClient();
  const isFocused = useIsFocused();
  const bill = useKeptAnswer<Awaited<ReturnType<typeof loadBill>>>(
    'getDiagnosticOrderDetails_TestOrderDetails',
  );
  const tracking = useKeptAnswer<Awaited<ReturnType<typeof loadTracking>>>(
    'getHCOrderFormattedTrackingHistory_TestOrderDetails',
  );
  const collector = useKeptAnswer<Awaited<ReturnType<typeof loadCollector>>>(
    'callOrderPhleboDetails_TestOrderDetails',
  );

  async function findId() {
    if (comingFrom !== 'deeplink') return String(orderId ?? '');
    try {
      return await findOrderId(client, Number(orderId));
    } catch (error) {
      void CommonBugFender('TestOrderDetails_fetchDiagnosticOrderDetails_try', error);
      throw error;
    }
  }

  function reload() {
    const id = findId();
    bill.load(async () => loadBill(client, await id));
    tracking.load(async () => loadTracking(client, await id));
    collector.load(async () => loadCollector(client, await id));
  }
  const onShow = useEffectEvent(reload);
  useEffect(() => {
    if (isFocused) onShow();
  }, [isFocused]);

  return { bill, tracking, collector, reload };
}
