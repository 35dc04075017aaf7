/*
 * Sends the analytics events of the medicine cart: that it was viewed, that a message was shown,
 * that payment was asked for, and other actions of the user. Each report reads the store at the
 * moment of the call through `facts`, so it works outside React and describes the cart as it is
 * then, not as it was last rendered. Callers pass only what is not read from there, such as the
 * user type or the health credits.
 */
import type { MembershipAttributes } from '@/helpers/analytics/membership';
import {
  pharmacyCartErrorEvent,
  pharmacyCartViewedEvents,
  postPharmacyCartActionEvent,
  postProceedToPayEvent,
} from '@/helpers/analytics/cartEvents';
import type { UserTypeAttributes } from '@/helpers/analytics/people';
import { reviewPageEnabled, yesNo } from '@/helpers/analytics/pharmacyCart';
import {
  getShipmentsArray,
  getTatInfo,
  isPrescriptionRequired,
  isPrescriptionRequiredForCart,
} from '@/helpers/pharmacy/shipments';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { cartAddressOf } from './useCartAddress';

/**
 * `patientId` may be absent, and the events are then sent without one.
 */
type User = { patientId?: string; userType: UserTypeAttributes };

/**
 * Takes everything from one snapshot of the state, so that address, membership and shipments
 * belong to the same cart. The shipments are worked out anew from the items on each call.
 */
function facts() {
  const state = store.getState();
  const cart = pharmacyCartSelector(state);
  return {
    cart,
    address: cartAddressOf(state),
    membership: pharmacyOrvanaAttributesSelector(state) as MembershipAttributes,
    shipments: getShipmentsArray(cart.serverCartItems, cart.noOfShipments),
    needsPrescription: isPrescriptionRequiredForCart(cart.serverCartItems),
  };
}

export function reportCartViewed({ patientId, userType }: User) {
  const { cart, membership, shipments, needsPrescription } = facts();
  // A cart that is empty or not loaded does not count as viewed. A message about such a cart is
  // still reported, since `reportCartMessage` has no such check.
  if (!cart.serverCartItems?.length) return;
  pharmacyCartViewedEvents(
    patientId,
    membership,
    userType,
    cart.serverCartAmount,
    needsPrescription,
    cart.serverCartItems,
    cart.cartCoupon,
    cart.noOfShipments,
    shipments,
    cart.prescriptionDetails,
    cart.cartLocationDetails,
  );
}

/** `screen` names the page that has shown the message. The cart itself counts as viewed once more. */
export function reportCartMessage(screen: string, message: string, isError: boolean, user: User) {
  // Only the name 'cart' leads to a view, sent ahead of the message; 'review_cart' does not.
  if (screen === 'cart') reportCartViewed(user);
  const { cart, address, membership, shipments, needsPrescription } = facts();
  // Both of the cart's own pages report whether the items call for a prescription at all, even
  // when one is attached.
  const isCartPage = screen === 'cart' || screen === 'review_cart';
  pharmacyCartErrorEvent(
    user.patientId,
    membership,
    user.userType,
    cart.serverCartAmount,
    // Where products are chosen, none is needed any more once one is attached.
    isCartPage ? needsPrescription : isPrescriptionRequired(cart.serverCartItems, cart.prescriptionDetails),
    cart.serverCartItems,
    cart.cartCoupon,
    cart.noOfShipments,
    shipments,
    message,
    screen,
    address,
    isError,
  );
}

/**
 * Call it before the order is dispatched, so that the event holds the cart as the user saw it. The
 * delivery time comes from the home page's state, not from the cart's.
 */
export function reportProceedToPay(userType: UserTypeAttributes) {
  const { cart, address, membership, shipments, needsPrescription } = facts();
  postProceedToPayEvent(
    cart.serverCartAmount,
    cart.serverCartItems,
    needsPrescription,
    false,
    cart.cartCoupon,
    cart.noOfShipments,
    pharmacyHomepageSelector(store.getState()).deliveryTime,
    membership,
    userType,
    shipments,
    address,
  );
}

/** What the user did in the cart, such as "item_removed_from_cart", with what the cart holds at that moment. */
export function reportCartAction(action: string, healthCredits: number, more: object = {}) {
  const { cart, shipments } = facts();
  const { serverCartItems: items, serverCartAmount: amount, cartSubscriptionDetails: subscription } = cart;
  // Missing amounts count as 0, and the discount is text with two decimals: coupon savings of 50
  // and cart savings of 12.5 give "62.50". `more` is spread last, so a key in it replaces the same
  // key above.
  postPharmacyCartActionEvent({
    Action: action,
    'Health Credits': healthCredits,
    'Items in cart': items?.length ?? 0,
    'Cart Items': JSON.stringify((items ?? []).map((item) => ({ sku: item?.sku, quantity: item?.quantity }))),
    'Rx required': yesNo(isPrescriptionRequired(items, cart.prescriptionDetails)),
    'Order Value': amount?.estimatedAmount ?? 0,
    'Delivery Charges': amount?.deliveryCharges ?? 0,
    'Coupon code': cart.cartCoupon?.coupon ?? null,
    'Orvana User': yesNo(subscription?.userSubscriptionId),
    'Orvana benefits applied': yesNo(subscription?.subscriptionApplied),
    Discount: ((amount?.couponSavings ?? 0) + (amount?.cartSavings ?? 0)).toFixed(2),
    'Orvana cashback': amount?.orvanaSavings?.membershipCashBack ?? 0,
    split: yesNo(cart.noOfShipments > 1),
    Pincode: cart.cartLocationDetails?.zipcode ?? '',
    City: cart.cartLocationDetails?.city ?? '',
    'Number of Rx uploaded': cart.prescriptionDetails?.length,
    'ROS enabled': reviewPageEnabled(),
    ...getTatInfo(shipments),
    ...more,
  });
}
