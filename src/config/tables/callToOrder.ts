/** The pages of the call-to-order button, as its events name them. */
export const PAGE_ID_TYPE = {
  HOME_PAGE: 'Home Page',
  LISTING_PAGE: 'Listing Page',
  MY_ORDERS: 'My Orders',
  CART_PAGE: 'Cart Page',
  TEST_DETAIL_PAGE: 'Test Detail Page',
  ORDER_SUMMARY: 'Order Summary',
  PREVIOUS_ORDER: 'Previous Order',
} as const;

/** By the back end's page code; every other page counts as the home page. */
export const pageNames: Record<string, string | undefined> = {
  TESTLISTING: PAGE_ID_TYPE.LISTING_PAGE,
  MYORDERS: PAGE_ID_TYPE.MY_ORDERS,
  TESTCART: PAGE_ID_TYPE.CART_PAGE,
  TESTDETAIL: PAGE_ID_TYPE.TEST_DETAIL_PAGE,
  TESTORDERSUMMARY: PAGE_ID_TYPE.ORDER_SUMMARY,
};

export const CALL_TO_ORDER_ACTIONS = {
  OPEN: 'Open',
  CLICK: 'Click',
  CLOSED: 'Closed',
} as const;

/** From where the list of lab-test orders was opened. */
export const MY_ORDERS_PAGE_SOURCE = {
  PAYMENT_SUCCESS_PAGE: 'Payment success page',
  HOMEPAGE: 'Homepage',
  DEEPLINK: 'Deeplink',
  MY_ACCOUNT: 'My Account',
} as const;
