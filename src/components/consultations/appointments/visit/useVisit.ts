import { useEffect, useEffectEvent } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { publish } from '@/platform/bus';
import { isOver } from '../changes/model';
import { useCancel } from '../changes/useCancel';
import { useReschedule } from '../changes/useReschedule';
import { useCurrentAppointment } from '../useCurrentAppointment';
import { useKnownPatient } from '../useKnownPatient';
import { useSecretary } from '../useSecretary';
import { LATE_AFTER, type VisitParams } from './model';

type VisitScreen = { route: string; screen: string; asksNoReason?: boolean };

/** Moves and cancels a clinic visit for both of its screens; at once when the screen was opened for that. */
export function useVisit({ data, from }: VisitParams, page: VisitScreen) {
  const patient = useKnownPatient();
  const appointment = useCurrentAppointment(data);
  const secretary = useSecretary(page.screen, appointment.doctorInfo?.id);
  const host = { ...page, appointment, secretary, lateAfter: LATE_AFTER };
  const reschedule = useReschedule(host);
  const cancel = useCancel(host);

  const begin = useEffectEvent(() => {
    if (isOver(appointment)) return;
    if (from === 'notification') reschedule.start();
    if (from === 'cancel') cancel.start();
  });
  // Runs again when a push message about the same visit brings new parameters.
  useEffect(() => begin(), [data]);

  return { appointment, patient, secretary, reschedule, cancel, leave: () => publish(PubSubTypes.Back) };
}
