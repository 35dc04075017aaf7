/*
 * Rejects a call of one appointment twice, first while the phone is in the call of another and
 * then after that call is over. Both go through the real store of calls; only the channel is
 * replaced.
 */
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { forgetUser } from '@/common/session';
import { subscribe } from '@/platform/bus';
import * as channel from '../core/channel';
import { answerCall } from './answering';
import { callOf, changeCall } from './doctorCalls';

afterEach(forgetUser);

test('who rejects a call stays in the one with another doctor, and otherwise comes into the room', () => {
  // Has to return a promise, because tellRejected calls catch on the result.
  const publish = jest.fn(async () => {});
  jest.spyOn(channel, 'openRoomChannel').mockReturnValue({ publish } as unknown as channel.RoomChannel);
  const moved = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, moved);
  const [held, other] = ['a1', 'a2'].map((id) => ({
    id,
    patientId: 'p1',
    appointmentDateTime: new Date().toISOString(),
    doctorInfo: { id: `doctor of ${id}` },
  }));
  // Rings anew each time, as answerCall leaves the call 'silent'.
  const reject = () => {
    changeCall(other!, { state: 'ringing' });
    answerCall(callOf('a2')!, false);
  };
  changeCall(held!, { state: 'here' });
  reject();
  expect(publish).toHaveBeenCalledTimes(1);
  expect(moved).not.toHaveBeenCalled();
  // Now isInCall is false, so the same rejection opens the room.
  changeCall(held!, { state: 'over' });
  reject();
  expect(moved).toHaveBeenCalledWith(expect.objectContaining({ name: AppRoutes.ChatRoom }));
  stop();
});
