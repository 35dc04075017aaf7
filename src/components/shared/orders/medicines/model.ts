import { dateFormatterDDMM } from '@/helpers/dates';
import { isOrder, isTerminalStatus } from '@/helpers/orderStatus';
import { ifKnown } from '@/helpers/text';
import { hasArrived, type ListedOrder, type OrderList } from './order';

/** What the list shows of an order. The page of an order hands back a newer record of the same kind. */
export type ShownOrder = Pick<
  ListedOrder,
  | 'id'
  | 'createdDate'
  | 'orderAutoId'
  | 'billNumber'
  | 'currentStatus'
  | 'orderTat'
  | 'transactionId'
  | 'meta'
  | 'medicineOrdersStatus'
> & {
  medicineOrderLineItems: readonly Pictured[] | null;
  billedItems: readonly (Pictured & { billedQty: number | null })[] | null;
};
type Pictured = { thumbnail: string | null };

/** Leaves out orders that have been begun but not placed. */
export const formatOrders = (data: OrderList) =>
  (data.getMedicineOrdersOMSList?.medicineOrdersList ?? []).filter(
    ({ medicineOrdersStatus: entries }) => entries?.length !== 1 || entries[0]?.hideStatus === true,
  );

type Paid = Pick<ShownOrder, 'transactionId' | 'currentStatus' | 'meta'>;

function byShipment({ meta: one }: Paid, { meta: other }: Paid) {
  return one?.shipmentNo && other?.shipmentNo ? one.shipmentNo - other.shipmentNo : 0;
}

/** What was paid together stands together. An order without a payment shows only if a store has sold it. */
export function groupsOf<Order extends Paid>(orders: readonly Order[]): Order[][] {
  const groups = new Map<number | Order, Order[]>();
  for (const order of orders) {
    const { transactionId, currentStatus } = order;
    if (!transactionId && currentStatus !== 'PURCHASED_IN_STORE') continue;
    const key = transactionId || order;
    groups.set(key, [...(groups.get(key) ?? []), order]);
  }
  return [...groups.values()].map((group) => group.toSorted(byShipment));
}

const isOneOfSeveral = ({ meta }: ShownOrder) => (meta?.totalShipments ?? 0) > 1;

/** The day on which several shipments were ordered, above the first of them. */
export const createdText = (order: ShownOrder) =>
  isOneOfSeveral(order) && order.meta?.shipmentNo === 1
    ? ifKnown`${dateFormatterDDMM(order.createdDate, 'DDMMM YYYY')}`
    : undefined;

export function titleOf(order: ShownOrder): { label?: string; text: string } {
  const { currentStatus, billNumber, orderAutoId, meta } = order;
  const number = ifKnown`#${currentStatus === 'PURCHASED_IN_STORE' ? billNumber : orderAutoId}`;
  return isOneOfSeveral(order)
    ? { text: `Shipment${ifKnown` ${meta?.shipmentNo} of ${meta?.totalShipments}`}${ifKnown` (${number})`}` }
    : { label: 'ORDER NUMBER', text: number };
}

/** Empty once the order has arrived or failed. */
export function expectedDelivery(order: ShownOrder) {
  const { currentStatus, orderTat } = order;
  if (hasArrived(order) || isTerminalStatus(currentStatus)) return undefined;
  return currentStatus !== 'ON_HOLD' && orderTat
    ? ` - ${dateFormatterDDMM(orderTat, 'ddd, DD MMM, hh:mm A')}`
    : ' - will be updated soon.';
}

const MOST_PICTURES = 4;

/** What the bill holds, or before there is one what was ordered: some pictures, and how many items are left. */
export function picturesOf({ billedItems, medicineOrderLineItems }: ShownOrder) {
  const items = billedItems?.length
    ? billedItems.filter(({ billedQty }) => billedQty !== 0)
    : (medicineOrderLineItems ?? []);
  return {
    thumbnails: items.slice(0, MOST_PICTURES).map(({ thumbnail }) => thumbnail ?? ''),
    more: Math.max(0, items.length - MOST_PICTURES),
  };
}

export function moodOf({ currentStatus }: ShownOrder) {
  if (currentStatus === 'DELIVERED') return 'good';
  return isOrder('troubled', currentStatus) ? 'bad' : 'plain';
}
