/*
 * Describes a shipment as rows of text, either from the lines that were ordered or from the
 * comparison of ordered and billed quantities. The second way needs both a billed order and at
 * least one billed item; otherwise the order is shown as it was placed, without any look.
 */
import { billedItemsOf, isOrderBilled, type Order } from '@/components/shared/orders/medicines/order';
import { billedRupees } from '@/helpers/money';
import { billedMrpOf, checkIfLineItemChange } from './items';

export type ShipmentItem = {
  name?: string | null;
  quantity: string;
  /** The quantity that was packed, where it differs from the ordered one. */
  billed?: string;
  value: string;
  look?: 'added' | 'removed' | 'changed';
};

type Shipment = { count?: string; hasChanges: boolean; items: ShipmentItem[] };

type BilledItem = NonNullable<Order['billedItems']>[number];

/**
 * Returns a list so that flatMap can drop an item that was neither ordered nor packed. The order
 * of the checks matters: the last two rely on both quantities being above 0. Ordered 3 and billed
 * 1 at 10 each gives quantity 3, billed 1 and the value of the one packed.
 */
function compare(item: BilledItem): ShipmentItem[] {
  const { itemName: name, orderedQty, billedQty } = item;
  const [ordered, billed] = [orderedQty ?? 0, billedQty ?? 0];
  const value = billedRupees(billedMrpOf(item));
  if (ordered <= 0 && billed <= 0) return [];
  if (ordered <= 0) return [{ name, quantity: '-', billed: `${billed}`, value, look: 'added' }];
  if (billed <= 0) return [{ name, quantity: `${ordered}`, billed: '-', value: '-', look: 'removed' }];
  if (billed === ordered) return [{ name, quantity: `${ordered}`, value }];
  return [{ name, quantity: `${ordered}`, billed: `${billed}`, value, look: 'changed' }];
}

/**
 * The part about which shipment needs both numbers; without either, only the count is told.
 */
function countText(count: number, { meta }: Order) {
  const which =
    meta?.shipmentNo && meta.totalShipments ? ` ${meta.shipmentNo} of ${meta.totalShipments}` : '';
  return `(Total ${count} item(s) in this shipment${which})`;
}

/** What was ordered or, once the pharmacy has packed it, what comes. */
export function shipmentOf(order: Order): Shipment {
  const { billedItems, medicineOrderLineItems } = order;
  if (!isOrderBilled(order) || !billedItems?.length) {
    const lines = medicineOrderLineItems;
    return {
      count: lines ? countText(lines.length, order) : undefined,
      hasChanges: false,
      items: (lines ?? []).map(({ medicineName, quantity, mrp }) => ({
        name: medicineName,
        quantity: `${quantity ?? 0}`,
        value: billedRupees(mrp),
      })),
    };
  }
  return {
    count: countText(billedItemsOf(order).length, order),
    hasChanges: checkIfLineItemChange(order),
    items: billedItems.flatMap(compare),
  };
}
