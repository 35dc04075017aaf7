/** To the paisa. */
export const round = (amount: number) => Math.round(amount * 100) / 100;

export const sumOf = <One>(list: readonly One[], amount: (one: One) => number) =>
  round(list.reduce((total, one) => total + amount(one), 0));

/** Spreads an amount by weights, to the paisa: the parts add up to it, and none passes its even share by more. */
export function spread(amount: number, weights: readonly number[]) {
  const all = weights.reduce((total, weight) => total + weight, 0);
  if (!all) return weights.map(() => 0);
  const paise = Math.round(amount * 100);
  const even = weights.map((weight) => (paise * weight) / all);
  const parts = even.map(Math.floor);
  const missing = paise - parts.reduce((total, part) => total + part, 0);
  const byRest = even.map((share, at) => ({ at, rest: share - parts[at]! }));
  for (const { at } of byRest.toSorted((one, other) => other.rest - one.rest).slice(0, missing))
    parts[at]! += 1;
  return parts.map((part) => part / 100);
}

/** "₹499" or "₹499.50". */
export const rupees = (amount: number) => `₹${Number.isInteger(amount) ? amount : amount.toFixed(2)}`;

/** "420 HCs". */
export const healthCredits = (amount: number) => `${rupees(amount).slice(1)} HCs`;

/** Always with its paisa, as bills write it: "₹499.00". */
export const exactRupees = (amount: number) => `₹${amount.toFixed(2)}`;
