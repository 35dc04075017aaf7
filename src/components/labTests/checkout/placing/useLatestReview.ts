import { useNavigation } from '@react-navigation/native';
import { inTime } from '@/common/inTime';
import type { Navigation } from '@/common/navigation';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { refuseOrvanaPlan, setSelectedOrvanaMembershipPlan } from '@/components/shared/plans/labTestPlans';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import { useClient } from '@/graphql/client/context';
import { formatAddressForApi } from '@/helpers/address';
import { plansOnSale, type MembershipPlan } from '@/helpers/membership/membershipPlans';
import { rupees } from '@/helpers/money';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { CartAddress } from '@/providers/diagnosticsCartValues';
import { useCurrentPatient } from '@/providers/patients';
import { useLatestAddresses } from '../../place/useLatestAddresses';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import type { Review } from '../review/types';

const termsOf = (address?: PlaceAddress, plan?: MembershipPlan) => ({
  Address: address && formatAddressForApi(address),
  'Orvana membership': plan && rupees(plan.currentSellingPrice),
});

/**
 * Confirms that address and membership are still as the page shows them. Somebody else of the family may have changed
 * them: then the user is told, and the page shows what is true. What the tests cost the back end says with the order.
 */
export function useLatestReview({ mode, address }: Review, plan: MembershipPlan | undefined) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const receivers = useAppCommonData();
  const currentPatient = useCurrentPatient();
  const latestAddresses = useLatestAddresses();
  const tellChanges = useTellChanges();
  // A placed order keeps the address that it was given.
  const isAddressOpen = mode === 'new';

  const latestAddress = async () => (await latestAddresses()).find(({ id }) => id === address?.id);

  function showAddress(latest: SavedAddress | undefined) {
    cart.setAddresses((known) =>
      known.flatMap<CartAddress>((one) => (one.id === address?.id ? (latest ?? []) : one)),
    );
    navigation.setParams({ selectedAddress: latest, slotsInput: undefined });
  }

  async function showPlan(latest: MembershipPlan | undefined) {
    if (latest) return setSelectedOrvanaMembershipPlan(latest, cart);
    refuseOrvanaPlan(cart);
    await fetchSubscriptionsByStatus(client, currentPatient?.mobileNumber ?? '', receivers, true);
  }

  return async () => {
    const asked = Promise.all([isAddressOpen ? latestAddress() : undefined, plan ? plansOnSale(client) : []]);
    const [latest, plans] = await inTime(asked, 'Asking for address and membership');
    const latestPlan = plans.find(({ subPlanId }) => subPlanId === plan?.subPlanId);
    const now = termsOf(isAddressOpen ? latest : address, latestPlan);
    if (!tellChanges(termsOf(address, plan), now)) return true;
    if (isAddressOpen) showAddress(latest);
    if (plan) await showPlan(latestPlan);
    return false;
  };
}
