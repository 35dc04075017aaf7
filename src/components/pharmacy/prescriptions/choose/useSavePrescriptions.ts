import type { SavePrescriptions } from '@/helpers/pharmacy/cartPrescriptions';
import { useCartChange } from '../../cart/shared/useCartChange';

/** Puts prescriptions into the cart, or takes one out. */
export function useSavePrescriptions(): SavePrescriptions {
  const change = useCartChange();
  return (input, isRemoval) =>
    void change(isRemoval ? 'REMOVE_PRESCRIPTIONS' : 'UPLOAD_PRESCRIPTIONS', input);
}
