import type { GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { givenIn, paidForPlan } from '@/helpers/payments/paidBy';

type Order = NonNullable<ResultOf<typeof GET_INTERNAL_ORDER>['getOrderInternal']>;

/** A membership that was bought together with an order. */
export type BoughtPlan = Pick<
  NonNullable<Order['SubscriptionOrderDetails']>,
  'end_date' | 'sub_plan_id' | 'payment_reference' | 'group_plan'
>;

type PaymentReference = { selling_price?: number };
type PlanSummary = { subPlanId?: string; durationInMonth?: number }[];

const DAYS_OF_A_MONTH = 365 / 12;

export function describePlan({ end_date, sub_plan_id, payment_reference, group_plan }: BoughtPlan) {
  const { selling_price } = (payment_reference ?? {}) as PaymentReference;
  const known = ((group_plan?.plan_summary ?? []) as PlanSummary).find(
    ({ subPlanId }) => subPlanId === sub_plan_id,
  );
  return {
    months: known?.durationInMonth ?? Math.round((group_plan?.valid_duration ?? 0) / DAYS_OF_A_MONTH),
    // Whoever pays in cash has paid nothing yet.
    price: givenIn(paidForPlan({ payment_reference })) || (selling_price ?? 0),
    validTill: end_date ? dateFormatterDDMM(storedDayRead(end_date), 'ddd MMM DD YYYY') : undefined,
  };
}
