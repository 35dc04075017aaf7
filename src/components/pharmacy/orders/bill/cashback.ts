import type { Order } from '@/components/shared/orders/medicines/order';
import { isOrder } from '@/helpers/orderStatus';

export type Cashback = Order['amountBreakUp'];

/** The health credits that the order earns; none for an order that was cancelled, failed or came back. */
export const cashbackEarned = (cashback: Cashback | undefined, status: string | null | undefined) =>
  isOrder('failed', status) || isOrder('turnedBack', status) ? 0 : (cashback?.totalCashBack ?? 0);

type CashbackLine = { label: string; amount: number; isOfMembership?: boolean };

/** What the health credits are given for, or only their sum where the back end does not tell. */
export function cashbackLines(cashback: Cashback | undefined): CashbackLine[] {
  const { totalCashBack, orvanaCashBack, couponCashBack } = cashback ?? {};
  const parts = [
    { label: 'Membership Cashback (HC)', amount: orvanaCashBack ?? 0, isOfMembership: true },
    { label: 'Coupon Cashback (HC)', amount: couponCashBack ?? 0 },
  ].filter(({ amount }) => amount);
  return parts.length ? parts : [{ label: 'Total Cashback (HC)', amount: totalCashBack ?? 0 }];
}
