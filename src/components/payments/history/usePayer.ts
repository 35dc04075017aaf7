import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';

/** Whose payments to list. The appointment that a message tells of may be that of anybody in the family. */
export function usePayer(patientId?: string, appointmentId = '') {
  const client = useClient();
  const payer = useLoad(
    'PaymentHistory_appointment',
    async () => {
      const { data } = await getAppointmentDataDetails(client, appointmentId);
      return data.data.getAppointmentData?.appointmentsHistory?.[0]?.patientId;
    },
    { key: appointmentId },
  );
  if (appointmentId && payer.state === 'loading') return undefined;
  return payer.answer || patientId;
}
