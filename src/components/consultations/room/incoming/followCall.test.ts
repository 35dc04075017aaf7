/*
 * Checks how long a call rings, on a faked clock and with a room channel that delivers nothing, so
 * that the only calls are those the test hands to hearOfCall.
 */
import { forgetUser } from '@/common/session';
import * as channel from '../core/channel';
import type { RoomAppointment } from '../core/appointment';
import { callCodes } from '../protocol';
import { callOf, hearOfCall } from './doctorCalls';
import { followCall } from './followCall';

const SECOND = 1_000;

afterEach(async () => {
  jest.useRealTimers();
  await forgetUser();
});

test('a call rings for two minutes, and anew when the doctor calls again without an end between', () => {
  jest.useFakeTimers();
  jest
    .spyOn(channel, 'openRoomChannel')
    .mockReturnValue({ subscribe: () => () => {} } as unknown as channel.RoomChannel);
  const appointment: RoomAppointment = {
    id: 'a1',
    patientId: 'p1',
    appointmentDateTime: new Date().toISOString(),
    doctorInfo: { id: 'd1' },
  };
  const ring = (token: string) =>
    hearOfCall(appointment, { token, record: { isTyping: true, message: callCodes.videoRequest } });
  followCall(appointment);
  ring('1');
  jest.advanceTimersByTime(110 * SECOND);
  ring('2');
  // Now at 220 seconds: the first call would have run out at 120, but the second, heard at 110,
  // has its own 120 seconds.
  jest.advanceTimersByTime(110 * SECOND);
  expect(callOf('a1')?.state).toBe('ringing');
  // At 240 seconds the limit of the second call, 230, has passed.
  jest.advanceTimersByTime(20 * SECOND);
  expect(callOf('a1')?.state).toBe('over');
});
