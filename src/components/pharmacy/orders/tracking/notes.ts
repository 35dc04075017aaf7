import type { Order } from '@/components/shared/orders/medicines/order';
import { isOrder } from '@/helpers/orderStatus';
import type { Step } from '../timeline/model';

/** Asks the user to look at the items, once there are some and while they can still be changed. */
export function itemsNoteOf(order: Order) {
  const { orderType, currentStatus, orderTat } = order;
  const items = orderType === 'CART_ORDER' ? order.medicineOrderShipments : order.medicineOrderLineItems;
  if (!isOrder('changeable', currentStatus) || !orderTat || !items?.length) return undefined;
  return orderType === 'UPLOAD_PRESCRIPTION'
    ? 'Items added to the order by our pharmacist as per your instructions.'
    : 'Please check your items in order summary to ensure they are correct.';
}

/** What the user wanted when they uploaded the prescription. */
export function optionNoteOf({ customerComment }: Order, { orderStatus }: Step) {
  const option = customerComment?.split(',')[0]?.trim();
  return orderStatus === 'PRESCRIPTION_UPLOADED' && Boolean(option) && { msg: `Option selected: ${option}` };
}
