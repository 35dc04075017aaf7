import type { Maybe } from '@/common/maybe';
import type { PAID_BY } from '@/graphql/documents/payments/paidBy';
import type { ResultOf } from '@/graphql/graphql';
import { healthCredits, rupees, twoDecimals } from '@/helpers/money';

/** By which ways an amount was paid, as the ledger of the back end has it. No page reckons that for itself. */
export type PaidBy = ResultOf<typeof PAID_BY>;

const names = {
  money: 'Paid Online',
  cash: 'Paid in Cash',
  healthCredits: 'By Health Credits',
  voucher: 'By Voucher',
};
const ways = Object.keys(names) as (keyof typeof names)[];

/** What the user gave, in whatever way; an offer of the bank takes off what nobody pays. */
export const givenIn = (paid: Maybe<PaidBy>) =>
  twoDecimals(ways.reduce((total, way) => total + (paid?.[way] ?? 0), 0));

/** The price that was paid, before an offer of the bank. */
export const priceOf = (paid: Maybe<PaidBy>) => twoDecimals(givenIn(paid) + (paid?.offer ?? 0));

/** Several payments as one. */
export const paidInAll = (payments: readonly Maybe<Partial<PaidBy>>[]): PaidBy => {
  const total = (way: keyof PaidBy) =>
    twoDecimals(payments.reduce((sum, paid) => sum + (paid?.[way] ?? 0), 0));
  return {
    money: total('money'),
    healthCredits: total('healthCredits'),
    voucher: total('voucher'),
    cash: total('cash'),
    offer: total('offer'),
  };
};

/** What an offer took off, and how the rest was paid; nothing where the amount alone says it all. */
export function waysOf(paid: Maybe<PaidBy>) {
  if (!paid) return [];
  const given = ways
    .filter((way) => paid[way])
    .map((way) => ({
      name: names[way],
      value: way === 'healthCredits' ? healthCredits(paid[way]) : rupees(paid[way]),
    }));
  const isPlain = given.length === 1 && !paid.healthCredits && !paid.voucher;
  return [
    ...(paid.offer ? [{ name: 'Payment Offer', value: `- ${rupees(paid.offer)}` }] : []),
    ...(isPlain ? [] : given),
  ];
}

/** What goes back to the user, each in its own way. A voucher comes back as health credits. */
export type GivenBack = { money: number; healthCredits: number };

type OneWay = { refundAmount?: Maybe<number>; mode?: Maybe<string> };

/** What refunds of medicines give back together: each has one way. */
export function givenBackBy(...refunds: readonly OneWay[]): GivenBack {
  const total = (isCredits: boolean) =>
    refunds
      .filter(({ mode }) => (mode === 'HEALTH_CREDITS') === isCredits)
      .reduce((sum, { refundAmount }) => twoDecimals(sum + (refundAmount ?? 0)), 0);
  return { money: total(false), healthCredits: total(true) };
}

/** "₹675 and 250 HCs". */
export function givenBackText({ money, healthCredits: credits }: GivenBack) {
  if (!credits) return rupees(money);
  return money ? `${rupees(money)} and ${healthCredits(credits)}` : healthCredits(credits);
}
