/*
 * Decides what a found appointment says and what can be done about it. The functions are pure
 * choices over the record, except that dates are compared with today. Most of them are chains in
 * which the first fitting case wins, so the order of the checks is part of the rule. A button
 * carries a `way` instead of a handler, and the hook for the card's presses turns that into
 * navigation.
 */
import type { ComponentType } from 'react';
import { CTChat } from '@/components/ui/icons/CTChat';
import { common } from '@/config/strings/common';
import { isTodaysDate, isTomorrowsDate, dateFormatterDDMM } from '@/helpers/dates';
import { yearsText } from '@/helpers/consultations/doctorRecord';
import { followUpText, isActive, isFollowUp, isPast, minutesText } from '../card/facts';
import { isAwaitingMove, isHandedOver, isMissed, isOnline, isOver, isVisit } from '../changes/model';
import { whyNotAsPlanned } from '../whyNotAsPlanned';
import type { AppointmentRecord } from '../record';
import { isSoon } from '../startTime';

/** Where a button of a found appointment leads. */
export type Way = 'otherSlot' | 'visit' | 'room' | 'chat' | 'closedChat' | 'doctor' | 'book';
export type ResultButton = { title: string; way: Way; Icon?: ComponentType };
type ResultActions = { isSorry?: boolean; text?: string; buttons: ResultButton[] };

/** The appointments whose doctor and speciality, read as one text, hold the searched text. */
export function filterAppointments(appointments: AppointmentRecord[], text: string) {
  // Both sides are put in capitals, and no space joins name and speciality: "dasDer" finds "DR.
  // MIRA DASDERMATOLOGY", while "das der" does not.
  const wanted = text.toUpperCase();
  return appointments.filter(({ doctorInfo: doctor }) =>
    `${doctor?.displayName ?? ''}${doctor?.specialty?.name ?? ''}`.toUpperCase().includes(wanted),
  );
}

/**
 * The final status is asked first, so a cancelled appointment that had been rescheduled reads
 * "Cancelled".
 */
export function appointmentStatusLabel(appointment: AppointmentRecord) {
  const { status, appointmentState } = appointment;
  if (status === 'CANCELLED') return 'Cancelled';
  if (status === 'COMPLETED') return 'Completed';
  if (isHandedOver(appointment)) return 'Transferred';
  if (appointmentState === 'RESCHEDULE') return 'Rescheduled';
  return isFollowUp(appointment) ? 'Follow Up Appointment' : '';
}

export function capsuleText(appointment: AppointmentRecord, minutesToStart: number) {
  const { appointmentDateTime: time, appointmentType } = appointment;
  if (isFollowUp(appointment)) return appointmentType ?? '';
  // Asked before the day: at 11:59 PM an appointment at midnight reads "1 MIN" and not "TOMORROW,
  // 12:00 AM".
  if (isSoon(minutesToStart)) return minutesText(minutesToStart);
  if (isTomorrowsDate(time)) return `TOMORROW, ${dateFormatterDDMM(time, 'h:mm A')}`;
  return dateFormatterDDMM(time, isTodaysDate(time) ? 'h:mm A' : 'DD MMM, h:mm A');
}

export function detailOf(appointment: AppointmentRecord) {
  if (isFollowUp(appointment)) return dateFormatterDDMM(appointment.appointmentDateTime, 'DD MMM YYYY');
  const doctor = appointment.doctorInfo;
  // Empty parts are dropped, so the bar stands only between two texts.
  return [doctor?.specialty?.name?.toUpperCase(), yearsText(doctor?.experience)].filter(Boolean).join(' | ');
}

const bookFollowUp: ResultButton = { title: 'BOOK FOLLOW UP', way: 'book' };

export function actionsOf(appointment: AppointmentRecord): ResultActions {
  // Comes before `isPast`, as a missed appointment keeps its offer of another slot however old it
  // is. A wish to move counts only until the consultation is over; after that the cases below
  // apply.
  if (isMissed(appointment) || (isAwaitingMove(appointment) && !isOver(appointment)))
    return { isSorry: true, buttons: [{ title: 'PICK ANOTHER SLOT', way: 'otherSlot' }] };
  if (isHandedOver(appointment)) return { text: whyNotAsPlanned(appointment), buttons: [] };
  if (isPast(appointment)) return { buttons: pastButtons(appointment) };
  if (isActive(appointment))
    return isVisit(appointment)
      ? { buttons: [{ title: 'VIEW DETAILS', way: 'visit' }] }
      : { text: consultHint(appointment), buttons: [roomButton(appointment)] };
  // What is left is neither past nor active. An online one can still be written to, while a visit
  // offers the next booking first and its details second.
  if (isOnline(appointment))
    return {
      text: followUpText(appointment),
      buttons: [{ title: 'Send Message', way: 'chat', Icon: CTChat }],
    };
  return { buttons: [bookFollowUp, { title: 'VIEW DETAILS', way: 'doctor' }] };
}

/**
 * After a cancellation there are no details to view, only a new booking.
 */
const pastButtons = (appointment: AppointmentRecord): ResultButton[] =>
  appointment.status === 'CANCELLED'
    ? [{ title: common.bookAgain, way: 'book' }]
    : [{ title: 'VIEW DETAILS', way: isOnline(appointment) ? 'closedChat' : 'doctor' }, bookFollowUp];

const roomButton = ({ isConsultStarted }: AppointmentRecord): ResultButton => ({
  title: isConsultStarted ? common.continueConsult : common.prepareForConsult,
  way: 'room',
});

/**
 * The junior doctor's questions matter only once the consultation has started; before that the
 * hint is about vitals.
 */
function consultHint({ isConsultStarted, isJdQuestionsComplete }: AppointmentRecord) {
  if (!isConsultStarted) return common.fillVitalsText;
  return isJdQuestionsComplete ? common.gotoConsultRoomText : common.gotoConsultRoomJuniorDrText;
}
