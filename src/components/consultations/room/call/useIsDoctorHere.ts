import type { Room } from '../core/types';
import { isWaiting, useCallOf } from '../incoming/doctorCalls';

/** Whether the patient can join the doctor, who is in the room or calls. A junior doctor's call is not shown. */
export function useIsDoctorHere({ appointment, state }: Room) {
  const isCalled = isWaiting(useCallOf(appointment.id));
  return state.isDoctorOnline || (isCalled && !state.isJuniorAttending);
}
