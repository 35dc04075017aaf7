import type { Maybe } from '@/common/maybe';
import type { GET_APPOINTMENT_SUMMARY } from '@/graphql/documents/consultations/appointments';
import type { ResultOf } from '@/graphql/graphql';
import { PossiblePaymentInfoFormats as formats } from '@/config/tables/paymentInfoFormats';
import type { ChangeableAppointment } from '../changes/types';
import { startText } from '../startTime';

export type OnlineAppointment = ChangeableAppointment & {
  patientName?: Maybe<string>;
  /** The patient's name in a push message, which has no `patientName`. */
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

/** `isWaived`: the amount need not be paid, and shows struck out. */
export type ShownLine = PaymentLine & { isWaived?: boolean };

export const timeText = ({ appointmentDateTime: time }: OnlineAppointment) =>
  startText(time, 'DD MMM YYYY, h:mm A');

export const isRefundUnderway = ({ format }: PaymentLine) => format === formats.REFUND_INITIATED;

/** The line about the refund for a cancelled consultation. */
export const refundIn = (lines: PaymentLine[]) =>
  lines.find((line) => line.format === formats.REFUND_PROCESSED || isRefundUnderway(line));

export const linesOf = (summary?: Summary) =>
  (summary?.appointmentPaymentInfo ?? []).filter((line): line is PaymentLine => line !== null);
