/*
 * Gives a screen a function that looks up the plans by the reader's mobile number, waits for them,
 * and then sends the event together with the subscription held in the app's common data.
 */
import { useClient } from '@/graphql/client/context';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { getOrvanaPlanDetails } from '@/helpers/membership/membershipPlans';
import { useAppCommonData } from '@/providers/AppCommonData';
import { membershipViewed, type Reader } from './events';

/** Tells analytics that the membership was shown, and which one the reader has. */
export function useMembershipViewed(reader: Reader) {
  const client = useClient();
  const { orvanaSubscription } = useAppCommonData();
  return async (event: CleverTapEvent, source?: string) => {
    const mobileNumber = reader.patient?.mobileNumber;
    // Without a mobile number nothing is asked, and the event goes out with an empty list.
    const plans = mobileNumber ? await getOrvanaPlanDetails(mobileNumber, client) : [];
    membershipViewed(event, reader, source, orvanaSubscription, plans);
  };
}
