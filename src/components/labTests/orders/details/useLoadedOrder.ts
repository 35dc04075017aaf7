import { useIsFocused } from '@react-navigation/native';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { findOrderId, loadBill, loadCollector, loadTracking } from './loads';
import type { TestOrderParams } from './model';

/**
 * The order of a page, read anew whenever the user comes back to it, as a payment or a refund may have changed it, and
 * when a notification tells of it.
 */
export function useLoadedOrder(params: TestOrderParams) {
  const { orderId, comingFrom } = params;
  const client = useClient();
  const isFocused = useIsFocused();
  // Links name an order by the number that users know.
  const isFromLink = comingFrom === 'deeplink';
  const found = useLoad(
    'TestOrderDetails_fetchDiagnosticOrderDetails_try',
    () => findOrderId(client, Number(orderId)),
    { key: isFromLink ? String(orderId) : '' },
  );
  const id = isFromLink ? (found.answer ?? '') : String(orderId ?? '');
  const whileShown = { key: id, isWanted: isFocused, params };

  const bill = useLoad('getDiagnosticOrderDetails_TestOrderDetails', () => loadBill(client, id), whileShown);
  const tracking = useLoad(
    'getHCOrderFormattedTrackingHistory_TestOrderDetails',
    () => loadTracking(client, id),
    whileShown,
  );
  const collector = useLoad(
    'callOrderPhleboDetails_TestOrderDetails',
    () => loadCollector(client, id),
    whileShown,
  );

  return {
    bill,
    tracking,
    collector,
    /** Nobody can tell which order is meant. */
    isUnknown: !id && (!isFromLink || found.state === 'failed'),
    reload: () => (id ? [bill, tracking, collector] : [found]).forEach(({ retry }) => retry()),
  };
}
