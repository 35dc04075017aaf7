/*
 * Gives back a function that sends one analytics event, put together from the review, the cart and
 * the user's data as they stood at the latest render. Calling it changes nothing in the cart or
 * the order.
 */
import { formatAddressWithLandmark } from '@/helpers/address';
import { slotDate } from '@/helpers/analytics/labTests/attributes';
import { DIAGNOSTIC_SLOT_TYPE } from '@/helpers/analytics/names/sources';
import { DiagnosticProceedToPay } from '@/helpers/analytics/labTests/checkout';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { Review, ReviewAmounts } from '../review/types';

/** Reports that the user goes on to pay for a new order. */
export function usePayPressed({ selectedCart, selectedTimeSlot, address }: Review, amounts: ReviewAmounts) {
  const cart = useDiagnosticsCart();
  const patient = useCurrentPatient();
  const { diagnosticServiceabilityData: city } = useAppCommonData();
  // Undefined while no slot is chosen; the event then says 0 slots and the free slot type.
  const slot = selectedTimeSlot?.slotInfo;
  // `patientCount` counts the carts and `itemCount` the lines in them, so a test for two patients
  // counts twice: carts of [101] and [101, 103] give 2 patients and 3 items.
  return () =>
    DiagnosticProceedToPay({
      patient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      patientCount: selectedCart.length,
      slotCount: slot?.internalSlots.length ?? 0,
      slotType: slot?.isPaidSlot ? DIAGNOSTIC_SLOT_TYPE.PAID : DIAGNOSTIC_SLOT_TYPE.FREE,
      itemCount: selectedCart.flatMap(({ cartItems }) => cartItems).length,
      cartItems: cart.cartItems,
      subTotal: cart.cartTotal,
      netAfterDiscount: amounts.toPayPrice,
      pincode: cart.pinCode,
      address: address ? formatAddressWithLandmark(address) : '',
      collectionCharges: cart.hcCharges,
      slotTime: slot?.startTime,
      slotDate: slotDate(cart.diagnosticSlot),
      city: city?.city || 'Not available',
    });
}
