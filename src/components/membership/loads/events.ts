/*
 * Builds the properties of analytics events about the Orvana membership and sends the one for a
 * page view. The plan id and the dates are read from the store at the moment of the call, while
 * length and price come from the plan in the given list that has the same id. The store therefore
 * has to hold the membership before an event is sent.
 */
import type { Subscription } from '@/helpers/membership/heldPlans';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';
import { store } from '@/store/store';

type Viewer = { patient?: Patient; family: readonly Patient[]; source?: string };

type Plan = { subPlanId?: string; durationInMonth?: number; price?: number };

const validityOf = () => store.getState().orvanaMembership.orvanaPlanValidity;

/** The Orvana membership as events tell of it; its plan is one of those that are sold. */
export function aboutMembership(plans: readonly Plan[] | null | undefined, viewer: Viewer) {
  const { patient, family, source } = viewer;
  const validity = validityOf();
  // Without a list, or with no plan of the stored id, length and price are undefined and the rest
  // of the event is still built.
  const plan = plans?.find(({ subPlanId }) => subPlanId === validity?.plan_id);
  return {
    navigation_source: source,
    plan_id: validity?.plan_id,
    orvana_end_date: validity?.endDate,
    orvana_start_date: validity?.startDate,
    customer_id: patient?.id,
    duration_in_months: plan?.durationInMonth,
    user_type: getUserType(family),
    price: plan?.price,
  };
}

/** Somebody looks at the page of the Orvana membership. */
export const membershipPageViewed = (membership: Subscription, viewer: Viewer) =>
  postCleverTapEvent(CleverTapEventName.ORVANA_MEMBERSHIP_PAGE_VIEWED, {
    ...aboutMembership(membership.plan_summary, viewer),
    source_identifier: validityOf()?.source_identifier,
    corporate_name: viewer.patient?.partnerId,
  });
