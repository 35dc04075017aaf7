import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { itemsForNew } from './itemRules';

/**
 * Puts tests for a patient in place of what the cart held, and gives them as they now stand there: without a charge
 * for what a package contains. Where none is for the patient, the cart stays.
 */
export function startBooking(
  cart: DiagnosticsCart,
  offered: DiagnosticsCartItem[],
  patient: Patient | undefined,
) {
  const cartItems = patient ? (itemsForNew(patient, offered) ?? []) : offered;
  if (!cartItems.length) return cartItems;
  cart.emptyCart();
  cart.setCartItems(cartItems);
  cart.setPatientCartItems(patient ? [{ patientId: patient.id, cartItems }] : []);
  return cartItems;
}
