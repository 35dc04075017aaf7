import type { ProductDetails } from '@/common/pharmacyTypes';
import { isBanned, isPharma, isSoldOnline } from '../model';

export type MainAction = {
  label: 'ADD TO CART' | 'View Similar' | 'View Substitutes' | 'NOTIFY WHEN IN STOCK';
  does: 'add' | 'showSimilar' | 'showSubstitutes' | 'notify';
};

/** The products that are offered in place of this one. */
export type Others = { similar: readonly unknown[]; substitutes: readonly unknown[] };

/** What the user can do about the product; a medicine that is out of stock has a bar of its own. */
export function mainActionOf(
  details: ProductDetails,
  isInStock: boolean | undefined,
  { similar, substitutes }: Others,
): MainAction | undefined {
  if (isInStock === undefined || !isSoldOnline(details) || isBanned(details)) return undefined;
  if (isInStock) return { label: 'ADD TO CART', does: 'add' };
  if (details.type_id === 'Pharma') return undefined;
  if (similar.length && !isPharma(details)) return { label: 'View Similar', does: 'showSimilar' };
  if (substitutes.length && isPharma(details)) return { label: 'View Substitutes', does: 'showSubstitutes' };
  return { label: 'NOTIFY WHEN IN STOCK', does: 'notify' };
}
