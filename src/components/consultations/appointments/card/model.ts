/*
 * Turns an appointment record and the minutes to its start into what a card shows: a status label,
 * a time, a hint and buttons. Everything is computed from the arguments, with no state kept
 * between calls. The label feeds the decision whether to count minutes, and that in turn feeds the
 * time text. The buttons come from a chain of checks in which the first match wins, so the order
 * of the checks is part of the rules. A button carries only a title and a way, and whoever handles
 * the press turns the way into navigation.
 */
import { appointments } from '@/config/strings/appointments';
import { common } from '@/config/strings/common';
import { getDate, isTomorrowsDate, dateFormatterDDMM } from '@/helpers/dates';
import { ifKnown } from '@/helpers/text';
import { isHandedOver, isOnline, isVisit } from '../changes/model';
import { whyNotAsPlanned } from '../whyNotAsPlanned';
import type { AppointmentRecord } from '../record';
import { isSoon } from '../startTime';
import {
  followUpText,
  isActive,
  isFollowUp,
  isOpen,
  isPast,
  medicinesOf,
  minutesText,
  needsOtherSlot,
} from './facts';

/** Where a button of the card leads. */
export type Way =
  'otherSlot' | 'room' | 'chat' | 'prescription' | 'visit' | 'pastDetails' | 'doctor' | 'bookAgain';

/**
 * The title is more than a caption: the press handler receives it too, and compares it with the
 * shared strings to choose what to record.
 */
export type CardButton = { title: string; way: Way };

/** The buttons of an appointment's card, the most likely one last. */
type CardActions = {
  /** Apologises for an appointment that could not take place. */
  isSorry?: boolean;
  text?: string;
  buttons: CardButton[];
};

/**
 * A final status wins over the state of a move: a cancelled appointment still marked
 * AWAITING_RESCHEDULE is 'Cancelled', not 'Rescheduled'. One that matches nothing, such as a
 * no-show that is no follow-up, gets an empty label.
 */
export function getStatusLabel(appointment: AppointmentRecord) {
  const { status, appointmentState = '' } = appointment;
  if (status === 'CANCELLED') return 'Cancelled';
  if (status === 'COMPLETED') return 'Completed';
  if (isHandedOver(appointment)) return 'Transferred';
  // The default above replaces only undefined, so a null state is caught here.
  if (['RESCHEDULE', 'AWAITING_RESCHEDULE'].includes(appointmentState ?? '')) return 'Rescheduled';
  if (isActive(appointment)) return 'Active';
  return isFollowUp(appointment) ? 'Follow Up Appointment' : '';
}

/**
 * The label has to be 'Active' as well, so an appointment waiting for a new time never counts down
 * to the old one.
 */
export const startsSoon = (appointment: AppointmentRecord, minutesToStart: number) =>
  isSoon(minutesToStart) && getStatusLabel(appointment) === 'Active';

/**
 * Minutes come before the day: an active appointment at 00:05, seen at 23:55, reads '10 MINS' and
 * not 'TOMORROW'.
 */
export function timeText(appointment: AppointmentRecord, minutesToStart: number) {
  const time = appointment.appointmentDateTime;
  if (startsSoon(appointment, minutesToStart)) return minutesText(minutesToStart);
  return isTomorrowsDate(time) ? `TOMORROW, ${dateFormatterDDMM(time, 'h:mm A')}` : ifKnown`${getDate(time)}`;
}

export const previousPrescription = (appointment: AppointmentRecord) =>
  isFollowUp(appointment) ? medicinesOf(appointment) : '';

/**
 * The checks run from the exceptional to the ordinary. A no-show is offered another slot however
 * long ago it was, because that check comes before the one for past appointments. A cancelled
 * appointment whose doctor had asked for another time passes the first check, which wants PENDING
 * for that, and ends among the past ones.
 */
export function actionsOf(appointment: AppointmentRecord, minutesToStart: number): CardActions {
  const { caseSheet } = appointment;
  const isAtClinic = isVisit(appointment);
  if (needsOtherSlot(appointment))
    return { isSorry: true, buttons: [{ title: appointments.pick_another_slot, way: 'otherSlot' }] };
  if (isHandedOver(appointment)) return { text: whyNotAsPlanned(appointment), buttons: [] };
  if (isPast(appointment)) return pastActions(appointment);

  const details: CardButton = { title: 'VIEW DETAILS', way: isAtClinic ? 'visit' : 'doctor' };
  if (isOpen(appointment) && isAtClinic) return { buttons: [details] };
  // Clinic visits have returned by now, so the hints about the consult room do not reach them.
  if (isOpen(appointment))
    return {
      text: getConsultHint(appointment, minutesToStart),
      buttons: [{ title: roomTitle(appointment), way: 'room' }],
    };

  // What gets this far is neither open nor past, such as a completed consultation whose doctor
  // still answers. One sheet sent to the patient is enough for the button, and a record without
  // sheets has none.
  const prescription: CardButton[] = caseSheet?.some((sheet) => sheet?.sentToPatient)
    ? [{ title: common.viewPrescription, way: 'prescription' }]
    : [];
  if (isOnline(appointment))
    return {
      text: followUpText(appointment),
      buttons: [...prescription, { title: 'Send Message', way: 'chat' }],
    };
  return { buttons: isAtClinic ? [...prescription, details] : [bookFollowUp, details] };
}

/**
 * Declared below its first use, which works because the functions read it only when called, after
 * the module has loaded.
 */
const bookFollowUp: CardButton = { title: 'BOOK FOLLOW UP', way: 'bookAgain' };

/**
 * A cancelled appointment gets one button and its own text. The others share two buttons, and only
 * a completed one adds a hint.
 */
function pastActions({ status }: AppointmentRecord): CardActions {
  if (status === 'CANCELLED')
    return { text: common.bookAnotherSlot, buttons: [{ title: common.bookAgain, way: 'bookAgain' }] };
  return {
    text: status === 'COMPLETED' ? common.bookFollowUp : undefined,
    buttons: [{ title: 'VIEW DETAILS', way: 'pastDetails' }, bookFollowUp],
  };
}

/**
 * The senior consultation is checked first because the other flags may be set along with it. The
 * names of the strings do not match their wording: the tests expect 'CONTINUE CONSULT' from the
 * first and 'GO TO CONSULT ROOM' from the second.
 */
function roomTitle(appointment: AppointmentRecord) {
  if (appointment.isSeniorConsultStarted) return common.consultRoom;
  return appointment.isConsultStarted || appointment.isAutomatedQuestionsComplete
    ? common.continueConsult
    : common.prepareForConsult;
}

function getConsultHint(appointment: AppointmentRecord, minutesToStart: number) {
  const { isConsultStarted, isAutomatedQuestionsComplete, isSeniorConsultStarted } = appointment;
  // From 1 to 30 minutes before the start. At 0 or below, the progress of the consultation decides
  // again.
  const isNear = minutesToStart > 0 && minutesToStart <= 30 && isActive(appointment);
  if (isNear || appointment.doctorInfo?.skipAutoQuestions) return common.mentionReports;
  // Finished questions do not suffice without a started consultation: such a record still gets the
  // vitals text, though its button already leads to the room.
  if (!isConsultStarted || !(isAutomatedQuestionsComplete || isSeniorConsultStarted))
    return common.fillVitalsText;
  return isSeniorConsultStarted ? common.joinConsultRoom : common.mentionReports;
}
