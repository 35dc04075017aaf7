/*
 * Asks the back end for a screen's appointment by id, passes the answer to keepLatest and returns
 * what useLatest gives, with the payments from the answer added.
 */
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import type { ChangeableAppointment } from './changes/types';
import { keepLatest, useLatest } from './latestAppointments';

/** The appointment of a screen, as it is by now, with what was paid for it. */
export function useCurrentAppointment<Appointment extends ChangeableAppointment>(given: Appointment) {
  const client = useClient();
  const ask = async () => {
    const { data } = await getAppointmentDataDetails(client, given.id);
    return data.data.getAppointmentData?.appointmentsHistory?.[0];
  };
  const { answer } = useLoad('Appointment_current', ask, {
    key: given.id,
    isLive: true,
    isOnce: true,
    onAnswer: (now) => keepLatest(now),
  });
  const latest = useLatest(given);
  // Only the payments are read from the answer itself. Until they are there, latest is returned as
  // it is, with no new object made.
  const appointmentPayments = answer?.appointmentPayments;
  return appointmentPayments ? { ...latest, appointmentPayments } : latest;
}
