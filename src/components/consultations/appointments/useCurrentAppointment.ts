import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import type { ChangeableAppointment } from './changes/types';

type Change = Pick<ChangeableAppointment, 'appointmentDateTime' | 'appointmentState' | 'status'>;

/** The appointment of a screen. Whoever comes back to it may have moved or cancelled it meanwhile. */
export function useCurrentAppointment<Appointment extends ChangeableAppointment>(given: Appointment) {
  const client = useClient();
  const isFocused = useIsFocused();
  const loads = useNewestWins();
  const wasLeft = useRef(false);
  const [change, setChange] = useState<{ of: Appointment; now: Change }>();

  const askForChange = useEffectEvent(() =>
    loads.run(() => getAppointmentDataDetails(client, given.id), {
      onAnswer({ data }) {
        const held = data.data.getAppointmentData?.appointmentsHistory?.[0];
        if (!held) return;
        const { appointmentState, status } = held;
        const appointmentDateTime = held.appointmentDateTime ?? given.appointmentDateTime;
        setChange({ of: given, now: { appointmentDateTime, appointmentState, status } });
      },
    }),
  );
  useEffect(() => {
    if (!isFocused) wasLeft.current = true;
    else if (wasLeft.current) askForChange();
  }, [isFocused]);

  // A message may have brought a newer record.
  return change?.of === given ? { ...given, ...change.now } : given;
}
