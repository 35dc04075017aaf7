import { payment as texts } from '@/config/strings/payments';
import { paymentTold, takeUntold } from '@/helpers/payments/bankPayments';
import { useBankPayments } from '@/helpers/payments/useBankPayments';
import { orderPlaced } from './result/orderPlaced';
import { useTellOfPayment } from './useTellOfPayment';

/** For the pages to which users come back from a payment that they have left: tells once what became of it. */
export function usePaymentNews() {
  const tell = useTellOfPayment();
  useBankPayments(async () => {
    for (const payment of await takeUntold()) {
      const description = payment.hasFailed ? texts.refundedIfDeducted : orderPlaced(payment.amount);
      tell(payment, description, () => void paymentTold(payment));
    }
  });
}
