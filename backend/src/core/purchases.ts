import { perAccount, type Account } from './accounts.ts';
import { paidBy, plus, type Paid } from './ledger.ts';
import { sumOf } from './money.ts';

export type BusinessLine = 'pharma' | 'consult' | 'diagnostics' | 'subscription' | 'packages' | 'vaccination';

/** An attempt to pay. `method` is a name such as `UPI`, `COD` or `HEALTH_CREDITS`; cash to come is a success. */
export type Payment = {
  status: 'TXN_SUCCESS' | 'TXN_FAILURE' | 'TXN_ABORTED' | 'PENDING';
  method: string;
  reference: string;
  at: string;
  /** The bank's offer that took something off. */
  offer?: { code: string; title: string; description: string };
};

/** The status as the application knows it: a payment that was called off has failed. */
export const paymentStatus = ({ status }: Payment) => (status === 'TXN_ABORTED' ? 'TXN_FAILURE' : status);

type Cost = { orderId: string; asked: number };
/** What one order of a purchase costs, and how that was paid, or is to be paid in cash. */
export type Share = Cost & { paid: Paid; payment?: Payment };

/** An order is still to come, was received and any cash for it paid, or does not stand any more. */
export type Standing = 'awaited' | 'received' | 'gone';

export type Refund = {
  id: string;
  orderId: string;
  /** What it takes back of the payment; what an offer took off comes back to nobody. */
  part: Paid;
  /** In money. */
  amount: number;
  healthCredits: number;
  at: string;
  reason: string;
  /** Where the money goes, if not the way it came. */
  mode?: string;
  /** The user's bank has refused it. */
  hasFailed?: boolean;
};

/** What a domain sells and the payments domain collects the money for. */
export type Purchase = {
  /** The payment order. Those of the pharmacy are whole 32-bit numbers, as text. */
  paymentOrderId: string;
  account: Account;
  businessLine: BusinessLine;
  /** What is to be paid, health credits included. */
  amount: number;
  /** With the refunds the ledger, which everything reads that tells of money. */
  shares: Share[];
  refunds: Refund[];
  /** The numbers under which the application knows the orders that are paid with it. */
  orderIds: string[];
  /** The user chose to pay partly with health credits. */
  prefersHealthCredits?: boolean;
  cashOnDelivery?: boolean;
  /** A membership that is bought along. */
  membershipPlan?: string;
  /** At members' prices: paid by a member, or together with a membership. */
  needsMembership?: boolean;
  /** Moves what was bought; called once for each status that the payment takes. */
  onSettled: (payment: Payment) => void;
  /** What became of an order. */
  standingOf?: (orderId: string) => Standing;
  /** Health credits that the purchase has brought so far. */
  cashback?: () => number;
  /** What the answer about a payment tells of the lab-test orders that it pays. */
  testOrders?: () => object[];
  payment?: Payment;
  /** Another purchase took its place, or it was given up: it can no longer be paid. */
  isWithdrawn?: boolean;
};

const purchases = perAccount((): Purchase[] => []);

type NewPurchase = Omit<Purchase, 'payment' | 'refunds' | 'shares' | 'isWithdrawn'> & {
  /** Of each order, where there are several. */
  costs?: Cost[];
};

/** An order that is registered again is paid by the new purchase alone. */
export function registerPurchase({ costs, ...purchase }: NewPurchase): Purchase {
  const { amount, orderIds, account, businessLine } = purchase;
  const all = costs ?? [{ orderId: orderIds[0]!, asked: amount }];
  const registered: Purchase = {
    ...purchase,
    shares: all.map((cost) => ({ ...cost, paid: paidBy() })),
    refunds: [],
    payment: undefined,
    isWithdrawn: false,
  };
  const own = purchases(account);
  for (const earlier of own)
    if (
      earlier.businessLine === businessLine &&
      earlier.payment?.status !== 'TXN_SUCCESS' &&
      earlier.orderIds.some((id) => orderIds.includes(id))
    )
      earlier.isWithdrawn = true;
  own.push(registered);
  return registered;
}

/** Cash for a membership is collected with what was ordered along with it, and not at all once that is gone. */
function standingAlong(membershipBought: Purchase): Standing {
  const others = purchasesPaidBy(membershipBought.account, membershipBought.paymentOrderId)
    .filter(({ businessLine }) => businessLine !== 'subscription')
    .flatMap((one) => one.shares.map((share) => standingOf(one, share)));
  return (['received', 'awaited'] as const).find((one) => others.includes(one)) ?? 'gone';
}

export const standingOf = (purchase: Purchase, { orderId, paid }: Share): Standing =>
  purchase.businessLine === 'subscription' && paid.cash
    ? standingAlong(purchase)
    : (purchase.standingOf?.(orderId) ?? 'awaited');

/** What is still to be paid: all that stands before the first payment, then what was left to be paid in cash. */
export const owedFor = (purchase: Purchase) =>
  purchase.shares
    .filter((share) => (!share.payment || share.paid.cash > 0) && standingOf(purchase, share) === 'awaited')
    .map((share) => ({ purchase, share, amount: share.payment ? share.paid.cash : share.asked }));

/** It was to be paid in cash, for which nobody comes any more. */
export const isNeverPaid = (purchase: Purchase) =>
  purchase.shares.every((share) => share.paid.cash > 0 && standingOf(purchase, share) === 'gone');

/** What else is to be paid in cash together with a purchase: a membership that was bought along. */
export const owedAlong = (purchase: Purchase) =>
  sumOf(
    purchasesPaidBy(purchase.account, purchase.paymentOrderId)
      .filter((one) => one !== purchase && one.payment?.method === 'COD')
      .flatMap(owedFor),
    ({ amount }) => amount,
  );

export const purchasesOf = (account: Account): readonly Purchase[] => purchases(account);

/** Everything that one payment pays; nobody else's is found. */
export const purchasesPaidBy = (account: Account, paymentOrderId: string | null | undefined) =>
  purchases(account).filter((one) => one.paymentOrderId === paymentOrderId);

export const purchaseOf = (account: Account, paymentOrderId: string | null | undefined) =>
  purchasesPaidBy(account, paymentOrderId)[0];

/** The purchase that pays an order, by the order's own number. */
export const purchaseOfOrder = (account: Account, orderId: string, lines: readonly BusinessLine[]) =>
  purchases(account).findLast((one) => lines.includes(one.businessLine) && one.orderIds.includes(orderId));

/** What was paid for one order so far: cash counts once the order was received. */
export const paidOf = (purchase: Purchase, share: Share) =>
  standingOf(purchase, share) === 'received' ? share.paid : { ...share.paid, cash: 0 };

/** The same for orders by their numbers, or for all of a purchase. */
export const paidFor = (purchase: Purchase | null | undefined, ...orderIds: string[]) =>
  (purchase?.shares ?? [])
    .filter(({ orderId }) => !orderIds.length || orderIds.includes(orderId))
    .map((share) => paidOf(purchase!, share))
    .reduce(plus, paidBy());

let lastPaymentId = 410_000_000;
/** A payment order id that fits a whole 32-bit number. */
export const newPaymentOrderId = () => String(++lastPaymentId);
