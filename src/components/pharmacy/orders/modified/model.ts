/*
 * Compares the lines of an order with the items on its bills and tells which were removed, added
 * or changed. Each shipment's invoices are parsed by itemsOf, and the results are both joined into
 * one list and kept apart, to see whether every shipment has been billed. Price changes and
 * additions are reported from the first bill on; removals and other quantities only once all
 * shipments have one.
 */
import { readJson, type Order } from '@/components/shared/orders/medicines/order';

export type OrderedItem = Pick<
  NonNullable<Order['medicineOrderLineItems']>[number],
  'medicineSKU' | 'medicineName' | 'mrp' | 'quantity'
>;
export type BilledItem = {
  itemId: string;
  itemName?: string;
  mrp?: number;
  /** Packs; a part of one where a strip was cut. */
  issuedQty?: number;
  /** Units in a pack. */
  mou?: number;
};

type Invoice = { itemDetails?: string | null };
type Shipment = { medicineOrderInvoice?: readonly Invoice[] | null };
export type ModifiedOrder = {
  orderAutoId?: number | null;
  medicineOrderLineItems?: readonly OrderedItem[] | null;
  medicineOrderShipments?: readonly Shipment[] | null;
};

type Change<Value> = { original: Value; revised: Value };
export type ChangedItem = { sku: string; name: string; price?: Change<number>; quantity?: Change<number> };

/**
 * Amounts are compared after rounding up, so 99.4 and 99.9 both count as 100 and are no change. A
 * missing amount counts as 0.
 */
const wholeOf = (amount?: number | null) => Math.ceil(amount ?? 0);

const itemsOf = ({ medicineOrderInvoice: invoices }: Shipment) =>
  (invoices ?? []).flatMap(({ itemDetails }) => {
    const items = readJson<BilledItem[]>(itemDetails);
    // Details that are no list give no items, and a shipment left without items counts as not
    // billed yet.
    return Array.isArray(items) ? items : [];
  });

function nameOf({ itemName = '', mou = 1 }: BilledItem) {
  // Only packs of more than one unit get a number: 15 with 'A TABLET' gives 'A TABLET (15 tabs)',
  // and 10 with 'B' gives 'B (10)'.
  if (mou <= 1) return itemName;
  return `${itemName} (${mou}${itemName.includes('TABLET') ? ' tabs' : ''})`;
}

/** What the bills of an order, one for each of its shipments, changed of it; nothing before there is one. */
export function changesOf({ medicineOrderLineItems, medicineOrderShipments }: ModifiedOrder) {
  const ordered = medicineOrderLineItems ?? [];
  const bills = (medicineOrderShipments ?? []).map(itemsOf);
  const billed = bills.flat();
  // A Set keeps the order of first appearance, so changed and added products follow the bills.
  const skus = [...new Set(billed.map(({ itemId }) => itemId))];
  // What is not on a bill yet may still come.
  const isComplete = bills.length > 0 && bills.every((items) => items.length > 0);

  const changed = skus.flatMap((sku): ChangedItem[] => {
    const line = ordered.find(({ medicineSKU }) => medicineSKU === sku);
    // A billed product without a line in the order is an addition and is reported below, not as a
    // change.
    if (!line) return [];
    // The packs of one product may stand on several bills.
    const parts = billed.filter(({ itemId }) => itemId === sku);
    // Any other rounded price matches, a lower one too; the first such entry supplies the revised
    // price.
    const dearer = parts.find(({ mrp }) => wholeOf(mrp) !== wholeOf(line.mrp));
    // The sum is rounded, not its parts: two halves make 1 pack, where rounding each would make 2.
    const issued = wholeOf(parts.reduce((sum, { issuedQty }) => sum + (issuedQty ?? 0), 0));
    const isCounted = isComplete && issued !== line.quantity;
    if (!dearer && !isCounted) return [];
    return [
      {
        sku,
        name: nameOf(parts[0]!),
        price: dearer && { original: line.mrp ?? 0, revised: dearer.mrp ?? 0 },
        quantity: isCounted ? { original: line.quantity ?? 0, revised: issued } : undefined,
      },
    ];
  });

  return {
    removed: isComplete ? ordered.filter(({ medicineSKU }) => !skus.includes(medicineSKU ?? '')) : [],
    added: skus
      .filter((sku) => !ordered.some(({ medicineSKU }) => medicineSKU === sku))
      .map((sku) => billed.find(({ itemId }) => itemId === sku)!),
    changed,
  };
}
