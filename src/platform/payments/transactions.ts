import { AppConfig } from '@/config/AppConfig';
import { osName } from '@/platform/os';
import { HyperServices } from './kit';
import { send } from './send';

/** One attempt to pay; the token and the order come from the order's last update. */
export type Attempt = { requestId: string; clientAuthToken: string; orderId: string };

/** A card that is not saved; the year has two digits. */
export type NewCard = {
  cardType: string;
  cardNumber: string;
  ExpMonth: string;
  ExpYear: string;
  CVV: string;
  name: string;
};
export type SavedCard = { card_brand: string; card_token: string; card_isin: string };

type CardOptions = {
  /** The bank asks for its code inside the application; wants the amount. */
  nativeOtpFor?: number;
  offerId?: string | null;
};

const endUrls = () => [AppConfig.Configuration.baseUrl];
const offersOf = (id: string | null | undefined) => (id ? [id] : null);
const nativeOtp = (amount: number | undefined, cardBin: string) =>
  amount === undefined ? {} : { amount, authType: 'OTP', cardBin };

function transact({ requestId, clientAuthToken, orderId }: Attempt, action: string, payload: object) {
  send(requestId, { action, orderId, clientAuthToken, ...payload });
}

/** Links that open their own window on iOS need the one that is on top. */
function bringToFront() {
  if (osName === 'ios') HyperServices.updateBaseViewController();
}

export const InitiateNetBankingTxn = (attempt: Attempt, bankCode: string) =>
  transact(attempt, 'nbTxn', { paymentMethod: bankCode, endUrls: endUrls() });

export const InitiateCardTxn = (
  attempt: Attempt,
  card: NewCard,
  saveToLocker: boolean,
  { nativeOtpFor, offerId }: CardOptions = {},
) =>
  transact(attempt, 'cardTxn', {
    endUrls: endUrls(),
    paymentMethod: card.cardType,
    cardNumber: card.cardNumber,
    cardExpMonth: card.ExpMonth,
    cardExpYear: card.ExpYear,
    cardSecurityCode: card.CVV,
    cardNickName: card.name,
    saveToLocker,
    offers: offersOf(offerId),
    ...nativeOtp(nativeOtpFor, card.cardNumber.slice(0, 6)),
  });

export const InitiateSavedCardTxn = (
  attempt: Attempt,
  card: SavedCard,
  cardSecurityCode: string,
  { nativeOtpFor, offerId }: CardOptions = {},
) =>
  transact(attempt, 'cardTxn', {
    paymentMethod: card.card_brand,
    endUrls: endUrls(),
    cardToken: card.card_token,
    cardSecurityCode,
    offers: offersOf(offerId),
    ...nativeOtp(nativeOtpFor, card.card_isin),
  });

export const InitiateWalletTxn = (attempt: Attempt, wallet: string, offerId?: string | null) =>
  transact(attempt, 'walletTxn', { paymentMethod: wallet, endUrls: endUrls(), offers: offersOf(offerId) });

/** Pays in an app that takes over the whole payment. */
export const InitiateUPISDKTxn = (
  attempt: Attempt,
  paymentMethod: string,
  sdkPresent: string,
  offerId?: string | null,
) =>
  transact(attempt, 'walletTxn', {
    paymentMethod,
    sdkPresent,
    endUrls: endUrls(),
    offers: offersOf(offerId),
    ...(paymentMethod === 'GOOGLEPAY' && { allowedMethods: ['UPI'] }),
  });

/** Asks the owner of a UPI id for the money. */
export const InitiateVPATxn = (attempt: Attempt, custVpa: string) =>
  transact(attempt, 'upiTxn', {
    custVpa,
    upiSdkPresent: true,
    endUrls: endUrls(),
    displayNote: 'UPI Collect',
  });

/** `app` is the app's package on Android and the address that opens it on iOS. */
export const InitiateUPIIntentTxn = (attempt: Attempt, app: string) =>
  transact(attempt, 'upiTxn', {
    upiSdkPresent: true,
    showLoader: false,
    payWithApp: app,
    displayNote: 'Payment to Velorahub',
  });

export const InitiateCredTxn = (attempt: Attempt, walletMobileNumber: string) =>
  transact(attempt, 'appPayTxn', { paymentMethod: 'CRED', application: 'CRED', walletMobileNumber });

export function linkWalletandPay(attempt: Attempt, wallet: string, sdkPresent: string) {
  bringToFront();
  transact(attempt, 'walletTxn', { paymentMethod: wallet, sdkPresent, endUrls: endUrls() });
}

export function linkConsumerWalletandPay(attempt: Attempt, wallet: string) {
  bringToFront();
  transact(attempt, 'consumerFinanceTxn', { paymentMethod: wallet });
}

/** Takes the money from a linked account, without `sdkPresent` where the provider has no window of its own. */
function debit(attempt: Attempt, paymentMethod: string, directWalletToken: string, more: object) {
  transact(attempt, 'walletTxn', {
    paymentMethodType: 'Wallet',
    paymentMethod,
    endUrls: endUrls(),
    directWalletToken,
    ...more,
  });
}

export const directWalletDebit = (
  attempt: Attempt,
  wallet: string,
  walletToken: string,
  sdkPresent: string,
  offerId?: string | null,
) => debit(attempt, wallet, walletToken, { sdkPresent, offers: offersOf(offerId) });

export const directLazypayWalletDebit = (
  attempt: Attempt,
  wallet: string,
  walletToken: string,
  offerId?: string | null,
) => debit(attempt, wallet, walletToken, { offers: offersOf(offerId) });

export const directPayWithRewards = (
  { requestId, orderId }: Pick<Attempt, 'requestId' | 'orderId'>,
  paymentMethod: string,
) => send(requestId, { action: 'rewardTxn', orderId, paymentMethod });
