import { failures } from '@/config/strings/failures';
import { general } from '@/config/strings/general';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { isUnsure } from '@/helpers/settle';
import type { Payment } from '../page/usePayment';
import type { Outcome } from '../outcome/useOutcome';
import { usePaymentRefusal } from '../outcome/usePaymentRefusal';
import type { Voucher } from '../../sections';
import type { Attempts } from './attempts';
import { useTellStart, type Announcement } from './useTellStart';
import { useOrderUpdate } from './useOrderUpdate';

/** Payments without the payment kit: cash at the door, health credits, and vouchers. */
export function useCashAndCredits(
  payment: Payment,
  attempts: Attempts,
  outcome: Outcome,
  closeSheet: () => void,
) {
  const { toPay, change, tellFailure } = payment;
  const { setLoading, showVelAlert } = useUIElements();
  const announce = useTellStart(payment, attempts);
  const explainRefusal = usePaymentRefusal(payment, attempts, outcome);
  const { payInCash, payByCredits, payByVoucher } = useOrderUpdate(payment);

  async function cover(announcement: Announcement, payIt: () => Promise<boolean>) {
    if (!attempts.begin()) return;
    announce(announcement);
    // A voucher stays typed for another try.
    if (announcement.isCash) closeSheet();
    setLoading(true);
    try {
      if (await payIt()) outcome.succeed('success', { isCash: announcement.isCash });
      else outcome.fail();
    } catch (error) {
      tellFailure('createAndUpdateOrder', error);
      if (await explainRefusal(error)) return;
      if (!isUnsure(error)) return outcome.fail();
      // The order may be paid: another try finds out, while a new order would be paid twice.
      attempts.end();
      setLoading(false);
      showVelAlert({ title: general.genericErrorTitle, description: failures.genericError });
    }
  }

  return {
    payByCash: () =>
      void cover(
        {
          initiated: { instrument: 'Cash', type: 'COD', mode: 'Cash' },
          type: 'COD',
          method: 'COD',
          isCash: true,
        },
        payInCash,
      ),
    payWithCredits: () =>
      void cover(
        {
          initiated: { instrument: 'HealthCredits', type: 'HEALTH_CREDITS' },
          type: 'HEALTH_CREDITS',
          method: 'HC',
        },
        payByCredits,
      ),
    /** A voucher that holds less than the amount rides along with the next payment. */
    redeem(voucher: Voucher) {
      const announcement = { type: 'VOUCHERS', method: 'VOUCHERS' };
      if (voucher.balance >= toPay) return void cover(announcement, () => payByVoucher(voucher));
      announce(announcement);
      change({ type: 'voucherHeld', voucher });
    },
  };
}
