/*
 * Opens an order for a membership or a package of consultations and answers with a subscription
 * that waits for its payment. The number, the plan and the coupon are checked before the purchase
 * is registered, so a refused request leaves no order behind. The plan itself starts in the
 * callback of the purchase, once the payment has succeeded.
 */
import { randomUUID } from 'node:crypto';
import { packageOf, planOf, startPackage } from '../core/consultPackages.ts';
import { ownMobile, type Context } from '../core/context.ts';
import { couponOn } from '../core/coupons.ts';
import { refuse } from '../core/errors.ts';
import { orvanaPlanId, orvanaPlans, startMembership } from '../core/membership.ts';
import { newPaymentOrderId, registerPurchase } from '../core/purchases.ts';

type Maybe<Value> = Value | null | undefined;
type Arguments = {
  UserSubscription: {
    mobile_number: string;
    plan_id: string;
    sub_plan_id?: Maybe<string>;
    payment_reference?: Maybe<{ coupon_used_details?: Maybe<{ coupon_code?: Maybe<string> }> }>;
  };
};

/** The membership, or a package of consultations. */
function offerOf(planId: string, subPlanId: string) {
  // This is false for another plan and undefined for an unknown sub-plan of the membership; both
  // go on to the packages, where a plan that is not found is refused.
  const membership = planId === orvanaPlanId && orvanaPlans.find((plan) => plan.subPlanId === subPlanId);
  if (membership)
    return { name: 'Orvana', price: membership.currentSellingPrice, months: membership.durationInMonth };
  const plan = planOf({ planId, subPlanId });
  if (!plan) throw refuse('INVALID_PLAN');
  return { name: packageOf(planId)!.name, price: plan.price, months: plan.months };
}

export function CreateUserSubscription(_: unknown, { UserSubscription: input }: Arguments, context: Context) {
  const account = ownMobile(context, input.mobile_number);
  const planId = input.plan_id;
  const subPlanId = input.sub_plan_id ?? '';
  const { name, price, months } = offerOf(planId, subPlanId);
  const code = input.payment_reference?.coupon_used_details?.coupon_code;
  // The result holds either a discount or a reason for refusal. Without a code the discount is 0,
  // so the amount below needs no case of its own.
  const coupon = code ? couponOn(code, 'Subs', price) : { discount: 0 };
  if ('reason' in coupon) throw refuse('INVALID_COUPON');
  const id = randomUUID();
  registerPurchase({
    paymentOrderId: newPaymentOrderId(),
    account,
    businessLine: planId === orvanaPlanId ? 'subscription' : 'packages',
    amount: price - coupon.discount,
    orderIds: [id],
    onSettled: ({ status }) => {
      if (status !== 'TXN_SUCCESS') return;
      const begun =
        planId === orvanaPlanId
          ? startMembership(account, subPlanId)
          : startPackage(account, planId, subPlanId);
      // The plan that has begun takes over the id that the answer and the order already carry, so
      // all three name the same subscription.
      begun.id = id;
    },
  });
  // These dates count from the order, not from the payment. `setMonth` rolls over in short months:
  // one month from 31 January ends on 3 March, or on 2 March in a leap year.
  const end = new Date();
  end.setMonth(end.getMonth() + months);
  return {
    code: 200,
    success: true,
    message: 'Subscription created',
    response: {
      _id: id,
      mobile_number: input.mobile_number,
      status: 'payment_pending',
      start_date: new Date().toISOString(),
      end_date: end.toISOString(),
      group_plan: { name, plan_id: planId },
    },
  };
}
