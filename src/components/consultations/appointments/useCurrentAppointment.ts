import { unwrapped } from '@/components/shared/booking/slots/freeSlots';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import type { ChangeableAppointment } from './changes/types';
import { keepLatest, useLatest } from './latestAppointments';

/** The appointment of a screen, as it is by now. */
export function useCurrentAppointment<Appointment extends ChangeableAppointment>(given: Appointment) {
  const client = useClient();
  useLoad('Appointment_current', () => unwrapped(getAppointmentDataDetails(client, given.id)), {
    key: given.id,
    isLive: true,
    onAnswer: ({ data }) => keepLatest(data.data.getAppointmentData?.appointmentsHistory?.[0]),
  });
  return useLatest(given);
}
