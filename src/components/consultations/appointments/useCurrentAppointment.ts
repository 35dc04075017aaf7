import { unwrapped } from '@/components/shared/booking/slots/freeSlots';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { useIsBack } from '@/helpers/useIsBack';
import { useLoad } from '@/helpers/useLoad';
import type { ChangeableAppointment } from './changes/types';
import { keepLatest, useLatest } from './latestAppointments';

/** The appointment of a screen, asked for again when the user comes back: they may have moved or cancelled it. */
export function useCurrentAppointment<Appointment extends ChangeableAppointment>(given: Appointment) {
  const client = useClient();
  useLoad('Appointment_isBack', () => unwrapped(getAppointmentDataDetails(client, given.id)), {
    key: given.id,
    isWanted: useIsBack(),
    onAnswer: ({ data }) => keepLatest(data.data.getAppointmentData?.appointmentsHistory?.[0]),
  });
  return useLatest(given);
}
