/*
 * Gathers the plan ids that a coupon may depend on and checks a coupon against the contents of a
 * cart. The check sends the cart to the service, then announces free products, and only then
 * settles whether the coupon holds. Results reach the caller in two ways: details through
 * callbacks, the outcome through the promise. Rejections carry a text to show, not an Error, so
 * callers must not expect a stack or a message field.
 */
import type { Maybe } from '@/common/maybe';
import { validateConsultCoupon, type CouponAnswer, type CouponProduct } from '@/api/coupons';
import { CommonBugFender } from '@/platform/logging';
import type { PharmacyItem } from './pharmacy/items';

type Subscription = { status?: Maybe<string>; plan_id?: Maybe<string> };
type CartMembership = {
  planPurchaseDetails?: Maybe<{ subPlanId?: Maybe<string> }>;
  subscriptionApplied?: Maybe<boolean>;
  orvanaAddedToCart?: Maybe<boolean>;
};

/** By the family of plans. */
export type RunningPlans = Record<string, Maybe<readonly Subscription[]>>;

/** The plans that a coupon may depend on: the user's running ones, and the one in this cart. */
export function getPackageIds(subscriptions: Maybe<RunningPlans>, cart?: Maybe<CartMembership>) {
  // Each id is the family in capitals and the plan, so an active P1 under "vara" gives "VARA:P1".
  // A family without plans adds nothing.
  const running = Object.entries(subscriptions ?? {}).flatMap(([group, plans]) =>
    (plans ?? [])
      .filter(({ status }) => status?.toLowerCase() === 'active')
      .map(({ plan_id }) => `${group.toUpperCase()}:${plan_id}`),
  );
  const planInCart = cart?.planPurchaseDetails?.subPlanId;
  const isBought = cart?.subscriptionApplied || cart?.orvanaAddedToCart;
  // The plan in the cart needs both an id and a mark that it was applied or added; otherwise only
  // the running plans count.
  return planInCart && isBought ? [...running, `VELORA:${planInCart}`] : running;
}

type CouponCheck = {
  coupon: string;
  successMessage?: string;
  pincode: string;
  mobileNumber: string;
  cartTotal: number;
  /** A part of the total to which coupons do not apply. */
  amountToSubtract?: number;
  /**
   * Their quantities also decide how many of a free product are announced.
   */
  items: readonly PharmacyItem[];
  packageIds?: readonly string[];
  token: string;
  onAccepted: (coupon: CouponAnswer['response'] & { message: string }) => void;
  /** Products that come free with the coupon. */
  onFreeProducts: (products: CouponProduct[]) => void;
};

const UNAVAILABLE = 'Sorry, unable to validate coupon right now.';

/** Resolves with "success", or rejects with the text that tells the user why not. */
export async function validateCoupon(check: CouponCheck): Promise<'success'> {
  // When the request fails, this rejects with the general text, which goes straight to the caller
  // without touching the callbacks.
  const { errorCode, errorMsg, response } = await ask(check);
  // Zero or a missing code means that the service could judge the coupon, not that the coupon
  // applies.
  if (errorCode) {
    void CommonBugFender('validatingPharmaCoupon', errorMsg);
    return Promise.reject(errorMsg);
  }
  // Comes before the test of validity, so the caller hears of free products even when the coupon
  // is then refused.
  if (response?.products) check.onFreeProducts(freeProducts(response.products, check.items));
  // A refusal is an ordinary answer and is not reported as an error, unlike an error code.
  if (!response?.valid) return Promise.reject(response?.reason);
  check.onAccepted({ ...response, message: check.successMessage ?? '' });
  return 'success';
}

async function ask({ items, token, ...check }: CouponCheck) {
  // The amount is text with two decimals: 298.3 less 99 gives "199.30". An item without a special
  // price, or with zero, is sent with its regular price so that the field holds what is charged.
  const context = {
    mobile: check.mobileNumber,
    billAmount: (check.cartTotal - (check.amountToSubtract ?? 0)).toFixed(2),
    coupon: check.coupon,
    pinCode: check.pincode,
    products: items.map(({ id, productType, price, quantity, specialPrice }) => ({
      sku: id,
      categoryId: productType,
      mrp: price,
      quantity,
      specialPrice: specialPrice || price,
    })),
    packageIds: check.packageIds,
  };
  try {
    // Awaited inside the try, so that a rejected request is caught here and turned into the
    // general text.
    const { data } = await validateConsultCoupon(context, token);
    return data;
  } catch (error) {
    void CommonBugFender('validatingPharmaCoupon', error);
    return Promise.reject(UNAVAILABLE);
  }
}

/**
 * The id of a cart item is matched with the product's sku. A free product already in the cart
 * takes the cart's quantity; others keep the one the service gave.
 */
const freeProducts = (products: CouponProduct[], items: readonly PharmacyItem[]) =>
  products
    .filter(({ couponFree }) => couponFree === 1)
    .map((product) => ({
      ...product,
      quantity: items.find(({ id }) => id === product.sku)?.quantity ?? product.quantity,
    }));
