/*
 * Books an appointment with a colleague and marks the old one as transferred. settle gets three
 * functions to work with: one sends the mutation, one asks for the appointment history with the
 * colleague, and one looks in that history for the booking. Only when settle has resolved is the
 * local list of appointments changed.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { GET_APPOINTMENT_HISTORY } from '@/graphql/documents/consultations/appointments';
import { BOOK_APPOINTMENT_TRANSFER } from '@/graphql/documents/consultations/booking';
import { instantRead } from '@/helpers/dates';
import { noResult, settle } from '@/helpers/settle';
import { keepLatest } from '../appointments/latestAppointments';

type Handover = {
  appointmentId: string;
  patientId: string;
  /** The colleague who takes over. */
  doctorId: string;
  /**
   * Both the time that is booked and the one looked for in the history.
   */
  time: string;
  transferId: string;
};

/** Hands an appointment over to a colleague. Resolves with its time. */
export async function bookTransfer(client: VeloraClient, handover: Handover) {
  const time = await settle({
    send: async () => {
      const { data } = await client.mutate({
        mutation: BOOK_APPOINTMENT_TRANSFER,
        variables: {
          BookTransferAppointmentInput: {
            patientId: handover.patientId,
            doctorId: handover.doctorId,
            appointmentDateTime: handover.time,
            existingAppointmentId: handover.appointmentId,
            transferId: handover.transferId,
          },
        },
      });
      const time = data.bookTransferAppointment?.appointment?.appointmentDateTime;
      // An answer without a time counts as no result, even if the request itself went through.
      if (!time) throw noResult();
      return time;
    },
    ask: async () => {
      const { patientId, doctorId } = handover;
      const variables = { appointmentHistoryInput: { patientId, doctorId } };
      const { data } = await client.query({ query: GET_APPOINTMENT_HISTORY, variables });
      return data.getAppointmentHistory?.appointmentsHistory ?? [];
    },
    // Compares the times as instantRead reads them, not as raw strings. A cancelled appointment at
    // the same time doesn't count as the handover; without a match the result is undefined.
    resultIn: (ofColleague) =>
      ofColleague.find(
        ({ appointmentDateTime: time, status }) =>
          instantRead(time) === instantRead(handover.time) && status !== 'CANCELLED',
      ) && handover.time,
  });
  // Must stay after the await: if settle throws, the old appointment keeps its status.
  keepLatest({ id: handover.appointmentId, status: 'TRANSFERRED' });
  return time;
}
