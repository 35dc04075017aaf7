/*
 * Registers the device for calls once per mount and, two seconds after a token arrives, sends it
 * to the back end for the current patient.
 */
import { useEffect, useEffectEvent } from 'react';
import { useCurrentPatient } from '@/providers/patients';
import { callVoipDeviceTokenAPI } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { registerForCalls } from '@/platform/voipPush';

const DELAY = 2000;

/** Lets doctors' calls ring on an iPhone. */
export function useCallToken() {
  const client = useClient();
  const patient = useCurrentPatient();
  // Reads the patient at the time of sending, so one loaded during the delay still counts. With
  // none by then, nothing is sent.
  const send = useEffectEvent((token: string) => {
    if (patient) void callVoipDeviceTokenAPI(client, patient.id, token);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // The token may arrive after the cleanup has run; without this flag a timer would start that
    // nobody clears.
    let isHere = true;
    void registerForCalls()
      .then((token) => {
        if (token && isHere) timer = setTimeout(() => send(token), DELAY);
      })
      .catch(() => {});
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, []);
}
