/*
 * Builds the product page's analytics events from what callers pass in and from the store as it is
 * at the moment of the call, then hands them to the analytics services. The page view is the
 * largest: `factsOf` works out the common facts once, and a separate mapper per service puts them
 * under the names which that service gets. Since stock, serviceability, substitutes and membership
 * are taken as they stand, a caller should post an event only once the data it reports has been
 * loaded.
 */
import dayjs from 'dayjs';
import { trackTagalysEvent } from '@/api/productSearchEvents';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import {
  postAppsFlyerAddToCartEvent,
  postClevertapAddToCartEvent,
  postFirebaseAddToCartEvent,
} from '@/helpers/analytics/addToCartEvents';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { yesNo } from '@/helpers/analytics/pharmacyCart';
import {
  attempt,
  postAppsFlyerEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';
import type { Attributes } from '@/platform/analytics';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import { orvanaMembershipSelector, pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { belongsToMember, pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import type { placeOfCart } from '../places/placeOfCart';
import type { Delivery } from '../places/useDeliveryCheck';
import { pricesOf, type ProductPageParams } from './model';
import type { FastSubstitute } from './related/useFastSubstitutes';

/** The product search learns from what is looked at. An event that is lost on its way is missed by nobody. */
export const trackView = (sku: string, patientId?: string) =>
  attempt(() => {
    // The request is not awaited, so a rejection comes after the callback has returned and
    // `attempt` cannot see it. The `catch` on the promise keeps it from becoming an unhandled
    // rejection.
    const details = { sku, action: 'view' };
    void trackTagalysEvent({ event_type: 'product_action', details }, patientId).catch(() => {});
  }, `${AppRoutes.ProductDetailPage}_trackTagalysEvent`);

/**
 * Sent unchanged as the `NotifyType` attribute. The event's name stays 'Pharmacy Notify Me' for
 * all three, so this value alone tells them apart.
 */
export type NotifyType = 'Pharmacy Notify Me' | 'View Similar' | 'View Substitute';

export const onNotifyMeClickPDP = (type: NotifyType, product: ProductDetails, pincode: string) =>
  attempt(() =>
    postCleverTapEvent('Pharmacy Notify Me', {
      ProductName: product.name,
      SKUID: product.sku,
      CategoryID: product.category_id || '',
      NotifyType: type,
      Price: product.price,
      Pincode: pincode,
      Serviceability: yesNo(pharmacyHomepageSelector(store.getState()).isPharmacyPincodeServiceable),
      ProductType: product.type_id,
    }),
  );

type Addition = {
  product: ProductDetails;
  /** What was put into the cart in place of the product. Only one of the services is told of it. */
  substitute?: FastSubstitute;
  section?: string;
  patientId?: string;
};

/**
 * With a substitute, CleverTap gets the substitute itself and the source 'PDP Fast Substitutes',
 * while Firebase and AppsFlyer still get the page's product.
 */
export const postAddedToCart = ({ product, substitute, section, patientId = '' }: Addition) =>
  attempt(() => {
    const source = 'Pharmacy PDP';
    // Read once, so that all three calls carry the same membership values.
    const membership = pharmacyOrvanaAttributesSelector(store.getState());
    // The arguments go by position: the two `undefined` keep the section fourth and the membership
    // sixth.
    postClevertapAddToCartEvent(
      substitute ?? product,
      substitute ? 'PDP Fast Substitutes' : source,
      undefined,
      section,
      undefined,
      membership,
    );
    postFirebaseAddToCartEvent(product, source, section, '', membership);
    postAppsFlyerAddToCartEvent(product, patientId, membership);
  });

/** What the page asked about the delivery of a product, and what it was told. */
export const fireTatApiCalledEvent = (
  { sku, price }: ProductDetails,
  { pincode, latitude, longitude }: ReturnType<typeof placeOfCart>,
  answer: Delivery['tatResponse'],
) =>
  attempt(() => {
    // The cart is read when the event is posted, not when the delivery was asked about. A product
    // that is not in it is reported with a quantity of 1, because `||` replaces the 0.
    const { serverCartItems } = pharmacyCartSelector(store.getState());
    // The price goes out under both `Input_MRP` and 'Input MRP'. Without an answer, the quantity
    // and the delivery time of the response are undefined.
    postCleverTapEvent('Pharmacy TAT API Called', {
      Source: 'PDP',
      Input_SKU: sku,
      Input_qty: getCartItemQty(serverCartItems, sku) || 1,
      Input_lat: latitude,
      Input_long: longitude,
      Input_pincode: pincode,
      Input_MRP: price,
      'Input MRP': price,
      No_of_items_in_the_cart: serverCartItems?.length ?? 0,
      Response_Exist: yesNo(answer?.inventoryExist),
      Response_Qty: answer?.items?.[0]?.qty,
      Response_tat: answer?.tat,
    });
  }, 'tat_api_called_event_error');

/**
 * The pincode is sent as a number, unlike in the other events here. The delivery time is cut to
 * whole days, so a delivery 47 hours from now counts as 1.
 */
export const fireProductDetailPincodeCheckEvent = (
  pincode: string,
  deliveryAt: Date,
  product: ProductDetails,
  customerId = '',
) =>
  attempt(
    () =>
      postCleverTapEvent('Product Detail Pincode Check', {
        'product id': product.sku,
        'product name': product.name,
        pincode: Number(pincode),
        'customer id': customerId,
        'Delivery TAT': dayjs(deliveryAt).diff(dayjs(), 'day'),
        Serviceable: yesNo(pharmacyHomepageSelector(store.getState()).isPharmacyPincodeServiceable),
      }),
    'product_detail_pincode_check_event_error',
  );

export const imageClicked = ({ sku, name }: ProductDetails) =>
  postCleverTapEvent('Product Detail page Image clicked', { 'Product ID': sku, 'Product Name': name });

/** What else there is to choose in place of the product. */
function alternativeText(variants: number, substitutes: number) {
  // Substitutes decide first, then variants: 3 substitutes and no variants give 'SubstituteAvail',
  // 2 variants and no substitutes give 'variants', and neither gives 'notAvail'.
  if (substitutes > 0) return pharmacyStrings[variants > 0 ? 'variantSubstituteAvail' : 'SubstituteAvail'];
  return pharmacyStrings[variants > 0 ? 'variants' : 'notAvail'];
}

type View = {
  product: ProductDetails;
  /**
   * Where the user came from. Without it no view is posted at all; 'deeplink' and 'Deal Page' add
   * attributes of their own.
   */
  source?: string;
  params: Pick<ProductPageParams, 'productPageViewedEventProps' | 'dealId'>;
  pincode: string;
  isInStock: boolean;
  /**
   * When it is undefined, the hours, days and formatted date of the delivery are undefined too.
   */
  deliveryAt?: Date;
  userType: string;
};

/** A product was looked at, and it is known whether it can be had. */
export function postProductPageViewedEvent(view: View) {
  if (!view.source) return;
  attempt(() => {
    // Worked out once and ahead of the three senders, so that they report the same hours although
    // the clock moves on between them.
    const facts = factsOf(view);
    // The mapper is called inside the callback, so an error while building the attributes falls
    // within this service's own `attempt`, apart from the other two.
    attempt(() => postCleverTapEvent('Pharmacy Product Page Viewed', forCleverTap(view, facts)));
    attempt(
      () => postAppsFlyerEvent('ItemViewed', forAppsFlyer(view, facts)),
      'appsflyer_product_page_viewed_event_error',
    );
    attempt(
      () => postFirebaseEvent('ItemViewed', forFirebase(view, facts)),
      'firebase_product_page_viewed_event_error',
    );
  }, 'product_page_viewed_event_error');
}

function factsOf({ product, isInStock, deliveryAt, source }: View) {
  const state = store.getState();
  // The substitutes come from the store and not from the product, so their count is that of
  // whatever list the store holds right now.
  const { isPharmacyPincodeServiceable, productSubstitutes } = pharmacyHomepageSelector(state);
  // The exact difference is cut towards zero: a delivery in 30.5 hours gives 30, from which `days`
  // below becomes 1. A delivery in less than a day gives 0 days, which is not the same as
  // undefined, the sign that no time is known.
  const hours = deliveryAt && Math.trunc(dayjs(deliveryAt).diff(dayjs(), 'hour', true));
  const isMember = belongsToMember(state);
  // Only a charge of exactly 0 counts as none.
  const hasCharges = orvanaMembershipSelector(state).orvanaMembershipCharges !== 0;
  const isStock = isInStock ? 'Yes' : 'No';
  // A ban outranks the stock: a banned product is 'Not for Sale' even if it is in stock. The sku
  // is put in upper case here, so the three page view events agree on its spelling.
  return {
    ...pricesOf(product),
    sku: product.sku?.toUpperCase(),
    stock: product.banned === 'Yes' ? 'Not for Sale' : isStock,
    serviceable: yesNo(isPharmacyPincodeServiceable),
    hours,
    days: hours === undefined ? undefined : Math.trunc(hours / 24),
    at: deliveryAt && dayjs(deliveryAt).format(AppConfig.Configuration.MED_DELIVERY_DATE_TAT_API_FORMAT),
    variants: Object.keys(product.multi_variants_products?.products ?? {}).length,
    substitutes: productSubstitutes.length,
    membership: pharmacyOrvanaAttributesSelector(state),
    /** Given for users who come by a link. */
    linked: source === 'deeplink' ? { isMember, hasCharges } : undefined,
  };
}
/**
 * Derived from the function, so a fact added or renamed there is checked in each mapper by the
 * compiler.
 */
type Facts = ReturnType<typeof factsOf>;

/**
 * For users who come by a link, an existing membership wins over any charges. For all others, the
 * value is converted from the store's membership attributes.
 */
function memberOf({ linked, membership }: Facts) {
  if (!linked) return getCleverTapOrvanaMemberValues(membership['Orvana Membership Added']);
  if (linked.isMember) return 'Existing';
  return linked.hasCharges ? 'Added' : 'Not Added';
}

function forCleverTap({ product, source, params, pincode, userType }: View, facts: Facts): Attributes {
  const { CategoryName, SectionName } = params.productPageViewedEventProps ?? {};
  // `|| undefined` leaves an empty text without a value. The days and hours are passed on as they
  // are, because 0 is a real answer there. Spreading `false` adds nothing, so 'Deal Id' exists
  // only for views from a deal page.
  return {
    'Nav src': source,
    'SKU ID': facts.sku,
    'Product name': product.name ?? '',
    'Image url': product.image?.[0] ?? '',
    'Stock availability': facts.stock,
    'Category ID': product.category_id || undefined,
    'Category name': CategoryName || undefined,
    'Section name': SectionName || undefined,
    'Orvana member': memberOf(facts),
    'Orvana membership value': facts.membership['Orvana Membership Value'] || undefined,
    'User type': userType || undefined,
    Pincode: pincode,
    Serviceability: facts.serviceable,
    'TAT day': facts.days,
    'TAT hour': facts.hours,
    'TAT date time': facts.at,
    'Product type': product.type_id || undefined,
    'Max order quantity': product.MaxOrderQty,
    MRP: facts.price || 0,
    'Special price': facts.specialPrice,
    'Orvana Cashback': facts.cashback,
    'Sub category': product.subcategory ?? '',
    alternative: alternativeText(facts.variants, facts.substitutes),
    ...(source === 'Deal Page' && { 'Deal Id': params.dealId }),
  };
}

/** The attributes that both services get for users who come by a link only. */
function linkFacts({ product }: View, { linked }: Facts): Attributes {
  if (!linked) return {};
  // The wording differs from that of `memberOf`: here a user with charges is put through `yesNo`,
  // there the same user is 'Added'.
  const added = linked.isMember ? 'Existing' : yesNo(linked.hasCharges);
  return { 'Orvana Membership Added': added, CategoryID: product.category_id };
}

/**
 * Spread after the page's own properties and the membership in both mappers that use it, so these
 * values win where names coincide.
 */
const sharedFacts = ({ product, pincode, userType }: View, facts: Facts): Attributes => ({
  User_Type: userType,
  Pincode: pincode,
  serviceable: facts.serviceable,
  TatHour: facts.hours,
  TatDateTime: facts.at,
  ProductType: product.type_id ?? '',
  MaxOrderQuantity: product.MaxOrderQty,
  MRP: facts.price,
  SpecialPrice: facts.specialPrice,
});

/**
 * The order of the spreads counts, as a later one replaces equal names. `linkFacts` comes last so
 * that its 'Orvana Membership Added' overrides the one from the store. The counts of variants and
 * substitutes are left undefined when they are 0, while `af_price` takes the asked price and `MRP`
 * the listed `price`.
 */
const forAppsFlyer = (view: View, facts: Facts): Attributes => ({
  af_country: 'India',
  source: view.source,
  af_content_id: facts.sku,
  af_content: view.product.name,
  af_currency: 'INR',
  af_price: facts.asked,
  af_content_type: view.product.type_id,
  Stockavailability: facts.stock,
  ...view.params.productPageViewedEventProps,
  ...facts.membership,
  ...sharedFacts(view, facts),
  TATDay: facts.days,
  'Orvana cashback': facts.cashback,
  SubCategory: view.product.subcategory ?? '',
  'Multivariants available': yesNo(facts.variants),
  'No of variants': facts.variants || undefined,
  'Substitutes available': yesNo(facts.substitutes),
  'No of substitutes': facts.substitutes || undefined,
  ...linkFacts(view, facts),
});

/**
 * `isMultiVariant` goes by the attributes in which variants differ, not by the number of variant
 * products that the other two services are told about, and is sent as 1 or 0.
 */
const forFirebase = (view: View, facts: Facts): Attributes => ({
  source: view.source,
  ProductId: facts.sku,
  ProductName: view.product.name,
  Stockavailability: facts.stock,
  ...view.params.productPageViewedEventProps,
  ...facts.membership,
  ...sharedFacts(view, facts),
  TATDay: facts.days,
  OrvanaCashback: facts.cashback,
  isMultiVariant: view.product.multi_variants_products?.attributes?.length ? 1 : 0,
  ...linkFacts(view, facts),
});
