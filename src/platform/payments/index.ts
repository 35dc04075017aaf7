/** The payment kit: requests return at once, answers come as events and name the payment order that they are for. */
export {
  upiAppAnswer,
  type EligibleMethod,
  type HyperEvent,
  type KitResult,
  type KitWallet,
  type ProcessResult,
} from './answers';
export { CardFingetprintInfo, CardInfo, type CardBin } from './cards';
export {
  CheckCredEligibility,
  createAPayWallet,
  fetchAvailableUPIApps,
  fetchPaymentMethods,
  fetchWalletBalance,
  isGooglePayReady,
  isPayTmReady,
  isPhonePeReady,
} from './checks';
export {
  createHyperServiceObject,
  initiateSDK,
  isSDKInitialised,
  onHyperEvent,
  onSDKBackPressed,
  terminateSDK,
} from './session';
export {
  directLazypayWalletDebit,
  directPayWithRewards,
  directWalletDebit,
  InitiateCardTxn,
  InitiateCredTxn,
  InitiateNetBankingTxn,
  InitiateSavedCardTxn,
  InitiateUPIIntentTxn,
  InitiateUPISDKTxn,
  InitiateVPATxn,
  InitiateWalletTxn,
  linkConsumerWalletandPay,
  linkWalletandPay,
  type Attempt,
  type NewCard,
  type SavedCard,
} from './transactions';
export {
  formatRefreshWalletPayload,
  formatRefreshWalletPayloadList,
  type WalletBalance,
  type WalletBalances,
} from './wallets';
