import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import type { ChangeableAppointment } from './changes/types';
import { learn, useStanding } from './standing';

/** The appointment of a screen. Whoever comes back to it may have moved or cancelled it meanwhile. */
export function useCurrentAppointment<Appointment extends ChangeableAppointment>(given: Appointment) {
  const client = useClient();
  const isFocused = useIsFocused();
  const loads = useNewestWins();
  const wasLeft = useRef(false);

  const askForChange = useEffectEvent(() =>
    loads.run(() => getAppointmentDataDetails(client, given.id), {
      onAnswer: ({ data }) => learn(data.data.getAppointmentData?.appointmentsHistory?.[0]),
    }),
  );
  useEffect(() => {
    if (!isFocused) wasLeft.current = true;
    else if (wasLeft.current) askForChange();
  }, [isFocused]);

  return useStanding(given);
}
