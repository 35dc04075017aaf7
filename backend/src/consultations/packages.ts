/*
 * Books a video consultation that a bought package pays for. One consultation is taken from the
 * package first, then the soonest free doctor of its speciality is sought; if none can be had, the
 * consultation is given back. Otherwise the appointment is made, its slot taken, and the
 * appointment stored and confirmed, in that order. Failures of the package or the search come back
 * as an answer with `isError`, not as a thrown error.
 */
import { isOnBadDay } from '../core/accounts.ts';
import {
  benefitIdOf,
  packageOf,
  returnConsultation,
  takeConsultation,
  type BoughtPackage,
} from '../core/consultPackages.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { keep, newAppointment, type Plan } from './appointments.ts';
import { confirm } from './booking.ts';
import { doctors } from './doctors.ts';
import { momentText, nextSlot, takeSlot } from './slots.ts';

type PackageArguments = {
  patientId: string;
  doctorIds?: (string | null)[] | null;
  subscriptionOrderDetails?: { userSubscriptionId?: string | null; benefitId?: string | null } | null;
};

/** How an appointment names the package that pays for it. */
export function planFrom({ id, planId, subPlanId }: BoughtPackage): Plan {
  // A package that is no longer known gives an empty name.
  const specialtyName = packageOf(planId)?.speciality ?? '';
  return {
    planId,
    subPlanId,
    benefitId: benefitIdOf(planId),
    specialtyName,
    plansPurchasedWith: 'CONSULT_PACKAGE',
    packageId: id,
  };
}

/**
 * The reason travels as JSON text inside the `error` field, so a client has to parse it.
 */
const no = (message: string) => ({ isError: true, error: JSON.stringify({ message }) });

/** The next doctor of the package's speciality who is free; one of `doctorIds` when they are given. */
function nextDoctor(speciality: string, doctorIds: PackageArguments['doctorIds']) {
  // Slots are sought from five minutes ahead, not from this moment.
  const from = Date.now() + 5 * MINUTE;
  return doctors
    .filter(
      (doctor) =>
        doctor.speciality.name === speciality && (!doctorIds?.length || doctorIds.includes(doctor.id)),
    )
    .flatMap((doctor) => ({ doctor, at: nextSlot(doctor, 'ONLINE', from) ?? Infinity }))
    .filter(({ at }) => at < Infinity)
    .toSorted((one, other) => one.at - other.at)[0];
}

export function bookFreeAppointmentForPharmacy(
  _: unknown,
  { patientId, doctorIds, subscriptionOrderDetails: order }: PackageArguments,
  context: Context,
) {
  const account = signedIn(context);
  const patient = ownPerson(context, patientId);
  // From here on the consultation is spent, so a way out without a booking has to return it, as
  // the branch for no doctor does.
  const taken = takeConsultation(account, order?.userSubscriptionId);
  if (!taken.from) return no(taken.reason);
  const { id, planId } = taken.from;
  const { speciality = '', oneTap } = packageOf(planId) ?? {};
  const benefitId = benefitIdOf(planId);
  // On a bad day no doctor is free at once.
  const isNobodyFree = oneTap && isOnBadDay(account);
  // The search is skipped when the order names another benefit than the package's. The refusal
  // below tells the two cases apart by the same comparison.
  const next =
    order?.benefitId === benefitId && !isNobodyFree ? nextDoctor(speciality, doctorIds) : undefined;
  if (!next) {
    returnConsultation(account, id);
    return no(order?.benefitId === benefitId ? 'NO_DOCTOR_AVAILABLE' : 'INVALID_BENEFIT');
  }
  const appointment = newAppointment({
    account,
    patient,
    ...next,
    mode: 'ONLINE',
    status: 'PENDING',
    plan: planFrom(taken.from),
  });
  // The slot is taken in the name of the appointment, so the appointment must exist first to
  // supply its id.
  takeSlot(next.doctor, 'ONLINE', next.at, appointment.id);
  keep(appointment);
  confirm(appointment);
  return {
    appointmentId: appointment.id,
    displayId: appointment.displayId,
    appointmentDateTime: momentText(next.at),
    doctorId: next.doctor.id,
    doctorName: next.doctor.name,
    isError: false,
    error: null,
  };
}
