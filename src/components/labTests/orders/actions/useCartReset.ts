import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** Takes out of the cart what belongs to another booking than the one that now begins. */
export function useCartReset() {
  const cart = useDiagnosticsCart();
  return () => {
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
  };
}
