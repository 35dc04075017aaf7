/*
 * Names the analytics events of the payment screens and shapes their properties, then hands them
 * to postCleverTapEvent. Callers pass plain values, and the event names and property keys are
 * fixed here so that a given action is reported alike from wherever it is posted. The lab test
 * events also take a patient profile, which may be missing.
 */
import type { Maybe } from '@/common/maybe';
import { createPatientAttributes } from '@/helpers/analytics/builders';
import type { Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';

// What users open and choose on the payment screen
export const postPaymentModeExpandEvent = (mode: string) =>
  postCleverTapEvent('Payment mode expand', { 'Payment Mode': mode });
/**
 * The method may be missing, but the mode is required. Preferred rows pass fixed words such as
 * 'UPI' or 'Pay Later' for it, or the card type followed by 'Card'.
 */
export const postPaymentMethodExpandEvent = (method: Maybe<string>, mode: string) =>
  postCleverTapEvent('Payment method expand', { 'Payment Method': method, 'Payment Mode': mode });
export const postSaveCardCheckedEvent = () => postCleverTapEvent('save_card_checked', {});
export const postShowAllOffersEvent = () => postCleverTapEvent('show_all_bank_offers', {});
export const postShowTnCOffer = (description: Maybe<string>, title: Maybe<string>) =>
  postCleverTapEvent('Show TnC (type = offer)', { description, title });
/**
 * The voucher terms have an event name of their own, apart from the one for offers, and a fixed
 * method, so there is nothing to pass in.
 */
export const postShowTnCVoucher = () =>
  postCleverTapEvent('Show TnC (type = payment method)', { 'Payment Method': 'VOUCHER' });
export const postAvailHC = () => postCleverTapEvent('avail_hc', {});

// What becomes of a payment
export const postUPIIntentAppMinimizeEvent = (method: Maybe<string>) =>
  postCleverTapEvent('upi_intent_app_minimize', { 'Payment Method': method });
export const postWrongDetailsErrorEvent = () => postCleverTapEvent('wrong_details_error', {});
export const postPaymentInitiatedBackNavigateEvent = () =>
  postCleverTapEvent('payment_initiated_back_navigate', {});
export const postRetryCtaClickedEvent = (label: string) =>
  postCleverTapEvent('retry_cta_click', { 'cta clicked': label });
export const postOrderConfirmationPageEvent = (vertical: string) =>
  postCleverTapEvent('order_confirmation_page', { vertical });
/**
 * Pending and failed views send the same two properties and differ in the event name alone.
 */
export const postPaymentPendingViewEvent = (vertical: string, status: string) =>
  postCleverTapEvent('payment_pending_view', { vertical, 'Payment Status': status });
export const postPaymentFailedViewEvent = (vertical: string, status: string) =>
  postCleverTapEvent('payment_failed_view', { vertical, 'Payment Status': status });

// Lab tests
const yesNo = (flag: boolean) => (flag ? 'Yes' : 'No');

/**
 * UHID is set after the spread, so it overrides a key of the same name from the patient
 * attributes. Without a patient it is undefined.
 */
export const DiagnosticPaymentPageViewed = (patient: Maybe<Profile>, amount: number, isMember: boolean) =>
  postCleverTapEvent('Diagnostic payment page viewed', {
    ...createPatientAttributes(patient),
    UHID: patient?.uhid,
    'Order amount': amount,
    'Orvana user': yesNo(isMember),
  });

export const DiagnosticUserPaymentAborted = (patient: Maybe<Profile>, orderId: Maybe<string | number>) =>
  postCleverTapEvent('Diagnostic payment aborted', { 'Order id': orderId, UHID: patient?.uhid });

/**
 * These keys are sent as property names exactly as spelled, capitals and blanks included, so
 * renaming one changes the event.
 */
type LinkPayment = {
  displayId: unknown;
  Amount: number;
  Source: Maybe<string>;
  /** The minutes until the sample is collected. */
  Time: string;
  'Order status': Maybe<string>;
  'HCs used': string;
  isMultiUhid: boolean;
};

/**
 * The payment is spread last, so its values win over patient attributes with the same key.
 */
export const PaymentLinkBookingCompleted = (
  patient: Maybe<Profile>,
  isMember: boolean,
  payment: LinkPayment,
) =>
  postCleverTapEvent('Diagnostic payment link used', {
    ...createPatientAttributes(patient),
    'Orvana user': yesNo(isMember),
    ...payment,
  });
