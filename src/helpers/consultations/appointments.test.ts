/*
 * Checks the wording of the call window and the rules that decide when an appointment is over. The
 * clock is set before each test, so the spans given to the helper for instants count from a known
 * moment. The cases sit on both sides of each limit, one millisecond apart where a follow-up
 * window closes.
 */
import dayjs from 'dayjs';
import { inTimeZones, setClock } from '../../../jest/timeZones';
import { AppConfig } from '@/config/AppConfig';
import { DAY } from '@/helpers/dates';
import * as appointments from './appointments';

/**
 * Reads the clock when called, so inside a test it counts from the time that was set; a negative
 * span gives an instant in the past.
 */
const later = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString();

inTimeZones(() => {
  beforeEach(() => setClock('2024-06-14T10:00:00'));
  afterEach(() => jest.useRealTimers());

  // Zero and negative delays fall back to the configured minutes, read from the configuration here
  // too so that the test holds when that setting changes. Positive ones are held between 5 and 60.
  test.each([
    [0, AppConfig.Configuration.CONSULT_DELAY_MINUTES],
    [-3, AppConfig.Configuration.CONSULT_DELAY_MINUTES],
    [0.5, 5],
    [5, 5],
    [6, 6],
    [60, 60],
    [61, 60],
  ])('a delay of %d minutes opens a window of %d', (delay, minutes) => {
    const end = dayjs('2024-06-14T10:00:00').add(minutes, 'minute').format('hh:mm A');
    expect(appointments.getConsultDelayMessage('2024-06-14T10:00:00', delay)).toBe(
      `Doctor will call you between 10:00 AM - ${end}`,
    );
  });

  test('follow-up questions end with the window of the newest senior case sheet', () => {
    const sheets = [
      { doctorType: 'SENIOR', followUpAfterInDays: '3' },
      null,
      { doctorType: 'JUNIOR', version: 9, followUpAfterInDays: '30' },
      { doctorType: 'SENIOR', version: 2, followUpAfterInDays: '5' },
    ];
    // The sheet without a version counts as version 1 and so comes after version 2; the junior's
    // version 9 is left out before sorting.
    expect(appointments.followUpChatDaysCaseSheet(sheets)).toEqual([sheets[3], sheets[0]]);
    expect(appointments.followUpChatDaysCaseSheet(undefined)).toBeUndefined();

    const isPast = (given: typeof sheets | null, span: number, status = 'COMPLETED') =>
      appointments.isPastAppointment(given, { status, appointmentDateTime: later(span) });
    // The version 2 sheet grants 5 days: a window that ends exactly now is over, one that ends a
    // millisecond later is not.
    expect([isPast(sheets, -5 * DAY), isPast(sheets, -5 * DAY + 1)]).toEqual([true, false]);
    // With no sheets, or a junior's alone, the window is 7 days; the junior's 30 do not count.
    expect([isPast(null, -7 * DAY), isPast([sheets[2] ?? null], -7 * DAY + 1)]).toEqual([true, false]);
    expect(isPast([{ doctorType: 'SENIOR', followUpAfterInDays: '0' }], 0)).toBe(true);
    expect(isPast(null, DAY, 'CANCELLED')).toBe(true);
    // An unreadable time never counts as past by itself.
    expect(appointments.isPastAppointment(null, { appointmentDateTime: 'soon' })).toBe(false);
  });
});
