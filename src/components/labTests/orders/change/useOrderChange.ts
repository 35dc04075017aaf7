import { useState } from 'react';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { useClient } from '@/graphql/client/context';
import { DiagnosticCancellationRetention } from '@/helpers/analytics/labTests/orders';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { loadLinkedOrders, type LinkedOrder } from './loads';
import type { WayOut } from './model';
import { useChangeRequests } from './useChangeRequests';
import { useReasons } from './useReasons';

const WORTH_KEEPING = 500;

type Step = 'options' | 'retention' | 'cancelReasons' | 'linkedOrders' | 'rescheduleReasons' | 'slots';

/** How far somebody is with moving or cancelling an order. */
type OpenChange = {
  order: ShownOrder;
  step: Step;
  isCancelling: boolean;
  /** Why the visit is moved, once that is known. */
  reason: string;
  /** The reason in the user's own words, if they are asked for. */
  comment: string;
  linkedOrders: LinkedOrder[];
  isWaiting: boolean;
};

type OtherWays = Record<Exclude<WayOut, 'reschedule'>, (order: ShownOrder) => void>;

const choices = { addTests: 'Add Test', choosePatient: 'Edit Patient', reschedule: 'Reschedule' } as const;

/** Moves the visit of an order or cancels it; `otherWays` lead on from a reason to cancel. */
export function useOrderChange(reload: () => void, otherWays: OtherWays) {
  const client = useClient();
  const user = useCurrentPatient();
  const requests = useChangeRequests(reload);
  const loads = useNewestWins();
  const [open, setOpen] = useState<OpenChange>();
  const reasons = useReasons(open?.order);

  const go = (part: Partial<OpenChange>) => setOpen((now) => now && { ...now, isWaiting: false, ...part });
  function close() {
    loads.stop();
    setOpen(undefined);
  }

  /** With a reason only the new time is missing. */
  const moveOn = (reason: string, comment = '') =>
    go({ step: reason ? 'slots' : 'rescheduleReasons', reason, comment });

  function startMove(order: ShownOrder, reason = '') {
    if (!order.attributesObj?.isMultiUhid) return moveOn(reason);
    go({ isWaiting: true });
    loads.run(() => loadLinkedOrders(client, order), {
      onAnswer(linkedOrders) {
        if (linkedOrders.length) go({ step: 'linkedOrders', linkedOrders, reason });
        else moveOn(reason);
      },
      onFailure(error) {
        void CommonBugFender('YourOrdersTest_callMultiUhidApi', error);
        moveOn(reason);
      },
    });
  }

  function tellWayOut(order: ShownOrder, way: WayOut, cancelReason: string) {
    if (way === 'correctPatient') return;
    DiagnosticCancellationRetention({
      preBookingId: order.preBookingId,
      displayId: order.displayId,
      slotDateTime: order.slotDateTimeInUTC,
      cancelReason,
      choice: choices[way],
      patient: { ...order.patientObj, mobileNumber: user?.mobileNumber },
      city: order.patientAddressObj?.city,
    });
  }

  return {
    open,
    reasons,
    start: (order: ShownOrder) =>
      setOpen({
        order,
        step: 'options',
        isCancelling: false,
        reason: '',
        comment: '',
        linkedOrders: [],
        isWaiting: false,
      }),
    close,
    go,
    moveOn,
    startMove,
    startCancel: ({ totalPrice }: ShownOrder) =>
      go({ step: (totalPrice ?? 0) >= WORTH_KEEPING ? 'retention' : 'cancelReasons' }),
    takeWayOut(order: ShownOrder, way: WayOut, cancelReason: string) {
      if (way === 'reschedule') startMove(order, cancelReason);
      else {
        close();
        otherWays[way](order);
      }
      tellWayOut(order, way, cancelReason);
    },
    cancel(...request: Parameters<typeof requests.cancel>) {
      close();
      requests.cancel(...request);
    },
    move(...request: Parameters<typeof requests.move>) {
      close();
      requests.move(...request);
    },
  };
}

export type OrderChange = ReturnType<typeof useOrderChange>;
