import { twoDecimals } from '@/helpers/money';

/** How an amount is paid: by voucher, with health credits, and the rest in another way. */
export function splitAmount(amount: number, voucher: number, credits: number) {
  const rest = twoDecimals(amount - voucher);
  if (credits <= 0) return { toPay: rest, burnt: 0 };
  if (credits >= rest) return { toPay: 0, burnt: rest };
  // Less than a rupee cannot be paid online.
  const burnt = rest - credits < 1 ? Math.max(0, credits - 1) : credits;
  return { toPay: twoDecimals(rest - burnt), burnt: twoDecimals(burnt) };
}
