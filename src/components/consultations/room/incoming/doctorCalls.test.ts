/*
 * Checks how one record from the channel changes a call, with one row for each case. The rows call
 * changeOfCall directly, so the list of calls and the order of records play no part.
 */
import { callCodes, codes, NO_CALL, VIDEO_ENDED, type ChatMessage } from '../protocol';
import { changeOfCall, ownJoining, type DoctorCall } from './doctorCalls';

const appointment = {
  id: 'a1',
  patientId: 'p1',
  appointmentDateTime: new Date().toISOString(),
  doctorInfo: { id: 'd1' },
};
/**
 * The id says who reports the end: 'd1' is the doctor, 'p1' the patient, whose report must not
 * stop a ringing call.
 */
const endedBy = (id: string): ChatMessage => ({ message: VIDEO_ENDED, id, duration: NO_CALL });

// Each row has the title, the state before, the record and the state expected. ownJoining runs
// while the table is built and remembers its time, which is why that record is ignored.
test.each<[string, DoctorCall['state'], ChatMessage, DoctorCall['state']]>([
  ['rings', 'over', { message: callCodes.audioRequest }, 'ringing'],
  ['rings again after it was rejected', 'silent', { message: callCodes.videoRequest }, 'ringing'],
  ['does not ring on the phone that is in it', 'here', { message: callCodes.videoRequest }, 'here'],
  ['was taken on another phone', 'ringing', { message: callCodes.accept }, 'over'],
  [
    'still waits when the phone that has left it hears late that it had joined',
    'ringing',
    { message: codes.patientJoined, messageDate: ownJoining() },
    'ringing',
  ],
  ['is given up', 'ringing', endedBy('d1'), 'over'],
  ['is given up once the consultation ends', 'ringing', { message: codes.doctorEnds }, 'over'],
  ['rings although the patient reports the end of the last one', 'ringing', endedBy('p1'), 'ringing'],
  ['was rejected on another phone', 'ringing', { message: codes.patientRejected }, 'over'],
  [
    'goes on for who is in it when another phone rejects it',
    'here',
    { message: codes.patientRejected },
    'here',
  ],
])('a call %s', (_, state, record, expected) => {
  // changeOfCall gives undefined when nothing changes, and spreading that keeps the old state.
  const call: DoctorCall = { appointment, kind: 'VIDEO', state };
  expect({ ...call, ...changeOfCall(call, record) }.state).toBe(expected);
});
