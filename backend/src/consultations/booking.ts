/*
 * Books consultations for the signed-in account in three ways: against payment, as a request that
 * holds no time, and as a free follow-up. A paid booking checks the people, mode and costs, takes
 * the doctor's time and registers a purchase; the purchase later reports its payment to
 * followPayment, which confirms the appointment or ends it. A follow-up has no purchase and is
 * confirmed at once. Refusals are thrown before keep is called, so a refused booking is not added
 * to the kept appointments.
 */
import { isOnBadDay, type Account } from '../core/accounts.ts';
import { originOf, ownPerson, signedIn, type Context } from '../core/context.ts';
import { couponOn } from '../core/coupons.ts';
import { DAY, dayText, timeText } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { membershipOf } from '../core/membership.ts';
import { send } from '../core/outbox.ts';
import { newPaymentOrderId, registerPurchase, type Payment } from '../core/purchases.ts';
import { appointmentRecord, findingsOf } from './appointmentRecords.ts';
import {
  appointmentsOf,
  dropUnpaid,
  endings,
  keep,
  newAppointment,
  ownAppointment,
  standingOf,
  toPay,
  type Appointment,
  type Costs,
} from './appointments.ts';
import { doctorOf, priceFor, type Doctor, type Mode } from './doctors.ts';
import { freeSlot, takeSlot } from './slots.ts';

type Maybe<Value> = Value | null | undefined;

type BookingInput = {
  patientId: string;
  doctorId: string;
  appointmentDateTime: string;
  appointmentType: Mode | 'BOTH';
  hospitalId?: Maybe<string>;
  couponCode?: Maybe<string>;
  planPurchaseDetails?: Maybe<{ TYPE?: Maybe<string> }>;
};

/**
 * Reaching this number is enough for a refusal: with two recent cancellations a booking still
 * passes, with three it does not.
 */
const MOST_CANCELLED = 3;

/**
 * Counts only cancellations with the same doctor in the last seven days. An appointment without
 * cancelledAt counts as cancelled at time 0 and so is never recent.
 */
function checkCancellations(account: Account, doctor: Doctor) {
  const recently = appointmentsOf(account).filter(
    (one) => one.doctor === doctor && (one.cancelledAt ?? 0) > Date.now() - 7 * DAY,
  );
  if (recently.length >= MOST_CANCELLED) throw refuse('BOOKING_LIMIT_EXCEEDED');
}

/** The membership is paid together with the appointment. */
const buysMembership = ({ planPurchaseDetails }: BookingInput) => planPurchaseDetails?.TYPE === 'CARE_PLAN';

function costsOf(account: Account, doctor: Doctor, mode: Mode, input: BookingInput): Costs {
  // A membership bought in the same order counts already, so the member's price applies to the
  // booking that pays for it.
  const isMember = !!membershipOf(account) || buysMembership(input);
  const { pays: price, forMembers, bookingFee, cashback } = priceFor(doctor, mode, isMember);
  // An empty code is treated like a missing one, so it is neither looked up nor refused.
  const couponCode = input.couponCode || null;
  const coupon = couponCode ? couponOn(couponCode, 'Consult', price, isMember) : null;
  // couponOn reports a coupon that doesn't apply by an object with a reason; the whole booking is
  // then refused instead of going on at full price.
  if (coupon && 'reason' in coupon) throw refuse('INVALID_COUPON');
  const discount = coupon?.discount ?? 0;
  // The fee falls away when the coupon covers the whole price: at a price of 500, a discount of
  // 499 still leaves the fee due, a discount of 500 does not.
  const paysFee = mode === 'ONLINE' && !forMembers && discount < price;
  return {
    price,
    bookingFee: paysFee ? bookingFee : 0,
    couponCode,
    discount,
    cashback,
    couponCashback: coupon?.cashback ?? 0,
  };
}

const timeOf = ({ at }: Appointment) => `${dayText(at)}, ${timeText(at)}`;

/** A push message that asks nothing: the open pages of all of a family's phones read anew what they show. */
export const NEWS = 'consult_news';

/**
 * Sends the same text by SMS and by push. The push also carries the NEWS type and the
 * appointment's id for the open pages.
 */
export function tell({ account, id, doctor }: Appointment, text: string) {
  send(account.mobile, { channel: 'sms', text });
  const data = { type: NEWS, title: doctor.name, appointmentId: id };
  send(account.mobile, { channel: 'push', text, data });
}

/**
 * Shared by paid bookings and follow-ups. Here PENDING means booked and still to take place, not
 * waiting for money, which is PAYMENT_PENDING.
 */
export function confirm(appointment: Appointment) {
  appointment.status = 'PENDING';
  appointment.patient.isConsulted = true;
  tell(
    appointment,
    `Your appointment #${appointment.displayId} with ${appointment.doctor.name} is booked for ${timeOf(appointment)}.`,
  );
}

/**
 * Runs when the purchase reports a payment, possibly long after the booking. A payment that is
 * still pending keeps the time reserved; any other result short of success releases it, and no
 * message is sent from here.
 */
function followPayment(appointment: Appointment, mode: Mode, { status }: Payment) {
  const { doctor, at, id } = appointment;
  if (status !== 'TXN_SUCCESS') {
    appointment.status = endings[status];
    if (status !== 'PENDING') freeSlot(doctor, at, id);
    return;
  }
  try {
    // The time was given up if the money came late, and may be somebody else's by now.
    freeSlot(doctor, at, id);
    // Throws if somebody else has the time, which leads to the catch below. Nothing is awaited
    // between the release and this call, so no other request can slip in between.
    takeSlot(doctor, mode, at, id);
    confirm(appointment);
  } catch {
    // The money goes back by itself.
    appointment.status = 'CANCELLED';
    tell(appointment, `${doctor.name} is not free any more at ${timeOf(appointment)}.`);
  }
}

/** The health credits that a consultation brings, also when a colleague took it over. */
function cashbackOf({ account, purchase, costs }: Appointment) {
  // Looks for the purchase and not for this appointment, because an appointment taken over by a
  // colleague shares the purchase of the first one. With 50 from the price and 20 from the coupon
  // the result is 70 once either is completed, and 0 before.
  const isOver = appointmentsOf(account).some(
    (one) => one.purchase === purchase && one.status === 'COMPLETED',
  );
  return isOver ? (costs.cashback ?? 0) + (costs.couponCashback ?? 0) : 0;
}

/** Checks who books whom and where. */
export function partiesOf(
  context: Context,
  input: Pick<BookingInput, 'patientId' | 'doctorId' | 'hospitalId'>,
) {
  const doctor = doctorOf(input.doctorId);
  // The hospital may be left out, but if it is given it must be the doctor's own.
  if (input.hospitalId && input.hospitalId !== doctor.hospital.id) throw refuse('INVALID_FACILITY_ID');
  return { account: signedIn(context), patient: ownPerson(context, input.patientId), doctor };
}

/**
 * Only a request may leave the mode open; a real booking needs one mode to take a time in, and the
 * return type is narrowed accordingly.
 */
export function modeFrom(type: Mode | 'BOTH') {
  if (type === 'BOTH') throw refuse('INVALID_APPOINTMENT_TYPE');
  return type;
}

/**
 * Gives milliseconds since the epoch. Only readability is checked here: a date long past still
 * gets through.
 */
export function momentFrom(text: string) {
  const at = Date.parse(text);
  if (Number.isNaN(at)) throw refuse('APPOINTMENT_BOOK_DATE_ERROR');
  return at;
}

/** Keeps the doctor's time until it is paid for. */
export function bookAppointment(
  _: unknown,
  { appointmentInput: input }: { appointmentInput: BookingInput },
  context: Context,
) {
  const parties = partiesOf(context, input);
  const { account, doctor } = parties;
  const mode = modeFrom(input.appointmentType);
  checkCancellations(account, doctor);
  // On a bad day the hospital's own system takes no visits.
  if (isOnBadDay(account) && doctor.hasHospitalCalendar && mode === 'PHYSICAL')
    throw refuse('HESTORA_BOOK_APPOINTMENT_ERROR');
  const at = momentFrom(input.appointmentDateTime);
  const costs = costsOf(account, doctor, mode, input);
  const appointment = newAppointment({ ...parties, mode, at, status: 'PAYMENT_PENDING', costs });
  // Must come before takeSlot, so that an unpaid booking of this account that it drops no longer
  // stands in the way of the new one.
  dropUnpaid(account, doctor, at);
  // The appointment's id marks who holds the time, and followPayment releases it with the same id.
  // If this throws, no purchase is registered and nothing is kept.
  takeSlot(doctor, mode, at, appointment.id);
  // The amount is fixed now, while standingOf and cashback are functions, so that later changes of
  // the appointment show whenever the purchase asks. onSettled is the way back into followPayment.
  appointment.purchase = registerPurchase({
    paymentOrderId: newPaymentOrderId(),
    account,
    businessLine: 'consult',
    amount: toPay(appointment),
    orderIds: [appointment.id],
    cashOnDelivery: mode === 'PHYSICAL',
    needsMembership: buysMembership(input),
    standingOf: () => standingOf(appointment),
    cashback: () => cashbackOf(appointment),
    onSettled: (payment) => followPayment(appointment, mode, payment),
  });
  keep(appointment);
  return { appointment: appointmentRecord(originOf(context), appointment) };
}

type RequestArguments = {
  appointmentInput: Omit<BookingInput, 'appointmentDateTime'> & {
    requestDetail?: Maybe<{ preferredDateText?: Maybe<string> }>;
  };
};

/** Asks a doctor who decides about each appointment. */
export function appointmentBookingRequest(
  _: unknown,
  { appointmentInput: input }: RequestArguments,
  context: Context,
) {
  const parties = partiesOf(context, input);
  const { byRequest, name } = parties.doctor;
  // BOTH accepts whichever modes the doctor takes by request. If the doctor takes only PHYSICAL
  // ones, asking for ONLINE leaves an empty list and is refused.
  const wanted =
    input.appointmentType === 'BOTH' ? byRequest : byRequest.filter((mode) => mode === input.appointmentType);
  if (!wanted.length) throw refuse('BOOKING_REQUEST_NOT_ALLOWED');
  // On a bad day nobody is there to take it.
  if (isOnBadDay(parties.account)) return { appointment: null };
  // No time is taken and no costs are set: at is merely the moment of asking, and the preferred
  // date goes into the message alone.
  const request = newAppointment({
    ...parties,
    mode: input.appointmentType,
    at: Date.now(),
    status: 'REQUESTED',
  });
  keep(request);
  const when = input.requestDetail?.preferredDateText || 'anytime';
  tell(request, `We have your request for an appointment with ${name} (${when}). Our team will call you.`);
  return { appointment: appointmentRecord(originOf(context), request) };
}

type FollowUpArguments = { followUpAppointmentInput: BookingInput & { followUpParentId: string } };

/** Days after the doctor's own date on which a follow-up is still free. */
const GRACE = 7;

/** Free of charge for some days after the consultation. */
export function bookFollowUpAppointment(
  _: unknown,
  { followUpAppointmentInput: input }: FollowUpArguments,
  context: Context,
) {
  const parent = ownAppointment(context, input.followUpParentId);
  const parties = partiesOf(context, input);
  // Doctor and patient are compared as objects, so a follow-up must be for the same person with
  // the same doctor as the completed consultation.
  if (parent.status !== 'COMPLETED' || parent.doctor !== parties.doctor || parent.patient !== parties.patient)
    throw refuse('INVALID_APPOINTMENT_ID');
  const at = momentFrom(input.appointmentDateTime);
  // Counted from the time of the first consultation: if the doctor named 10 days, a follow-up may
  // start up to 17 days after it, that moment included.
  if (at > parent.at + (findingsOf(parent).followUpAfterInDays + GRACE) * DAY)
    throw refuse('FOLLOWUP_DATE_ERROR');
  const mode = modeFrom(input.appointmentType);
  const appointment = newAppointment({ ...parties, mode, at, status: 'PENDING', followsUp: parent.id });
  // Taken before keep, so that a time that is refused leaves no follow-up behind.
  takeSlot(parties.doctor, mode, at, appointment.id);
  keep(appointment);
  confirm(appointment);
  return { appointment: appointmentRecord(originOf(context), appointment) };
}

type LocationArguments = {
  appointmentInput?: Maybe<{
    appointmentId: string;
    patientLocation?: Maybe<{ city?: Maybe<string>; pincode?: Maybe<number> }>;
  }>;
};

/** Notes where the patient is during the consultation. */
export function updateAppointment(
  _: unknown,
  { appointmentInput: input }: LocationArguments,
  context: Context,
) {
  const appointment = ownAppointment(context, input?.appointmentId);
  const { city, pincode } = input?.patientLocation ?? {};
  // Replaces the whole place, so a field that is left out is cleared: a city alone gives an empty
  // pincode.
  appointment.location = { city: city ?? '', pincode: pincode ? String(pincode) : '' };
  return { status: true, error: null };
}
