/*
 * Loads the membership for users who came by a link, once their mobile number is known, and passes
 * its renewal state on to the app's common data.
 */
import { useEffect, useEffectEvent } from 'react';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import { TEST_LISTING_HEADER_SOURCE } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { store } from '@/store/store';

/** Who follows a link has not passed the page that loads the membership, and prices depend on it. */
export function useMembershipRefresh(movedFrom?: string) {
  const client = useClient();
  const app = useAppCommonData();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  const isFromLink = movedFrom === TEST_LISTING_HEADER_SOURCE.DEEPLINK;

  // As an effect event it sees the latest client and app data without making the effect run again
  // when those change.
  const refresh = useEffectEvent(async (mobile: string) => {
    // The store is read only after this wait, so the renewal flag is the one that holds then. For
    // non-members the flag stays untouched.
    const status = await fetchSubscriptionsByStatus(client, mobile, app);
    if (status?.isOrvanaMember === 'yes')
      app.setIsRenew(store.getState().orvanaMembership.renewNow === 'yes');
  });
  useEffect(() => {
    if (isFromLink && mobileNumber) void refresh(mobileNumber);
  }, [isFromLink, mobileNumber]);
}
