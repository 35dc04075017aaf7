/*
 * Builds the room's handlers for moving and cancelling its appointment. An offer of another time
 * travels from the chat entries through currentProposal to an effect, which has explain look for
 * free slots and ask the back end; the outcome goes into the room state as isCheckingMove and
 * areMovesExplained. Presses take a second path: they look at the latest status first, then open
 * the reschedule or cancel flow or show an alert. Both flows get the same host, so they act on one
 * appointment with one lateness limit.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { appointments } from '@/config/strings/appointments';
import { LATE_AFTER } from '@/config/tables/appointmentLimits';
import { checkIfRescheduleAppointment, getNextAvailableSlots } from '@/graphql/calls/consultations';
import { dateFormatterDDMM, instantRead } from '@/helpers/dates';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { isAwaitingMove } from '../../appointments/changes/model';
import { useCancel } from '../../appointments/changes/useCancel';
import { useReschedule } from '../../appointments/changes/useReschedule';
import { isConsultUnderwayOrDone } from '../core/model';
import type { Entry } from '../core/state';
import type { Room } from '../core/types';
import { codes } from '../protocol';

/** The newest time that the doctor's side has offered; undefined when the appointment has another time since. */
function currentProposal({ appointment, state }: Room) {
  // Searches from the end, because a later offer replaces an earlier one. The appointment id is
  // compared as well, so an offer made for another appointment in the same chat is passed over.
  const newest = state.entries.findLast(
    ({ record }) =>
      record.message === codes.anotherTime && record.transferInfo?.appointmentId === appointment.id,
  );
  const time = newest?.record.transferInfo?.transferDateTime;
  // An offer stands while a move is awaited, or when the appointment already has the offered time.
  // With an offer for 12:00 and an appointment since set to 15:00, nothing awaited, the result is
  // undefined and no check starts.
  const holds = isAwaitingMove(state) || instantRead(time) === instantRead(appointment.appointmentDateTime);
  return holds ? newest : undefined;
}

/** All that moves or cancels the appointment of the room, from either side. */
export function useMoves(room: Room) {
  const { appointment, client, secretary, latest, send, report } = room;
  const { doctorInfo } = appointment;
  const navigation = useNavigation<Navigation>();
  const { showVelAlert } = useUIElements();
  const host = {
    appointment,
    route: AppRoutes.AppointmentOnlineDetails,
    lateAfter: LATE_AFTER.consultRoom,
    secretary,
  };
  const reschedule = useReschedule({ ...host, screen: 'check_reschedule_popup' });
  const cancel = useCancel({ ...host, screen: 'cancel_reason_popup' });
  const setIsChecking = (isCheckingMove: boolean) => send({ type: 'changed', to: { isCheckingMove } });

  /** Explains a move in the chat once the back end allows it. Resolves with whether it does. */
  async function explain({ record }: Entry) {
    const { transferDateTime = '', doctorInfo: doctor, appointmentId = '' } = record.transferInfo ?? {};
    const day = dateFormatterDDMM(transferDateTime, 'YYYY-MM-DD');
    // Names the request in progress for the report in the catch block. It changes just before the
    // second request, so a failure is logged under the call that failed.
    let operation = 'getDoctorNextAvailableSlot';
    try {
      const { data: free } = await getNextAvailableSlots(client, [doctor?.id ?? ''], day);
      // Without a free slot the back end is not asked about the move, and areMovesExplained stays
      // as it was. The return still passes through the finally block.
      if (!free.length) {
        void CommonBugFender('ChatRoom_getNextAvailableSlots_try', new Error('No time is free'));
        return false;
      }
      operation = 'checkIfReschedule';
      // The path from the effect has not set this flag yet, whereas refuseTransfer has set it
      // before calling.
      setIsChecking(true);
      await checkIfRescheduleAppointment(client, appointmentId, transferDateTime);
      send({ type: 'changed', to: { areMovesExplained: true } });
      return true;
    } catch (error) {
      report(operation, error);
      return false;
    } finally {
      // Runs after success, failure and the early return alike, so the checking state cannot
      // outlast the attempt.
      setIsChecking(false);
    }
  }

  const proposal = currentProposal(room);
  // The effect depends on the token, not on the entry, so renders that find the same offer do not
  // repeat the requests. A newer offer has another token and is checked in its turn.
  const proposed = proposal?.token;
  // An effect event sees the proposal of the latest render without being a dependency of the
  // effect.
  const follow = useEffectEvent(() => proposal && void explain(proposal));
  useEffect(() => {
    if (proposed) follow();
  }, [proposed]);

  /** Offers another time. A doctor who takes appointments by request is asked on their profile instead. */
  function startMove() {
    send({ type: 'changed', to: { popup: undefined } });
    // Doctors without booking requests get the reschedule flow inside the room; for the others the
    // user leaves for the doctor's profile.
    if (!doctorInfo.allowBookingRequest) return reschedule.start();
    return navigation.navigate(AppRoutes.DoctorDetails, {
      doctorId: doctorInfo.id,
      cleverTapAppointmentAttributes: {
        source: 'Appointment CTA',
        appointmentCTA: 'Inside consult room',
      },
    });
  }

  return {
    reschedule: {
      ...reschedule,
      // Goes straight to startMove without the status check that onPressRescheduleAppointment
      // makes.
      startInstead() {
        reschedule.reportPress();
        void CommonLogEvent(AppRoutes.AppointmentOnlineDetails, 'RESCHEDULE_INSTEAD_Clicked');
        startMove();
      },
    },
    cancel,
    isChecking: room.state.isCheckingMove,
    onPressRescheduleAppointment() {
      reschedule.reportPress();
      // Reads the status at the moment of the press, as the consultation may have begun since the
      // last render. Once it is underway or done, an alert replaces the move.
      if (!isConsultUnderwayOrDone(latest().status)) return startMove();
      return showVelAlert({
        title: appointments.apptReschedule,
        description: appointments.apptRescheduleText,
      });
    },
    onPressCancelAppointment() {
      void CommonLogEvent(AppRoutes.AppointmentOnlineDetails, 'CancelAppointment Clicked');
      if (isConsultUnderwayOrDone(latest().status))
        return showVelAlert({
          title: appointments.apptCancellation,
          description: appointments.apptCancellationText,
        });
      send({ type: 'changed', to: { popup: undefined } });
      return cancel.start();
    },
    /** Another time with this doctor, in place of the colleague who was offered. */
    async refuseTransfer(entry: Entry) {
      void CommonLogEvent(AppRoutes.ChatRoom, 'Chat reschedule clicked');
      setIsChecking(true);
      // The flow opens only after explain has resolved with true. With no free slot or a failed
      // check the user stays in the chat.
      if (await explain(entry)) reschedule.start();
    },
  };
}

export type Moves = ReturnType<typeof useMoves>;
