import { dateFormatterDDMM } from '@/helpers/dateDisplay';
import { instantRead, isTodaysDate, type Instant } from '@/helpers/dates';
import type { ChangeableAppointment } from './types';

const MINUTE = 60_000;
const MOST_MOVES = 3;

export const isOnline = ({ appointmentType }: ChangeableAppointment) => appointmentType === 'ONLINE';

/** The doctor's side asked for another time. */
export const isAwaitingMove = ({ appointmentState }: ChangeableAppointment) =>
  appointmentState === 'AWAITING_RESCHEDULE';

/** The consultation did not take place yet, or was not to be had. */
const openStatuses: readonly unknown[] = ['PENDING', 'NO_SHOW', 'CALL_ABANDON'];

export const isOpenForMove = (appointment: ChangeableAppointment) =>
  isAwaitingMove(appointment) ||
  openStatuses.includes(appointment.status) ||
  instantRead(appointment.appointmentDateTime) > Date.now();

/** A move that the doctor's side caused is the doctor's. */
export function isMovedByDoctor(appointment: ChangeableAppointment, lateAfter: number) {
  const minutesToStart = (instantRead(appointment.appointmentDateTime) - Date.now()) / MINUTE;
  return isAwaitingMove(appointment) || (appointment.status === 'PENDING' && minutesToStart <= -lateAfter);
}

/** What the back end says of moving an appointment. */
export type MoveCheck = { rescheduleCount: number; isPaid: boolean };

export const isAtLimit = (appointment: ChangeableAppointment, check?: MoveCheck) =>
  !isAwaitingMove(appointment) && (check?.rescheduleCount ?? 0) >= MOST_MOVES;

/** Times that an appointment can still be moved without a charge, this one included. */
export const freeMoves = (check?: MoveCheck) => Math.max(1, MOST_MOVES - (check?.rescheduleCount ?? 0));

export const appointmentTime = (time: Instant) =>
  isTodaysDate(time)
    ? `Today, ${dateFormatterDDMM(time, 'hh:mm A')}`
    : dateFormatterDDMM(time, 'DD MMM h:mm A');
