import type { ProductDetails } from '@/common/pharmacyTypes';
import { isBanned, isPharma, isSoldOnline } from '../model';

export type MainAction = {
  label: 'ADD TO CART' | 'View Similar' | 'View Substitutes' | 'NOTIFY WHEN IN STOCK';
  does: 'add' | 'showOthers' | 'notify';
};

/** The products that are offered in place of this one. */
type Others = { similar: readonly unknown[]; substitutes: readonly unknown[] };

/** What the user can do about the product; a medicine that is out of stock has a bar of its own. */
export function mainActionOf(
  details: ProductDetails,
  isInStock: boolean | undefined,
  { similar, substitutes }: Others,
): MainAction | undefined {
  if (isInStock === undefined || !isSoldOnline(details) || isBanned(details)) return undefined;
  if (isInStock) return { label: 'ADD TO CART', does: 'add' };
  if (details.type_id === 'Pharma') return undefined;
  const does = similar.length || substitutes.length ? 'showOthers' : 'notify';
  if (similar.length && !isPharma(details)) return { label: 'View Similar', does };
  if (substitutes.length && isPharma(details)) return { label: 'View Substitutes', does };
  return { label: 'NOTIFY WHEN IN STOCK', does };
}
