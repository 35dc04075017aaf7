import { common } from '@/config/strings/common';
import { isAwaitingMove, isHandedOver, isMissed } from './changes/model';
import type { ChangeableAppointment } from './changes/types';

type Known = Pick<ChangeableAppointment, 'status' | 'appointmentState'>;

/** Why an appointment does not take place as it was booked, in the same words wherever it shows; empty if it does. */
export function whyNotAsPlanned(appointment: Known) {
  const { status } = appointment;
  if (status === 'CANCELLED') return 'This appointment is cancelled.';
  if (isHandedOver(appointment))
    return 'This appointment was transferred to another doctor, and is among your appointments with them.';
  if (isMissed(appointment)) return common.pickAnotherSlotText;
  return status === 'PENDING' && isAwaitingMove(appointment) ? common.pickAnotherSlotText : '';
}

/** The consultation is still to come, as it was booked. */
export const isAwaited = (appointment: Known) =>
  appointment.status === 'PENDING' && !whyNotAsPlanned(appointment);
