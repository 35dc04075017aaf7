/*
 * Changes orders that are already booked: moves a visit, cancels orders, switches the patient, and
 * checks whether a past order can be repeated. Moving and cancelling update the places in the
 * slots and the events still ahead of an order together, and then text the user. Orders of one
 * booking share a visit and its charge, so cancelling one may hand that charge to another. Unknown
 * ids are thrown as errors, while a change that comes too late is answered with status false.
 */
import { ownAddress } from '../account/addresses.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { HOUR, MINUTE, soonText } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { MOST_MOVES } from '../core/moveLimits.ts';
import { send } from '../core/outbox.ts';
import { purchaseOfOrder } from '../core/purchases.ts';
import { giveBack, toldBack } from '../core/refunds.ts';
import { cityOf } from './cities.ts';
import type { SlotInput } from './inputs.ts';
import { itemWith } from './items.ts';
import { obstacle } from './lines.ts';
import {
  ahead,
  bookedTogether,
  isBeforeVisit,
  isOver,
  ordersOf,
  ownOrder,
  priceOf,
  replaceAhead,
  shareIdsOf,
  visitShare,
  type Order,
} from './orders.ts';
import { refund } from './payment.ts';
import { findSlot, leavePlace, takePlace } from './slots.ts';

/** Later than that before the visit, somebody has to agree to a cancellation. */
const CANCEL_UNTIL = 2 * HOUR;
/**
 * A late cancellation is dated this far ahead, and the text to the user waits as long.
 */
const DECIDES_WITHIN = 10 * MINUTE;

export const cancellationRequested =
  'We have your request to cancel this order. A Velora Agent will confirm it shortly.';

type RescheduleArguments = {
  parentOrderID: string;
  slotInfo: SlotInput;
  selectedDate: string;
  comment?: string | null;
  reason: string;
};

/** Moves the visit, and with it the orders of everybody who was booked for it. */
export function rescheduleDiagnosticsOrderv2(
  _: unknown,
  { parentOrderID, slotInfo, selectedDate, comment, reason }: RescheduleArguments,
  context: Context,
) {
  const together = bookedTogether(signedIn(context), parentOrderID);
  if (!together.length) throw refuse('INVALID_ORDER_ID');
  // Orders of the booking that are past this stage stay as they are; the rest move together. If
  // none is left, the answer is a message and not an error.
  const orders = together.filter(isBeforeVisit);
  const [first] = orders;
  if (!first) return { status: false, message: 'This visit can no longer be moved.' };
  // Read before the loop adds a move, so the answer at the end has to add one. The first movable
  // order speaks for all.
  const rescheduleCount = first.reschedules.length;
  if (rescheduleCount >= MOST_MOVES) throw refuse('RESCHEDULE_COUNT_EXCEEDED');

  const { zipcode } = first.address;
  const time = slotInfo.slotDetails?.slotDisplayTime ?? '';
  const slot = findSlot(
    zipcode,
    selectedDate,
    time,
    orders.length,
    orders.map(({ id }) => id),
  );
  // A move cannot collect money, so a paid slot is open only if the booking already has a distance
  // charge. All its orders are searched, since the charge may sit on one that is not moved.
  const costsMore = slot?.isPaid && !together.some(({ charges }) => charges.distance);
  // A full slot, a dearer slot and the present time all get the same answer, and nothing has been
  // changed by then.
  if (!slot || costsMore || slot.at === first.at)
    return { status: false, message: 'SLOT_ALREADY_BOOKED', rescheduleCount };

  const now = Date.now();
  for (const order of orders) {
    // The old place is named by order.at, so it has to be left, and the old time noted in
    // reschedules, before order.at is overwritten.
    leavePlace(zipcode, order.at, order.id);
    takePlace(zipcode, slot.at, order.id);
    order.reschedules.push({ at: now, from: order.at, reason, comment: comment ?? '' });
    order.at = slot.at;
    // The new event goes in front of those still ahead, which are kept.
    replaceAhead(order, [{ status: 'ORDER_RESCHEDULED', at: now }, ...ahead(order)]);
  }
  send(first.account.mobile, {
    channel: 'sms',
    text: `Velora Diagnostics: your visit is now on ${soonText(slot.at)}.`,
  });
  return { status: true, message: '', rescheduleCount: rescheduleCount + 1 };
}

/** The charge for the visit passes to whoever is still visited, and goes back with the last of them. */
function cancel(order: Order, at: number, reason: string) {
  // Finds somebody else of the same booking who is still to be visited. The caller marks an order
  // as cancelled before coming here. When A, which carries the charge, and B are cancelled
  // together, A hands the charge to B; B then finds nobody and the visit is given back.
  const visited = bookedTogether(order.account, order.parentId).find(
    (other) => other !== order && !other.cancellation && !isOver(other),
  );
  leavePlace(order.address.zipcode, order.at, order.id);
  // Tests that were to be added can no longer be paid for.
  const latest = purchaseOfOrder(order.account, order.id, ['diagnostics']);
  // Only a purchase that has not succeeded is withdrawn; a paid one is left for the refund below.
  if (latest && latest.payment?.status !== 'TXN_SUCCESS') latest.isWithdrawn = true;
  // Whoever does without the second sample can choose again between that and the money.
  const first = ordersOf(order.account).find(({ id }) => id === order.resampledOrderId);
  if (first) first.afterRejection = null;
  const refunds = refund(order, priceOf(order.lines), reason, at);
  if (!visited) refunds.push(giveBack(order.payments[0], visitShare, { reason, at }));
  else if (shareIdsOf(order).includes(visitShare))
    [order.charges, visited.charges] = [visited.charges, order.charges];
  // The event is returned and not written, because the caller may have to put a request in front
  // of it.
  return { event: { status: 'ORDER_CANCELLED', at, givenBack: order.lines }, refunds };
}

type CancelArguments = {
  cancellationDiagnosticsInput?: {
    comment?: string | null;
    orderIds?: (string | null)[] | null;
    patientId?: string | null;
    reason?: string | null;
    allowCancellationRequest?: boolean | null;
  } | null;
};

export function cancelDiagnosticOrdersv2(
  _: unknown,
  { cancellationDiagnosticsInput: input }: CancelArguments,
  context: Context,
) {
  ownPerson(context, input?.patientId);
  // An order named twice is cancelled and refunded once. Every id is looked up before anything
  // changes, so a bad one stops the request with no order touched.
  const orders = [...new Set((input?.orderIds ?? []).map((id) => ownOrder(context, id)))];
  if (!orders.length) throw refuse('INVALID_ORDER_ID');
  const now = Date.now();
  // Exactly two hours before the visit is still in time; a minute less is late. One late order
  // makes the whole request late.
  const isLate = orders.some(({ at }) => at - now < CANCEL_UNTIL);
  // All or nothing: one order past the stage before its visit keeps the others from being
  // cancelled too. A late request also needs the user's consent to wait for an agent.
  if (!orders.every(isBeforeVisit) || (isLate && !input?.allowCancellationRequest))
    return { status: false, message: 'This order can no longer be cancelled.' };
  const wait = isLate ? DECIDES_WITHIN : 0;
  const refunds = orders.flatMap((order) => {
    const reason = input?.reason ?? '';
    // Set at once even for a late request, and before cancel runs, so that the next order in this
    // loop does not take this one for somebody still visited.
    order.cancellation = { reason, comment: input?.comment ?? '' };
    const cancelled = cancel(order, now + wait, reason);
    const requested = { status: 'CANCELLATION_REQUESTED', at: now };
    // A late order shows the request now and the cancellation ten minutes on; otherwise the
    // cancellation is the only new event.
    replaceAhead(order, isLate ? [requested, cancelled.event] : [cancelled.event]);
    return cancelled.refunds;
  });
  const numbers = orders.map(({ number }) => `#${number}`).join(', ');
  const text = `Velora Diagnostics: your order ${numbers} is cancelled.${toldBack(...refunds)}`;
  const tell = () => send(orders[0]!.account.mobile, { channel: 'sms', text });
  // The timer does not keep the process running on its own account. The text was put together
  // above, so it tells the refunds as they were at the request.
  if (isLate) setTimeout(tell, wait).unref();
  else tell();
  return { status: true, message: isLate ? cancellationRequested : '' };
}

export function switchDiagnosticOrderPatientID(
  _: unknown,
  { diagnosticOrdersId, newPatientId }: { diagnosticOrdersId: string; newPatientId: string },
  context: Context,
) {
  const order = ownOrder(context, diagnosticOrdersId);
  const patient = ownPerson(context, newPatientId);
  if (!isBeforeVisit(order)) return { status: false, message: 'This order can no longer be changed.' };
  // The tests were accepted for the former patient, so they are checked again for the new one
  // before the order changes hands. Lines, slot and payment stay as they are.
  const refusal = obstacle(
    order.lines.map(({ item }) => item),
    patient,
  );
  if (refusal) return { status: false, message: refusal.message };
  order.patient = patient;
  return { status: true, message: '' };
}

type ReorderArguments = { patientId: string; patientAddressId: string; diagnosticOrdersId: string };

/** Whether a past order can be booked again as it was. */
export function validateReorderFlow(
  _: unknown,
  { patientId, patientAddressId, diagnosticOrdersId }: ReorderArguments,
  context: Context,
) {
  const order = ownOrder(context, diagnosticOrdersId);
  // The user may have deleted both since.
  const isPatientActive = order.account.people.some(({ id }) => id === patientId);
  // A deleted patient is accepted only if this order was made for them; any other unknown id is an
  // error. The address follows the same rule.
  if (!isPatientActive && order.patient.id !== patientId) throw refuse('INVALID_PATIENT_ID');
  const address = existingAddress(context, patientAddressId);
  if (!address && order.address.id !== patientAddressId) throw refuse('INVALID_PATIENT_ADDRESS_ID');
  // For a deleted address the copy in the order is used, so the question can still be answered.
  const isAddressServiceable = !!cityOf(address ?? order.address);
  const inactive = order.lines.filter(({ item }) => !itemWith(item.id));
  // With three tests, one missing gives PARTIALLY_ACTIVE and three missing give
  // ALL_ITEMS_INACTIVE. An order without lines counts as ALL_ITEMS_ACTIVE.
  const activeItemsStatus = !inactive.length
    ? 'ALL_ITEMS_ACTIVE'
    : inactive.length < order.lines.length
      ? 'PARTIALLY_ACTIVE'
      : 'ALL_ITEMS_INACTIVE';
  return {
    isPatientActive,
    isAddressActive: !!address,
    isAddressServiceable,
    activeItemsStatus,
    inactiveItemIds: inactive.map(({ item }) => item.id),
    patientInactiveDisplayMessage: isPatientActive ? '' : 'The profile of this order was deleted.',
    addressInactiveDisplayMessage: address ? '' : 'The address of this order was deleted.',
    addressUnserviceableDisplayMessage: isAddressServiceable ? '' : 'We do not come to this address yet.',
    itemsInactiveDisplayMessage: inactive.length
      ? `${inactive.length < order.lines.length ? 'Some' : 'All'} tests of this order are no longer available.`
      : '',
  };
}

/**
 * Turns the error of ownAddress into undefined, because here a deleted address is a result to
 * report and not a reason to stop.
 */
function existingAddress(context: Context, id: string) {
  try {
    return ownAddress(context, id);
  } catch {
    return undefined;
  }
}
