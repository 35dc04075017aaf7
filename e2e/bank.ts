import { accountOf } from '../backend/src/core/accounts.ts';
import { purchasesOf } from '../backend/src/core/purchases.ts';
import { finishPayment, paymentOrderOf, type Outcome } from '../backend/src/payments/paymentOrders.ts';

/** A bank decides at last on the only payment of a number that it was left with. */
export function decide(mobile: string, outcome: Outcome) {
  const account = accountOf(mobile);
  const waiting = purchasesOf(account).filter(({ payment }) => payment?.status === 'PENDING');
  if (waiting.length !== 1) throw new Error(`The bank decides on ${waiting.length} payments.`);
  finishPayment(paymentOrderOf(account, waiting[0]!.paymentOrderId)!, outcome);
}
