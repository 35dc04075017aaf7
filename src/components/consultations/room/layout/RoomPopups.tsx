/*
 * Draws the popups that belong to the chat, using the state and functions that useChatRoom
 * returns. The nudge, the manage menu and the questions follow the room's popup field, so one of
 * them shows at a time. The wait for a transfer and the popups for changes have their own state in
 * transfer and moves, and can appear whatever that field holds.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ChangePopups } from '../../appointments/changes/ChangePopups';
import { isAwaited } from '../../appointments/whyNotAsPlanned';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { colors } from '@/components/ui/theme';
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
  // Around its start an appointment can be changed only if there is no doctor to wait for any more.
  const isWaiting = isAwaited(appointment);
  // The questions can be left in two ways: onCloseClicked goes through onChatBotClosed, which also
  // ends the pending questions and sends the answers, while onLeave merely clears the popup. The
  // transfer popup is tested against undefined, so an empty name still shows it, and it has no
  // button because the patient has only to wait.
  return (
    <>
      {state.popup === 'recordNudge' && <RecordNudge onClose={closePopup} onUpload={chat.openUpload} />}
      {state.popup === 'manage' && (
        <RescheduleCancelPopup
          appointmentDateTime={appointment.appointmentDateTime}
          isAppointmentStartsInFifteenMin={isWaiting && isSoon(minutesToStart)}
          isAppointmentExceedsTenMin={isWaiting && isJustPast(minutesToStart)}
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
        >
          <ActivityIndicator size="large" color={colors.APP_GREEN} style={styles.loading} />
        </BottomPopUp>
      )}
      <ChangePopups reschedule={moves.reschedule} cancel={moves.cancel} />
    </>
  );
}

/**
 * Sets the spinner apart from the text above it.
 */
const styles = StyleSheet.create({ loading: { marginTop: 16 } });
