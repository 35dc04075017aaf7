/*
 * Builds and sends the CleverTap events about pharmacy prescriptions. The upload events share one
 * block that describes the patient, while the cart steps work out their attributes from the cart
 * lines. Both go through `postCleverTapEvent`, which turns false-like values into texts before
 * sending. Nothing is kept between calls.
 */
import type { Maybe } from '@/common/maybe';
import type { Attributes } from '@/platform/analytics';
import type { MembershipAttributes } from './membership';
import { roundedAge, type Profile } from './people';
import { itemsOf, reviewPageEnabled, yesNo, type CartAmount, type CartItems } from './pharmacyCart';
import { attempt, postCleverTapEvent } from './senders';

/**
 * Makes a new map on each call, so the sender may change it freely. Without a patient the gender
 * is an empty text, while `patient_id` and `mobile_number` go out as the text 'undefined'.
 */
const uploaderBlock = (
  patient: Maybe<Profile>,
  city: Maybe<string>,
  isMember: boolean,
  userType: unknown,
): Attributes => ({
  age: roundedAge(patient),
  gender: patient?.gender ?? '',
  city,
  orvana: yesNo(isMember),
  user_type: userType,
  patient_id: patient?.id,
  mobile_number: patient?.mobileNumber,
});

export const uploadPrescriptionClicked = (...uploader: Parameters<typeof uploaderBlock>) =>
  postCleverTapEvent('Pharmacy Upload Prescription Clicked', {
    'Nav src': 'Pharmacy Home',
    ...uploaderBlock(...uploader),
  });

export const uploadPrescriptionAddMorePrescriptionClicked = (...uploader: Parameters<typeof uploaderBlock>) =>
  postCleverTapEvent('Pharmacy Add More Prescription Clicked', uploaderBlock(...uploader));

export const uploadPrescriptionOptionClicked = (
  patient: Maybe<Profile>,
  city: Maybe<string>,
  isMember: boolean,
  userType: unknown,
  source: string,
) =>
  postCleverTapEvent('Pharmacy Prescription Source selected', {
    ...uploaderBlock(patient, city, isMember, userType),
    source,
  });

/** How the medicines of a prescription are to be chosen. */
export function uploadPrescriptionOptionSubmitted(
  patient: Maybe<Profile>,
  city: Maybe<string>,
  isMember: boolean,
  userType: unknown,
  comment: Maybe<string>,
  duration: Maybe<string | number>,
  option: Maybe<string>,
) {
  const uploader = uploaderBlock(patient, city, isMember, userType);
  // Two names of the option lead to the same event. An option that matches neither this check nor
  // the next one sends nothing.
  if (option === 'duration' || option === 'All Medicine')
    postCleverTapEvent('Pharmacy All medicines selected', { ...uploader, duration });
  if (option === 'Call me for details')
    postCleverTapEvent('Pharmacy Call me for Details Selected', { ...uploader, comment });
}

/**
 * `as const` keeps the names as literal types, and the keys are the steps that
 * `postPrescriptionEvent` accepts.
 */
const prescriptionSteps = {
  noPrescription: 'Pharmacy does not have prescription',
  pageViewed: 'Pharmacy Prescription Page Viewed',
} as const;

export async function postPrescriptionEvent(
  step: keyof typeof prescriptionSteps,
  cartItems: CartItems,
  amount: CartAmount,
  membership: Maybe<MembershipAttributes>,
  patient: Maybe<Profile>,
  userType: unknown,
  /** The lines of the cart go out as they are, in place of their articles and quantities as one text. */
  hasWholeLines = false,
) {
  const items = itemsOf(cartItems);
  const send = () => {
    // The text '0' is truthy, so it needs a check of its own. Flags of '1', '0', 0 and 1 leave two
    // lines, which gives a count of 2 and `prescription_required` true.
    const needing = items.filter(({ isPrescriptionRequired: flag }) => flag && flag !== '0');
    postCleverTapEvent(prescriptionSteps[step], {
      cartItems: hasWholeLines
        ? items
        : JSON.stringify(items.map(({ sku, quantity }) => ({ sku, quantity }))),
      order_value: amount?.estimatedAmount,
      shipping_charges: amount?.deliveryCharges,
      prescription_items: needing.map(({ name }) => name ?? ''),
      prescription_items_nos: needing.length,
      user_type: userType,
      loggedIn: true,
      orvana_member: membership?.['Orvana Membership Added'],
      orvana_membership_value: membership?.['Orvana Membership Value'] || 0,
      prescription_required: needing.length > 0,
      user: patient?.firstName,
      mobile_number: patient?.mobileNumber,
      'Customer id': patient?.id,
      ...(step === 'pageViewed' && !hasWholeLines && { 'ROS enabled': reviewPageEnabled() }),
    });
  };
  // Covers the reading of the cart lines and amounts inside `send`. A failure of the sending
  // itself is caught earlier, in `postCleverTapEvent`, and recorded under that function's id.
  attempt(send, 'pharmacy_prescription_ct_event_error');
}
