import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { itemsForNew } from './itemRules';

/** Takes out of the cart what belongs to another booking than the one that now begins. */
export function resetCart(cart: DiagnosticsCart) {
  cart.setResampleOrder(undefined);
  cart.setResamplePatientCart([]);
  cart.setModifiedPatientCart([]);
  cart.setModifyHcCharges(0);
  cart.setHcCharges(0);
  cart.setDistanceCharges(0);
  cart.setCoupon(undefined);
  cart.setCouponDiscount(0);
  cart.setCouponOnMrp(undefined);
  cart.setCouponOrvanaBenefits(false);
  cart.setWaiveOffCollectionCharges(false);
}

/**
 * Puts tests for a patient in place of what the cart held, also of a change to an order, and gives them as they now
 * stand there: without a charge for what a package contains. Where none is for the patient, the cart stays.
 */
export function startBooking(
  cart: DiagnosticsCart,
  offered: DiagnosticsCartItem[],
  patient: Patient | undefined,
) {
  const cartItems = patient ? (itemsForNew(patient, offered) ?? []) : offered;
  if (!cartItems.length) return cartItems;
  resetCart(cart);
  cart.setModifiedOrder({});
  cart.setModifiedOrderItemIds([]);
  cart.setCartItems(cartItems);
  cart.setPatientCartItems(patient ? [{ patientId: patient.id, cartItems }] : []);
  return cartItems;
}
