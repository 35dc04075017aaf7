/*
 * Turns orders as the back end sends them into what their cards show: flags for the possible
 * actions, a line on cancellation or rejected samples, sums paid for rejected tests, and whether
 * to ask for a rating. The functions are independent of each other and keep no state; they share
 * `present`, which makes nullable lists with gaps easy to walk. The status tables in the
 * configuration decide which statuses allow rescheduling, editing and rating, so those rules
 * change there and not here.
 */
import type { Maybe } from '@/common/maybe';
import { diagnostics } from '@/config/strings/labTests';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import {
  DIAGNOSTIC_EDIT_PROFILE_ARRAY,
  DIAGNOSTIC_SHOW_RESCHEDULE_CANCEL_ARRAY,
  DIAGNOSTIC_STATUS_RATING_POPUP,
} from '@/config/tables/labTestStatuses';
import type { RejectedItem } from './lines';

type List<One> = Maybe<readonly Maybe<One>[]>;
/**
 * Drops `null` and `undefined` only; a missing list becomes an empty one, so callers can chain
 * without further checks.
 */
const present = <One>(list: List<One>) => (list ?? []).filter((one) => one != null);

/**
 * `Patient` is generic because the patient is handed through to the card untouched.
 */
type Order<Patient> = {
  id?: Maybe<string>;
  orderStatus?: Maybe<string>;
  diagnosticOrdersStatus?: List<{ orderStatus?: Maybe<string>; itemName?: Maybe<string> }>;
  diagnosticOrderLineItems?: List<{ itemObj?: Maybe<{ testPreparationData?: Maybe<string> }> }>;
  resampledOrderId?: Maybe<string>;
  patientObj?: Maybe<Patient>;
};

/** What the card of an order shows and offers. */
export function diagnosticOrderStatusCardHelper<Patient, Config extends { id?: Maybe<string> }>(
  order: Order<Patient>,
  resampleConfigs: Maybe<readonly Config[]>,
) {
  const currentStatus = order.orderStatus ?? '';
  const showReschedule = DIAGNOSTIC_SHOW_RESCHEDULE_CANCEL_ARRAY.includes(currentStatus);
  // Reports and rejections are looked up in the whole history, not in the current status, so a
  // report stays on offer after the order has moved on.
  const history = present(order.diagnosticOrdersStatus);
  const rejected = history.filter(({ orderStatus }) => orderStatus === 'SAMPLE_REJECTED_IN_LAB');
  // `showExtraInfo` and `sampleRejectedString` are lists, of history entries and of test names. An
  // empty list is truthy, so test their length. Entries without a name are left out of the second
  // list, which can therefore be shorter than the first.
  return {
    currentStatus,
    showReschedule,
    showPreTesting:
      showReschedule &&
      present(order.diagnosticOrderLineItems).some(
        ({ itemObj }) => itemObj && itemObj.testPreparationData !== '',
      ),
    showReport: history.some(({ orderStatus }) => orderStatus === 'REPORT_GENERATED'),
    showExtraInfo: rejected,
    sampleRejectedString: rejected.flatMap(({ itemName }) => itemName || []),
    showEditProfileOption: DIAGNOSTIC_EDIT_PROFILE_ARRAY.includes(currentStatus),
    isResampleOrder: Boolean(order.resampledOrderId),
    __patientDetails: order.patientObj ?? undefined,
    currentOrderResampleConfig: resampleConfigs?.find(({ id }) => id === order.id),
  };
}

type Situation = {
  orderStatus: Maybe<string>;
  isCancelled: boolean;
  /** What the back end says of a cancellation that is not through yet. */
  cancelRequestedText?: Maybe<string>;
  cancellation?: Maybe<{ comments?: Maybe<string>; cancellationReason?: Maybe<string> }>;
  rejectedNames: readonly string[];
};

/**
 * A comment wins over the reason, and an empty comment counts as none.
 */
function reasonOf({ comments, cancellationReason }: NonNullable<Situation['cancellation']>) {
  if (comments) return comments;
  // The laboratory's code is not fit for reading, so it gets the same general text as a missing
  // reason. Any other reason is shown word for word.
  const isByLaboratory =
    !cancellationReason || cancellationReason === 'DIAGNOSTIC_STATUS_UPDATED_FROM_LABDESK';
  return isByLaboratory ? diagnosticsOrders.labDeskCancelledText : cancellationReason;
}

/** The line under a cancelled order, or under one with rejected samples. */
export function getAdditionalViewInfoDetails(order: Situation) {
  const { isCancelled, cancelRequestedText: requested, cancellation, rejectedNames } = order;
  // Has to come first: an order with this status may also have `isCancelled` and details set, and
  // would otherwise read as already cancelled. An empty `cancelRequestedText` hides the line,
  // whereas `null` or `undefined` brings the standard text.
  if (order.orderStatus === 'CANCELLATION_REQUESTED')
    return {
      isPresent: isCancelled && requested !== '',
      textToShow: requested || diagnostics.cancelRequestedText,
    };
  // A cancelled order without details falls through to the rejected samples below.
  if (isCancelled && cancellation)
    return {
      isPresent: true,
      textToShow: `${diagnosticsOrders.orderCancelledReasonText} ${reasonOf(cancellation)}`,
    };
  // No names at all also gives 'are', but then `isPresent` is false and the text is not meant to
  // be shown.
  const verb = rejectedNames.length === 1 ? 'is' : 'are';
  return {
    isPresent: rejectedNames.length > 0,
    textToShow: `Sample for ${rejectedNames.join(', ')} ${verb} rejected`,
  };
}

/**
 * A line can have either list, both or none.
 */
type SampledLine = { rejectedItems?: List<RejectedItem>; refundEligibleItems?: List<RejectedItem> };

/** The tests of an order whose samples were rejected, and what was paid for them. */
export function getDiagnosticOrderSampleRejectedItems(lines: List<SampledLine>) {
  const rejectedLineItem = present(lines).flatMap(({ rejectedItems }) => present(rejectedItems));
  const refundEligibleLineItems = present(lines).flatMap(({ refundEligibleItems }) =>
    present(refundEligibleItems),
  );
  // Sums what was really paid, not the price; an item without an amount counts as 0. Amounts of
  // 100, none and 50 give 150.
  const paidFor = (items: RejectedItem[]) =>
    items.reduce((sum, { effectiveAmountPaid }) => sum + (effectiveAmountPaid ?? 0), 0);
  // Each sum covers its own list only. An item that stands in both lists counts in both sums, so
  // they must not be added together.
  return {
    rejectedLineItem,
    refundAmount: paidFor(rejectedLineItem),
    refundEligibleLineItems,
    refundEligibleLineItemsRefundAmount: paidFor(refundEligibleLineItems),
  };
}

/**
 * A rating is asked for only when the order has a number, a collector with an id is known and no
 * rating exists. A rating of 0 counts as none.
 */
type VisitedOrder = {
  displayId?: Maybe<string | number>;
  diagnosticOrderPhlebotomists?: Maybe<{
    diagnosticPhlebotomists?: Maybe<{ id?: Maybe<string> }>;
    phleboRating?: Maybe<number | string>;
  }>;
};

/** Whether to ask how the sample collector did. */
export const checkOrderForPhleboRating = ({ displayId, diagnosticOrderPhlebotomists: visit }: VisitedOrder) =>
  Boolean(displayId && visit?.diagnosticPhlebotomists?.id && !visit.phleboRating);

/**
 * Used for the orders and for the kept ratings alike, because the two are matched by `displayId`.
 */
type RatedOrder = { displayId?: string | number | null };

/** The orders whose sample collector can be rated and was not yet. */
export async function fetchOrderForRating<Order extends RatedOrder & { orderStatus?: string | null }>(
  ratedOrders: readonly RatedOrder[] | null | undefined,
  orders: readonly Order[] | null | undefined,
): Promise<Order[]> {
  try {
    // A `Set` compares without converting, so a `displayId` kept as the text '7' does not match
    // the number 7. Anything that is not a list throws here, inside the `try`.
    const rated = new Set((ratedOrders || []).map(({ displayId }) => displayId));
    // The order of the list is kept. A completed order qualifies by itself, other statuses through
    // the table.
    return (orders || []).filter(
      ({ orderStatus, displayId }) =>
        (orderStatus === 'ORDER_COMPLETED' || DIAGNOSTIC_STATUS_RATING_POPUP.includes(orderStatus ?? '')) &&
        !rated.has(displayId),
    );
  } catch {
    // What the device kept can be anything; nobody misses a question for a rating.
    return [];
  }
}
