/*
 * Sends the two requests that end a change, cancelling and moving, and tells the user how each
 * went. Both run through `useOrderWork`, with a runner each because their failures are worded
 * differently. On success the alert comes first, and then the list is read again after a short
 * wait, since it learns of the change late. Moving first checks that the order has not been
 * cancelled in the meantime.
 */
import { delay } from 'es-toolkit/promise/delay';
import { tellNews } from '@/common/news';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { dayOf } from '@/helpers/days';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { DiagnosticRescheduleOrder } from '@/helpers/analytics/labTests/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { formatTestSlot } from '@/helpers/slots';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { TestSlot } from '../../slots/picker/model';
import { useOrderWork } from '../actions/useOrderWork';
import { cancelOrder, moveVisit, whyNotCancelled, whyNotMoved, type Cancellation } from './changes';
import { isCancelled } from './loads';

const ISSUE = 'YourOrdersTests_callApiAndRefetchOrderDetails';
const CANCELLED = 'This order was cancelled meanwhile, so its visit cannot be moved.';
/** When the list of orders has learned of a change. */
const LISTED_AFTER_MS = { cancelled: 1000, moved: 1700 };

/** Reads the list again once something has ended. */
export type Reload = (after: Promise<void>) => Promise<void>;

/** Cancels an order or moves its visit, and says what came of it. */
export function useChangeRequests(reload: Reload) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  const tell = (title: string, description: string) =>
    showVelAlert({ title, description, unDismissable: true });
  // An empty `why` means that there is nothing fit for users to say, so the general error alert is
  // shown instead.
  const tellFailure = (why: string) => (why ? tell(common.uhOh, why) : handleGraphQlError());
  const runCancel = useOrderWork((failure) => tellFailure(whyNotCancelled(failure)));
  const runMove = useOrderWork((failure) => tellFailure(whyNotMoved(failure)));

  return {
    // Callers get nothing to wait for: the outcome reaches the user through the alert and the list
    // through `reload`.
    cancel: (order: ShownOrder, cancellation: Cancellation) =>
      void runCancel(ISSUE, async () => {
        // `cancelOrder` gives the text of the alert. If it throws, neither the alert nor the
        // reload below happens, and the failure goes to `tellFailure`.
        tell(common.hiWithSmiley, await cancelOrder(client, order, cancellation));
        await reload(delay(LISTED_AFTER_MS.cancelled));
      }),
    // The steps depend on their order: check, move, record, tell, reload. A failed move therefore
    // leaves no record of a rescheduling.
    move: (order: ShownOrder, date: Date, { slotInfo: slot }: TestSlot, reason: string) =>
      void runMove(ISSUE, async () => {
        // The visit may still be for others, who would be moved.
        if (await isCancelled(client, Number(order.displayId))) {
          // The page shows the order as it was.
          tellNews();
          // Ends the work before `moveVisit`. An order whose status could not be read does not end
          // up here, as `isCancelled` gives false for it.
          return tell(common.uhOh, CANCELLED);
        }
        // One value for the request, the analytics and the text, so that all three name the same
        // day.
        const day = dayOf(date);
        await moveVisit(client, order, { day, slot, reason });
        DiagnosticRescheduleOrder({
          patient,
          isMember,
          reason,
          slotTime: slot.startTime,
          slotDate: day,
          orderId: String(order.displayId),
          orderPatient: order.patientObj,
        });
        const when = `${day}, ${formatTestSlot(slot.startTime)}`;
        tell(common.hiWithSmiley, diagnosticsOrders.orderRescheduleSuccessText.replace('{{dateTime}}', when));
        // The delay starts only now, after the move has succeeded, and being awaited it keeps the
        // work going until the list has been read.
        await reload(delay(LISTED_AFTER_MS.moved));
      }),
  };
}
