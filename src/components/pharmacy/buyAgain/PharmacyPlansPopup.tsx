/*
 * Opens the shared plans popup with the settings for the pharmacy and puts the chosen plan into
 * the membership store, from where other screens can read its price and id.
 */
import { useDispatch } from 'react-redux';
import { MembershipPlansPopup } from '@/components/shared/plans/chooser/MembershipPopups';
import { banner_context } from '@/config/strings/codes';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { setOrvanaMembershipCharges, setOrvanaSubPlanId } from '@/store/orvanaMembership/slice';

type PharmacyPlansPopupProps = { orvanaEventSource: string; closeModal: () => void };

/** The plans of the membership over a page of the pharmacy. The one chosen goes along with the medicines. */
export function PharmacyPlansPopup(props: PharmacyPlansPopupProps) {
  const dispatch = useDispatch();

  // Without a plan the charges go back to 0 and the stored plan id stays as it was. A plan without
  // a price also counts as 0.
  function choosePlan(plan?: MembershipPlan) {
    dispatch(setOrvanaMembershipCharges(plan?.currentSellingPrice ?? 0));
    if (plan) dispatch(setOrvanaSubPlanId(plan.subPlanId ?? ''));
  }

  return (
    <MembershipPlansPopup
      isConsultJourney={false}
      from={banner_context.PHARMACY_HOME}
      source="Pharma"
      onSelectMembershipPlan={choosePlan}
      {...props}
    />
  );
}
