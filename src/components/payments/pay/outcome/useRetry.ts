import { inTime } from '@/common/inTime';
import { OrderRefused } from '@/components/shared/payment/orderAgain';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { failures } from '@/config/strings/failures';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { CommonBugFender } from '@/platform/logging';
import { canOrderAgain, useOrderAgain } from '../../results/failure/useOrderAgain';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import type { Outcome } from './useOutcome';

/** A failed payment spends its order: the user goes on with a new one in its place. */
export function useRetry({ order, usesCredits, change }: Payment, attempts: Attempts, outcome: Outcome) {
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();
  const orderAgain = useOrderAgain();

  return async () => {
    const isReplaced = canOrderAgain(order.businessLine);
    // An order that stays keeps the voucher that was entered for it.
    if (isReplaced || usesCredits) change({ type: 'creditsDropped' });
    if (!isReplaced) return;
    if (!attempts.begin()) return;
    setLoading(true);
    try {
      // The money may have arrived all the same.
      const status = await inTime(paymentStatusOf(client, order.paymentId), 'Asking for the payment');
      if (paymentStateOf(status) === 'paid') return outcome.succeed('success');
      // The bank may still take it, beside whatever is paid next.
      if (status === 'PENDING') return await outcome.wait();
      const again = await orderAgain(order);
      if (again.paymentId && Object.keys(again.orderDetails ?? {}).length)
        change({
          type: 'reordered',
          order: {
            paymentId: again.paymentId,
            orderDetails: again.orderDetails,
            amount: again.amount || order.amount,
            disableCOD: again.disableCOD ?? order.disableCOD,
            paymentCodMessage: again.paymentCodMessage ?? order.paymentCodMessage,
          },
        });
    } catch (error) {
      void CommonBugFender('PaymentMethods_retry', error);
      showVelAlert({
        title: general.genericErrorTitle,
        description: error instanceof OrderRefused ? error.message : failures.genericError,
      });
    } finally {
      attempts.end();
      setLoading(false);
    }
  };
}
