import { useEffect, useEffectEvent } from 'react';
import { useClient } from '@/graphql/client/context';
import { owedFor } from '@/helpers/payments/paymentOutcome';
import { useLoad } from '@/helpers/useLoad';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import type { Outcome } from './useOutcome';

/**
 * Keeps the page to what is owed, and to the credits for it: the family may cancel the order, pay for it or spend the
 * credits on another phone.
 */
export function useOwed({ order, patient, wait, change }: Payment, attempts: Attempts, outcome: Outcome) {
  const client = useClient();
  const { answer } = useLoad('PaymentMethods_owed', () => owedFor(client, order, patient?.id), {
    key: order.paymentId,
    isLive: true,
  });

  const follow = useEffectEvent((now: NonNullable<typeof answer>) => {
    // The payment under way tells its own end.
    if (attempts.isUnderway() || wait || outcome.leaveIfOver(now)) return;
    change({ type: 'owed', amount: now.total ?? order.amount, credits: now.credits });
  });
  useEffect(() => {
    if (answer) follow(answer);
  }, [answer]);
}
