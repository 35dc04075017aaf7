import { ChangePopups } from '../../appointments/changes/ChangePopups';
import { whyNotAsPlanned } from '../../appointments/whyNotAsPlanned';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { useMinutesToStart } from '../../appointments/useMinutesToStart';
import { ChatBotPopup } from '../popups/ChatBotPopup';
import { RescheduleCancelPopup } from '../popups/RescheduleCancelPopup';
import { isJustPast, isSoon } from '../../appointments/startTime';
import { RecordNudge } from './RecordNudge';
import type { ChatRoomState } from './useChatRoom';

/** The popups in front of the chat. */
export function RoomPopups({ chat }: { chat: ChatRoomState }) {
  const { room, moves, transfer, invitation, closePopup } = chat;
  const { appointment, state } = room;
  const minutesToStart = useMinutesToStart(appointment.appointmentDateTime);
  // False when the doctor moves the appointment or hands it over: the patient need not wait then.
  const isAsPlanned = !whyNotAsPlanned(appointment);
  return (
    <>
      {state.popup === 'recordNudge' && <RecordNudge onClose={closePopup} onUpload={chat.openUpload} />}
      {state.popup === 'manage' && (
        <RescheduleCancelPopup
          appointmentDateTime={appointment.appointmentDateTime}
          isAppointmentStartsInFifteenMin={isAsPlanned && isSoon(minutesToStart)}
          isAppointmentExceedsTenMin={isAsPlanned && isJustPast(minutesToStart)}
          onPressRescheduleAppointment={moves.onPressRescheduleAppointment}
          onPressCancelAppointment={moves.onPressCancelAppointment}
          closeModal={closePopup}
        />
      )}
      <ChatBotPopup
        visiblity={state.popup === 'questions'}
        appointmentId={appointment.id}
        onCloseClicked={invitation.onChatBotClosed}
        onLeave={closePopup}
      />
      {transfer.colleague !== undefined && (
        <BottomPopUp
          title="Please wait :)"
          description={`We’re taking you to ${transfer.colleague}'s consult room.`}
        />
      )}
      <ChangePopups reschedule={moves.reschedule} cancel={moves.cancel} />
    </>
  );
}
