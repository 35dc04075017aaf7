/*
 * Provides the texts of the pharmacy, from its start page and search to the cart and the details
 * of a medicine. The phone number comes from the settings and the offline message from the shared
 * failures, so each is maintained in one place. Both are read once, when the module loads, and are
 * plain strings from then on. Line breaks inside the texts are part of the layout.
 */
import { settings } from '@/config/settings';
import { failures } from '@/config/strings/failures';

/**
 * A complete sentence, so that it can stand on a line of its own after a line break, as it does in
 * two of the cart alerts. It has to be defined before medicine_cart, which reads it while the
 * module loads.
 */
const callPharmacy = `You can also call ${settings.phones.pharmacyCare} for Velora Pharmacy retail customer care.`;

export const medicine_homepage = {
  recommendedForYou: 'RECOMMENDED FOR YOU',
  recommendedProducts: 'RECOMMENDED PRODUCTS',
  orderMedicineText: 'Order Medicines with 2 hour Delivery',
  twoHourDelivery: '2 Hour Delivery',
  videoConsultRibbonTag: '15 mins',
  labTestRibbonTag: '60% off',
} as const;

/**
 * pharmaAddressServiceabilityFailure writes out the number itself, because there the call is one
 * of two choices within a sentence and callPharmacy would not fit. A change to the customer care
 * wording therefore has to be made in both places. The alerts for an unserviceable address and for
 * a failed check differ on purpose: the first is a definite no, the second says only that the
 * answer is unknown. missingItemsAlertMessage ends in a colon because the names of the items are
 * to follow.
 */
export const medicine_cart = {
  tatUnServiceableAlertTitle: 'We’re sorry!',
  tatUnServiceableAlertDesc: `Some items in your cart cannot be delivered to this address. You can either remove them, pick up from a nearby store, or change the address.\n${callPharmacy}`,
  tatUnServiceableAlertRemoveCTA: 'REMOVE ITEMS',
  tatUnServiceableAlertChangeCTA: 'CHANGE THE ADDRESS',
  pharmaAddressUnServiceableAlert: `Sorry! We’re working hard to get to this area! In the meantime, you can either pick up from a nearby store, or change the pincode.\n${callPharmacy}`,
  pharmaAddressServiceabilityFailure: `Sorry! We’re unable to check serviceability. In the meantime, you can either pick up from a nearby store, or call ${settings.phones.pharmacyCare} for Velora Pharmacy retail customer care.`,
  cartUpdatedAfterPriceCheckMsg:
    'Your Cart has been updated! MRP of some items may have changed or some items may be removed due to unavailability.',
  addItemsForStoresAlert: 'Please add items to your cart to view the list of stores available.',
  storeItemsAvailabilityApiFailMsg:
    'Sorry! We’re unable to check availability of cart items for the selected store. Please try later or opt for Home Delivery.',
  cartItemsNotAvailableInStore:
    'The item(s) you have selected are not available in the nearby stores. Kindly opt for Home Delivery and we will deliver them to you directly at your doorstep.',
  PickupStoreUnavailable:
    'Sorry! We’re working hard to get to this area! In the meantime, you can try next nearest pincode.',
  orderDetailsExpectedDeliverySubTextNonCartOrder:
    'Delivery date will be updated after successful verification',
  noInternetMessage: failures.noInternet,
  missingItemsAlertMessage:
    'Sorry, the following items are unavailable at your location and will be removed from the cart:',
  itemsWithRx: 'Items in your cart marked with ‘Rx’ need prescriptions',
  beforeYouLeave: 'Before You Leave',
  searchMeds: 'Search medicines, brands & more',
} as const;

/**
 * The line breaks fix where this text wraps, so a reworded sentence needs them set anew.
 */
export const medicine_search = {
  noSearchResult:
    'We’re sorry, the item you searched could not be found.\nInstead you can continue your search by\n uploading prescription!',
} as const;

export const pdp = {
  pharmacyPartialSearch: 'Pharmacy Partial Search',
} as const;

export const productDetailPage = {
  SIMILAR_PRODUCTS: 'View Similar Products',
  ALSO_BOUGHT: 'Customers Also Bought',
  PRODUCT_SUBSTITUTES: 'Product Substitutes',
} as const;

export const specialOffersScreen = {
  couponKnowMore: 'How you can redeem this offer:',
  brandDealsSubHeading: 'Select any of the brands below to see its products on offer',
  readTermsAndConditions: 'Read the Terms & Conditions',
} as const;

/**
 * The first six entries are bare headings. Those from alcohol to liver end in a colon and a line
 * break because the advice is joined straight on: 'Liver:\n' and a text put the advice on the line
 * below its label. Trimming them would pull both onto one line.
 */
export const components = {
  medicineDetails: {
    helpers: {
      overview: 'Overview',
      usage: 'Usage',
      sideEffects: 'Side Effects',
      precautions: 'Precautions',
      drugWarnings: 'Drug Warnings',
      storage: 'Storage',
      alcohol: 'Alcohol:\n',
      pregnancy: 'Pregnancy:\n',
      driving: 'Driving:\n',
      kidney: 'Kidney:\n',
      liver: 'Liver:\n',
    },
  },
} as const;

/**
 * Pairs the unit of a dose with the form that fits a number not known beforehand: 'tablet' leads
 * to 'tablet(s)'. A search by single finds nothing for a unit outside these four, such as 'drop',
 * so the caller needs a fallback. The match is exact, including case.
 */
export const muiltdosages = [
  { single: 'tablet', multiple: 'tablet(s)' },
  { single: 'puff', multiple: 'puff(s)' },
  { single: 'unit', multiple: 'unit(s)' },
  { single: 'spray', multiple: 'spray(s)' },
] as const;
