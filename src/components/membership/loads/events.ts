import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';
import { store } from '@/store/store';
import type { Subscription } from './plans';

type Viewer = { patient?: Patient; family: readonly Patient[]; source?: string };

/** Somebody looks at the page of the Orvana membership. */
export function membershipPageViewed(membership: Subscription, { patient, family, source }: Viewer) {
  const validity = store.getState().orvanaMembership.orvanaPlanValidity;
  const plan = membership.plan_summary?.find(({ subPlanId }) => subPlanId === validity?.plan_id);
  postCleverTapEvent(CleverTapEventName.ORVANA_MEMBERSHIP_PAGE_VIEWED, {
    navigation_source: source,
    plan_id: validity?.plan_id,
    orvana_end_date: validity?.endDate,
    orvana_start_date: validity?.startDate,
    customer_id: patient?.id,
    duration_in_months: plan?.durationInMonth,
    user_type: getUserType(family),
    price: plan?.price,
    source_identifier: validity?.source_identifier,
    corporate_name: patient?.partnerId,
  });
}
