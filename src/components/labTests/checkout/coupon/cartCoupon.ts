import { reCalculatePatientLineItemsOnCoupon } from '@/helpers/labTests/coupons';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { discountOf, type AppliedCoupon } from './judge';

type CartSetters = Pick<
  DiagnosticsCart,
  | 'setCoupon'
  | 'setCouponDiscount'
  | 'setCouponOnMrp'
  | 'setCouponOrvanaBenefits'
  | 'setWaiveOffCollectionCharges'
  | 'setCartItems'
>;

export const couponIn = ({ coupon }: Pick<DiagnosticsCart, 'coupon'>) => coupon as AppliedCoupon | undefined;

/** Puts a coupon into the cart, with all that it changes there. */
export function putCoupon(coupon: AppliedCoupon, isMember: boolean, cart: CartSetters) {
  const tests = coupon.diagnostics ?? [];
  cart.setCoupon(coupon);
  cart.setCouponDiscount(discountOf(coupon));
  cart.setCouponOnMrp(
    tests.flatMap(({ testId, applicable, onMrp }) => (applicable && onMrp ? [{ testId, onMrp }] : [])),
  );
  cart.setCouponOrvanaBenefits(Boolean(coupon.orvanaBenefits));
  cart.setWaiveOffCollectionCharges(tests.some(({ freeHomeCollection }) => freeHomeCollection));
  reCalculatePatientLineItemsOnCoupon(coupon, isMember, cart);
}

/** Every way to lose a coupon: each item has its own price again, and the visit costs what it costs. */
export function removeCoupon(cart: CartSetters) {
  cart.setCoupon(undefined);
  cart.setCouponDiscount(0);
  cart.setCouponOnMrp(undefined);
  cart.setCouponOrvanaBenefits(false);
  cart.setWaiveOffCollectionCharges(false);
  reCalculatePatientLineItemsOnCoupon(undefined, false, cart);
}
