/*
 * Starts the payment kit when the page mounts, asks it a second later which methods and apps are
 * usable, and asks about the customer's own accounts once a client token arrives. The return
 * values of these questions are not read: answers come in through `hear`, which folds each into
 * `facts` with `factsAfter`. The effect events let the effects read current values without running
 * again whenever the order or the amount changes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { postFirebaseEvent } from '@/helpers/analytics/senders';
import { CommonBugFender } from '@/platform/logging';
import {
  CheckCredEligibility,
  createHyperServiceObject,
  fetchAvailableUPIApps,
  fetchPaymentMethods,
  fetchWalletBalance,
  initiateSDK,
  isGooglePayReady,
  isPayTmReady,
  isPhonePeReady,
  isSDKInitialised,
  terminateSDK,
} from '@/platform/payments';
import { useGetClientAuthToken } from '../useGetClientAuthToken';
import { factsAfter, noFacts, type KitFacts } from './kitFacts';
import type { Payment } from './usePayment';

/**
 * Milliseconds from mounting to the first questions, which gives the kit time to start.
 */
const PAUSE = 1000;

/** Asks the payment kit what this device and this customer can pay with, and keeps its answers. */
export function usePaymentKit({ order, patient, requestId, toPay }: Payment) {
  const { customerId, businessLine, paymentId } = order;
  const [facts, setFacts] = useState(noFacts);
  const clientToken = useGetClientAuthToken(customerId, businessLine);

  const tell = useEffectEvent((name: Parameters<typeof postFirebaseEvent>[0]) =>
    postFirebaseEvent(name, { customerId, paymentId }),
  );

  // The order matters: the old instance is ended before a new one is created and initiated. If one
  // step throws, the later ones are skipped and the error is reported, so the page itself goes on.
  const start = useEffectEvent(() => {
    const { pharmaMerchantId, merchantId } = AppConfig.Configuration;
    const isPharmacy = order.isPharmaOrder || businessLine === 'pharma';
    try {
      tell('TERMINATE_HYPERSDK');
      terminateSDK();
      tell('CREATE_HYPER_SDK_BRIDGE');
      createHyperServiceObject();
      tell('INITIATE_HYPER_SDK');
      initiateSDK(customerId ?? '', requestId, isPharmacy ? pharmaMerchantId : merchantId);
    } catch (error) {
      void CommonBugFender('ErrorWhileInitiatingHyperSDK', error);
    }
  });

  // The page that sells something starts the kit; after a link or a reload in the browser it is started here.
  const startIfNeeded = useEffectEvent(async () => {
    // A deeplink starts the kit afresh without checking whether it is running; otherwise a running
    // kit is left alone.
    if (order.movedFrom === 'deeplink' || !(await isSDKInitialised())) start();
  });

  const ask = useEffectEvent(async () => {
    // If the kit is not up by now, none of the questions below is sent.
    if (!(await isSDKInitialised())) return;
    tell('CHECK_PAYMENT_MODE');
    fetchPaymentMethods(requestId);
    tell('FETCH_AVAILABLE_UPI_APP');
    fetchAvailableUPIApps(requestId);
    tell('IS_PHONEPE_READY');
    isPhonePeReady();
    tell('IS_GOOGLE_PAY_READY');
    isGooglePayReady();
    tell('IS_PAYTM_READY');
    isPayTmReady();
  });

  useEffect(() => {
    void startIfNeeded();
    const timer = setTimeout(() => void ask(), PAUSE);
    // Leaving within the pause cancels the questions.
    return () => clearTimeout(timer);
  }, []);

  const askForCustomer = useEffectEvent((clientAuthToken: string) => {
    tell('CHECK_CRED_AVAILABLITY');
    // The first three characters of the mobile number are cut off, and a missing number becomes an
    // empty string. The amount is the one at the time the token arrives; a later change of `toPay`
    // does not ask again.
    CheckCredEligibility({
      requestId,
      mobile: patient?.mobileNumber?.slice(3) ?? '',
      amount: String(toPay),
      clientAuthToken,
      customerId: customerId ?? '',
    });
    fetchWalletBalance(requestId, clientAuthToken);
  });
  useEffect(() => {
    if (clientToken) askForCustomer(clientToken);
  }, [clientToken]);

  // `walletLinking` stands after the spread so that it overrides the raw fact. The fallback
  // applies only to null or undefined, so a value that was set is kept.
  return {
    ...facts,
    clientToken,
    // Until the linked wallets are known, this one cannot be linked. Without a token nobody asks for them.
    walletLinking: facts.walletLinking ?? (clientToken === '' ? '' : 'AMAZONPAY'),
    // This and the setters below build on the last state, so answers arriving close together do
    // not overwrite one another.
    setWalletLinking: (walletLinking: string) => setFacts((last): KitFacts => ({ ...last, walletLinking })),
    setCardValid: (isCardValid: boolean) => setFacts((last): KitFacts => ({ ...last, isCardValid })),
    setUpiIdValid: (isUpiIdValid: boolean) => setFacts((last): KitFacts => ({ ...last, isUpiIdValid })),
    hear: (answer: Parameters<typeof factsAfter>[1]) => setFacts((last) => factsAfter(last, answer)),
    refreshWallets: () => clientToken && fetchWalletBalance(requestId, clientToken),
  };
}

export type Kit = ReturnType<typeof usePaymentKit>;
