/*
 * Puts together the room of one online appointment: the chat, the call with the doctor, shared
 * files and the popups around them. The hooks in OpenRoom run first and share the room object from
 * useChatRoom, which holds the appointment and the state; the parts of the layout then draw from
 * it. Parts deeper down reach the room, the moves, the transfer and the opening of files through
 * OpenRoomContext. Changes come back through the same hooks and lead to a new render.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { appointments } from '@/config/strings/appointments';
import { DeviceHelper } from '@/platform/logging';
import { osName } from '@/platform/os';
import { isOver } from '../appointments/changes/model';
import { CallBar } from './call/CallBar';
import { CallLayer } from './call/CallLayer';
import { useCall } from './call/useCall';
import { useIsDoctorHere } from './call/useIsDoctorHere';
import { OpenRoomContext } from './core/context';
import { followUpChatLimit, isChatClosed } from './core/model';
import { recordsOf } from './core/state';
import type { RoomEntry } from './core/types';
import { ConsultStatus } from './layout/ConsultStatus';
import { InputBar } from './layout/InputBar';
import { ListEnd } from './layout/ListEnd';
import { MessageList } from './layout/MessageList';
import { RoomFeedback } from './layout/RoomFeedback';
import { RoomHeader } from './layout/RoomHeader';
import { RoomNotice } from './layout/RoomNotice';
import { RoomPopups } from './layout/RoomPopups';
import { useChatRoom } from './layout/useChatRoom';
import { useConsultStatus } from './layout/useConsultStatus';
import { countFollowUpMessagesLeft } from './messages/followUps';
import { useAnswering } from './incoming/useAnswering';
import { ChatDisablePrompt } from './popups/ChatDisablePrompt';
import { SharingPopups } from './sharing/SharingPopups';
import { useOpenFile } from './sharing/useOpenFile';
import { useSharing } from './sharing/useSharing';

/** Where a patient meets the doctor of an online appointment. */
export function ChatRoom() {
  const { params } = useRoute<RouteProp<{ room: RoomEntry }>>();
  // The key makes React build a new room when the screen is given another appointment, so no
  // draft, call or history of the former one carries over.
  return <OpenRoom key={params.data.id} entry={params} />;
}

function OpenRoom({ entry }: { entry: RoomEntry }) {
  // Has to come first, since the hooks below all work on the room it returns.
  const chat = useChatRoom(entry);
  const { room, draft, moves, transfer, invitation } = chat;
  const { appointment, state } = room;
  const call = useCall(room);
  const isDoctorHere = useIsDoctorHere(room);
  const status = useConsultStatus(room);
  // Needs the call as well as the room, so it comes after useCall.
  useAnswering(room, call);
  const sharing = useSharing(room);
  const file = useOpenFile(room);
  const isClosed = isChatClosed(room);
  // Exactly zero messages left closes the input for follow-ups, and any other result leaves it
  // open. The count comes from the records of the chat, so it goes down as messages arrive in the
  // history and needs no counter of its own.
  const isAtLimit = countFollowUpMessagesLeft(appointment, recordsOf(state), followUpChatLimit()) === 0;
  // A doctor without a display name gives an empty string, which keeps the word undefined out of
  // the banner.
  const doctor = appointment.doctorInfo.displayName ?? '';
  const isSharing = file.isOpening || sharing.isSharing;
  const isMoving = moves.isChecking || transfer.isBusy;
  // One spinner stands for all the waiting in the room: the history, a reminder, a file being
  // opened or shared, and a change of the appointment. The bar for the call gets the same flag.
  const isLoading = state.history === 'loading' || state.isReminding || isSharing || isMoving;

  // Order matters here, since later siblings are drawn over earlier ones: popups lie over the
  // chat, and the call over both. A notice is held back while a call fills the screen and shows
  // again when the call is minimised. The prompt about the follow-up limit is left out once the
  // chat is closed, so the user gets one reason and not two. The appointment can be managed only
  // while the doctor is not here and it is not over.
  return (
    <OpenRoomContext value={{ room, moves, transfer, openFile: file.openSharedFile }}>
      <View style={viewStyles.container}>
        <RoomHeader
          isFlat={!isDoctorHere && !status.line && !status.isNamed}
          canManage={!isDoctorHere && !isOver(appointment)}
          onBack={chat.leave}
          onManage={chat.openManageMenu}
        />
        <ConsultStatus room={room} status={status}>
          <CallBar room={room} call={call} isLoading={isLoading} />
        </ConsultStatus>
        <KeyboardRoom style={styles.fill}>
          <View style={styles.fill}>
            <MessageList room={room} end={<ListEnd room={room} invitation={invitation} />} />
            {state.isDoctorTyping && (
              <Text role="status" style={styles.typing}>
                {appointments.doctorTyping}
              </Text>
            )}
          </View>
          {isAtLimit && !isClosed && <ChatDisablePrompt followChatLimit={followUpChatLimit()} />}
          <InputBar draft={draft} isClosed={isClosed} isAtLimit={isAtLimit} onUpload={chat.onPressUpload} />
        </KeyboardRoom>
        {state.isJoinedBannerShown && (
          <Text role="status" style={[styles.joined, DeviceHelper().isIphoneX() && styles.belowNotch]}>
            {state.isJuniorAttending ? `${doctor}'s team doctor has joined` : `${doctor} has joined!`}
          </Text>
        )}
        <RoomPopups chat={chat} />
        <CallLayer room={room} call={call} />
        {(!call.isUp || call.state.isMinimised) && <RoomNotice room={room} />}
        {/* Drawn after the call, over which the question about a consultation shows. */}
        <RoomFeedback room={room} />
        <SharingPopups
          room={room}
          sharing={sharing}
          file={file}
          isVideoCall={call.isUp && !call.state.isAudio}
        />
        <Spinner visible={isLoading} />
      </View>
    </OpenRoomContext>
  );
}

/**
 * The banner and the typing line are positioned absolutely, so the messages do not jump when they
 * come and go. On a phone with a notch belowNotch follows joined in the list of styles, so its top
 * of 74 replaces the 54.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  joined: {
    ...fonts.IBMPlexSansMedium(14),
    position: 'absolute',
    top: 54,
    zIndex: 1,
    width: '100%',
    lineHeight: 20,
    paddingVertical: 12,
    color: colors.WHITE,
    backgroundColor: colors.BUTTON_TEAL_BLUE,
    textAlign: 'center',
  },
  belowNotch: { top: 74 },
  typing: {
    ...fonts.IBMPlexSansMedium(13),
    position: 'absolute',
    // 60 above the edge of the screen, 100 on iPhones with a home bar: the bar to write in takes 64 of them.
    bottom: osName === 'ios' ? 2 : -4,
    left: 12,
    width: 250,
    borderRadius: 10,
    paddingHorizontal: 10,
    paddingVertical: 4,
    color: colors.LIGHT_BLUE,
    backgroundColor: colors.WHITE,
  },
});
