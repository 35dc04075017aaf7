import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { appGlobalCache } from '@/helpers/cache';
import { packagesOf } from '@/helpers/consultations/heldPackages';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';
import { useCurrentPatient } from '@/providers/patients';

export type HeldPackage = ReturnType<typeof packagesOf>[number];

async function cachedPackages() {
  try {
    return JSON.parse((await appGlobalCache.get<string>('packageData')) ?? '[]') as HeldPackage[];
  } catch (error) {
    void CommonBugFender('GetCachePackageErr', error);
    return [];
  }
}

/** The consultation packages that the user holds, at first as they were at the last start. */
export function usePackages(isFromLink: boolean) {
  const client = useClient();
  const patient = useCurrentPatient();
  const isFocused = useIsFocused();
  const loads = useNewestWins();
  const wasLeft = useRef(false);
  const [packages, setPackages] = useState<HeldPackage[]>([]);

  async function fetchPackages() {
    const mobile = await storage.get('phoneNumber');
    const { data } = await getUserSubscriptions(client, `+91${mobile ?? ''}`);
    const response = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response;
    if (!response) throw new Error('The answer holds no subscriptions');
    return packagesOf(response);
  }

  const load = useEffectEvent((isOpening: boolean) =>
    loads.run(
      async (isNewest) => {
        const known = isOpening ? await cachedPackages() : [];
        if (known.length && isNewest()) setPackages(known);
        return fetchPackages();
      },
      {
        onAnswer: setPackages,
        onFailure(error) {
          const operation = 'GetAllUserSubscriptionsWithPlanBenefitsV2';
          postCTConsultAPIError(patient, 'appointment_listing_screen', operation, error);
          void CommonBugFender('GetUserSubsErr', error);
        },
      },
    ),
  );
  useEffect(() => {
    if (!isFocused) wasLeft.current = true;
    else if (wasLeft.current || !isFromLink) load(!wasLeft.current);
  }, [isFocused, isFromLink]);

  return packages;
}
