/*
 * Reads the chat history into the room state and turns chat records into analytics events. Two
 * paths stay apart: records heard while the room is open go through report, whereas the history is
 * loaded on mount and checked just for a missed call at its end. The isDoctors ref carries what
 * was heard earlier over to later video requests.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { CommonBugFender } from '@/platform/logging';
import { useNewestWins } from '@/helpers/newestWins';
import type { Room } from '../core/types';
import { postCallEvent, postConsultRoomEvent } from '../events/senders';
import { AUDIO_ENDED, callCodes, codes, isCallEnd, NO_CALL, type ChatMessage } from '../protocol';

/**
 * Codes that map to an event without further data. The prescription is handled apart because its
 * event also carries the city.
 */
const reported: Partial<Record<string, Parameters<typeof postConsultRoomEvent>[1]>> = {
  [codes.juniorEnds]: CleverTapEventName.JD_COMPLETED,
  [codes.doctorStarts]: CleverTapEventName.SD_CONSULTATION_STARTED,
};

/** Loads the history of the chat, and reports new messages. */
export function useMessages(room: Room, place: string) {
  const { channel, send, onHeard } = room;
  const loads = useNewestWins();
  /** The doctor has started the consultation while the patient was here, and no junior doctor since. */
  const isDoctors = useRef(false);

  // As an effect event it uses the current room and place, while the subscription is renewed only
  // when onHeard changes. A record without a message becomes '', which matches none of the codes.
  const report = useEffectEvent(({ message = '' }: ChatMessage) => {
    const event = reported[message];
    if (event) postConsultRoomEvent(room, event);
    if (message === codes.prescription)
      postConsultRoomEvent(room, CleverTapEventName.PRESCRIPTION_RECEIVED, { City: place });
    if (message === codes.doctorStarts) isDoctors.current = true;
    if (message === codes.juniorStarts) isDoctors.current = false;
    // A video request counts as the doctor's only after doctorStarts was heard. If juniorStarts
    // came later, the flag is false again and no event is sent.
    if (message === callCodes.videoRequest && isDoctors.current)
      postConsultRoomEvent(room, CleverTapEventName.SD_VIDEO_CALL_STARTED);
  });
  useEffect(() => onHeard((record) => report(record)), [onHeard]);

  const loadChatHistory = useEffectEvent(() =>
    loads.run(() => channel.history(), {
      onAnswer(entries) {
        send({ type: 'historyRead', entries });
        // Looks at the final record alone: a missed call followed by any other record is not
        // reported.
        const last = entries.at(-1)?.record;
        if (last && isCallEnd(last) && last.duration === NO_CALL)
          postCallEvent(
            room,
            CleverTapEventName.PATIENT_MISSED_CALL,
            last.message === AUDIO_ENDED ? 'Audio' : 'Video',
          );
      },
      onFailure(error) {
        void CommonBugFender('ChatRoom_getHistory_try', error);
        // Hooks that wait for history to be 'read', such as those for the automated notes, hold
        // back after a failure.
        send({ type: 'changed', to: { history: 'failed' } });
        handleGraphQlError(error);
      },
    }),
  );
  useEffect(() => loadChatHistory(), []);
}
