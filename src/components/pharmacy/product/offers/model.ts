/*
 * Works out the total, the price texts and the button's words for products bought together,
 * without any state.
 */
import { closePercentOff, getDiscountPercentage, rupees } from '@/helpers/money';
import { countOf } from '@/helpers/text';
import type { BundleItem } from '../related/useBoughtTogether';

/**
 * An empty list gives 0.
 */
export const totalOf = (items: readonly BundleItem[]) =>
  items.reduce((sum, { price, specialPrice }) => sum + (specialPrice ?? price), 0);

/** A discount of less than half a percent is not shown. */
export function bundlePrices({ price, specialPrice }: BundleItem) {
  const discount = Math.round(getDiscountPercentage(price, specialPrice));
  // The first test also tells TypeScript that specialPrice is a number below.
  if (!specialPrice || discount <= 0) return { price: rupees(price) };
  return {
    price: rupees(specialPrice),
    listPrice: rupees(price),
    discount: closePercentOff(discount),
  };
}

export function addText(count: number, isAdded: boolean) {
  // Comes first, so the count no longer matters once the items are added.
  if (isAdded) return 'ADDED TO CART';
  if (!count) return 'ADD ITEMS TO CART';
  return `ADD ${countOf(count, 'ITEM', 'ITEMS')} TO CART`;
}
