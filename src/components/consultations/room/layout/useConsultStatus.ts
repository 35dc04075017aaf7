/*
 * Gathers the texts and flags that ConsultStatus draws, recomputed as the minutes to the start
 * change.
 */
import { useMinutesToStart } from '../../appointments/useMinutesToStart';
import type { Room } from '../core/types';
import { statusLine } from './status';

/** What stands below the header, beside the steps of the consultation. */
export function useConsultStatus({ entry, appointment, state }: Room) {
  const minutesToStart = useMinutesToStart(appointment.appointmentDateTime);
  // Read from the entry, not from state: a consultation that ends while the room is open keeps its
  // progress bar.
  const wasOpenAtEntry = entry.data.status !== 'COMPLETED';
  return {
    wasOpenAtEntry,
    line: statusLine(state, minutesToStart, appointment.appointmentDateTime, wasOpenAtEntry),
    isNamed: state.step === 0 || !wasOpenAtEntry,
  };
}

export type ConsultStatusTexts = ReturnType<typeof useConsultStatus>;
