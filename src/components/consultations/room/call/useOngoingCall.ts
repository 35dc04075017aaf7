import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { CALL_CONNECTION_UPDATES } from '@/graphql/documents/consultations/consultRoom';
import { dismissCallNotification, showCallNotification } from '@/platform/calls';
import { endSystemCalls, onHungUp } from '@/platform/callScreen';
import { isTooSlowForCalls } from '@/platform/network/speed';
import type { Room } from '../core/types';

const CONFIRMING = 30_000;
const PROBING = 5_000;

/** Shows a notification during a call: without it the phone ends the call behind other applications. */
export function useCallNotification(isUp: boolean, name: string) {
  useEffect(() => {
    if (!isUp) return undefined;
    showCallNotification(name);
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active') showCallNotification('');
    });
    return () => {
      subscription.remove();
      dismissCallNotification();
    };
  }, [isUp, name]);
}

/** An iPhone shows the call among its own, where the user can end it, too. */
export function useSystemCall(isOngoing: boolean, end: () => void) {
  const hangUp = useEffectEvent(end);
  useEffect(() => onHungUp(() => hangUp()), []);
  useEffect(() => (isOngoing ? endSystemCalls : undefined), [isOngoing]);
}

/** Tells the back end every now and then that the patient is still in the call. */
export function useConfirmations({ client, appointment, report }: Room, isConfirmed: boolean) {
  const confirm = useEffectEvent(async () => {
    const { id: appointmentId, patientId } = appointment;
    try {
      await client.mutate({
        mutation: CALL_CONNECTION_UPDATES,
        variables: { CheckCallConnectionInput: { appointmentId, patientId } },
      });
    } catch (error) {
      report('checkCallConnection', error);
    }
  });
  useEffect(() => {
    if (!isConfirmed) return undefined;
    const timer = setInterval(() => void confirm(), CONFIRMING);
    return () => clearInterval(timer);
  }, [isConfirmed]);
}

/** Looks at the network while the room is open, and tells each time it becomes too slow for a call. */
export function useNetworkWatch(onSlow: () => void) {
  const tell = useEffectEvent(onSlow);
  useEffect(() => {
    let wasSlow = false;
    async function look() {
      const isSlow = await isTooSlowForCalls();
      if (isSlow && !wasSlow) tell();
      wasSlow = isSlow;
    }
    const timer = setInterval(() => void look(), PROBING);
    return () => clearInterval(timer);
  }, []);
}
