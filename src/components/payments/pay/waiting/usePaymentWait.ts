import { useEffect, useEffectEvent, useState } from 'react';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf, type PaymentState } from '@/helpers/payments/paymentStates';
import type { PaymentAnimationsProps } from '../../sections';
import { isCheckDue, secondsToWait, USUAL_WAIT } from './schedule';

const SECOND = 1000;
/** How long the last answer may take. */
const LAST_ANSWER = 10 * SECOND;

/** Asks for the payment until it is decided or the time is up. Tells whether it takes longer than usual. */
export function usePaymentWait(props: PaymentAnimationsProps) {
  const client = useClient();
  const [total] = useState(() => secondsToWait(props.waitTime));
  const [isLong, setIsLong] = useState(false);

  const ask = useEffectEvent(async () => paymentStateOf(await paymentStatusOf(client, props.paymentId)));
  const tell = useEffectEvent((state: PaymentState | undefined, isLast: boolean) => {
    if (state === 'paid') props.onPaymentSuccess();
    else if (state === 'failed') props.onPaymentFailure();
    else if (!isLast) return false;
    else if (state) props.onTimeOut();
    else props.onNoAnswer();
    return true;
  });

  useEffect(() => {
    const start = Date.now();
    let left = total + 1;
    let isOver = false;

    // Answers may overtake each other: the first that decides counts, and no other.
    async function check(isLast: boolean) {
      const asked = inTime(ask(), 'Asking for the payment', LAST_ANSWER);
      const state = await asked.catch(() => undefined);
      if (!isOver) isOver = tell(state, isLast);
    }
    function tick() {
      const before = left;
      left = Math.max(0, total - Math.floor((Date.now() - start) / SECOND));
      if (isCheckDue(total, before, left)) void check(left === 0);
      if (left === 0 || isOver) clearInterval(timer);
      setIsLong(total > USUAL_WAIT && left < USUAL_WAIT);
    }
    const timer = setInterval(tick, SECOND);
    tick();
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [total]);

  return isLong;
}
