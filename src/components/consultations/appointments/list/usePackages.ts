/*
 * Loads the user's packages from the cache and from the back end side by side, and returns the
 * better answer there is so far. If the screen was opened from a link, the cache is left out and
 * the back end is asked only once `useIsBack` gives true.
 */
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { appGlobalCache } from '@/helpers/cache';
import { packagesOf } from '@/helpers/consultations/heldPackages';
import { useIsBack } from '@/helpers/useIsBack';
import { useLoad } from '@/helpers/useLoad';
import { storage } from '@/platform/storage';
import { useCurrentPatient } from '@/providers/patients';

export type HeldPackage = ReturnType<typeof packagesOf>[number];

/**
 * A missing entry reads as '[]' and so as no packages; text that is not JSON makes the promise
 * reject.
 */
const cachedPackages = async () =>
  JSON.parse((await appGlobalCache.get<string>('packageData')) ?? '[]') as HeldPackage[];

/** The consultation packages that the user holds, at first as they were at the last start. */
export function usePackages(isFromLink: boolean) {
  const client = useClient();
  const patient = useCurrentPatient();
  const isBack = useIsBack();

  async function fetchPackages() {
    const mobile = await storage.get('phoneNumber');
    const { data } = await getUserSubscriptions(client, `+91${mobile ?? ''}`);
    const response = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response;
    // Thrown instead of returning an empty list, which would count as an answer and hide the
    // cached packages.
    if (!response) throw new Error('The answer holds no subscriptions');
    return packagesOf(response);
  }

  const cached = useLoad('GetCachePackageErr', cachedPackages, { isWanted: !isFromLink });
  const held = useLoad('GetUserSubsErr', fetchPackages, {
    isLive: true,
    isWanted: isBack || !isFromLink,
    onFailure: (error) =>
      postCTConsultAPIError(
        patient,
        'appointment_listing_screen',
        'GetAllUserSubscriptionsWithPlanBenefitsV2',
        error,
      ),
  });
  // `??` lets an empty list from the back end win over the cache, so packages that the user no
  // longer holds disappear.
  return held.answer ?? cached.answer ?? [];
}
