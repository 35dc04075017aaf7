import type { Paid } from './ledger.ts';
import { healthCredits, rupees, sumOf } from './money.ts';
import type { Refund } from './purchases.ts';
import { isBack } from './refunds.ts';

/** The end of an invoice: how its total was paid, and what of it went back. */
export function paidLines({ bank, credits, voucher, cash, offer }: Paid, refunds: readonly Refund[]) {
  const money = sumOf(refunds, ({ amount }) => amount);
  const returned = sumOf(refunds, (refund) => refund.healthCredits);
  return [
    offer && `Payment Offer: - ${rupees(offer)}`,
    bank && `Paid Online: ${rupees(bank)}`,
    cash && `Paid in Cash: ${rupees(cash)}`,
    credits && `By Health Credits: ${healthCredits(credits)}`,
    voucher && `By Voucher: ${rupees(voucher)}`,
    money && `Refunded: ${rupees(money)}`,
    returned && `Health Credits Returned: ${healthCredits(returned)}`,
  ].filter((line) => line !== 0);
}

/** What has become of a refund, in the words of orders. */
export function refundStatus(refund: Pick<Refund, 'amount' | 'at' | 'hasFailed'>) {
  if (!isBack(refund)) return 'REFUND_REQUEST_RAISED';
  return refund.hasFailed ? 'REFUND_FAILED' : 'REFUND_SUCCESSFUL';
}
