import { useClient } from '@/graphql/client/context';
import { askBankPayments, bankPaymentFor, paymentTold, whyNotSold } from '@/helpers/payments/bankPayments';
import { useTellOfPayment } from './useTellOfPayment';

/**
 * To be run before anything is sold. Where a bank still decides on a payment for any of it, or has let one through of
 * which the user does not know, it tells them so, and that the sale has to stop.
 */
export function useBankCheck() {
  const client = useClient();
  const tell = useTellOfPayment();
  return async (things: readonly string[]) => {
    const open = bankPaymentFor(await askBankPayments(client), things);
    if (!open) return false;
    tell(open, whyNotSold(open));
    if (open.isPaid) void paymentTold(open);
    return true;
  };
}
