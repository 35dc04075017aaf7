/*
 * Turns the subscription stored with an order into what the purchase card tells: its length in
 * months, its price and its last day.
 */
import type { GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';

type Order = NonNullable<ResultOf<typeof GET_INTERNAL_ORDER>['getOrderInternal']>;

/** A membership that was bought together with an order. */
export type BoughtPlan = Pick<
  NonNullable<Order['SubscriptionOrderDetails']>,
  'end_date' | 'sub_plan_id' | 'payment_reference' | 'group_plan'
>;

/**
 * The reference is cast to this type without a check, so each field is optional and gets a
 * fallback where it is read.
 */
export type PaymentReference = {
  purchase_via_HC?: boolean;
  HC_used?: number;
  amount_paid?: number;
  selling_price?: number;
};
type PlanSummary = { subPlanId?: string; durationInMonth?: number }[];

/**
 * About 30.42 days, which brings 183 days to 6 months after rounding.
 */
const DAYS_OF_A_MONTH = 365 / 12;

export function describePlan({ end_date, sub_plan_id, payment_reference, group_plan }: BoughtPlan) {
  const paid = (payment_reference ?? {}) as PaymentReference;
  const known = ((group_plan?.plan_summary ?? []) as PlanSummary).find(
    ({ subPlanId }) => subPlanId === sub_plan_id,
  );
  // Credits count only if purchase_via_HC is set: 99 paid and 100 credits make 199, but 99 without
  // the flag.
  const paidSoFar = (paid.amount_paid ?? 0) + (paid.purchase_via_HC ? (paid.HC_used ?? 0) : 0);
  // The summary's months come before those worked out from days. With neither known the result is
  // 0, and a missing end date leaves validTill undefined.
  return {
    months: known?.durationInMonth ?? Math.round((group_plan?.valid_duration ?? 0) / DAYS_OF_A_MONTH),
    // Whoever pays in cash has paid nothing yet.
    price: paidSoFar || (paid.selling_price ?? 0),
    validTill: end_date ? dateFormatterDDMM(storedDayRead(end_date), 'ddd MMM DD YYYY') : undefined,
  };
}
