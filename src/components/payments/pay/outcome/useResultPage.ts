/*
 * Ends a payment by opening its result page, after the analytics and membership steps that its
 * business line needs. The hook returns one function, which reports first, then builds the page
 * from the order and the result, and navigates last. Before that, as soon as payment methods have
 * loaded, it fetches the screens that may follow. Subscriptions differ: they end on the consult
 * room, which shows no result of its own, so a pending one is told in an alert.
 */
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { fetchScreens } from '@/common/screenEntry';
import type { PaymentOutcome } from '@/components/shared/payment/types';
import { useEndOfPurchase } from '@/components/shared/plans/purchase/useEndOfPurchase';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { payment as texts } from '@/config/strings/payments';
import { useClient } from '@/graphql/client/context';
import { PharmaOrderPlaced } from '@/helpers/analytics/orderEvents';
import { goToConsultRoom, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { ordersSeen } from '@/helpers/payments/bankPayments';
import type { ProcessResult } from '@/platform/payments';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { PaymentLinkBookingCompleted } from '../../instruments/instrumentEvents';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import { resultPage } from './resultPage';

/** Opens the page on which the business line tells the result. "Back" leads from there to no payment. */
export function useResultPage(payment: Payment, attempts: Attempts) {
  const { order, patient, burnt, balance, information } = payment;
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const cart = useSelector(pharmacyCartSelector);
  const membership = useSelector(pharmacyOrvanaAttributesSelector);
  const { pharmacyUserType } = useAppCommonData();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const endMembershipPurchase = useEndOfPurchase();
  const { paymentId, orderDetails } = order;
  // Kept in state so that it stays the time of the first render; the minutes in tellLinkUsed count
  // from it.
  const [opened] = useState(() => dayjs());

  // Serves both the early fetch and the real opening. The status doesn't affect which screen is
  // chosen, so asking with 'success' also gives the name for a pending payment.
  const pageFor = (paymentStatus: PaymentOutcome, isCOD = false, payload?: ProcessResult) =>
    resultPage(order, {
      paymentStatus,
      isCOD,
      payload,
      defaultClevertapEventParams: information,
      cartTat: cart.serverCartItems?.[0]?.tat,
    });

  // The network may be gone once the money is: whoever is told of an error then pays again.
  const fetchPages = useEffectEvent(() =>
    fetchScreens(pageFor('success').name, AppRoutes.PaymentPending, AppRoutes.PaymentFailed),
  );
  // Turns true once the methods have an answer. As a boolean it doesn't start the fetch again when
  // a later answer replaces the first.
  const canPay = Boolean(payment.methods.answer);
  useEffect(() => {
    if (canPay) fetchPages();
  }, [canPay]);

  // Reads the cart as it is at this moment, so it has to run while the cart still holds what was
  // ordered.
  const tellOrderPlaced = (isCash: boolean) =>
    PharmaOrderPlaced(
      order.cleverTapCheckoutEventAttributes,
      attempts.instrument(),
      paymentId,
      burnt,
      isCash,
      patient,
      String(orderDetails.displayId),
      pharmacyUserType,
      { ...cart, cartOrvanaSubscriptionId: cart.cartSubscriptionDetails?.userSubscriptionId },
      cart.cartLocationDetails,
      cart.prescriptionDetails,
      membership,
    );

  function tellLinkUsed() {
    const { slotDateTimeInUTC: slot, attributesObj } = orderDetails;
    // For an order with several patients displayId is taken from ctDisplayIds instead of the
    // single id.
    const isMultiUhid = Boolean(attributesObj?.isMultiUhid);
    PaymentLinkBookingCompleted(patient, isDiagnosticOrvanaSubscription, {
      displayId: isMultiUhid ? orderDetails.ctDisplayIds : orderDetails.displayId,
      Amount: order.amount,
      Source: order.ctsource,
      Time: String(slot ? dayjs(slot).diff(opened, 'minute') : 0),
      'Order status': orderDetails.orderStatus,
      'HCs used': order.hcEnabled ? String(balance) : '0',
      isMultiUhid,
    });
  }

  return (paymentStatus: PaymentOutcome, isCOD: boolean, payload?: ProcessResult) => {
    // A pending medicine order isn't reported as placed, whereas a payment link below is reported
    // whatever the status.
    if (order.businessLine === 'pharma' && paymentStatus === 'success') tellOrderPlaced(isCOD);
    if (order.businessLine === 'paymentLink') tellLinkUsed();
    // Anything but success ends the purchase as 'pending'.
    if (order.businessLine === 'subscription')
      endMembershipPurchase(paymentStatus === 'success' ? 'paid' : 'pending');
    const { name, params } = pageFor(paymentStatus, isCOD, payload);
    // Only the subscription case yields TabBar, so every other business line is done here.
    if (name !== AppRoutes.TabBar) return navigateToScreenWithEmptyStack(name, params);
    goToConsultRoom(params);
    // The success needs no further telling, so the order is marked as seen, without waiting for
    // the call to finish.
    if (paymentStatus === 'success') void ordersSeen(client, [paymentId]);
    // Home says nothing of payments, and who hears nothing buys again.
    else
      showVelAlert({
        title: texts.paymentPending,
        description: texts.checkingWithBankThisMayTakeTime,
        untilAnswered: true,
      });
  };
}
