import { randomUUID } from 'node:crypto';
import { perAccount, type Account } from './accounts.ts';
import { isNeverPaid, purchaseOfOrder } from './purchases.ts';

/** The Orvana plan, as the cart and the membership pages sell it. */
export const orvanaPlanId = 'ORVANAPlan';
export const orvanaPlans = [
  { subPlanId: 'orvana-3', durationInMonth: 3, price: 299, currentSellingPrice: 199, defaultPack: false },
  // Sold at its full price, which banners name.
  { subPlanId: 'orvana-6', durationInMonth: 6, price: 299, currentSellingPrice: 299, defaultPack: false },
  { subPlanId: 'orvana-12', durationInMonth: 12, price: 999, currentSellingPrice: 499, defaultPack: true },
];
/** What members get back of the price of medicines as health credits, in percent. */
export const memberCashback = 5;

export type Membership = { id: string; subPlanId: string; startsAt: string; endsAt: string };

const monthsFrom = (start: Date, months: number) => {
  const end = new Date(start);
  end.setMonth(end.getMonth() + months);
  return end;
};

function newMembership(subPlanId: string, start = new Date(), until = start): Membership {
  const months = orvanaPlans.find((plan) => plan.subPlanId === subPlanId)?.durationInMonth ?? 0;
  const end = monthsFrom(until, months);
  // Memberships last until the end of their day, which is the same one in India's time and in universal time.
  end.setHours(23, 59, 59, 999);
  return { id: randomUUID(), subPlanId, startsAt: start.toISOString(), endsAt: end.toISOString() };
}

/** When members of the demonstration joined for a year: two groups of numbers have a plan that ends soon, or has. */
function joined({ mobile }: Account) {
  if (mobile.startsWith('98997')) return monthsFrom(new Date(), -13);
  if (!mobile.startsWith('98998')) return monthsFrom(new Date(), -3);
  const almostAYearAgo = monthsFrom(new Date(), -12);
  almostAYearAgo.setDate(almostAYearAgo.getDate() + 10);
  return almostAYearAgo;
}

type Held = { current: Membership | null; before: Membership | null };
const memberships = perAccount((account): Held => ({
  current: account.kind === 'member' ? newMembership('orvana-12', joined(account)) : null,
  before: null,
}));

/** The latest membership, also when it has run out. */
export function lastMembershipOf(account: Account) {
  const held = memberships(account);
  const purchase = held.current && purchaseOfOrder(account, held.current.id, ['subscription']);
  if (purchase && isNeverPaid(purchase)) held.current = held.before;
  return held.current;
}

export const isRunning = ({ endsAt }: Pick<Membership, 'endsAt'>) => Date.parse(endsAt) > Date.now();

/** What makes a member of somebody in every line of business. */
export function membershipOf(account: Account) {
  const current = lastMembershipOf(account);
  return current && isRunning(current) ? current : null;
}

/** A renewal begins where the running membership ends. */
function startMembership(account: Account, subPlanId: string) {
  const running = membershipOf(account);
  const now = new Date();
  const held = memberships(account);
  held.before = held.current;
  return (held.current = running
    ? newMembership(subPlanId, new Date(running.startsAt), new Date(running.endsAt))
    : newMembership(subPlanId, now));
}

/** A membership that is ordered, and begins once it is paid. */
export function orderMembership(account: Account, subPlanId: string) {
  const before = membershipOf(account);
  let begun: Membership | undefined;
  return {
    /** Nobody pays for a second one when another of the family has become a member meanwhile. */
    isNeeded() {
      const now = membershipOf(account);
      return !!begun || !now || now === before;
    },
    begin: () => (begun = startMembership(account, subPlanId)),
  };
}
