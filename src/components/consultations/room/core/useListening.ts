import { useEffect } from 'react';
import { signals } from '../protocol';
import type { RoomChannel } from './channel';
import type { Entry } from './state';
import type { Room } from './types';

/** So long after the last sign of it the doctor no longer counts as typing. */
const TYPING = 1_000;

export function useListening(channel: RoomChannel, hear: (entry: Entry) => void, send: Room['send']) {
  useEffect(() => {
    let quiet: ReturnType<typeof setTimeout> | undefined;
    const setTyping = (isDoctorTyping: boolean) => send({ type: 'changed', to: { isDoctorTyping } });
    const stop = channel.subscribe({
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
  }, [channel, hear, send]);
}
