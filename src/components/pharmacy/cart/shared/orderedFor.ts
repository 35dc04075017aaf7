import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

type Cart = Pick<ReturnType<typeof pharmacyCartSelector>, 'cartPrescriptionType' | 'consultProfile'>;

/**
 * For whom the cart is ordered: a free consultation for the prescription may be another relative's, and then so is
 * the order.
 */
export const orderedFor = (cart: Cart, patient: { id?: string | null } | null | undefined) =>
  (cart.cartPrescriptionType === 'CONSULT' && cart.consultProfile?.id) || patient?.id || undefined;
