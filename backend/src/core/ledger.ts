import { round, spread, sumOf } from './money.ts';

/** An amount by the ways in which it is paid, in rupees. */
export type Paid = {
  bank: number;
  credits: number;
  voucher: number;
  cash: number;
  /** Taken off by an offer of the bank: a part of the price that nobody pays. */
  offer: number;
};

const ways = ['bank', 'credits', 'voucher', 'cash', 'offer'] as const;

const each = (amountOf: (way: keyof Paid, at: number) => number) =>
  Object.fromEntries(ways.map((way, at) => [way, round(amountOf(way, at))])) as Paid;

export const paidBy = (given: Partial<Paid> = {}) => each((way) => given[way] ?? 0);
export const plus = (one: Paid, other: Paid) => each((way) => one[way] + other[way]);
export const minus = (one: Paid, other: Paid) => each((way) => one[way] - other[way]);
export const totalOf = (paid: Paid) => sumOf(ways, (way) => paid[way]);
/** What the user gave, in whatever way. */
export const givenIn = (paid: Paid) => round(totalOf(paid) - paid.offer);

/** A part of what was paid, by each way in proportion. */
export function partOf(whole: Paid, amount: number): Paid {
  if (amount >= totalOf(whole)) return whole;
  const parts = spread(
    amount,
    ways.map((way) => whole[way]),
  );
  return each((_, at) => parts[at]!);
}

/** What of a payment is for each of several amounts. The parts add up to the whole, and each to its amount. */
export function divide(whole: Paid, amounts: readonly number[]): Paid[] {
  let rest = whole;
  return amounts.map((amount) => {
    const part = partOf(rest, amount);
    rest = minus(rest, part);
    return part;
  });
}
