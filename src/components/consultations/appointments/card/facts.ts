import { followUpChatDaysCaseSheet, isPastAppointment } from '@/helpers/consultations/appointments';
import { calendarRead, getDiffInDays } from '@/helpers/dates';
import { countOf } from '@/helpers/text';
import { isAwaitingMove, isMissed, isOnline } from '../changes/model';
import { followUpDaysIn, type AppointmentRecord } from '../record';

/** Facts about an appointment that the cards of the list and those of the search both show. */

export const isFollowUp = (appointment: AppointmentRecord) => appointment.isFollowUp === 'true';

/** The consultation did not come about, or the doctor asks for another time. */
export const needsOtherSlot = (appointment: AppointmentRecord) =>
  isMissed(appointment) || (isAwaitingMove(appointment) && appointment.status === 'PENDING');

export const isActive = ({ status }: AppointmentRecord) => status === 'PENDING' || status === 'IN_PROGRESS';

export const isOpen = (appointment: AppointmentRecord) =>
  isActive(appointment) || isMissed(appointment) || isAwaitingMove(appointment);

/** Nothing more comes of it: the doctor answers no questions, or never did after this one. */
export const isPast = (appointment: AppointmentRecord) =>
  isPastAppointment(appointment.caseSheet, appointment) ||
  (appointment.status === 'COMPLETED' && followUpDaysIn(appointment.caseSheet) === 0);

export const minutesText = (minutes: number) => countOf(minutes, 'MIN', 'MINS');

export const placeOf = (appointment: AppointmentRecord) =>
  isOnline(appointment)
    ? 'Online Consultation'
    : appointment.doctorInfo?.doctorHospital?.[0]?.facility?.name || 'Physical Consultation';

/** The medicines of the last prescription. */
export const medicinesOf = ({ caseSheet }: AppointmentRecord) =>
  (followUpChatDaysCaseSheet(caseSheet)?.[0]?.medicinePrescription ?? [])
    .flatMap((line) => line?.medicineName || [])
    .join(', ');

/** How long the patient can still write to the doctor. */
export function followUpText({ appointmentDateTime, caseSheet }: AppointmentRecord) {
  const days = (followUpDaysIn(caseSheet) ?? 7) + 1;
  const end = calendarRead(appointmentDateTime).startOf('day').add(days, 'day');
  const left = getDiffInDays(end.toDate());
  if (!(left > 0)) return '';
  return `You can follow up with the doctor via text (${countOf(left, 'day')} left)`;
}
