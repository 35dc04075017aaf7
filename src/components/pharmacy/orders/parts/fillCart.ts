import type { Order } from '@/components/shared/orders/medicines/order';
import type { VeloraClient } from '@/graphql/client/client';
import { reOrderMedicines } from '@/helpers/pharmacy/items';
import { noResult, settle } from '@/helpers/settle';
import { fetchCartServerCall, type CartAnswer } from '@/store/pharmacyCart/serverCalls';

export type ReOrdered = Pick<
  Order,
  | 'transactionId'
  | 'billNumber'
  | 'orderType'
  | 'patient'
  | 'medicineOrderLineItems'
  | 'lumyxPrescriptionFileId'
  | 'prescriptionImageUrl'
>;

const partsOf = (text: string | null | undefined) => text?.split(',').filter(Boolean) ?? [];

/** Whether a cart holds everything that was ordered, or the prescriptions that it was ordered by. */
export function holdsOrder(cart: CartAnswer, order: ReOrdered) {
  const { medicineOrderCartLineItems: lines, prescriptionDetails: prescriptions } = cart?.data ?? {};
  if (order.orderType === 'UPLOAD_PRESCRIPTION') {
    const ids = partsOf(order.lumyxPrescriptionFileId);
    const files = ids.length ? ids : partsOf(order.prescriptionImageUrl);
    const held = prescriptions?.flatMap((one) => [one?.lumyxFileId, one?.fileUrl]);
    return files.length > 0 && files.every((file) => held?.includes(file));
  }
  // The back end adds free gifts by itself.
  const items = order.medicineOrderLineItems?.filter(({ price }) => price !== 0) ?? [];
  return (
    items.length > 0 && items.every(({ medicineSKU }) => lines?.some((line) => line?.sku === medicineSKU))
  );
}

/**
 * Puts what was ordered back into the cart. Resolves with where it went, to the medicines or the prescriptions; with
 * nothing if the back end does not order it again.
 */
export const fillCart = (client: VeloraClient, patientId: string, order: ReOrdered) =>
  settle({
    async send() {
      const answer = await reOrderMedicines(client, order.transactionId ?? 0);
      if (!answer) return undefined;
      const { success, isCart } = answer.data.pharmaReOrder ?? {};
      if (success == null) throw noResult();
      if (!success) return undefined;
      return isCart ? 'medicines' : 'prescriptions';
    },
    ask: () => fetchCartServerCall({ client, patientId }),
    resultIn({ data }) {
      if (!holdsOrder(data.fetchCartV2, order)) return undefined;
      return order.orderType === 'UPLOAD_PRESCRIPTION' ? 'prescriptions' : 'medicines';
    },
  });
