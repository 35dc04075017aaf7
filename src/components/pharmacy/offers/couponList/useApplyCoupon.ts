import type { CouponCategory } from '@/api/coupons';
import { isMemberCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartChange } from '../../cart/shared/useCartChange';

/**
 * Saves the cart with a coupon, which the back end judges on the way; resolves with its verdict. The list tells
 * whether members keep their benefits beside it. They have them back when it is refused.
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
