import type { OfferBrand } from '@/common/pharmacyTypes';
import { BASE_CDN_URL } from '@/config/AppConfig';

/** Their positions are texts: 10 comes before 2. */
export const brandsInOrder = (brands: readonly OfferBrand[]) =>
  brands.toSorted((one, other) => (one.position ?? '').localeCompare(other.position ?? ''));

/** Reads two whole numbers joined by a dash; anything else stands for every discount. */
export function discountRange(discount: OfferBrand['discount'] = '') {
  const parts = String(discount)
    .split('-')
    .map((part) => Number.parseInt(part, 10));
  const [min = NaN, max = NaN] = parts;
  return parts.length === 2 && min + max >= 0 ? { min, max } : { min: 1, max: 100 };
}

/** The address of a product's picture; a placeholder stands for what is none. */
export const pictureIn = (address: string) =>
  /\.(?:jpe?g|gif|png|webp)(?:\?|$)/.test(address) ? address : `${BASE_CDN_URL}/ic_placeholder_circle.png`;
