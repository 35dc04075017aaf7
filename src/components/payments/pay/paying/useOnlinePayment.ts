import { failures } from '@/config/strings/failures';
import { general } from '@/config/strings/general';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { handToBank } from '@/helpers/payments/bankPayments';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { applyOcclusionForUxcam, paymentPageNameForUxcam } from '@/helpers/sessionRecording';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Payment } from '../page/usePayment';
import type { Outcome } from '../outcome/useOutcome';
import { usePaymentRefusal } from '../outcome/usePaymentRefusal';
import type { Attempts, Transaction } from './attempts';
import { useTellStart, type Announcement } from './useTellStart';
import { useOrderUpdate } from './useOrderUpdate';

/** Without the payment kit: starts a payment whose end a tester chooses. */
type Simulation = (orderId: string) => Promise<unknown>;
type OnlinePayment = {
  announcement: Announcement;
  transact: Transaction;
  /** Resolves with false if the payer cannot be asked for the money, as with a wrong UPI id. */
  check?: () => Promise<boolean>;
  simulate?: (bypassesKit: boolean) => Simulation | undefined;
};

/** The way of every payment through the payment kit: the order first, then the money. */
export function useOnlinePayment(
  payment: Payment,
  attempts: Attempts,
  outcome: Outcome,
  closeSheet: () => void,
) {
  const { setLoading, showVelAlert } = useUIElements();
  const { setauthToken } = useAppCommonData();
  const announce = useTellStart(payment, attempts);
  const explainRefusal = usePaymentRefusal(payment, attempts, outcome);
  const { beforeOnline } = useOrderUpdate(payment);

  function giveUp() {
    attempts.end();
    setLoading(false);
    showVelAlert({ title: general.genericErrorTitle, description: failures.genericError });
  }

  /** The order's newest token, or nothing when there is no way on. */
  async function prepare() {
    let updated;
    try {
      updated = await beforeOnline();
    } catch (error) {
      payment.tellFailure('createAndUpdateOrder', error);
      if (await explainRefusal(error)) return;
    }
    // An earlier attempt got through after all.
    if (paymentStateOf(updated?.payment_status) === 'paid') return outcome.succeed('success');
    const clientAuthToken = updated?.mobile_token?.client_auth_token;
    if (!updated || !clientAuthToken) return giveUp();
    const orderId = updated.payment_order_id || payment.order.paymentId;
    setauthToken(clientAuthToken);
    attempts.ask(orderId);
    return { clientAuthToken, orderId, bypassesKit: Boolean(updated.bypassJuspay) };
  }

  async function proceed(transact: Transaction, withOffer: boolean, simulate?: OnlinePayment['simulate']) {
    applyOcclusionForUxcam([paymentPageNameForUxcam(payment.order.businessLine)]);
    const prepared = await prepare();
    if (!prepared) return;
    const { bypassesKit, ...attempt } = prepared;
    const { order, toPay } = payment;
    try {
      await handToBank({ ...order, paysFor: order.paysFor ?? [], asked: toPay });
      const simulation = simulate?.(bypassesKit);
      if (simulation) await simulation(attempt.orderId);
      else await transact({ requestId: payment.requestId, ...attempt }, withOffer);
      attempts.handOver(transact);
      if (simulation) setLoading(false);
    } catch (error) {
      void CommonBugFender('PaymentCall', error);
      giveUp();
    }
  }

  return {
    announce,
    giveUp,
    async pay({ announcement, transact, check, simulate }: OnlinePayment) {
      if (!attempts.begin()) return;
      announce(announcement);
      closeSheet();
      setLoading(true);
      if (check && !(await check())) return;
      await proceed(transact, true, simulate);
    },
    /** Once more with the same card, bank, wallet or app, at the full price. */
    async payWithoutOffer() {
      const last = attempts.last();
      if (!last || !attempts.begin()) return;
      setLoading(true);
      await proceed(last, false);
    },
  };
}

export type Online = ReturnType<typeof useOnlinePayment>;
