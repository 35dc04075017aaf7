import Decimal from 'decimal.js';
import type { MembershipPlan, PlanCoupon } from '@/helpers/membership/membershipPlans';
import { countOf } from '@/helpers/text';

/** What the user agrees to when they tap the button. */
export type Sale = { plan: MembershipPlan; coupon: PlanCoupon | null; toPay: number };

/** The bill shows this amount, and the back end is asked for it. */
export const saleOf = (plan: MembershipPlan, coupon: PlanCoupon | null): Sale => ({
  plan,
  coupon,
  toPay: Math.max(0, new Decimal(plan.currentSellingPrice ?? 0).minus(coupon?.discount || 0).toNumber()),
});

export const isSameSale = (one: Sale, other: Sale) =>
  one.plan.subPlanId === other.plan.subPlanId &&
  one.coupon?.coupon === other.coupon?.coupon &&
  one.toPay === other.toPay;

export const lengthOf = ({ durationInMonth: months }: MembershipPlan) =>
  `${countOf(months ?? 0, 'month')} plan`;
