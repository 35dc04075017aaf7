/*
 * Places medicine orders, asks for payment offers and lists earlier purchases.
 * `callSaveMedicineOrderV4` and `paymentOrderOf` work together through device storage: the first
 * writes the payment order's id under the transaction, the second reads it back. The order must
 * therefore have been placed on this device, with an answer that carried both ids.
 */
import type { CatalogueProduct } from '@/common/pharmacyTypes';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_OFFERS_LIST, GET_PREVIOUS_ORDERS_SKUS_V2 } from '@/graphql/documents/pharmacy/discovery';
import { SAVE_MEDICINE_ORDER_V4 } from '@/graphql/documents/pharmacy/placement';
import type { VariablesOf } from '@/graphql/graphql';
import { storage } from '@/platform/storage';

/**
 * Writer and reader share this key, 42 giving "42-paymentOrderId". Another format would leave the
 * entries already on devices out of reach.
 */
const keyOf = (transactionId: number) => `${transactionId}-paymentOrderId`;

/** Turns the cart into orders. The device keeps under which payment order they are, since they do not tell it later. */
export async function callSaveMedicineOrderV4(
  client: VeloraClient,
  medicineOrderInput: VariablesOf<typeof SAVE_MEDICINE_ORDER_V4>['medicineOrderInput'],
  headers?: Record<string, string>,
) {
  // A failed mutation rejects here, before anything is stored.
  const { data } = await client.mutate({
    mutation: SAVE_MEDICINE_ORDER_V4,
    variables: { medicineOrderInput },
    context: { headers },
  });
  // An answer without data leaves both names undefined, so nothing is stored and the answer still
  // goes back to the caller.
  const { transactionId, paymentAttrs } = data.saveMedicineOrderV4?.data ?? {};
  // Waiting lets a `paymentOrderOf` that follows find the entry. A failed write is ignored because
  // the order has already been answered by then, and a rejection would look like a failed order.
  if (transactionId && paymentAttrs?.paymentOrderId)
    await storage.set(keyOf(transactionId), paymentAttrs.paymentOrderId).catch(() => {});
  return data.saveMedicineOrderV4;
}

/** The payment order of medicines that were ordered on this device. */
export const paymentOrderOf = (transactionId: number) => storage.get(keyOf(transactionId));

/** The payment offers for one payment. */
export const getOffersList = (
  client: VeloraClient,
  order: { paymentId: string; amount: string },
  businessLine: string,
  paymentMethodInfo: VariablesOf<typeof GET_OFFERS_LIST>['listOffersInput']['payment_method_info'],
) =>
  client.query({
    query: GET_OFFERS_LIST,
    variables: {
      listOffersInput: {
        order: { order_id: order.paymentId, amount: order.amount },
        payment_method_info: paymentMethodInfo,
      },
      is_juspay_pharma: businessLine === 'pharma',
    },
  });

/** What the signed-in user ordered before, as the catalogue would describe it. */
export async function getBuyAgainProducts(client: VeloraClient): Promise<CatalogueProduct[]> {
  const { data } = await client.query({ query: GET_PREVIOUS_ORDERS_SKUS_V2 });
  // A missing list gives an empty one. Missing ids, prices and quantities become 0 and missing
  // texts such as `sku` become empty, while fields without a fallback keep their null. The stock
  // and online flags turn from booleans into 1 or 0, a missing flag counting as 0.
  return (data.getPreviousOrdersSkusV2?.PreviousOrderSkusV2 ?? []).map((product) => ({
    id: product.id ?? 0,
    sku: product.sku ?? '',
    name: product.name,
    description: product.description,
    price: product.price ?? 0,
    special_price: product.specialPrice,
    mou: product.mou,
    pack_form: product.packForm,
    pack_size: product.packSize,
    image: product.image ?? '',
    small_image: product.smallImage,
    thumbnail: product.thumbnail,
    type_id: product.typeID,
    subcategory: product.subcategory,
    url_key: product.urlKey,
    status: product.status,
    is_in_stock: product.isInStock ? 1 : 0,
    is_prescription_required: product.isPrescriptionRequired,
    is_express: product.isExpress,
    is_in_contract: product.isInContract,
    dc_availability: product.dcAvailability,
    sell_online: product.sellOnline ? 1 : 0,
    MaxOrderQty: product.maxOrderQty ?? 0,
  }));
}
