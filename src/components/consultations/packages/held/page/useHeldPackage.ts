import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { common } from '@/config/strings/common';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { useCurrentPatient } from '@/providers/patients';
import { usablePackage } from '../../usablePackage';
import { useLeavingNotice } from '../../leaving';
import type { HeldPackageParams, PackageSubscription } from '../../types';

export const SCREEN = 'consult_package_post_purchase';

const GONE = "Seems like the plan dosen't exists anymore or has expired.";
const NOT_LOADED = "Couldn't load the plan details. Please check internet connection.";

/**
 * Loads the package each time that the page comes to the front. No `useLoad`: the former answer is hidden until the
 * new one has come, and a failure is told only on the page.
 */
export function useHeldPackage({ subPlanId, subscriptionId }: HeldPackageParams) {
  const client = useClient();
  const patient = useCurrentPatient();
  const mobile = patient?.mobileNumber;
  const leaveWith = useLeavingNotice(common.uhOh);
  const isFocused = useIsFocused();
  const loads = useNewestWins();
  const [held, setHeld] = useState<PackageSubscription>();
  const [isLoading, setIsLoading] = useState(true);
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    // Consultations may have been booked while the page was covered.
    if (isFocused) setIsLoading(true);
  }

  const load = useEffectEvent((mobileNumber: string) =>
    loads.run(() => getUserSubscriptions(client, mobileNumber), {
      onAnswer({ data }) {
        const response = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response;
        // The user may hold several packages of one plan: the page stays with the one that it has shown.
        const known = subscriptionId ?? held?.subscription_id;
        const found = usablePackage(response, { subPlanId, subscriptionId: known });
        setHeld(found);
        setIsLoading(false);
        if (!found) leaveWith(GONE);
      },
      onFailure(error) {
        setIsLoading(false);
        postCTConsultAPIError(patient, SCREEN, 'GetAllUserSubscriptionsWithPlanBenefitsV2', error);
        leaveWith(NOT_LOADED);
      },
    }),
  );
  useEffect(() => {
    if (isFocused && mobile) load(mobile);
    else loads.stop();
  }, [isFocused, mobile, loads]);

  return { held, isLoading };
}
