import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { within } from '@/common/within';
import { useClient } from '@/graphql/client/context';
import {
  GET_APPOINTMENT_DATA,
  GET_APPOINTMENT_SUMMARY,
} from '@/graphql/documents/consultations/appointments';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { LIMIT } from '../../doctors/searching';
import type { OnlineAppointment, Summary } from './model';

const fetchPolicy = 'no-cache';

/** An appointment with its summary. Whoever comes back to it may have moved or cancelled it meanwhile. */
export function useShownAppointment(given: OnlineAppointment) {
  const client = useClient();
  const isFocused = useIsFocused();
  const loads = useNewestWins();
  const wasLeft = useRef(false);
  const [appointment, setAppointment] = useState(given);
  const [summary, setSummary] = useState<Summary>();
  const [hasFailed, setHasFailed] = useState(false);

  async function askForSummary() {
    const variables = { appointmentId: given.id };
    const request = client.query({ query: GET_APPOINTMENT_SUMMARY, variables, fetchPolicy });
    const { data } = await within(LIMIT, request, 'Loading the summary of an appointment');
    if (!data.getAppointmentSummary) throw new Error('There is no summary.');
    return data.getAppointmentSummary;
  }

  async function askForChanges() {
    const variables = { appointmentId: given.id };
    const { data } = await client.query({ query: GET_APPOINTMENT_DATA, variables, fetchPolicy });
    const held = data.getAppointmentData?.appointmentsHistory?.[0];
    if (!held) return;
    const { appointmentState, status } = held;
    setAppointment((known) => {
      const appointmentDateTime = held.appointmentDateTime ?? known.appointmentDateTime;
      return { ...known, appointmentDateTime, appointmentState, status };
    });
  }

  const load = () =>
    loads.run(askForSummary, {
      onAnswer: setSummary,
      onFailure(error) {
        void CommonBugFender('Err_getApptSummary', error);
        setHasFailed(true);
      },
    });

  const arrive = useEffectEvent(() => {
    if (wasLeft.current)
      void askForChanges().catch((error: unknown) => CommonBugFender('Err_getAppointmentData', error));
    load();
  });
  useEffect(() => {
    if (isFocused) arrive();
    else wasLeft.current = true;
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
