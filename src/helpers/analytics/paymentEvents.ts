/*
 * Reports the stages of a payment, from the loaded payment screen through its start and the answer
 * to the final status. Most stages go to CleverTap and repeat the same block of order keys, so
 * that they can be matched by payment order id. The two payment status functions post to AppsFlyer
 * and Firebase instead, sharing one map between both, which makes the order of their calls matter.
 */
import type { Maybe } from '@/common/maybe';
import { twoDecimals } from '@/helpers/money';
import type { CartLocation } from './pharmacyCart';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from './senders';

/** The order being paid, as the payment screen keeps it. */
export type PaymentInformation = {
  mobileNumber?: Maybe<string>;
  /** The business line. */
  vertical?: Maybe<string>;
  /** The business line's own order number. */
  displayId?: Maybe<string | number>;
  paymentId?: Maybe<string>;
  /**
   * What is left to pay after redeemed health credits; PaymentTxnInitiated adds them back for the
   * total.
   */
  amount?: Maybe<number>;
  /** The balance of health credits. */
  availableHc?: Maybe<number | string>;
};

/**
 * Keeps the order keys alike across the events that spread it. A field the screen does not know
 * stays undefined.
 */
const paymentBlock = (payment: PaymentInformation) => ({
  'Phone Number': payment.mobileNumber,
  vertical: payment.vertical,
  'Vertical Internal Order Id': payment.displayId,
  'Payment Order Id': payment.paymentId,
});

export function PaymentScreenLoaded(
  payment: PaymentInformation,
  savedCards: number,
  paymentMethods: Maybe<readonly unknown[]>,
  upiApps: Maybe<readonly string[]>,
) {
  // The credit balance may be text, so it goes through Number before Boolean: "0" has to count as
  // no credits, while Boolean("0") would be true. If the list of UPI apps is missing, their number
  // is 0 and the names stay undefined.
  postCleverTapEvent('Payment Screen Loaded', {
    ...paymentBlock(payment),
    'Total Amount': payment.amount,
    "isHC's": Boolean(Number(payment.availableHc)),
    NumSavedCards: savedCards,
    'Eligible Payment Methods': paymentMethods ?? [],
    'Num UPI Intent Apps': upiApps?.length ?? 0,
    'UPI Intent App Names': upiApps,
    "HC's Balance": payment.availableHc,
    isPaymentLinkTxn: payment.vertical === 'paymentLink',
  });
}

/**
 * Used for lab-test payments only; the other business lines ignore it.
 */
type LabTest = {
  itemId?: unknown;
  itemName?: unknown;
  itemType?: unknown;
  itemPrice?: unknown;
  patientName?: unknown;
  patientUhid?: unknown;
  patientAge?: unknown;
  patientGender?: unknown;
};

/** Lab tests, consultations and medicines have an event each; other business lines have none. */
export function PaymentInitiated(
  amount: unknown,
  businessLine: string,
  mode: Maybe<string>,
  paymentId: Maybe<string>,
  instrument?: Maybe<string>,
  location?: CartLocation,
  modeName?: Maybe<string>,
  item?: Maybe<LabTest>,
) {
  // The match is exact, including case, and there is no default: "Diagnostic" or an unknown line
  // returns undefined without an event. The three events also name the same facts differently, so
  // mode is sent as type, Paymentmode or paymentMode.
  switch (businessLine) {
    case 'diagnostics':
      return postCleverTapEvent('Diagnostic payment initiated', {
        'Order Amount': amount,
        LOB: businessLine,
        type: mode,
        'Order id': paymentId,
        'Payment mode': modeName,
        'Item Id': item?.itemId,
        'Item Name': item?.itemName,
        'Item Type': item?.itemType,
        'Item Price': item?.itemPrice,
        'Patient Name': item?.patientName,
        'Patient Uhid': item?.patientUhid,
        'Patient Age': item?.patientAge,
        'Patient Gender': item?.patientGender,
      });
    case 'consult':
      return postCleverTapEvent('Consult Payment Initiated', {
        Amount: amount,
        LOB: businessLine,
        Paymentmode: mode,
        paymentOrderId: paymentId,
      });
    // The only case that uses the instrument and the location. An unknown city or pincode is sent
    // as an empty string.
    case 'pharma':
      return postCleverTapEvent('Pharmacy Payment Initiated', {
        paymentMode: mode,
        amount,
        serviceArea: 'Pharmacy',
        paymentOrderId: paymentId,
        'Payment Instrument': instrument,
        City: location?.city || '',
        Pincode: location?.zipcode || '',
      });
  }
}

export function PaymentTxnInitiated(
  payment: PaymentInformation,
  redeemedHc: Maybe<number>,
  methodType: Maybe<string>,
  method: Maybe<string>,
  appRedirection: unknown,
  isSavedCard: unknown,
  transactionType: unknown,
  isNewCardSaved: unknown,
  isCOD: boolean,
  walletBalance: unknown,
  isPreferredMethod: unknown,
) {
  const amount = payment.amount ?? 0;
  // The total includes redeemed credits, while the COD and prepaid amounts do not, and one of
  // those two is 0. With 500 to pay on delivery and 100 redeemed, the total is 600, COD 500 and
  // prepaid 0.
  postCleverTapEvent('Payment Txn Initiated', {
    ...paymentBlock(payment),
    'Total Amount': twoDecimals(amount + (redeemedHc ?? 0)),
    "HC's Balance": payment.availableHc,
    "HC's Redeemed": redeemedHc,
    'COD Amount': isCOD ? amount : 0,
    'Prepaid Amount': isCOD ? 0 : amount,
    'Payment Method Type': methodType,
    'Payment Method': method,
    'App Redirection': appRedirection,
    isSavedCard,
    TxnType: transactionType,
    ifNewCardSaved: isNewCardSaved,
    isPaymentLinkTxn: payment.vertical === 'paymentLink',
    'Wallet Balance': walletBalance,
    fromPreferredPaymentMethods: isPreferredMethod,
  });
}

export function PaymentTxnResponse(
  payment: PaymentInformation,
  methodType: Maybe<string>,
  responseCode: unknown,
  response: unknown,
  status: unknown,
) {
  // The total here is the payable amount alone, so a payment started with a total of 600, of which
  // 100 in credits, answers with 500.
  postCleverTapEvent('Payment Txn Response', {
    ...paymentBlock(payment),
    'Total Amount': payment.amount,
    'Payment Method Type': methodType,
    JuspayResponseCode: responseCode,
    Response: response,
    Status: status,
  });
}

/** The payment service's answer lacked a status, or the screen the payment that it belongs to. */
export const fireInvalidJusPayStatusEvent = (
  paymentOrderId: Maybe<string>,
  customerId: Maybe<string>,
  source: string,
  status: Maybe<string>,
) => postCleverTapEvent('API_ERROR_SAVE_JUSPAY_SDK_RESPONSE', { paymentOrderId, customerId, source, status });

export function PaymentStatus(status: string, businessLine: string, paymentOrderId: Maybe<string>) {
  // One map for both: the second service gets the values as the first one's sender prepared them.
  const attributes = { status, LOB: businessLine, paymentOrderId };
  // Has to stay first: its sender turns a missing payment id into the text "undefined", and
  // Firebase then receives that text as well.
  postAppsFlyerEvent('Payment Status', attributes);
  postFirebaseEvent('PAYMENT_STATUS', attributes);
}

export function firePaymentStatusEvent(status: string, appointmentId: Maybe<string>) {
  const attributes = { Payment_Status: status, LOB: 'Consultation', Appointment_Id: appointmentId };
  // The reverse order of PaymentStatus. Firebase gets the map before the AppsFlyer sender has
  // worked on it, so a missing appointment id is left out there and becomes "undefined" only for
  // AppsFlyer. Swapping the two calls would change what Firebase reports.
  postFirebaseEvent('PAYMENT_STATUS', attributes);
  postAppsFlyerEvent('Payment Status', attributes);
}

type PaymentAnswer = {
  errorCode?: unknown;
  payload?: Maybe<{ action?: Maybe<string>; status?: Maybe<string> }>;
};

export function firePaymentOrderStatusEvent(
  status: string,
  answer: Maybe<PaymentAnswer>,
  payment: Maybe<PaymentInformation>,
  /** The status of what was paid for, where the back end has told it. */
  toldStatus?: Maybe<string>,
) {
  // Every status but "success" counts as pending, a failure too.
  const outcome = status === 'success' ? 'PAYMENT_SUCCESS' : 'PAYMENT_PENDING';
  // A status told by the back end replaces the outcome only under BackendPaymentStatus; Status
  // keeps the value derived from the argument. Without one, both are the same, so "pending" gives
  // PAYMENT_PENDING twice. A missing payment or answer leaves its keys undefined.
  postCleverTapEvent('Payment Order Status', {
    ...paymentBlock(payment ?? {}),
    'Payment Method Type': answer?.payload?.action,
    BackendPaymentStatus: toldStatus ?? outcome,
    JuspayResponseCode: answer?.errorCode,
    Response: answer?.payload?.status,
    Status: outcome,
  });
}
