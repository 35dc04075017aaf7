import { useEffect, useEffectEvent, useState } from 'react';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';

type Answer = { patientId?: string | null };

/** Whose payments to list. The appointment that a message tells of may be that of anybody in the family. */
export function usePayer(patientId?: string, appointmentId?: string) {
  const client = useClient();
  const { run } = useNewestWins();
  const [answer, setAnswer] = useState<Answer>();

  const ask = useEffectEvent((id: string) =>
    run(() => getAppointmentDataDetails(client, id), {
      onAnswer: ({ data }) =>
        setAnswer({ patientId: data.data.getAppointmentData?.appointmentsHistory?.[0]?.patientId }),
      onFailure: () => setAnswer({}),
    }),
  );
  useEffect(() => {
    if (appointmentId) ask(appointmentId);
  }, [appointmentId]);

  if (appointmentId && !answer) return undefined;
  return answer?.patientId || patientId;
}
