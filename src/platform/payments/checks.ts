/*
 * Builds the requests to the payment kit that ask or link something and pay nothing. Each goes
 * through `send`, and its answer comes later as an event with the same `requestId`, so callers
 * pick ids that they can tell apart.
 */
import { AppConfig } from '@/config/AppConfig';
import { send } from './send';

export const fetchPaymentMethods = (requestId: string) => send(requestId, { action: 'getPaymentMethods' });

/**
 * Payments by UPI use the action `upiTxn` too; `getAvailableApps` is what makes this one a
 * question, which needs no payer.
 */
export const fetchAvailableUPIApps = (id: string) =>
  send(id, { action: 'upiTxn', orderId: id, getAvailableApps: true, showLoader: false });

const askReady = (requestId: string, sdkPresent: string) =>
  send(requestId, { action: 'isDeviceReady', sdkPresent });
/** The answers are told apart by their `requestId`: "phonePe", "googlePay", "payTm". */
export const isPhonePeReady = () => askReady('phonePe', 'ANDROID_PHONEPE');
export const isGooglePayReady = () => askReady('googlePay', 'ANDROID_GOOGLEPAY');
export const isPayTmReady = () => askReady('payTm', 'ANDROID_PAYTM');

type EligibilityQuestion = {
  requestId: string;
  /** Ten digits. */
  mobile: string;
  /**
   * Together with the token this goes to the top level of the request through `...question`, while
   * `mobile` and `customerId` go into `data` alone.
   */
  amount: string;
  clientAuthToken: string;
  customerId: string;
};

/** Which apps and pay-later accounts the customer may use for the amount. */
export const CheckCredEligibility = ({ requestId, mobile, customerId, ...question }: EligibilityQuestion) =>
  send(requestId, {
    action: 'eligibility',
    ...question,
    data: {
      apps: [{ checkType: ['cred'], mobile }],
      consumerFinance: [{ checkType: ['SIMPL', 'LAZYPAY'], customerId, mobile }],
      cards: [],
    },
  });

export const fetchWalletBalance = (requestId: string, clientAuthToken: string) =>
  send(requestId, { action: 'refreshWalletBalances', clientAuthToken });

/**
 * Any business line but exactly "pharma" gets the seller of the hospitals.
 */
export function createAPayWallet(requestId: string, clientAuthToken: string, businessLine: string) {
  const { AMAZON_VELORA_PHARMA_SELLER_ID, AMAZON_VELORA_HOSPITALS_SELLER_ID } = AppConfig.Configuration;
  send(requestId, {
    action: 'createWallet',
    walletName: 'AMAZONPAY',
    clientAuthToken,
    sdkWalletIdentifier:
      businessLine === 'pharma' ? AMAZON_VELORA_PHARMA_SELLER_ID : AMAZON_VELORA_HOSPITALS_SELLER_ID,
  });
}
