/*
 * Reports two moments of an order by prescription to analytics: the choice of an option and the
 * completed checkout. Both read the Redux store directly at the time of the call, not through
 * hooks, so plain handlers can use them and the event tells the state of that moment. Who orders,
 * and to which address, comes from the caller.
 */
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { formatAddress } from '@/helpers/address';
import { roundedAge, type Profile } from '@/helpers/analytics/people';
import { reviewPageEnabled, yesNo } from '@/helpers/analytics/pharmacyCart';
import { attempt, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { belongsToMember, pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

type Who = { patient?: Profile | null; userType?: string };

/** The city and the membership of the cart. */
export function buyerInCart() {
  const state = store.getState();
  return {
    city: pharmacyCartSelector(state).cartLocationDetails?.city ?? '',
    isMember: belongsToMember(state),
  };
}

export const reportOption = (option: string, { patient, userType }: Who) =>
  attempt(() => {
    // Read inside the attempt callback, so that building the event is covered by it as well as
    // sending it.
    const { city, isMember } = buyerInCart();
    postCleverTapEvent('Pharmacy Prescription Option Clicked', {
      Option: option,
      age: roundedAge(patient),
      gender: patient?.gender ?? '',
      city,
      orvana: yesNo(isMember),
      user_type: userType,
    });
  }, 'CLEAR_TAP_EVENT_ERROR');

type Checkout = Who & { address?: SavedAddress; comment: string; tellsReviewPage: boolean };

/** To call before the cart is emptied, as the event tells what it holds. */
export const reportCheckout = (
  orderAutoId: number,
  { patient, userType, address, comment, tellsReviewPage }: Checkout,
) =>
  attempt(() => {
    const { cartAddressId, cartPrescriptions } = pharmacyCartSelector(store.getState());
    const { storeId, stores, pinCode } = pharmacyHomepageSelector(store.getState());
    // No store with the chosen id leaves `shop` undefined, and the pick-up text is then empty.
    const shop = stores.find(({ storeid }) => storeid === storeId);
    const pickUp = shop ? `${shop.storename}, ${shop.address}` : '';
    // An address id in the cart makes this a home delivery, otherwise a pick-up described by the
    // shop. The spreads leave a key out altogether when its value is empty, since spreading an
    // empty string, undefined or false adds nothing; the other keys are sent even when blank.
    postCleverTapEvent('Pharmacy Checkout completed', {
      'Order ID(s)': String(orderAutoId),
      'Order type': 'Non-Cart',
      'Mode of delivery': cartAddressId ? 'Home' : 'Pickup',
      ...(storeId && { 'Store ID': storeId }),
      'Shipping information': cartAddressId ? (address ? formatAddress(address) : '') : pickUp,
      ...(pinCode && { Pincode: pinCode }),
      ...(userType && { 'User type': userType }),
      'Service area': 'Pharmacy',
      City: address?.city ?? '',
      comment,
      duration: '0',
      age: roundedAge(patient),
      'Number of Rx uploaded': cartPrescriptions.length,
      ...(tellsReviewPage && { 'ROS enabled': reviewPageEnabled() }),
    });
    // Runs after the CleverTap call, so an exception thrown there skips it. The order id goes as a
    // number here and as a string above.
    postFirebaseEvent('PHARMACY_CHECKOUT_COMPLETED', { order_id: orderAutoId, user_type: userType });
  });
