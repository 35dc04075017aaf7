/*
 * Returns a function that books a follow-up at a given time and then opens the appointments. The
 * booking is handed to settle in three parts: how to send it, how to ask for the appointments
 * held, and how to recognise the new one among them. That way a booking whose answer was lost can
 * be found in the history. Errors end in one handler, which reports them and tells the user.
 */
import { AppRoutes } from '@/common/routes';
import { hospitalIdOf } from '@/components/shared/booking/slots/handOver';
import type { SlotDoctor } from '@/components/shared/booking/types';
import { unsure } from '@/config/strings/lostAnswers';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_HISTORY } from '@/graphql/documents/consultations/appointments';
import { BOOK_FOLLOWUP_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { instantRead } from '@/helpers/dates';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { goTo } from '@/helpers/goTo';
import { isUnsure, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';

export type FollowUpFor = {
  doctor: SlotDoctor;
  patientId: string;
  /** The consultation that is followed up. */
  appointmentId: string;
};

/** Books another consultation with the same doctor, and leads to the list of appointments. */
export function useFollowUp({ doctor, patientId, appointmentId }: FollowUpFor) {
  const client = useClient();
  const patient = useCurrentPatient();
  // When it is uncertain whether the booking went through, the user gets a text of its own for
  // that case instead of the general one.
  const { run } = useSaving((error) => {
    postCTConsultAPIError(patient, 'reschedule_consult', 'BookFollowUpAppointment', error, doctor.id);
    handleGraphQlError(error, isUnsure(error) ? unsure.followUpBooked : undefined);
  });

  // Compares the moments and not their spelling, since the two texts may be written differently. A
  // cancelled appointment at the same time does not count, or it would pass for the new booking.
  const isIt = (slot: string) => (one: { appointmentDateTime?: string | null; status?: string | null }) =>
    instantRead(one.appointmentDateTime) === instantRead(slot) && one.status !== 'CANCELLED';

  // Always books ONLINE, which matches the picker's online slots. The parent id links the booking
  // to the consultation it follows.
  const send = (slot: string) =>
    client.mutate({
      mutation: BOOK_FOLLOWUP_APPOINTMENT,
      variables: {
        followUpAppointmentInput: {
          patientId,
          doctorId: doctor.id,
          appointmentDateTime: slot,
          appointmentType: 'ONLINE',
          hospitalId: hospitalIdOf(doctor.doctorHospital),
          followUpParentId: appointmentId,
        },
      },
    });

  // Narrowed to this patient and doctor, so that a match on time alone is enough to identify the
  // booking. A missing history counts as empty.
  async function ask() {
    const { data } = await client.query({
      query: GET_APPOINTMENT_HISTORY,
      variables: { appointmentHistoryInput: { patientId, doctorId: doctor.id } },
    });
    return data.getAppointmentHistory?.appointmentsHistory ?? [];
  }

  // The press is logged before anything is sent, whatever becomes of the booking.
  return (slot: string) => {
    void CommonLogEvent('OVERLAY_RESCHEDULE', 'OverlayReschduleView_Clicked');
    return run('OverlayRescheduleView_BOOK_FOLLOWUP_APPOINTMENT', async () => {
      await settle({
        send: async () => Boolean(await send(slot)),
        ask,
        // some gives false when nothing matches; turning that into undefined marks it as no
        // result, where false would be a value.
        resultIn: (held) => held.some(isIt(slot)) || undefined,
      });
      // Reached only after settle has succeeded. If it throws, the user stays at the picker and
      // can choose again.
      goTo({ name: AppRoutes.Consult, isReset: false });
    });
  };
}
