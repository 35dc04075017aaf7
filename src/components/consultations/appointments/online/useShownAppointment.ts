import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_SUMMARY } from '@/graphql/documents/consultations/appointments';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentAppointment } from '../useCurrentAppointment';
import type { OnlineAppointment, Summary } from './model';

/** An appointment with its summary, which changes with it. */
export function useShownAppointment(given: OnlineAppointment) {
  const client = useClient();
  const isFocused = useIsFocused();
  const loads = useNewestWins();
  const appointment = useCurrentAppointment(given);
  const [summary, setSummary] = useState<Summary>();
  const [hasFailed, setHasFailed] = useState(false);

  async function askForSummary() {
    const variables = { appointmentId: given.id };
    const request = client.query({ query: GET_APPOINTMENT_SUMMARY, variables });
    const { data } = await inTime(request, 'Loading the summary of an appointment');
    if (!data.getAppointmentSummary) throw new Error('There is no summary.');
    return data.getAppointmentSummary;
  }

  const load = () =>
    loads.run(askForSummary, {
      onAnswer: setSummary,
      onFailure(error) {
        void CommonBugFender('Err_getApptSummary', error);
        setHasFailed(true);
      },
    });

  const arrive = useEffectEvent(load);
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);

  return {
    appointment,
    summary,
    isLoading: !summary && !hasFailed,
    /** Present where the summary is missing. */
    retry:
      !summary && hasFailed
        ? () => {
            setHasFailed(false);
            load();
          }
        : undefined,
  };
}
