import type { ListedOrder } from '@/components/shared/orders/medicines/order';
import { getOrderTitle } from './titles';
import { general } from '@/config/strings/general';

const failed = ['CANCELLED', 'ORDER_FAILED', 'PAYMENT_ABORTED', 'PAYMENT_FAILED'];
const finished = ['DELIVERED', 'PURCHASED_IN_STORE', 'PICKEDUP'];
const steps = [
  ['ORDER_PLACED', 'PRESCRIPTION_UPLOADED'],
  ['ORDER_VERIFIED'],
  ['ORDER_BILLED', 'READY_AT_STORE', 'SHIPPED', 'OUT_FOR_DELIVERY'],
];

/** How far an order has come, in quarters of the way. */
export function progressOf({ currentStatus }: Pick<ListedOrder, 'currentStatus'>) {
  const status = currentStatus ?? '';
  if (failed.includes(status)) return 'failed';
  if (finished.includes(status)) return 'finished';
  return steps.findIndex((statuses) => statuses.includes(status)) + 1;
}

/** Until then nothing is packed. Whether it can really be taken back, the page of the order asks. */
const cancellable = [
  'CONSULT_COMPLETED',
  'CONSULT_PENDING',
  'ON_HOLD',
  'ORDER_CONFIRMED',
  'ORDER_PLACED',
  'ORDER_VERIFIED',
  'PAYMENT_SUCCESS',
  'PRESCRIPTION_IN_VERIFICATION',
  'PRESCRIPTION_UPLOADED',
  'PRESCRIPTION_VERIFIED',
  'READY_AT_STORE',
  'READY_FOR_VERIFICATION',
  'VERIFICATION_DONE',
];

export const mayBeCancelled = ({ currentStatus }: Pick<ListedOrder, 'currentStatus'>) =>
  cancellable.includes(currentStatus ?? '');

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
