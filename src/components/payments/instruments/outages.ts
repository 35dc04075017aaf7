import type { PaymentMethod } from '@/components/shared/payment/types';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';

type Method = Pick<PaymentMethod, 'outage_list'>;

/** How a method works right now; nothing where it works as usual. */
export function outageOf({ outage_list }: Method) {
  const status = outage_list?.[0]?.outage_status;
  return status === OUTAGE_STATUS.DOWN || status === OUTAGE_STATUS.FLUCTUATE ? status : undefined;
}

export const isDown = (method: Method) => outageOf(method) === OUTAGE_STATUS.DOWN;
