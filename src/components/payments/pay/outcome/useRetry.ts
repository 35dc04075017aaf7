import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { failures } from '@/config/strings/failures';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { rupees } from '@/helpers/money';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { CommonBugFender } from '@/platform/logging';
import { canOrderAgain, useOrderAgain } from '../../results/failure/useOrderAgain';
import { useTellRefused } from '../../results/failure/useTellRefused';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import type { Outcome } from './useOutcome';

/** A failed payment spends its order: the user goes on with a new one in its place. */
export function useRetry(
  { order, change, usesCredits, voucher }: Payment,
  attempts: Attempts,
  outcome: Outcome,
) {
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();
  const tellRefused = useTellRefused(general.genericErrorTitle, failures.genericError);
  const orderAgain = useOrderAgain();

  function tellNewAmount(amount = order.amount) {
    const reasons = [];
    if (amount !== order.amount) reasons.push(`The order costs ${rupees(amount)} by now.`);
    if (usesCredits || voucher)
      reasons.push(
        `${usesCredits ? 'Health credits are' : 'Your voucher is'} only used if you choose so again.`,
      );
    if (reasons.length)
      showVelAlert({
        title: 'The amount to pay has changed',
        description: reasons.join(' '),
        // The card of the failed payment is only closing, and would take this along.
        untilAnswered: true,
      });
  }

  return async () => {
    change({ type: 'creditsDropped' });
    if (!canOrderAgain(order.businessLine)) return tellNewAmount();
    if (!attempts.begin()) return;
    setLoading(true);
    try {
      // The money may have arrived all the same.
      const status = await inTime(paymentStatusOf(client, order.paymentId), 'Asking for the payment');
      if (paymentStateOf(status) === 'paid') return outcome.succeed('success');
      // The bank may still take it, beside whatever is paid next.
      if (status === 'PENDING') return await outcome.wait();
      const again = await orderAgain(order);
      const amount = again.amount || order.amount;
      if (again.paymentId && Object.keys(again.orderDetails ?? {}).length)
        change({
          type: 'reordered',
          order: {
            paymentId: again.paymentId,
            orderDetails: again.orderDetails,
            amount,
            disableCOD: again.disableCOD ?? order.disableCOD,
            paymentCodMessage: again.paymentCodMessage ?? order.paymentCodMessage,
          },
        });
      tellNewAmount(amount);
    } catch (error) {
      void CommonBugFender('PaymentMethods_retry', error);
      tellRefused(error);
    } finally {
      attempts.end();
      setLoading(false);
    }
  };
}
