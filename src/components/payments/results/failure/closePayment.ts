import type { VeloraClient } from '@/graphql/client/client';
import { CANCEL_PAYMENT } from '@/graphql/documents/payments/orders';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf, type PaymentState } from '@/helpers/payments/paymentStates';
import { settle } from '@/helpers/settle';

/** `inCash`: nothing was paid, and the order is as it was before, to be paid in cash. */
type Outcome = 'paid' | 'inCash' | 'failed' | 'refunded';

const outcomes: Partial<Record<PaymentState, Outcome>> = {
  paid: 'paid',
  inCash: 'inCash',
  failed: 'failed',
  refunded: 'refunded',
};

/**
 * Gives a payment up that the bank has not decided on, so that it cannot be taken beside the next one. Tells how
 * it ended: the money may have arrived at the last moment.
 */
export const closePayment = (client: VeloraClient, paymentId: string) =>
  settle({
    send: async (): Promise<Outcome> => {
      const variables = { payment_order_id: paymentId };
      const { data } = await client.mutate({ mutation: CANCEL_PAYMENT, variables });
      if (!data.cancelPaymentOrder?.success) throw new Error('The payment is not cancelled');
      return 'failed';
    },
    ask: () => paymentStatusOf(client, paymentId),
    resultIn: (status) => outcomes[paymentStateOf(status)],
  });
