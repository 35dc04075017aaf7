import type { Maybe } from '@/common/maybe';
import type { CartPrices } from '@/helpers/labTests/types';
import { createPatientAttributes } from '../builders';
import type { Profile } from '../people';
import { yesNo } from '../pharmacyCart';
import { postAppsFlyerEvent, postFirebaseEvent } from '../senders';
import {
  aboutUser,
  addPatientListAttributes,
  idsOf,
  namesOf,
  slotDate,
  slotTime,
  tagsOf,
  tell,
  whenGiven,
  type About,
  type Item,
  type Items,
  type Slot,
  type Tags,
} from './attributes';
import { postOrvanaBenefitsAppliedEvent, type Validity } from './membership';

type Added = About & {
  itemName: Maybe<string>;
  itemId: string | number;
  /** "Test" or "Package"; several are parted by commas. */
  itemType: string;
  price: Maybe<number>;
  priceToShow: Maybe<number>;
  /** A value of `DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE`. */
  source: string;
  city: Maybe<string>;
  sectionName?: Maybe<string>;
  baseItemIds?: Maybe<readonly unknown[]>;
  keyword?: Maybe<string>;
  isBestSeller?: boolean | null;
  /** A value of `DIAGNOSTIC_PRICING_TAGS`. */
  pricePlan?: string;
  orvanaPrice?: Maybe<number>;
  discountText?: string;
  /** In whole rupees. Cards tell it as a text. */
  orvanaCashback?: Maybe<number | string>;
  tags?: Tags;
  /** Given in place of `patient` where the item is for several. */
  patients?: readonly Profile[];
};

export function DiagnosticAddToCartEvent(added: Added) {
  tell('Diagnostic add to cart', () => ({
    ...createPatientAttributes(added.patient),
    'Item Name': added.itemName,
    'Item Id': String(added.itemId),
    'Item Type': added.itemType,
    'Item Price': String(added.priceToShow),
    'Nav Src': added.source,
    Source: added.source,
    'Orvana user': yesNo(added.isMember),
    City: added.city,
    'Best Seller': yesNo(added.isBestSeller),
    'Price Plan': added.pricePlan || 'ALL',
    'Orvana Price': added.orvanaPrice || 'NA',
    'Discount text': added.discountText || '',
    'Orvana cashback': added.orvanaCashback || 0,
    ...whenGiven({
      'Section name': added.sectionName,
      'Original Item ids': added.baseItemIds && JSON.stringify(added.baseItemIds),
    }),
    ...tagsOf(added.tags),
    ...whenGiven({ Keyword: added.keyword }),
    ...(added.patients && addPatientListAttributes(added.patients)),
  }));
  fireAddToCart_AppsFlyer_FirebaseEvent(added);
}

export function fireAddToCart_AppsFlyer_FirebaseEvent(added: Added) {
  const { itemName, itemId, price, priceToShow } = added;
  postAppsFlyerEvent('Diagnostics_AddtoCart', {
    af_content: itemName,
    af_content_id: itemId,
    af_price: price,
    DiscountedPrice: priceToShow || 0,
    af_quantity: 1,
    af_content_type: added.source,
    af_currency: 'INR',
    af_customer_user_id: added.patient?.id,
    'Orvana user': yesNo(added.isMember),
    LOB: 'Diagnostics',
    ...whenGiven({ af_category: added.sectionName }),
  });
  postFirebaseEvent('ItemAddedtoCart', {
    productname: itemName,
    productid: itemId,
    Source: 'Diagnostic',
    Price: price,
    DiscountedPrice: priceToShow,
    Quantity: 1,
  });
}

export const DiagnosticAddToCartClicked = ({ pincode, ...about }: About & { pincode: Maybe<string> }) =>
  tell('Diagnostic add item clicked', () => ({ ...aboutUser(about), Pincode: pincode }));

type Removed = About & {
  itemId: string | number;
  itemName: Maybe<string>;
  pincode: Maybe<string>;
  mode: 'Customer' | 'Automated';
  source?: string;
  cartItems: Items;
  patients?: readonly Profile[];
};

export function DiagnosticRemoveFromCartClicked({ itemId, itemName, patients, ...removed }: Removed) {
  tell('Diagonstic cart item removed', () => {
    const remaining = removed.cartItems?.filter(({ id }) => String(id) !== String(itemId));
    return {
      ...aboutUser(removed),
      'Item ID': itemId,
      'Item name': itemName,
      Pincode: removed.pincode,
      Mode: removed.mode,
      Source: removed.source,
      itemIdsInCart: idsOf(remaining),
      itemNamesinCart: namesOf(remaining),
      ...(patients && addPatientListAttributes(patients)),
    };
  });
  postAppsFlyerEvent('Items removed from cart', {
    af_content_id: String(itemId),
    af_customer_user_id: removed.patient?.id,
    af_content: itemName,
    af_quantity: 1,
  });
}

type Recommended = { id?: Maybe<string | number>; itemId?: Maybe<string | number> };
type RecommendedPackage = {
  itemId?: Maybe<string | number>;
  itemName?: Maybe<string>;
  price?: Maybe<number>;
  diagnosticInclusions?: Maybe<readonly Maybe<{ itemId?: Maybe<string | number>; name?: Maybe<string> }>[]>;
};

type CartView = About & {
  /** A value of `DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE`. */
  pageSource: string;
  cartItems: Maybe<readonly (Item & CartPrices)[]>;
  /** The items of all patients. */
  allCartItems: Items;
  totalDiscount?: Maybe<number>;
  netAfterDiscount: number;
  isPrescriptionNeeded?: boolean;
  slot?: Slot;
  deliveryCharge?: Maybe<number>;
  validity?: Validity;
  hasPlan?: boolean;
  pincode: Maybe<string>;
  city: Maybe<string>;
  couponCode?: Maybe<string>;
  areRecommendationsShown?: boolean;
  recommendations?: Maybe<readonly Recommended[]>;
  packages?: Maybe<readonly RecommendedPackage[]>;
  addressId?: Maybe<string>;
  patientUhids?: readonly Maybe<string>[];
  /** Before patients are chosen, the ids alone. */
  itemIdsPerPatient?: readonly unknown[];
};

function packageAttributes({ packages, allCartItems }: CartView) {
  if (!packages?.length) return {};
  const held = new Set(allCartItems?.map(({ id }) => Number(id)));
  const extraTests = packages.map(({ diagnosticInclusions }) =>
    (diagnosticInclusions ?? []).flatMap((test) => (held.has(Number(test?.itemId)) ? [] : test?.name || [])),
  );
  return {
    'Package Recommendation Shown': 'Yes',
    'Package Recommendation ItemId': JSON.stringify(packages.map(({ itemId }) => itemId)),
    'Package Recommendation ItemName': JSON.stringify(packages.map(({ itemName }) => itemName)),
    'Package Recommendation Price': JSON.stringify(packages.map(({ price }) => price)),
    'Package Recommendation Extra Tests': JSON.stringify(extraTests),
  };
}

export function DiagnosticCartViewed(view: CartView) {
  const { totalDiscount, netAfterDiscount, recommendations } = view;
  postOrvanaBenefitsAppliedEvent(view);
  const attributes = () => ({
    ...createPatientAttributes(view.patient),
    'Url Items': JSON.stringify(view.itemIdsPerPatient ?? []),
    'Current Time': Date.now(),
    'Page source': view.pageSource,
    'Total items in cart': view.allCartItems?.length ?? 0,
    'Total Discount': Number(totalDiscount ?? 0),
    'Recommendation Shown': yesNo(view.areRecommendationsShown),
    'Recommendation Item ids': recommendations?.length
      ? JSON.stringify(recommendations.map(({ itemId, id }) => itemId || id))
      : 'NA',
    'Net after discount': netAfterDiscount,
    'Cart Items': JSON.stringify(
      (view.cartItems ?? []).map(({ id, name, price, specialPrice }) => ({
        id,
        name,
        price,
        specialPrice: specialPrice || price,
      })),
    ),
    'Orvana user': yesNo(view.isMember),
    'Item ids': idsOf(view.allCartItems),
    'Item names': namesOf(view.allCartItems),
    Pincode: view.pincode,
    UHID: view.patient?.uhid,
    City: view.city,
    'Prescription Needed': yesNo(view.isPrescriptionNeeded),
    'Cart Value': netAfterDiscount,
    ...whenGiven({
      'Address Id': view.addressId,
      'Url Patients': view.patientUhids?.length && JSON.stringify(view.patientUhids),
      'Slot time': slotTime(view.slot),
      'Slot date': slotDate(view.slot),
      'Delivery charge': view.deliveryCharge,
    }),
    ...(view.couponCode &&
      totalDiscount && { 'Coupon code used': view.couponCode, 'Coupon Discount': Number(totalDiscount) }),
    ...packageAttributes(view),
  });
  tell('Diagnostic cart page viewed', attributes, 'DiagnosticCartViewed');
}

type Modified = {
  patient: Maybe<Profile>;
  source: string;
  /** A value of `DIAGNOSTIC_MODIFY_CART_CT_ACTION`. */
  action: string;
  city: Maybe<string>;
  cartItems: unknown;
  patients: unknown;
  cartValue: number;
  updatedCartItems: unknown;
  updatedPatients: unknown;
  updatedCartValue: number;
  addressId: Maybe<string>;
  slot: Slot;
};

export const DiagnosticModifyCart = (cart: Modified) =>
  tell('Diagnostic cart items modified', () => ({
    ...createPatientAttributes(cart.patient),
    City: cart.city,
    Action: cart.action,
    Source: cart.source,
    'Cart Items': JSON.stringify(cart.cartItems),
    Patients: JSON.stringify(cart.patients),
    'Cart value': cart.cartValue,
    'Updated cart items': JSON.stringify(cart.updatedCartItems),
    'Updated patients': JSON.stringify(cart.updatedPatients),
    'Updated cart value': cart.updatedCartValue,
    AddressId: cart.addressId,
    // The operator's reports expect the day of the change where no visit is chosen.
    'Slot Date': slotDate(cart.slot) ?? slotDate({ selectedDate: new Date() }),
    'Slot Time': slotTime(cart.slot),
  }));
