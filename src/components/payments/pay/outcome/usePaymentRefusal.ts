import { inTime } from '@/common/inTime';
import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { useUIElements } from '@/components/ui/UIElementsContext';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { GET_VOUCHER_DETAILS } from '@/graphql/documents/payments/instruments';
import { healthCredits, rupees } from '@/helpers/money';
import { owedFor } from '@/helpers/payments/paymentOutcome';
import { failureOf } from '@/helpers/settle';
import { voucherState } from '../../instruments/creditsAndVouchers/voucher';
import type { Voucher } from '../../sections';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import type { Outcome } from './useOutcome';

async function balanceOf(client: VeloraClient, { cardNumber, cardPin }: Voucher) {
  const variables = { PIN: cardPin, cardNo: cardNumber };
  const { data } = await client.query({ query: GET_VOUCHER_DETAILS, variables });
  const { isExpired, balance } = voucherState(data.voucherDetails?.[0]);
  return isExpired ? 0 : balance;
}

/**
 * What the page shows may have changed on another phone: health credits or a voucher were spent, or the order was
 * cancelled, if only in part. Then nothing is taken, and the user sees what is left to pay.
 */
export function usePaymentRefusal(payment: Payment, attempts: Attempts, outcome: Outcome) {
  const { order, patient, balance, voucher, splitWith, change } = payment;
  const client = useClient();
  const { setLoading } = useUIElements();
  const tellChanges = useTellChanges();
  const termsWith = (credits: number, amount: number, byVoucher: number) => {
    const { toPay, burnt } = splitWith(credits, amount, byVoucher);
    return {
      Voucher: byVoucher ? rupees(byVoucher) : undefined,
      'Health credits': healthCredits(burnt),
      'To pay': rupees(toPay),
    };
  };

  /**
   * Leads the user on after a refusal, and tells whether it could. The reasons of the back end are its own: what it
   * holds by now is compared with what the page shows. An order that is refused all the same is given up, and a new
   * one takes its place.
   */
  return async (error: unknown) => {
    if (failureOf(error).outcome !== 'refused') return false;
    const asked = Promise.all([
      owedFor(client, order, patient?.id),
      voucher ? balanceOf(client, voucher) : undefined,
    ]);
    const answer = await inTime(asked, 'Asking what is owed').catch(() => undefined);
    if (!answer) return false;
    const [now, inVoucher = 0] = answer;
    if (outcome.leaveIfOver(now)) return true;
    const { total: amount = order.amount, credits = balance } = now;
    const byVoucher = voucher?.balance ?? 0;
    const isSpent = inVoucher < byVoucher;
    const shown = termsWith(balance, order.amount, byVoucher);
    if (!tellChanges(shown, termsWith(credits, amount, isSpent ? 0 : byVoucher))) {
      outcome.orderAnew();
      return true;
    }
    if (isSpent) change({ type: 'voucherSpent' });
    change({ type: 'owed', amount, credits });
    attempts.end();
    setLoading(false);
    return true;
  };
}
