import { AppConfig } from '@/config/AppConfig';
import { getUserSubscriptionStatus } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import { CONSULT_ORDER_PAYMENT_DETAILS } from '@/graphql/documents/payments/history';

type Subscription = { _id?: string; end_date?: string };

/** A membership up to a certain day: one that was renewed is another. */
export type Membership = { id: string; endDate: string };

/** The running memberships of a mobile number, as the back end has them at this moment. */
export async function askForMemberships(client: VeloraClient, mobile_number: string): Promise<Membership[]> {
  const { data } = await getUserSubscriptionStatus(client, { mobile_number, status: ['active'] });
  const plans = data.GetSubscriptionsOfUserByStatus?.response as
    Record<string, Subscription[] | undefined> | null | undefined;
  return (plans?.VELORA ?? []).map(({ _id, end_date = '' }) => ({
    id: `${_id} ${end_date}`,
    endDate: end_date,
  }));
}

/** Whether a bank still decides about a payment for a membership: a second one could be paid as well. */
export async function isMembershipBeingPaid(client: VeloraClient, patientId: string) {
  const { data } = await client.query({
    query: CONSULT_ORDER_PAYMENT_DETAILS,
    variables: { patientId, pageNo: 1, pageSize: 8 },
  });
  return Boolean(
    data.consultOrders?.appointments?.some(
      ({ subscriptionOrderDetails: plan, PaymentOrders: payment }) =>
        plan?.plan_id === AppConfig.Configuration.ORVANA_PLAN_ID && payment?.paymentStatus === 'PENDING',
    ),
  );
}
