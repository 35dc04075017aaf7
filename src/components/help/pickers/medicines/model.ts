import type { ListedOrder } from '@/components/shared/orders/medicines/order';
import { getOrderTitle } from './titles';
import { general } from '@/config/strings/general';
import { medicineOrderStatuses } from '@/config/tables/medicineOrderStatuses';
import { isOrder } from '@/helpers/orderStatus';

type Standing = Pick<ListedOrder, 'currentStatus'>;

/** How far an order has come, in quarters of the way. */
export function progressOf({ currentStatus }: Standing) {
  if (isOrder('failed', currentStatus)) return 'failed';
  const way = medicineOrderStatuses[currentStatus ?? '']?.way ?? 0;
  return way === 4 ? 'finished' : way;
}

/** Whether the card offers to cancel the order; the page that it opens asks the back end for certain. */
export const mayBeCancelled = ({ currentStatus }: Standing) => isOrder('cancellable', currentStatus);

/** An order without a bill goes by its own number. */
export const numberOf = ({ billNumber, orderAutoId }: Pick<ListedOrder, 'billNumber' | 'orderAutoId'>) =>
  billNumber || orderAutoId;

/** When the order came to its status. */
export const statusDateOf = ({ medicineOrdersStatus, currentStatus }: ListedOrder) =>
  medicineOrdersStatus?.find(({ orderStatus }) => orderStatus === currentStatus)?.statusDate;

export const aboutOrder = (order: ListedOrder) => ({
  'BU/Module name': general.pharmacy,
  'Order number': numberOf(order),
  'Order status': order.currentStatus,
  'Order title': getOrderTitle(order),
  'Order created date': order.createdDate,
});
