/*
 * Reports that a plan enters or leaves the purchase. Both functions send the plan and source to
 * the cart event of the web page first, then to AppsFlyer with the reader's patient.
 */
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import {
  planFromCart,
  planToCart,
  postAppsFlyerOrvanaAddRemoveCartEvent,
  type Reader,
} from '../webPage/events';

export function planAdded(reader: Reader, source: string | undefined, plan: MembershipPlan) {
  planToCart(reader, source, plan);
  postAppsFlyerOrvanaAddRemoveCartEvent(plan, source, 'add', reader.patient);
}

export function planRemoved(reader: Reader, source: string | undefined, plan: MembershipPlan) {
  planFromCart(reader, source, plan);
  postAppsFlyerOrvanaAddRemoveCartEvent(plan, source, 'remove', reader.patient);
}
