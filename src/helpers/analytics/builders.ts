/*
 * Builds plain attribute objects for patients, completed checkouts and paid consultations; sending
 * them is left to the caller. Both checkout builders take the same cart, addresses and stores, and
 * let one helper settle where the order goes, so they agree on shipping text, mode and store. They
 * differ on purpose-built keys and on the discount and cashback figures, so a change to one
 * doesn't carry over to the other. Amounts missing from the cart count as 0.
 */
import type { Maybe } from '@/common/maybe';
import { formatAddress } from '@/helpers/address';
import { getAge } from '@/helpers/dates';
import { isPrescriptionRequired } from '@/helpers/pharmacy/shipments';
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
} from './pharmacyCart';

/**
 * The id is added to what formatAddress accepts because the cart refers to its address by id. It
 * may be a number or text, so ids are compared as text.
 */
type Address = NonNullable<Parameters<typeof formatAddress>[0]> & { id?: Maybe<string | number> };
type Store = {
  storeid?: Maybe<string | number>;
  storename?: Maybe<string>;
  phone?: Maybe<string>;
  address?: Maybe<string>;
};
type Addresses = Maybe<readonly Maybe<Address>[]>;
type Stores = Maybe<readonly Maybe<Store>[]>;

type ChargedDoctor = {
  id?: Maybe<string>;
  displayName?: Maybe<string>;
  doctorType?: Maybe<string>;
  specialization?: Maybe<string>;
  city?: Maybe<string>;
  specialty?: Maybe<{
    id?: Maybe<string>;
    name?: Maybe<string>;
    userFriendlyNomenclature?: Maybe<string>;
  }>;
  /**
   * Only the first entry's facility name is reported as the hospital; an empty list leaves it
   * undefined.
   */
  doctorHospital?: Maybe<readonly Maybe<{ facility?: Maybe<{ name?: Maybe<string> }> }>[]>;
};

/**
 * The name depends on the first name: a patient with just a last name gets an empty one. The
 * mobile number is the one value passed on as it is, so it can be undefined where the others
 * become empty text.
 */
export const createPatientAttributes = (patient: Maybe<Profile>) => ({
  'Patient Uhid': patient?.uhid || '',
  'Patient Gender': patient?.gender || '',
  'Patient Name': patient?.firstName ? nameOf(patient) : '',
  'Patient MobileNumber': patient?.mobileNumber,
  'Patient Age': patient?.dateOfBirth ? roundedAge(patient) : '',
  Relation: patient?.relation || '',
});

/**
 * Finds the delivery address and the store by id, comparing as text so that 12 matches '12'. A
 * found address wins over the store's own for the shipping text, and with neither the text is
 * empty. The mode looks only at whether the cart has an address id, not at whether that id was
 * found in the list. The store is returned whenever its id matches, also for home delivery.
 */
function destination({ cartAddressId }: Cart, addresses: Addresses, storeId: unknown, stores: Stores) {
  const address = cartAddressId && addresses?.find((one) => String(one?.id) === String(cartAddressId));
  const store = storeId ? stores?.find((one) => String(one?.storeid) === String(storeId)) : undefined;
  return {
    store,
    shipping: address ? formatAddress(address) : (store?.address ?? ''),
    mode: cartAddressId ? 'Home' : 'Pickup',
  };
}

/** For the attribution service's revenue reports. Undefined when the cart cannot be read. */
export function getCheckoutCompletedEventAttributes(
  addresses: Addresses,
  storeId: unknown,
  stores: Stores,
  orderId: Maybe<string | number>,
  userType: Maybe<UserTypeAttributes>,
  cart: Cart,
  membership: Maybe<MembershipAttributes>,
) {
  // The cart is taken apart inside the try, so a null cart ends in undefined too and doesn't throw
  // into the checkout.
  try {
    const { serverCartItems, serverCartAmount: amount, prescriptionDetails } = cart;
    const { store, shipping, mode } = destination(cart, addresses, storeId, stores);
    const needsPrescription = isPrescriptionRequired(serverCartItems, prescriptionDetails);
    const savings = amount?.cartSavings ?? 0;
    // Rounded once and used for both the net amount and af_revenue, so that these two agree. Grand
    // Total carries the same amount unrounded.
    const toPay = twoDecimals(amount?.estimatedAmount ?? 0);
    // Cashback counts only if the cart contains a membership plan or has a subscription applied;
    // otherwise it is reported as 0, whatever the cart's amounts say.
    const hasMembership = subscriptionOf(cart) || cart.cartSubscriptionDetails?.subscriptionApplied;
    // The order of the spreads matters: membership and userType replace attributes of the same
    // name above them, while Cart Items and the store's attributes come later and win over both.
    // The store's four keys are left out altogether when no store was found. The discount
    // percentage sets the cart savings against the cart total, but only with a valid coupon:
    // 33.333 of 300 gives 11.11.
    return {
      'Order ID': orderId,
      'Order Type': 'Cart',
      'Prescription Required': needsPrescription,
      'Prescription Added': Boolean(prescriptionDetails?.length),
      'Shipping information': shipping,
      'Total items in cart': itemsOf(serverCartItems).length,
      'Grand Total': amount?.estimatedAmount ?? 0,
      'Total Discount %': cart.cartCoupon?.valid ? percentage(savings, amount?.cartTotal) : 0,
      'Discount Amount': twoDecimals(savings),
      'Delivery charge': deliveryCharge(amount),
      'Net after discount': toPay,
      'Payment status': 1,
      'Service Area': 'Pharmacy',
      'Mode of Delivery': mode,
      af_revenue: toPay,
      af_currency: 'INR',
      'Orvana Cashback amount': hasMembership ? membershipCashback(amount) : 0,
      'Split Cart': yesNo((cart.noOfShipments ?? 0) > 1),
      'Prescription Option selected': needsPrescription ? 'Prescription Upload' : 'Not Applicable',
      ...membership,
      ...userType,
      'Cart Items': JSON.stringify(serverCartItems ?? []),
      ...(store && {
        'Store Id': store.storeid,
        'Store Name': store.storename,
        'Store Number': store.phone,
        'Store Address': store.address,
      }),
    };
  } catch {
    return undefined;
  }
}

/** The attributes of a completed checkout, for the engagement service. */
export function getCleverTapCheckoutCompletedEventAttributes(
  addresses: Addresses,
  storeId: unknown,
  stores: Stores,
  transactionId: Maybe<string | number>,
  userType: Maybe<UserTypeAttributes>,
  orders: Maybe<readonly Maybe<{ orderAutoId?: Maybe<string | number> }>[]>,
  cart: Cart,
  membership: Maybe<MembershipAttributes>,
) {
  // Nothing here catches errors, so unlike the builder above this one throws on a null cart.
  const { serverCartItems, serverCartAmount: amount, cartCoupon, prescriptionDetails } = cart;
  const { store, shipping, mode } = destination(cart, addresses, storeId, stores);
  const items = itemsOf(serverCartItems);
  // Empty unless the coupon is valid. The percentage below tests this text, so a valid coupon
  // without a code is also reported with a discount of 0 percent.
  const coupon = cartCoupon?.valid ? (cartCoupon.coupon ?? '') : '';
  const couponSavings = amount?.couponSavings ?? 0;
  const toPay = twoDecimals(amount?.estimatedAmount ?? 0);
  // The percentage is the coupon savings over the amount to pay, 10.123 of 249.995 or 4.05,
  // whereas the discount amount adds cart and coupon savings whether or not the coupon is valid.
  // The cart items are just a JSON list of SKUs, with an empty text for an item that has none, so
  // the list stays as long as the item count.
  return {
    'Transaction ID': transactionId,
    'Order type': 'Cart',
    'Prescription added': Boolean(prescriptionDetails?.length),
    'Shipping information': shipping,
    'Total items in cart': items.length,
    'Grand total': amount?.estimatedAmount ?? 0,
    'Total discount %': coupon ? percentage(couponSavings, amount?.estimatedAmount) : 0,
    'Discount amount': twoDecimals((amount?.cartSavings ?? 0) + couponSavings),
    'Shipping charges': deliveryCharge(amount),
    'Net after discount': toPay,
    'Payment status': 1,
    'Service area': 'Pharmacy',
    'Mode of delivery': mode,
    'AF revenue': toPay,
    'Orvana cashback amount': membershipCashback(amount),
    'Split cart': yesNo((cart.noOfShipments ?? 0) > 1),
    'Prescription option selected': isPrescriptionRequired(serverCartItems, prescriptionDetails)
      ? 'Prescription Upload'
      : 'Not Applicable',
    'Orvana member': getCleverTapOrvanaMemberValues(membership?.['Orvana Membership Added']),
    'Orvana membership value': membership?.['Orvana Membership Value'] || undefined,
    'User type': userType?.User_Type || undefined,
    'Coupon applied': coupon,
    Pincode: cart.cartLocationDetails?.zipcode || undefined,
    'Cart items': JSON.stringify(items.map(({ sku }) => sku ?? '')),
    'Order ID(s)': orders?.map((order) => order?.orderAutoId).join(','),
    City: cart.cartLocationDetails?.city ?? '',
    'ROS enabled': reviewPageEnabled(),
    ...(store && {
      'Store ID': store.storeid,
      'Store name': store.storename,
      'Store number': store.phone,
      'Store address': store.address,
    }),
  };
}

/** An empty cart has no discount, not an infinite one. */
const percentage = (part: number, whole: Maybe<number>) => (whole ? twoDecimals((part / whole) * 100) : 0);

/** One consultation, as the engagement service's purchase event wants it: the item, and the details. */
export const getConsultChargedEventAttr = (
  priceBeforeDiscount: unknown,
  pricePaid: unknown,
  doctor: Maybe<ChargedDoctor>,
  patient: Maybe<Profile>,
  isMember: unknown,
  membershipValue: unknown,
) => ({
  productAttrs: {
    MRP: priceBeforeDiscount,
    Name: doctor?.displayName,
    SKUID: doctor?.id,
    productType: doctor?.doctorType,
    'Item Quantity': 1,
    Price: pricePaid,
    Category: doctor?.specialty?.name,
    SubCategory: doctor?.specialty?.userFriendlyNomenclature,
  },
  commonAttrs: {
    specialisation: doctor?.specialization,
    hospitalName: doctor?.doctorHospital?.[0]?.facility?.name,
    'Speciality ID': doctor?.specialty?.id,
    'Speciality name': doctor?.specialty?.name,
    City: doctor?.city,
    'Patient Age': getAge(patient?.dateOfBirth),
    'Patient UHID': patient?.uhid,
    'Orvana Member': isMember,
    'Orvana Membership Value': membershipValue,
  },
});
