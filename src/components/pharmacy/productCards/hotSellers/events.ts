/*
 * Sends the analytics events of the pharmacy's home, its delivery pincode and the universal
 * search. Each function maps its arguments to the property names of an event and passes them
 * straight to a sender, keeping no state. Category clicks go to three services, the other events
 * to CleverTap alone. Patient fields are read with optional chaining, so an event is still sent
 * when no profile is known.
 */
import type { Maybe } from '@/common/maybe';
import type { Profile } from '@/helpers/analytics/people';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';

type Text = Maybe<string>;
/**
 * Both the place and each of its fields may be missing; the recommendation event then sends empty
 * strings.
 */
type Place = Maybe<{ city?: Text; zipcode?: Text }>;

/**
 * The same click is reported three times, since each service has its own event name and property
 * keys. A change to one set does not carry over to the others.
 */
export function postCategoryClickedEvent(id: string, name: string, section: string, source: string) {
  // Empty strings become `undefined` here, whereas the two other services receive them as they
  // are.
  postCleverTapEvent('Pharmacy Category Viewed', {
    'Category name': name || undefined,
    'Category ID': id || undefined,
    'Section name': section || undefined,
    'Nav src': source,
  });
  postAppsFlyerEvent('Pharmacy Category Clicked', {
    'category name': name,
    'category ID': id,
    'Section Name': section,
    Source: source,
  });
  // Firebase allows only letters, digits and underscores in names, hence the keys without spaces.
  // `Source` is fixed here and does not follow the `source` argument.
  postFirebaseEvent('PharmacyCategoryClicked', {
    categoryname: name,
    categoryID: id,
    Source: 'Home',
    SectionName: section,
  });
}

/**
 * Takes the way the pincode was found first and returns the actual sender, so the two exported
 * events differ only in `Auto selected`.
 */
const pincodeEvent = (isDetected: boolean) => (pincode: string, isServed: boolean, patient: Maybe<Profile>) =>
  postCleverTapEvent('Pharmacy Enter Delivery Pincode Submitted', {
    'Patient UHID': patient?.uhid,
    'Mobile number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    Serviceability: String(isServed),
    Pincode: pincode,
    'Nav src': 'Pharmacy Home',
    'Auto selected': isDetected ? 'Yes' : 'No',
  });

/** The device has told where the user is. */
export const CleverTapEventAutoDetectLocation = pincodeEvent(true);
/**
 * For a pincode that was not detected: `Auto selected` is sent as No.
 */
export const CleverTapDeliveryPincodeEntered = pincodeEvent(false);

/** `scrolls` counts how often the user went further down. */
export const pharmacyScrollScreenEvent = (
  userType: string,
  patient: Maybe<Profile>,
  subscriptionId: Text,
  source: Text,
  scrolls: number,
) =>
  postCleverTapEvent('Screen Scrolled', {
    User_Type: userType,
    'Patient Name': patient?.firstName,
    'Patient UHID': patient?.uhid,
    'Patient age': getAge(patient?.dateOfBirth),
    'Orvana Member': subscriptionId ? 'True' : 'False',
    'Customer ID': patient?.id,
    'Patient gender': patient?.gender,
    'Mobile number': patient?.mobileNumber,
    'Page name': 'medicine page',
    'Nav src': source ?? '',
    Scrolls: scrolls,
  });

/**
 * Any non-empty `subscriptionId` counts as membership. It is sent as Yes or No here, but as True
 * or False in the scroll event.
 */
export const postpharmacyHomepageRecommendationViewedEvent = (
  patient: Maybe<Profile>,
  subscriptionId: Text,
  place: Place,
) =>
  postCleverTapEvent('Pharmacy homepage recommendation viewed', {
    'Nav src': 'Pharmacy Home',
    age: getAge(patient?.dateOfBirth),
    gender: patient?.gender,
    city: place?.city ?? '',
    orvana: subscriptionId ? 'Yes' : 'No',
    mobile_number: patient?.mobileNumber,
    patient_id: patient?.id,
    pincode: place?.zipcode ?? '',
  });

/** `line` is the product line to which the search was switched, for actions that switch it. */
export const postUniversalSearchEvent = (action: string, line = '') =>
  postCleverTapEvent('Universal Search action', { Action: action, Toggle_name: line });
