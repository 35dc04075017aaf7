/*
 * Gathers the patient, cart and location at render time and returns a function that sends one
 * analytics event for a slot. The caller supplies the day, the slot and the address, so the same
 * function serves a tap on a time and the step to checkout.
 */
import dayjs from 'dayjs';
import { DiagnosticAppointmentTimeSlot } from '@/helpers/analytics/labTests/checkout';
import { DIAGNOSTIC_SLOT_TYPE } from '@/helpers/analytics/names/sources';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { bookingOf } from '../../patients/bookingOf';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import type { TestSlot } from '../picker/model';

/** Reports the slot that the user has chosen. */
export function useSlotEvent() {
  const cart = useDiagnosticsCart();
  const { diagnosticLocation: location } = useAppCommonData();
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();

  // The location's `pincode` is repeated as `zipcode`, and a missing location is passed on as it
  // is. The fields from `bookingOf` are spread last, so they win over fields of the same name
  // above them.
  return (day: Date, { slotInfo }: TestSlot, address: PlaceAddress | undefined) =>
    DiagnosticAppointmentTimeSlot({
      patient: currentPatient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      slotType: slotInfo.isPaidSlot ? DIAGNOSTIC_SLOT_TYPE.PAID : DIAGNOSTIC_SLOT_TYPE.FREE,
      slotTime: slotInfo.startTime,
      slotCount: slotInfo.internalSlots.length,
      slotDate: dayjs(day).format('DD-MM-YYYY'),
      address: location && { ...location, zipcode: location.pincode },
      addressId: address?.id,
      items: cart.patientCartItems.flatMap(({ cartItems }) => cartItems),
      cartValue: cart.grandTotal,
      ...bookingOf(cart.patientCartItems, allCurrentPatients),
    });
}
