import type { CartChange, CartData } from './serverCalls';

type Cart = Pick<CartData, 'medicineOrderCartLineItems' | 'prescriptionDetails'>;

/**
 * Whether the back end's cart holds what a change has asked for, whose answer was lost. Of other changes than to
 * items and prescriptions nobody can tell.
 */
export function holdsChange(cart: Cart, change: CartChange['cartInputDataV2']) {
  const { medicineOrderCartLineItems: lines, prescriptionDetails: prescriptions } = change;
  if (!lines?.length && !prescriptions?.length) return false;
  const quantityOf = (sku: string) =>
    cart.medicineOrderCartLineItems?.find((item) => item?.sku === sku)?.quantity ?? 0;
  const hasFile = (id: unknown) => cart.prescriptionDetails?.some((one) => one?.lumyxFileId === id) ?? false;
  return (
    (lines ?? []).every((line) => !line || quantityOf(line.medicineSKU ?? '') === (line.quantity ?? 0)) &&
    // A prescription without an address is one that the change takes out.
    (prescriptions ?? []).every((one) => !one || hasFile(one.lumyxFileId) === Boolean(one.fileUrl))
  );
}
