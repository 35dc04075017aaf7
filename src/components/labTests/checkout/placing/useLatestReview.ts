/*
 * Returns a check that asks for the family's addresses, the plans on sale and the membership side
 * by side, and compares the answers with what the page shows. Both sides pass through `termsOf`,
 * so they are compared under the same labels and in the same wording. Without a difference the
 * check resolves to true and the order may go on. Otherwise the latest address and membership are
 * written to the cart and the route, and it resolves to false, so that the user can look again. A
 * failed request rejects, which is left to the caller.
 */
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
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { CartAddress } from '@/providers/diagnosticsCartValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { useLatestFamily } from '../../place/useLatestAddresses';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import type { Review } from '../review/types';

/** Whom the order is for, and where they are visited. */
type Visit = { patients: string; place?: PlaceAddress };

/**
 * A plan in the cart comes before the membership: its price is the term, even for a member. If a
 * plan's price goes from 999 to 1199, the third term differs. If the plan is no longer sold, the
 * term becomes 'active' for a member and undefined for others.
 */
const termsOf = ({ patients, place }: Visit, plan: MembershipPlan | undefined, isMember: boolean) => ({
  Patients: patients,
  Address: place && formatAddressForApi(place),
  'Orvana membership': plan ? rupees(plan.currentSellingPrice) : isMember ? 'active' : undefined,
});

/**
 * Confirms that patients, address and membership are still as the page shows them. Somebody else of the family may
 * have changed them: then the user is told, and the page shows what is true. What the tests cost the back end says with
 * the order.
 */
export function useLatestReview({ mode, address, selectedCart }: Review, plan: MembershipPlan | undefined) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const receivers = useAppCommonData();
  const { currentPatient, allCurrentPatients: knownFamily } = useAllCurrentPatients();
  const latestFamily = useLatestFamily();
  const tellChanges = useTellChanges();
  // A placed order keeps the patient and the address that it was given.
  const isVisitOpen = mode === 'new';
  const wasMember = cart.isDiagnosticOrvanaSubscription;

  // Walks the family that the page knows, so names and their order stay the same on both sides of
  // the comparison. A difference arises when somebody is missing from `family`: with patients A
  // and B in the cart and B gone, 'A, B' becomes 'A'.
  const namesIn = (family: readonly Patient[]) =>
    knownFamily
      .filter(({ id }) => selectedCart.some(({ patientId }) => patientId === id))
      .flatMap(({ id, firstName }) => (family.some((one) => one.id === id) ? (firstName ?? '') : []))
      .join(', ');

  async function latestVisit() {
    const { family, addresses } = await latestFamily();
    // An address that was deleted meanwhile leaves `place` undefined, which counts as a change and
    // later takes it out of the cart.
    return { patients: namesIn(family), place: addresses.find(({ id }) => id === address?.id) };
  }

  function showAddress(latest: SavedAddress | undefined) {
    // One pass covers both cases: the matching entry is replaced by `latest`, or dropped where
    // `latest` is undefined, because `flatMap` flattens the empty list away.
    cart.setAddresses((known) =>
      known.flatMap<CartAddress>((one) => (one.id === address?.id ? (latest ?? []) : one)),
    );
    // The route holds its own copy of the address, so it has to change along with the cart. The
    // slot input goes too, rather than staying beside a different address.
    navigation.setParams({ selectedAddress: latest, slotsInput: undefined });
  }

  async function showMembership(latest: MembershipPlan | undefined, isMember: boolean) {
    // A plan that is still sold is put in again with its latest details, and nothing more is
    // needed. The lines below are for a plan that is gone, or for a membership that began or ended
    // elsewhere.
    if (latest) return setSelectedOrvanaMembershipPlan(latest, cart);
    if (plan) refuseOrvanaPlan(cart);
    cart.setIsDiagnosticOrvanaSubscription(isMember);
    await fetchSubscriptionsByStatus(client, currentPatient?.mobileNumber ?? '', receivers, true);
  }

  return async () => {
    // Questions that do not apply are answered with a value that shows no change: no visit for a
    // placed order, no plans where none is in the cart, the known membership for a resample. If
    // one request fails, the whole check fails.
    const asked = Promise.all([
      isVisitOpen ? latestVisit() : undefined,
      plan ? plansOnSale(client) : [],
      // A second sample costs nobody anything.
      mode === 'resample' ? wasMember : isMemberByNow(client),
    ]);
    const [latest, plans, isMember] = await inTime(asked, 'Asking what has changed');
    // Without a plan the list is empty, so an undefined `subPlanId` cannot match anything by
    // accident.
    const latestPlan = plans.find(({ subPlanId }) => subPlanId === plan?.subPlanId);
    const shown: Visit = { patients: namesIn(knownFamily), place: address };
    // Where the visit was not asked for, the shown one stands on both sides and cannot differ.
    const now = termsOf(latest ?? shown, latestPlan, isMember);
    if (!tellChanges(termsOf(shown, plan, wasMember), now)) return true;
    // Runs on any difference, also when the address itself is unchanged; it then puts back the
    // same address and clears the slot input.
    if (latest) showAddress(latest.place);
    if (plan || isMember !== wasMember) await showMembership(latestPlan, isMember);
    return false;
  };
}
