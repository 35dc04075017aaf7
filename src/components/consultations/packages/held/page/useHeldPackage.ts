/*
 * Loads the package that the page shows, keeps it fresh, and leaves the page with a notice when it
 * cannot be shown. Each loss of focus marks the package as old, and isLoading then stays true
 * until the next answer or failure clears the mark.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { common } from '@/config/strings/common';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { g } from '@/helpers/safeAccess';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { usablePackage } from '../../usablePackage';
import { useLeavingNotice } from '../../leaving';
import type { HeldPackageParams, PackageSubscription } from '../../types';

export const SCREEN = 'consult_package_post_purchase';

const GONE = "Seems like the plan dosen't exists anymore or has expired.";
const NOT_LOADED = "Couldn't load the plan details. Please check internet connection.";

export function useHeldPackage({ subPlanId, subscriptionId }: HeldPackageParams) {
  const client = useClient();
  const patient = useCurrentPatient();
  const mobile = patient?.mobileNumber ?? '';
  const leaveWith = useLeavingNotice(common.uhOh);

  const isFocused = useIsFocused();
  /** The user has come back, and sees nothing until it is read anew. */
  const [isOld, setIsOld] = useState(false);
  // The mark is set in the cleanup, which runs when focus is lost and not on the first visit.
  // Setting it in the effect itself would mark a page that has just opened.
  useEffect(() => (isFocused ? () => setIsOld(true) : undefined), [isFocused]);

  const { state, answer: held } = useLoad<PackageSubscription | undefined>(
    'ConsultPackagePostPurchase_held',
    async (known) => {
      const { data } = await getUserSubscriptions(client, mobile);
      const response = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response;
      // An answer that knows of no packages at all says nothing about this one.
      if (!g(response, 'VELORA_CONSULT')) return known ?? {};
      // The user may hold several packages of one plan: the page stays with the one that it has shown.
      return usablePackage(response, { subPlanId, subscriptionId: subscriptionId || known?.subscription_id });
    },
    {
      key: mobile,
      isLive: true,
      onAnswer(found) {
        setIsOld(false);
        // Only undefined means that the package is gone. The empty object returned when nothing is
        // known yet is truthy, so it does not close the page.
        if (!found) leaveWith(GONE);
      },
      onFailure(error, known) {
        setIsOld(false);
        postCTConsultAPIError(patient, SCREEN, 'GetAllUserSubscriptionsWithPlanBenefitsV2', error);
        // A failed refresh is silent while the user stays on a page that already shows a package.
        // It closes the page when nothing was loaded before, or when the user has come back and
        // would otherwise see stale facts.
        if (isOld || !known) leaveWith(NOT_LOADED);
      },
    },
  );

  useOrdersSeen(held?.subscription_id);
  return { held, isLoading: isOld || state === 'loading' };
}
