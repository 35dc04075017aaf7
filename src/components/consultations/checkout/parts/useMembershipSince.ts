/*
 * Returns a function that checks, before a checkout goes on, whether a bill shown at the full
 * price or with a plan in it is out of date. It asks for the membership anew; if there is one, it
 * loads the subscriptions, writes the member fee and the subscription into the route's params, and
 * reports the change through tellChanges. It resolves to false where the bill can stand, and
 * otherwise to the answer of tellChanges. A question that fails or takes too long is thrown as a
 * SaveError, so it can't pass for "not a member".
 */
import { useNavigation } from '@react-navigation/native';
import { inTime } from '@/common/inTime';
import type { Navigation } from '@/common/navigation';
import type { Bill } from '@/components/shared/booking/amounts';
import { feeFor } from '@/components/shared/booking/slots/handOver';
import type { CheckoutParams } from '@/components/shared/booking/types';
import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import { useClient } from '@/graphql/client/context';
import { isMemberByNow } from '@/helpers/membership/memberships';
import { rupees } from '@/helpers/money';
import { SaveError } from '@/helpers/settle';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { store } from '@/store/store';

/**
 * Tells whether the family has bought a membership since the page offered one, as nobody is to pay for two, or the full
 * price as a member. The user is told, and the page shows the price for members.
 */
export function useMembershipSince({ doctor, selectedTab, appointmentInput }: CheckoutParams, shown: Bill) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const receivers = useAppCommonData();
  const mobile = useCurrentPatient()?.mobileNumber ?? '';
  const tellChanges = useTellChanges();

  return async () => {
    // A bill can be for a member just because it sells the plan along with the visit. Such a bill
    // is still checked, since the plan may have been bought meanwhile; one for a member without a
    // plan has nothing left to change.
    const isSoldToMember = shown.isForMember && !shown.buysPlan;
    if (!shown.hasMemberPrice || isSoldToMember) return false;
    const isMember = await inTime(isMemberByNow(client), 'Asking for the membership').catch(
      (error: Error) => {
        throw new SaveError('notSaved', error.message);
      },
    );
    if (!isMember) return false;
    await fetchSubscriptionsByStatus(client, mobile, receivers, true);
    // Read from the store at this moment, after the awaited load: a value taken by a hook would
    // date from the render that made this function.
    const userSubscriptionId = store.getState().orvanaMembership.orvanaSubscriptionId;
    navigation.setParams({
      price: feeFor(doctor, selectedTab, true),
      appointmentInput: {
        ...appointmentInput,
        subscriptionDetails: { userSubscriptionId, plan: 'CARE_PLAN' },
      },
    });
    // Without a plan in the bill there is no old amount to name, so the change is told with
    // undefined as its former value.
    const plan = shown.buysPlan ? rupees(shown.planPrice) : undefined;
    return tellChanges({ 'Orvana membership': plan }, { 'Orvana membership': 'active' });
  };
}
