import { LAST_CALL, MOST_MOVES } from '@/config/tables/appointmentLimits';
import { instantRead, type Instant } from '@/helpers/dates';
import { startText } from '../startTime';
import type { ChangeableAppointment } from './types';

const MINUTE = 60_000;

type Kind = Pick<ChangeableAppointment, 'appointmentType'>;

export const isOnline = ({ appointmentType }: Kind) => appointmentType === 'ONLINE';
/** The patient goes to the doctor's clinic; such an appointment has no consult room. */
export const isVisit = ({ appointmentType }: Kind) => appointmentType === 'PHYSICAL';

/** The doctor's side asked for another time. */
export const isAwaitingMove = ({ appointmentState }: Pick<ChangeableAppointment, 'appointmentState'>) =>
  appointmentState === 'AWAITING_RESCHEDULE';

type Status = Pick<ChangeableAppointment, 'status'>;

/** The consultation was missed, by either side. */
const missed: readonly unknown[] = ['NO_SHOW', 'CALL_ABANDON'];

export const isMissed = ({ status }: Status) => missed.includes(status);

/** Another doctor has taken the patient over, in an appointment of its own. */
export const isHandedOver = ({ status }: Status) => status === 'TRANSFERRED';
/** There will be no consultation with this doctor. */
export const isCalledOff = (appointment: Status) =>
  appointment.status === 'CANCELLED' || isHandedOver(appointment);
export const isOver = (appointment: Status) => appointment.status === 'COMPLETED' || isCalledOff(appointment);

export const isOpenForMove = (appointment: ChangeableAppointment) =>
  isAwaitingMove(appointment) ||
  isMissed(appointment) ||
  appointment.status === 'PENDING' ||
  instantRead(appointment.appointmentDateTime) > Date.now();

const minutesTo = ({ appointmentDateTime }: ChangeableAppointment) =>
  (instantRead(appointmentDateTime) - Date.now()) / MINUTE;

/** Whether a move counts as the doctor's: the doctor has asked for it, or is late. */
export const isMovedByDoctor = (appointment: ChangeableAppointment, lateAfter: number) =>
  isAwaitingMove(appointment) || (appointment.status === 'PENDING' && minutesTo(appointment) <= -lateAfter);

/** Screens offer a move until shortly before the start, and again when somebody did not come. */
export const mayBeMoved = (appointment: ChangeableAppointment, lateAfter: number) =>
  !isOver(appointment) &&
  (isMissed(appointment) || minutesTo(appointment) > LAST_CALL || isMovedByDoctor(appointment, lateAfter));

/** The back end's answer to whether an appointment can be moved. */
export type MoveCheck = { rescheduleCount: number; isPaid: boolean };

export const isAtLimit = (appointment: ChangeableAppointment, check?: MoveCheck) =>
  !isAwaitingMove(appointment) && (check?.rescheduleCount ?? 0) >= MOST_MOVES;

/** Times that an appointment can still be moved without a charge, this one included. */
export const freeMoves = (check?: MoveCheck) => Math.max(1, MOST_MOVES - (check?.rescheduleCount ?? 0));

export const appointmentTime = (time: Instant) => startText(time, 'DD MMM h:mm A');
