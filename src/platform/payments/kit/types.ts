/*
 * Describes what goes into the kit's look-ups and payments and what comes out, before the service
 * turns it into an event.
 */
import type { KitResult } from '../answers';

/** The members of a request that decide what happens. */
export type Payload = {
  action: string;
  orderId?: string;
  clientAuthToken?: string;
  paymentMethod?: string;
  /**
   * `null` is not the same as missing: a request with `sdkPresent` and no `offers` member at all
   * links an account.
   */
  offers?: string[] | null;
  cardNumber?: string;
  cardExpMonth?: string;
  cardExpYear?: string;
  cardNickName?: string;
  saveToLocker?: boolean;
  cardToken?: string;
  directWalletToken?: string;
  custVpa?: string;
  payWithApp?: string;
  getAvailableApps?: boolean;
  walletName?: string;
  sdkPresent?: string;
  amount?: string;
};

export type Answer = { error?: boolean; errorCode?: string; errorMessage?: string; payload: KitResult };
