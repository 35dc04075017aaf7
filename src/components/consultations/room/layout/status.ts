/*
 * Picks one line of text for the room by the first rule that fits. Presence and status come before
 * the reason for a change, and that before the time left, so a cancelled appointment never shows
 * an expected time.
 */
import { AppConfig } from '@/config/AppConfig';
import { convertMinsToHrsMins, calendarRead, dateFormatterDDMM } from '@/helpers/dates';
import { countOf, ifKnown } from '@/helpers/text';
import { whyNotAsPlanned } from '../../appointments/whyNotAsPlanned';
import type { RoomState } from '../core/state';

const HOUR = 60;
const DAY = 24 * HOUR;

function delayIn(minutes = 0) {
  // A delay that is missing or not above 0 takes the configured one; others are kept from 5 to 60.
  if (minutes <= 0) return AppConfig.Configuration.CONSULT_DELAY_MINUTES;
  return Math.min(Math.max(minutes, 5), 60);
}

type Known = Pick<
  RoomState,
  'status' | 'appointmentState' | 'isDoctorInRoom' | 'isJuniorAttending' | 'habits'
>;

/** When the doctor is expected, or why not; empty when there is nothing to say. */
export function statusLine(state: Known, minutesToStart: number, time: string, wasOpenAtEntry: boolean) {
  const { status, habits } = state;
  // With a junior attending, the rules below still apply.
  if (state.isDoctorInRoom && !state.isJuniorAttending) return '';
  if (status === 'COMPLETED') return wasOpenAtEntry ? '' : 'Consult is completed';
  if (['IN_PROGRESS', 'PRESCRIPTION_PENDING'].includes(status)) return '';
  const reason = whyNotAsPlanned(state);
  if (reason) return reason;
  if (minutesToStart <= 0) return 'Joining soon';
  const isWithinDay = minutesToStart <= DAY;
  if (habits?.isDelayExpected && isWithinDay) {
    // At 11:30 with a delay of 3, the latest time is 11:35.
    const latest = calendarRead(time).add(delayIn(habits.delayMinutes), 'minute');
    return `Expected to join between ${dateFormatterDDMM(time, 'hh:mm A')} to ${latest.format('hh:mm A')}`;
  }
  // Exactly 60 minutes falls to the next rule, as does anything up to 1440.
  if (minutesToStart < HOUR) return `Expected to join in ${countOf(minutesToStart, 'minute')}`;
  if (isWithinDay) return `Expected to join in ${convertMinsToHrsMins(minutesToStart).trim()}`;
  return ifKnown`Consult on ${dateFormatterDDMM(time, 'DD/MM')} at ${dateFormatterDDMM(time, 'h:mm A')}`;
}
