import { inTime } from '@/common/inTime';
import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { healthCredits, rupees } from '@/helpers/money';
import { owedFor } from '@/helpers/payments/paymentOutcome';
import { failureOf } from '@/helpers/settle';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import type { Outcome } from './useOutcome';

const CLOSED = 'PAYMENT_ORDER_CLOSED';
const SPENT = 'INVALID_VOUCHER';
const refusals = [CLOSED, SPENT, 'INVALID_AMOUNT', 'INSUFFICIENT_HEALTH_CREDITS'];

/**
 * What the page shows may have changed on another phone: health credits or a voucher were spent, or the order was
 * cancelled, if only in part. Then nothing is taken, and the user sees what is left to pay.
 */
export function useRefusal(payment: Payment, attempts: Attempts, outcome: Outcome) {
  const { order, patient, balance, voucher, splitWith, change } = payment;
  const client = useClient();
  const { setLoading } = useUIElements();
  const tellChanges = useTellChanges();
  const termsWith = (credits: number, amount: number, byVoucher = 0) => {
    const { toPay, burnt } = splitWith(credits, amount, byVoucher);
    return {
      Voucher: byVoucher ? rupees(byVoucher) : undefined,
      'Health credits': healthCredits(burnt),
      'To pay': rupees(toPay),
    };
  };

  /** Whether that is why a payment was refused. */
  return async (error: unknown) => {
    const { code = '' } = failureOf(error);
    if (!refusals.includes(code)) return false;
    const asked = inTime(owedFor(client, order, patient?.id), 'Asking what is owed');
    const now = await asked.catch(() => undefined);
    if (now && outcome.isOver(now)) return true;
    if (code === CLOSED) {
      outcome.orderAnew();
      return true;
    }
    const { total: amount = order.amount, credits = balance } = now ?? {};
    const byVoucher = voucher?.balance;
    const shown = termsWith(balance, order.amount, byVoucher);
    if (!tellChanges(shown, termsWith(credits, amount, code === SPENT ? 0 : byVoucher))) return false;
    if (code === SPENT) change({ type: 'voucherSpent' });
    change({ type: 'owed', amount, credits });
    attempts.end();
    setLoading(false);
    return true;
  };
}
