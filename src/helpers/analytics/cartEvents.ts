/*
 * Turns what the pharmacy cart shows and what the user does there into analytics events. Viewing
 * the cart is reported to CleverTap, Firebase and AppsFlyer; the other actions go to CleverTap
 * alone. Callers pass in the whole state of the cart, and small block builders turn it into the
 * attributes that several events share, so a change to a block reaches each event that spreads it.
 * Attribute names differ in spelling and case from event to event, and the reports depend on them
 * as they stand.
 */
import type { Maybe } from '@/common/maybe';
import { isAutoUploadedPrescription } from '@/helpers/pharmacy/autoUploaded';
import { getTatInfo } from '@/helpers/pharmacy/shipments';
import type { Attributes } from '@/platform/analytics';
import { twoDecimals } from '@/helpers/money';
import { getCleverTapOrvanaMemberValues, type MembershipAttributes } from './membership';
import type { UserTypeAttributes } from './people';
import {
  deliveryCharge,
  itemsOf,
  reviewPageEnabled,
  yesNo,
  type CartAmount,
  type CartCoupon,
  type CartItem,
  type CartItems,
  type CartLocation,
} from './pharmacyCart';
import { attempt, postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from './senders';

/**
 * The planned deliveries of the cart, where tat is a date and time as text. getTatInfo derives the
 * delivery attributes of the viewed and error events from this list.
 */
type Shipments = Maybe<
  readonly {
    items?: CartItems;
    tat?: Maybe<string>;
    estimatedAmount?: Maybe<number>;
    isOutOfStockShipment?: Maybe<boolean>;
  }[]
>;
/**
 * Only addedBy matters here: it tells whether a prescription was uploaded automatically.
 */
type Prescriptions = Maybe<readonly Maybe<{ addedBy?: unknown }>[]>;

const skuAndQuantity = ({ sku, quantity }: CartItem) => ({ sku, quantity });
/**
 * Gives the items as JSON text, each reduced to what show picks. Fields that are undefined vanish
 * from the text, so an item without a price simply has no price key.
 */
const listed = <Shown>(items: CartItems, show: (item: CartItem) => Shown) =>
  JSON.stringify(itemsOf(items).map(show));

/**
 * Adds coupon and cart savings before rounding, with a missing one as 0: 10.123 + 5 gives 15.12.
 */
const totalDiscount = (amount: CartAmount) =>
  twoDecimals((amount?.couponSavings ?? 0) + (amount?.cartSavings ?? 0));

/** What the cart-viewed and the cart-error event have in common, before and after what differs. */
const cartBlock = (
  amount: CartAmount,
  needsPrescription: boolean,
  items: CartItems,
  cartItems: string,
): Attributes => ({
  'Total items in cart': itemsOf(items).length,
  'Sub total': amount?.cartTotal ?? 0,
  'Shipping charges': deliveryCharge(amount),
  'Total discount': totalDiscount(amount),
  'Order value': amount?.estimatedAmount ?? 0,
  'Prescription required': yesNo(needsPrescription),
  'Cart items': cartItems,
  'Service area': 'Pharmacy',
});

/**
 * An unknown user type or membership value is undefined, but an unknown city or pincode is empty
 * text. A cart counts as split from two shipments on; a missing number counts as none.
 */
const userBlock = (
  customerId: Maybe<string>,
  membership: Maybe<MembershipAttributes>,
  userType: Maybe<UserTypeAttributes>,
  location: CartLocation,
  noOfShipments: Maybe<number>,
): Attributes => ({
  'Customer ID': customerId,
  'User type': userType?.User_Type || undefined,
  'Orvana member': getCleverTapOrvanaMemberValues(membership?.['Orvana Membership Added']),
  'Orvana membership value': membership?.['Orvana Membership Value'] || undefined,
  City: location?.city || '',
  Pincode: location?.zipcode || '',
  split: yesNo((noOfShipments ?? 0) > 1),
});

/**
 * One automatically uploaded prescription among several is enough for autoverified to be Yes.
 * Without a list the number is 0.
 */
const prescriptionBlock = (prescriptions: Prescriptions): Attributes => ({
  'Number of Rx uploaded': prescriptions?.length ?? 0,
  autoverified: yesNo(prescriptions?.some(isAutoUploadedPrescription)),
});

/**
 * Returns an object to spread, so that a coupon that isn't valid leaves no key behind at all; a
 * key set to undefined could still reach the event. The key is a parameter because CleverTap and
 * Firebase name it differently.
 */
const usedCoupon = (key: string, coupon: CartCoupon) => (coupon?.valid ? { [key]: coupon.coupon ?? '' } : {});

/**
 * Sends three events for one view. Each service has its own attempt and builds its attributes
 * within that callback, apart from the other two. The total discount and the delivery charge come
 * from the same helpers throughout, so the services get the same figures.
 */
export function pharmacyCartViewedEvents(
  customerId: Maybe<string>,
  membership: Maybe<MembershipAttributes>,
  userType: Maybe<UserTypeAttributes>,
  amount: CartAmount,
  needsPrescription: boolean,
  cartItems: CartItems,
  coupon: CartCoupon,
  noOfShipments: Maybe<number>,
  shipments: Shipments,
  prescriptions: Prescriptions,
  location: CartLocation,
) {
  const items = itemsOf(cartItems);
  // CleverTap gets the items as one JSON text, unlike the other two services, which get lists of
  // objects.
  const priced = listed(cartItems, ({ sku, price, quantity }) => ({ sku, price, quantity }));
  attempt(
    () =>
      postCleverTapEvent('Pharmacy Cart Viewed', {
        ...cartBlock(amount, needsPrescription, cartItems, priced),
        ...userBlock(customerId, membership, userType, location, noOfShipments),
        ...prescriptionBlock(prescriptions),
        'ROS enabled': reviewPageEnabled(),
        ...getTatInfo(shipments),
        ...usedCoupon('Coupon code used', coupon),
      }),
    'pharmacy_cart_viewed_ct_event_error',
  );
  // The membership's attributes are spread under their own names here, not translated as in
  // userBlock. The user type is not part of this event.
  attempt(() =>
    postFirebaseEvent('PharmacyCartViewed', {
      TotalItemsInCart: items.length,
      SubTotal: amount?.cartTotal ?? 0,
      Deliverycharge: deliveryCharge(amount),
      TotalDiscount: totalDiscount(amount),
      NetAfterDiscount: amount?.estimatedAmount ?? 0,
      PrescriptionNeeded: needsPrescription,
      CartItems: items.map(({ sku, name, quantity, price, sellingPrice }) => ({
        id: sku,
        name,
        quantity,
        price,
        specialPrice: sellingPrice,
      })),
      ServiceArea: 'Pharmacy',
      CustomerID: customerId,
      ...membership,
      ...usedCoupon('CouponCodeUsed', coupon),
    }),
  );
  // The three af_ lists run in parallel: the same position in each describes the same item, so
  // they must be built from the same items in the same order. Two items give ['A', 'B'], [2, 1]
  // and [150, 90]. A selling price that is missing or 0 falls back to the list price in af_price,
  // but not inside Cart Items.
  attempt(() =>
    postAppsFlyerEvent('Pharmacy Cart Viewed', {
      'Total items in cart': items.length,
      'Sub Total': amount?.cartTotal ?? 0,
      'Delivery charge': deliveryCharge(amount),
      'Total Discount': totalDiscount(amount),
      'Net after discount': amount?.estimatedAmount ?? 0,
      'Prescription Needed?': needsPrescription,
      'Cart Items': items.map(({ sku, name, quantity, price, sellingPrice }) => ({
        af_content_id: sku,
        af_content: name,
        quantity,
        price,
        af_price: sellingPrice,
      })),
      af_content_id: items.map(({ sku }) => String(sku)),
      af_quantity: items.map(({ quantity }) => quantity),
      af_price: items.map(({ sellingPrice, price }) => sellingPrice || price),
      af_currency: 'INR',
      'Service Area': 'Pharmacy',
      af_customer_user_id: customerId,
      af_content_type: 'Cart Page',
      ...userType,
      ...membership,
    }),
  );
}

/** `screen` is "cart", "review_cart", "medicine_listing", "search_listing" or "medicine_homepage". */
export function pharmacyCartErrorEvent(
  customerId: Maybe<string>,
  membership: Maybe<MembershipAttributes>,
  userType: Maybe<UserTypeAttributes>,
  amount: CartAmount,
  needsPrescription: boolean,
  items: CartItems,
  coupon: CartCoupon,
  noOfShipments: Maybe<number>,
  shipments: Shipments,
  message: Maybe<string>,
  screen: string,
  location: CartLocation,
  isError: boolean,
) {
  // The message is always sent as the Action, and as the Error only when isError is set, so this
  // event also covers messages that are no errors. The items carry SKU and quantity, without the
  // price that the viewed event includes.
  const send = () =>
    postCleverTapEvent('Cart Error Event', {
      ...cartBlock(amount, needsPrescription, items, listed(items, skuAndQuantity)),
      ...userBlock(customerId, membership, userType, location, noOfShipments),
      Error: isError ? message : '',
      Action: message,
      navscn: screen,
      'ROS enabled': reviewPageEnabled(),
      ...getTatInfo(shipments),
      ...usedCoupon('Coupon code used', coupon),
    });
  attempt(send, 'pharmacy_cart_error_ct_event_error');
}

/**
 * Goes straight to the sender without attempt, as does the cart action below, and returns what the
 * sender returns.
 */
export const postCouponClickedEvent = () => postCleverTapEvent('Pharmacy Apply Coupon Clicked', {});

export const postPharmacyCartActionEvent = (attributes: Attributes) =>
  postCleverTapEvent('Pharmacy Cart Action', attributes);

/**
 * Builds its attributes by itself instead of from the shared blocks, because several differ. The
 * delivery charge is the plain amount even when delivery is free, the coupon code is sent even if
 * the coupon isn't valid, and the membership status keeps its original word, such as Yes or No.
 */
export function postProceedToPayEvent(
  amount: CartAmount,
  cartItems: CartItems,
  needsPrescription: boolean,
  isPickup: boolean,
  coupon: CartCoupon,
  noOfShipments: Maybe<number>,
  deliveryTime: Maybe<string>,
  membership: Maybe<MembershipAttributes>,
  userType: Maybe<UserTypeAttributes>,
  shipments: Shipments,
  location: CartLocation,
) {
  const items = itemsOf(cartItems);
  // An item counts as out of stock unless isShippable is truthy, so one without the field is
  // counted too. The delivery time is left out for a pickup. The shipments go out whole as JSON,
  // and an empty list becomes '[]', not empty text.
  attempt(() =>
    postCleverTapEvent('Pharmacy Proceed to Pay Clicked', {
      'Total items in cart': items.length,
      'Sub Total': amount?.cartTotal ?? 0,
      'Shipping Charges': amount?.deliveryCharges ?? 0,
      'Net after discount': amount?.estimatedAmount ?? 0,
      'Prescription Required?': yesNo(needsPrescription),
      'Mode of Delivery': isPickup ? 'Pickup' : 'Home',
      'Delivery Date Time': isPickup ? undefined : deliveryTime || undefined,
      Pincode: location?.zipcode || '',
      City: location?.city || '',
      'Service Area': 'Pharmacy',
      'No. of out of stock items': items.filter(({ isShippable }) => !isShippable).length,
      'Split Cart': yesNo((noOfShipments ?? 0) > 1),
      'Delivery charge': amount?.deliveryCharges ?? 0,
      'Coupon Applied': coupon?.coupon ?? '',
      'User Type': userType?.User_Type || undefined,
      'Orvana Member': membership?.['Orvana Membership Added'],
      'Orvana Membership Value': membership?.['Orvana Membership Value'] || 0,
      Shipment: shipments ? JSON.stringify(shipments) : '',
    }),
  );
}

/**
 * Takes charges, amount to pay and coupon code ready-made, so the caller decides on rounding, free
 * delivery and whether the coupon applies.
 */
export function reviewCartPageViewClevertapEvent(
  pincode: Maybe<string>,
  shippingCharges: number,
  toPay: number,
  needsPrescription: boolean,
  coupon: Maybe<string>,
  isMember: boolean,
  prescriptionOption: Maybe<string>,
  userType: unknown,
  mobileNumber: Maybe<string>,
  shipments: Shipments,
  location: CartLocation,
  membershipValue: unknown,
  prescriptions: Prescriptions,
) {
  // Shipments are cut down to four fields, and their items to SKU and quantity, before they become
  // JSON. No shipments, whether null or an empty list, give empty text.
  const send = () =>
    postCleverTapEvent('Pharmacy Cart Review Order Page Viewed', {
      Pincode: pincode,
      Shipping_Charges: shippingCharges,
      Amount_To_Pay: toPay,
      Prescription_Required: yesNo(needsPrescription),
      Prescription_Option_Selected: prescriptionOption,
      Coupon_Applied: coupon,
      Orvana_Member: yesNo(isMember),
      Orvana_Membership_Value: membershipValue,
      User_Type: userType,
      User_Mobile_Number: mobileNumber,
      Shipment: shipments?.length
        ? JSON.stringify(
            shipments.map(({ items, tat, estimatedAmount, isOutOfStockShipment }) => ({
              items: itemsOf(items).map(skuAndQuantity),
              tat,
              estimatedAmount,
              isOutOfStockShipment,
            })),
          )
        : '',
      City: location?.city || '',
      ...prescriptionBlock(prescriptions),
      'ROS enabled': reviewPageEnabled(),
    });
  attempt(send, 'pharmacy_review_cart_viewed_ct_event_error');
}

/** The user sets reminders for the medicines of the cart. */
export function fireCustomizeButtonClickedEvent(items: CartItems) {
  // A duration of -1 marks an item without a reminder, which keeps each item of the cart in the
  // list. The flag decides: a duration left on an item whose setReminder is off is ignored.
  const send = () =>
    postCleverTapEvent('Whatsapp Reminder Configure Button Clicked', {
      buttonClicked: true,
      cartItemsReminderConfiguration: listed(items, (item) => ({
        ...skuAndQuantity(item),
        unitReminderDuration: item.setReminder ? item.reminderDuration : -1,
      })),
    });
  attempt(send, 'CT_event_error_whatsapp_reminder_configure_button_clicked');
}
