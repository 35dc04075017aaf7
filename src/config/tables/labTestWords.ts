/** Words of the lab tests. They are compared as they stand: "Home page", "Homepage" and "home" differ. */

// Sorting and filtering
export const SORT_FILTER_TYPE = { SORT: 'sort', FILTER: 'filter' } as const;
/** The filters, as their chips read; `SORT` heads the other sheet. */
export const FILTER_TYPES = { TYPE: 'Type', CATEGORY: 'Category', DEALS: 'Top Deals', SORT: 'Sort' } as const;
/**
 * `as const` narrows each value to its literal, so a type taken from these constants rejects any
 * other word, `checkbox` in lower case included.
 */
export const FILTER_OPTION_LIST_TYPES = {
  RADIOBUTTON: 'RadioButton',
  CHECKBOX: 'Checkbox',
  TOGGLE: 'Toggle',
} as const;
/** The names of the filters in events. */
export const CT_FILTER_TYPES = { TYPE: 'Item Type', CATEGORY: 'Category', DEALS: 'Top Offers' } as const;
/**
 * The listing is `Listing page` here but `Listing` in `FILTER_SECTION_SOURCE`, so the two sets
 * cannot stand in for each other; only `Search` is the same in both.
 */
export const DIAGNOSTIC_SORT_FILTER_SOURCE = { SEARCH: 'Search', LISTING_PAGE: 'Listing page' } as const;
export const FILTER_SECTION_SOURCE = { LISTING: 'Listing', SEARCH: 'Search' } as const;
/**
 * Plural and with a capital, unlike `package` and `test` in `TEST_LISTING_CARD_TYPE`: going from
 * one to the other takes a mapping, not a comparison.
 */
export const DIAGNOSTIC_ITEM_TYPE_TEXT = { PACKAGE: 'Packages', TEST: 'Tests' } as const;
/** Where the search field stands; on the search screen alone it takes the focus by itself. */
export const SEARCH_BAR_SOURCE = {
  SEARCH: 'Search',
  FILTER_POPUP: 'FilterPopUp',
  EMPTY_CART: 'EmptyCart',
} as const;

// Listing, search and details
/** From where the page was opened, which decides where its header leads. */
export const TEST_LISTING_HEADER_SOURCE = {
  REGISTRATION: 'registration',
  DEEPLINK: 'deeplink',
  HOMEPAGE: 'home',
  TEST_DETAILS: 'testDetails',
  LISTING: 'listing',
} as const;
/**
 * `NONE` is a text like the others and therefore truthy, so the case without a type is found by
 * comparing with it, not by testing for an empty value.
 */
export const TEST_LISTING_CARD_TYPE = { PACKAGE: 'package', TEST: 'test', NONE: 'none' } as const;
/**
 * In lower case, whereas `SEARCH_LIST_SECTION_SOURCE` has `Popular` with a capital; a section's
 * word passed on as this source would match nothing.
 */
export const SEARCHLIST_ADDTOCART_SOURCE = { POPULAR: 'popular', SEARCH: 'search' } as const;
export const SEARCH_LIST_SECTION_SOURCE = { RECENT: 'Recent', POPULAR: 'Popular' } as const;
/** Pages for which the content service has widgets. */
export const CMS_GET_WIDGETS_API_PAGE_NAME = { HOME: 'Home', DETAILS: 'Details', CART: 'Cart' } as const;
export const DIAGNOSTICS_TDP_INCLUSIONS_VIEW_TYPE = {
  FULL_LIST: 'Full list',
  CATEGORY_LIST: 'Category list',
} as const;
/**
 * The value is `Na` with a small a; `NA` is only its key.
 */
export const DIAGNOSTICS_TDP_VIEW_ALL_CT = { ALL: 'All', NA: 'Na' } as const;

// Booking, and what becomes of an order
export const TIMELINE_HEADING = {
  ADD_PATIENT: 'Add Patients',
  CART: 'Cart',
  SCHEDULE: 'Schedule',
  REVIEW: 'Review',
} as const;
/** The steps by their routes. */
export const SCREEN_NAMES = {
  PATIENT: 'AddPatients',
  CART: 'CartPage',
  SCHEDULE: 'TestSlotSelection',
  REVIEW: 'ReviewOrder',
} as const;
/**
 * The values are not the keys: `saveOrder` equals `BOOKING_TYPE.SAVE`, while the text `SAVE`
 * equals neither of the two.
 */
export const BOOKING_TYPE = { SAVE: 'saveOrder', MODIFY: 'modifyOrder' } as const;
/** What of an earlier order can be booked again. */
export const ACTIVE_ITEMS_STATUS = {
  PARTIALLY_ACTIVE: 'PARTIALLY_ACTIVE',
  ALL_ITEMS_INACTIVE: 'ALL_ITEMS_INACTIVE',
  ALL_ITEMS_ACTIVE: 'ALL_ITEMS_ACTIVE',
} as const;
/**
 * Keys and values are alike here, so a value also finds its own entry.
 */
export const REFUND_TYPES = {
  REFUND_TO_BANK: 'REFUND_TO_BANK',
  REFUND_TO_PREPAID: 'REFUND_TO_PREPAID',
  REFUND_TO_UPI: 'REFUND_TO_UPI',
} as const;
export const UPLOAD_PRESCRIPTION_OPTION_TYPE = { GALLERY: 'Gallery', CAMERA: 'Camera' } as const;
export const ADD_PROFILE_SOURCE = { SIGN_UP: 'Sign Up', ADD_PATIENT: 'Add Patient' } as const;
export const DIAGNOSTIC_PATIENT_SELECTED_TYPE = { MANUAL: 'Manual', AUTOMATIC: 'Automatic' } as const;
/**
 * Joint actions have values of their own: `Reschedule_Cancel` equals neither `Reschedule` nor
 * `Cancel`, and `Resample_Refund` neither `Resample` nor `Refund`. A check for a single action
 * does not cover the joint one.
 */
export const DIAGNOSTIC_MY_ORDERS_CARDS_CTA = {
  DETAILS_CTA: 'Details',
  RESCHEDULE_CANCEL_CTA: 'Reschedule_Cancel',
  RESAMPLE_REFUND_CTA: 'Resample_Refund',
  HELP_CTA: 'Help',
  RESAMPLE_CTA: 'Resample',
  REFUND_CTA: 'Refund',
  RESCHEDULE: 'Reschedule',
  CANCEL: 'Cancel',
} as const;
export const DIAGNOSTIC_EDIT_PAITENT_ITEMS = {
  CHOOSE_ANOTHER: 'Choose Another',
  EDIT_PATIENT: 'Edit Patient',
} as const;
export const DIAGNOSTIC_EDIT_PAITENT_SOURCE = {
  MY_ORDERS: 'My Orders',
  CANCELLATION: 'Cancellation',
} as const;

// Items
/** The back end's codes; `B` is for everybody. */
export const DIAGNOSTIC_ITEM_GENDER = { M: 'M', F: 'F', B: 'B' } as const;
/** The content service's words for the same. */
export const DIANGNOSTIC_POPULAR_ITEM_GENDER = { MALE: 'Male', FEMALE: 'Female', BOTH: 'Both' } as const;
/**
 * Upper case throughout, and `SPECIALDISCOUNT` is one word in both key and value.
 */
export const DIAGNOSTIC_PRICING_TAGS = {
  ALL: 'ALL',
  ORVANA: 'ORVANA',
  SPECIALDISCOUNT: 'SPECIALDISCOUNT',
} as const;

// Where a user came from and what they did, as events tell it
export const DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE = {
  HOME: 'Home page',
  FULL_SEARCH: 'Full Search',
  DETAILS: 'Test Detail Page',
  PARTIAL_SEARCH: 'Partial Search',
  LISTING: 'Listing page',
  POPULAR_SEARCH: 'Popular Search',
  CATEGORY: 'Category page',
  PRESCRIPTION: 'Prescription',
  CART_PAGE: 'Cart page',
  CONSULT_ROOM: 'Consult Room',
  PHR: 'PHR Prescription',
  DEEP_LINK: 'Deeplink',
  SEARCH_BAR: 'Searchbar',
  BOTTOM_BAR: 'Bottom bar',
  FOOTER: 'Footer',
  DIRECT: 'Direct',
  HOME_PAGE_OFFER_WIDGET: 'Offer widget HP',
  HOME_PAGE_HERO_BUTTON: 'Homepage hero button',
  RECENT_SEARCH: 'Recent search',
  EMPTY_CART_PAGE: 'Empty cart page',
} as const;
/**
 * The pages read differently from those in `DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE`: the home is
 * `Homepage` instead of `Home page`, the listing `Item listing page` instead of `Listing page`,
 * and the details `Test detail page` instead of `Test Detail Page`. A source kept for one event
 * has to be translated before it goes into the other; `Deeplink` alone is the same in both.
 */
export const DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE = {
  HOMEPAGE: 'Homepage',
  CATEGORY_LISTING: 'Category Listing page',
  LISTING: 'Item listing page',
  SEARCH: 'Search',
  TEST_DETAILS: 'Test detail page',
  CART_ICON: 'Cart icon',
  DEEPLINK: 'Deeplink',
  UPLOAD_PRESCRIPTION: 'Upload Prescription',
  PREVIOUS_ORDER: 'Previous Order',
} as const;
export const DIAGNOSTIC_PINCODE_SOURCE_TYPE = {
  SEARCH: 'Search',
  AUTO: 'Auto-select',
  ADDRESS: 'Saved Address',
} as const;
/**
 * `Home page` and `Cart page` are spelt as in the sources for adding to the cart, `Upload
 * Prescription` as in those for selecting patients.
 */
export const DIAGNOSTIC_ADDRESS_SELECTED_SOURCE = {
  HOME_PAGE: 'Home page',
  CART_PAGE: 'Cart page',
  UPLOAD_PRESCRIPTION: 'Upload Prescription',
} as const;
/**
 * `Bottom Bar` has two capitals, whereas the source for adding to the cart is `Bottom bar`.
 */
export const DIAGNOSTIC_CTA_ITEMS = {
  MAIN_HOME: 'Main Home CTA',
  BOTTOM_BAR: 'Bottom Bar',
  BANNER: 'Banner',
} as const;
export const DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK = {
  HOME_PAGE: 'Home page',
  TRACK_ORDER: 'Track order',
} as const;
/**
 * Tells what was done with the coupons; the place and the outcome have constants of their own
 * below, so that the three can be combined freely.
 */
export const DIAGNOSTIC_COUPON_ACTION_VALUES = {
  VIEWED: 'Coupon list viewed',
  APPLIED: 'Coupon applied',
  REMOVED: 'Coupon removed',
} as const;
/**
 * The key is `CARTPAGE` in one word, but the value is `Cart page`, as in the sources for adding to
 * the cart.
 */
export const DIAGNOSTIC_COUPON_SOURCE = {
  CARTPAGE: 'Cart page',
  LIST: 'Coupon list',
  MANUAL: 'Manual entry',
} as const;
export const DIAGNOSTIC_COUPON_STATUS = { SUCCESS: 'Success', FAILED: 'Failed' } as const;
/**
 * The words do not always follow the keys: `ADD_TEST_PACKAGE_CLICKED` gives `Add tests/packages`,
 * without the click, so take the value from here and do not derive it from the key.
 */
export const DIAGNOSTIC_MODIFY_CART_CT_ACTION = {
  PAGE_VIEWED: 'Modify page viewed',
  ADD_NEW_MEMBER: 'Add new member',
  ADD_TEST_PACKAGE_CLICKED: 'Add tests/packages',
  ITEM_REMOVED: 'Item removed',
  ITEM_ADDED: 'Item added',
  UPDATE_AND_PROCEED_CLICKED: 'Update and Proceed',
} as const;
/**
 * `Review Page` has two capitals here, but the views of the cart page tell the same place as
 * `review page`.
 */
export const DIAGNOSTIC_PARAMETERS_COUNT_SOURCE = {
  SEARCH: 'Search',
  REVIEW_PAGE: 'Review Page',
  PRESCRIPTIONS: 'Prescriptions',
} as const;
/**
 * Spaces count as well: `Cart(Diagnostic)` has none before the bracket, `Cart widget (Diagnostic)`
 * has one.
 */
export const ORVANA_PLAN_VIEWED_SOURCE = {
  CART_PAGE: 'Cart(Diagnostic)',
  CART_WIDGET: 'Cart widget (Diagnostic)',
} as const;
/**
 * Capitals vary within this set: `Cart widget` and `Empty cart page` begin with one, `review page`
 * and `cart page` do not. The `Cart page` of the other constants is therefore a different value
 * from `CART_PAGE` here.
 */
export const DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE = {
  CART_WIDGET: 'Cart widget',
  REVIEW_PAGE: 'review page',
  EMPTY_CART_PAGE: 'Empty cart page',
  CART_PAGE: 'cart page',
} as const;
/**
 * The item is `Item` when added and `item` when removed. Whatever groups events by these words
 * tells them apart by the letter, so an altered capital starts a new value.
 */
export const DIAGNOSTIC_PACKAGE_RECOMMENDATION_ACTION_CT_SOURCE = {
  RECOMMENDATION_VIEWED_ON_CART: 'Recommendation on cart viewed',
  RECOMMENDATION_LIST_VIEWED: 'Recommendation list viewed',
  RECOMMENDATION_ITEM_ADDED: 'Recommendation Item added',
  RECOMMENDATION_ITEM_REMOVED: 'Recommendation item removed',
} as const;
export const DIAGNOSTIC_RECOMMENDATION_SOURCE = {
  CART_PAGE: 'Cart page',
  RECOMMENDATION_LIST: 'Recommendation list',
} as const;
