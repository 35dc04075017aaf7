/*
 * Pays with wallets and rewards, and links wallets that are not linked yet. Payments go through
 * pay, whose transact picks the platform call by wallet, by the application found on the device or
 * by the upstream mode. Linking first notes the wallet in kit, so that the code is known there
 * before the platform or the linking handle is called. The two ways that need the client token
 * themselves give up at once when kit has none.
 */
import type { RefObject } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { getSDKPresent } from '@/helpers/deviceFacts';
import {
  createAPayWallet,
  directLazypayWalletDebit,
  directPayWithRewards,
  directWalletDebit,
  InitiateUPISDKTxn,
  InitiateWalletTxn,
  linkConsumerWalletandPay,
  linkWalletandPay,
} from '@/platform/payments';
import type {
  LinkAndPay,
  PayByRewards,
  PayByWallet,
  PayFromLinked,
  SelfLink,
  WalletLinkingHandle,
} from '../../sections';
import type { Kit } from '../page/usePaymentKit';
import type { Payment } from '../page/usePayment';
import type { Online } from './useOnlinePayment';

export function useWalletPayments(
  payment: Payment,
  kit: Kit,
  { announce, pay, giveUp }: Online,
  linking: RefObject<WalletLinkingHandle | null>,
) {
  const { order, requestId } = payment;

  /** The application that takes over the whole payment, where it is on this device. */
  function appOf(wallet: string) {
    const isPhonePe = kit.isPhonePeReady && AppConfig.Configuration.ALLOW_PHONEPE_QCLITE;
    if (wallet === 'PHONEPE' && isPhonePe) return 'ANDROID_PHONEPE';
    // A PHONEPE wallet whose application is not ready falls through to here and gets undefined,
    // like wallets that have no application to take over.
    return wallet === 'PAYTM' && kit.isPayTmReady ? 'ANDROID_PAYTM' : undefined;
  }

  const payByWallet: PayByWallet = (code, offer, isPreferred, balance) => {
    // Settled before pay starts, so the route does not change if kit changes while the payment is
    // on its way.
    const app = appOf(code);
    void pay({
      announcement: {
        initiated: { instrument: `Wallet-${code}`, type: 'WALLET', mode: 'PhonePe Wallet' },
        type: 'WALLET',
        method: code,
        balance,
        isPreferred,
      },
      transact: (attempt, withOffer) => {
        // The offer is named only when pay asks for it, so the same transact can also run without
        // the offer.
        const offerId = withOffer ? offer?.offer_id : undefined;
        if (app) InitiateUPISDKTxn(attempt, code, app, offerId);
        else InitiateWalletTxn(attempt, code, offerId);
      },
    });
  };

  const payFromLinked: PayFromLinked = (code, token, offer, isPreferred, balance) =>
    void pay({
      announcement: { type: 'WALLET', method: code, balance, isPreferred },
      transact: (attempt, withOffer) => {
        const offerId = withOffer ? offer?.offer_id : undefined;
        // LAZYPAY has a debit call of its own without the SDK argument; for other wallets an
        // unknown SDK becomes an empty string.
        if (code === 'LAZYPAY') directLazypayWalletDebit(attempt, code, token, offerId);
        else directWalletDebit(attempt, code, token, getSDKPresent(code) ?? '', offerId);
      },
    });

  /** Only links: the user pays with the wallet afterwards. */
  const linkWallet: PayByWallet = (code, _offer, isPreferred, balance) => {
    if (!kit.clientToken) return giveUp();
    kit.setWalletLinking(code);
    // Nothing is paid here, so the announcement is made directly and not through pay.
    announce({ type: 'WALLET', method: code, transaction: 'LinkWallet', balance, isPreferred });
    createAPayWallet(requestId, kit.clientToken, order.businessLine);
  };

  const linkAndPay: LinkAndPay = (code, upstreamMode, _offer, isPreferred, balance) => {
    // A constant of its own keeps the type narrowed to a present token inside the transact
    // callback below.
    const { clientToken } = kit;
    if (!clientToken) return giveUp();
    kit.setWalletLinking(code);
    void pay({
      announcement: { type: 'WALLET', method: code, transaction: 'LinkWallet', balance, isPreferred },
      // Takes just the order id from the attempt; the request id and the token come from this
      // hook.
      transact: ({ orderId }) => {
        const attempt = { requestId, clientAuthToken: clientToken, orderId };
        if (upstreamMode === 'CONSUMER_FINANCE') linkConsumerWalletandPay(attempt, code);
        else linkWalletandPay(attempt, code, getSDKPresent(code) ?? '');
      },
    });
  };

  const selfLink: SelfLink = (code, mobileNumber) => {
    // Noted before the code is sent; without a mounted handle the next call does nothing.
    kit.setWalletLinking(code);
    linking.current?.sendOTP(code, mobileNumber);
  };

  const payByRewards: PayByRewards = (code, isPreferred, balance) =>
    void pay({
      announcement: { type: 'REWARDS', method: code, balance, isPreferred },
      transact: (attempt) => directPayWithRewards(attempt, code),
    });

  return { payByWallet, payFromLinked, linkWallet, linkAndPay, selfLink, payByRewards };
}
