/*
 * Keeps the answers about an order and about its collector as two separate parts, both prefilled
 * from the route params. Submitting sends the parts that are still open side by side and reports
 * each result on its own. If both are done the user is thanked; otherwise the part that went
 * through is closed and the other stays open for another try. A part's analytics event is sent
 * after its save has resolved, so a failed save leaves no event.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import {
  DiagnosticFeedbackSubmitted,
  DiagnosticPhleboFeedbackSubmitted,
} from '@/helpers/analytics/labTests/orders';
import { DIAGNOSTIC_RATING_SOURCE } from '@/helpers/analytics/names/sources';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useOrderWork } from '../actions/useOrderWork';
import type { OrderToRate } from './loads';
import {
  isCollectorComplete,
  isOverallComplete,
  reasonTextOf,
  type CollectorFeedback,
  type OverallFeedback,
  type TestRatingParams,
} from './model';
import { saveCollectorFeedback, saveOverallFeedback } from './saving';

/**
 * Turns a rejection into false, after logging it under the given issue name. Without this, one
 * failed save would reject the Promise.all in submit and the result of the other save would be
 * lost.
 */
async function attempt(issue: string, work: () => Promise<unknown>) {
  try {
    await work();
    return true;
  } catch (error) {
    void CommonBugFender(issue, error);
    return false;
  }
}

/** What the user says about an order and its collector, until all of it is saved. */
export function useRatingForm(toRate: OrderToRate, { ratingStar = 0, csatStatus, source }: TestRatingParams) {
  const { order, collector: person } = toRate;
  const orderId = order.id ?? '';
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const [overall, setOverall] = useState<OverallFeedback>({ rating: csatStatus, reason: '' });
  const [collector, setCollector] = useState<CollectorFeedback>({
    stars: ratingStar,
    reasons: [],
    comment: '',
  });
  const [isOverallSaved, setIsOverallSaved] = useState(false);
  const [isCollectorSaved, setIsCollectorSaved] = useState(false);
  const [isThanked, setIsThanked] = useState(false);
  // A part is open while neither the loaded order nor an earlier submit of this form has closed
  // it. A saved part is thus not sent again when the user retries the other one.
  const asksOverall = !toRate.isOverallClosed && !isOverallSaved;
  const asksCollector = !toRate.isCollectorRated && !isCollectorSaved;

  const tellFailure = () =>
    showVelAlert({
      title: common.somethingWentWrong,
      description: 'Unable to send the feedback. Please try again.',
    });
  const run = useOrderWork(tellFailure);

  async function sendOverall() {
    // The check narrows the optional rating to a value, which is then passed on explicitly over
    // the one in overall.
    const { rating } = overall;
    if (!rating) return;
    // The patient on the order goes before the one currently selected, since the two may differ.
    const about = { orderId, patientId: order.patientId || patient?.id || '' };
    await saveOverallFeedback(client, about, { ...overall, rating });
    DiagnosticFeedbackSubmitted({
      patient,
      isMember,
      rating,
      toImprove: reasonTextOf(overall),
      displayId: order.displayId,
      source,
    });
  }

  async function sendCollector() {
    await saveCollectorFeedback(client, orderId, collector);
    DiagnosticPhleboFeedbackSubmitted({
      patient,
      rating: collector.stars,
      feedback: collector.reasons.join(','),
      collectorName: person.name,
      collectorId: orderId,
      orderId: order.displayId,
      comment: collector.comment,
      source: source ?? DIAGNOSTIC_RATING_SOURCE.DEEPLINK,
    });
  }

  // A collector who was rated before this form opened leads to an alert and back to the previous
  // page. In the other case isThanked is set and the user stays here.
  function thank() {
    if (!toRate.isCollectorRated) return setIsThanked(true);
    return showVelAlert({
      title: common.hiWithSmiley,
      description: 'Thanks for sharing your feedback.',
      onPressOk() {
        hideVelAlert();
        navigation.goBack();
      },
      onPressOutside: navigation.goBack,
    });
  }

  // canSubmit needs an order id and looks at the completeness of open parts alone: once the
  // overall part is saved, the collector's answers decide.
  return {
    overall,
    setOverall,
    collector,
    setCollector,
    asksOverall,
    asksCollector,
    isThanked,
    leave: navigation.goBack,
    canSubmit:
      Boolean(orderId) &&
      (!asksOverall || isOverallComplete(overall)) &&
      (!asksCollector || isCollectorComplete(collector)),
    submit: () =>
      void run('onSubmitFeedback_TestRatingScreen', async () => {
        // A part that is not asked for counts as done without a call: with asksCollector false and
        // a failed overall save the pair is [false, true].
        const [isOverallDone, isCollectorDone] = await Promise.all([
          !asksOverall || attempt('forSubmittingCsatFeedback_TestRatingScreen', sendOverall),
          !asksCollector || attempt('forSubmittingPhleboFeedback_TestRatingScreen', sendCollector),
        ]);
        if (isOverallDone && isCollectorDone) return thank();
        // Only what is missing is asked for again.
        setIsOverallSaved(isOverallDone);
        setIsCollectorSaved(isCollectorDone);
        tellFailure();
      }),
  };
}
