import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { findOrder, loadBill, loadCollector, loadTracking } from './loads';
import type { TestOrderParams } from './model';

export function useLoadedOrder({ orderId, comingFrom }: TestOrderParams) {
  const client = useClient();
  // Links name an order by the number that users know.
  const isFromLink = comingFrom === 'deeplink';
  const found = useLoad(
    'TestOrderDetails_fetchDiagnosticOrderDetails_try',
    () => findOrder(client, Number(orderId)),
    { key: isFromLink ? String(orderId) : '' },
  );
  const id = isFromLink ? (found.answer?.id ?? '') : String(orderId ?? '');
  // A return to the page asks for nothing that is not news.
  const live = { key: id, isLive: true, isOnce: true };

  const bill = useLoad('getDiagnosticOrderDetails_TestOrderDetails', () => loadBill(client, id), live);
  const tracking = useLoad(
    'getHCOrderFormattedTrackingHistory_TestOrderDetails',
    () => loadTracking(client, id),
    live,
  );
  const collector = useLoad('callOrderPhleboDetails_TestOrderDetails', () => loadCollector(client, id), live);

  return {
    bill,
    tracking,
    collector,
    /** Nobody can tell which order is meant. */
    isUnknown: !id && (!isFromLink || found.state === 'failed'),
  };
}
