import type { Account } from './accounts.ts';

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
  /** To pay, health credits included. */
  amount: number;
  /** The numbers under which the application knows the orders that are paid with it. */
  orderIds: string[];
  /** The user chose to pay partly with health credits. */
  prefersHealthCredits?: boolean;
  cashOnDelivery?: boolean;
  /** Moves what was bought; called once for each status that the payment takes. */
  onSettled: (payment: Payment) => void;
  payment?: Payment;
  refunds: Refund[];
};

const purchases = new Map<string, Purchase>();

export function registerPurchase(purchase: Omit<Purchase, 'payment' | 'refunds'>): Purchase {
  const registered = { ...purchase, refunds: [] };
  purchases.set(purchase.paymentOrderId, registered);
  return registered;
}

/** A purchase of this account; nobody else's is found. */
export function purchaseOf(account: Account, paymentOrderId: string | null | undefined) {
  const purchase = purchases.get(paymentOrderId ?? '');
  return purchase?.account === account ? purchase : undefined;
}

/** A payment that succeeded stays so. */
export function settle(purchase: Purchase, payment: Omit<Payment, 'at'>) {
  const before = purchase.payment?.status;
  if (before === 'TXN_SUCCESS' || before === payment.status) return;
  purchase.payment = { ...payment, at: new Date().toISOString() };
  purchase.onSettled(purchase.payment);
}

let lastPaymentId = 410_000_000;
/** A payment order id that fits a whole 32-bit number. */
export const newPaymentOrderId = () => String(++lastPaymentId);
