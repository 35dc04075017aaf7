/*
 * Reports a product added to the pharmacy cart, with one function each for CleverTap, Firebase and
 * AppsFlyer. The functions keep no state and don't call one another, so a caller that wants all
 * three services told has to call all three. Each maps the same kind of product to the attribute
 * names of its own service, and they share one reading of the special price.
 */
import type { Maybe } from '@/common/maybe';
import type { Attributes } from '@/platform/analytics';
import { getCleverTapOrvanaMemberValues, type MembershipAttributes } from './membership';
import { reviewPageEnabled, type CartLocation } from './pharmacyCart';
import { attempt, postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from './senders';

type Product = {
  sku?: Maybe<string>;
  name?: Maybe<string>;
  price?: Maybe<number | string>;
  /**
   * A number or a numeric text: specialPriceOf turns '250' into 250, while 0, null and text that
   * is no number count as no special price.
   */
  special_price?: Maybe<number | string>;
  category_id?: Maybe<string | number>;
  type_id?: Maybe<string>;
};

/** What the product sells for, unless that is its list price. */
const specialPriceOf = ({ special_price: price }: Product) => Number(price) || undefined;

export function postClevertapAddToCartEvent(
  product: Product,
  navigationSource: Maybe<string>,
  numberOfItems: Maybe<number>,
  sectionName?: Maybe<string>,
  categoryName?: Maybe<string>,
  membership?: Maybe<MembershipAttributes>,
  location?: CartLocation,
) {
  const send = () =>
    postCleverTapEvent('Pharmacy Add to Cart', {
      'Product name': product.name,
      'SKU ID': product.sku,
      'Category name': categoryName || undefined,
      'Section name': sectionName || undefined,
      'Category ID': product.category_id || undefined,
      Price: product.price,
      'Discounted price': specialPriceOf(product),
      Quantity: 1,
      'Nav src': navigationSource,
      'Orvana member': getCleverTapOrvanaMemberValues(membership?.['Orvana Membership Added']),
      'Orvana membership value': membership?.['Orvana Membership Value'] || undefined,
      City: location?.city || '',
      Pincode: location?.zipcode || '',
      'ROS enabled': reviewPageEnabled(),
      'No of items': numberOfItems,
    });
  attempt(send, 'clevertap_pharmacy_add_to_cart_event_error');
}

/**
 * A special price of 0 shows how the two prices differ: with a list price of 300, DiscountedPrice
 * is 0 but af_revenue falls back to 300. The extra attributes are spread last, so they replace
 * those of the same name, such as the blank Brand.
 */
export function postFirebaseAddToCartEvent(
  product: Product,
  source: Maybe<string>,
  section?: Maybe<string>,
  sectionName?: Maybe<string>,
  extra?: Maybe<Attributes>,
) {
  const { special_price: specialPrice } = product;
  postFirebaseEvent('PharmacyAddtoCart', {
    productname: product.name,
    productid: product.sku,
    Brand: '',
    BrandID: '',
    categoryname: '',
    categoryID: product.category_id || '',
    Price: product.price,
    DiscountedPrice: typeof specialPrice === 'string' ? Number(specialPrice) : specialPrice,
    Quantity: 1,
    Source: source,
    af_revenue: specialPriceOf(product) ?? product.price,
    af_currency: 'INR',
    Section: section || '',
    SectionName: sectionName || '',
    ...extra,
  });
}

export function postAppsFlyerAddToCartEvent(
  product: Product,
  customerId: Maybe<string>,
  extra?: Maybe<Attributes>,
) {
  // Only the exact type 'Pharma' is reported as Drugs, so a product without a type counts as FMCG.
  postAppsFlyerEvent('Pharmacy Add to cart', {
    'customer id': customerId,
    af_price: specialPriceOf(product) ?? product.price,
    af_currency: 'INR',
    item_type: product.type_id === 'Pharma' ? 'Drugs' : 'FMCG',
    sku: product.sku || '',
    af_content_id: product.sku || '',
    ...extra,
  });
}
