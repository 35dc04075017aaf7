import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { payment as texts } from '@/config/strings/payments';
import { useClient } from '@/graphql/client/context';
import type { PaymentParams } from './types';
import { goTo } from '@/helpers/goTo';
import {
  askBankPayments,
  type BankPayment,
  bankPaymentFor,
  paymentTold,
  whyNotSold,
} from '@/helpers/payments/bankPayments';

/** The page that tells how a payment stands which a bank has not decided. */
export const openBankPayment = (payment: BankPayment) =>
  goTo({ name: AppRoutes.PaymentPending, params: { ...payment, isLater: true } as PaymentParams });

/**
 * To be asked before anything is sold: whether a bank still decides on a payment for any of it, or has let one through
 * of which the user does not know. The user is told so, and nothing is sold.
 */
export function useBankCheck() {
  const client = useClient();
  const { showVelAlert, hideVelAlert } = useUIElements();
  return async (things: readonly string[]) => {
    const open = bankPaymentFor(await askBankPayments(client), things);
    if (!open) return false;
    showVelAlert({
      title: open.isPaid ? texts.paymentSuccessful : texts.paymentPending,
      description: whyNotSold(open),
      CTAs: [
        { text: 'CLOSE', type: 'white-button', onPress: hideVelAlert },
        {
          text: texts.viewStatus,
          type: 'orange-button',
          onPress() {
            hideVelAlert();
            openBankPayment(open);
          },
        },
      ],
    });
    // The message stays until the user has closed it.
    if (open.isPaid) void paymentTold(open);
    return true;
  };
}
