import { callCodes, codes, NO_CALL, VIDEO_ENDED, type ChatMessage } from '../protocol';
import { changeOfCall, type DoctorCall } from './doctorCalls';

const appointment = {
  id: 'a1',
  patientId: 'p1',
  appointmentDateTime: new Date().toISOString(),
  doctorInfo: { id: 'd1' },
};
const endedBy = (id: string): ChatMessage => ({ message: VIDEO_ENDED, id, duration: NO_CALL });

test.each<[string, DoctorCall['state'], ChatMessage, DoctorCall['state']]>([
  ['rings', 'over', { message: callCodes.audioRequest }, 'ringing'],
  ['rings again after it was missed', 'missed', { message: callCodes.videoRequest }, 'ringing'],
  ['rings again after it was rejected', 'silent', { message: callCodes.videoRequest }, 'ringing'],
  ['does not ring on the phone that is in it', 'here', { message: callCodes.videoRequest }, 'here'],
  ['was taken on another phone', 'ringing', { message: callCodes.accept, messageDate: 'then' }, 'elsewhere'],
  [
    'that this phone has taken comes back to it',
    'over',
    { message: callCodes.accept, messageDate: 'now' },
    'over',
  ],
  ['is given up', 'ringing', endedBy('d1'), 'missed'],
  ['is given up once the consultation ends', 'ringing', { message: codes.doctorEnds }, 'missed'],
  ['that was rejected counts as no missed one', 'silent', endedBy('d1'), 'over'],
  ['rings although the patient reports the end of the last one', 'ringing', endedBy('p1'), 'ringing'],
  ['ends on the other phone', 'elsewhere', endedBy('p1'), 'over'],
  [
    'rings no more once it was rejected on another phone',
    'ringing',
    { message: codes.patientRejected },
    'missed',
  ],
  [
    'goes on for who is in it when another phone rejects it',
    'here',
    { message: codes.patientRejected },
    'here',
  ],
])('a call %s', (_, state, record, expected) => {
  const call: DoctorCall = { appointment, kind: 'VIDEO', state, joinedAt: 'now' };
  expect({ ...call, ...changeOfCall(call, record) }.state).toBe(expected);
});
