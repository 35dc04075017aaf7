/*
 * Books laboratory tests for the patients of a signed-in account and answers with one record per
 * patient. A request takes one of three paths: prescriptions without chosen tests, a second sample
 * for an earlier order, or a priced cart with a slot. The last two meet in ordersFor, which takes
 * the places and keeps the orders before payment is asked for. Bad ids and absent tests or
 * prescriptions are thrown through refuse, while a conflict, coupon, changed price or taken slot
 * comes back as records with status false.
 */
import { isDeepStrictEqual } from 'node:util';
import { ownAddress, type Address } from '../account/addresses.ts';
import { isOnBadDay, type Account, type Person } from '../core/accounts.ts';
import { originOf, ownPerson, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { findCoupon } from '../core/coupons.ts';
import { MINUTE } from '../core/dates.ts';
import { membershipOf } from '../core/membership.ts';
import { send } from '../core/outbox.ts';
import { purchaseOfOrder } from '../core/purchases.ts';
import { fileAddress } from '../records/uploads.ts';
import { chargesFor } from './charges.ts';
import { servedCity } from './cities.ts';
import type { PatientInput, SlotInput } from './inputs.ts';
import { applyCoupon, differs, obstacle, priced, type Refusal } from './lines.ts';
import {
  amountOf,
  canChooseAfterRejection,
  dropUnpaid,
  keepOrders,
  newLine,
  newOrder,
  ordersOf,
  ownOrder,
  priceOf,
  rejectedLines,
  type Line,
  type Order,
} from './orders.ts';
import { askToPay, askToPayOrders, followPayment } from './payment.ts';
import { MOST_PATIENTS } from './serviceability.ts';
import { findSlot, HELD_MINUTES, takePlace } from './slots.ts';

/**
 * One shape serves all three paths. isNonCartFlow leads to the prescriptions and is looked at
 * first, resampledOrderId leads to the second sample, and without either the line items are priced
 * as a cart.
 */
type BookingInput = {
  isNonCartFlow?: boolean | null;
  patientAddressID?: string | null;
  patientObjWithLineItems?: (PatientInput | null)[] | null;
  selectedDate?: string | null;
  slotInfo?: SlotInput | null;
  userSubscriptionId?: string | null;
  couponCode?: string | null;
  resampledOrderId?: string | null;
};

/**
 * One patient's part of a request. The lines start empty and are filled only when pricing
 * succeeds; a refusal on any visit stops the whole booking.
 */
type Visit = { patient: Person; input: PatientInput; lines: Line[]; refusal?: Refusal };

/**
 * Successful orders use this as well: without a refusal the conflicts are an empty list and
 * refreshCart is false.
 */
export const refusalRecord = (ids: number[], refusal?: Refusal) => ({
  itemids: ids,
  conflictedItems: refusal?.conflicts ?? [],
  refreshCart: !!refusal?.refreshCart,
});

const booked = (orders: Order[]) => ({
  patientsObjWithOrderIDs: orders.map((order) => ({
    status: true,
    orderID: order.id,
    displayID: order.number,
    patientID: order.patient.id,
    amount: amountOf(order),
    errorMessageToDisplay: '',
    attributes: refusalRecord(order.lines.map(({ item }) => item.id)),
  })),
});

/** If one patient cannot be booked, nobody is. That patient comes first: the application shows the first text. */
const refused = (visits: Visit[], common?: Refusal) => ({
  patientsObjWithOrderIDs: visits
    .toSorted((a, b) => Number(!!b.refusal) - Number(!!a.refusal))
    .map(({ patient, input, refusal = common }, _, [first]) => ({
      status: false,
      patientID: patient.id,
      errorMessageToDisplay: (refusal ?? first?.refusal)?.message,
      attributes: refusalRecord(
        (input.lineItems ?? []).flatMap((line) => line?.itemId ?? []),
        refusal,
      ),
    })),
});

/** A plan that is bought along makes a member, too. */
export const isMember = (account: Account, { userSubscriptionId }: { userSubscriptionId?: string | null }) =>
  !!membershipOf(account) || !!purchaseOfOrder(account, userSubscriptionId ?? '', ['subscription']);

/** On a bad day one test has to be taken in the morning, which the user hears once the order is sent. */
const MORNING_TEST = 108;
const tooLate: Refusal = {
  message: 'Vitamin D is measured in the morning only. Please choose another time.',
  refreshCart: true,
};
/**
 * The hour is read in the server's own time zone. 11:59 passes and 12:00 is already too late, but
 * only on a bad day and only if the test is among the lines.
 */
const isTooLate = (account: Account, lines: Line[], at: number) =>
  isOnBadDay(account) && new Date(at).getHours() >= 12 && lines.some(({ item }) => item.id === MORNING_TEST);

/**
 * Also the answer when the date or time is absent, because slotFor then finds nothing.
 */
const slotTaken: Refusal = { message: 'This slot has been booked. Please select a slot again.' };

/**
 * Gives undefined when the date or the time is missing, so callers handle an incomplete choice and
 * a full slot in the same way. The number of patients is the room that is asked for.
 */
function slotFor(input: BookingInput, address: Address, patients: number) {
  const { selectedDate, slotInfo } = input;
  const time = slotInfo?.slotDetails?.slotDisplayTime;
  return time && selectedDate ? findSlot(address.zipcode, selectedDate, time, patients) : undefined;
}

/** One order for each patient, all under the number of the first, which carries the charges. */
function ordersFor(account: Account, address: Address, visits: Visit[], at: number, coupon: string) {
  const city = servedCity(address);
  const orders = visits.map(({ patient, lines }) =>
    newOrder({ account, patient, address: { ...address }, city, at, lines, coupon }),
  );
  // The first order is its own parent. Each order takes a place of its own, held for HELD_MINUTES
  // from now, so a booking for three patients takes three places in the slot.
  for (const order of orders) {
    order.parentId = orders[0]!.id;
    order.isOneOfSeveral = orders.length > 1;
    takePlace(address.zipcode, at, order.id, Date.now() + HELD_MINUTES * MINUTE);
  }
  keepOrders(account, orders);
  return orders;
}

/**
 * Patients are compared as objects, but addresses by id, because an order carries its own copy.
 * The last event has to be NEW_LEAD, so an order that has moved on no longer counts as the same
 * request.
 */
const isSameLead = (one: Order, other: Order) =>
  one.patient === other.patient &&
  one.address.id === other.address.id &&
  one.comment === other.comment &&
  one.events.at(-1)?.status === 'NEW_LEAD' &&
  isDeepStrictEqual(one.prescriptions, other.prescriptions);

/**
 * No slot, price or payment is involved here: the orders have no lines and their visit time is
 * simply now. They are all built before any is kept, so one patient without a prescription leaves
 * nothing behind.
 */
function fromPrescriptions(context: Context, input: BookingInput, visits: Visit[]) {
  const account = signedIn(context);
  const address = ownAddress(context, input.patientAddressID);
  const now = Date.now();
  const orders = visits.map(({ patient, input: { prescriptions, prescriptionComments } }) => {
    const given = (prescriptions ?? []).filter((one) => one !== null);
    if (!given.length) throw refuse('PRESCRIPTION_REQUIRED');
    // Refuses a prescription whose file the laboratory cannot open.
    for (const { prescriptionUrl: documentPath } of given)
      fileAddress(account, originOf(context), { documentPath });
    return newOrder({
      account,
      patient,
      address: { ...address },
      city: servedCity(address),
      at: now,
      lines: [],
      prescriptions: given,
      comment: prescriptionComments ?? '',
      events: [{ status: 'NEW_LEAD', at: now }],
    });
  });
  // Nobody is called twice about the same prescriptions.
  const waiting = orders.map((order) => ordersOf(account).find((earlier) => isSameLead(earlier, order)));
  // The earlier orders are the answer only if every patient has one. With two patients and one
  // match, both new orders are kept and the message is sent.
  if (waiting.every((earlier) => earlier !== undefined)) return booked(waiting);
  keepOrders(account, orders);
  send(account.mobile, {
    channel: 'sms',
    text: `Velora Diagnostics: we have your prescription (#${orders[0]?.number}) and will call you to confirm the tests.`,
  });
  return booked(orders);
}

/** The laboratory pays for the second sample. */
function resample(context: Context, input: BookingInput, visits: Visit[]) {
  // The patient, address and account come from the rejected order, not from the request. The
  // visits are used here only to word a refusal.
  const first = ownOrder(context, input.resampledOrderId);
  if (!canChooseAfterRejection(first, 'RESAMPLE')) throw refuse('RESAMPLE_NOT_ALLOWED');
  const { account, patient, address } = first;
  const slot = slotFor(input, address, 1);
  if (!slot) return refused(visits, slotTaken);
  dropUnpaid(account, slot.at);
  // The old price moves into the discount: a line that cost 400 is booked again with price 0 and
  // couponDiscount 400, its mrp unchanged.
  const lines = rejectedLines(first).map(({ item, mrp, price, groupPlan }) =>
    newLine({ item, mrp, groupPlan, price: 0, couponDiscount: price }),
  );
  const orders = ordersFor(account, address, [{ patient, input: {}, lines }], slot.at, '');
  const [order] = orders;
  order!.resampledOrderId = first.id;
  // Nothing is asked for, yet the order still goes through a purchase, so that its progress hangs
  // on a payment result as with other orders.
  const purchase = askToPay(orders, [{ orderId: order!.id, asked: 0 }], (payment) => {
    // The user may have chosen the money, or another visit, since.
    const isTooLate = !canChooseAfterRejection(first, 'RESAMPLE');
    // A payment that arrives after the choice is gone is passed on as failed, so the new order
    // does not go ahead. The flag has to be worked out before afterRejection is set below. It is a
    // local value, unrelated to the morning check of the same name.
    followPayment(orders, isTooLate ? { ...payment, status: 'TXN_FAILURE' } : payment);
    if (payment.status === 'TXN_SUCCESS' && !isTooLate) first.afterRejection = 'RESAMPLE';
  });
  order!.payments = [purchase];
  return booked(orders);
}

export function saveDiagnosticBookHCOrderv2(
  _: unknown,
  { diagnosticOrderInput: input }: { diagnosticOrderInput?: BookingInput | null },
  context: Context,
) {
  const account = signedIn(context);
  const visits: Visit[] = (input?.patientObjWithLineItems ?? []).map((one) => ({
    patient: ownPerson(context, one?.patientID),
    input: one!,
    lines: [],
  }));
  // The same patient given twice makes the set smaller than the list, and the request is refused.
  const people = new Set(visits.map(({ patient }) => patient));
  if (!input || !visits.length || visits.length > MOST_PATIENTS || people.size < visits.length)
    throw refuse('INVALID_PATIENT_ID');
  if (input.isNonCartFlow) return fromPrescriptions(context, input, visits);
  if (input.resampledOrderId) return resample(context, input, visits);

  const address = ownAddress(context, input.patientAddressID);
  const city = servedCity(address);
  const member = isMember(account, input);
  // The loop does not stop at the first refusal, so each patient can be told about their own
  // conflicts.
  for (const visit of visits) {
    const given = visit.input.lineItems ?? [];
    if (!given.length) throw refuse('ITEMS_REQUIRED');
    const result = priced(given, city, member);
    if ('refusal' in result) visit.refusal = result.refusal;
    else visit.lines = result.lines;
    // A refusal from pricing is kept, and obstacle is then not asked at all.
    visit.refusal ??= obstacle(
      visit.lines.map(({ item }) => item),
      visit.patient,
    );
  }
  // Patients without a refusal of their own are answered with the text of the first refused one,
  // but with an empty list of conflicts.
  if (visits.some(({ refusal }) => refusal)) return refused(visits);

  const lines = visits.flatMap((visit) => visit.lines);
  // Summed before applyCoupon gets the lines, and chargesFor later works from this sum.
  const amount = priceOf(lines);
  const wrongCoupon = input.couponCode && applyCoupon(input.couponCode, lines, member);
  if (wrongCoupon) return refused(visits, wrongCoupon);
  // What the user was shown is compared with what was priced here. On a difference nothing is
  // booked.
  const changed = differs(
    visits.flatMap((visit) => visit.input.lineItems ?? []),
    lines,
    input.couponCode ?? '',
  );
  if (changed) return refused(visits, changed);

  // The user's own booking of a minute ago may hold the last places.
  const wanted = slotFor(input, address, 0);
  // Asking for 0 patients finds the time even when it is full. Unpaid orders for it are dropped
  // first, and only then is room for everybody looked for.
  if (wanted) dropUnpaid(account, wanted.at);
  const slot = slotFor(input, address, visits.length);
  if (!slot) return refused(visits, slotTaken);
  // The lines of all patients are checked together, so one morning test holds back the whole
  // booking.
  if (isTooLate(account, lines, slot.at)) return refused(visits, tooLate);

  const orders = ordersFor(account, address, visits, slot.at, input.couponCode ?? '');
  const isVisitFree = findCoupon(input.couponCode ?? '', 'diag')?.hasFreeVisit;
  // Only the first order gets the charges, since one visit serves everybody. With a free visit
  // they stay as newOrder made them.
  if (!isVisitFree) orders[0]!.charges = chargesFor(amount, slot.isPaid);
  // Records on the purchase whether the lines were priced for a member.
  askToPayOrders(orders).needsMembership = member;
  return booked(orders);
}
