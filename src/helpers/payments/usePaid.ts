import type { Maybe } from '@/common/maybe';
import { getInternalOrder } from '@/graphql/calls/payments';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { paidInOrder } from './paidBy';

/** How a payment order was paid, and what of it went back; nothing until that is known. */
export function usePaid(paymentId: Maybe<string>) {
  const client = useClient();
  const key = paymentId ?? '';
  const { answer } = useLoad('usePaid_getOrderInternal', () => getInternalOrder(client, key), { key });
  return { paid: paidInOrder(answer), refunds: answer?.refunds };
}
