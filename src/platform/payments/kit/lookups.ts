/*
 * Answers the kit's requests that are no payments, by a table from action to function. Some
 * answers are fixed, while those on accounts and balances come from the bank. `lookUp` wraps what
 * it finds as an `Answer`, which the service then sends out as an event.
 */
import type { KitResult, KitWallet } from '../answers';
import { askBank } from './bank';
import { choose } from './choose';
import type { Answer, Payload } from './types';

const apps = [
  'com.google.android.apps.nbu.paisa.user',
  'com.phonepe.app',
  'net.one97.paytm',
  'in.org.npci.upiapp',
  'in.monthend.upi',
];

type Instruments = Required<Pick<KitResult, 'apps' | 'consumerFinance'>> & { wallets: KitWallet[] };

/**
 * The bank is asked only after the owner agrees; closing the dialog counts as a refusal, and the
 * answer is then `linked: false` without an error.
 */
async function link(walletName: string, clientAuthToken: string): Promise<KitResult> {
  const isAgreed = await choose(
    'Link your wallet',
    'Here the wallet asks its owner whether Velorahub may take payments from it.',
    [{ text: 'Link', value: true }],
    false,
  );
  if (!isAgreed) return { linked: false };
  return askBank<KitWallet>('link', { wallet: walletName, clientAuthToken });
}

const lookups: Record<string, (payload: Payload, clientAuthToken: string) => KitResult | Promise<KitResult>> =
  {
    getPaymentMethods: () => ({
      paymentMethods: ['CARD', 'NB', 'UPI', 'WALLET', 'CONSUMER_FINANCE'].map((paymentMethodType) => ({
        paymentMethodType,
      })),
    }),
    // Gets here only with `getAvailableApps`; without it the same action is a payment and goes to
    // `pay`.
    upiTxn: () => ({ availableApps: apps.map((packageName) => ({ packageName })) }),
    isDeviceReady: () => ({ status: 'true' }),
    eligibility: async ({ amount }, clientAuthToken) => {
      const { apps: eligible, consumerFinance } = await askBank<Instruments>('instruments', {
        clientAuthToken,
        amount,
      });
      return { apps: eligible, consumerFinance };
    },
    refreshWalletBalances: async (_, clientAuthToken) => ({
      list: (await askBank<Instruments>('instruments', { clientAuthToken })).wallets,
    }),
    createWallet: ({ walletName = '' }, clientAuthToken) => link(walletName, clientAuthToken),
  };

/** Answers every request that is no payment; a failed one without a result, so that nobody waits for it. */
export async function lookUp(payload: Payload, clientAuthToken: string): Promise<Answer | undefined> {
  try {
    // An action that is not in the table gives undefined, and the service then sends no answer.
    // The `await` has to stay inside the `try`, or a bank that fails would reject `lookUp`.
    const found = await lookups[payload.action]?.(payload, clientAuthToken);
    return found && { payload: found };
  } catch {
    return { error: true, errorCode: 'JP_005', payload: {} };
  }
}
