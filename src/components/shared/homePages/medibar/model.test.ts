/*
 * Checks how links of nudges become screens and how their second line is put together.
 */
import { AppRoutes } from '@/common/routes';
import { inTimeZones } from '../../../../../jest/timeZones';
import { routeOf, subtitleOf } from './model';

const appointment = (more: object) => ({ name: AppRoutes.Consult, params: expect.objectContaining(more) });

// Only the part between the first and second question mark counts as the id, so "doctor?d1?x"
// gives "d1". "doctor/d1" has no question mark, is looked up whole and finds no route.
test.each([
  ['chatroomredirect?a1', appointment({ redirectToChatRoom: true, redirectedAptmntId: 'a1' })],
  ['appointmentdetailphysical?a1', appointment({ redirectAppointmentType: 'PHYSICAL' })],
  ['appointmentdetail', appointment({ redirectToApmntDetail: true, redirectedAptmntId: undefined })],
  ['doctor?d1?x', { name: AppRoutes.DoctorDetails, params: { doctorId: 'd1' } }],
  ['doctor/d1', undefined],
])('%s leads to its screen', (link, route) => {
  expect(routeOf(`vudovuderovozi://${link}`)).toEqual(route);
  expect(routeOf(`https://site.test/${link}`)).toBeUndefined();
});

inTimeZones(() => {
  test('the time of an appointment is written by the clock of the phone', () => {
    // Month 5 is June. The moment is built in local time and sent as UTC, so each zone must read
    // 1:00 PM again.
    const subtitle_2 = new Date(2024, 5, 14, 13).toISOString();
    expect(subtitleOf({ subtitle_1: 'For Meera', subtitle_2 })).toBe('For Meera · 14 Jun 2024, 1:00 PM');
  });
});

test('what is no time stands as it came', () => {
  const nudge = { subtitle_1: 'For Meera', subtitle_2: 'Your prescription follows' };
  expect(subtitleOf(nudge)).toBe('For Meera · Your prescription follows');
});
