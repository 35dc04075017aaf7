import { randomUUID } from 'node:crypto';
import { perAccount, type Account, type Person } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { returnConsultation } from '../core/consultPackages.ts';
import { refuse } from '../core/errors.ts';
import { releaseCredits } from '../core/healthCredits.ts';
import { round } from '../core/money.ts';
import { owedAlong, type Payment, type Purchase, type Refund, type Standing } from '../core/purchases.ts';
import { giveBack } from '../core/refunds.ts';
import type { Doctor, Mode } from './doctors.ts';
import { newDocumentName } from '../core/documents.ts';
import { freeSlot } from './slots.ts';

/** How long a time is kept for somebody who has not paid. */
const HELD = 10 * MINUTE;
/** So long after its start a clinic visit is over, and an absent patient has missed the consultation. */
const LATEST = 30 * MINUTE;

export type Plan = {
  planId: string;
  subPlanId: string;
  plansPurchasedWith: string;
  /** The bought package. */
  packageId: string;
  benefitId: string;
  specialtyName: string;
};

export type Costs = {
  price: number;
  bookingFee: number;
  couponCode: string | null;
  discount: number;
  /** Health credits that members get once the consultation is over. */
  cashback?: number;
  /** What the coupon brings besides, also to others. */
  couponCashback?: number;
};

/** `told` is what the patient has written to the doctor. */
type CaseSheet = { id: string; file: string; at: number; told?: string };

export type Appointment = {
  id: string;
  displayId: number;
  account: Account;
  patient: Person;
  doctor: Doctor;
  mode: Mode | 'BOTH';
  at: number;
  bookedAt: number;
  status:
    | 'PAYMENT_PENDING'
    | 'PAYMENT_PENDING_PG'
    | 'PAYMENT_FAILED'
    | 'PAYMENT_ABORTED'
    | 'PENDING'
    | 'IN_PROGRESS'
    | 'PRESCRIPTION_PENDING'
    | 'COMPLETED'
    | 'CANCELLED'
    | 'NO_SHOW'
    | 'REQUESTED'
    | 'TRANSFERRED';
  state: 'NEW' | 'AWAITING_RESCHEDULE' | 'RESCHEDULE' | 'AWAITING_TRANSFER' | 'TRANSFER';
  rescheduleCount: number;
  costs: Costs;
  purchase?: Purchase;
  plan?: Plan;
  /** The consultation that this one follows up, or takes the place of. */
  followsUp?: string;
  replaces?: string;
  location?: { city: string; pincode: string };
  answeredQuestions: boolean;
  /** The patient need not be asked again to share health records. */
  hidesRecordNudge?: boolean;
  isPatientPresent: boolean;
  /** The doctor, or a junior doctor of the team. */
  isDoctorPresent?: boolean;
  caseSheet?: CaseSheet;
  /** The other time that the doctor asks for. */
  proposal?: { at: number; reason: string };
  /** The colleague whom the doctor offers instead, and from when. */
  transfer?: { id: string; doctor: Doctor; at: number };
  /** When the patient cancelled it. */
  cancelledAt?: number;
};

let lastNumber = 2_104_000;

const byId = new Map<string, Appointment>();

/** An appointment of any account, for what happens without a signed-in user. */
export const anyAppointment = (id: string) => byId.get(id);

export function newAppointment(
  given: Pick<Appointment, 'account' | 'patient' | 'doctor' | 'mode' | 'at' | 'status'> &
    Partial<Appointment>,
) {
  const appointment: Appointment = {
    id: randomUUID(),
    displayId: ++lastNumber,
    bookedAt: Date.now(),
    state: 'NEW',
    rescheduleCount: 0,
    costs: { price: 0, bookingFee: 0, couponCode: null, discount: 0 },
    answeredQuestions: false,
    isPatientPresent: false,
    ...given,
  };
  byId.set(appointment.id, appointment);
  return appointment;
}

export const newCaseSheet = (at: number, told?: string): CaseSheet => ({
  id: randomUUID(),
  file: newDocumentName(),
  at,
  told,
});

export const toPay = ({ costs: { price, bookingFee, discount } }: Appointment) =>
  round(price - discount + bookingFee);

/** What the hospital asks for beside the visit: a membership that was bought along. */
export const toPayAlong = ({ purchase }: Appointment) => (purchase ? owedAlong(purchase) : 0);

/** The doctor has written what was found, and what to take. */
export function prescribe(appointment: Appointment, at: number, told?: string) {
  appointment.caseSheet = newCaseSheet(at, told);
  appointment.patient.isConsulted = true;
}

/** Brings the status up to date: unpaid bookings end, clinic visits take place, absent patients are noted. */
function catchUp(appointment: Appointment) {
  const now = Date.now();
  const { at, status, mode } = appointment;
  if (status === 'PAYMENT_PENDING' && now > appointment.bookedAt + HELD) {
    appointment.status = 'PAYMENT_ABORTED';
    freeSlot(appointment.doctor, at, appointment.id);
  }
  if (status === 'PENDING' && !appointment.state.startsWith('AWAITING') && now > at + LATEST) {
    if (mode !== 'ONLINE') {
      appointment.status = 'COMPLETED';
      prescribe(appointment, at + LATEST);
    } else if (!appointment.isPatientPresent) appointment.status = 'NO_SHOW';
  }
  return appointment;
}

/** What an account has already consulted at its first request; the demonstration fills it. */
export const history: { of: (account: Account) => Appointment[] } = { of: () => [] };

const lists = perAccount((account): Appointment[] => history.of(account));

/** All appointments of an account, in no order. */
export const appointmentsOf = (account: Account) => lists(account).map(catchUp);

export const keep = (appointment: Appointment) => void lists(appointment.account).push(appointment);

const unpaid: readonly Appointment['status'][] = ['PAYMENT_PENDING', 'PAYMENT_FAILED', 'PAYMENT_ABORTED'];

/**
 * Who left without paying, or could not pay, and books the same time again gets it: the new booking takes the old
 * one's place, which can no longer be paid.
 */
export function dropUnpaid(account: Account, doctor: Doctor, at: number) {
  const all = lists(account);
  const left = (one: Appointment) => unpaid.includes(one.status) && one.doctor === doctor && one.at === at;
  for (const hold of all.filter(left)) {
    // A payment that was tried stays in the history.
    if (hold.status === 'PAYMENT_PENDING') all.splice(all.indexOf(hold), 1);
    freeSlot(doctor, at, hold.id);
    if (!hold.purchase) continue;
    hold.purchase.isWithdrawn = true;
    releaseCredits(account, hold.purchase.paymentOrderId);
  }
}

/** An appointment of the signed-in account; refuses an identifier of anybody else. */
export function ownAppointment(context: Context, id: string | null | undefined) {
  const appointment = appointmentsOf(signedIn(context)).find((one) => one.id === id);
  if (!appointment) throw refuse('INVALID_APPOINTMENT_ID');
  return appointment;
}

export const endings: Record<Exclude<Payment['status'], 'TXN_SUCCESS'>, Appointment['status']> = {
  PENDING: 'PAYMENT_PENDING_PG',
  TXN_FAILURE: 'PAYMENT_FAILED',
  TXN_ABORTED: 'PAYMENT_ABORTED',
};

export const isBooked = ({ status }: Appointment) => !status.startsWith('PAYMENT') && status !== 'REQUESTED';
const isOver = ({ status }: Appointment) => ['COMPLETED', 'CANCELLED', 'TRANSFERRED'].includes(status);
export const isExpected = (appointment: Appointment) => isBooked(appointment) && !isOver(appointment);

/** Who has the payment by now: a colleague may have taken the consultation over. */
const latestOf = ({ account, purchase }: Appointment) =>
  purchase && appointmentsOf(account).findLast((one) => one.purchase === purchase);

/** What became of a purchase. */
export function standingOf(appointment: Appointment): Standing {
  const { at } = appointment;
  const latest = latestOf(appointment);
  if (latest?.status === 'CANCELLED' || (latest?.status.startsWith('PAYMENT') && at < Date.now()))
    return 'gone';
  return latest?.status === 'COMPLETED' ? 'received' : 'awaited';
}

/** Ends an appointment before it took place, and gives back what was paid for it. */
export function withdraw(appointment: Appointment, at = Date.now()): Refund | undefined {
  const { account, purchase, plan, doctor, id } = appointment;
  appointment.status = 'CANCELLED';
  freeSlot(doctor, appointment.at, id);
  if (plan) return returnConsultation(account, plan.packageId);
  return giveBack(purchase, purchase?.orderIds[0] ?? '', { at, reason: 'Consultation cancelled' });
}
