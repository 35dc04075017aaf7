/*
 * Maps the medicine cart and its buyer to the request for coupons. Gaps become empty strings, 0 or
 * an empty list, so it also works before the cart has been loaded. An item with price 100 and no
 * selling price is sent with 100 as both mrp and specialPrice.
 */
import type { CouponContext } from '@/api/coupons';
import { getPackageIds } from '@/helpers/coupons';
import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

type Cart = ReturnType<typeof pharmacyCartSelector>;

type Buyer = {
  patient: { mobileNumber?: string | null; emailAddress?: string | null } | null | undefined;
  subscriptions: Parameters<typeof getPackageIds>[0];
  pincode: string;
};

/** What the coupon service is asked about. */
export const couponContext = (cart: Cart, { patient, subscriptions, pincode }: Buyer): CouponContext => ({
  packageIds: getPackageIds(subscriptions, cart.cartSubscriptionDetails),
  mobile: patient?.mobileNumber ?? '',
  email: patient?.emailAddress ?? '',
  type: 'Pharmacy',
  billAmount: cart.serverCartAmount?.cartTotal ?? 0,
  pinCode: pincode,
  products: (cart.serverCartItems ?? []).map((item) => ({
    sku: item?.sku,
    categoryId: item?.typeId,
    mrp: item?.price,
    quantity: item?.quantity,
    specialPrice: item?.sellingPrice ?? item?.price,
  })),
  // The plan in the cart counts among the packages.
  subscriptionType: '',
});
