import { corporatePlansOf, vaccinationIn, type PlansByGroup } from '@/components/membership/loads/plans';
import { calendarRead, showDate } from '@/helpers/dates';
import { fullName, nameFormater } from '@/helpers/text';
import type { HeldBooking } from '../bookings';
import { modeOf, siteLine } from '../labels';
import type { BookedVaccineParams } from './params';

/** Whether the user has to say first whether an employer pays. */
export const asksWhoPays = ({ isCorporateSubscription, isVaccineSubscription }: BookedVaccineParams) =>
  isCorporateSubscription === false || !isVaccineSubscription;

/** Vaccinations that the employer still pays for; nothing where the plan does not count them. */
export function remainingIn(plans: PlansByGroup) {
  const vaccination = vaccinationIn(corporatePlansOf(plans));
  if (!vaccination) return 0;
  return (vaccination.benefit.attribute_type as { remaining?: number } | undefined)?.remaining;
}

export function nameIn({ patient_info: person }: HeldBooking) {
  const name = fullName(person);
  const relation = person?.relation;
  return relation && relation !== 'ME' ? `${name} | ${nameFormater(relation)}` : name;
}

/** What the card of a booking tells, in its order. */
export function detailsOf({ resource_session_details: slot, dose_number, payment_type }: HeldBooking) {
  return {
    time: [
      slot?.start_date_time && showDate(calendarRead(slot.start_date_time), 'DD MMM, YYYY'),
      slot?.session_name,
    ],
    vaccine: [`${slot?.vaccine_type ?? ''} (${dose_number ?? ''} DOSE)`],
    site: [siteLine(slot?.resource_detail)],
    mode: [modeOf(payment_type)],
  };
}
