/**
 * Holds the wording of the payment pages and several tables of payment statuses. The tables are
 * not interchangeable: a failure is 'PAYMENT_FAILED' in one and 'TXN_FAILURE' in others, so a
 * status must be compared with the table of the source it came from. Within Payment, pending and
 * Pending differ only in case but hold different codes. payRemainingAmountText is an ordinary
 * string, so its ${amount} stays as written until the caller replaces it, dollar sign included.
 * changedSinceShown puts each change on a line of its own: two changes give four lines.
 */
export const payment = {
  placeOrder: 'PLACE ORDER',
  linkAndPay: 'LINK AND PAY',
  payLater: 'PAY LATER',
  pleaseWait: 'Please Wait',
  verifyingPaymentWithBank: 'We are verifying your payment with our bank',
  holdOn: 'Hold On!',
  paymentIsTakingMoreTime: 'Your Payment is taking more time than expected',
  checkingWithBank: 'We are checking with the bank',
  mayTakeUpto: 'This may take upto',
  timeForWait: '30 seconds',
  linkAccount: 'LINK ACCOUNT',
  payNow: 'PAY NOW',
  checkingWithBankThisMayTakeTime:
    'We are checking with your bank. It can take upto 10 minutes to update your payment status',
  paymentPending: 'Payment Pending',
  paymentSuccessful: 'Payment Successful',
  paymentFailed: 'Payment Failed',
  refundedIfDeducted: 'If any money is deducted, It will be refunded in 3-5 working days',
  viewStatus: 'VIEW STATUS',
  orderId: 'Order ID:',
  paymentRefNumber: 'Payment Ref. Number:',
  intimateNoteOnceBankConfirmsPayment: 'Note: We’ll intimate you once your bank confirms the payment',
  goToHomePage: 'GO TO HOMEPAGE',
  delinkAccount: 'DE-LINK ACCOUNT',
  getOTP: 'GET OTP',
  TnCApply: 'T&C Apply',
  showAllOffers: 'SHOW ALL OFFERS',
  showLess: 'SHOW LESS',
  payRemainingAmountText: 'Now pay remaining ₹${amount} with \nother payment method',
  veloraHealthCredits: 'VELORA HEALTH CREDITS',
  tAndCMainText: 'By clicking on Link Wallet, you are agreeing to these ',
  tAndCSubText: 'Terms and Conditions',
  Reward: 'REWARD',
  InvalidUPIid: 'Invalid UPI ID, please check again.',
  UnknownError: 'Something went wrong. Please try again.',
  Invalid: 'INVALID',
  Valid: 'VALID',
  outageStatusDown:
    'Few banks are currently disabled due to high failures. Please try another payment option.',
  outageStatusFluctuate: 'Few banks are experiencing high failures. Please try another payment option.',
  down: 'Down',
  lowSuccess: 'Low success',
} as const;

/** Why something is not bought that is no longer as the page showed it. */
export const changedSinceShown = (changes: readonly string[]) =>
  ['This has changed since you saw it:', ...changes, 'Please check it before you order.'].join('\n');

/** Statuses of a payment, as the back end names them. */
export const Payment = {
  success: 'PAYMENT_SUCCESS',
  failure: 'PAYMENT_FAILED',
  pending: 'PAYMENT_PENDING_PG',
  Pending: 'PAYMENT_PENDING',
  refund: 'PAYMENT_REFUND',
  aborted: 'PAYMENT_ABORTED',
  askPermission1:
    'To make sure that you do not miss the call from your doctor, please allow Velorahub to show notifications and to use your camera and microphone.',
  askPermission2: 'You can change these permissions at any time in the settings of your phone.',
} as const;

/**
 * Here a pending payment is plain 'PENDING' and a refund 'AUTO_REFUNDED', whereas the payment
 * history says 'TXN_REFUND'. Testing a status against the wrong table matches nothing and raises
 * no error at run time.
 */
export const NewPaymentStatuses = {
  success: 'TXN_SUCCESS',
  failure: 'TXN_FAILURE',
  pending: 'PENDING',
  refund: 'AUTO_REFUNDED',
} as const;

/** Statuses of what was paid for, as the payment history names them. */
export const TRANSACTION_STATUS_CODE = {
  SUCCESS: 'TXN_SUCCESS',
  FAILED: 'TXN_FAILURE',
  REFUND: 'TXN_REFUND',
  COD_COMPLETE: 'COD_COMPLETE',
  AUTO_FAILED: 'AUTO_FAILED',
  ACTIVE: 'ACTIVE',
  SUCCESS_NO_SLOT: 'C',
  REFUND_INITIATED: 'D',
} as const;

/**
 * Mixes the two families: success and failure use the TXN_ codes, but pending is the same
 * 'PAYMENT_PENDING_PG' as in Payment. Replacing this table with NewPaymentStatuses would lose the
 * pending case.
 */
export const PharmaPayment = {
  success: 'TXN_SUCCESS',
  failure: 'TXN_FAILURE',
  pending: 'PAYMENT_PENDING_PG',
} as const;

/**
 * These are in lower case, and string comparison is case-sensitive, so they match none of the
 * codes in the tables above.
 */
export const HyperSDKStatus = {
  success: 'success',
  pending: 'pending',
} as const;

/**
 * CARD is a value of its own beside DEBIT_CARD and CREDIT_CARD, so a check for card payments has
 * to consider all three. Some values are written as labels, such as 'Net Banking', and others as
 * codes, such as 'COD'; compare through the constants.
 */
export const PaymentModes = {
  DEBIT_CARD: 'Debit Card',
  CREDIT_CARD: 'Credit Card',
  NET_BANKING: 'Net Banking',
  PAYTM_WALLET: 'Paytm Wallet',
  EMI: 'EMI',
  UPI: 'UPI',
  PAYTM_POSTPAID: 'Paytm Postpaid',
  COD: 'COD',
  CRED: 'CRED',
  CARD: 'CARD',
  VOUCHER: 'VOUCHER',
} as const;
