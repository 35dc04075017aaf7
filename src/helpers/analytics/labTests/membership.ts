/*
 * Reports on the paid membership as it is met in the diagnostics flow. One function tells which
 * benefits apply and sends nothing for users without members' prices. The others are made by a
 * small factory that binds an event name and returns a function of the membership state and the
 * source. Those events merge the patient's attributes with a flat summary of the offered plan and
 * its validity, which is also exported for use on its own.
 */
import type { Maybe } from '@/common/maybe';
import { getOrvanaNoSubscriptionText } from '@/helpers/membership/membershipPlans';
import { getUserType } from '@/helpers/profiles';
import { createPatientAttributes } from '../builders';
import { setOrvanaMembershipType } from '../membership';
import type { CleverTapEvent } from '../names';
import type { Profile } from '../people';
import { yesNo } from '../pharmacyCart';
import { tell, type About } from './attributes';

export type Validity = Maybe<{ startDate?: Maybe<string>; endDate?: Maybe<string> }>;

type Benefits = About & { validity?: Validity; hasPlan?: boolean };

/** Sent for users with members' prices. `hasPlan` is false for those who are only buying the plan. */
export function postOrvanaBenefitsAppliedEvent({ patient, validity, hasPlan, isMember }: Benefits) {
  // Having members' prices is the condition, not owning the plan: a user with `isMember` true and
  // `hasPlan` false is still told, with 'Orvana Member' as 'No'.
  if (!isMember) return;
  // The type is worked out from the two dates, so 2024-01-10 to 2024-07-10 gives 'Half Yearly'.
  // They are made into text first, and a missing one is passed as 'undefined'.
  tell('App orvana benefits - Diagnostics', () => ({
    'Patient UHID': patient?.uhid,
    'Mobile Number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    'Orvana Member': yesNo(hasPlan),
    'Membership Type': setOrvanaMembershipType(String(validity?.startDate), String(validity?.endDate)),
    'Orvana Membership Start Date': validity?.startDate,
    'Orvana Membership End Date': validity?.endDate,
  }));
}

type MembershipState = {
  currentPatient: Maybe<Profile>;
  allCurrentPatients: unknown;
  /** The plan that is offered. */
  orvanaData: Maybe<{
    subPlanId?: Maybe<string>;
    durationInMonth?: Maybe<number>;
    currentSellingPrice?: Maybe<number | string>;
  }>;
  /**
   * Missing or without dates when there is no subscription; both dates then read as the text for
   * that case.
   */
  orvanaPlanValidity: Validity;
};

/**
 * The `||` puts the fallback text in place of an empty date as well as a missing one. These keys
 * are spread after the patient's, so on a clash they win.
 */
export const getCleverTapOrvanaMemberAttributes = (state: MembershipState, source: string) => ({
  customer_id: state.currentPatient?.id,
  orvana_planid: state.orvanaData?.subPlanId,
  orvana_end_date: state.orvanaPlanValidity?.endDate || getOrvanaNoSubscriptionText(),
  orvana_start_date: state.orvanaPlanValidity?.startDate || getOrvanaNoSubscriptionText(),
  user_type: getUserType(state.allCurrentPatients),
  navigation_source: source,
  duration_in_months: state.orvanaData?.durationInMonth,
  price: state.orvanaData?.currentSellingPrice,
});

/** `source` is one of `ORVANA_PLAN_VIEWED_SOURCE`. */
const planEvent = (name: CleverTapEvent) => (state: MembershipState, source: string) =>
  tell(name, () => ({
    ...createPatientAttributes(state.currentPatient),
    ...getCleverTapOrvanaMemberAttributes(state, source),
  }));

/**
 * Built while the module loads, so `planEvent` has to be defined above these lines.
 */
export const DiagnosticOrvanaMembershipAddedToCart = planEvent('Orvana Plan to Cart');
export const DiagnosticOrvanaMembershipPlansViewed = planEvent('Orvana Pop up viewed');
export const DiagnosticOrvanaMembershipRemoved = planEvent('Orvana Plan Removed from cart');
