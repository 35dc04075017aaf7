import { holds, type RoomState } from '../core/state';
import type { Room } from '../core/types';
import { callCodes, codes, NO_CALL } from '../protocol';
import type { CallState } from './state';

const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0');

/** How long a call has lasted, in minutes and seconds of a clock, as both sides write it into the chat. */
export function callTime(startedAt?: number, now = Date.now()) {
  if (startedAt === undefined) return NO_CALL;
  const seconds = Math.max(0, now - startedAt) / 1_000;
  return `${twoDigits((seconds / 60) % 60)} : ${twoDigits(seconds % 60)}`;
}

/** The doctor has the patient's answers and files and can prepare for the call. */
export const hasRecords = (state: RoomState) =>
  !holds(state, callCodes.stop) &&
  (!state.areQuestionsPending || holds(state, codes.document, codes.vitalsDone));

export const callDoctorName = ({ appointment, state }: Pick<Room, 'appointment' | 'state'>) => {
  const name = appointment.doctorInfo.displayName ?? '';
  return state.role === 'JUNIOR' ? `${name}\`s team doctor ` : name;
};

/** Milliseconds of waiting after which the patient is told that the doctor is busy. */
const LONG_WAIT = 300_000;

/** The text while the patient waits for a doctor who has not joined yet. */
function waitingLine(room: Pick<Room, 'appointment' | 'state'>, { startedAt }: CallState, now: number) {
  if (startedAt && now - startedAt > LONG_WAIT)
    return 'Unfortunately, it appears that\nthe doctor is still busy.\nYou will receive a call shortly!';
  const name = callDoctorName(room);
  return hasRecords(room.state)
    ? `${name} is going through your details.\nOn average, it takes 5 minutes!`
    : `${name} is yet to Join!`;
}

function turnedOff({ isAudio, hasDoctorAudio, hasDoctorVideo }: CallState) {
  // A call with sound only has no picture that could be turned off.
  const isVideoOff = !hasDoctorVideo && !isAudio;
  return [!hasDoctorAudio && 'audio', isVideoOff && 'video'].filter(Boolean).join('/');
}

function doctorsMedia(room: Pick<Room, 'appointment' | 'state'>, call: CallState) {
  if (call.isSoundOnly) return 'Falling back to audio due to bad network!!';
  const off = turnedOff(call);
  return off && `${callDoctorName(room)} has turned off the ${off}`;
}

/** The texts over the pictures of a call; each is empty when there is nothing to say. */
export function callTexts(room: Pick<Room, 'appointment' | 'state'>, call: CallState, now = Date.now()) {
  const { isDoctorConnected, isReconnecting, stage, news } = call;
  const isWaiting = room.state.hasPatientJoined && !isDoctorConnected;
  const usual = isDoctorConnected ? 'Connected' : isWaiting ? '' : 'Connecting...';
  const state = isReconnecting ? 'Reconnecting...' : stage === 'ending' ? 'Disconnecting...' : usual;
  return {
    state: state === 'Connected' ? `Connected   ${callTime(call.startedAt, now)}` : state,
    line:
      news?.text ?? (isDoctorConnected ? doctorsMedia(room, call) : isWaiting ? '' : 'Connecting Call...'),
    waiting: isWaiting && stage !== 'ending' ? waitingLine(room, call, now) : '',
  };
}

/** Tells the patient when their own camera or microphone is off. */
export function ownMedia({ isCameraOn, isMicOn }: CallState) {
  if (isCameraOn) return isMicOn ? '' : 'Your audio is off';
  return isMicOn ? 'Your video is off' : 'Your audio & video are off';
}
