/*
 * Keeps the state of the sheet in which somebody moves or cancels an order, and decides which step
 * comes next. `start` opens it at the options; from there `startMove` leads by way of linked
 * orders and reasons to the slots, and `startCancel` to the reasons, with a step before them for
 * dearer orders. A way out of cancelling joins the path of moving or hands the order to
 * `otherWays`. `cancel` and `move` close the sheet and pass the request to `useChangeRequests`.
 * While `open` is undefined there is no sheet, and `go` does nothing.
 */
import { useState } from 'react';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { useClient } from '@/graphql/client/context';
import { DiagnosticCancellationRetention } from '@/helpers/analytics/labTests/orders';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { loadLinkedOrders, type LinkedOrder } from './loads';
import { reasonToMove, type WayOut } from './model';
import { useChangeRequests, type Reload } from './useChangeRequests';
import { useReasons } from './useReasons';

/**
 * Reached, not exceeded: a total of 500 leads to the retention step, 499 or a missing total
 * straight to the reasons.
 */
const WORTH_KEEPING = 500;

type Step = 'options' | 'retention' | 'cancelReasons' | 'linkedOrders' | 'rescheduleReasons' | 'slots';

/** How far somebody is with moving or cancelling an order. */
type OpenChange = {
  order: ShownOrder;
  step: Step;
  isCancelling: boolean;
  /** Why the visit is moved, once that is settled. */
  reason?: string;
  linkedOrders: LinkedOrder[];
  /**
   * Set while the linked orders are being asked for; any further step through `go` clears it.
   */
  isWaiting: boolean;
};

type OtherWays = Record<Exclude<WayOut, 'reschedule'>, (order: ShownOrder) => void>;

/**
 * There is no entry for `correctPatient`, which `tellRetained` leaves out before it looks here.
 */
const choices = { addTests: 'Add Test', choosePatient: 'Edit Patient', reschedule: 'Reschedule' } as const;

/** Moves the visit of an order or cancels it; `otherWays` lead on from a reason to cancel. */
export function useOrderChange(reload: Reload, otherWays: OtherWays) {
  const client = useClient();
  const user = useCurrentPatient();
  const requests = useChangeRequests(reload);
  const loads = useNewestWins();
  const [open, setOpen] = useState<OpenChange>();
  const reasons = useReasons(open?.order);

  // The order of the spreads matters: each step ends the waiting unless `part` sets it itself.
  // Building on `now` keeps a late answer from reopening a sheet that was closed.
  const go = (part: Partial<OpenChange>) => setOpen((now) => now && { ...now, isWaiting: false, ...part });
  function close() {
    // `go` ignores late answers only while nothing is open. Without the stop, linked orders of
    // this order could land in a sheet opened for the next one.
    loads.stop();
    setOpen(undefined);
  }

  /** With a reason, even an empty one, only the new time is missing. */
  const moveOn = (reason?: string) =>
    go({ step: reason === undefined ? 'rescheduleReasons' : 'slots', reason });

  function startMove(order: ShownOrder, reason?: string) {
    // Only an order marked `isMultiUhid` can share its visit, so the others skip the request and
    // go on at once.
    if (!order.attributesObj?.isMultiUhid) return moveOn(reason);
    go({ isWaiting: true });
    loads.run(() => loadLinkedOrders(client, order), {
      onAnswer(linkedOrders) {
        // The reason is kept through this step, so that `moveOn` can be given it afterwards.
        if (linkedOrders.length) go({ step: 'linkedOrders', linkedOrders, reason });
        else moveOn(reason);
      },
      // Not knowing the linked orders does not stop the move; the failure is logged and the user
      // goes on as if there were none.
      onFailure(error) {
        void CommonBugFender('YourOrdersTest_callMultiUhidApi', error);
        moveOn(reason);
      },
    });
  }

  function takeWayOut(order: ShownOrder, way: WayOut, cancelReason: string) {
    // The sheet stays open here, as moving is another path through it. The other ways leave it, so
    // it is closed before they begin.
    if (way === 'reschedule') return startMove(order, reasonToMove(cancelReason));
    close();
    otherWays[way](order);
  }

  function tellRetained(order: ShownOrder, way: WayOut, cancelReason: string) {
    // Besides skipping the record, this narrows `way` to the keys that `choices` has.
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
    // Replaces the whole state, so nothing of an earlier order remains.
    start: (order: ShownOrder) =>
      setOpen({
        order,
        step: 'options',
        isCancelling: false,
        linkedOrders: [],
        isWaiting: false,
      }),
    close,
    go,
    moveOn,
    startMove,
    startCancel: ({ totalPrice }: ShownOrder) =>
      go({ step: (totalPrice ?? 0) >= WORTH_KEEPING ? 'retention' : 'cancelReasons' }),
    takeWayOut,
    /** The way out that a reason itself suggests. */
    retain(order: ShownOrder, way: WayOut, cancelReason: string) {
      // Only a way suggested by a reason is recorded as retention; `takeWayOut` called directly
      // records nothing.
      takeWayOut(order, way, cancelReason);
      tellRetained(order, way, cancelReason);
    },
    cancel(...request: Parameters<typeof requests.cancel>) {
      // Closed before the request starts, so the alert about its outcome does not meet an open
      // sheet.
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
