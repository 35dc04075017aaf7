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
  /**
   * "silent": the doctor still calls, but this phone has had its answer. "here" and "elsewhere": taken, on this phone
   * or on another one of the family.
   */
  state: 'ringing' | 'silent' | 'here' | 'elsewhere' | 'missed' | 'over';
  /** The date of the message with which this phone has joined. */
  joinedAt?: string;
};

const NONE = { kind: 'VIDEO', state: 'over' } as const;

/** The doctor waits for somebody to take the call. */
export const isWaiting = (call?: DoctorCall) => call?.state === 'ringing' || call?.state === 'silent';

/** More is to come of the call, although this phone is not in it. */
export const isLive = (call?: DoctorCall) => isWaiting(call) || call?.state === 'elsewhere';

/** The codes with which a doctor calls. */
export const requests: Partial<Record<string, CallKind>> = {
  [callCodes.audioRequest]: 'AUDIO',
  [callCodes.videoRequest]: 'VIDEO',
};
const joins: readonly string[] = [callCodes.accept, codes.patientJoined];
/** A doctor whose call anybody of the family has rejected waits for nobody else. */
const givenUp: readonly string[] = [codes.doctorLeaves, codes.patientRejected];

/** What a record of the channel changes about a call. Who is in the call learns from its session how it goes on. */
export function changeOfCall(call: DoctorCall, record: ChatMessage): Partial<DoctorCall> | undefined {
  const { message = '', id, messageDate } = record;
  if (call.state === 'here') return undefined;
  const kind = requests[message];
  if (kind) return { kind, state: 'ringing' };
  // This phone's own word comes back to it.
  if (joins.includes(message)) return messageDate === call.joinedAt ? undefined : { state: 'elsewhere' };
  const isOver = message === callCodes.stop || isCallEnd(record) || consultationEnds.includes(message);
  if (call.state === 'elsewhere') return isOver ? { state: 'over' } : undefined;
  // The patient's side also tells of the end of a call, when the doctor may be calling again already.
  const isEnded = givenUp.includes(message) || (isOver && id !== call.appointment.patientId);
  if (!isEnded || !isWaiting(call)) return undefined;
  return { state: call.state === 'silent' ? 'over' : 'missed' };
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
