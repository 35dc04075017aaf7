import type { CatalogueProduct, SearchProduct } from '@/common/pharmacyTypes';
import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import { PHARMA_RE_ORDER } from '@/graphql/documents/pharmacy/delivery';

/** A product on its way into the cart. */
export type PharmacyItem = {
  /** The product's SKU. */
  id: string;
  name: string;
  price: number;
  /** Absent when the product sells at its list price. */
  specialPrice?: number;
  /** Units in a pack. */
  mou?: string | null;
  quantity: number;
  prescriptionRequired: boolean;
  /** "1" for medicines, "2" for the house's own brand, else "0". */
  isMedicine: string;
  thumbnail?: string | null;
  maxOrderQty?: number;
  productType?: string | null;
  isInStock: boolean;
  unavailableOnline: boolean;
  url_key?: string | null;
  subcategory?: string | null;
  subCategory?: string | null;
};

/** Some answers say 1, some "1" and some true. */
const isSet = (flag: unknown) => Number(flag) === 1;

/** The mark of a product's kind in the cart: see `isMedicine` of `PharmacyItem`. */
export const getIsMedicine = (type?: string | null) => ({ pharma: '1', pl: '2' })[type ?? ''] ?? '0';

export const formatToCartItem = (product: CatalogueProduct): PharmacyItem => ({
  id: product.sku ?? '',
  name: product.name ?? '',
  price: product.price ?? 0,
  specialPrice: Number(product.special_price) || undefined,
  mou: product.mou,
  quantity: 1,
  prescriptionRequired: isSet(product.is_prescription_required),
  isMedicine: getIsMedicine(product.type_id?.toLowerCase()),
  thumbnail: product.thumbnail || product.image,
  maxOrderQty: product.MaxOrderQty,
  productType: product.type_id,
  isInStock: isSet(product.is_in_stock),
  unavailableOnline: Number(product.sell_online ?? 1) === 0,
  url_key: product.url_key,
  subcategory: product.subcategory,
});

export const formatSearchProductToCartItem = (product: SearchProduct): PharmacyItem => ({
  id: product.sku ?? '',
  name: product.name ?? '',
  price: product.price ?? 0,
  specialPrice: Number(product.special_price) || undefined,
  quantity: 1,
  prescriptionRequired: isSet(product.is_prescription_required),
  isMedicine: getIsMedicine(product.category?.toLowerCase()),
  thumbnail: product.thumbnail,
  maxOrderQty: product.maxOrderQty,
  productType: product.category ?? '',
  isInStock: product.status === 'in-stock',
  unavailableOnline: product.status === 'banned',
  url_key: product.url_key,
  subCategory: product.subCategory,
});

const saysNo = (text?: string | null) => text?.toLowerCase() === 'no';

/** Out of stock means that neither the warehouse has the product nor a supplier is under contract for it. */
export const isProductInStock = (product: Pick<CatalogueProduct, 'dc_availability' | 'is_in_contract'>) =>
  !(saysNo(product.dc_availability) && saysNo(product.is_in_contract));

export const getMaxQtyForMedicineItem = (limit?: number | string | null) =>
  limit ? Number(limit) : AppConfig.Configuration.CART_ITEM_MAX_QUANTITY;

/** False when the request could not even be started. */
export function reOrderMedicines(client: VeloraClient, transactionId: number) {
  try {
    return client.mutate({ mutation: PHARMA_RE_ORDER, variables: { transactionId } });
  } catch {
    return false;
  }
}
