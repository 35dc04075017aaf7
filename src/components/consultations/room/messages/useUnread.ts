import { useEffect, useEffectEvent, useState } from 'react';
import type { Room } from '../core/types';
import { codes, isCallEnd, isDrawn, NO_CALL, type ChatMessage } from '../protocol';

const kinds: Partial<Record<string, (doctor: string) => string>> = {
  [codes.document]: (doctor) => `${doctor} has shared a document with you.`,
  [codes.prescription]: (doctor) => `${doctor} has sent your prescription.`,
  [codes.transfer]: (doctor) => `${doctor} asks a colleague to take over your appointment.`,
  [codes.anotherTime]: (doctor) => `${doctor} asks for another time.`,
};

/** A record as text for a patient who does not see the chat; undefined for one that is not the doctor's. */
export function toldBy(record: ChatMessage, { patientId, doctorInfo }: Room['appointment']) {
  const { message, isTyping, id, duration } = record;
  const doctor = doctorInfo.displayName ?? '';
  if (!message || id === patientId || !isDrawn(record)) return undefined;
  const tell = kinds[message];
  if (tell) return tell(doctor);
  if (isCallEnd(record)) return duration === NO_CALL ? `You missed a call of ${doctor}.` : undefined;
  return isTyping ? undefined : `${doctor}: ${message}`;
}

/** The doctor's last message since something has covered the chat. */
export function useUnread({ appointment, onHeard }: Room, isChatSeen: boolean) {
  const [unread, setUnread] = useState<string>();
  if (isChatSeen && unread) setUnread(undefined);

  const hear = useEffectEvent((record: ChatMessage) => {
    const text = toldBy(record, appointment);
    if (text && !isChatSeen) setUnread(text);
  });
  useEffect(() => onHeard((record) => hear(record)), [onHeard]);
  return unread;
}
