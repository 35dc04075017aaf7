/*
 * Picks the running consultation packages out of a user's subscriptions and keeps them as JSON in
 * the application's cache. Subscriptions are fetched by phone number, filtered, cut down to the
 * fields of a package and stored under one key. Failed requests and empty answers end in a report,
 * and what was cached before stays.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { appGlobalCache } from '@/helpers/cache';
import { CommonBugFender } from '@/platform/logging';
import { g } from '@/helpers/safeAccess';

type Benefit = { attribute_type?: { used?: number | null } | null };
export type Subscription = {
  plan_vertical?: string;
  status?: string;
  subscriptionStatus?: string;
  is_one_tap_consultation_plan?: boolean | number | null;
  sub_plan_id?: string;
  name?: string;
  benefits?: Benefit[] | null;
  subscriptionEndDate?: string;
  post_purchase_background_image_url?: string;
  subscription_id?: string;
};

/**
 * Adds up the uses of all benefits, with a missing count as zero: 2, null and 1 give 3.
 */
const usesOf = (benefits: Benefit[] | null | undefined) =>
  (benefits ?? []).reduce((uses, { attribute_type }) => uses + (attribute_type?.used ?? 0), 0);

export const heldPackage = (one: Subscription) => ({
  packageId: one.sub_plan_id,
  name: one.name,
  booked: usesOf(one.benefits),
  validTill: one.subscriptionEndDate,
  banner: one.post_purchase_background_image_url,
  subscriptionId: one.subscription_id,
});

/** The consultation packages that a user holds, out of the subscriptions by plan family. */
export function packagesOf(response: unknown) {
  // An answer without this plan family gives an empty list, not an error.
  const subscriptions = (g(response, 'VELORA_CONSULT') ?? []) as Subscription[];
  // The one-tap mark may be a boolean or a number, so any truthy value keeps the plan out.
  return subscriptions
    .filter(
      (one) =>
        one.plan_vertical === 'Consult' && one.status === 'active' && !one.is_one_tap_consultation_plan,
    )
    .map(heldPackage);
}

/** Has the user's consultation packages at hand for home, out of their subscriptions by plan family. */
export async function keepConsultPackages(response: unknown) {
  try {
    // Thrown inside the try so that it is reported below and the cache is not overwritten. An
    // answer that merely holds no packages does get through, and stores an empty list.
    if (!response) throw new Error('The answer holds no subscriptions');
    await appGlobalCache.set('packageData', JSON.stringify(packagesOf(response)));
  } catch (error) {
    void CommonBugFender('GetUserSubsErr', error);
  }
}

/**
 * Expects the number without its country code, which is added here. A failed request becomes
 * undefined, which the next step reports as an answer without subscriptions.
 */
export async function cacheConsultPackages(client: VeloraClient, phoneNumber: string) {
  const { getUserSubscriptions } = await import('@/graphql/calls/membership');
  const answer = await getUserSubscriptions(client, `+91${phoneNumber}`).catch(() => undefined);
  await keepConsultPackages(answer?.data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response);
}
