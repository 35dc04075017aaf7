/** Kinds of lines in the payment details of an appointment. */
export const PossiblePaymentInfoFormats = {
  PAYMENT_DETAILS: 'PaymentDetails',
  DEFAULT: 'Default',
  DISCOUNT: 'Discount',
  AMOUNT: 'Amount',
  REFUND_PROCESSED: 'RefundProcessed',
  REFUND_INITIATED: 'RefundInitiated',
  REFUND_FAILED: 'RefundFailed',
  REFUND_NOT_RAISED: 'RefundNotRaised',
  REFUND_UNKNOWN: 'RefundInReview',
} as const;
