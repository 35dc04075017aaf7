import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { healthCredits, rupees } from '@/helpers/money';
import { failureOf } from '@/helpers/settle';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';

/**
 * Health credits that the page shows may have been spent on another phone: then nothing is taken, and the user sees
 * what is left to pay.
 */
export function useSpentCredits({ balance, splitWith, renewBalance }: Payment, attempts: Attempts) {
  const { setLoading } = useUIElements();
  const tellChanges = useTellChanges();
  const termsWith = (credits: number) => {
    const { toPay, burnt } = splitWith(credits);
    return { 'Health credits': healthCredits(burnt), 'To pay': rupees(toPay) };
  };

  /** Whether that is why a payment was refused. */
  return async (error: unknown) => {
    const { code } = failureOf(error);
    if (code !== 'INSUFFICIENT_HEALTH_CREDITS') return false;
    const left = await renewBalance().catch(() => balance);
    if (!tellChanges(termsWith(balance), termsWith(left))) return false;
    attempts.end();
    setLoading(false);
    return true;
  };
}
