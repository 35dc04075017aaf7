/*
 * Gives a function that reports one action on the booking, with the booking before and after it.
 * The earlier state comes from the route's params, the later one from the carts passed in and the
 * grand total of the cart provider.
 */
import type { DIAGNOSTIC_MODIFY_CART_CT_ACTION } from '@/config/tables/labTestWords';
import { DiagnosticModifyCart } from '@/helpers/analytics/labTests/cart';
import { getAllPatientCartItems, selectedPatientUhid } from '@/helpers/labTests/patients';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import type { ModifyPatientTestParams } from './model';

type Action = (typeof DIAGNOSTIC_MODIFY_CART_CT_ACTION)[keyof typeof DIAGNOSTIC_MODIFY_CART_CT_ACTION];

/** Reports what the user does to the booking, with what it was before. */
export function useModifyEvent(params: ModifyPatientTestParams, carts: DiagnosticsPatientCartItem[]) {
  const { grandTotal, diagnosticSlot } = useDiagnosticsCart();
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { initialCartMapping = [], selectedAddress } = params;
  const itemsIn = (list: DiagnosticsPatientCartItem[]) =>
    getAllPatientCartItems(list).getPatientCartItemIdArray;
  const uhidsIn = (list: DiagnosticsPatientCartItem[]) =>
    selectedPatientUhid(list, allCurrentPatients).selectedPatientUhidArray;

  // The function holds the values of the render that made it. Called in the same handler as a
  // state change, it still reports the carts and total from before that change. Without an initial
  // mapping or total, the earlier booking counts as empty and worth 0.
  return (action: Action) =>
    DiagnosticModifyCart({
      patient: currentPatient,
      source: 'Modify cart page',
      action,
      cartItems: itemsIn(initialCartMapping),
      patients: uhidsIn(initialCartMapping),
      cartValue: params.initialGrandTotal ?? 0,
      updatedCartItems: itemsIn(carts),
      updatedPatients: uhidsIn(carts),
      updatedCartValue: grandTotal,
      addressId: selectedAddress?.id,
      slot: diagnosticSlot,
      city: selectedAddress?.city,
    });
}
