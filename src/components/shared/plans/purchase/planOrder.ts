/*
 * Creates the subscription for a chosen plan, then opens a payment for it, and returns both ids in
 * one order. The module also holds the last order, outside of any component, so it outlives the
 * screen that made it. useOpenOrder fills and reads it; a finished purchase and a sign-out empty
 * it.
 */
import { onSignOut } from '@/common/session';
import { createUserSubscriptionCall } from '@/components/shared/payment/calls';
import { openPayment } from '@/components/shared/payment/openPayment';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import type { VeloraClient } from '@/graphql/client/client';
import { storeCode } from '@/graphql/thisDevice';
import type { PlanCoupon } from '@/helpers/membership/membershipPlans';
import { holdOnce, SaveError } from '@/helpers/settle';
import type { Patient } from '@/providers/appCommonValues';
import type { Sale } from './model';

/** A membership that waits for its payment. */
export type PlanOrder = {
  /**
   * Kept whole, so that a later attempt can be compared by plan, coupon and amount before this
   * order is used again.
   */
  sale: Sale;
  subscriptionId: string;
  status?: string | null;
  endDate?: string | null;
  paymentId: string;
};

/** The last order stays until it is paid: whoever leaves the cart and comes back must not pay for a second one. */
export const lastOrder: { current?: PlanOrder } = {};
// The order lives as long as the module does. Without this, the next user to sign in would meet
// the order of the previous one.
onSignOut(() => {
  lastOrder.current = undefined;
});

type Buyer = { patient: Patient | undefined; isRenewal: boolean; paysWithCredits?: boolean };

/**
 * Without a billAmount the plan's price is the bill: a discount of 200 on a price of 1000 is sent
 * as discount_amount 200 and bill_amount 1000.
 */
const couponDetails = ({ coupon, discount, billAmount }: PlanCoupon, price: number) => ({
  coupon_used_details: {
    discount_amount: discount ?? 0,
    bill_amount: billAmount ?? price,
    coupon_code: coupon ?? '',
  },
});

/** The credits are spent later, when the order is completed. */
const toPayWithCredits = (price: number) => ({
  amount_paid: price,
  payment_status: 'PENDING',
  purchase_via_HC: false,
  HC_used: 0,
});

/** Orders a plan. The back end takes back one that was ordered before and not paid. */
export function orderPlan(client: VeloraClient, sale: Sale, buyer: Buyer) {
  const { plan, coupon, toPay } = sale;
  const { patient, isRenewal, paysWithCredits } = buyer;
  return holdOnce(async (): Promise<PlanOrder> => {
    // Spreading null, false or undefined adds nothing, so an order with neither coupon nor credits
    // carries no payment_reference.
    const created = await createUserSubscriptionCall(client, {
      userSubscription: {
        mobile_number: patient?.mobileNumber ?? '',
        plan_id: AppConfig.Configuration.ORVANA_PLAN_ID,
        sub_plan_id: plan.subPlanId,
        storeCode,
        FirstName: patient?.firstName,
        LastName: patient?.lastName,
        ...(coupon && { payment_reference: couponDetails(coupon, plan.currentSellingPrice ?? 0) }),
        ...(paysWithCredits && { payment_reference: toPayWithCredits(toPay) }),
        transaction_date_time: new Date().toISOString(),
        source_meta_data: { purchase_type: isRenewal ? 'renew' : 'first_time' },
      },
    });
    const { _id: subscriptionId, status, end_date: endDate } = created?.response ?? {};
    // An answer without an id is a refusal. The back end's own message is shown if there is one;
    // an empty message also gives way to the general text.
    if (!subscriptionId) throw new SaveError('refused', created?.message || common.tryAgainLater);

    // The subscription is the only item, so its amount and the total are both toPay, the figure
    // that the sale was agreed on.
    const subscription = [{ order_id: subscriptionId, amount: toPay, patient_id: patient?.id }];
    const payment = { orders: { subscription }, total_amount: toPay };
    const refused = () => new SaveError('refused', common.tryAgainLater);
    return { sale, subscriptionId, status, endDate, paymentId: await openPayment(client, payment, refused) };
  });
}
