/*
 * Makes the title and the date text for orders of medicines, preferring the names on the first
 * bill to those of the line items.
 */
import { readJson, type ListedOrder } from '@/components/shared/orders/medicines/order';
import { dateFormatterDDMM, type Instant } from '@/helpers/dates';
import { countOf } from '@/helpers/text';

type Titled = Partial<Pick<ListedOrder, 'medicineOrderShipments'>> & {
  medicineOrderLineItems?: readonly { medicineName: string | null }[] | null;
};

const billedNames = (order: Titled) =>
  readJson<{ itemName?: string }[]>(
    order.medicineOrderShipments?.[0]?.medicineOrderInvoice?.[0]?.itemDetails,
  )?.map(({ itemName }) => itemName);

/** The first of the items and how many there are besides, as other lists name an order. */
export function getOrderTitle(order: Titled) {
  // The line items are used only when the bill yields null or undefined; a bill with an empty list
  // gives "Medicines".
  const names =
    billedNames(order) ?? (order.medicineOrderLineItems ?? []).map(({ medicineName }) => medicineName);
  if (!names.length) return 'Medicines';
  // Three names leave 2, which gives "A + 2 items ", with a space at the end.
  const more = names.length - 1;
  return `${names[0] ?? ''}${more ? ` + ${countOf(more, 'item')} ` : ''}`;
}

/** "5 Mar 24, 02:20 PM". */
export const getFormattedTime = (date: Instant) => dateFormatterDDMM(date, 'D MMM YY, hh:mm A');
