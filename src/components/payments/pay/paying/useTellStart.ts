/*
 * Reports the start of a payment to analytics and notes it in `attempts`. Every start sends the
 * transaction event; those with `initiated` send the event of their business line before it.
 */
import { useSelector } from 'react-redux';
import { PaymentInitiated, PaymentTxnInitiated } from '@/helpers/analytics/paymentEvents';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { Payment } from '../page/usePayment';
import type { Attempts } from './attempts';

export type Announcement = {
  /** Kinds of payment that have an event of their business line too. */
  initiated?: { instrument: string; type: string; mode?: string };
  type: string;
  method?: string | null;
  app?: string | null;
  isSavedCard?: boolean;
  transaction?: 'Intent' | 'Collect' | 'LinkWallet';
  isNewCardSaved?: boolean;
  isCash?: boolean;
  balance?: number | null;
  isPreferred?: boolean;
};

/** Tells analytics that a payment starts, and with what. */
export function useTellStart({ order, toPay, burnt, information }: Payment, attempts: Attempts) {
  const { cartLocationDetails } = useSelector(pharmacyCartSelector);

  return (start: Announcement) => {
    const { initiated } = start;
    // This also clears the last transaction, so it has to come before `handOver` stores the new
    // one.
    attempts.tellStart(initiated?.instrument);
    // Cash is collected for the full order amount, so with 1000 ordered and 900 left after
    // credits, cash reports 1000 and other ways 900. The credits burnt are reported as 0 for cash
    // to match.
    const amount = start.isCash ? order.amount : toPay;
    if (initiated)
      PaymentInitiated(
        amount,
        order.businessLine,
        initiated.instrument,
        order.paymentId,
        initiated.type,
        cartLocationDetails,
        initiated.mode,
        order.verticalSpecificData,
      );
    // A preferred choice shows in the type as well: 'CARD' becomes 'CARD_fromPreferred'.
    PaymentTxnInitiated(
      { ...information, amount },
      start.isCash ? 0 : burnt,
      start.isPreferred ? `${start.type}_fromPreferred` : start.type,
      start.method,
      start.app,
      start.isSavedCard,
      start.transaction,
      start.isNewCardSaved,
      Boolean(start.isCash),
      start.balance,
      start.isPreferred,
    );
  };
}
