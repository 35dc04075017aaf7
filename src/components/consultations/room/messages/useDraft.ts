import { useEffect, useRef, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { showAlert } from '@/platform/alerts';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import type { Room } from '../core/types';
import { reportSentMessage } from '../events/senders';
import { signals } from '../protocol';
import { beforeSending } from './afterSent';

const TITLE = 'Velora';
const EMPTY = 'Please write something to send message.';
const FAILED = 'Your message was not sent. Please check your connection and try again.';
const QUIET = 200;

/** The text that the patient writes. It stays in the field until it has been sent. */
export function useDraft(room: Room) {
  const { appointment, channel, onHeard } = room;
  const { patientId } = appointment;
  const [text, setText] = useState('');
  const [isSending, setIsSending] = useState(false);
  const isBusy = useRef(false);
  const lastSignal = useRef(0);
  /** The text that seems not to have been sent. It may have arrived all the same. */
  const failed = useRef<{ message: string; onArrived: () => void }>(undefined);

  async function sendTextMessage(message: string) {
    const afterPatientMessageSent = beforeSending(room);
    function onArrived() {
      failed.current = undefined;
      // Takes the sent text out of the field; what the patient has typed since stays as the next message.
      setText((now) => (now.trimStart().startsWith(message) ? now.trimStart().slice(message.length) : now));
      afterPatientMessageSent(message);
      reportSentMessage(room, 'Text', message);
    }
    failed.current = undefined;
    try {
      await channel.publish({ id: patientId, message });
    } catch (error) {
      void CommonBugFender('ChatRoom_send_try', error);
      failed.current = { message, onArrived };
      return showAlert(TITLE, FAILED);
    }
    onArrived();
  }

  // A text may turn up in the chat once the connection is back: it must not be sent again.
  useEffect(
    () =>
      onHeard(({ id, message }) => {
        if (id === patientId && message === failed.current?.message) failed.current?.onArrived();
      }),
    [onHeard, patientId],
  );

  async function send() {
    const message = text.trim();
    void CommonLogEvent(AppRoutes.ChatRoom, message ? 'Message sent clicked' : EMPTY);
    if (!message) return showAlert(TITLE, EMPTY);
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsSending(true);
    await sendTextMessage(message);
    isBusy.current = false;
    setIsSending(false);
  }

  return {
    text,
    isSending,
    send: () => void send(),
    write(next: string) {
      setText(next);
      if (Date.now() - lastSignal.current < QUIET) return;
      lastSignal.current = Date.now();
      void channel.signal(signals.patientTypes).catch(() => {});
    },
  };
}

export type Draft = ReturnType<typeof useDraft>;
