/*
 * Turns an order into a payment order through createInternalOrder and gives back the number that
 * later payment steps refer to. The request runs inside holdOnce, and a caller can supply its own
 * error for a refusal.
 */
import type { VeloraClient } from '@/graphql/client/client';
import type { CREATE_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import type { VariablesOf } from '@/graphql/graphql';
import { holdOnce, SaveError } from '@/helpers/settle';
import { createInternalOrder } from './calls';

type PaymentOrder = VariablesOf<typeof CREATE_INTERNAL_ORDER>['order'];

/** Puts what was ordered under one payment order, and gives its number. */
export const openPayment = (
  client: VeloraClient,
  order: PaymentOrder,
  refused = () => new SaveError('refused'),
): Promise<string> =>
  holdOnce(async () => {
    const created = await createInternalOrder(client, { order });
    // Only an explicit false refuses; a missing flag passes if there is a number. No number is
    // always a refusal.
    if (created?.success === false || !created?.payment_order_id) throw refused();
    return created.payment_order_id;
  });
