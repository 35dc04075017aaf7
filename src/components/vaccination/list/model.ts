import {
  corporatePlansOf,
  vaccinationIn,
  withGroup,
  type PlansByGroup,
} from '@/helpers/membership/heldPlans';
import { fullName, ifKnown, nameFormater } from '@/helpers/text';
import type { HeldBooking } from '../bookings';
import { dateOfVisit, modeOf, siteLine } from '../labels';
import type { VaccineBookingParams } from '../booking/params';

/** What an employer pays for, if anybody does: of the given plan where there are several. */
export function coverageIn(plans: PlansByGroup, subscriptionId?: string): VaccineBookingParams {
  const employers = withGroup(corporatePlansOf(plans));
  const found =
    vaccinationIn(employers.filter(({ _id }) => _id === subscriptionId)) ?? vaccinationIn(employers);
  if (!found) return { isCorporateSubscription: false };
  const { plan, benefit } = found;
  return {
    isCorporateSubscription: true,
    subscriptionId: plan.subscription_id ?? plan._id,
    subscriptionInclusionId: benefit._id,
    // Missing in plans that do not count the vaccinations.
    remainingVaccineSlots: benefit.attribute_type?.remaining,
  };
}

export function nameIn({ patient_info: person }: HeldBooking) {
  const name = fullName(person);
  const relation = person?.relation;
  return relation && relation !== 'ME' ? `${name} | ${nameFormater(relation)}` : name;
}

/** What the card of a booking tells, in its order. */
export function detailsOf({ resource_session_details: slot, dose_number, payment_type }: HeldBooking) {
  return {
    time: [dateOfVisit(slot?.start_date_time), slot?.session_name],
    // Too long for one line, it breaks before the dose and not within a word.
    vaccine: [`${slot?.vaccine_type ?? ''}\u200B${ifKnown`(${dose_number} DOSE)`}`],
    site: [siteLine(slot?.resource_detail)],
    mode: [modeOf(payment_type)],
  };
}
