/*
 * Builds the analytics events of product cards, searches and the quantity nudge and posts them to
 * CleverTap. Callers pass what they know of the product or search, while delivery place, cart
 * line, address and membership are mostly looked up in the store when the event is built, so no
 * component has to subscribe to them. addedFromSearch is the exception among the builders: it
 * returns the properties and leaves the posting to its caller.
 */
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { reviewPageEnabled, yesNo } from '@/helpers/analytics/pharmacyCart';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { discountText, type Product } from './model';

/**
 * Passed in by the caller, unlike the pincode of the search events, which deliveryFacts takes from
 * the store.
 */
type Place = { pincode: string; isServiceable: boolean };

/** This event is the only record that a user wants to hear of the product, so it must go out. */
export const clevertapNotifyMe = (
  { name, sku, price }: Pick<Product, 'name' | 'sku' | 'price'>,
  { pincode, isServiceable }: Place,
  categoryId = '',
) =>
  attempt(
    () =>
      postCleverTapEvent('Pharmacy Notify Me', {
        'Product name': name,
        'SKU ID': sku,
        'Category ID': categoryId,
        Price: price,
        Pincode: pincode,
        Serviceability: yesNo(isServiceable),
      }),
    'Pharmacy_notify_me_event_error',
  );

type SearchSuccess = {
  navSource: string;
  keyword: string;
  /** The place among all results, from 1 on. */
  position: number;
  /** The place among the products, without keywords. */
  productPosition: number;
  resultsShown: number;
  /** Some searches report a text, others a flag. */
  inStock: string | boolean | undefined;
  sku: string;
  name: string;
  source: string;
  action: string;
  discount?: string;
};

/**
 * A function and not a constant, so that each event gets the place of its own moment. Without a
 * location the pincode is an empty text, whereas axdcCode is passed on as it is.
 */
const deliveryFacts = () => {
  const state = store.getState();
  return {
    pincode: pharmacyCartSelector(state).cartLocationDetails?.zipcode ?? '',
    axdcCode: pharmacyHomepageSelector(state).axdcCode,
  };
};

/** The user opened what a search has found. */
export const clevertapPharmacySearchSuccess = (search: SearchSuccess) =>
  attempt(() => {
    // Read inside the callback, so that a failure here falls under attempt as well.
    const { pincode, axdcCode } = deliveryFacts();
    // Discount is spread in last and only when there is a text; otherwise the key is absent and
    // not merely undefined.
    postCleverTapEvent('Pharmacy Search Success', {
      NavSrc: search.navSource,
      Status: 'Success',
      Keyword: search.keyword,
      Position: search.position,
      Source: search.source,
      Action: search.action,
      in_stock: search.inStock,
      ProductPosition: search.productPosition,
      ResultsShown: search.resultsShown,
      SKUID: search.sku,
      ProductName: search.name,
      Pincode: pincode,
      axdcCode,
      ...(search.discount && { Discount: search.discount }),
    });
  }, 'Pharmacy_search_success_event_error');

/** How events say whether a product can be had. */
const ProductAvailability = { IS_IN_STOCK: 'Is in stock', OUT_OF_STOCK: 'Out of stock' } as const;

export const availabilityText = ({ isInStock, isSold }: Pick<Product, 'isInStock' | 'isSold'>) => {
  // Comes before the stock: a product with isInStock true but isSold false gives an empty text,
  // not 'Is in stock'.
  if (!isSold) return '';
  return isInStock ? ProductAvailability.IS_IN_STOCK : ProductAvailability.OUT_OF_STOCK;
};

/** A product of a full search was put into the cart. */
export function addedFromSearch(product: Product, position: number, results: number, search: Search) {
  const { pincode, axdcCode } = deliveryFacts();
  // The one position goes out under two keys, while clevertapPharmacySearchSuccess is given two
  // numbers because its results can include keywords. The keys are also spelled differently there,
  // such as 'SKUID' for 'SKU ID', so the two sets of properties are not interchangeable.
  return {
    'Nav src': search.navSource,
    Status: 'Success',
    Keyword: search.text,
    Position: position,
    Source: 'Full search',
    Action: 'Add to cart',
    'Product availability': availabilityText(product),
    'Product position': position,
    'Results shown': results,
    'SKU ID': product.sku,
    'Product name': product.name,
    Discount: discountText(product),
    Pincode: pincode,
    'axdc code': axdcCode,
  };
}

/** The search that has shown a list of products. */
export type Search = { text: string; navSource: string };

/**
 * Reports the suggestion itself, the number in the sheet's sentence. The stepper may start lower
 * where the maximum order is smaller.
 */
export const nudgeShown = ({ sku, suggestedQty }: Product) =>
  postCleverTapEvent('Chronic Upsell Nudge', { 'SKU ID': sku, 'Quantity shown': suggestedQty });

export const nudgeFollowed = (sku: string, quantity: number) =>
  attempt(() => {
    const state = store.getState();
    const { cartAddressId, serverCartItems } = pharmacyCartSelector(state);
    // The sheet does not wait for the cart to be written, so the line may be absent; name and
    // price are then undefined and the event still goes out.
    const line = serverCartItems?.find((one) => one?.sku === sku);
    // City and pincode come from the address chosen for the cart, not from the location that
    // deliveryFacts reads. Without a match both are empty texts.
    const address = pharmacyHomepageSelector(state).addresses?.find((one) => one?.id === cartAddressId);
    const membership = pharmacyOrvanaAttributesSelector(state);
    // `||` turns a selling price or membership value of 0 into undefined, while Price is sent as
    // found.
    postCleverTapEvent('Pharmacy Add to Cart', {
      'product name': line?.name,
      'product id (SKUID)': sku,
      'Category Name': undefined,
      'Section Name': undefined,
      'Category ID': undefined,
      Price: line?.price,
      'Discounted Price': line?.sellingPrice || undefined,
      Quantity: quantity,
      Source: 'Chronic Upsell Nudge',
      'Orvana Member': getCleverTapOrvanaMemberValues(membership['Orvana Membership Added']),
      'Orvana Membership Value': membership['Orvana Membership Value'] || undefined,
      City: address?.city ?? '',
      Pincode: address?.zipcode ?? '',
      'ROS enabled': reviewPageEnabled(),
    });
  });
