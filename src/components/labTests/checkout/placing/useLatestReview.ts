import { useNavigation } from '@react-navigation/native';
import { inTime } from '@/common/inTime';
import type { Navigation } from '@/common/navigation';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { refuseOrvanaPlan, setSelectedOrvanaMembershipPlan } from '@/components/shared/plans/labTestPlans';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import { useClient } from '@/graphql/client/context';
import { formatAddressForApi } from '@/helpers/address';
import { isMemberByNow } from '@/helpers/membership/memberships';
import { plansOnSale, type MembershipPlan } from '@/helpers/membership/membershipPlans';
import { rupees } from '@/helpers/money';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { CartAddress } from '@/providers/diagnosticsCartValues';
import { useCurrentPatient } from '@/providers/patients';
import { useLatestAddresses } from '../../place/useLatestAddresses';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import type { Review } from '../review/types';

const termsOf = (address: PlaceAddress | undefined, plan: MembershipPlan | undefined, isMember: boolean) => ({
  Address: address && formatAddressForApi(address),
  'Orvana membership': plan ? rupees(plan.currentSellingPrice) : isMember ? 'active' : undefined,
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
  const wasMember = cart.isDiagnosticOrvanaSubscription;

  const latestAddress = async () => (await latestAddresses()).find(({ id }) => id === address?.id);

  function showAddress(latest: SavedAddress | undefined) {
    cart.setAddresses((known) =>
      known.flatMap<CartAddress>((one) => (one.id === address?.id ? (latest ?? []) : one)),
    );
    navigation.setParams({ selectedAddress: latest, slotsInput: undefined });
  }

  async function showMembership(latest: MembershipPlan | undefined, isMember: boolean) {
    if (latest) return setSelectedOrvanaMembershipPlan(latest, cart);
    if (plan) refuseOrvanaPlan(cart);
    cart.setIsDiagnosticOrvanaSubscription(isMember);
    await fetchSubscriptionsByStatus(client, currentPatient?.mobileNumber ?? '', receivers, true);
  }

  return async () => {
    const asked = Promise.all([
      isAddressOpen ? latestAddress() : undefined,
      plan ? plansOnSale(client) : [],
      // A second sample costs nobody anything.
      mode === 'resample' ? wasMember : isMemberByNow(client),
    ]);
    const [latest, plans, isMember] = await inTime(asked, 'Asking for address and membership');
    const latestPlan = plans.find(({ subPlanId }) => subPlanId === plan?.subPlanId);
    const now = termsOf(isAddressOpen ? latest : address, latestPlan, isMember);
    if (!tellChanges(termsOf(address, plan, wasMember), now)) return true;
    if (isAddressOpen) showAddress(latest);
    if (plan || isMember !== wasMember) await showMembership(latestPlan, isMember);
    return false;
  };
}
