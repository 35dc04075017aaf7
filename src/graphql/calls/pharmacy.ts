import type { CatalogueProduct } from '@/common/pharmacyTypes';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_OFFERS_LIST, GET_PREVIOUS_ORDERS_SKUS_V2 } from '@/graphql/documents/pharmacy/discovery';
import type { VariablesOf } from '@/graphql/graphql';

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
