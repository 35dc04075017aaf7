/*
 * Answers queries about appointments: lists, counts, doctors consulted before, payments and case
 * sheets. The lists start from visible, which leaves out bookings that are unpaid or only
 * requested, then pass through inOrder or latestByDoctor and end as records built in
 * appointmentRecords. Queries for a single appointment go through ownAppointment instead, which
 * also finds unpaid ones and refuses an unknown identifier. Both ways read through appointmentsOf,
 * which first moves statuses on by the clock, so even a query can change an appointment, and a
 * filter on status has to come after that call.
 */
import { isOnBadDay, nameOf } from '../core/accounts.ts';
import { benefitIdOf, packageOf } from '../core/consultPackages.ts';
import { originOf, ownMobile, ownPerson, signedIn, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { givenIn } from '../core/ledger.ts';
import { healthCredits, round, rupees, sumOf } from '../core/money.ts';
import { GRACE, LAST_CALL } from '../core/moveLimits.ts';
import { paidFor } from '../core/purchases.ts';
import { isBack, refundsFor, REFUND_TAKES } from '../core/refunds.ts';
import { ordersOf } from '../pharmacy/orders.ts';
import { orderRecord } from '../pharmacy/orderRecord.ts';
import { appointmentRecord, caseSheetRecord, findingsOf } from './appointmentRecords.ts';
import {
  appointmentsOf,
  isBooked,
  isExpected,
  ownAppointment,
  toPay,
  toPayAlong,
  type Appointment,
} from './appointments.ts';
import { doctorRecord } from './doctorRecords.ts';
import { momentText } from './slots.ts';

type Maybe<Value> = Value | null | undefined;

/** The appointments of one person of the account, or of the whole family. */
function visible(context: Context, patientId: Maybe<string>) {
  const all = appointmentsOf(signedIn(context)).filter(isBooked);
  if (!patientId) return all;
  const patient = ownPerson(context, patientId);
  // Compares by reference, so an appointment must hold the account's own Person object, not a copy
  // of it.
  return all.filter((one) => one.patient === patient);
}

/** The next one first, then those that took place or were missed, the latest first. */
function inOrder(appointments: Appointment[]) {
  // isExpected still accepts NO_SHOW, so it is ruled out here. A cancelled appointment counts as
  // past even when its time is yet to come, and one in progress stays ahead although it has
  // started.
  const isAhead = (one: Appointment) => isExpected(one) && one.status !== 'NO_SHOW';
  const ahead = appointments.filter(isAhead).toSorted((one, other) => one.at - other.at);
  const past = appointments.filter((one) => !isAhead(one)).toSorted((one, other) => other.at - one.at);
  return [...ahead, ...past];
}

/** The doctor still answers questions about a consultation that is over. */
const isChatOpen = (appointment: Appointment) =>
  appointment.status === 'COMPLETED' &&
  appointment.mode === 'ONLINE' &&
  appointment.at + findingsOf(appointment).followUpAfterInDays * DAY > Date.now();

type ListArguments = {
  patientId: string;
  patientMobile?: Maybe<string>;
  offset?: Maybe<number>;
  limit?: Maybe<number>;
};

export function getPatientAllAppointments(
  _: unknown,
  { patientId, patientMobile, offset, limit }: ListArguments,
  context: Context,
) {
  ownMobile(context, patientMobile);
  const all = inOrder(visible(context, patientId));
  const records = (some: Appointment[]) => some.map((one) => appointmentRecord(originOf(context), one));
  // A negative offset starts at 0, a missing limit takes the rest and a negative one takes
  // nothing. With 5 appointments, offset 2 and limit 2 give the third and fourth. Only the
  // appointments field is paged; the total and the other two lists cover everything.
  const start = Math.max(offset ?? 0, 0);
  return {
    totalAppointmentCount: all.length,
    appointments: records(all.slice(start, start + Math.max(limit ?? all.length, 0))),
    activeAppointments: records(all.filter(isExpected)),
    followUpAppointments: records(all.filter(isChatOpen)),
  };
}

export function getPatientFutureAppointmentCount(
  _: unknown,
  { patientId }: { patientId?: Maybe<string> },
  context: Context,
) {
  // A consultation that waits only for its prescription needs nothing more from the patient's
  // calendar and is not counted. One in progress is, although it drops out of the upcoming ones
  // below because its time has passed.
  const expected = visible(context, patientId).filter(
    (one) => isExpected(one) && one.status !== 'PRESCRIPTION_PENDING',
  );
  // With one consultation that began 5 minutes ago and a clinic visit tomorrow, the three counts
  // are 2, 1 and 1.
  const upcoming = expected.filter(({ at }) => at > Date.now());
  return {
    activeConsultsCount: expected.length,
    upcomingConsultsCount: upcoming.length,
    upcomingPhysicalConsultsCount: upcoming.filter(({ mode }) => mode === 'PHYSICAL').length,
  };
}

type HistoryArguments = {
  appointmentHistoryInput?: Maybe<{ patientId?: Maybe<string>; doctorId?: Maybe<string> }>;
};

export function getAppointmentHistory(
  _: unknown,
  { appointmentHistoryInput: input }: HistoryArguments,
  context: Context,
) {
  // Without a doctorId nothing matches and the history is empty; without a patientId it covers the
  // whole family.
  const all = inOrder(visible(context, input?.patientId)).filter(
    ({ doctor }) => doctor.id === input?.doctorId,
  );
  return { appointmentsHistory: all.map((one) => appointmentRecord(originOf(context), one)) };
}

/**
 * A list of one, in the same shape as the history. No isBooked filter applies, so a booking that
 * still waits for payment can be read too.
 */
export const getAppointmentData = (
  _: unknown,
  { appointmentId }: { appointmentId: string },
  context: Context,
) => ({
  appointmentsHistory: [appointmentRecord(originOf(context), ownAppointment(context, appointmentId))],
});

/**
 * Returns a list so that callers can spread it: an amount of 0 adds no row at all.
 */
const less = (key: string, amount: number) =>
  amount ? [{ format: 'Discount', key, value: `- ${rupees(amount)}` }] : [];

/** What was paid, line by line; the invoice and the summary agree on it. */
export function paymentRows(appointment: Appointment) {
  const { account, id, costs, purchase } = appointment;
  // The link points from the new consultation back to the old one, so the old one has to search
  // for its successor.
  const takenOver = appointmentsOf(account).find(({ replaces }) => replaces === id);
  // A payment stands with one consultation alone.
  if (takenOver) return [{ format: 'Price', key: 'Paid with', value: takenOver.doctor.name }];
  const paid = paidFor(purchase);
  const amount = givenIn(paid);
  const along = toPayAlong(appointment);
  // The price less the discount, plus the booking fee and a membership bought along: 800 - 100 +
  // 20 + 199 makes 919.
  const due = round(toPay(appointment) + along);
  const refunds = refundsFor(purchase);
  // Money and Health Credits are summed apart because each gets its own row, and only the money
  // row carries a state.
  const money = sumOf(refunds, (refund) => refund.amount);
  const credits = sumOf(refunds, ({ healthCredits }) => healthCredits);
  // One refund still on its way keeps the whole at Initiated, and a failed one outranks both
  // states on the next line. With no refunds, every yields true, but then money is 0 and no row
  // shows it.
  const sent = refunds.every(isBack) ? 'Processed' : 'Initiated';
  const state = refunds.some(({ hasFailed }) => hasFailed) ? 'In Review' : sent;
  // Rows without an amount are left out, except the fee and the line for the total. That line says
  // To Pay only while something is due and nothing was given, so a free consultation reads as
  // Amount Paid with 0. Paid Online appears only when the bank's share differs from the total, as
  // it would repeat it otherwise. The refund's format loses the space of its state: In Review
  // becomes RefundInReview.
  return [
    { format: 'Price', key: 'Consultation Fee', value: rupees(costs.price) },
    ...(costs.bookingFee ? [{ format: 'Price', key: 'Booking Fee', value: rupees(costs.bookingFee) }] : []),
    ...less('Coupon Discount', costs.discount),
    ...less('Payment Offer', paid.offer),
    ...(along ? [{ format: 'Price', key: 'Orvana Membership', value: rupees(along) }] : []),
    amount || !due
      ? { format: 'Amount', key: 'Amount Paid', value: rupees(amount) }
      : { format: 'Amount', key: 'To Pay', value: rupees(due) },
    ...(paid.bank && paid.bank !== amount
      ? [{ format: 'Price', key: 'Paid Online', value: rupees(paid.bank) }]
      : []),
    ...(paid.credits
      ? [{ format: 'Price', key: 'By Health Credits', value: healthCredits(paid.credits) }]
      : []),
    ...(paid.voucher ? [{ format: 'Price', key: 'By Voucher', value: rupees(paid.voucher) }] : []),
    ...(money
      ? [{ format: `Refund${state.replace(' ', '')}`, key: `Refund ${state}`, value: rupees(money) }]
      : []),
    ...(credits ? [{ format: 'Price', key: 'Health Credits Returned', value: healthCredits(credits) }] : []),
  ];
}

export function getAppointmentSummary(_: unknown, { id }: { id: string }, context: Context) {
  const appointment = ownAppointment(context, id);
  const { doctor, patient, at, status } = appointment;
  // The minutes and the refund period come from constants, so a changed limit reaches these texts
  // without an edit here.
  return {
    appointmentDetails: {
      appointmentId: id,
      appointmentDateTime: momentText(at),
      doctorName: doctor.name,
      patientName: nameOf(patient),
      status,
    },
    appointmentPaymentInfo: [
      { format: 'Heading', key: 'Payment Details', value: '' },
      ...paymentRows(appointment),
    ],
    guidelines: {
      header: 'Consultation Guidelines',
      rescheduleAndCancellationGuide: {
        title: 'Reschedule & Cancellation',
        text: 'You can move or cancel an appointment:',
        beforeApptmnt: `${LAST_CALL} mins`,
        afterApptmnt: `${GRACE} mins`,
      },
      otherDetails: {
        title: 'Other details',
        bulletPoints: [
          'An appointment that has started cannot be moved or cancelled.',
          `After a cancellation you get back all that you have paid: Health Credits at once, money within ${REFUND_TAKES}.`,
          'When the doctor asks for another time, take it or choose one that suits you.',
        ],
      },
    },
    refundInfo: {
      title: 'Refund',
      text: `Money goes back the way it came, within ${REFUND_TAKES}, and Health Credits at once.`,
    },
  };
}

export function caseSheet(
  _: unknown,
  { appointmentId, caseSheetType }: { appointmentId?: Maybe<string>; caseSheetType: string },
  context: Context,
) {
  const appointment = ownAppointment(context, appointmentId);
  // Junior doctors keep no case sheets beside those of the consultation.
  const written = caseSheetType === 'SDCaseSheet' && caseSheetRecord(originOf(context), appointment);
  // Covers both a type other than SDCaseSheet, where written is false, and an appointment that has
  // no case sheet yet, where it is undefined.
  if (!written) throw refuse('NO_CASESHEET_EXIST');
  const { account, patient, mode } = appointment;
  // On a bad day it is a junior doctor who writes down a visit, and other documents have not been stored.
  const wrong = mode === 'PHYSICAL' ? { doctorType: 'JUNIOR' } : { blobName: '' };
  // The fields of wrong must come last to replace those of the record. On other days false is
  // spread, which adds nothing.
  return {
    caseSheetDetails: { ...written, ...(isOnBadDay(account) && wrong) },
    patientDetails: patient,
  };
}

type ByMobile = { consultsAndOrdersByMobileInput?: Maybe<{ mobileNumber: string }> };

export function getLinkedProfilesPastConsultsAndPrescriptionsByMobile(
  _: unknown,
  { consultsAndOrdersByMobileInput: input }: ByMobile,
  context: Context,
) {
  const account = ownMobile(context, input?.mobileNumber);
  // One entry for each person, in the account's order, even when both lists are empty.
  return account.people.map(({ id }) => ({
    consults: inOrder(visible(context, id))
      .filter(({ status }) => status === 'COMPLETED')
      .map((one) => appointmentRecord(originOf(context), one)),
    medicineOrders: ordersOf(account, id).map((order) => {
      const record = orderRecord(context, order);
      // The overrides follow the spread: each line item takes its SKU as id in place of an id the
      // record may carry.
      return {
        ...record,
        orderDateTime: record.createdDate,
        medicineOrderLineItems: record.medicineOrderLineItems.map((line) => ({
          ...line,
          id: line.medicineSKU,
        })),
      };
    }),
  }));
}

/** The latest consultation with each doctor. */
function latestByDoctor(appointments: Appointment[]) {
  const consulted = inOrder(appointments).filter(({ status }) => status === 'COMPLETED');
  // Here at is a position, not a time. As the latest come first, a consultation stays only if it
  // is the first with its doctor: for doctors A, B, A the first positions are 0, 1, 0, so the
  // third goes.
  return consulted.filter(({ doctor }, at) => consulted.findIndex((one) => one.doctor === doctor) === at);
}

const pastConsult = ({ id, displayId, at, mode, doctor, patient, plan }: Appointment) => ({
  patientId: patient.id,
  appointmentId: id,
  displayId,
  consultDateTime: momentText(at),
  consultMode: mode,
  hospitalId: doctor.hospital.id,
  hospitalName: doctor.hospital.name,
  _Vari: false,
  planDetails: plan,
});

type ConsultedArguments = { patientMobile?: Maybe<string>; offset?: Maybe<number>; limit?: Maybe<number> };

export function getPatientPastConsultedDoctors(
  _: unknown,
  { patientMobile, offset, limit }: ConsultedArguments,
  context: Context,
) {
  ownMobile(context, patientMobile);
  // Null asks for the whole family. Repeated doctors are removed before paging, so offset and
  // limit count doctors, not consultations.
  const all = latestByDoctor(visible(context, null));
  const start = offset ?? 0;
  return all.slice(start, start + (limit ?? all.length)).map((one) => ({
    ...doctorRecord(originOf(context), one.doctor),
    packages: one.plan ? [{ id: one.plan.planId, name: packageOf(one.plan.planId)?.name }] : [],
    consultDetails: pastConsult(one),
  }));
}

type PlanArguments = { patientId: string; planId: string; subPlanId: string };

export function getPlanConsultedDoctorsForPatient(
  _: unknown,
  { patientId, planId, subPlanId }: PlanArguments,
  context: Context,
) {
  // The plan is filtered before the latest is picked; the other way round, a later consultation
  // outside the plan would hide the doctor. A match on planId proves that there is a plan, so
  // subPlanId needs no check.
  const underPlan = visible(context, patientId).filter(
    ({ plan }) => plan?.planId === planId && plan.subPlanId === subPlanId,
  );
  // The speciality's name is the doctor's own, but its identifier is the benefit of the plan asked
  // for.
  return latestByDoctor(underPlan).map((one) => ({
    ...doctorRecord(originOf(context), one.doctor),
    onBoardingSpecialtiesOfDoctorInPlan: [
      { specialityName: one.doctor.speciality.name, specialtyId: benefitIdOf(planId) },
    ],
    consultDetails: pastConsult(one),
  }));
}
