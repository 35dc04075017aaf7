import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';

/** The parts of the server-held cart that events read, named as the store names them. */
export type CartItem = {
  sku?: Maybe<string>;
  name?: Maybe<string>;
  quantity?: Maybe<number>;
  price?: Maybe<number>;
  sellingPrice?: Maybe<number>;
  isPrescriptionRequired?: unknown;
  isShippable?: unknown;
  setReminder?: unknown;
  reminderDuration?: unknown;
};
export type CartItems = Maybe<readonly Maybe<CartItem>[]>;

export type CartAmount = Maybe<{
  cartTotal?: Maybe<number>;
  estimatedAmount?: Maybe<number>;
  deliveryCharges?: Maybe<number>;
  isDeliveryFree?: Maybe<boolean>;
  cartSavings?: Maybe<number>;
  couponSavings?: Maybe<number>;
  orvanaSavings?: Maybe<{ membershipCashBack?: Maybe<number | string> }>;
}>;

export type CartCoupon = Maybe<{ coupon?: Maybe<string>; valid?: Maybe<boolean> }>;
export type CartLocation = Maybe<{ city?: Maybe<string>; zipcode?: Maybe<string> }>;

export type Cart = {
  serverCartItems?: CartItems;
  serverCartAmount?: CartAmount;
  cartCoupon?: CartCoupon;
  prescriptionDetails?: Maybe<readonly unknown[]>;
  noOfShipments?: Maybe<number>;
  /** Empty for an order that is picked up. */
  cartAddressId?: Maybe<string | number>;
  cartOrvanaSubscriptionId?: Maybe<string>;
  cartSubscriptionDetails?: Maybe<{
    subscriptionApplied?: Maybe<boolean>;
    userSubscriptionId?: Maybe<string>;
  }>;
  cartLocationDetails?: CartLocation;
};

/** What the user pays for delivery. */
export const deliveryCharge = (amount: CartAmount) =>
  amount?.isDeliveryFree ? 0 : (amount?.deliveryCharges ?? 0);

export const membershipCashback = (amount: CartAmount) =>
  Number(amount?.orvanaSavings?.membershipCashBack) || 0;

/** The membership that the cart counts with. */
export const subscriptionOf = (cart: Cart) =>
  cart.cartOrvanaSubscriptionId || cart.cartSubscriptionDetails?.userSubscriptionId;

export const yesNo = (value: unknown) => (value ? 'Yes' : 'No');

export const itemsOf = (items: CartItems) => (items ?? []).filter((item) => item != null);

/** Whether orders go through the review page. */
export const reviewPageEnabled = () => yesNo(AppConfig.Configuration.REDIRECT_TO_REVIEW_CART_SCREEN === true);
