import { createListeners } from '@/common/listeners';
import { onSignOut } from '@/common/session';
import { hideCall } from '@/platform/callScreen';
import { openRoomChannel } from '../core/channel';
import type { RoomAppointment } from '../core/appointment';
import {
  callOf,
  changeCall,
  hearOfCall,
  isWaiting,
  onCalls,
  type CallKind,
  type DoctorCall,
} from './doctorCalls';

/** What was said in so many milliseconds before tells whether the call still goes on. */
const LOOK_BACK = 300_000;
/** Milliseconds that the channel has to tell of a call, and after which a silent channel is not waited for. */
const TELLING = 10_000;
const CONNECTING = 3_000;
/** Milliseconds after which a call of which nothing more is heard is over. */
const WAITING = 120_000;

/** By appointment, what ends the listening. */
const followed = new Map<string, () => void>();
onSignOut(() => followed.forEach((stop) => stop()));
const stopped = createListeners();

/**
 * Listens to the channel of an appointment until its call is over, or taken here: then the room listens. A message may
 * have announced the call; it may be old, so that it counts only where the channel cannot be reached.
 */
export function followCall(appointment: RoomAppointment, announced?: CallKind) {
  const { id } = appointment;
  // Who is in the call need not be called.
  if (callOf(id)?.state === 'here') hideCall(id);
  if (followed.has(id)) return;
  let isConnected = false;
  let isTold = false;
  let call: DoctorCall | undefined;
  let limit: ReturnType<typeof setTimeout> | undefined;

  const stopHearing = openRoomChannel(appointment).subscribe({
    onEntry: (entry) => hearOfCall(appointment, entry),
    onConnected: () => (isConnected = true),
    lookBack: LOOK_BACK,
  });
  const stopLooking = onCalls(look);
  const timers = [
    setTimeout(() => {
      if (announced && !isConnected) changeCall(appointment, { kind: announced, state: 'ringing' });
    }, CONNECTING),
    setTimeout(() => {
      isTold = true;
      endUnlessWaiting();
    }, TELLING),
  ];

  function look() {
    // A doctor who calls again without an end between is waited for anew.
    if (callOf(id) === call) return;
    const hasWaited = isWaiting(call);
    call = callOf(id);
    if (hasWaited && !isWaiting(call)) hideCall(id);
    clearTimeout(limit);
    if (isWaiting(call)) limit = setTimeout(() => changeCall(appointment, { state: 'over' }), WAITING);
    else endUnlessWaiting();
  }

  function endUnlessWaiting() {
    if (isTold && !isWaiting(call)) stop();
  }

  function stop() {
    followed.delete(id);
    hideCall(id);
    for (const timer of [...timers, limit]) clearTimeout(timer);
    stopLooking();
    stopHearing();
    stopped.tell();
  }
  followed.set(id, stop);
  look();
}

/** Resolves when a call that is followed is over, or taken here. */
export const endOfCall = (appointmentId: string) =>
  new Promise<void>((resolve) => {
    const forget = stopped.add(() => {
      if (followed.has(appointmentId)) return;
      forget();
      resolve();
    });
  });
