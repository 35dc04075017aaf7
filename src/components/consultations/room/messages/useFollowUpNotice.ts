import { useEffect, useEffectEvent } from 'react';
import { followUpDaysIn } from '../../appointments/record';
import { isChatClosed } from '../core/model';
import { recordsOf } from '../core/state';
import type { Room } from '../core/types';
import { codes } from '../protocol';
import { needsFollowUpNotice } from './followUps';
import { followUpNotice, noteOf } from './notes';

/** Milliseconds between the notice and the rules. */
const PAUSE = 1_000;

/** Tells once after a prescription for how long the doctor can still be asked, and how. */
export function useFollowUpNotice(room: Room) {
  const { appointment, channel, state } = room;
  const days = followUpDaysIn(state.caseSheets);
  const isDue =
    state.history === 'read' &&
    Boolean(days) &&
    !isChatClosed(room) &&
    needsFollowUpNotice(appointment, recordsOf(state));

  const publishFollowUpNotice = useEffectEvent(async () => {
    const text = followUpNotice(appointment.doctorInfo.displayName ?? '', days ?? 0);
    try {
      await channel.publish(noteOf(appointment, codes.header, text));
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      await channel.publish(noteOf(appointment, codes.followUpRules));
    } catch {
      // The notice is sent when the room is next opened.
    }
  });
  useEffect(() => {
    if (isDue) void publishFollowUpNotice();
  }, [isDue]);
}
