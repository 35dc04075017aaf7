import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { countOf } from '@/helpers/text';
import type { CartData } from '@/store/pharmacyCart/serverCalls';

/** Only what the back end sells can be bought. */
export const plansOf = (plans: readonly Partial<MembershipPlan>[] = []) =>
  plans.filter((plan): plan is MembershipPlan => Boolean(plan.subPlanId));

/** Where the second plan stands, which is offered when none is marked as popular. */
export const secondPlace = (plans: readonly MembershipPlan[]) => Math.min(1, plans.length - 1);

export function placeToOffer(plans: readonly MembershipPlan[]) {
  const popular = plans.findIndex(({ defaultPack }) => defaultPack === true);
  return popular < 0 ? secondPlace(plans) : popular;
}

export const planLabel = (months = 0) => `${countOf(months, 'month')} plan`;

/** What a member would not pay, or would get back, on this order. */
export const savingOf = (amount: CartData['amount']) =>
  (amount?.deliveryCharges ?? 0) + (amount?.orvanaSavings?.membershipCashBack ?? 0);

/** The value of the benefits that were applied. A reduced delivery alone is none: it may be reduced for everybody. */
export function benefitsOf(amount: CartData['amount'], hasCoupon: boolean) {
  const cashback = amount?.totalCashBack ?? 0;
  const standard = amount?.standardDeliveryCharge ?? 0;
  const charged = amount?.isDeliveryFree ? 0 : (amount?.deliveryCharges ?? 0);
  const isForMembers = Boolean(amount?.isDeliveryFree) || (amount?.orvanaSavings?.orvanaDelivery ?? 0) > 0;
  // Without a charge delivery is free only if the back end says so: it may not be known yet.
  const isReduced = charged > 0 && (cashback > 0 || hasCoupon);
  const hasDelivery = charged < standard && (isForMembers || isReduced);
  return { cashback, delivery: hasDelivery ? { standard, charged } : undefined };
}
