/*
 * Builds the object through which the parts of a room share their state, channel and reports. The
 * entry gives both the store and the channel their start, and useListening is handed the channel
 * with the store's functions. Each render returns a new object, but latest and send stay the same
 * functions, so effects can depend on them.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { useSecretary } from '../../appointments/useSecretary';
import { openRoomChannel } from './channel';
import { createRoomStore } from './store';
import { useListening } from './useListening';
import type { Room, RoomEntry } from './types';

/** Records of crashes have names of their own for these. */
const recordNames: Record<string, string | undefined> = {
  getDoctorNextAvailableSlot: 'getNextAvailableSlots',
  checkIfReschedule: 'checkIfRescheduleAppointment',
  bookTransferAppointment: 'transferAppointmentAPI',
  updateAppointmentSession: 'updateSessionAPI',
  uploadMediaDocumentV3: 'uploadDocument',
  addChatDocumentV2: 'callAddChatDocumentApi_ADD_CHAT_DOCUMENTSt',
  checkCallConnection: 'updateCallConnectionStatus',
};

/** One consult room, from its opening to its closing. */
export function useRoom(entry: RoomEntry): Room {
  const { data } = entry;
  const client = useClient();
  const patient = useCurrentPatient();
  // Made once per mount: a later entry with other data does not replace the store or the channel.
  const [{ open, subscribe, latest, send, hear, onHeard }] = useState(() => createRoomStore(entry));
  const state = useSyncExternalStore(subscribe, latest, latest);
  const [channel] = useState(() => openRoomChannel(data));
  const { appointmentDateTime, appointmentState, status } = state;
  // The store's time and states win over those of the entry, so readers of the appointment see
  // changes made while the room is open.
  const appointment = { ...data, appointmentDateTime, appointmentState, status };
  const tell = (operation: string, error: unknown) =>
    postCTConsultAPIError(patient, 'chat_room', operation, error, appointment.doctorInfo.id);
  // For example, checkIfReschedule goes to tell under that name and is recorded as
  // ChatRoom_checkIfRescheduleAppointment. An operation without an entry keeps its own name.
  const report = (operation: string, error: unknown, record = recordNames[operation] ?? operation) => {
    tell(operation, error);
    void CommonBugFender(`ChatRoom_${record}`, error);
  };

  const secretary = useSecretary('chat_room', data.doctorInfo.id) ?? undefined;

  useEffect(open, [open]);
  useListening(channel, { hear, latest, send });

  return {
    entry,
    appointment,
    client,
    patient,
    secretary,
    channel,
    state,
    latest,
    send,
    onHeard,
    report,
    tell,
  };
}
