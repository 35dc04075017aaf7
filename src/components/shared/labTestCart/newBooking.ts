import { uniqBy } from 'es-toolkit/array/uniqBy';
import { allowedFor, itemsForNew } from '@/helpers/labTests/itemRules';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';

/**
 * Puts tests for a patient in place of what the cart held, and gives those that have come into it. Where none of them
 * is for the patient, the cart stays.
 */
export function startBooking(
  cart: DiagnosticsCart,
  offered: DiagnosticsCartItem[],
  patient: Patient | undefined,
) {
  const cartItems = uniqBy(allowedFor(patient, offered), ({ id }) => Number(id));
  const ownItems = itemsForNew(patient, cartItems);
  if (!ownItems.some(({ isSelected }) => isSelected)) return [];
  cart.emptyCart();
  cart.setCartItems(cartItems);
  cart.setPatientCartItems(patient ? [{ patientId: patient.id, cartItems: ownItems }] : []);
  return cartItems;
}
