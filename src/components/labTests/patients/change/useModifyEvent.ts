/*
 * Builds the function that reports an action together with the booking before and after the
 * changes. Both sides go through bookingOf, so patients and tests are listed in the same way and
 * can be compared. The state before comes from the route params, the state now from the pending
 * carts.
 */
import type { DIAGNOSTIC_MODIFY_CART_CT_ACTION } from '@/config/tables/labTestWords';
import { DiagnosticModifyCart } from '@/helpers/analytics/labTests/cart';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { bookingOf } from '../bookingOf';
import type { ModifyPatientTestParams } from './model';

/**
 * The values of the table as a union, so a text that is not in it does not compile.
 */
type Action = (typeof DIAGNOSTIC_MODIFY_CART_CT_ACTION)[keyof typeof DIAGNOSTIC_MODIFY_CART_CT_ACTION];

/** Reports what the user does to the booking, with what it was before. */
export function useModifyEvent(params: ModifyPatientTestParams, carts: DiagnosticsPatientCartItem[]) {
  const { grandTotal, diagnosticSlot } = useDiagnosticsCart();
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { initialCartMapping = [], selectedAddress } = params;
  const before = bookingOf(initialCartMapping, allCurrentPatients);
  const now = bookingOf(carts, allCurrentPatients);

  // The function holds the carts, total and slot of the render that made it. A caller that keeps
  // an older one would report older values, which is why useModifyPatientTest calls it through an
  // effect event.
  return (action: Action) =>
    DiagnosticModifyCart({
      patient: currentPatient,
      source: 'Modify cart page',
      action,
      cartItems: before.itemIdsPerPatient,
      patients: before.patientUhids,
      cartValue: params.initialGrandTotal ?? 0,
      updatedCartItems: now.itemIdsPerPatient,
      updatedPatients: now.patientUhids,
      updatedCartValue: grandTotal,
      addressId: selectedAddress?.id,
      slot: diagnosticSlot,
      city: selectedAddress?.city,
    });
}
