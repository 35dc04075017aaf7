import { AppRoutes } from '@/common/routes';
import { ordersSeen } from '@/helpers/payments/bankPayments';
import { ask, dismiss } from './ask';
import type { PushData, PushHost } from './types';

/** They tell of a failure themselves, with ways on that this message would take away. */
const pagesOfPayments: string[] = [AppRoutes.PaymentMethods, AppRoutes.PaymentFailed];

/** Tells that the payment for an order or an appointment has failed. */
export function tellFailedPayment(
  { content }: PushData,
  host: PushHost,
  paidFor: string | undefined,
  leading: Parameters<typeof ask>[3],
) {
  if (pagesOfPayments.includes(host.frontRoute()?.name ?? '')) return;
  ask(host, { description: content }, dismiss, leading);
  void ordersSeen(host.client, [paidFor]);
}
