import { useEffect, useEffectEvent, useRef } from 'react';
import { followUpDaysIn } from '../../appointments/record';
import { isChatClosed } from '../core/model';
import { isPrescriptionOf, recordsOf } from '../core/state';
import type { Room } from '../core/types';
import { codes } from '../protocol';
import { needsFollowUpNotice } from './followUps';
import { followUpNotice, noteOf } from './notes';

/** Milliseconds between the notice and the rules. */
const PAUSE = 1_000;

/** Tells after a prescription for how long the doctor can still be asked, and how; once while the room is open. */
export function useFollowUpNotice(room: Room) {
  const { appointment, channel, state, onHeard } = room;
  const days = followUpDaysIn(state.caseSheets);
  const mayAsk = Boolean(days) && !isChatClosed(room);
  const isTold = useRef(false);

  const publishFollowUpNotice = useEffectEvent(async () => {
    if (!mayAsk || isTold.current) return;
    isTold.current = true;
    const text = followUpNotice(appointment.doctorInfo.displayName ?? '', days ?? 0);
    try {
      await channel.publish(noteOf(appointment, codes.header, text));
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      await channel.publish(noteOf(appointment, codes.followUpRules));
    } catch {
      // The notice is sent when the room is next opened.
    }
  });
  const isDue = mayAsk && state.history === 'read' && needsFollowUpNotice(appointment, recordsOf(state));
  useEffect(() => {
    if (isDue) void publishFollowUpNotice();
  }, [isDue]);
  useEffect(
    () => onHeard((record) => void (isPrescriptionOf(appointment.id, record) && publishFollowUpNotice())),
    [onHeard, appointment.id],
  );
}
