/*
 * Gathers what the result page shows and does the work that follows a lab test payment. On mount
 * it updates the cart and starts loading the order; once the paid order arrives, the purchase is
 * reported and a review may be asked for. Until then the returned values rest on the route params,
 * and the fetched payment refines them afterwards. For a modified order the sale is reported from
 * the changed order instead.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { common } from '@/config/strings/common';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { diagnosticOrderDetails } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { InAppReviewEvent } from '@/helpers/analytics/orderEvents';
import { firePaymentOrderStatusEvent } from '@/helpers/analytics/paymentEvents';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { askForReview } from '@/platform/review';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { orvanaMembershipSelector, pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { changeSold, DiagnosticOrderPlaced, labTestsCharged, newOrderSold } from './events';
import { amountsOf, cashbackOf, type LabTestResultParams, type Payment } from './model';
import { useOrderFetch } from './useOrderFetch';

/** A user who has to wait longer than this for the visit is not asked for a review yet. */
const REVIEW_HOURS = 48;

export function useLabTestResult() {
  const { params } = useRoute<RouteProp<{ PaymentStatusDiag: LabTestResultParams }>>();
  const { isModify } = params;
  const client = useClient();
  const patient = useCurrentPatient();
  const cart = useDiagnosticsCart();
  const { diagnosticServiceabilityData: served, pharmacyUserTypeAttribute } = useAppCommonData();
  const { orvanaPlanValidity, orvanaSubscriptionId } = useSelector(orvanaMembershipSelector);
  const membership = useSelector(pharmacyOrvanaAttributesSelector);
  // The shared membership flag is set only after mount, so the first render has to work out a
  // membership bought with this order from the params.
  const isNewMember = params.isOrvanaAddedToCart === true && params.paymentStatus === 'success';
  const isMember = cart.isDiagnosticOrvanaSubscription || isNewMember;
  const { price, savings, memberSavings } = amountsOf(params, isMember);

  // Runs for new and changed orders alike, but a change stops after the payment status event: its
  // sale is reported by changeSold, which knows the added tests.
  function tellPurchase(payment: Payment) {
    firePaymentOrderStatusEvent('success', params.payload, params.defaultClevertapEventParams);
    if (isModify) return;
    // The bank's offer is taken off here: a price of 1000 with an offer of 100 is reported as 900.
    // Mind the names: savings takes the members' part, cartSavings the total.
    const purchase = {
      params,
      payment,
      amount: price - payment.offerAmount,
      savings: memberSavings,
      cartSavings: savings,
      cashback: cashbackOf(params, payment.orders),
      isMember,
      isSubscribed: Boolean(orvanaSubscriptionId),
      planPrice:
        cart.orvanaMembershipPlans.find(
          ({ subPlanId }) => subPlanId && subPlanId === orvanaPlanValidity?.plan_id,
        )?.price ?? 0,
      city: served?.city || common.notAvailable,
    };
    DiagnosticOrderPlaced(purchase);
    newOrderSold(purchase, patient);
    // Not awaited, since it reads storage first and nothing here depends on its result.
    void labTestsCharged(purchase);
  }

  async function askForRating() {
    const { data } = await diagnosticOrderDetails(client, params.orderDetails.orderId ?? '');
    // With no slot time dayjs(undefined) is the present moment, so the difference is about 0 hours
    // and the review is still asked for.
    const visit = dayjs(data.getDiagnosticOrderDetails?.ordersList?.slotDateTimeInUTC ?? undefined);
    // The third argument keeps fractions: 48.5 hours exceeds the limit, whereas a truncated 48
    // would not. The review event is sent only if askForReview gives a truthy result.
    if (visit.diff(dayjs(), 'hour', true) > REVIEW_HOURS || !(await askForReview())) return;
    await InAppReviewEvent(patient, pharmacyUserTypeAttribute, membership);
  }

  const order = useOrderFetch(params, {
    onPaid(payment) {
      tellPurchase(payment);
      askForRating().catch(() => {});
    },
    onChanged: (changed) => changeSold(params, changed, patient),
  });

  // An effect event reads the current params and cart without making them dependencies, so the
  // cart is not cleared again when it changes.
  const begin = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.diagPaymentPage);
    if (isNewMember) cart.setIsDiagnosticOrvanaSubscription(true);
    cart.setRefreshMyOrders(true);
    // A change or a resample ends the side booking instead of clearing the cart. A late payment
    // leaves the cart alone, and any other result empties it.
    if (isModify || params.isResampleFlow) cart.endSideBooking();
    else if (!params.isLate) cart.clearDiagnosticCartInfo();
  });
  useEffect(() => begin(), []);

  // A paid answer from the back end turns the status into success; an unpaid or missing one leaves
  // the status from the params.
  return {
    params,
    order,
    paymentStatus: order.payment?.isPaid ? 'success' : params.paymentStatus,
    paymentMethod: order.payment?.method ?? (params.isCOD ? 'COD' : undefined),
    amount: price - (order.payment?.offerAmount ?? 0),
    savings,
    memberSavings,
    cashback: cashbackOf(params, order.payment?.orders ?? [], order.changed),
  } as const;
}
