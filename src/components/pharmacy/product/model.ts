import type { CatalogueProduct, ProductDetails, SearchProduct } from '@/common/pharmacyTypes';
import { exactRupees } from '@/helpers/money';
import { calculateCashbackForItem } from '@/helpers/payments/healthCredits';
import { productOfCatalogue, type Product } from '../productCards/model';

export type ProductPageParams = {
  sku?: string;
  /** The key in the product's web address, for callers that do not know the SKU. */
  urlKey?: string | null;
  /** One of `ProductPageViewedSource`. */
  movedFrom?: string;
  sectionName?: string;
  productPageViewedEventProps?: { CategoryName?: string; SectionName?: string; [more: string]: unknown };
  dealId?: string;
  /** The product as the former list knew it, shown until the page has loaded it. */
  data?: CatalogueProduct | SearchProduct;
};

/** Either can lack any field. */
const isOfCatalogue = (listed: CatalogueProduct | SearchProduct): listed is CatalogueProduct =>
  ['id', 'type_id', 'is_in_stock', 'MaxOrderQty'].some((field) => field in listed);

/** What a list knows of a product, as its own page reads it. */
export function detailsOfListed(listed: CatalogueProduct | SearchProduct): ProductDetails {
  if (isOfCatalogue(listed)) return { ...listed, image: listed.image ? [listed.image] : [] };
  const { category, subCategory, maxOrderQty = 0, status, thumbnail, ...product } = listed;
  return {
    ...product,
    type_id: category,
    subcategory: subCategory,
    MaxOrderQty: maxOrderQty,
    thumbnail,
    image: thumbnail ? [thumbnail] : [],
    is_in_stock: status === 'in-stock' ? 1 : 0,
    sell_online: status === 'banned' ? 0 : 1,
  };
}

/** As the cart and its events take it. */
export const productOf = ({ id = 0, image, ...details }: ProductDetails): Product =>
  productOfCatalogue({ ...details, id, image: image?.[0] ?? '' });

export const isPharma = (details?: ProductDetails) => details?.type_id?.toLowerCase() === 'pharma';
export const isBanned = (details?: ProductDetails) => details?.banned === 'Yes';
export const isSoldOnline = (details?: ProductDetails) => Number(details?.sell_online) === 1;

/** What is asked for the product, and what of it members get back in health credits. */
export function pricesOf({ special_price, type_id, subcategory, sku, ...details }: ProductDetails) {
  const { price = 0 } = details;
  const specialPrice = Number(special_price) || undefined;
  const asked = specialPrice ?? price;
  const cashback = calculateCashbackForItem(asked, type_id, subcategory, sku);
  return { price, specialPrice, asked, cashback };
}

/** Everyday products are priced in half rupees. */
export function getRoundedOffPrice(amount: number, type?: string | null) {
  const isEveryday = ['FMCG', 'PL'].includes(type?.toUpperCase() ?? '');
  return (isEveryday ? Math.round(amount * 2) / 2 : amount).toFixed(2);
}

/** How much a pack holds: a number, or one pack's times the number of packs. */
function sizeOf(packSize: string) {
  const pieces = packSize.split('x').map((piece) => (piece.trim() ? Number(piece) : NaN));
  return pieces.length > 2 ? NaN : pieces.reduce((product, piece) => product * piece, 1);
}

const measures = ['litre', 'kg', 'ml', 'gm'];

/** Empty if the pack does not tell how much it holds. */
export function getPricePerUnitText(unit?: string | string[] | null, packSize?: string | null, price = 0) {
  const perUnit = price / sizeOf(packSize ?? '');
  if (!perUnit || !Number.isFinite(perUnit)) return '';
  if (!unit) return `(${exactRupees(perUnit)} per unit)`;
  const [measure = ''] = [unit].flat();
  return measures.includes(measure.toLowerCase()) ? `(${exactRupees(perUnit)} / 1 ${unit})` : '';
}

const partsOf = (text: string) => text.split('+').map((part) => part.trim());

/** What a medicine consists of. */
export function compositionOf({ id, PharmaOverview }: ProductDetails) {
  const { Composition, generic, Strength, Unit } = PharmaOverview?.[0] ?? {};
  if (Composition) return Composition;
  if (!id || !generic || !Strength || !Unit) return '';
  const [strengths, units] = [partsOf(Strength), partsOf(Unit)];
  return partsOf(generic)
    .map((substance, at) => `${substance}-${strengths[at] ?? ''}${units[at] ?? ''}`)
    .join(' + ');
}
