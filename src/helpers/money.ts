type Amount = number | string | null | undefined;

/** Rupees and whole paisa. */
export const twoDecimals = (amount: number) => Number(amount.toFixed(2));

/** Without decimals where there are none; nothing for an unknown price. */
export function formatPrice(price: Amount) {
  if (price == null || price === '') return '';
  const known = twoDecimals(Number(price));
  return Number.isInteger(known) ? String(known) : known.toFixed(2);
}

/** How pages write an amount: "₹499" or "₹499.50". */
export const rupees = (amount: Amount) => `₹${formatPrice(amount ?? 0)}`;

/** With a blank, as the pages about payments write it. */
export const spacedRupees = (amount: Amount) => `₹ ${formatPrice(amount ?? 0)}`;

/** Always with its paisa, as bills write it. */
export const exactRupees = (amount: Amount) => `₹${Number(amount ?? 0).toFixed(2)}`;
