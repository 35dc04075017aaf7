import { AppConfig } from '@/config/AppConfig';
import { openChannels } from '@/platform/channels';
import { channelName, type ChatMessage } from '../protocol';
import type { Entry } from './state';
import type { RoomAppointment } from './appointment';

type Listeners = {
  onEntry: (entry: Entry) => void;
  onSignal?: (text: string) => void;
  /** Called when the room is connected, for the first time or again. */
  onConnected: () => void;
  /** Milliseconds before now from which on entries are heard, in place of new ones alone. */
  lookBack?: number;
};

/** The channel on which the appointment's patient and doctor reach each other. */
export function openRoomChannel(appointment: RoomAppointment) {
  const { PRO_PUBNUB_PUBLISH: publishKey, PRO_PUBNUB_SUBSCRIBER: subscribeKey } = AppConfig.Configuration;
  const channels = openChannels({ sender: `PATIENT_${appointment.patientId}`, publishKey, subscribeKey });
  const name = channelName(appointment);
  return {
    publish: (record: ChatMessage, options?: { isStored?: boolean }) =>
      channels.publish(name, { messageDate: new Date().toISOString(), ...record }, options),
    signal: (text: string) => channels.signal(name, text),
    present: () => channels.present(name),
    subscribe: ({ onEntry, onSignal, onConnected, lookBack }: Listeners) =>
      channels.subscribe(name, {
        onMessage: ({ token, message }) => onEntry({ token, record: message }),
        onSignal,
        onConnection: (isConnected) => isConnected && onConnected(),
        lookBack,
      }),
    history: async (): Promise<Entry[]> =>
      (await channels.history(name)).map(({ token, message }) => ({ token, record: message })),
  };
}

export type RoomChannel = ReturnType<typeof openRoomChannel>;
