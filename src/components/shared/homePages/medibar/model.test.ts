import { AppRoutes } from '@/common/routes';
import { sizeForLength, routeOf } from './model';

const appointment = (more: object) => ({ name: AppRoutes.Consult, params: expect.objectContaining(more) });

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

test.each([
  [40, 16],
  [41, 13],
  [55, 10],
  [61, 7],
])('a title of %d letters is drawn in size %d', (letters, size) => {
  expect(sizeForLength('x'.repeat(letters), 16)).toBe(size);
});
