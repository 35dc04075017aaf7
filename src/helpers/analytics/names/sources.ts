/** Where the user was when a product page opened. */
export const ProductPageViewedSource = {
  NOTIFICATION: 'notification',
  DEEP_LINK: 'deeplink',
  BANNER: 'banner',
  CART: 'cart',
  PARTIAL_SEARCH: 'partial search',
  FULL_SEARCH: 'full search',
  RECENT_SEARCH: 'recent search',
  HOME_PAGE: 'home page',
  BUY_AGAIN: 'buy again',
  CATEGORY_OR_LISTING: 'category or listing',
  SUBSTITUTES: 'substitutes',
  CROSS_SELLING_PRODUCTS: 'cross selling products',
  SIMILAR_PRODUCTS: 'similar products',
  MULTI_VARIANT: 'multivariant',
  PDP_ALL_SUSBTITUTES: 'PDP All Substitutes',
  PDP_FAST_SUSBTITUTES: 'PDP Fast Substitutes',
  BRAND_PAGES: 'brandPages',
  COMPLIMENTARY_PRODUCTS: 'Complimentary Products',
  COMPLIMENTARY_WIDGET: 'Complimentary Widget',
  DEALPAGE: 'Deal Page',
  OOS_VARIANT: 'multivariant oos',
} as const;

/** Where the user was when the lab-test home opened. */
export const DiagnosticHomePageSource = {
  TAB_BAR: 'Velorahub Home bottom bar',
  HOMEPAGE_CTA: 'Velorahub Home CTA',
  BANNER: 'Velorahub Home banner',
  DEEPLINK: 'Deeplink',
  CARTPAGE: 'Tests CartPage',
  ORDERS_PAGE: 'My Orders',
  TEST_LISTING: 'Test Listing',
  SEARCH_TEST: 'Search',
  PAYMENTS: 'Payments Page',
  TEST_DETAILS: 'Test Details Page',
  MEMBERSHIP: 'Membership Page',
  EMPTY_CART_PAGE: 'Empty cart page',
} as const;

/** The screen from which the lab-test search opened. */
export const DIAGNOSTICS_SEARCH_PAGE_SOURCES = {
  HOME_PAGE: 'Home page',
  TEST_DETAIL_PAGE: 'Test detail page',
  CATEGORY_LISTING_PAGE: 'Category listing page',
  ITEM_LISTING_PAGE: 'Item Listing Page',
  EMPTY_CART_PAGE: 'Empty cart page',
} as const;

/** The screen from which the rating of a lab test opened. */
export const DIAGNOSTIC_RATING_SOURCE = {
  MY_ORDER: 'My Orders',
  POPUP: 'Popup',
  DEEPLINK: 'Deeplink',
  TRACK_ORDER: 'Track Order',
} as const;

export const DIAGNOSTICS_ITEM_TYPE = {
  PACKAGE: 'Package',
  TEST: 'Test',
} as const;

export const DIAGNOSTIC_SLOT_TYPE = {
  FREE: 'Free',
  PAID: 'PAID',
} as const;

/** The health programme that the user opened from home. */
export const CM_SDK_SOURCE = {
  WELVIO: 'Welvio',
  MANAGE_DIABETES: 'Manage Diabetes',
} as const;
