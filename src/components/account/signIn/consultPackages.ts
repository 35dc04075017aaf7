/*
 * Fetches a user's subscriptions, reduces them to the active consultation packages and caches
 * these as JSON text under `packageData`. The reduction is a pure function apart from the fetch,
 * so it can be tested with plain objects.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { appGlobalCache } from '@/helpers/cache';
import { CommonBugFender } from '@/helpers/logging';
import { g } from '@/helpers/safeAccess';

type Benefit = { attribute_type?: { used?: number | null } | null };
type Subscription = {
  plan_vertical?: string;
  status?: string;
  is_one_tap_consultation_plan?: boolean;
  sub_plan_id?: string;
  name?: string;
  benefits?: Benefit[] | null;
  subscriptionEndDate?: string;
  post_purchase_background_image_url?: string;
  subscription_id?: string;
};

/**
 * Missing benefits, types or counts add 0: uses of 1, null and 2 make 3.
 */
const usesOf = (benefits: Benefit[] | null | undefined) =>
  (benefits ?? []).reduce((uses, { attribute_type }) => uses + (attribute_type?.used ?? 0), 0);

/** The consultation packages that a user holds, out of the subscriptions by plan family. */
export function packagesOf(response: unknown) {
  // A null or missing family counts as an empty list, so the result is then an empty array.
  const subscriptions = (g(response, 'VELORA_CONSULT') ?? []) as Subscription[];
  return subscriptions
    .filter(
      (one) =>
        one.plan_vertical === 'Consult' && one.status === 'active' && !one.is_one_tap_consultation_plan,
    )
    .map((one) => ({
      packageId: one.sub_plan_id,
      name: one.name,
      booked: usesOf(one.benefits),
      validTill: one.subscriptionEndDate,
      banner: one.post_purchase_background_image_url,
      subscriptionId: one.subscription_id,
    }));
}

/** Keeps the user's consultation packages at hand for home. */
export async function cacheConsultPackages(client: VeloraClient, phoneNumber: string) {
  try {
    const { GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS } =
      await import('@/graphql/documents/payments/membership');
    // The prefix is added here, so `phoneNumber` must come without it. `no-cache` makes the query
    // go to the network and keeps the answer out of the client's cache.
    const { data } = await client.query({
      query: GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS,
      variables: { mobile_number: `+91${phoneNumber}` },
      fetchPolicy: 'no-cache',
    });
    const packages = packagesOf(g(data, 'GetAllUserSubscriptionsWithPlanBenefitsV2', 'response'));
    // An empty result is stored too, as `[]`, so packages that have ended do not linger.
    await appGlobalCache.set('packageData', JSON.stringify(packages));
  } catch (error) {
    // The error goes no further, which lets callers start this without awaiting it.
    void CommonBugFender('GetUserSubsErr', error);
  }
}
