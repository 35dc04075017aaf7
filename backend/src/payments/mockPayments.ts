/*
 * Lets a payment be started and then ended by a chosen status. Starting one stores the order and
 * instrument under a new transaction id; the status call must bring that id back to finish the
 * order. The shared map lives in the memory of the process, so open transactions do not outlast a
 * restart. The audit resolver stands apart and writes to the outbox alone.
 */
import { randomUUID } from 'node:crypto';
import { signedIn, type Context } from '../core/context.ts';
import { record } from '../core/outbox.ts';
import type { Instrument, PaymentOrder } from './orderAmounts.ts';
import { finishPayment, ownPaymentOrder } from './paymentOrders.ts';

/** Payments without the payment kit: the tester chooses how each ends. */
const transactions = new Map<string, { order: PaymentOrder; instrument: Instrument }>();

function begin(context: Context, orderId: string | null | undefined, instrument: Instrument) {
  const order = ownPaymentOrder(context, orderId);
  const txn_id = randomUUID();
  transactions.set(txn_id, { order, instrument });
  return { txn_id, order_id: order.id, status: 'PENDING_VBV' };
}

type OrderId = { order_id?: string | null };

export const cardPayment = (_: unknown, { cardPayment: input }: { cardPayment: OrderId }, context: Context) =>
  begin(context, input.order_id, { type: 'CARD', method: 'CARD', cardType: 'CREDIT' });

type BankInput = { netbankingPayment: OrderId & { payment_method?: string | null } };

export const netbankingPayment = (_: unknown, { netbankingPayment: input }: BankInput, context: Context) =>
  begin(context, input.order_id, { type: 'NB', method: input.payment_method ?? '' });

const outcomes = { SUCCESS: 'success', FAILED: 'failure', PENDING: 'pending' } as const;
type StatusArguments = { status: keyof typeof outcomes; txn_id: string };

export function mockTransactionStatus(_: unknown, { status, txn_id }: StatusArguments, context: Context) {
  const transaction = transactions.get(txn_id);
  // An unknown id gives undefined here, which fails the comparison just as another account's
  // transaction does, so both get the same answer.
  if (transaction?.order.account !== signedIn(context))
    return { success: false, error: 'Unknown transaction' };
  const { order, instrument } = transaction;
  const outcome = finishPayment(order, outcomes[status], instrument);
  // A pending payment stays in the map so that a later call can still end it. After any other
  // outcome the id is gone, and a repeated call is told that the transaction is unknown.
  if (outcome !== 'pending') transactions.delete(txn_id);
  // Tells whether the order took the requested outcome, not whether money was paid: FAILED that
  // ends as failure is also a success here.
  const success = outcome === outcomes[status];
  return { success, error: success ? null : 'This order can no longer be paid' };
}

type Answer = Record<'action' | 'status' | 'orderId' | 'error' | 'errorCode', unknown>;
type AuditArguments = {
  auditInput?: { paymentOrderId?: string | null; sdkOrWebResponse?: Partial<Answer> | null } | null;
};

/** Keeps what the payment kit said, without what a bank or an app added. */
export function saveJuspayResponseForAudit(
  _: unknown,
  { auditInput: input }: AuditArguments,
  context: Context,
) {
  const { id, account } = ownPaymentOrder(context, input?.paymentOrderId);
  const { action, status, error, errorCode } = input?.sdkOrWebResponse ?? {};
  record(account.mobile, { service: 'payments', name: id, data: { action, status, error, errorCode } });
  return { success: true };
}
