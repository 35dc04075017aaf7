import type { CouponCategory } from '@/api/coupons';
import { isMemberCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartChange } from '../../cart/shared/useCartChange';

/**
 * Saves the cart with a coupon, and resolves with the back end's verdict on it. The list of coupons tells whether
 * members keep their benefits beside the coupon; if it is refused they get them back.
 */
export function useApplyCoupon(categories?: readonly CouponCategory[]) {
  const change = useCartChange();

  return async (code: string) => {
    const isMember = isMemberCart(store.getState());
    const listed = categories
      ?.flatMap(({ couponDescList }) => couponDescList ?? [])
      .find(({ coupon }) => coupon.toUpperCase() === code.toUpperCase());
    const subscriptionApplied = Boolean(isMember && listed?.orvanaBenefits);
    const answer = await change('COUPON_ADDED_TO_CART', {
      coupon: code,
      subscription: { subscriptionApplied },
    });
    const verdict = answer?.data?.couponDetails;
    if (verdict?.valid === false && isMember && !subscriptionApplied)
      void change('COUPON_REMOVED_FROM_CART', { coupon: '', subscription: { subscriptionApplied: true } });
    return verdict;
  };
}
