/*
 * Words the time in which a doctor will call and decides whether an appointment is over. Case
 * sheets are first narrowed to those not written by juniors and put in order of version; the first
 * of them sets how many days follow-up questions stay open after the appointment.
 */
import dayjs from 'dayjs';
import { AppConfig } from '@/config/AppConfig';
import { calendarRead, instantRead, showDate, type Instant } from '@/helpers/dates';

export function getConsultDelayMessage(instant?: Instant, delay = 0) {
  const start = calendarRead(instant);
  // A positive delay is held between 5 and 60 minutes, so 0.5 gives 5 and 61 gives 60. Zero,
  // negative or missing delays take the configured length.
  const minutes =
    delay > 0 ? Math.min(Math.max(delay, 5), 60) : AppConfig.Configuration.CONSULT_DELAY_MINUTES;
  const end = start.add(minutes, 'minute');
  return `Doctor will call you between ${showDate(start, 'hh:mm A')} - ${showDate(end, 'hh:mm A')}`;
}

type CaseSheet = {
  doctorType?: string | null;
  version?: number | null;
  followUpAfterInDays?: string | number | null;
};

/** The senior doctors' case sheets, the newest version first. */
export function followUpChatDaysCaseSheet<
  Sheet extends CaseSheet,
  Given extends null | undefined = undefined,
>(caseSheets: readonly (Sheet | null | undefined)[] | Given) {
  // Null, undefined and an empty list go back as they came, which lets callers tell a missing list
  // from one without senior sheets.
  if (!caseSheets?.length) return caseSheets as Sheet[] | Given;
  // The filter makes a new array, so sorting does not reorder the caller's list.
  return caseSheets
    .filter((sheet): sheet is Sheet => !!sheet && sheet.doctorType !== 'JUNIOR')
    .sort((one, other) => (other.version ?? 1) - (one.version ?? 1));
}

/** An appointment is over when it was cancelled or its time for follow-up questions has run out. */
export function isPastAppointment(
  caseSheets: readonly (CaseSheet | null | undefined)[] | null | undefined,
  appointment: { status?: string | null; appointmentDateTime?: Instant },
) {
  // The text "0" is truthy and so means no days at all, while the number 0, an empty text or a
  // missing value gives 7.
  const days = Number(followUpChatDaysCaseSheet(caseSheets)?.[0]?.followUpAfterInDays || 7);
  const end = dayjs(instantRead(appointment.appointmentDateTime)).add(days, 'day');
  // An unreadable time makes the end NaN, and NaN compares as false, so only a cancellation makes
  // such an appointment past.
  return appointment.status === 'CANCELLED' || end.valueOf() <= Date.now();
}
