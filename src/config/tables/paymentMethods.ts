/** How a way to pay works right now, as the back end reports it. */
export const OUTAGE_STATUS = {
  DOWN: 'DOWN',
  FLUCTUATE: 'FLUCTUATE',
} as const;

/** Groups of ways to pay. */
export const PAYMENT_METHOD = {
  PAY_LATER: 'PAY_LATER',
  WALLET: 'WALLET',
  CONSUMER_FINANCE: 'CONSUMER_FINANCE',
  REWARDS: 'REWARD',
  VOUCHERS: 'VOUCHER',
} as const;

/** The upper-case and the mixed-case PhonePe code are both in use. */
export const PAYMENT_METHOD_CODE = {
  SIMPL: 'SIMPL',
  LAZYPAY: 'LAZYPAY',
  AMAZONPAY: 'AMAZONPAY',
  PAYTM: 'PAYTM',
  PAYTM_POSTPAID: 'PAYTM_POSTPAID',
  ZEST_MONEY: 'ZESTMONEY',
  TWID: 'TWID',
  CRED: 'CRED',
  PHONEPE: 'PHONEPE',
  PhonePe: 'PhonePe',
} as const;

export const PAYMENT_METHOD_NAME = {
  AMAZON_PAY: 'Amazon Pay',
} as const;

export const PAYMENT_FLOW = {
  FIRST_LINK_THEN_PAY: 'FIRST_LINK_THEN_PAY',
} as const;

export const PAYMENT_GATEWAY_ERROR_CODE = {
  LINKING_REQUIRED: 'linking_required',
} as const;

/** How an order tells its way of paying. */
export const PAYMENT_METHOD_TYPE = {
  CARD: 'Card',
  COD: 'COD',
  CRED: 'Cred',
  HEALTH_CREDITS: 'Health Credits',
  HEALTH_CREDITS_VOUCHER: 'Voucher',
  NB: 'Net Banking',
  PAY_LATER: 'Pay Later',
  UPI: 'UPI',
  VOUCHER: 'Voucher',
  WALLET: 'Wallet',
  REWARD: 'Rewards',
} as const;

/** The voucher service answers in these words; they are compared letter by letter. */
export const VOUCHER_MARKETING_MESSAGE = {
  INVALID_ISSUANCE_NUMBER: 'Invalid Issuance Number. Request Failed',
  INVALID_CARD_NUMBER: 'Invalid card number',
  CARD_EXPIRED: 'Card is Expired',
  IS_SINGLE_USE: 'Yes',
  IS_MULTIPLE_USE: 'No',
} as const;
