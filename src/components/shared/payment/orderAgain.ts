import type { VeloraClient } from '@/graphql/client/client';
import { isMemberByNow, lastingMembership } from '@/helpers/membership/memberships';
import { whatChanged } from '@/helpers/payments/shownTerms';
import { askWhatIsHeld } from '@/helpers/settle';
import type { Patient } from '@/providers/appCommonValues';
import type { BusinessLine, PaymentParams } from './types';

/** The payment that failed, and who made it. */
export type FailedPayment = Pick<
  PaymentParams,
  'paymentId' | 'orderDetails' | 'customerId' | 'modifiedOrder' | 'selectedOrvanaPlan'
> & { currentPatient: Patient | undefined };

/** Places the order again under a new payment, and gives what the payment screen needs for it. */
type OrderAgain = (client: VeloraClient, failed: FailedPayment) => Promise<PaymentParams>;

/** How each product line orders again. The shell fills it in; the lines that are missing cannot. */
export const ordersAgain: Partial<Record<BusinessLine, () => Promise<OrderAgain>>> = {};

/** The product line's own reason, for the user to read. */
export class OrderRefused extends Error {}

/** The membership that was ordered along, unless the family has bought one since. */
export const planStillNeeded = async <Plan>(client: VeloraClient, plan: Plan | null | undefined) =>
  plan && !(await askWhatIsHeld(() => lastingMembership(client))) ? plan : undefined;

/** What was ordered at the full price costs members less: who has become one since is to order it anew. */
export async function confirmFullPrice(client: VeloraClient) {
  if (await askWhatIsHeld(() => isMemberByNow(client)))
    throw new OrderRefused(whatChanged({}, { 'Orvana membership': 'active' }));
}
