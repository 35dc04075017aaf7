import type { OrderKey } from '@/components/shared/orders/medicines/askForOrder';
import type { ShownOrder } from '@/components/shared/orders/medicines/model';
import type { Order } from '@/components/shared/orders/medicines/order';
import { isOrder } from '@/helpers/orderStatus';

export type OrderDetailsParams = {
  orderAutoId?: number | string | null;
  /** The bill of a purchase in a store; the order is found by it alone. */
  billNumber?: string | null;
  /** Whose order it is, where that is known. */
  patientId?: string;
  email?: string;
  goToHomeOnBack?: boolean;
  isTrackOrderBtn?: boolean;
  shouldRefetchOrderReturnsData?: boolean;
  /** Gets the order as the page has last shown it, once the user leaves. */
  onGoBack?: (order: ShownOrder) => void;
};

/** Identifies the order to load; undefined for a page that was opened without one. */
export function keyOf({ orderAutoId, billNumber }: OrderDetailsParams): OrderKey | undefined {
  if (billNumber) return { billNumber };
  return Number(orderAutoId) ? { orderAutoId: Number(orderAutoId) } : undefined;
}

/** The user fetches the order, and the store is getting it ready. */
export const awaitsPickup = ({ deliveryType, currentStatus }: Order) =>
  deliveryType === 'STORE_PICKUP' && isOrder('forPickup', currentStatus);

export const deliveredAt = (order: Order) =>
  order.medicineOrdersStatus?.findLast(({ orderStatus }) => orderStatus === 'DELIVERED')?.statusDate;

/** The tab of this name is long gone; events still tell where an order was repeated. */
export const sourceOf = (order?: Order) => (order?.billNumber ? 'Order Summary' : 'Track Order');
