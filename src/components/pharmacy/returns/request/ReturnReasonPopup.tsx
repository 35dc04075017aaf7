/*
 * Asks why an item goes back, with a list of reasons to pick from and an optional comment. The
 * pick and the comment live here until the user continues; only then do they go to the owner,
 * together with the index of the item. The owner decides when the popup is visible, so both ways
 * out end in a call to it. The component stays mounted between uses, which is why it has to clear
 * its fields itself.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import type { ReturnReason } from '@/components/shared/orders/medicines/returns';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { returns } from '@/config/strings/returns';
import { generateTestID } from '@/helpers/testId';
import { ReturnModal } from '../parts/ReturnModal';

const MOST = 250;

type ReturnReasonPopupProps = {
  visible: boolean;
  reasonsData: readonly ReturnReason[];
  /** The index of the item that is returned. */
  selectedItemIndForReason: number;
  /**
   * Has to hide the popup as well as store the reason, because close is not called after it.
   */
  onContinue: (reason: ReturnReason, comment: string, index: number) => void;
  close: () => void;
};

export function ReturnReasonPopup(props: ReturnReasonPopupProps) {
  const [reason, setReason] = useState<ReturnReason>();
  const [comment, setComment] = useState('');
  const [message, setMessage] = useState('');

  // Text of 249 characters is stored. At 250 the message appears and the comment keeps its
  // previous value, which the controlled field then shows again. The next text that is short
  // enough removes the message.
  function write(text: string) {
    const isTooLong = text.length >= MOST;
    setMessage(isTooLong ? `Comments should not exceed ${MOST} characters` : '');
    if (!isTooLong) setComment(text);
  }

  function forgetComment() {
    setComment('');
    setMessage('');
  }

  // Drops the comment and its message but leaves the picked reason in place; goOn is what resets
  // the reason.
  function close() {
    forgetComment();
    props.close();
  }

  // The owner is given the values before they are reset. Without a reason nothing happens, which
  // also narrows the type for the call.
  function goOn() {
    if (!reason) return;
    props.onContinue(reason, comment, props.selectedItemIndForReason);
    setReason(undefined);
    forgetComment();
  }

  return (
    <ReturnModal name="Select the Reason" modalVisible={props.visible} showCross close={close}>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} style={styles.title}>
          Select the Reason
        </Text>
        {props.reasonsData.map((one) => (
          <Touchable
            key={one.id}
            {...generateTestID(`button-${one.reason}`)}
            role="radio"
            aria-checked={one.id === reason?.id}
            onPress={() => setReason(one)}
            style={[styles.reason, one.id === reason?.id && styles.chosen]}
          >
            <Text style={styles.text}>{one.reason}</Text>
          </Touchable>
        ))}
        <TextInput
          {...generateTestID('textInput-comments')}
          accessibilityLabel="Comments"
          placeholder="Comments:"
          placeholderTextColor={colors.placeholderTextColor}
          multiline
          numberOfLines={4}
          maxLength={MOST}
          value={comment}
          onChangeText={write}
          style={[styles.reason, styles.comment]}
        />
        {!!message && (
          <Text role="alert" style={[styles.text, styles.message]}>
            {message}
          </Text>
        )}
        <Button title={returns.continue} disabled={!reason} onPress={goOn} />
      </ScrollView>
    </ReturnModal>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { gap: 10, padding: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(16), marginBottom: 6, color: colors.SHERPA_BLUE },
  reason: { padding: 12, borderWidth: 1, borderRadius: 5, borderColor: colors.BORDER_COLOR },
  chosen: { borderColor: '#00B38E' },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  comment: {
    ...fonts.IBMPlexSansMedium(13),
    minHeight: 90,
    color: colors.SHERPA_BLUE,
    textAlignVertical: 'top',
  },
  message: { color: colors.INPUT_FAILURE_TEXT },
});
