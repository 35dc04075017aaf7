import { instantRead, type Instant } from '@/helpers/dates';
import { startText } from '../startTime';
import type { ChangeableAppointment } from './types';

const MINUTE = 60_000;
const MOST_MOVES = 3;
/** Minutes before the start until which an appointment can be moved. */
const LAST_CALL = 15;

type Kind = Pick<ChangeableAppointment, 'appointmentType'>;

export const isOnline = ({ appointmentType }: Kind) => appointmentType === 'ONLINE';
/** The patient goes to the doctor, whom no consult room leads to. */
export const isVisit = ({ appointmentType }: Kind) => appointmentType === 'PHYSICAL';

/** The doctor's side asked for another time. */
export const isAwaitingMove = ({ appointmentState }: Pick<ChangeableAppointment, 'appointmentState'>) =>
  appointmentState === 'AWAITING_RESCHEDULE';

type Status = Pick<ChangeableAppointment, 'status'>;

/** The consultation was missed, by either side. */
const missed: readonly unknown[] = ['NO_SHOW', 'CALL_ABANDON'];

export const isMissed = ({ status }: Status) => missed.includes(status);

/** Somebody else has taken it over, as an appointment of its own. */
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

/** A move that the doctor's side caused is the doctor's. */
export const isMovedByDoctor = (appointment: ChangeableAppointment, lateAfter: number) =>
  isAwaitingMove(appointment) || (appointment.status === 'PENDING' && minutesTo(appointment) <= -lateAfter);

/** Screens offer a move until shortly before the start, and again when somebody did not come. */
export const mayBeMoved = (appointment: ChangeableAppointment, lateAfter: number) =>
  !isOver(appointment) &&
  (isMissed(appointment) || minutesTo(appointment) > LAST_CALL || isMovedByDoctor(appointment, lateAfter));

/** What the back end says of moving an appointment. */
export type MoveCheck = { rescheduleCount: number; isPaid: boolean };

export const isAtLimit = (appointment: ChangeableAppointment, check?: MoveCheck) =>
  !isAwaitingMove(appointment) && (check?.rescheduleCount ?? 0) >= MOST_MOVES;

/** Times that an appointment can still be moved without a charge, this one included. */
export const freeMoves = (check?: MoveCheck) => Math.max(1, MOST_MOVES - (check?.rescheduleCount ?? 0));

export const appointmentTime = (time: Instant) => startText(time, 'DD MMM h:mm A');
