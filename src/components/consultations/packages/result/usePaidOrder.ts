/*
 * Follows the order of a package until its payment is decided. A timer ticks once a second and
 * asks at intervals, and the user can ask by hand as well; both ways end in take for an answer and
 * in tellFailure for an error. Answers may overlap, so the order in state passes through newerOf.
 * Refs hold what the timer and late answers must read at once: whether the payment is decided,
 * whether the page is still mounted and whether a failure notice is open.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { GET_PACKAGE_PURCHASE_INFO } from '@/graphql/documents/payments/orders';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { ordersSeen } from '@/helpers/payments/bankPayments';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { packagePurchased } from './events';
import { newerOf, outcomeOf, type PaidOrder } from './model';

/** How many seconds the page waits for the payment to be decided. */
export const CHECKING = 59;
/**
 * Seconds between two polls. Counting down from 59 the polls fall on 54, 48 and so on, so the
 * first goes out after five seconds.
 */
const PAUSE = 6;

export const SCREEN = 'consult_package_payment_status';

const NOT_CONFIRMED =
  "We could not confirm your payment at this moment. We apologize for the inconvenience caused. Please refresh this page or check your plan in the 'Orvana & Membership' tab in the 'My Account' section.";

type Follow = {
  onPaid: (order: PaidOrder) => void;
  /** Called when the payment was not decided in time. With it the checks go on after the user has left. */
  onUndecided?: () => void;
};

/** The order of a package, asked for again and again until its payment is decided, for a minute at most. */
export function usePaidOrder(paymentId: string, { onPaid, onUndecided }: Follow) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const [order, setOrder] = useState<PaidOrder>();
  const [secondsLeft, setSecondsLeft] = useState(CHECKING);
  const { isBusy, run } = useSaving();
  const isFailureTold = useRef(false);
  // Follows mounting, not focus: a page that lies beneath another screen still counts as here.
  const isHere = useRef(false);
  const isDecided = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const outcome = outcomeOf(order);
  // Ends as soon as an answer decides the payment, even with seconds left on the clock.
  const isChecking = secondsLeft > 0 && outcome === 'pending';

  async function ask() {
    const request = client.query({
      query: GET_PACKAGE_PURCHASE_INFO,
      variables: { order_id: paymentId },
    });
    const { data } = await inTime(request, 'Asking for the order of a package');
    // An empty answer counts as a failure, so take can rely on having an order.
    if (!data.getOrderInternal) throw new Error('There is no such order.');
    return data.getOrderInternal;
  }

  function take(told: PaidOrder) {
    // An answer has come after all: the notice of the failure closes.
    if (isFailureTold.current) closeFailure();
    setOrder((known) => newerOf(known, told));
    // Once true it stays true, so a late pending answer cannot set the timer going again. The
    // timer stops itself on its next tick.
    isDecided.current ||= outcomeOf(told) !== 'pending';
    if (isDecided.current) void ordersSeen(client, [paymentId]);
    // Looks at the answer just told, as the state set above is not readable before the next
    // render.
    if (outcomeOf(told) !== 'success') return;
    packagePurchased(patient, told);
    onPaid(told);
  }

  // The failure handler is the second argument of then, so it covers a failed request but not an
  // error thrown inside take. Running through run sets isBusy, which holds back the polls
  // meanwhile.
  const refresh = () => void run('fetchingTxnStutus', () => ask().then(take, tellFailure));

  function closeFailure() {
    isFailureTold.current = false;
    hideVelAlert();
  }

  function tellFailure(error: unknown) {
    postCTConsultAPIError(patient, SCREEN, 'getOrderInternal', error);
    void CommonBugFender('fetchingTxnStutus', error);
    // After the page is gone the error is still logged, but no notice appears over another screen.
    if (!isHere.current) return;
    isFailureTold.current = true;
    showVelAlert({
      title: common.uhOh,
      description: NOT_CONFIRMED,
      onPressOk() {
        closeFailure();
        refresh();
      },
      onPressOutside: () => {
        isFailureTold.current = false;
      },
    });
  }

  const failPoll = useEffectEvent((error: unknown) => {
    // Another answer may have decided the payment meanwhile.
    if (!isDecided.current) tellFailure(error);
  });
  const poll = useEffectEvent(() => {
    // A manual refresh is under way and will bring the same answer. Polls do not set isBusy
    // themselves, so two of them may overlap when one is slow.
    if (isBusy) return;
    void ask().then(take, failPoll);
  });
  // Speaks up just for a user who has left; one who is still here sees the state on the page.
  const endUndecided = useEffectEvent(() => {
    if (!isHere.current) onUndecided?.();
  });
  // Reduced to a boolean because the callback is a new function on each render of the caller, and
  // as a dependency it would restart the countdown.
  const goesOn = Boolean(onUndecided);
  useEffect(() => {
    let left = CHECKING;
    const timer = setInterval(() => {
      if (isDecided.current) return clearInterval(timer);
      left -= 1;
      setSecondsLeft(left);
      if (left % PAUSE === 0) poll();
      if (left) return undefined;
      clearInterval(timer);
      return endUndecided();
    }, 1000);
    // With goesOn the timer outlives the page. It then ends by itself, on a decided payment or at
    // zero.
    return () => {
      if (!goesOn) clearInterval(timer);
    };
  }, [goesOn]);

  return { order, outcome, isChecking, secondsLeft, isBusy, refresh };
}
