/*
 * Buys a plan with health credits alone and tells the host about the result. The returned function
 * raises the loading state, opens an order, completes it with credits unless it is paid already,
 * and lowers the loading state again. Then it ends the purchase as paid, hands the order's status
 * and end date to the host, and reports a renewal where there is one. Without an order, or on an
 * error, the purchase ends as left and the host's callback is not called.
 */
import dayjs from 'dayjs';
import { isOrderRefused } from '@/components/shared/booking/errors';
import { completeOrder } from '@/components/shared/payment/completeOrder';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { Orvana } from '@/config/strings/membership';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { isAnsweredNo } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { tellFailure } from '../activation/tellFailure';
import { saleOf } from '../purchase/model';
import { useEndOfPurchase } from '../purchase/useEndOfPurchase';
import { useOpenOrder } from '../purchase/useOpenOrder';
import type { OrvanaMembershipPlansProps } from './model';

/** Buys a plan with nothing but health credits. It goes on after the picker has closed. */
export function useCreditPurchase({ screenName, onPurchaseWithHCCallback }: OrvanaMembershipPlansProps) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { isRenew, orvanaSubscription } = useAppCommonData();
  const { setLoading } = useUIElements();
  const openOrder = useOpenOrder();
  const endPurchase = useEndOfPurchase();
  // A refusal, by an answer of no or of the order itself, is an outcome and not an API error, so
  // it is kept out of the error event. The user is told either way.
  const { run } = useSaving((error) => {
    const calls = 'CreateUserSubscription_or_createOrderInternal_or_createOrder';
    if (!isAnsweredNo(error) && !isOrderRefused(error))
      postCTConsultAPIError(patient, 'orvana_membership_plans', calls, error);
    // Otherwise the picked plan would go on to give members' prices, and be charged with the next medicines.
    endPurchase('left');
    tellFailure(error);
  });

  function reportRenewal(plan: MembershipPlan) {
    // `String` turns a missing status into a harmless word, so somebody without a subscription
    // does not count as expired.
    const hasEnded = String(orvanaSubscription?.status).toLowerCase() === Orvana.EXPIRED_STATUS;
    if (!isRenew && !hasEnded) return;
    const today = dayjs();
    const { valid_duration: days, durationInMonth: months = 0 } = plan;
    // A duration in days wins. Without one, or with 0, the months count: 12 months end on the same
    // day of next year, and with neither the end equals the start.
    const end = days ? today.add(days, 'day') : today.add(months, 'month');
    const dates = { startDate: today.toISOString(), endDate: end.toISOString() };
    const state = isRenew ? 'About to Expire' : 'Expired';
    postOrvanaWEGEvent(patient, state, 'renewed', dates, true, screenName || 'Homepage', 'Direct by HC');
  }

  // Resolves to the order once it is paid, or to undefined when none was opened. Failures are
  // thrown on to `run`.
  async function pay(plan: MembershipPlan) {
    const open = await openOrder(saleOf(plan, null), true);
    if (!open) return undefined;
    const { order, isPaid } = open;
    // An order that comes back paid must not be completed a second time. Otherwise the whole
    // amount to pay is covered by credits.
    if (!isPaid) await completeOrder(client, order.paymentId, { credits: order.sale.toPay });
    return order;
  }

  return (plan: MembershipPlan) =>
    run('ConsultRoom_createUserOrvanaSubscription', async () => {
      setLoading(true);
      // `finally` lowers the loading state after success, failure and a missing order alike,
      // before anything else is done about the outcome.
      const order = await pay(plan).finally(() => setLoading(false));
      if (!order) return endPurchase('left');
      endPurchase('paid');
      const response = { status: order.status, end_date: order.endDate };
      onPurchaseWithHCCallback?.({ data: { CreateUserSubscription: { response } } });
      // Uses the plan of the order, so the reported dates belong to what was bought.
      reportRenewal(order.sale.plan);
    });
}
