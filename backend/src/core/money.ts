/** To the paisa. */
export const round = (amount: number) => Math.round(amount * 100) / 100;

export const sumOf = <One>(list: readonly One[], amount: (one: One) => number) =>
  round(list.reduce((total, one) => total + amount(one), 0));

/** "₹499" or "₹499.50". */
export const rupees = (amount: number) => `₹${Number.isInteger(amount) ? amount : amount.toFixed(2)}`;

/** Always with its paisa, as bills write it: "₹499.00". */
export const exactRupees = (amount: number) => `₹${amount.toFixed(2)}`;
