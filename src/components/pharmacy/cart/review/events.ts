/*
 * Gathers the state of the cart into one analytics event for a view of the review page.
 */
import { reviewCartPageViewClevertapEvent } from '@/helpers/analytics/cartEvents';
import { getShipmentsArray, isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import { belongsToMember, pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { cartAddressOf } from '../shared/useCartAddress';

export function reportReviewViewed(userType: string, mobileNumber?: string | null) {
  // Reads the store at the moment of the call instead of subscribing, so later cart changes do not
  // report again by themselves.
  const cart = pharmacyCartSelector(store.getState());
  const { serverCartAmount: amount, cartCoupon, cartSubscriptionDetails: subscription } = cart;
  const needsPrescription = isPrescriptionRequiredForCart(cart.serverCartItems);
  // The arguments go by position, so their order matters. Missing amounts become 0 and a missing
  // zip code an empty string; a coupon counts only if valid, and the prescription type only if one
  // is needed.
  reviewCartPageViewClevertapEvent(
    cart.cartLocationDetails?.zipcode ?? '',
    amount?.deliveryCharges ?? 0,
    amount?.estimatedAmount ?? 0,
    needsPrescription,
    cartCoupon?.valid ? (cartCoupon.coupon ?? '') : '',
    belongsToMember(store.getState()),
    needsPrescription ? cart.cartPrescriptionType : '',
    userType,
    mobileNumber,
    getShipmentsArray(cart.serverCartItems, cart.noOfShipments),
    cartAddressOf(store.getState()),
    subscription?.planPurchaseDetails?.currentSellingPrice ?? 0,
    cart.prescriptionDetails,
  );
}
