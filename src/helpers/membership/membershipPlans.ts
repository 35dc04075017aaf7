import { fetchOrvanaMembershipPlans } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS } from '@/graphql/documents/membership/membership';
import { askUndecided, bankPaymentFor, goods } from '@/helpers/payments/bankPayments';
import { g } from '@/helpers/safeAccess';
import { lastingMembership } from './memberships';

/** A plan of the membership, as it is sold. */
export type MembershipPlan = {
  subPlanId: string;
  currentSellingPrice?: number;
  /** The price before the present offer. */
  price?: number;
  durationInMonth?: number;
  valid_duration?: number | null;
  icon?: string | null;
  /** The plan that is chosen unless the user picks another. */
  defaultPack?: boolean | null;
};

/** The coupon service's answer for a code that is good for a membership. */
export type PlanCoupon = {
  coupon?: string;
  discount?: number;
  message?: string;
  billAmount?: number;
  successMessage?: string;
};

export type PlanSummary = { subPlanId?: string | null; [more: string]: unknown };

/** The plans of the user's membership; none when they cannot be loaded. */
export async function getOrvanaPlanDetails(mobileNumber: string, client: VeloraClient) {
  try {
    const { data } = await client.query({
      query: GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS,
      variables: { mobile_number: mobileNumber },
    });
    const subscriptions: unknown = g(data, 'GetAllUserSubscriptionsWithPlanBenefitsV2', 'response');
    return (g(subscriptions, 'VELORA', 0, 'plan_summary') ?? []) as PlanSummary[];
  } catch {
    return [];
  }
}

/** The plans that can be bought; none for a member, nor while a bank decides on a payment for one. */
export async function plansOnSale(client: VeloraClient): Promise<MembershipPlan[]> {
  if (bankPaymentFor(await askUndecided(client), [goods.membership])) return [];
  const [{ data }, held] = await Promise.all([fetchOrvanaMembershipPlans(client), lastingMembership(client)]);
  if (held) return [];
  const plans = (data.GetPlanDetailsByPlanId?.response?.plan_summary ?? []) as MembershipPlan[];
  // One without a price would show for ₹0, and could not be paid.
  return plans.filter(({ currentSellingPrice }) => currentSellingPrice != null);
}

/** Stands in events for the dates and the plan of somebody who is no member. */
export const getOrvanaNoSubscriptionText = () => 'No Subscription';
