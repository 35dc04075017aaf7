import { getUserSubscriptionStatus } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';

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
