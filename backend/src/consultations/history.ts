/*
 * Builds the consultations that a demonstration member starts with, by assigning the function that
 * the appointments module holds as history.of. Past and coming appointments are made by small
 * helpers, marked as paid, and then adjusted into follow-ups, postponed, cancelled or package
 * consultations. Coming ones reserve a slot with their doctor as they are made, so each call
 * affects which times the next one can find. Accounts on a bad day get three more, set around the
 * present minute.
 */
import { newPaymentOrderId, registerPurchase } from '../core/purchases.ts';
import { noteAsPaid } from '../core/settle.ts';
import { isOnBadDay, type Account, type Person } from '../core/accounts.ts';
import { packagesOf } from '../core/consultPackages.ts';
import { DAY, MINUTE } from '../core/dates.ts';
import { rememberSearch } from '../core/searches.ts';
import { history, newAppointment, newCaseSheet, toPay, withdraw, type Appointment } from './appointments.ts';
import { doctors, type Doctor, type Mode } from './doctors.ts';
import { planFrom } from './packages.ts';
import { nextSlot, takeSlot } from './slots.ts';

/**
 * Matches the beginning of the name, so 'General' covers any speciality that starts with it. Since
 * shifts leave out modes that a doctor offers on request only, such doctors are not chosen for
 * that mode.
 */
const inSpeciality = (name: string, mode: Mode) =>
  doctors.filter(
    ({ speciality, shifts }) =>
      speciality.name.startsWith(name) && shifts.some((shift) => shift.mode === mode),
  );

/** Online consultations are paid when they are booked, most visits at the hospital's desk. */
function paid(appointment: Appointment, isAtDesk = appointment.mode === 'PHYSICAL') {
  const paymentOrderId = newPaymentOrderId();
  const amount = toPay(appointment);
  appointment.purchase = registerPurchase({
    paymentOrderId,
    account: appointment.account,
    businessLine: 'consult',
    amount,
    orderIds: [appointment.id],
    cashOnDelivery: isAtDesk,
    // Nothing is left to do on payment, as the appointment is already complete. The standing below
    // is worked out when asked for, so it follows later changes of status.
    onSettled: () => {},
    standingOf: () => (appointment.status === 'COMPLETED' ? 'received' : 'awaited'),
  });
  // The payment is dated to the moment of booking, not to the present.
  noteAsPaid(appointment.purchase, {
    method: isAtDesk ? 'COD' : 'UPI',
    reference: `VC${appointment.displayId}`,
    at: new Date(appointment.bookedAt).toISOString(),
  });
  return appointment;
}

/**
 * The plain fee for the mode: member prices and the doctor's booking fee are not applied to these
 * appointments.
 */
const costsOf = (doctor: Doctor, mode: Mode) => ({
  price: doctor.fees[mode],
  bookingFee: 0,
  couponCode: null,
  discount: 0,
});

/**
 * Always at 11:30 local time on the day in question, booked 24 hours before, with a case sheet
 * dated 11:45.
 */
function past(account: Account, patient: Person, doctor: Doctor, mode: Mode, daysAgo: number) {
  const at = new Date(Date.now() - daysAgo * DAY).setHours(11, 30, 0, 0);
  return paid(
    newAppointment({
      account,
      patient,
      doctor,
      mode,
      at,
      bookedAt: at - DAY,
      status: 'COMPLETED',
      costs: costsOf(doctor, mode),
      answeredQuestions: true,
      caseSheet: newCaseSheet(at + 15 * MINUTE),
    }),
  );
}

/** Some doctors work around the clock, but nobody plans to see them at night. */
function nextSlotByDay(doctor: Doctor, mode: Mode, from: number) {
  let at = nextSlot(doctor, mode, from);
  // Accepts local hours from 8:00 until just before 22:00. A slot at 23:00 is rejected and the
  // search goes on from midnight, hour by hour, until the morning or until the doctor has no slot
  // left.
  while (at && (new Date(at).getHours() < 8 || new Date(at).getHours() >= 22))
    at = nextSlot(doctor, mode, at + 60 * MINUTE);
  return at;
}

/** An appointment with whichever of the doctors is free first after a moment. */
function coming(account: Account, patient: Person, choice: Doctor[], mode: Mode, from: number) {
  // Within a day any hour will do, because the point is that the appointment is near.
  const next = from > Date.now() + DAY ? nextSlotByDay : nextSlot;
  // A doctor without a free slot counts as infinitely late and sorts last; on a tie the earlier
  // one in the list wins. The list must not be empty, or taking the first entry apart fails.
  const [first] = choice
    .flatMap((doctor) => ({ doctor, at: next(doctor, mode, from) ?? Infinity }))
    .toSorted((one, other) => one.at - other.at);
  const { doctor, at } = first!;
  const appointment = newAppointment({
    account,
    patient,
    doctor,
    mode,
    at,
    status: 'PENDING',
    costs: costsOf(doctor, mode),
  });
  // Reserved at once, so that a later call for the same doctor finds another time.
  takeSlot(doctor, mode, at, appointment.id);
  return paid(appointment);
}

/** Exercises week after week, after which nobody writes a prescription. */
const treatment = (account: Account, patient: Person, therapist: Doctor) =>
  Array.from({ length: 8 }, (_, week) => {
    // Visits 5, 12, 19 and so on up to 54 days ago, the latest first.
    const visit = past(account, patient, therapist, 'PHYSICAL', 5 + 7 * week);
    visit.caseSheet = undefined;
    return visit;
  });

/** Another consultation about the same, which is free of charge. */
const followUpOf = (first: Appointment, appointment: Appointment) =>
  Object.assign(appointment, {
    followsUp: first.id,
    purchase: undefined,
    costs: { ...appointment.costs, price: 0 },
  });

/** The doctor asks for another time. */
function putOff(appointment: Appointment, mode: Mode) {
  // The appointment keeps its old time, and the new one is only proposed: the first slot at least
  // a day later, or the old time if there is none.
  const { doctor, at } = appointment;
  appointment.state = 'AWAITING_RESCHEDULE';
  appointment.proposal = {
    at: nextSlot(doctor, mode, at + DAY) ?? at,
    reason: 'The doctor is needed in an operation',
  };
  return appointment;
}

/**
 * One doctor is late, another appointment did not take place yesterday, and a visit cannot take place that is about to
 * begin and paid for.
 */
function badDay(account: Account, self: Person, child: Person, physicians: Doctor[]) {
  const late = physicians.find(({ delay }) => delay > 0) ?? physicians[0]!;
  const missed = physicians.find((doctor) => doctor !== late)!;
  const [orthopaedist] = inSpeciality('Orthopaedics', 'PHYSICAL');
  // Cut to the whole minute: at 10:07:42 the late consultation began at 9:55 and the visit is due
  // at 10:19. These times are set directly, without asking for a free slot.
  const minute = new Date().setSeconds(0, 0);
  const booked = (
    patient: Person,
    doctor: Doctor,
    at: number,
    status: Appointment['status'],
    mode: Mode = 'ONLINE',
  ) =>
    paid(
      newAppointment({
        account,
        patient,
        doctor,
        mode,
        at,
        bookedAt: at - DAY,
        status,
        costs: costsOf(doctor, mode),
      }),
      false,
    );
  return [
    booked(self, late, minute - 12 * MINUTE, 'PENDING'),
    booked(child, missed, new Date(Date.now() - DAY).setHours(11, 30, 0, 0), 'NO_SHOW'),
    putOff(booked(self, orthopaedist!, minute + 12 * MINUTE, 'PENDING', 'PHYSICAL'), 'PHYSICAL'),
  ];
}

/** What members of the demonstration have consulted and will consult. */
history.of = (account) => {
  const [self, partner, child] = account.people;
  if (account.kind !== 'member' || !self || !partner || !child) return [];
  const physicians = inSpeciality('General', 'ONLINE');
  const [cardiologist] = inSpeciality('Cardiology', 'PHYSICAL');
  const [dermatologist] = inSpeciality('Dermatology', 'ONLINE');
  const nextWeek = new Date(Date.now() + 7 * DAY).setHours(8, 0, 0, 0);
  const paediatricians = inSpeciality('Paediatrics', 'ONLINE');
  // Made ahead of the list because the child's earlier consultation there has to be with the same
  // doctor.
  const moved = putOff(coming(account, child, paediatricians, 'ONLINE', Date.now() + 3 * DAY), 'ONLINE');
  const recent = past(account, self, physicians[0]!, 'ONLINE', 4);
  const [bought] = packagesOf(account);
  // A consultation from a package has been paid for with the package, so it loses its own purchase
  // and price.
  if (bought)
    Object.assign(recent, {
      plan: planFrom(bought),
      purchase: undefined,
      costs: { ...recent.costs, price: 0 },
    });
  const cancelled = past(account, child, physicians[1]!, 'ONLINE', 40);
  cancelled.caseSheet = undefined;
  // Withdrawn three hours before the start, at 8:30 for an appointment at 11:30.
  const refund = withdraw(cancelled, cancelled.at - 3 * 60 * MINUTE);
  const isBadDay = isOnBadDay(account);
  // The bank has refused it.
  if (refund && isBadDay) refund.hasFailed = true;
  const rash = past(account, self, dermatologist!, 'ONLINE', 9);
  // The application keeps both with a booking.
  const { id: doctorId, speciality } = rash.doctor;
  rememberSearch(account, { type: 'DOCTOR', typeId: doctorId, patientId: self.id });
  rememberSearch(account, { type: 'SPECIALTY', typeId: speciality.id, patientId: self.id });
  // Kept in a variable because its follow-up, six days later, refers to its identifier.
  const cough = past(account, partner, physicians[1]!, 'ONLINE', 101);
  return [
    ...(isBadDay ? badDay(account, self, child, physicians) : []),
    coming(account, self, physicians, 'ONLINE', Date.now() + 30 * MINUTE),
    coming(account, self, inSpeciality('Orthopaedics', 'PHYSICAL'), 'PHYSICAL', nextWeek),
    moved,
    // The same doctor as before: both write in one chat.
    past(account, child, moved.doctor, 'ONLINE', 20),
    recent,
    followUpOf(rash, coming(account, self, [dermatologist!], 'ONLINE', Date.now() + 4 * DAY)),
    rash,
    ...treatment(account, partner, inSpeciality('Physiotherapy', 'PHYSICAL')[0]!),
    followUpOf(cough, past(account, partner, physicians[1]!, 'ONLINE', 95)),
    cough,
    past(account, partner, physicians[1]!, 'ONLINE', 130),
    past(account, partner, cardiologist!, 'PHYSICAL', 26),
    past(account, self, dermatologist!, 'ONLINE', 75),
    past(account, self, dermatologist!, 'ONLINE', 800),
    cancelled,
  ];
};
