import { isMemberCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartChange } from '../../cart/shared/useCartChange';

/**
 * Saves the cart with a coupon, and resolves with the back end's verdict on it. Members keep their benefits only
 * beside a coupon that allows it; if it is refused they get them back.
 */
export function useApplyCoupon() {
  const change = useCartChange();

  return async (code: string, allowsBenefits = false) => {
    const isMember = isMemberCart(store.getState());
    const subscriptionApplied = isMember && allowsBenefits;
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
