/*
 * Offers vaccination slots, books them, and shows and cancels bookings, all kept in memory. A
 * booking stands in a map by id, from which the places taken in a slot are counted, and in the
 * list of its account. CreateAppointment either confirms at once or registers a purchase, whose
 * onSettled later sets the status. No timer runs: bookingWith brings a status up to date when a
 * booking is read, so the resolvers reach bookings through it.
 */
import { randomUUID } from 'node:crypto';
import { corporateBenefits, corporatePlan } from '../../demo/memberships.ts';
import { ageOf, isOnBadDay, nameOf, perAccount, type Account, type Person } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { dayText, HOUR } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { send } from '../core/outbox.ts';
import { newPaymentOrderId, registerPurchase, type Payment, type Purchase } from '../core/purchases.ts';
import { giveBack, toldBack } from '../core/refunds.ts';
import { countUse, isUsedUp } from '../membership/benefits.ts';
import { corporatePlanOf } from '../membership/corporate.ts';
import { earlierBookings } from './history.ts';
import { sessionName, siteRecord, siteWith, sitesIn, slotsOn, slotWith, dates, type Slot } from './sites.ts';

type Maybe<Value> = Value | null | undefined;

/**
 * ORDER_INITIATED waits for a payment, whose outcome makes it BOOKED, PAYMENT_PENDING or
 * PAYMENT_FAILED. BOOKED may become VERIFIED through the registry, and both end as COMPLETED.
 * REJECTED comes in with the earlier bookings.
 */
export type Booking = {
  id: string;
  number: number;
  account: Account;
  patient: Person;
  slot: Slot;
  dose: string;
  status:
    | 'ORDER_INITIATED'
    | 'BOOKED'
    | 'VERIFIED'
    | 'COMPLETED'
    | 'CANCELLED'
    | 'REJECTED'
    | 'PAYMENT_PENDING'
    | 'PAYMENT_FAILED'
    | 'ABORTED';
  bookedAt: number;
  /**
   * Set only when the slot is paid for in the application.
   */
  purchase?: Purchase;
};

/** Hours before a slot until which a booking can be cancelled. */
const CANCELLABLE = 1;
/** How long a place is kept for somebody who has not paid. */
const HELD = HOUR / 6;
/**
 * The demo data must contain this action: the exclamation mark hides a missing one from the type
 * check, and reading benefit.id would then throw.
 */
const benefit = corporateBenefits.find(({ action }) => action === 'DEPENDENT_VACCINATION_REG')!;

/**
 * Raised before use, so the first booking gets 610001.
 */
let lastNumber = 610_000;
const all = new Map<string, Booking>();
/**
 * Earlier bookings pass through newBooking too; otherwise bookingWith would not find them in the
 * map.
 */
const lists = perAccount((account) => earlierBookings(account).map((one) => newBooking({ account, ...one })));

function newBooking(given: Omit<Booking, 'id' | 'number' | 'bookedAt'>) {
  const booking: Booking = { id: randomUUID(), number: ++lastNumber, bookedAt: Date.now(), ...given };
  all.set(booking.id, booking);
  return booking;
}

/**
 * ABORTED is not among the statuses of isHeld, so this also frees the place and the dose.
 */
function giveUp(booking: Booking) {
  booking.status = 'ABORTED';
  if (booking.purchase) booking.purchase.isWithdrawn = true;
}
/**
 * Only the state before any payment result. A pending or failed payment is not unpaid in this
 * sense.
 */
const isUnpaid = ({ status }: Booking) => status === 'ORDER_INITIATED';
const isConfirmed = ({ status }: Booking) => status === 'BOOKED' || status === 'VERIFIED';

/** A booking with its present status: an unpaid one ends after a while, any other once its slot is over. */
export function bookingWith(id: string) {
  const booking = all.get(id);
  if (booking && isConfirmed(booking) && booking.slot.end < Date.now()) booking.status = 'COMPLETED';
  // With HELD at ten minutes, a booking made at 10:00 still waits when read at 10:09 and is given
  // up when read at 10:11.
  if (booking && isUnpaid(booking) && booking.bookedAt + HELD < Date.now()) giveUp(booking);
  // While the bank decides, the ten minutes do not apply; the booking may wait until the slot is
  // over.
  if (booking?.status === 'PAYMENT_PENDING' && booking.slot.end < Date.now()) giveUp(booking);
  return booking;
}
/**
 * The exclamation mark holds because listed bookings were made by newBooking and nothing is
 * deleted from the map.
 */
const bookingsOf = (account: Account) => lists(account).map(({ id }) => bookingWith(id)!);

/** The site has seen that the patient stands in the government's register. */
export function verifyBookingsOf(account: Account, patient: Person) {
  // Patients are compared as objects, so the caller must pass the person from the account itself
  // and not a copy.
  for (const one of bookingsOf(account))
    if (one.patient === patient && one.status === 'BOOKED') one.status = 'VERIFIED';
}

const earlierOf = (account: Account, patient: Person, dose: string) =>
  bookingsOf(account).filter((one) => one.patient === patient && one.dose === dose);
const alreadyBooked = ({ firstName }: Person) =>
  `${firstName ?? 'This person'} already has a booking for this dose.`;

/**
 * Decides both whether a booking fills a place and whether it blocks the same dose for the
 * patient. COMPLETED therefore counts, while PAYMENT_FAILED does not, so that the patient can book
 * anew.
 */
const isHeld = ({ status }: Booking) =>
  ['ORDER_INITIATED', 'BOOKED', 'VERIFIED', 'COMPLETED', 'PAYMENT_PENDING'].includes(status);
/**
 * Counted afresh over the bookings of all accounts, so a change of status is enough to free a
 * place and no counter has to be kept in step.
 */
const taken = (slot: Slot) =>
  [...all.values()].filter((one) => one.slot.id === slot.id && isHeld(one)).length;
/**
 * With 5 places, 4 held bookings leave room for one more and 5 leave none.
 */
const isFree = (slot: Slot) => taken(slot) < slot.places;

const found = (response: unknown, message = '') => ({ code: 200, success: true, message, response });
/**
 * For refusals that the patient can read: they come back as a result, whereas ids that do not fit
 * are thrown as errors.
 */
const refused = (message: string) => ({ code: 400, success: false, message, response: null });

type Asked = {
  patient_id: string;
  vaccine_type?: Maybe<string>;
  is_retail?: Maybe<boolean>;
  dose_number?: Maybe<string>;
};

/**
 * Only an explicit false asks for corporate slots; null or a missing value gives the same as true.
 * Without a vaccine type all vaccines pass.
 */
const slotsFor = (site: Slot['site'], date: string, { vaccine_type, is_retail }: Asked) =>
  slotsOn(site, date, is_retail === false).filter(({ vaccine }) => !vaccine_type || vaccine === vaccine_type);

export function getResourcesList(_: unknown, { city, ...asked }: Asked & { city: string }, context: Context) {
  const patient = ownPerson(context, asked.patient_id);
  // Dates without a fitting slot drop out, and then sites without a date. A date whose slots are
  // all full stays, marked as not available.
  const offering = sitesIn(city).flatMap((site) => {
    const session_dates = dates().flatMap((date) => {
      const slots = slotsFor(site, date, asked);
      return slots.length ? [{ date, available: slots.some(isFree) }] : [];
    });
    return session_dates.length ? [{ ...siteRecord(site, asked.is_retail === false), session_dates }] : [];
  });
  const earlier = earlierOf(signedIn(context), patient, asked.dose_number ?? 'FIRST');
  // An unpaid booking brings no warning, since CreateAppointment gives it up and books again.
  return found(offering, earlier.some((one) => isHeld(one) && !isUnpaid(one)) ? alreadyBooked(patient) : '');
}

/**
 * Availability is counted at the time of the call and includes the booking being shown, so a held
 * booking for a slot with a single place shows that slot as not available.
 */
const slotRecord = (slot: Slot) => ({
  id: slot.id,
  session_name: sessionName(slot),
  start_date_time: new Date(slot.start).toISOString(),
  end_date_time: new Date(slot.end).toISOString(),
  selling_price: slot.price,
  vaccine_type: slot.vaccine,
  available_for_booking: isFree(slot),
  payment_type: slot.paymentType,
  // Clinics have a single desk.
  station_name: slot.site.type === 'CLINIC' ? null : 'Station 1',
  resource_detail: siteRecord(slot.site, slot.isCorporate),
});

export function getResourcesSessionAvailableByDate(
  _: unknown,
  { resource_id, session_date, ...asked }: Asked & { resource_id: string; session_date?: Maybe<string> },
  context: Context,
) {
  ownPerson(context, asked.patient_id);
  const site = siteWith(resource_id);
  if (!site) throw refuse('INVALID_RESOURCE_ID');
  // Without a date the first one on offer is taken. The records are new objects, so blanking
  // fields of the last one below leaves the slot itself untouched.
  const slots = slotsFor(site, session_date ?? dates()[0]!, asked).map(slotRecord);
  // On a bad day nobody has said when the last session is, nor with which vaccine.
  if (isOnBadDay(signedIn(context)) && slots.length)
    Object.assign(slots.at(-1)!, { session_name: null, vaccine_type: null });
  return found(slots);
}

const bookingRecord = ({ id, number, patient, slot, dose, status }: Booking) => ({
  id,
  display_id: number,
  dose_number: dose,
  resource_id: slot.site.id,
  patient_info: { ...patient, age: ageOf(patient) },
  status,
  payment_type: slot.paymentType,
  resource_session_details: slotRecord(slot),
});

export const GetAllAppointments = (_: unknown, _args: unknown, context: Context) =>
  found(
    bookingsOf(signedIn(context))
      .toSorted((one, other) => other.slot.start - one.slot.start)
      .map(bookingRecord),
  );

function ownBooking(context: Context, id: string) {
  const booking = bookingWith(id);
  // A booking of another account gets the same refusal as an unknown id, so the answer does not
  // reveal that it exists.
  if (!booking || booking.account !== signedIn(context)) throw refuse('INVALID_APPOINTMENT_ID');
  return booking;
}

export const GetAppointmentDetails = (
  _: unknown,
  { appointment_id }: { appointment_id: string },
  context: Context,
) => found(bookingRecord(ownBooking(context, appointment_id)));

/**
 * An aborted payment becomes PAYMENT_FAILED and not ABORTED, because isStanding lets a failed one
 * be tried again but treats ABORTED as gone.
 */
const outcomes: Record<Payment['status'], Booking['status']> = {
  TXN_SUCCESS: 'BOOKED',
  PENDING: 'PAYMENT_PENDING',
  TXN_FAILURE: 'PAYMENT_FAILED',
  TXN_ABORTED: 'PAYMENT_FAILED',
};

/** Whoever left while a bank still decided learns it from here, and so does the family on its other phones. */
const tell = ({ account, patient, slot }: Booking, what: string) =>
  send(account.mobile, {
    channel: 'sms',
    text: `Velorahub: the vaccination of ${nameOf(patient)} on ${dayText(slot.start)} is ${what}`,
  });

/** A payment that failed can be tried again. */
const isStanding = (booking: Booking | undefined) =>
  !!booking && !['CANCELLED', 'ABORTED', 'REJECTED'].includes(booking.status);

type NewBooking = {
  appointmentInput: {
    patient_id?: Maybe<string>;
    resource_session_id?: Maybe<string>;
    dose_number?: Maybe<string>;
    user_subscription_id?: Maybe<string>;
  };
};

/** Says why an employer does not pay for one more. */
function corporateRefusal(account: Account, subscriptionId: Maybe<string>) {
  const plan = corporatePlanOf(account);
  // Having a corporate plan is not enough; the request must also name that very plan.
  if (!plan || plan.id !== subscriptionId)
    return `Your ${corporatePlan.name} membership does not cover this vaccination.`;
  return isUsedUp(account, benefit) ? 'You have used up your corporate vaccinations.' : undefined;
}

export function CreateAppointment(_: unknown, { appointmentInput: input }: NewBooking, context: Context) {
  const patient = ownPerson(context, input.patient_id);
  const account = signedIn(context);
  const slot = slotWith(input.resource_session_id);
  const dose = input.dose_number ?? 'FIRST';
  // Nothing is awaited from here to newBooking, so no other request can take the last place in
  // between.
  if (!slot || !isFree(slot)) return refused('This slot is no longer available.');
  const earlier = earlierOf(account, patient, dose);
  // Who left the payment page books again.
  for (const one of earlier) if (isUnpaid(one)) giveUp(one);
  // Sees the statuses that the loop above has just set, as these are the same objects. Checked
  // before the loop, the patient's own unpaid booking would block the new one.
  if (earlier.some(isHeld)) return refused(alreadyBooked(patient));
  // False for a retail slot and undefined for a covered one; both let the booking go on.
  const refusal = slot.isCorporate && corporateRefusal(account, input.user_subscription_id);
  if (refusal) return refused(refusal);
  const isPaidFirst = slot.paymentType === 'IN_APP_PURCHASE';
  const status = isPaidFirst ? 'ORDER_INITIATED' : 'BOOKED';
  const booking = newBooking({ account, patient, slot, dose, status });
  if (slot.isCorporate) countUse(account, benefit.id);
  // Comes after newBooking, because the purchase refers to the booking by its id.
  if (isPaidFirst)
    booking.purchase = registerPurchase({
      paymentOrderId: newPaymentOrderId(),
      account,
      businessLine: 'vaccination',
      amount: slot.price,
      orderIds: [booking.id],
      // Only success sends a message; a pending or failed payment shows in the status alone.
      onSettled({ status }) {
        booking.status = outcomes[status];
        if (booking.status === 'BOOKED') tell(booking, 'booked.');
      },
      // Asks through bookingWith, so a booking whose time has run out is given up at this moment
      // and reported as gone.
      standingOf: (id) => (isStanding(bookingWith(id)) ? 'awaited' : 'gone'),
    });
  // So far the booking is only in the map; bookingsOf goes by this list.
  lists(account).push(booking);
  return found({ id: booking.id, display_id: booking.number });
}

export function CancelAppointment(
  _: unknown,
  { appointment_id }: { appointment_id: string },
  context: Context,
) {
  const booking = ownBooking(context, appointment_id);
  const { status, slot, purchase } = booking;
  // Exactly one hour is still enough: a slot at 15:00 can be cancelled at 14:00 but not at 14:01.
  // Bookings still waiting for payment can be cancelled too.
  if (status === 'COMPLETED' || !isHeld(booking) || slot.start - Date.now() < CANCELLABLE * HOUR)
    return refused('This booking can no longer be cancelled.');
  booking.status = 'CANCELLED';
  // Takes back the use counted in CreateAppointment, handing over the time of booking, since the
  // cancellation may come much later.
  if (slot.isCorporate) countUse(booking.account, benefit.id, -1, booking.bookedAt);
  // If the bank still decides, it must not take the money for a cancelled booking.
  if (purchase && purchase.payment?.status !== 'TXN_SUCCESS') purchase.isWithdrawn = true;
  const refund = giveBack(purchase, booking.id, { reason: 'Vaccination cancelled' });
  tell(booking, `cancelled.${toldBack(refund)}`);
  return found(null);
}
