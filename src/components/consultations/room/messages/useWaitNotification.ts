/*
 * Asks the back end to remind the doctor once the start has passed and the patient has waited on.
 * Reaching the start sets a timer; when it fires, the status and the stored mark decide whether
 * the request goes out, and a confirmed reminder stores the mark.
 */
import { useEffect, useEffectEvent } from 'react';
import { SEND_PATIENT_WAIT_NOTIFICATION } from '@/graphql/documents/consultations/consultRoom';
import { storage } from '@/platform/storage';
import { useMinutesToStart } from '../../appointments/useMinutesToStart';
import type { Room } from '../core/types';

const WAIT = 180_000;

/** Reminds the doctor of a patient who still waits three minutes after the start; once for each start. */
export function useWaitNotification({ client, appointment, latest, send, report }: Room) {
  const { id, appointmentDateTime } = appointment;
  const key = `notify_async${id}`;
  // Includes the time, so a moved appointment no longer equals the stored mark and can be reminded
  // of again.
  const start = `${id}${appointmentDateTime}`;

  const remind = useEffectEvent(async () => {
    // Checked when the timer fires, not when it is set. Storage that cannot be read counts as no
    // mark.
    if (latest().status !== 'PENDING' || (await storage.get(key).catch(() => null)) === start) return;
    send({ type: 'changed', to: { isReminding: true } });
    try {
      const { data } = await client.query({
        query: SEND_PATIENT_WAIT_NOTIFICATION,
        variables: { appointmentId: id },
      });
      // Without a confirmed status no mark is kept, so a later visit may try again.
      if (data.sendPatientWaitNotification?.status) await storage.set(key, start);
    } catch (error) {
      report('sendPatientWaitNotification', error);
    }
    send({ type: 'changed', to: { isReminding: false } });
  });

  const hasStarted = useMinutesToStart(appointmentDateTime) <= 0;
  useEffect(() => {
    if (!hasStarted) return undefined;
    const timer = setTimeout(() => void remind(), WAIT);
    // Leaving the room before the time is up cancels the reminder.
    return () => clearTimeout(timer);
  }, [hasStarted]);
}
