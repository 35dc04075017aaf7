import type { GET_APPOINTMENT_SUMMARY } from '@/graphql/documents/consultations/appointments';
import type { ResultOf } from '@/graphql/graphql';
import { PossiblePaymentInfoFormats as formats } from '@/config/tables/paymentInfoFormats';
import { dateFormatterDDMM } from '@/helpers/dateDisplay';
import { instantRead, isTodaysDate } from '@/helpers/dates';
import { isAwaitingMove } from '../changes/model';
import type { ChangeableAppointment } from '../changes/types';

type Maybe<Value> = Value | null | undefined;

export type OnlineAppointment = ChangeableAppointment & {
  patientName?: Maybe<string>;
  /** Messages to the phone know the patient by this alone. */
  patientInfo?: Maybe<{ firstName?: Maybe<string>; lastName?: Maybe<string> }>;
  isFollowUp?: Maybe<string | boolean>;
  isConsultStarted?: Maybe<boolean>;
};

export type OnlineDetailsParams = {
  data: OnlineAppointment;
  /** "notification" offers another time at once, "cancel" asks whether to cancel. */
  from?: string;
};

export type Summary = NonNullable<ResultOf<typeof GET_APPOINTMENT_SUMMARY>['getAppointmentSummary']>;
export type PaymentLine = NonNullable<NonNullable<Summary['appointmentPaymentInfo']>[number]>;

const MINUTE = 60_000;
/** Minutes before the start until which an appointment can be moved. */
const LAST_CALL = 15;
/** Minutes after the start from which the doctor counts as late. */
export const LATE_AFTER = 10;

/** The consultation was missed, by either side. */
const missed: readonly unknown[] = ['NO_SHOW', 'CALL_ABANDON'];

export function mayBeMoved(appointment: OnlineAppointment) {
  const { appointmentDateTime, status } = appointment;
  const minutesToStart = (instantRead(appointmentDateTime) - Date.now()) / MINUTE;
  return (
    isAwaitingMove(appointment) ||
    missed.includes(status) ||
    minutesToStart > LAST_CALL ||
    (status === 'PENDING' && minutesToStart <= -LATE_AFTER)
  );
}

export const timeText = ({ appointmentDateTime: time }: OnlineAppointment) =>
  isTodaysDate(time)
    ? `Today, ${dateFormatterDDMM(time, 'hh:mm A')}`
    : dateFormatterDDMM(time, 'DD MMM YYYY, h:mm A');

export const isRefundUnderway = ({ format }: PaymentLine) => format === formats.REFUND_INITIATED;

/** What became of the money for a cancelled consultation. */
export const refundIn = (lines: PaymentLine[]) =>
  lines.find((line) => line.format === formats.REFUND_PROCESSED || isRefundUnderway(line));

export const linesOf = (summary?: Summary) =>
  (summary?.appointmentPaymentInfo ?? []).filter((line): line is PaymentLine => line !== null);
