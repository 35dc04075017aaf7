import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { payment as texts } from '@/config/strings/payments';
import { goTo } from '@/helpers/goTo';
import type { BankPayment } from '@/helpers/payments/bankPayments';
import type { PaymentParams } from './types';

/** The page that tells how a payment stands which a bank had not decided. */
export const openBankPayment = (payment: BankPayment) =>
  goTo({ name: AppRoutes.PaymentPending, params: { ...payment, isLater: true } as PaymentParams });

function titleOf({ isPaid, hasFailed }: BankPayment) {
  if (isPaid) return texts.paymentSuccessful;
  return hasFailed ? texts.paymentFailed : texts.paymentPending;
}

/** Tells of a payment in a message that stays until the user has closed it. */
export function useTellOfPayment() {
  const { showVelAlert } = useUIElements();
  return (payment: BankPayment, description: string, onClose?: () => void) =>
    showVelAlert({
      title: titleOf(payment),
      description,
      untilAnswered: true,
      onPressOutside: onClose,
      CTAs: [
        { text: 'CLOSE', type: 'white-button', onPress: onClose },
        {
          text: texts.viewStatus,
          type: 'orange-button',
          onPress() {
            onClose?.();
            openBankPayment(payment);
          },
        },
      ],
    });
}
