import { useSyncExternalStore } from 'react';
import { createListeners } from '@/common/listeners';
import { onSignOut } from '@/common/session';
import type { RoomAppointment } from '../core/appointment';
import { isLater, type Entry } from '../core/state';
import { callCodes, codes, consultationEnds, isCallEnd, type ChatMessage } from '../protocol';

export type CallKind = 'AUDIO' | 'VIDEO';

/** The last call of an appointment's doctor, as everything that shows or sounds it reads it. */
export type DoctorCall = {
  appointment: RoomAppointment;
  kind: CallKind;
  /** "silent": the doctor still calls, but this phone has had its answer. "here": this phone is in the call. */
  state: 'ringing' | 'silent' | 'here' | 'over';
};

const NONE = { kind: 'VIDEO', state: 'over' } as const;

/** The doctor waits for somebody to take the call. */
export const isWaiting = (call?: DoctorCall) => call?.state === 'ringing' || call?.state === 'silent';

/** The codes with which a doctor calls. */
export const requests: Partial<Record<string, CallKind>> = {
  [callCodes.audioRequest]: 'AUDIO',
  [callCodes.videoRequest]: 'VIDEO',
};
/** Nobody can take a call any more once somebody of the family has answered it, or the doctor has left. */
const answers: readonly string[] = [
  callCodes.accept,
  codes.patientJoined,
  codes.patientRejected,
  codes.doctorLeaves,
];

/** When this phone has joined calls. It may hear of it only after it has left again, and then nobody has taken the call. */
const joinings = new Set<string>();
export function ownJoining() {
  const now = new Date().toISOString();
  joinings.add(now);
  return now;
}

/** What a record of the channel changes about a call. Who is in the call learns from its session how it goes on. */
export function changeOfCall(call: DoctorCall, record: ChatMessage): Partial<DoctorCall> | undefined {
  const { message = '', id } = record;
  if (call.state === 'here' || joinings.has(record.messageDate ?? '')) return undefined;
  const kind = requests[message];
  if (kind) return { kind, state: 'ringing' };
  const isOver = message === callCodes.stop || isCallEnd(record) || consultationEnds.includes(message);
  // The patient's side also tells of the end of a call, when the doctor may be calling again already.
  const isEnded = answers.includes(message) || (isOver && id !== call.appointment.patientId);
  return isEnded && isWaiting(call) ? { state: 'over' } : undefined;
}

let calls: readonly DoctorCall[] = [];
/** The last record that was heard for each appointment. */
const heard = new Map<string, string>();
const listeners = createListeners();

function show(next: typeof calls) {
  calls = next;
  listeners.tell();
}

onSignOut(() => {
  heard.clear();
  show([]);
});

export const onCalls = listeners.add;

export const callOf = (appointmentId: string) =>
  calls.find(({ appointment }) => appointment.id === appointmentId);

/** Whether this phone is in a call, with whichever doctor. */
export const isInCall = () => calls.some(({ state }) => state === 'here');

export const useDoctorCalls = () => useSyncExternalStore(onCalls, () => calls);

/** The call of an appointment, drawn again when it changes. */
export const useCallOf = (appointmentId: string) =>
  useSyncExternalStore(onCalls, () => callOf(appointmentId));

/** Changes the call of an appointment, or begins one. */
export function changeCall(appointment: RoomAppointment, change: Partial<DoctorCall>) {
  const others = calls.filter((call) => call.appointment.id !== appointment.id);
  show([...others, { ...NONE, ...callOf(appointment.id), ...change, appointment }]);
}

/** Takes a record of an appointment's channel. An open room and what follows the call may both bring it. */
export function hearOfCall(appointment: RoomAppointment, { token, record }: Entry) {
  const { id } = appointment;
  if (!isLater(token, heard.get(id) ?? '')) return;
  heard.set(id, token);
  // What somebody writes changes nothing, also when it reads like a code.
  const isForRoom = record.isTyping || record.message === codes.patientRejected;
  const change = isForRoom && changeOfCall(callOf(id) ?? { ...NONE, appointment }, record);
  if (change) changeCall(appointment, change);
}
