/*
 * Chooses what closes the message list: a card that invites to the questions, a card that says why
 * the chat is over, or plain space. MessageList receives the result as its footer. Both cards hand
 * their press to the functions of useInvitation, so nothing here sends or navigates by itself.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { consultType } from '@/config/strings/consultations';
import { asksForDetails, isChatClosed } from '../core/model';
import { isCalledOff } from '../../appointments/changes/model';
import { whyNotAsPlanned } from '../../appointments/whyNotAsPlanned';
import type { Room } from '../core/types';
import type { Invitation } from './useInvitation';

type ListEndProps = { room: Room; invitation: Invitation };

/** Below the last message: what the patient can do now. */
export function ListEnd({ room, invitation }: ListEndProps) {
  // Asked first, so a room that still wants details shows this card even if its chat is closed.
  if (asksForDetails(room.state)) return <AssessmentInvitationCard room={room} invitation={invitation} />;
  if (isChatClosed(room)) return <ChatDisabledCard room={room} invitation={invitation} />;
  return <View style={styles.space} />;
}

/**
 * Each '0' in the configured text gives way to the doctor's name. The replacement is a function
 * because in a plain string signs such as $& would be read as patterns; a missing name leaves
 * nothing in its place.
 */
const AssessmentInvitationCard = ({ room, invitation }: ListEndProps) => (
  <View style={styles.assessment}>
    <Text style={styles.words}>
      {AppConfig.Configuration.CHAT_ROOM_CARD_BTN_TEXT.replaceAll(
        '0',
        () => room.appointment.doctorInfo.displayName ?? '',
      )}
    </Text>
    <Button title="Proceed" onPress={invitation.startAssessment} />
  </View>
);

function ChatDisabledCard({ room, invitation }: ListEndProps) {
  const { displayName, allowBookingRequest } = room.appointment.doctorInfo;
  // Only the title depends on allowBookingRequest; a press leads to bookAgain in both cases.
  const title = allowBookingRequest ? 'REQUEST APPOINTMENT' : common.book_apointment;
  // A consultation that was called off gives its own reason, and otherwise the general text names
  // the doctor in place of the first {0}.
  const reason = isCalledOff(room.state)
    ? whyNotAsPlanned(room.state)
    : consultType.chatDisabledHeader.replace('{0}', () => displayName ?? '');
  return (
    <View style={styles.closed}>
      <Text style={styles.words}>{reason}</Text>
      <TextButton title={title} onPress={invitation.bookAgain} style={styles.textButton} />
    </View>
  );
}

const styles = StyleSheet.create({
  assessment: {
    gap: 12,
    marginLeft: 54,
    marginRight: 20,
    marginVertical: 16,
    borderRadius: 10,
    padding: 16,
    backgroundColor: colors.WHITE,
  },
  words: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.LIGHT_BLUE },
  closed: { gap: 4, margin: 20, borderRadius: 10, padding: 16, backgroundColor: colors.PORCELAIN_GRAY },
  textButton: { alignSelf: 'flex-end', paddingVertical: 6 },
  space: { height: 150 },
});
