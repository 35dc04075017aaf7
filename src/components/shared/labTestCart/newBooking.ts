import { allowedFor, itemsFor } from '@/helpers/labTests/itemRules';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';

/**
 * Puts tests for a patient in place of what the cart held, and gives those that are for them. Where there are none,
 * the cart stays.
 */
export function startBooking(
  cart: DiagnosticsCart,
  offered: DiagnosticsCartItem[],
  patient: Patient | undefined,
) {
  if (!itemsFor(patient, offered).some(({ isSelected }) => isSelected)) return [];
  const cartItems = allowedFor(patient, offered);
  cart.emptyCart();
  cart.setCartItems(cartItems);
  cart.setPatientCartItems(patient ? [{ patientId: patient.id, cartItems }] : []);
  return cartItems;
}
