/*
 * Puts together the `Review` that the rest of the page works from. The cart decides the mode, the
 * order and the selected items; that subject and the route's parameters then decide the address,
 * and the address is needed for the slot input. Plans, ways back and the customer id come from
 * hooks of their own.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import { AppConfig } from '@/config/AppConfig';
import { createSlotInput } from '@/helpers/labTests/lines';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { addressOf, groupsOf, subjectOf } from './model';
import type { Review, ReviewOrderParams } from './types';
import { useMembershipPlans } from './useMembershipPlans';
import { useWaysBack } from './useWaysBack';

/** What is reviewed, from the cart and from the page that led here. */
export function useReview(): { review: Review; isPaymentReady: boolean } {
  const params = (useRoute().params ?? {}) as ReviewOrderParams;
  const cart = useDiagnosticsCart();
  const { diagnosticServiceabilityData: city } = useAppCommonData();
  // The initializer runs on the first render only, so the time of opening stays the same through
  // later renders.
  const [openedAt] = useState(() => new Date());
  const { isReady, customerId } = usePaymentKit(AppConfig.Configuration.merchantId);
  const subject = subjectOf(cart);
  // Whatever isn't exactly "ONLINE_PAYMENT" counts as cash, a missing payment type included.
  const isModifyCOD = subject.mode === 'modify' && subject.order?.paymentType !== 'ONLINE_PAYMENT';
  const plans = useMembershipPlans();
  const ways = useWaysBack(subject.mode, params);
  const address = addressOf(subject, params, cart);
  // Stays undefined for a modified order, which keeps its visit, and as long as no address is
  // known. `useVisit` takes the missing input as a sign to skip the slot recheck and the charges.
  const slotInput =
    subject.mode !== 'modify' && address
      ? createSlotInput(address, city ?? {}, subject.selectedCart, {
          isMember: cart.paysMemberPrices,
          reports: params.reportGenDetails,
          isResample: subject.mode === 'resample',
        })
      : undefined;
  // Serviceability that came with the route goes before the one just built from the city, which
  // only fills the gap.
  return {
    isPaymentReady: isReady,
    review: {
      ...subject,
      ...plans,
      ...ways,
      isModifyCOD,
      lineItemWithQuantity: groupsOf(subject.selectedCart),
      address,
      slotInput: slotInput && {
        ...slotInput,
        serviceabilityObj: params.slotsInput?.serviceabilityObj ?? slotInput.serviceabilityObj,
      },
      selectedTimeSlot: params.selectedTimeSlot,
      reportGenDetails: params.reportGenDetails,
      openedAt,
      customerId,
    },
  };
}
