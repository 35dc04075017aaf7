import { yesNo } from '@/helpers/analytics/pharmacyCart';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import { getShipmentsArray, getTatInfo } from '@/helpers/pharmacy/shipments';
import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

type Cart = ReturnType<typeof pharmacyCartSelector>;

/** Reports whether the back end has accepted a coupon for the cart of medicines. */
export function couponJudged(cart: Cart, isApplied: boolean, customerId: string | undefined) {
  const code = cart.cartCoupon?.coupon || undefined;
  attempt(() => {
    postCleverTapEvent('Pharmacy Coupon Action', {
      'Coupon code': code,
      // The reports that read this event expect it of refused coupons too.
      Action: 'Applied',
      split: yesNo((cart.noOfShipments ?? 0) > 1),
      ...getTatInfo(getShipmentsArray(cart.serverCartItems, cart.noOfShipments)),
    });
    postCleverTapEvent('Pharmacy cart - coupon applied', {
      'Coupon code': code,
      'Discounted amount': isApplied ? (cart.serverCartAmount?.couponSavings ?? 0) : 'Not Applicable',
      'Customer ID': customerId,
      'Cart items': cart.serverCartItems?.length ? JSON.stringify(cart.serverCartItems) : undefined,
    });
  });
}
