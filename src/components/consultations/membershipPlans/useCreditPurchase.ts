/*
 * Orders a membership subscription, bills it through an internal order and settles the whole price
 * with health credits. The three requests form a chain, because billing needs the subscription's
 * id and settling needs the payment id from the bill. `buy` puts the loading overlay and the
 * alerts around `order`. Only an `order` that returns `created` leads on to clearing the cart,
 * telling the caller and reporting a renewal.
 */
import dayjs from 'dayjs';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { completeOrder } from '@/components/payments/completeOrder';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { Orvana } from '@/config/strings/membership';
import { createInternalOrder } from '@/graphql/calls/payments';
import { useClient } from '@/graphql/client/context';
import { CREATE_USER_SUBSCRIPTION } from '@/graphql/documents/payments/membership';
import { storeCode } from '@/graphql/thisDevice';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import { CommonBugFender } from '@/platform/logging';
import { showAlert } from '@/platform/alerts';
import type { OrvanaMembershipPlansProps, Plan } from './model';
import { useCart } from './useCart';

/**
 * Used both for a chain that stops without a reason and for an error that is thrown, because an
 * earlier step may already have gone through by then.
 */
const UNCONFIRMED =
  'We could not confirm the payment with your Health Credits. Please check your membership before you try again.';

const fetchPolicy = 'no-cache';

/** Buys a plan with nothing but health credits. It goes on after the picker has closed. */
export function useCreditPurchase({ screenName, onPurchaseWithHCCallback }: OrvanaMembershipPlansProps) {
  const client = useClient();
  const patient = useCurrentPatient();
  const cart = useCart();
  const { isRenew, orvanaSubscription } = useAppCommonData();
  const { setLoading } = useUIElements();

  async function order(plan: Plan) {
    // A plan without a selling price is ordered and billed at 0.
    const price = plan.currentSellingPrice ?? 0;
    const created = await client.mutate({
      mutation: CREATE_USER_SUBSCRIPTION,
      variables: {
        userSubscription: {
          mobile_number: patient?.mobileNumber ?? '',
          plan_id: AppConfig.Configuration.ORVANA_PLAN_ID,
          sub_plan_id: plan.subPlanId,
          storeCode,
          FirstName: patient?.firstName,
          LastName: patient?.lastName,
          payment_reference: {
            amount_paid: price,
            payment_status: 'PENDING',
            purchase_via_HC: false,
            HC_used: 0,
          },
          transaction_date_time: new Date().toISOString(),
          source_meta_data: { purchase_type: isRenew ? 'renew' : 'first_time' },
        },
      },
      fetchPolicy,
    });
    const subscription = created.data.CreateUserSubscription;
    const id = subscription?.response?._id;
    // Without an id there is nothing to bill. The back end's message, if it sent one, is shown in
    // place of UNCONFIRMED.
    if (!id) return { whyNot: subscription?.message };

    const bill = await createInternalOrder(client, {
      orders: { subscription: [{ order_id: id, amount: price, patient_id: patient?.id }] },
      total_amount: price,
    });
    const paymentId = bill.data.createOrderInternal?.payment_order_id;
    // Neither `created` nor `whyNot` comes back here, so `buy` falls back to UNCONFIRMED: the
    // subscription was already accepted, but no credits have been taken for it.
    if (!paymentId) return {};
    await completeOrder(client, paymentId, { credits: price });
    return { created };
  }

  function reportRenewal(plan: Plan) {
    // `String` turns a missing status into 'undefined', so a patient without a subscription counts
    // as not ended instead of causing an error.
    const hasEnded = String(orvanaSubscription?.status).toLowerCase() === Orvana.EXPIRED_STATUS;
    if (!isRenew && !hasEnded) return;
    const today = dayjs();
    const { valid_duration: days, durationInMonth: months = 0 } = plan;
    // Days win over months. A plan with 90 days ends 90 days from today whatever its months say;
    // with no days and 3 months it ends three months from today. With neither, the end equals the
    // start.
    const end = days ? today.add(days, 'day') : today.add(months, 'month');
    const dates = { startDate: today.toISOString(), endDate: end.toISOString() };
    const state = isRenew ? 'About to Expire' : 'Expired';
    postOrvanaWEGEvent(patient, state, 'renewed', dates, true, screenName || 'Homepage', 'Direct by HC');
  }

  return async function buy(plan: Plan) {
    setLoading(true);
    try {
      const { created, whyNot } = await order(plan);
      setLoading(false);
      if (!created) return showAlert('Velora', whyNot || UNCONFIRMED);
      cart.clearBought();
      onPurchaseWithHCCallback?.(created);
      reportRenewal(plan);
    } catch (error) {
      setLoading(false);
      // One catch serves all three requests, so the event names each of them.
      const calls = 'CreateUserSubscription_or_createOrderInternal_or_createOrder';
      postCTConsultAPIError(patient, 'orvana_membership_plans', calls, error);
      void CommonBugFender('ConsultRoom_createUserOrvanaSubscription', error);
      showAlert('Velora', UNCONFIRMED);
    }
  };
}
