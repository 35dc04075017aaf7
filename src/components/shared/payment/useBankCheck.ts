import { useClient } from '@/graphql/client/context';
import { askBankPayments, bankPaymentFor, paymentTold, whyNotSold } from '@/helpers/payments/bankPayments';
import { useTellOfPayment } from './useTellOfPayment';

/**
 * To be asked before anything is sold: whether a bank still decides on a payment for any of it, or has let one through
 * of which the user does not know. The user is told so, and nothing is sold.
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
