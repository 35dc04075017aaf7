import { StorageKeys } from '@/common/storageKeys';
import { getUserSubscriptionStatus } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import { storage } from '@/platform/storage';

type Subscription = { _id?: string; end_date?: string; renewNow?: boolean | null };

/** A membership up to a certain day: one that was renewed is another. */
export type Membership = { id: string; endDate: string; mayRenew?: boolean };

/** The running memberships of a mobile number, as the back end has them at this moment. */
export async function askForMemberships(client: VeloraClient, mobile_number: string): Promise<Membership[]> {
  const { data } = await getUserSubscriptionStatus(client, { mobile_number, status: ['active'] });
  const plans = data.GetSubscriptionsOfUserByStatus?.response as
    Record<string, Subscription[] | undefined> | null | undefined;
  return (plans?.VELORA ?? []).map(({ _id, end_date = '', renewNow }) => ({
    id: `${_id} ${end_date}`,
    endDate: end_date,
    mayRenew: Boolean(renewNow),
  }));
}

/** Those of who is signed in. */
const ownMemberships = async (client: VeloraClient) =>
  askForMemberships(client, `+91${(await storage.get(StorageKeys.phoneNumber)) ?? ''}`);

/**
 * To be asked before a membership is sold: the user's own, unless it is about to end. The phone may not have heard
 * of it yet, as when a bank has paid late or somebody has bought it on another phone.
 */
export const lastingMembership = async (client: VeloraClient) =>
  (await ownMemberships(client)).find(({ mayRenew }) => !mayRenew);

/** To be asked before anything is sold that members get for less. */
export const isMemberByNow = async (client: VeloraClient) => (await ownMemberships(client)).length > 0;
