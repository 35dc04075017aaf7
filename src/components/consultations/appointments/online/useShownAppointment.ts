/*
 * Pairs the current state of an appointment with its summary from the server. The load is keyed by
 * the appointment's id. A summary once received outranks the state of the load: while there is
 * one, neither `isLoading` nor `retry` is set.
 */
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_SUMMARY } from '@/graphql/documents/consultations/appointments';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentAppointment } from '../useCurrentAppointment';
import type { OnlineAppointment } from './model';

/** An appointment with its summary. */
export function useShownAppointment(given: OnlineAppointment) {
  const client = useClient();
  const appointment = useCurrentAppointment(given);
  const { state, answer, retry } = useLoad(
    'Err_getApptSummary',
    async () => {
      const variables = { appointmentId: given.id };
      const { data } = await client.query({ query: GET_APPOINTMENT_SUMMARY, variables });
      // An empty answer becomes a failure, so that it is not taken for a loaded summary.
      if (!data.getAppointmentSummary) throw new Error('There is no summary.');
      return data.getAppointmentSummary;
    },
    { key: given.id, isLive: true },
  );

  return {
    appointment,
    summary: answer,
    isLoading: !answer && state === 'loading',
    /** Loads the summary again; undefined unless it is missing after a failure. */
    retry: !answer && state === 'failed' ? retry : undefined,
  };
}
