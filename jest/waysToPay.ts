import { GET_PAYMENT_METHODS } from '@/graphql/documents/payments/orders';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { planBuyer } from './planBuyer';

/** Somebody with an amount to pay, and what the back end offers for that. */
export async function waysToPay(mobile: string, amount: number) {
  const buyer = await planBuyer(mobile);
  const paymentId = await buyer.buy();
  const { data } = await buyer.client.query({
    query: GET_PAYMENT_METHODS,
    variables: { payment_order_id: paymentId, prepaid_amount: amount },
  });
  const modes = data.getPaymentMethodsV3!.all_payment_modes!.map((mode) => mode!);
  return {
    ...buyer,
    paymentId,
    modes,
    methodsOf: (name: string) =>
      modes.find((mode) => mode.name === name)!.payment_methods!.map((method) => method!) as PaymentMethod[],
  };
}

/** The same method while it fails, seldom or always. */
export const failing = (method: PaymentMethod, outage_status: 'DOWN' | 'FLUCTUATE'): PaymentMethod => ({
  ...method,
  outage_list: [{ bank_code: method.payment_method_code ?? '', outage_status }],
});
