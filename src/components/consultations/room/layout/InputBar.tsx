/*
 * Lays out the row at the foot of the chat: sharing records, typing and sending. The bar holds no
 * text of its own; what is typed goes through draft.write and comes back as draft.text, and
 * sending is left to the draft too. The upload button is exported because RecordNudge shows a
 * second one over its dark layer.
 */
import { StyleSheet, View } from 'react-native';
import { ChatSend } from '@/components/ui/icons/ChatSend';
import { UploadHealthRecords } from '@/components/ui/icons/UploadHealthRecords';
import { MessageInput } from '@/components/ui/MessageInput';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Draft } from '../messages/useDraft';

const HIGHEST = 120;

/**
 * The two flags differ in reach: isClosed takes away uploading, typing and sending, while
 * isAtLimit locks the field and leaves uploading open.
 */
type InputBarProps = {
  draft: Draft;
  /** The days for questions are over. */
  isClosed: boolean;
  /** The doctor has to answer first; files can still be shared. */
  isAtLimit: boolean;
  onUpload: () => void;
};

/** Where the patient writes and shares. */
export function InputBar({ draft, isClosed, isAtLimit, onUpload }: InputBarProps) {
  // Either flag dims the whole bar, and a button that is disabled itself is dimmed once more
  // within it.
  return (
    <View style={[styles.bar, (isClosed || isAtLimit) && viewStyles.disabled]}>
      <UploadButton isDisabled={isClosed} onPress={onUpload} />
      <MessageInput
        {...generateTestID('chatInput')}
        value={draft.text}
        onChangeText={draft.write}
        placeholder="Type here…"
        placeholderTextColor={colors.BLUE_BAYOUX}
        editable={!isClosed && !isAtLimit}
        highest={HIGHEST}
        style={styles.field}
      />
      <Touchable
        {...generateTestID('button-send')}
        accessibilityLabel="Send"
        aria-disabled={isClosed || draft.isSending}
        aria-busy={draft.isSending}
        onPress={isClosed ? undefined : draft.send}
        style={(isClosed || draft.isSending) && viewStyles.disabled}
      >
        <ChatSend style={styles.send} />
      </Touchable>
    </View>
  );
}

/**
 * The handler is taken away as well as the state announced, so a press on a disabled button does
 * nothing. Without isDisabled, as in RecordNudge, the button is active.
 */
export const UploadButton = ({ isDisabled, onPress }: { isDisabled?: boolean; onPress: () => void }) => (
  <Touchable
    {...generateTestID('button-Upload Records')}
    aria-disabled={isDisabled}
    onPress={isDisabled ? undefined : onPress}
    style={[styles.upload, isDisabled && viewStyles.disabled]}
  >
    <UploadHealthRecords style={styles.uploadIcon} />
    <Text style={styles.uploadText}>Upload Records</Text>
  </Touchable>
);

/**
 * Items align to the bottom, so the buttons stay at the last line of text while the field grows.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 9,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: colors.WHITE,
  },
  upload: { alignItems: 'center', width: 56 },
  uploadIcon: { width: 22, height: 22 },
  uploadText: { ...fonts.IBMPlexSansMedium(9), color: colors.LIGHT_BLUE, textAlign: 'center' },
  field: fonts.IBMPlexSansMedium(16),
  send: { width: 32, height: 32 },
});
