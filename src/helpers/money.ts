type Amount = number | string | null | undefined;

/** An amount rounded to whole paisa. */
export const twoDecimals = (amount: number) => Number(amount.toFixed(2));

const plainPrice = (price: number) => (Number.isInteger(price) ? String(price) : price.toFixed(2));

/** "17,340" or "1,73,400". */
const withCommas = (digits: string) => digits.replace(/\B(?=(\d\d)*\d{3}(?!\d))/g, ',');

/** An amount without a sign: "1,499" or "499.50"; empty for an unknown price. */
export const formatPrice = (price: Amount) =>
  price == null || price === '' ? '' : withCommas(plainPrice(twoDecimals(Number(price))));

/** How pages write an amount: "₹1,499" or "₹499.50". */
export const rupees = (amount: Amount) => `₹${formatPrice(amount ?? 0)}`;

/** Always with its paisa, for the columns of a bill: "₹1,499.00". */
export const exactRupees = (amount: Amount) => `₹${withCommas(Number(amount ?? 0).toFixed(2))}`;

/** As analytics have it, without commas: "₹1499". */
export const reportedRupees = (amount: number) => `₹${plainPrice(twoDecimals(amount))}`;

/** How pages write health credits: "420 HCs" or "12.50 HCs". */
export const healthCredits = (amount: Amount) =>
  `${formatPrice(amount ?? 0)} ${Number(amount) === 1 ? 'HC' : 'HCs'}`;

/** An amount, or `otherwise` for an unknown one, which must not read as free. */
export const rupeesIfKnown = (amount: Amount, otherwise = '') => `₹${formatPrice(amount) || otherwise}`;

/** In percent, with at most one decimal; 0 where there is nothing to compare with. */
export const percentageOf = (part: number, whole: number) =>
  whole ? Number(((part / whole) * 100).toFixed(1)) : 0;

/** How much less than its list price something costs, in percent; 0 without a price of its own. */
export function getDiscountPercentage(mrp: Amount, specialPrice?: Amount) {
  const [full, special] = [Number(mrp), Number(specialPrice)];
  return special ? percentageOf(full - special, full) : 0;
}

/** How pages write a discount: "12% off" or "12.5% off". */
export const percentOff = (percentage: number | string) => `${Number(percentage)}% off`;
