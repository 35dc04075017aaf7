/*
 * Brings the parts of an open consult room together. The room made by useRoom is passed to the
 * other hooks, which therefore work on the same state and channel. Some are called for their
 * effects alone; others return what the page and its popups need. Opening and closing popups is
 * done by sending a change of the popup field.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { CommonLogEvent } from '@/platform/logging';
import { osName } from '@/platform/os';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { RoomEntry } from '../core/types';
import { useAppointmentData } from '../core/useAppointmentData';
import { useEntering } from '../core/useEntering';
import { useParticipants } from '../core/useParticipants';
import { usePreparation } from '../core/usePreparation';
import { useRoom } from '../core/useRoom';
import { postUploadEvent } from '../events/senders';
import { useDraft } from '../messages/useDraft';
import { useFollowUpNotice } from '../messages/useFollowUpNotice';
import { useMessages } from '../messages/useMessages';
import { useWaitingNotes } from '../messages/useWaitingNotes';
import { useWaitNotification } from '../messages/useWaitNotification';
import { useInvitation } from './useInvitation';
import { useMoves } from './useMoves';
import { useTransfer } from './useTransfer';

/** All that goes on in an open consult room. */
export function useChatRoom(entry: RoomEntry) {
  const navigation = useNavigation<Navigation>();
  const { locationDetails } = useAppCommonData();
  const room = useRoom(entry);
  useEntering(room);
  useParticipants(room);
  usePreparation(room);
  useAppointmentData(room);
  // Until the location is known, the city is an empty string.
  useMessages(room, locationDetails?.city ?? '');
  const tellOfStart = useWaitingNotes(room);
  useWaitNotification(room);
  useFollowUpNotice(room);

  function leave() {
    // After an entry from a web view the way out is the consult home, even if there is a page to
    // go back to.
    if (entry.fromWebView || !navigation.canGoBack()) navigation.navigate(AppRoutes.ConsultHomeScreen);
    else navigation.goBack();
  }
  // Active only in front, or a page covering the room would lose its back press to it.
  useBackPress(useIsFocused(), leave);

  function openUpload() {
    void CommonLogEvent(AppRoutes.ChatRoom, 'Upload document clicked.');
    room.send({ type: 'changed', to: { popup: 'attach' } });
  }

  // The hooks called inside this object fall under the same rule as those above: they must run at
  // each render, in the same order.
  return {
    room,
    draft: useDraft(room),
    moves: useMoves(room),
    transfer: useTransfer(room),
    invitation: useInvitation(room),
    leave,
    openUpload,
    // The event belongs to a press on the bar's button; the nudge calls openUpload directly and so
    // posts none.
    onPressUpload() {
      if (osName === 'android') postUploadEvent(room, CleverTapEventName.UPLOAD_RECORDS_CLICK_CHATROOM);
      openUpload();
    },
    openManageMenu() {
      room.send({ type: 'changed', to: { popup: 'manage' } });
      tellOfStart();
    },
    closePopup: () => room.send({ type: 'changed', to: { popup: undefined } }),
  };
}

/**
 * Derived from the hook, so a change to the returned object reaches RoomPopups through type
 * checking.
 */
export type ChatRoomState = ReturnType<typeof useChatRoom>;
