/*
 * Collects the reason for a cancellation and hands it to the owner as one string. The user picks
 * from a list laid over the dialog, and the choice decides which input shows below. One of the
 * options swaps the list field for a free text, which then becomes the reason itself. The back
 * arrow undoes that choice, and submitting stays disabled until there is a reason to send.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { DialogLayer } from '@/components/ui/DialogLayer';
import { DropDown } from '@/components/ui/DropDown';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { ReasonFor_Cancel_Consultation } from '@/config/strings/appointments';
import { common } from '@/config/strings/common';
import { general } from '@/config/strings/general';
import { CancelConsultation } from '@/config/tables/cancelReasons';
import { generateTestID } from '@/helpers/testId';

/**
 * The option that switches to free text. It is compared by its wording, so it must equal an entry
 * of the list of reasons exactly, or the free text could not be reached.
 */
const OWN_REASON = ReasonFor_Cancel_Consultation.otherReasons;
const PLACEHOLDER = 'Select reason for cancelling';

type CancelReasonPopupProps = {
  darkness?: number;
  onClose: () => void;
  /**
   * Receives the typed text for the user's own reason. Any other reason is passed on as chosen,
   * without the optional comment.
   */
  onSubmit: (reason: string) => void;
};

/** Asks why the user cancels. */
export function CancelReasonPopup({ darkness = 0.3, onClose, onSubmit }: CancelReasonPopupProps) {
  // Empty until the user chooses, which also makes the field show its placeholder and keeps the
  // submit button disabled.
  const [reason, setReason] = useState('');
  // Both inputs share this text, so a comment typed before the switch to the own reason is kept as
  // its beginning.
  const [text, setText] = useState('');
  const [isChoosing, setIsChoosing] = useState(false);
  const isOwn = reason === OWN_REASON;
  // Refuses any text that starts with a space, and the input keeps its former value. Text made
  // only of spaces thus never arrives, and the check for an empty text is enough to block
  // submitting.
  const write = (written: string) => !written.startsWith(' ') && setText(written);
  // Clears the text along with the choice, so that a discarded reason does not turn up as a
  // comment on the next one.
  const chooseAnew = () => {
    setReason('');
    setText('');
  };

  return (
    <DialogLayer
      darkness={darkness}
      title={general.cancelConsultationHeading}
      header={
        <View style={styles.header}>
          {isOwn && (
            <Touchable
              {...generateTestID('button-backArrow')}
              accessibilityLabel="Back"
              onPress={chooseAnew}
              style={styles.back}
            >
              <BackArrow />
            </Touchable>
          )}
          <Text role="heading" aria-level={2} style={styles.title}>
            {general.cancelConsultationHeading}
          </Text>
        </View>
      }
      onClose={onClose}
      footer={
        <View style={styles.footer}>
          <Button
            title={common.submit_request}
            disabled={!reason || (isOwn && !text)}
            onPress={() => onSubmit(isOwn ? text : reason)}
          />
        </View>
      }
    >
      <Text style={styles.question}>{general.cancelConsultationReasonHeading}</Text>
      {isOwn ? (
        <TextInputComponent placeholder="Write your reason" value={text} onChangeText={write} />
      ) : (
        <>
          <Touchable
            {...generateTestID('button-cancelReason')}
            accessibilityLabel={reason || PLACEHOLDER}
            onPress={() => setIsChoosing(true)}
            style={styles.field}
          >
            <Text numberOfLines={1} style={[styles.reason, !reason && styles.placeholder]}>
              {reason || PLACEHOLDER}
            </Text>
            <DropdownGreen />
          </Touchable>
          <TextInputComponent
            label="Add Comments (Optional)"
            placeholder="Enter your comments here…"
            value={text}
            onChangeText={write}
          />
        </>
      )}
      {isChoosing && (
        <Overlay name="Reasons" onClose={() => setIsChoosing(false)}>
          <DropDown
            options={CancelConsultation.reason.map((optionText) => ({
              optionText,
              // Choosing also closes the list. The typed text is left alone.
              onPress: () => {
                setReason(optionText);
                setIsChoosing(false);
              },
            }))}
          />
        </Overlay>
      )}
    </DialogLayer>
  );
}

/**
 * The back arrow is positioned absolutely, so the title stays centred whether or not the arrow
 * shows.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 50,
    borderBottomWidth: 1,
    borderBottomColor: colors.SEPARATOR_LINE,
  },
  back: { position: 'absolute', left: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  question: { ...fonts.IBMPlexSansMedium(16), lineHeight: 22, marginBottom: 8, color: colors.SHERPA_BLUE },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginBottom: 8,
    borderBottomWidth: 2,
    borderBottomColor: colors.INPUT_BORDER_SUCCESS,
  },
  // The longest reason just fits on the line.
  reason: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, color: colors.SHERPA_BLUE },
  placeholder: { color: colors.TEXT_LIGHT_BLUE },
  footer: { padding: 16 },
});
