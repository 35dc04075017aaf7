import { useSyncExternalStore } from 'react';
import { createListeners } from '@/common/listeners';
import { AppRoutes } from '@/common/routes';
import { goTo } from '@/helpers/goTo';
import { CommonBugFender } from '@/platform/logging';
import { osName } from '@/platform/os';
import type { RoomAppointment } from '../core/appointment';
import { openRoomChannel } from '../core/channel';
import type { RoomEntry } from '../core/types';
import { codes } from '../protocol';
import { changeCall, isInCall, useDoctorCalls, type DoctorCall } from './doctorCalls';

type Answer = (isAccepted: boolean) => void;

type OpenRoom = { appointmentId: string; doctorId: string; isInFront: boolean; answer: Answer };

let rooms: readonly OpenRoom[] = [];
const listeners = createListeners();

function show(next: typeof rooms) {
  rooms = next;
  listeners.tell();
}

/** Has the calls of an appointment answered in its open room. Returns a function that ends it. */
export function answerIn(room: OpenRoom) {
  show([...rooms, room]);
  return () => show(rooms.filter((one) => one !== room));
}

export const newestRoom = () => rooms.at(-1);

const roomOf = (appointmentId: string) => rooms.findLast((room) => room.appointmentId === appointmentId);

/** The call that rings. The room in front has a button to join in place of ringing. */
export function useRingingCall() {
  const open = useSyncExternalStore(listeners.add, () => rooms);
  const isShown = (id: string) => open.some((room) => room.isInFront && room.appointmentId === id);
  return useDoctorCalls().find(({ appointment, state }) => state === 'ringing' && !isShown(appointment.id));
}

const openRoom = (appointment: RoomAppointment, call: Partial<RoomEntry> = {}) =>
  goTo({ name: AppRoutes.ChatRoom, params: { data: appointment, ...call }, needsTabBar: true });

/** Tells the doctor, over the channel of the consultation, that the patient has rejected the call. */
export const tellRejected = (appointment: RoomAppointment) =>
  openRoomChannel(appointment)
    .publish({ message: codes.patientRejected })
    .catch((error: unknown) => void CommonBugFender('SplashScreen_rejectCall', error));

/** Takes a call that rings, or rejects it for the whole family. */
export function answerCall({ appointment, kind }: DoctorCall, isAccepted: boolean) {
  changeCall(appointment, { state: 'silent' });
  if (!isAccepted) void tellRejected(appointment);
  const room = roomOf(appointment.id);
  if (room) room.answer(isAccepted);
  // Another room would end the call that the patient is in, perhaps with another doctor.
  else if (isAccepted || (osName !== 'ios' && !isInCall()))
    openRoom(appointment, { callType: kind, isCall: isAccepted, isVoipCall: isAccepted });
}
