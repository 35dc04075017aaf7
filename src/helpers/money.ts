import { ifKnown } from './text';

type Amount = number | string | null | undefined;

/** An amount rounded to whole paisa. */
export const twoDecimals = (amount: number) => Number(amount.toFixed(2));

/** An amount without a sign: "499" or "499.50"; empty for an unknown price. */
export function formatPrice(price: Amount) {
  if (price == null || price === '') return '';
  // Sums are off by a hair: that makes no paisa.
  const known = Number(Number(price).toFixed(6));
  return Number.isInteger(known) ? String(known) : known.toFixed(2);
}

/** How pages write an amount: "₹499" or "₹499.50". */
export const rupees = (amount: Amount) => `₹${formatPrice(amount ?? 0)}`;

/** As the number stands: "₹499" or "₹499.5". */
export const plainRupees = (amount: Amount) => `₹${twoDecimals(Number(amount ?? 0))}`;

/** With a blank, as the pages about payments write it: "₹ 499". */
export const spacedRupees = (amount: Amount) => `₹ ${formatPrice(amount ?? 0)}`;

/** Always with its paisa, as bills write it: "₹499.00". */
export const exactRupees = (amount: Amount) => `₹${Number(amount ?? 0).toFixed(2)}`;

/** As the pages of an order write what changes or comes back: "₹ 499.00". */
export const spacedExactRupees = (amount: Amount) => `₹ ${Number(amount ?? 0).toFixed(2)}`;

/** As the bill of medicines writes it: "Rs. 499.00". */
export const billedRupees = (amount: Amount) => `Rs. ${Number(amount ?? 0).toFixed(2)}`;

/** How pages write health credits: "12 HCs" or "12.50 HCs". */
export const healthCredits = (amount: Amount) => `${formatPrice(amount ?? 0)} HCs`;

/** Always with two decimals, as bills write them: "12.00 HCs". */
export const exactHealthCredits = (amount: Amount) => `${Number(amount ?? 0).toFixed(2)} HCs`;

/** An amount, or `otherwise` for an unknown one, which must not read as free; without that, nothing. */
export const rupeesIfKnown = (amount: Amount, otherwise = '') =>
  ifKnown`₹${formatPrice(amount) || otherwise}`;

/** In percent, with at most one decimal; 0 where there is nothing to compare with. */
export const percentageOf = (part: number, whole: number) =>
  whole ? Number(((part / whole) * 100).toFixed(1)) : 0;

/** How much less than its list price something costs, in percent; 0 without a price of its own. */
export function getDiscountPercentage(mrp: Amount, specialPrice?: Amount) {
  const [full, special] = [Number(mrp), Number(specialPrice)];
  return special ? percentageOf(full - special, full) : 0;
}

/** How pages write a discount: "12% off" or "12.5% off". */
export const percentOff = (percentage: number | string) => `${percentage}% off`;

/** Closed up, as the pages on which medicines are chosen write it: "12.5%off". */
export const closePercentOff = (percentage: number | string) => `${percentage}%off`;
