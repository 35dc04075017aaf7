import { PAYMENT_GATEWAY_ERROR_CODE } from '@/config/tables/paymentMethods';
import type { EligibleMethod } from '@/platform/payments';

const { LINKING_REQUIRED } = PAYMENT_GATEWAY_ERROR_CODE;

/** For these reasons an account cannot pay now, whatever its limit. */
const blocking = ['pending_bill', 'insufficient_credit', 'unable_to_process', 'user_unauthorized'];

type Eligible = EligibleMethod | undefined;
type Account = { current_balance?: number | null } | undefined;

/** An account that pays later pays at once, has to be linked or asked first, or is of no use for the amount. */
export function payLaterState(
  amount: number,
  eligible: Eligible,
  account: Account,
): 'ready' | 'link' | 'none' {
  const { gatewayErrorCode = '', balance } = eligible ?? {};
  const wantsLink = gatewayErrorCode === LINKING_REQUIRED;
  const limits = [balance, account?.current_balance];
  if (blocking.includes(gatewayErrorCode)) return 'none';
  if (wantsLink && !account) return 'link';
  if (limits.some((limit) => typeof limit === 'number' && limit >= amount)) return 'ready';
  return limits.every(Boolean) && !wantsLink ? 'none' : 'link';
}

/** Whether an account that is not linked is reason enough to speak of preferred methods. */
export const canPayLater = (amount: number, eligible: Eligible) =>
  !!eligible?.isEligible &&
  !blocking.includes(eligible.gatewayErrorCode ?? '') &&
  ((eligible.balance ?? 0) >= amount || eligible.gatewayErrorCode === LINKING_REQUIRED);
