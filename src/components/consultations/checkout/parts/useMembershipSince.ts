import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { Bill } from '@/components/shared/booking/amounts';
import { feeFor } from '@/components/shared/booking/slots/handOver';
import type { CheckoutParams } from '@/components/shared/booking/types';
import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import { useClient } from '@/graphql/client/context';
import { lastingMembership } from '@/helpers/membership/memberships';
import { rupees } from '@/helpers/money';
import { askWhatIsHeld } from '@/helpers/settle';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { store } from '@/store/store';

/**
 * Tells whether the family has bought a membership since the page offered one, as nobody is to pay for two. The user
 * is told, and the page shows the price for members.
 */
export function useMembershipSince({ doctor, selectedTab, appointmentInput }: CheckoutParams, shown: Bill) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const receivers = useAppCommonData();
  const mobile = useCurrentPatient()?.mobileNumber ?? '';
  const tellChanges = useTellChanges();

  return async () => {
    if (!shown.buysPlan || !(await askWhatIsHeld(() => lastingMembership(client)))) return false;
    await fetchSubscriptionsByStatus(client, mobile, receivers, true);
    const userSubscriptionId = store.getState().orvanaMembership.orvanaSubscriptionId;
    navigation.setParams({
      price: feeFor(doctor, selectedTab, true),
      appointmentInput: {
        ...appointmentInput,
        subscriptionDetails: { userSubscriptionId, plan: 'CARE_PLAN' },
      },
    });
    return tellChanges({ 'Orvana membership': rupees(shown.planPrice) }, {});
  };
}
