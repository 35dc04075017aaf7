/*
 * Reports two moments of a package purchase to analytics: a paid order goes to Firebase, and a
 * press that opens the bought package goes to CleverTap. Both read the nested subscription details
 * of the order with optional chaining, so an order that lacks them is still reported, with empty
 * or neutral values.
 */
import { CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import type { Patient } from '@/providers/appCommonValues';
import { aboutBuyer } from '../events';
import { paymentReferenceOf, type PaidOrder } from './model';

const CURRENCY = 'INR';

export function packagePurchased(buyer: Patient | undefined, order: PaidOrder) {
  const { SubscriptionOrderDetails: bought, total_amount: price } = order;
  // An order without a payment reference yields an empty object here, so both amounts are then
  // undefined.
  const { amount_paid, HC_used } = paymentReferenceOf(order);
  const planId = bought?.group_plan?.plan_id ?? '';
  // Without a sub plan the id becomes an empty string and the name stays undefined. A null id
  // stays null, as a destructuring default replaces undefined alone.
  const { plan_id: subPlanId = '', name } = bought?.group_sub_plan ?? {};
  postFirebaseEvent(FirebaseEventName.CONSULT_PLAN_PURCHASED, {
    userId: buyer?.mobileNumber,
    start_date: bought?.start_date,
    end_date: bought?.end_date,
    subscription_status: bought?.status ?? '',
    payment_method: order.payment_method ?? '',
    payment_method_type: order.payment_method_type ?? '',
    amount_paid,
    health_credit_used: HC_used,
    plan_id: planId,
    package_id: planId,
    sub_plan_id: subPlanId,
    price,
    value: price,
    transaction_id: order.txn_id || 'NA',
    currency: CURRENCY,
    items: [
      {
        item_id: subPlanId,
        item_name: name,
        item_category: 'Consult Package',
        quantity: 1,
        currency: CURRENCY,
      },
    ],
  });
}

export const packageOpened = (buyer: Patient | undefined, order: PaidOrder) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_PACKAGE_BOOK_CONSULT_CLICKED, {
    ...aboutBuyer(buyer),
    'Selling Source': 'direct',
    'Plan Name': order.SubscriptionOrderDetails?.group_sub_plan?.name ?? '-',
    'Plan Price': order.total_amount ?? 0,
  });
