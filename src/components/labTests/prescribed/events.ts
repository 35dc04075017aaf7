/*
 * Reports prescribed tests added to the cart to CleverTap, AppsFlyer and Firebase. The items are
 * folded into joined strings first, so each service gets one event for the whole group and not one
 * per test. The names, ids and kinds keep the order of the items and can be matched by position.
 */
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCartItem } from '@/providers/diagnosticsCartValues';
import { createPatientAttributes } from '@/helpers/analytics/builders';
import { AppsFlyerEventName, CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import {
  attempt,
  postAppsFlyerEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';

type Added = {
  items: readonly DiagnosticsCartItem[];
  city: string;
  source: string;
  /**
   * Without a patient the events still go out, and the AppsFlyer user id is undefined.
   */
  patient?: Patient;
  isMember: boolean;
};

/** Prescribed tests come into the cart together, and are told of together. */
export function DiagnosticAddToCartEvent({ items, city, source, patient, isMember }: Added) {
  const names = items.map(({ name }) => name).join(', ');
  const ids = items.map(({ id }) => Number(id)).join(', ');
  // More than one inclusion makes a package. Items with 3, 1 and no inclusions give
  // "Package,Test,Test".
  const kinds = items.map(({ inclusions = [] }) => (inclusions.length > 1 ? 'Package' : 'Test')).join(',');
  const membership = { 'Orvana user': isMember ? 'Yes' : 'No' };
  // The three sends share one attempt, so an error thrown by an earlier one keeps the later ones
  // from running.
  attempt(() => {
    // Price and quantity are fixed values in these events, not sums over the items.
    postCleverTapEvent(CleverTapEventName.DIAGNOSTIC_ADD_TO_CART, {
      ...createPatientAttributes(patient),
      'Item Name': names,
      'Item Id': ids,
      'Item Type': kinds,
      'Item Price': '0',
      'Nav Src': source,
      Source: source,
      ...membership,
      City: city,
      'Best Seller': 'No',
      'Price Plan': 'ALL',
      'Orvana Price': 'NA',
      'Discount text': '',
      'Orvana cashback': 0,
    });
    postAppsFlyerEvent(AppsFlyerEventName.DIAGNOSTIC_ADD_TO_CART, {
      af_content: names,
      af_content_id: ids,
      af_price: 0,
      DiscountedPrice: 0,
      af_quantity: 1,
      af_content_type: source,
      af_currency: 'INR',
      af_customer_user_id: patient?.id,
      ...membership,
      LOB: 'Diagnostics',
    });
    postFirebaseEvent(FirebaseEventName.DIAGNOSTIC_ADD_TO_CART, {
      productname: names,
      productid: ids,
      Source: 'Diagnostic',
      Price: 0,
      DiscountedPrice: 0,
      Quantity: 1,
    });
  });
}
