import type { ScreenName } from '@/common/navigation';
import { hasEnded, isRunning } from '@/helpers/membership/heldPlans';
import type { Subscription } from '@/store/subscriptions/serverCalls';
import { Constant } from './texts';

type CardDetails = {
  icon_details?: { mobile_version?: string | null } | null;
  cta_details?: { label?: string | null; mobile_action?: string | null }[] | null;
};

/** Where a button of a plan leads to, by route name. */
export type PlanButton = { label: string; route: ScreenName };

/** What a card shows of a plan. `isThere` tells whether a route can be opened: the back end may know newer ones. */
export function planCard(subscription: Subscription, isThere: (route: string) => route is ScreenName) {
  const { icon_details, cta_details } = (subscription.membership_card_details ?? {}) as CardDetails;
  const endDate = subscription.aggregated_end_date ?? subscription.end_date;
  return {
    name: subscription.group_plan?.name ?? '',
    icon: icon_details?.mobile_version || Constant.fallBackIconUrl,
    isActive: isRunning(subscription),
    isEnded: hasEnded(subscription),
    endDate: String(endDate ?? '').split('T')[0],
    invoiceUrl: subscription.payment_reference?.invoice_url ?? '',
    benefits: (subscription.benefits ?? []).flatMap((one) => one?.header_content ?? []).slice(0, 3),
    buttons: (cta_details ?? []).flatMap(({ label, mobile_action: route }): PlanButton[] =>
      label && route && isThere(route) ? [{ label, route }] : [],
    ),
  };
}

export type PlanCard = ReturnType<typeof planCard>;
