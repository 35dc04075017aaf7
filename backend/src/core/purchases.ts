import { perAccount, type Account } from './accounts.ts';
import { exactRupees } from './money.ts';

export type BusinessLine = 'pharma' | 'consult' | 'diagnostics' | 'subscription' | 'packages' | 'vaccination';

/**
 * How the payment of a purchase stands. `method` is a name such as `UPI`, `COD` or `HEALTH_CREDITS`; what is to
 * be paid on delivery counts as a success.
 */
export type Payment = {
  status: 'TXN_SUCCESS' | 'TXN_FAILURE' | 'TXN_ABORTED' | 'PENDING';
  method: string;
  /** Paid in money, without the health credits. Nothing yet for cash on delivery. */
  amountPaid: number;
  healthCredits: number;
  reference: string;
  at: string;
};

/** Money goes back the way it came; health credits go back to the user's balance at once. */
export type Refund = { id: string; amount: number; healthCredits: number; at: string };

/** What a domain sells and the payments domain collects the money for. */
export type Purchase = {
  /** The payment order. Those of the pharmacy are whole 32-bit numbers, as text. */
  paymentOrderId: string;
  account: Account;
  businessLine: BusinessLine;
  /** What is to be paid, health credits included. */
  amount: number;
  /** What nobody pays for twice at once, by names that stay the same when it is ordered again. */
  goods?: string[];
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
  /** Takes out what is cancelled, or paid in cash, since it was ordered. */
  partFromEnded?: () => void;
  /** Health credits that the purchase has brought so far. */
  cashback?: () => number;
  /** What the answer about a payment tells of the lab-test orders that it pays. */
  testOrders?: () => object[];
  payment?: Payment;
  refunds: Refund[];
  /** Another purchase took its place, or it was given up: it can no longer be paid. */
  isWithdrawn?: boolean;
};

const purchases = perAccount((): Purchase[] => []);

/** An order that is registered again is paid by the new purchase alone. */
export function registerPurchase(purchase: Omit<Purchase, 'payment' | 'refunds'>): Purchase {
  const registered: Purchase = { ...purchase, payment: undefined, refunds: [], isWithdrawn: false };
  const own = purchases(purchase.account);
  for (const earlier of own)
    if (
      earlier.businessLine === purchase.businessLine &&
      earlier.payment?.status !== 'TXN_SUCCESS' &&
      earlier.orderIds.some((id) => purchase.orderIds.includes(id))
    )
      earlier.isWithdrawn = true;
  own.push(registered);
  return registered;
}

/** Among the goods of a purchase: a membership, whichever plan it is. */
export const membership = 'membership';

/** Another payment for any of these things, on which a bank still decides. */
export const undecidedFor = (account: Account, goods: readonly string[] = [], paymentOrderId?: string) =>
  purchases(account).find(
    (one) =>
      one.payment?.status === 'PENDING' &&
      !one.isWithdrawn &&
      one.paymentOrderId !== paymentOrderId &&
      one.goods?.some((thing) => goods.includes(thing)),
  );

export const beingChecked = ({ amount }: Purchase) =>
  `Your payment of ${exactRupees(amount)} is being checked by the bank. What it pays for cannot be ordered again until the bank has decided.`;

export const purchasesOf = (account: Account): readonly Purchase[] => purchases(account);

/** Everything that one payment pays; nobody else's is found. */
export const purchasesPaidBy = (account: Account, paymentOrderId: string | null | undefined) =>
  purchases(account).filter((one) => one.paymentOrderId === paymentOrderId);

export const purchaseOf = (account: Account, paymentOrderId: string | null | undefined) =>
  purchasesPaidBy(account, paymentOrderId)[0];

/** The purchase that pays an order, by the order's own number. */
export const purchaseOfOrder = (account: Account, orderId: string, lines: readonly BusinessLine[]) =>
  purchases(account).findLast((one) => lines.includes(one.businessLine) && one.orderIds.includes(orderId));

/** A payment that succeeded stays so; only what was to be paid in cash can still be paid online. */
export function settle(purchase: Purchase, payment: Omit<Payment, 'at'>) {
  const before = purchase.payment;
  const settled = { ...payment, at: new Date().toISOString() };
  if (before?.status === 'TXN_SUCCESS') {
    if (before.method === 'COD' && payment.status === 'TXN_SUCCESS') purchase.payment = settled;
    return;
  }
  if (before?.status === payment.status) return;
  purchase.payment = settled;
  purchase.onSettled(settled);
}

let lastPaymentId = 410_000_000;
/** A payment order id that fits a whole 32-bit number. */
export const newPaymentOrderId = () => String(++lastPaymentId);
