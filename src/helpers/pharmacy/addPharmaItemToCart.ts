/*
 * Reports a tap on "add to cart" to the search service and the analytics senders, and tells the
 * caller through callbacks how it ended. A search that led to the product is reported first,
 * whatever follows. Then the tap takes one of two ways: not serviceable, with its own event and
 * callback, or added. The whole report runs inside attempt, under one error name.
 */
import { callSearchHitApi, callTurretSearchAddToCartApi } from '@/api/productSearch';
import {
  postAppsFlyerAddToCartEvent,
  postClevertapAddToCartEvent,
  postFirebaseAddToCartEvent,
} from '@/helpers/analytics/addToCartEvents';
import type { MembershipAttributes } from '@/helpers/analytics/membership';
import type { Profile } from '@/helpers/analytics/people';
import type { CartLocation } from '@/helpers/analytics/pharmacyCart';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import type { PharmacyItem } from './items';

type Tap = {
  item: PharmacyItem;
  pincode: string;
  address?: CartLocation;
  patient?: Profile | null;
  isServiceable: boolean;
  context?: { source?: string; section?: string; categoryId?: string; categoryName?: string };
  membership?: MembershipAttributes;
  /** The search that showed the product, with the search service's token. */
  search?: { token?: string; attributes?: { Keyword?: string; [more: string]: unknown } };
  onNotServiceable?: () => void;
  onAdded?: () => void;
};

/** Reports a tap on "add to cart". The cart itself is the caller's. */
export const addPharmaItemToCart = (tap: Tap) => attempt(() => report(tap), 'add_to_cart_event_error');

function report({ item, pincode, patient, search, ...tap }: Tap) {
  // Comes before the check of serviceability, so a tap counts for the search even where the
  // product cannot be delivered. Neither service call is awaited.
  if (search) {
    const { token = '', attributes = {} } = search;
    void callSearchHitApi(token, item.id, attributes.Keyword ?? '');
    void callTurretSearchAddToCartApi(token, item.id);
    postCleverTapEvent('Pharmacy Search Success', attributes);
  }
  // Returns after its callback, so onNotServiceable and onAdded do not both run for one tap.
  if (!tap.isServiceable) {
    postCleverTapEvent('Pharmacy Add to cart Nonserviceable', {
      'product name': item.name,
      'product id': item.id,
      pincode,
      'Mobile Number': patient?.mobileNumber,
    });
    tap.onNotServiceable?.();
    return;
  }
  // A product that is out of stock sends no "added" events, yet onAdded still runs for it.
  if (item.isInStock) reportAdded(item, patient, tap);
  tap.onAdded?.();
}

function reportAdded(
  item: PharmacyItem,
  patient: Tap['patient'],
  { context, membership, address }: Pick<Tap, 'context' | 'membership' | 'address'>,
) {
  const product = {
    sku: item.id,
    name: item.name,
    price: item.price,
    special_price: item.specialPrice,
    category_id: context?.categoryId,
  };
  postClevertapAddToCartEvent(
    product,
    context?.source,
    item.quantity,
    context?.section,
    context?.categoryName,
    membership,
    address,
  );
  postFirebaseAddToCartEvent(product, context?.source, context?.section, '', membership);
  postAppsFlyerAddToCartEvent(product, patient?.id, membership);
}
