/*
 * Turns what the payment kit reports into the next step of the payment. Each result goes to the
 * kit's own handler first, is then judged, and is saved for audit if it carries a verdict with a
 * status. Only after that does it lead to success, waiting or failure, and only if it belongs to
 * the current order or an attempt under way.
 */
import { useEffect, useEffectEvent } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { general } from '@/config/strings/general';
import { storeCode } from '@/graphql/thisDevice';
import { saveJusPaySDKresponse } from '@/graphql/calls/payments';
import { useClient } from '@/graphql/client/context';
import { fireInvalidJusPayStatusEvent } from '@/helpers/analytics/paymentEvents';
import { paymentPageNameForUxcam, removeOcclusionForUxcam } from '@/helpers/sessionRecording';
import { appVersion } from '@/platform/device';
import { onHyperEvent, upiAppAnswer, type HyperEvent, type ProcessResult } from '@/platform/payments';
import { DiagnosticUserPaymentAborted } from '../../instruments/instrumentEvents';
import type { Kit } from '../page/usePaymentKit';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import type { Outcome } from './useOutcome';
import { verdictOf } from './verdict';

/** Listens to the payment kit while the payment screen is open, also for what other screens asked of it. */
export function useKitAnswers(
  { order, patient, isLabTest }: Payment,
  kit: Kit,
  attempts: Attempts,
  outcome: Outcome,
  closeSheet: () => void,
) {
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();
  const { paymentId, businessLine, customerId, orderDetails } = order;

  function keepForAudit(result: ProcessResult) {
    const { action, status, orderId } = result.payload;
    // Without a payment id or a status nothing is saved; an analytics event with 'NA' in the gaps
    // goes out instead.
    if (!paymentId || !status)
      return fireInvalidJusPayStatusEvent(paymentId || 'NA', customerId, storeCode, status || 'NA');
    saveJusPaySDKresponse(client, {
      auditInput: {
        // Money may have moved for an order that was given up.
        paymentOrderId: orderId || paymentId,
        source: storeCode,
        sdkOrWebResponse: {
          action,
          status,
          orderId,
          error: result.error,
          errorCode: result.errorCode,
          activityResponse: upiAppAnswer(result),
        },
        version: appVersion,
      },
    });
  }

  function follow(result: ProcessResult) {
    // No verdict means that the result decides nothing, and the payment stays as it is.
    const verdict = verdictOf(result, businessLine);
    if (!verdict) return;
    removeOcclusionForUxcam([paymentPageNameForUxcam(businessLine)]);
    const { orderId } = result.payload;
    // The verdicts 'failed' and 'invalidCard' are neither saved nor reported as a response; the
    // other failures are both.
    const hasStatus = verdict.outcome !== 'failed' && verdict.outcome !== 'invalidCard';
    // Saved before the check below, so that a late answer is kept even if the page ignores it. If
    // order A was replaced by B, a late result for A is stored under A and then dropped, unless A
    // is still under way.
    if (hasStatus) keepForAudit(result);
    // A late answer for the order that a retry replaced, or an error that belongs to no payment.
    if (orderId !== paymentId && !attempts.isUnderway(orderId)) return;
    if (verdict.outcome === 'paid') return outcome.succeed('success', { result });
    if (verdict.outcome === 'pending') {
      // An awaited payment asks the back end how long to wait; any other pending one goes straight
      // to the result page.
      if (verdict.isAwaited) return void outcome.wait();
      return outcome.succeed('pending', { result });
    }
    if (verdict.outcome === 'invalidCard') {
      // The attempt ends without a call to fail, so no failure card opens and the user can correct
      // the card on the same order.
      attempts.end();
      setLoading(false);
      // The form for the card is closed by now, and cannot show the error itself.
      return showVelAlert({ title: general.genericErrorTitle, description: 'Invalid Card number' });
    }
    // The object itself marks the failure as one of an offer, even when offerError is undefined. A
    // call without it gives the general card.
    if (verdict.outcome === 'offerRefused') return outcome.fail({ error: verdict.offerError });
    // Adds an event for lab tests only; an aborted payment still goes on to fail below.
    if (verdict.outcome === 'aborted' && isLabTest)
      DiagnosticUserPaymentAborted(patient, orderDetails.orderId);
    outcome.fail();
    if (hasStatus) outcome.tellResponse('PAYMENT_FAILED', result);
  }

  // An effect event, so that the single subscription below works with the order and attempts of
  // the latest render.
  const hear = useEffectEvent((event: HyperEvent) => {
    if (event.event === 'hide_loader') return setLoading(false);
    if (event.event !== 'process_result') return;
    // The kit hears every result, also those that follow ignores.
    kit.hear(event.payload);
    if (event.payload.payload.action === 'createWallet') closeSheet();
    follow(event.payload);
  });
  // Subscribes once, on mount; what onHyperEvent returns serves as the cleanup.
  useEffect(() => onHyperEvent(hear), []);
}
