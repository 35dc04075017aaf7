import { useEffect } from 'react';
import { signals } from '../protocol';
import type { RoomChannel } from './channel';
import type { Entry } from './state';
import type { Room } from './types';

type Heard = Pick<Room, 'latest' | 'send'> & { hear: (entry: Entry) => void };

/** Milliseconds after the last signal for which the doctor still counts as typing. */
const TYPING = 1_000;

export function useListening(channel: RoomChannel, { hear, latest, send }: Heard) {
  useEffect(() => {
    let quiet: ReturnType<typeof setTimeout> | undefined;
    const setTyping = (isDoctorTyping: boolean) => send({ type: 'changed', to: { isDoctorTyping } });
    /** Loads the messages that were sent between the loading of the chat and the connection. */
    async function catchUp() {
      if (latest().history === 'loading') return;
      const entries = await channel.history().catch(() => undefined);
      if (entries) send({ type: 'historyRead', entries });
    }
    const stop = channel.subscribe({
      onConnected: () => void catchUp(),
      onEntry: hear,
      onSignal(text) {
        if (text !== signals.doctorTypes) return;
        setTyping(true);
        clearTimeout(quiet);
        quiet = setTimeout(() => setTyping(false), TYPING);
      },
    });
    return () => {
      clearTimeout(quiet);
      stop();
    };
  }, [channel, hear, latest, send]);
}
