import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PaymentParams } from '@/components/shared/payment/types';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import type { PayByCashRules, SheetKind, WalletLinkingHandle } from '../../sections';
import { useFailureCard } from '../outcome/useFailureCard';
import { useKitAnswers } from '../outcome/useKitAnswers';
import { useLeaving } from '../outcome/useLeaving';
import { useOutcome } from '../outcome/useOutcome';
import { useOwed } from '../outcome/useOwed';
import { useRetry } from '../outcome/useRetry';
import { useTimeOut } from '../outcome/useTimeOut';
import { createAttempts } from '../paying/attempts';
import { useUpiAndNetBanking } from '../paying/useUpiAndNetBanking';
import { useCardPayments } from '../paying/useCardPayments';
import { useCashAndCredits } from '../paying/useCashAndCredits';
import { useOnlinePayment } from '../paying/useOnlinePayment';
import { useSimulatedPayments } from '../paying/useSimulatedPayments';
import { useWalletPayments } from '../paying/useWalletPayments';
import { instrumentsOf, takesCashAfterFailure, usableUpiApps } from './model';
import { useCardOffers } from './useCardOffers';
import { usePaymentKit } from './usePaymentKit';
import { useLabTestSettings } from './useLabTestSettings';
import { usePageEvents } from './usePageEvents';
import { usePayment } from './usePayment';

type Route = RouteProp<{ PaymentMethods: PaymentParams }, 'PaymentMethods'>;

/**
 * What is paid for, and with what, stands in `payment`, and changes only by its `change`. From a tap to the result page
 * a payment is handed on like this:
 * 1. `attempts.begin` lets one payment run at a time.
 * 2. `cards`, `wallets` and `banks` say what to ask of the payment kit. `online` first brings the order up to date, then
 *    asks; `cover` does without the kit.
 * 3. The kit's verdict arrives by `useKitAnswers`, and a refusal of the back end by `usePaymentRefusal`.
 * 4. `outcome` ends it: `succeed` opens the result page, `wait` asks how long the bank takes, and `fail` lets
 *    `useFailureCard` offer the ways on, of which `retry` orders anew.
 * Meanwhile `useOwed` and `useTimeOut` watch whether there is still something to pay, and time for it.
 */
export function usePaymentMethods() {
  const { params } = useRoute<Route>();
  const { loading } = useUIElements();
  const payment = usePayment(params);
  const kit = usePaymentKit(payment);
  const labTest = useLabTestSettings(payment);
  const [attempts] = useState(createAttempts);
  const [sheet, setSheet] = useState<SheetKind>();
  const closeSheet = () => setSheet(undefined);
  const [isVoucherOpen, openVoucher] = useState(false);
  const linking = useRef<WalletLinkingHandle>(null);

  const outcome = useOutcome(payment, attempts);
  const online = useOnlinePayment(payment, attempts, outcome, closeSheet);
  const simulated = useSimulatedPayments(outcome);
  const cards = useCardPayments(payment, online, simulated);
  const wallets = useWalletPayments(payment, kit, online, linking);
  const banks = useUpiAndNetBanking(payment, kit, online, attempts, outcome, simulated);
  const cover = useCashAndCredits(payment, attempts, outcome, closeSheet);
  const retry = useRetry(payment, attempts, outcome);
  const leave = useLeaving(payment, attempts);

  const { order, usesCredits, voucher, methods, toPay } = payment;
  function load() {
    const isFirst = !methods.answer;
    methods.load(order.paymentId, toPay, () => !isFirst && kit.setWalletLinking(''));
  }
  const follow = useEffectEvent(load);
  useEffect(() => follow(), [order.paymentId, toPay]);
  useAgainOnNews(!methods.answer && !methods.isFetching, load);
  const instruments = instrumentsOf(methods.answer);
  const cash: PayByCashRules = {
    businessLine: order.businessLine,
    HCselected: usesCredits,
    showDiagCOD: labTest.takesCash,
    diagMsg: labTest.message,
    pharmaDisableCod: Boolean(order.disableCOD),
    pharmaDisincentivizeCodMessage: order.paymentCodMessage,
    isPartialVoucherPayment: Boolean(voucher),
    disabled: loading,
  };
  const showsCash = takesCashAfterFailure(instruments.modes, cash, payment);

  useOwed(payment, attempts, outcome);
  useKitAnswers(payment, kit, attempts, outcome, closeSheet);
  useTimeOut(payment, attempts, labTest.timeOut);
  useFailureCard(payment, {
    retry: () => void retry(),
    payByCash: cover.payByCash,
    payWithoutOffer: () => void online.payWithoutOffer(),
    showsCash,
  });
  usePageEvents(payment, kit);

  return {
    payment,
    kit,
    instruments,
    upiApps: usableUpiApps(instruments.modes, kit.upiApps ?? []),
    cardOffers: useCardOffers(payment),
    cash,
    showsCash,
    takesCash: !labTest.isModification,
    outcome,
    pay: { ...cards, ...wallets, ...banks, ...cover },
    linking,
    leave,
    sheet,
    openSheet: setSheet,
    closeSheet,
    isVoucherOpen,
    openVoucher,
  };
}

export type PaymentScreen = ReturnType<typeof usePaymentMethods>;
