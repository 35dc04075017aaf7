import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { getSecretaryDetailsByDoctor } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { usePatientOf } from '@/providers/patients';
import { openRoomChannel } from './channel';
import { createRoomStore } from './store';
import { useListening } from './useListening';
import type { Room, RoomEntry, Secretary } from './types';

/** One consult room, from its opening to its closing. */
export function useRoom(entry: RoomEntry): Room {
  const { data } = entry;
  const client = useClient();
  const patient = usePatientOf(data.patientId);
  const [{ open, subscribe, latest, send, hear, onHeard }] = useState(() => createRoomStore(entry));
  const state = useSyncExternalStore(subscribe, latest, latest);
  const [channel] = useState(() => openRoomChannel(data));
  const { appointmentDateTime, appointmentState, status } = state;
  const appointment = { ...data, appointmentDateTime, appointmentState, status };
  const loads = useNewestWins();
  const [secretary, setSecretary] = useState<Secretary>();

  const report = (operation: string, error: unknown) => {
    const reason = (error as { error?: unknown } | null)?.error ?? error;
    postCTConsultAPIError(patient, 'chat_room', operation, reason, appointment.doctorInfo.id);
    void CommonBugFender(`ChatRoom_${operation}`, reason);
  };

  const loadSecretary = useEffectEvent(() =>
    loads.run(() => getSecretaryDetailsByDoctor(client, appointment.doctorInfo.id), {
      onAnswer: ({ data }) => setSecretary(data.data.getSecretaryDetailsByDoctorId ?? undefined),
      onFailure: (error) => report('getSecretaryDetailsByDoctorId', error),
    }),
  );

  useEffect(open, [open]);
  useListening(channel, { hear, latest, send });
  useEffect(() => loadSecretary(), []);

  return { entry, appointment, client, patient, secretary, channel, state, latest, send, onHeard, report };
}
