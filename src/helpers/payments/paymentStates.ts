import { TRANSACTION_STATUS_CODE } from '@/config/strings/payments';
import { PS_PAYMENT_STATUS } from '@/graphql/enums/payments';

/** What became of the money, whichever words the back end has for it. */
export type PaymentState =
  | 'paid'
  | 'failed'
  /** The bank has not decided. */
  | 'pending'
  /** To be paid in cash to whoever brings the order. */
  | 'inCash'
  | 'refunded'
  | 'refundInitiated'
  | 'refundFailed';

const states: Record<string, PaymentState | undefined> = {
  [TRANSACTION_STATUS_CODE.SUCCESS]: 'paid',
  [TRANSACTION_STATUS_CODE.ACTIVE]: 'paid',
  [TRANSACTION_STATUS_CODE.COD_COMPLETE]: 'inCash',
  [TRANSACTION_STATUS_CODE.FAILED]: 'failed',
  [TRANSACTION_STATUS_CODE.AUTO_FAILED]: 'failed',
  [TRANSACTION_STATUS_CODE.REFUND]: 'refundInitiated',
  [PS_PAYMENT_STATUS.AUTO_REFUNDED]: 'refunded',
  [PS_PAYMENT_STATUS.AUTO_FAILED_REFUNDED]: 'refunded',
};

/** Whatever is not decided is pending. */
export const paymentStateOf = (status: string | null | undefined) => states[status ?? ''] ?? 'pending';

const payable: readonly string[] = ['PAYMENT_NOT_INITIATED', 'TXN_FAILURE', 'COD_COMPLETE'];

/** Whether an order can still be paid online: nobody has paid yet, an attempt has failed, or cash is to be collected. */
export const isPayable = (status: string | null | undefined) => payable.includes(status ?? '');

type Order = { payment_status: string | null; total_amount: number | null };

/** What is still to be paid for an order, also where a bank is deciding on it; 0 for what is over or cancelled. */
export const stillToPay = ({ payment_status: status, total_amount }: Order) =>
  status === 'PENDING' || isPayable(status) ? (total_amount ?? 0) : 0;
