/*
 * Reports orders, bookings and rating prompts to CleverTap, Firebase and AppsFlyer, mapping
 * checkout data to the key names that each event uses. A pharmacy order goes out as four events
 * and a booked consultation as three, all posted from within attempt, while the purchase events of
 * consultations and plans go straight to Firebase. The rating prompts wait for the device id
 * before they post, so they alone return a promise.
 */
import type { Maybe } from '@/common/maybe';
import { getUserType } from '@/helpers/profiles';
import { ports } from '@/helpers/ports';
import type { Attributes } from '@/platform/analytics';
import { uniqueId } from '@/platform/device';
import { osName } from '@/platform/os';
import { twoDecimals } from '@/helpers/money';
import { getCleverTapOrvanaMemberValues, type MembershipAttributes } from './membership';
import { nameOf, roundedAge, type Profile, type UserTypeAttributes } from './people';
import {
  deliveryCharge,
  itemsOf,
  membershipCashback,
  reviewPageEnabled,
  subscriptionOf,
  yesNo,
  type Cart,
  type CartLocation,
} from './pharmacyCart';
import { attempt, postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent, writable } from './senders';

/**
 * A membership charge in the store is tested first and wins over a subscription that the cart
 * counts with: a charge of 99 gives "Yes" either way, a charge of 0 with a subscription gives
 * "Existing". If ports.storeState is not set, the whole chain yields undefined and the cart alone
 * decides.
 */
function membershipInOrder(cart: Cart) {
  if (ports.storeState?.().orvanaMembership.orvanaMembershipCharges) return 'Yes';
  return subscriptionOf(cart) ? 'Existing' : 'No';
}

/** A pharmacy order was paid for, or placed to be paid for at the door. */
export function PharmaOrderPlaced(
  checkout: Maybe<Attributes>,
  instrument: Maybe<string>,
  transactionId: Maybe<string | number>,
  redeemedHc: Maybe<number>,
  isCOD: boolean,
  patient: Maybe<Profile>,
  orderNumber: Maybe<string | number>,
  userType: unknown,
  cart: Cart,
  location: CartLocation,
  prescriptions: Maybe<readonly unknown[]>,
  extra?: Maybe<Attributes>,
) {
  const { serverCartAmount: amount, cartCoupon: coupon } = cart;
  // Null entries are dropped once, here, so that item positions, the cart size and the AppsFlyer
  // lists all speak of the same items.
  const items = itemsOf(cart.serverCartItems);
  // The amount before redeemed health credits are taken off; of the events below, only the
  // Firebase purchase subtracts them.
  const toPay = amount?.estimatedAmount ?? 0;
  // The checkout's attributes are spread first, so the keys written after them win. For cash on
  // delivery the instrument passed in is ignored; for a prepaid order an empty one becomes
  // undefined.
  attempt(
    () =>
      postCleverTapEvent('Pharmacy Checkout completed', {
        ...checkout,
        'Payment type': isCOD ? 'COD' : 'Prepaid',
        'Transaction ID': transactionId,
        'Payment instrument': isCOD ? 'COD' : instrument || undefined,
        City: location?.city,
        'Number of Rx uploaded': prescriptions?.length ?? 0,
        'ROS enabled': reviewPageEnabled(),
      }),
    'pharmacy_checkout_completed_ct_event_error',
  );
  // The coupon is named only while it is valid. With 450.5 to pay and 50 credits redeemed, the
  // value is 400.5. A selling price that is missing or 0 falls back to the price, and positions
  // count from 1.
  attempt(() =>
    postFirebaseEvent('purchase', {
      coupon: (coupon?.valid && coupon.coupon) || '',
      currency: 'INR',
      items: items.map(({ name, sku, sellingPrice, price, quantity }, index) => ({
        item_name: name,
        item_id: sku,
        price: sellingPrice || price,
        item_brand: '',
        item_category: 'Pharmacy',
        item_variant: 'Default',
        index: index + 1,
        quantity,
      })),
      transaction_id: transactionId,
      value: twoDecimals(toPay - (redeemedHc ?? 0)),
      LOB: 'Pharma',
    }),
  );
  // Unlike the purchase event, this one names the coupon even when it is not valid and gives the
  // full amount: 450.5 in the example above.
  attempt(() =>
    postFirebaseEvent('PHARMACY_CHECKOUT_COMPLETED', {
      order_id: orderNumber,
      transaction_id: transactionId,
      currency: 'INR',
      coupon: coupon?.coupon ?? '',
      shipping: deliveryCharge(amount),
      value: toPay,
      orvana_membership_added: membershipInOrder(cart),
      // The reports that read this event expect it of prepaid orders too.
      payment_type: 'COD',
      user_type: userType,
    }),
  );
  // The id, quantity and price lists run parallel, so a missing value is filled with an empty
  // string or 0 to keep the positions aligned. The extra attributes come last and replace any key
  // of the same name.
  attempt(() =>
    postAppsFlyerEvent('Pharmacy Checkout completed', {
      af_customer_user_id: patient?.id ?? '',
      'cart size': items.length,
      af_revenue: twoDecimals(toPay),
      af_currency: 'INR',
      af_order_id: transactionId || '0',
      af_content_id: items.map(({ sku }) => sku ?? ''),
      af_quantity: items.map(({ quantity }) => quantity ?? 0),
      af_price: items.map(({ sellingPrice, price }) => sellingPrice || price || 0),
      'coupon applied': Boolean(coupon?.valid),
      'Orvana Cashback amount': membershipCashback(amount),
      ...extra,
    }),
  );
}

/** What the consultation checkout hands to its result screen for the events there. */
export type ConsultEventAttributes = {
  /**
   * Read only for the consultation mode in firePurchaseEvent; it is not posted as a whole.
   */
  webEngageEventAttributes?: Maybe<Attributes>;
  cleverTapConsultBookedEventAttributes?: Maybe<Attributes>;
  appsflyerEventAttributes?: Maybe<Attributes>;
  fireBaseEventAttributes?: Maybe<Attributes>;
  isDoctorsOfTheHourStatus?: Maybe<boolean>;
  /**
   * May be text, like "449.1", and is turned into a number before it is sent.
   */
  price?: Maybe<number | string>;
  orderId?: Maybe<string>;
  doctorName?: Maybe<string>;
  doctorID?: Maybe<string>;
  doctor?: Maybe<{
    doctorType?: Maybe<string>;
    specialty?: Maybe<{ name?: Maybe<string> }>;
    city?: Maybe<string>;
  }>;
  coupon?: Maybe<string>;
};

/**
 * Display id, user type and the doctor-of-the-hour flag are added to the CleverTap attributes
 * alone; the other two services get their maps as the checkout made them.
 */
export function fireConsultBookedEvent(
  displayId: Maybe<string | number>,
  consult: ConsultEventAttributes,
  profiles: Parameters<typeof getUserType>[0],
  extra?: Maybe<Attributes>,
) {
  const send = () => {
    // The checkout's map may be frozen, so the keys are added to what writable returns and not to
    // the map itself.
    const booked = writable(consult.cleverTapConsultBookedEventAttributes ?? {});
    Object.assign(booked, { 'Display ID': displayId, User_type: getUserType(profiles) });
    postAppsFlyerEvent('Consultation booked', consult.appsflyerEventAttributes ?? {});
    postFirebaseEvent('CONSULTATION_BOOKED', consult.fireBaseEventAttributes ?? {});
    booked['Dr of hour appointment'] = yesNo(consult.isDoctorsOfTheHourStatus);
    // Extra attributes win over the booked ones where the names meet.
    postCleverTapEvent('Consultation Booked', extra ? { ...booked, ...extra } : booked);
  };
  attempt(send, 'FireConsultbookEvent');
}

export function firePurchaseEvent(consult: ConsultEventAttributes) {
  const { doctor, webEngageEventAttributes: booked } = consult;
  const price = Number(consult.price);
  postFirebaseEvent('purchase', {
    coupon: consult.coupon,
    currency: 'INR',
    items: [
      {
        item_name: consult.doctorName,
        item_id: consult.doctorID,
        price,
        item_brand: doctor?.doctorType,
        item_category: 'Consultations',
        item_category2: doctor?.specialty?.name,
        item_category3: doctor?.city,
        // The checkouts do not agree on the name.
        item_variant: booked?.['Consult Mode'] ?? booked?.consultMode,
        index: 1,
        quantity: 1,
      },
    ],
    transaction_id: consult.orderId,
    value: price,
    LOB: 'Consult',
  });
}

/** A membership plan was bought together with a consultation. */
export function fireOrvanaPurchaseEvent(
  plan: Maybe<{ subPlanId?: Maybe<string>; currentSellingPrice?: Maybe<number | string> }>,
  transactionId: Maybe<string>,
) {
  const price = Number(plan?.currentSellingPrice);
  postFirebaseEvent('purchase', {
    currency: 'INR',
    items: [
      {
        item_name: 'Orvana Plan',
        item_id: plan?.subPlanId,
        price,
        item_category: 'Orvana',
        index: 1,
        quantity: 1,
      },
    ],
    transaction_id: transactionId,
    value: price,
    LOB: 'Orvana',
  });
}

/** The user was asked to rate the application, after an order or over what a doctor has written. */
const reviewAsked =
  (pageName: string, source: string) =>
  async (
    patient: Maybe<Profile>,
    userType: Maybe<UserTypeAttributes>,
    membership: Maybe<MembershipAttributes>,
  ) =>
    postCleverTapEvent(
      osName === 'android' ? 'Playstore review popup showed' : 'Appstore review popup showed',
      {
        'Patient Name': nameOf(patient),
        'Patient UHID': patient?.uhid,
        'User Type': userType?.User_Type ?? '',
        'Patient Age': roundedAge(patient),
        'Patient Gender': patient?.gender,
        'Mobile Number': patient?.mobileNumber,
        'Customer ID': patient?.id,
        'CT Source': osName,
        'Device ID': await uniqueId().catch(() => undefined),
        'Orvana Member': getCleverTapOrvanaMemberValues(membership?.['Orvana Membership Added']),
        'Page Name': pageName,
        'NAV Source': source,
      },
    );

/**
 * Each prompt fixes its page name and source and takes the user's details at the call. A failed
 * device lookup leaves the id undefined and the event is still posted. For the membership, "Yes"
 * is sent as "Added", "No" as "Not Added" and anything else, a missing value included, as
 * "Existing".
 */
export const InAppReviewEvent = reviewAsked('Dignostic Order Completed', 'Dignostic');
export const InAppReviewEventPharma = reviewAsked('Pharmacy Order Completed', 'Pharmacy');
export const InAppReviewEventConsult = reviewAsked('Consultation Details', 'Consult');
