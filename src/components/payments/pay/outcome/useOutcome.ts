import { AppRoutes } from '@/common/routes';
import type { PaymentOutcome } from '@/components/shared/payment/types';
import { useEndOfPurchase } from '@/components/shared/plans/purchase/useEndOfPurchase';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { GET_PAYMNENT_WAIT_TIME } from '@/graphql/documents/payments/orders';
import { PaymentStatus, PaymentTxnResponse } from '@/helpers/analytics/paymentEvents';
import { navigateToHome, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { goods } from '@/helpers/payments/bankPayments';
import type { owedFor } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import type { ProcessResult } from '@/platform/payments';
import { useAppCommonData } from '@/providers/AppCommonData';
import {
  postOrderConfirmationPageEvent,
  postPaymentPendingViewEvent,
} from '../../instruments/instrumentEvents';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import { ownOrderOf } from './resultPage';
import { useResultPage } from './useResultPage';

type Ended = { isCash?: boolean; result?: ProcessResult };

const NOTHING_OWED =
  'Since you opened this payment the order was cancelled or paid for in another way, or its time is over. Nothing has been taken from you now.';

/** What follows when a payment is paid, has failed, or waits for the bank. */
export function useOutcome(payment: Payment, attempts: Attempts) {
  const { order, information, change, tellFailure } = payment;
  const { paymentId, businessLine } = order;
  const client = useClient();
  const { setLoading, showVelAlert, hideVelAlert } = useUIElements();
  const { setauthToken } = useAppCommonData();
  const openResultPage = useResultPage(payment, attempts);
  const endMembershipPurchase = useEndOfPurchase();

  const tellResponse = (status: string, result?: ProcessResult) =>
    PaymentTxnResponse(
      information,
      result?.payload.action,
      result?.errorCode,
      result?.payload.status,
      status,
    );

  function succeed(status: PaymentOutcome, { isCash = false, result }: Ended = {}) {
    if (!attempts.finish()) return;
    const isPending = status === 'pending';
    const told = isPending ? 'PAYMENT_PENDING' : 'PAYMENT_SUCCESS';
    PaymentStatus(status, businessLine, paymentId);
    postOrderConfirmationPageEvent(businessLine);
    if (isPending) postPaymentPendingViewEvent(businessLine, told);
    tellResponse(told, result);
    setLoading(false);
    setauthToken('');
    openResultPage(status, isCash, result);
  }

  function fail(offer?: { error?: string }) {
    attempts.end(true);
    setLoading(false);
    PaymentStatus('failure', businessLine, paymentId);
    change({ type: 'failed', failure: { isOffer: Boolean(offer), offerError: offer?.error } });
  }

  function openPending() {
    if (attempts.finish())
      navigateToScreenWithEmptyStack(AppRoutes.PaymentPending, { ...order, asked: payment.toPay });
  }

  /** The bank decides later: the back end knows whether waiting is worth it. */
  async function wait() {
    setLoading(true);
    // Whichever way the user leaves from here, the plan must not be charged again with what a cart holds.
    // A cart that is paid for with its plan keeps it: the order may have to be placed once more.
    const isForCart = ['pharma', 'diagnostics'].includes(businessLine);
    if (!isForCart && order.paysFor?.includes(goods.membership)) endMembershipPurchase('pending');
    try {
      const { data } = await client.query({
        query: GET_PAYMNENT_WAIT_TIME,
        variables: { payment_order_id: paymentId },
      });
      const seconds = data.getTimeoutByPaymentOrderId?.wait_time;
      if (seconds !== 'OFF') change({ type: 'waiting', seconds });
      else openPending();
    } catch (error) {
      tellFailure('getTimeoutByPaymentOrderId', error);
      change({ type: 'waiting' });
    } finally {
      setLoading(false);
    }
  }

  /** The next page orders anew, or says why that cannot be. */
  function orderAnew(showsCash: boolean) {
    if (!attempts.finish()) return;
    setLoading(false);
    navigateToScreenWithEmptyStack(AppRoutes.PaymentFailed, { ...order, disableCodOption: !showsCash });
  }

  function tellNothingOwed() {
    if (!attempts.finish()) return;
    setLoading(false);
    const own = ownOrderOf(order);
    showVelAlert({
      title: 'Nothing left to pay',
      description: NOTHING_OWED,
      unDismissable: true,
      onPressOk() {
        hideVelAlert();
        if (own) navigateToScreenWithEmptyStack(own.name, own.params);
        else navigateToHome();
      },
    });
  }

  return {
    succeed,
    fail,
    wait,
    openPending,
    /** The time is up, and the bank has still not decided. */
    stopWaiting: orderAnew,
    /** For an order that is given up, as when its time was given to somebody else. */
    orderAnew: () => orderAnew(false),
    /** Where another phone has left nothing to pay, leads the user on. Tells whether it did. */
    leaveIfOver({ status, total }: Awaited<ReturnType<typeof owedFor>>) {
      const state = paymentStateOf(status);
      if (state === 'paid') succeed('success');
      else if (state === 'refunded') orderAnew(false);
      else if (status === 'PENDING') openPending();
      else if (total === 0) tellNothingOwed();
      else return false;
      return true;
    },
    tellResponse,
    emulateMockPaymentStatus(status: 'SUCCESS' | 'PENDING' | 'FAILED') {
      if (status === 'SUCCESS') return succeed('success');
      if (status === 'PENDING') return void wait();
      fail();
    },
  };
}

export type Outcome = ReturnType<typeof useOutcome>;
