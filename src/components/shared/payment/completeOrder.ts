import { orderRefused } from '@/components/shared/booking/errors';
import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import { CREATE_ORDER } from '@/graphql/documents/payments/orders';
import { storeCode } from '@/graphql/thisDevice';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { noResult, settle } from '@/helpers/settle';

/** Whether an order is placed for good. What is left to pay in cash counts as paid. */
export const isCompleted = async (client: VeloraClient, paymentId: string) =>
  ['paid', 'inCash'].includes(paymentStateOf(await paymentStatusOf(client, paymentId)));

/** Places an order for good that takes no online payment: it is free of charge, or paid in cash or by health credits. */
export function completeOrder(
  client: VeloraClient,
  paymentId: string,
  { cash = 0, credits = 0 }: { cash?: number; credits?: number } = {},
) {
  return settle({
    send: async () => {
      const { data } = await client.mutate({
        mutation: CREATE_ORDER,
        variables: {
          order_input: {
            payment_order_id: paymentId,
            health_credits_used: credits,
            cash_to_collect: cash,
            prepaid_amount: 0,
            store_code: storeCode,
            is_mobile_sdk: true,
            return_url: AppConfig.Configuration.baseUrl,
          },
        },
      });
      const status = data.createOrderV2?.payment_status;
      if (!status) throw noResult();
      if (paymentStateOf(status) !== 'paid') throw orderRefused();
      return true;
    },
    ask: () => isCompleted(client, paymentId),
    resultIn: (isThere) => isThere || undefined,
  });
}
