/*
 * Draws the row in which the user writes a message to the help desk: upload control, growing text
 * field and send button, with the chosen attachments below. The text, the attachments and the
 * sending state all live in the draft that is passed in, so the bar keeps nothing of its own.
 */
import { StyleSheet, View } from 'react-native';
import { ChatSend } from '@/components/ui/icons/ChatSend';
import { MessageInput } from '@/components/ui/MessageInput';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { AttachmentList } from '../ticketForm/AttachmentList';
import { UploadControl } from '../ticketForm/UploadControl';
import type { CommentDraft } from './useComment';

/** Six lines. */
const HIGHEST = 136;

/** Where the user writes to the help desk. */
export function ComposeBar({ draft }: { draft: CommentDraft }) {
  const { attachments, isSending, text } = draft;
  // A busy attachment marks the send button as disabled, but the field stays editable, so the user
  // can go on writing meanwhile. Only sending itself locks the field.
  const isBusy = isSending || attachments.isBusy;
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <UploadControl onPress={attachments.openSheet} />
        <MessageInput
          {...generateTestID('commentInput')}
          value={text}
          onChangeText={draft.setText}
          onFocus={() => draft.setInField(true)}
          onBlur={() => draft.setInField(false)}
          placeholder={common.type_here}
          placeholderTextColor={colors.TEXT_LIGHT_BLUE}
          editable={!isSending}
          highest={HIGHEST}
          style={styles.field}
        />
        <Touchable
          {...generateTestID('button-send')}
          accessibilityLabel="Send"
          aria-disabled={isBusy}
          aria-busy={isSending}
          onPress={draft.submit}
          style={isBusy && viewStyles.disabled}
        >
          <ChatSend style={styles.send} />
        </Touchable>
      </View>
      <AttachmentList attachments={attachments} />
    </View>
  );
}

/**
 * Aligning the row to its end keeps both buttons at the bottom edge while the field grows upwards.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: 20, paddingVertical: 10, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  field: fonts.IBMPlexSansMedium(15),
  send: { width: 32, height: 32 },
});
