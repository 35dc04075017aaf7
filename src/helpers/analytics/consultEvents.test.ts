/*
 * Checks the consultation events and the medibar event by running them through the reported helper
 * and reading what was recorded, in the order of the calls. The second test also steers the stored
 * time of the last report, on which the medibar event depends.
 */
import { reported } from '../../../jest/reported';
import { storage } from '@/platform/storage';
import {
  postAppointmentCleverTapEvents,
  postConsultSearchCleverTapEvent,
  postCTConsultAPIError,
  postDoctorShareCleverTapEvents,
} from './consultEvents';
import { postMedibarViewedEvent } from './homeEvents';

test('searching, sharing and cancelling', async () => {
  // Seven doctors, so that the full count and the list of names, which stops after five, can be
  // told apart.
  const doctors = [1, 2, 3, 4, 5, 6, 7].map((n) => ({ displayName: `Dr ${n}` }));
  const appointment = { appointmentType: 'ONLINE', appointmentDateTime: '2026-03-01T10:00:00.000Z' };
  const member = { orvanaSubscriptionId: 'M1' };
  const events = await reported(
    '9111120010',
    () => {
      postConsultSearchCleverTapEvent('skin', null, [], false, 'home', true, 'P1', doctors);
      // The two calls differ only in the last argument: left out it gives Yes for DOTH, while 0
      // gives No, so 0 must not be treated as missing.
      postDoctorShareCleverTapEvents({}, 'Consult share profile clicked', null, 'S1');
      postDoctorShareCleverTapEvents({}, 'Consult share profile clicked', null, 'S1', 0);
      // Clicking cancel reports the membership, but the cancellation itself doesn't, though both
      // get the same member.
      postAppointmentCleverTapEvents('Consult cancel clicked by patient', appointment, null, null, member);
      postAppointmentCleverTapEvents('Consult cancelled by patient', appointment, null, null, member);
      postCTConsultAPIError(null, 'Search', 'doctors', new Error('TIMEOUT'));
    },
    6,
  );
  const [search, shared, sharedLater, cancel, cancelled, failed] = events.map(({ data }) => data!);
  expect(search).toMatchObject({
    'Count of Doctors Suggested': 7,
    'Name of doctors suggested': 'Dr 1, Dr 2, Dr 3, Dr 4, Dr 5',
    'Patient age': expect.any(Number),
  });
  expect([shared!.DOTH, sharedLater!.DOTH]).toEqual(['Yes', 'No']);
  expect(cancel).toMatchObject({
    'Appointment datetime': '2026-03-01T10:00:00.000Z',
    'Consult mode': 'Online',
    'Orvana Member': true,
    'Orvana Plan type': '',
  });
  expect(cancelled).not.toHaveProperty('Orvana Member');
  expect(failed).toMatchObject({ 'Error Name': 'TIMEOUT', 'Doctor ID': '' });
});

test('the bar with what is under way is reported at most every five minutes', async () => {
  const shown = async (minutesAgo: number, page: string) => {
    // Pretends that the last report was made the given number of minutes ago.
    await storage.set('MEDIBAR_EVENT_VIEWED', String(Date.now() - minutesAgo * 60_000));
    await postMedibarViewedEvent(null, page);
  };
  const events = await reported(
    '9111120011',
    async () => {
      await shown(6, 'Home Page');
      // Sent right after a report, without resetting the time. It stays silent only because that
      // report stored its own time in place of the one from six minutes ago.
      await postMedibarViewedEvent(null, 'Medicines');
      await shown(4.9, 'Tests');
      // Five minutes is already enough, whereas 4.9 is not.
      await shown(5, 'Home again');
    },
    2,
  );
  expect(events.map(({ data }) => data!['Page name'])).toEqual(['Home Page', 'Home again']);
});
