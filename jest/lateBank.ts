import {
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import type { VeloraClient } from '@/graphql/client/client';

/** Pays an order at a bank that decides when it is told to. */
export async function handedToBank(client: VeloraClient, order_id: string) {
  const netbankingPayment = { order_id, payment_method: 'NB_VARA', payment_method_type: 'NB' } as const;
  const started = await initiateMockNetbankingPayment(client, { netbankingPayment });
  const decide = (status: 'SUCCESS' | 'FAILED' | 'PENDING') =>
    initiateMockTransactionStatus(client, { status, txn_id: started!.txn_id! });
  await decide('PENDING');
  return decide;
}

/** A back end that knows of one payment, and how it stands. */
export const bankSays = (payment_status: string) =>
  ({
    query: async () => ({ data: { getOrderInternal: { payment_status } } }),
  }) as unknown as VeloraClient;
