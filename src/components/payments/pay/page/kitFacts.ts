/*
 * Gathers what the payment kit tells into one value: factsAfter takes the facts so far and one
 * result, and returns the next facts without changing the old ones. A result that brings nothing
 * new gives back the same object. It starts from noFacts, where undefined for upiApps and
 * eligibleApps means not told yet, unlike an empty list.
 */
import {
  formatRefreshWalletPayload,
  formatRefreshWalletPayloadList,
  upiAppAnswer,
  type EligibleMethod,
  type ProcessResult,
  type WalletBalances,
} from '@/platform/payments';
import type { InstalledApp } from '../../sections';

/** What the payment kit told about the device and the customer. */
export const noFacts = {
  upiApps: undefined as InstalledApp[] | undefined,
  isPhonePeReady: false,
  isPayTmReady: false,
  eligibleApps: undefined as string[] | undefined,
  payLater: [] as EligibleMethod[],
  cred: undefined as EligibleMethod | undefined,
  /** Linked wallets as last refreshed, and with those linked since. */
  refreshedWallets: {} as WalletBalances,
  createdWallets: {} as WalletBalances,
  walletLinking: undefined as string | undefined,
  isCardValid: true,
  isUpiIdValid: true,
};
export type KitFacts = typeof noFacts;

const transactions = ['nbTxn', 'walletTxn', 'cardTxn', 'appPayTxn', 'rewardTxn', 'consumerFinanceTxn'];

export function factsAfter(facts: KitFacts, result: ProcessResult): KitFacts {
  const { payload, requestId, error } = result;
  const { action = '', status } = payload;
  // The result of a payment ends the linking whatever its status. upiTxn is not among these
  // actions, as its results may carry the list of apps instead.
  if (transactions.includes(action)) return { ...facts, walletLinking: '' };
  switch (action) {
    case 'upiTxn':
      // Only a result without status, without error and not from a UPI app is taken as the list of
      // apps. If it names none, an empty list is stored, which counts as told.
      return status || error || upiAppAnswer(result)
        ? facts
        : { ...facts, upiApps: payload.availableApps ?? [] };
    case 'isDeviceReady':
      if (!status) return facts;
      if (requestId === 'phonePe') return { ...facts, isPhonePeReady: true };
      return requestId === 'payTm' ? { ...facts, isPayTmReady: true } : facts;
    case 'eligibility': {
      const apps = payload.apps?.[0]?.paymentMethodsEligibility ?? [];
      return {
        ...facts,
        payLater: payload.consumerFinance?.[0]?.paymentMethodsEligibility ?? [],
        eligibleApps: apps.map(({ paymentMethod }) => paymentMethod),
        cred: apps.find((app) => app.paymentMethod === 'CRED' && app.flowType === 'intent'),
      };
    }
    case 'createWallet':
      // A linked wallet is laid over the last refreshed ones and wins where both have the same
      // key. If nothing was linked, the spread adds nothing and only the mark is cleared.
      return {
        ...facts,
        walletLinking: '',
        ...(payload.linked && {
          createdWallets: { ...facts.refreshedWallets, ...formatRefreshWalletPayload(payload) },
        }),
      };
    case 'refreshWalletBalances': {
      const refreshedWallets = formatRefreshWalletPayloadList(payload.list);
      return {
        ...facts,
        walletLinking: '',
        refreshedWallets,
        createdWallets: payload.list ? refreshedWallets : facts.createdWallets,
      };
    }
    default:
      return facts;
  }
}
