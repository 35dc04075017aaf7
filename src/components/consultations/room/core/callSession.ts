/*
 * Requests a call session from the back end for the room's appointment, puts it into the room's
 * state and hands the same pair to the caller.
 */
import { inTime } from '@/common/inTime';
import { UPDATE_APPOINTMENT_SESSION } from '@/graphql/documents/consultations/consultRoom';
import type { Room } from './types';

/** Asks for the session with which the patient joins a call. Reports a failure, and rejects. */
export async function renewCallSession({ client, appointment, send, report }: Room, isUserJoining?: boolean) {
  try {
    const request = client.mutate({
      mutation: UPDATE_APPOINTMENT_SESSION,
      variables: {
        UpdateAppointmentSessionInput: {
          appointmentId: appointment.id,
          requestRole: 'PATIENT',
          isUserJoining,
        },
      },
    });
    const { data } = await inTime(request, 'Joining the call');
    const { sessionId, appointmentToken } = data.updateAppointmentSession ?? {};
    // Half a session counts as a failure: the throw lands in the catch below, and the state keeps
    // its earlier `callSession`.
    if (!sessionId || !appointmentToken) throw new Error('The answer holds no session');
    const callSession = { id: sessionId, token: appointmentToken };
    send({ type: 'changed', to: { callSession } });
    return callSession;
  } catch (error) {
    // Passing `isUserJoining`, even as false, gives the report the name 'APICallAgain'.
    report('updateAppointmentSession', error, isUserJoining === undefined ? undefined : 'APICallAgain');
    throw error;
  }
}
