import { perAccount, type Account } from './accounts.ts';
import { DAY, MINUTE } from './dates.ts';
import { givenIn } from './ledger.ts';
import { round } from './money.ts';
import { owedFor, paidFor, purchasesOf, purchasesPaidBy, type Purchase, type Refund } from './purchases.ts';

const VALID = 365 * DAY;
/** How long credits are kept for a payment that was begun; while a bank decides, until it has. */
const HELD = 30 * MINUTE;

/** Credits that were earned together and expire together. */
type Lot = { earned: number; left: number; expiresAt: number };

type CreditEntry = {
  businessUnit: string;
  at: number;
  grossAmount: number;
  netAmount: number;
  earned: number;
  redeemed: number;
};

type Ledger = {
  lots: Lot[];
  entries: CreditEntry[];
  /** Credits that are kept for payments under way, by payment order. */
  held: Map<string, { amount: number; until: number }>;
  cashbackOf: Map<Purchase, number>;
  returned: Set<Refund>;
  rewards: Set<string>;
};

/** Credits for something else than a purchase, by a name that each has for itself. */
type Reward = { id: string; businessUnit: string; earned: number; at: number; validFor: number };

const rewardSources: ((account: Account) => Reward[])[] = [];
/** Tells what accounts have earned so far; each reward is given once. */
export const rewardsCome = (from: (account: Account) => Reward[]) => void rewardSources.push(from);

const past = (businessUnit: string, daysAgo: number, grossAmount: number, earned: number): CreditEntry => ({
  businessUnit,
  at: Date.now() - daysAgo * DAY,
  grossAmount,
  netAmount: grossAmount,
  earned,
  redeemed: 0,
});

const firstEntries = (account: Account) =>
  account.kind === 'member'
    ? [
        past('Referral', 9, 0, 100),
        past('Pharmacy', 30, 1400, 140),
        past('Consultations', 75, 1200, 180),
        past('Lab Tests', 380, 900, 90),
      ]
    : account.kind === 'family'
      ? [past('Referral', 10, 0, 100), past('Welcome gift', 20, 0, 150)]
      : [];

const lotOf = ({ earned, at }: Pick<CreditEntry, 'earned' | 'at'>, validFor = VALID): Lot => ({
  earned,
  left: earned,
  expiresAt: at + validFor,
});

const ledgers = perAccount((account): Ledger => {
  const entries = firstEntries(account);
  return {
    entries,
    lots: entries.map((entry) => lotOf(entry)),
    held: new Map(),
    cashbackOf: new Map(),
    returned: new Set(),
    rewards: new Set(),
  };
});

export const businessUnits: Record<Purchase['businessLine'], string> = {
  pharma: 'Pharmacy',
  consult: 'Consultations',
  diagnostics: 'Lab Tests',
  subscription: 'Orvana',
  packages: 'Consultation Packages',
  vaccination: 'Vaccinations',
};

function add(ledger: Ledger, entry: CreditEntry, validFor?: number) {
  ledger.entries.push(entry);
  if (entry.earned) ledger.lots.push(lotOf(entry, validFor));
}

const gift = { grossAmount: 0, netAmount: 0, redeemed: 0 };

/** Nothing under this payment order can still be paid, or a bank would let it wait for ever. */
const isOver = (account: Account, paymentOrderId: string) =>
  purchasesPaidBy(account, paymentOrderId).every((one) => one.isWithdrawn || !owedFor(one).length);

/** Credits come with the orders that bring some and with rewards, and back with refunds. */
function ledgerOf(account: Account) {
  const ledger = ledgers(account);
  const now = Date.now();
  for (const purchase of purchasesOf(account)) {
    const businessUnit = businessUnits[purchase.businessLine];
    const amounts = { grossAmount: purchase.amount, netAmount: givenIn(paidFor(purchase)) };
    const before = ledger.cashbackOf.get(purchase) ?? 0;
    // Each attempt to pay for the same orders has a purchase of its own.
    const isPaid = purchase.payment?.status === 'TXN_SUCCESS';
    const earned = round((isPaid ? (purchase.cashback?.() ?? 0) : 0) - before);
    if (earned > 0) {
      ledger.cashbackOf.set(purchase, before + earned);
      add(ledger, { businessUnit, at: now, ...amounts, earned, redeemed: 0 });
    }
    for (const refund of purchase.refunds)
      if (refund.healthCredits && !ledger.returned.has(refund) && Date.parse(refund.at) <= now) {
        ledger.returned.add(refund);
        add(ledger, {
          ...gift,
          businessUnit: `${businessUnit} refund`,
          at: now,
          earned: refund.healthCredits,
        });
      }
  }
  for (const { id, businessUnit, earned, at, validFor } of rewardSources.flatMap((from) => from(account)))
    if (!ledger.rewards.has(id)) {
      ledger.rewards.add(id);
      add(ledger, { ...gift, businessUnit, at, earned }, validFor);
    }
  for (const [order, { until }] of ledger.held)
    if (until < now || isOver(account, order)) ledger.held.delete(order);
  return ledger;
}

const sum = (amounts: Iterable<number>) => round([...amounts].reduce((total, amount) => total + amount, 0));
const usable = ({ lots }: Ledger) => lots.filter(({ expiresAt }) => expiresAt > Date.now());

export function creditsOf(account: Account) {
  const ledger = ledgerOf(account);
  const blocked = sum(ledger.held.values().map(({ amount }) => amount));
  return {
    earned: sum(ledger.lots.map(({ earned }) => earned)),
    available: round(sum(usable(ledger).map(({ left }) => left)) - blocked),
    burned: sum(ledger.entries.map(({ redeemed }) => redeemed)),
    blocked,
  };
}

/** What an attempt to pay keeps for its payment order. */
export const creditsHeldFor = (account: Account, paymentOrderId: string) =>
  ledgerOf(account).held.get(paymentOrderId)?.amount ?? 0;

/** Gives credits for something else than a purchase, such as an invitation. */
export const giveCredits = (account: Account, businessUnit: string, earned: number) =>
  add(ledgerOf(account), { ...gift, businessUnit, at: Date.now(), earned });

/** The latest first. */
export const creditEntriesOf = (account: Account) =>
  ledgerOf(account).entries.toSorted((one, other) => other.at - one.at);

/** Keeps credits for a payment, in place of those kept for it before. Says whether there are enough. */
export function holdCredits(account: Account, paymentOrderId: string, amount: number) {
  const { held } = ledgerOf(account);
  held.delete(paymentOrderId);
  if (amount > creditsOf(account).available) return false;
  if (amount > 0) held.set(paymentOrderId, { amount, until: Date.now() + HELD });
  return true;
}

/** A bank has the rest of the payment: the credits must be there when it agrees. */
export function holdUntilDecided(account: Account, paymentOrderId: string) {
  const kept = ledgers(account).held.get(paymentOrderId);
  if (kept) kept.until = Infinity;
}

export const releaseCredits = (account: Account, paymentOrderId: string) =>
  void ledgers(account).held.delete(paymentOrderId);

/** Takes credits for good, those that expire first before others. Says whether there were enough. */
export function spendCredits(
  account: Account,
  paymentOrderId: string,
  amount: number,
  paid: Pick<CreditEntry, 'businessUnit' | 'grossAmount' | 'netAmount'>,
) {
  const ledger = ledgerOf(account);
  ledger.held.delete(paymentOrderId);
  if (amount > creditsOf(account).available) return false;
  let due = amount;
  for (const lot of usable(ledger).toSorted((one, other) => one.expiresAt - other.expiresAt)) {
    const taken = Math.min(lot.left, due);
    lot.left = round(lot.left - taken);
    due = round(due - taken);
  }
  if (amount) add(ledger, { ...paid, at: Date.now(), earned: 0, redeemed: amount });
  return true;
}
