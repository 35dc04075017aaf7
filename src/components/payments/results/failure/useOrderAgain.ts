import { ordersAgain, type FailedPayment } from '@/components/shared/payment/orderAgain';
import type { BusinessLine, PaymentParams } from '@/components/shared/payment/types';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';

type Failed = Omit<FailedPayment, 'currentPatient'> & { businessLine: BusinessLine };

export const canOrderAgain = (businessLine: BusinessLine) => businessLine in ordersAgain;

/** A failed payment spends its order: this places it again, and gives what the payment screen needs for it. */
export function useOrderAgain() {
  const client = useClient();
  const currentPatient = useCurrentPatient();

  return async function orderAgain({ businessLine, ...failed }: Failed): Promise<PaymentParams> {
    const onRetry = await ordersAgain[businessLine]?.();
    if (!onRetry) throw new Error(`Payments for ${businessLine} cannot be repeated`);
    return onRetry(client, { ...failed, currentPatient });
  };
}
