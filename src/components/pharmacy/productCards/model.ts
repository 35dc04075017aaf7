import type { CatalogueProduct, SearchProduct } from '@/common/pharmacyTypes';
import { getDiscountPercentage, rupees, closePercentOff } from '@/helpers/money';
import {
  formatSearchProductToCartItem,
  formatToCartItem,
  getMaxQtyForMedicineItem,
  isProductInStock,
  type PharmacyItem,
} from '@/helpers/pharmacy/items';

/** A product as every card and every cart control takes it, wherever it was found. */
export type Product = {
  sku: string;
  name: string;
  price: number;
  /** Absent when it sells at its list price. */
  specialPrice?: number;
  picture?: string | null;
  productType?: string | null;
  subCategory?: string | null;
  needsPrescription: boolean;
  isInStock: boolean;
  /** False for products that are shown, but cannot be ordered here. */
  isSold: boolean;
  /** The largest quantity in one order. */
  maxOrderQty: number;
  /** The quantity for a month; 0 for what is not taken regularly. */
  suggestedQty: number;
  /** What one unit is called, such as a strip. */
  packForm: string;
  urlKey?: string | null;
  isExpress: boolean;
  /** The catalogue pushes it, with or without a ribbon that says why. */
  isPromoted: boolean;
  ribbon?: string;
  /** The product in the form that the pharmacy's events take. */
  item: PharmacyItem;
  /** The back end's own record, which the product page shows until its own answer comes. */
  record: CatalogueProduct | SearchProduct;
};

const ribbons: Record<string, string | undefined> = { 1: "Velora's Choice", 2: 'Recommended' };

const shared = (
  item: PharmacyItem,
  { suggested_qty: suggested, pack_form: packForm }: CatalogueProduct | SearchProduct,
) => ({
  sku: item.id,
  name: item.name,
  price: item.price,
  specialPrice: item.specialPrice,
  picture: item.thumbnail,
  productType: item.productType,
  needsPrescription: item.prescriptionRequired,
  maxOrderQty: getMaxQtyForMedicineItem(item.maxOrderQty),
  suggestedQty: Number(suggested) || 0,
  packForm: packForm ?? '',
  urlKey: item.url_key,
  item,
});

export function productOfCatalogue(record: CatalogueProduct): Product {
  const item = formatToCartItem(record);
  return {
    ...shared(item, record),
    subCategory: item.subcategory,
    isInStock: isProductInStock(record),
    isSold: Boolean(Number(record.sell_online)),
    isExpress: record.is_express === 'Yes',
    isPromoted: Boolean(Number(record.merchandising)),
    ribbon: ribbons[String(record.merchandising)],
    record,
  };
}

export function productOfSearch(record: SearchProduct): Product {
  const item = formatSearchProductToCartItem(record);
  return {
    ...shared(item, record),
    subCategory: item.subCategory,
    isInStock: record.status !== 'out-of-stock',
    isSold: !item.unavailableOnline,
    isExpress: false,
    isPromoted: false,
    record,
  };
}

/** What a card says of the price. */
export function priceTexts({ price, specialPrice }: Pick<Product, 'price' | 'specialPrice'>) {
  const discount = getDiscountPercentage(price, specialPrice);
  if (!specialPrice || !discount) return { price: `MRP ${rupees(price)}` };
  // No-break spaces keep "MRP" and its amount on one line.
  const listPrice = `MRP\u00a0${rupees(price)}`;
  return { price: rupees(specialPrice), listPrice, discount: closePercentOff(discount) };
}

/** The discount in the form that events take. */
export const discountText = ({ price, specialPrice }: Pick<Product, 'price' | 'specialPrice'>) =>
  `${getDiscountPercentage(price, specialPrice)}%`;

/** The percentages that members get back, by type of product. */
export function cashbackIn(plan: { response?: unknown } | null | undefined) {
  const { meta } = (plan?.response ?? {}) as { meta?: { cashback?: Record<string, unknown> | null } };
  return meta?.cashback ?? undefined;
}

/** What the button of a product offers that is not in the cart. */
type Offer = 'add' | 'notify' | 'notSold';

export function offerOf({ isSold, isInStock }: Pick<Product, 'isSold' | 'isInStock'>): Offer {
  if (!isSold) return 'notSold';
  return isInStock ? 'add' : 'notify';
}
