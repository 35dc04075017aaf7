import { uniqBy } from 'es-toolkit/array/uniqBy';
import { allowedFor, itemsForNew } from '@/helpers/labTests/itemRules';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';

/**
 * Puts tests for a patient in place of what the cart held, each once, and gives those offered that the patient may
 * have. Where none of them is for the patient, the cart stays.
 */
export function startBooking(
  cart: DiagnosticsCart,
  offered: DiagnosticsCartItem[],
  patient: Patient | undefined,
) {
  const allowed = allowedFor(patient, offered);
  const cartItems = uniqBy(allowed, ({ id }) => Number(id));
  const ownItems = itemsForNew(patient, cartItems);
  if (!ownItems.some(({ isSelected }) => isSelected)) return [];
  cart.emptyCart();
  cart.setCartItems(cartItems);
  cart.setPatientCartItems(patient ? [{ patientId: patient.id, cartItems: ownItems }] : []);
  return allowed;
}
