import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import { useLoad } from '@/helpers/useLoad';

/** Milliseconds; short, since the user waits to hear whether the payment went through. */
const LIMIT = 8000;

/**
 * Whether somebody else was given the doctor's time while the patient paid: then the back end has cancelled the
 * appointment. Undefined until that is known. Where it cannot be asked the payment alone counts.
 */
export function useIsTimeLost(appointmentId: string) {
  const client = useClient();
  const { state, answer } = useLoad('', async () => {
    const request = client.query({ query: GET_APPOINTMENT_DATA, variables: { appointmentId } });
    const { data } = await inTime(request, 'Asking for the appointment', LIMIT);
    return data.getAppointmentData?.appointmentsHistory?.[0]?.status;
  });
  return state === 'loading' ? undefined : answer === 'CANCELLED';
}
