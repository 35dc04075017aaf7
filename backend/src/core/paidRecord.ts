import type { Paid } from './ledger.ts';
import type { Refund } from './purchases.ts';
import { isBack } from './refunds.ts';

/** How answers tell by which ways an amount was paid. */
export const paidRecord = ({ bank, credits, voucher, cash, offer }: Paid) => ({
  money: bank,
  healthCredits: credits,
  voucher,
  cash,
  offer,
});

/** What has become of a refund, in the words of orders. */
export const refundStatus = (refund: Pick<Refund, 'amount' | 'at'>) =>
  isBack(refund) ? 'REFUND_SUCCESSFUL' : 'REFUND_REQUEST_RAISED';
