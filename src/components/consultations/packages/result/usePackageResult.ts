/*
 * Joins the following of the payment with the booking of a one-tap consultation. The order hook
 * hands a paid order to begin, which does nothing without a one-tap patient, so a plain purchase
 * takes the same path and simply ends with its outcome. The page gets the state of the purchase
 * together with the countdown to the booking.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useBackPress } from '@/components/ui/useBackPress';
import { common } from '@/config/strings/common';
import { navigateToSpecialtyPage } from '@/helpers/navigation';
import { useCurrentPatient } from '@/providers/patients';
import type { HeldPackageParams } from '../types';
import { packageOpened } from './events';
import type { PackageResultParams } from './model';
import { useOneTapBooking, WAITS } from './useOneTapBooking';
import { usePaidOrder } from './usePaidOrder';

export function usePackageResult({ paymentId, oneTapPatient }: PackageResultParams) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  // Must come before the order hook, which takes its begin as the callback for a paid order.
  const booking = useOneTapBooking(oneTapPatient);
  const { showVelAlert } = useUIElements();
  const purchase = usePaidOrder(paymentId, {
    onPaid: booking.begin,
    // A one-tap consultation is booked even when the user has left, so they are told when it was not.
    onUndecided: oneTapPatient && (() => showVelAlert({ title: common.uhOh, description: WAITS })),
  });
  const { order } = purchase;
  // While the page has focus, the back key leads to the specialty page instead of one step back.
  useBackPress(useIsFocused(), () => navigateToSpecialtyPage());

  function openPackage() {
    // There is no order until the first answer has arrived, so an early press does nothing.
    if (!order) return;
    const bought = order.SubscriptionOrderDetails;
    const subPlanId = bought?.group_sub_plan?.plan_id ?? '';
    const held: HeldPackageParams = {
      planId: subPlanId,
      subPlanId,
      subscriptionId: bought?._id ?? '',
      onSubscriptionCancelled: () => navigation.goBack(),
    };
    navigation.navigate(AppRoutes.ConsultPackagePostPurchase, held);
    packageOpened(patient, order);
  }

  return {
    ...purchase,
    /** False also after a failed booking: the consultation is then booked from the package, like any other. */
    isOneTap: Boolean(oneTapPatient) && !booking.hasFailed,
    untilBooking: booking.secondsLeft,
    openPackage,
  };
}
