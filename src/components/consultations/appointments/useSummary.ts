/*
 * Loads the summary of one appointment and returns it with a loading flag, leaving failures to
 * handleGraphQlError.
 */
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_SUMMARY } from '@/graphql/documents/consultations/appointments';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';

/** What an appointment cost and how that was paid, with its guidelines. */
export function useSummary(appointmentId: string) {
  const client = useClient();
  const { state, answer } = useLoad(
    'Err_getApptSummary',
    async () => {
      // A reply without a summary is thrown as an error, so callers never get null as a loaded
      // summary.
      const { data } = await client.query({ query: GET_APPOINTMENT_SUMMARY, variables: { appointmentId } });
      if (!data.getAppointmentSummary) throw new Error('There is no summary.');
      return data.getAppointmentSummary;
    },
    { key: appointmentId, isLive: true, isOnce: true, onFailure: (error) => handleGraphQlError(error) },
  );

  // An answer already at hand keeps the flag false, even while the state is loading again.
  return { summary: answer, isLoading: !answer && state === 'loading' };
}
