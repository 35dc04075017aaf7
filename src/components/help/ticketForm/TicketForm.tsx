/*
 * Draws the fields of an enquiry: the upload control, the text, the list of files and the button
 * that raises it. Text, files and sending state live in the form object, and each input reports
 * back to it. The upload control merely opens the sheet; the sheet is drawn by TicketLayers, and
 * what is picked there comes back through the same object into the list here.
 */
import { StyleSheet, View, type TextStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { needHelpScreen } from '@/config/strings/help';
import { AttachmentList } from './AttachmentList';
import { UploadControl } from './UploadControl';
import type { TicketFormState } from './useTicketForm';

type TicketFormProps = {
  /**
   * Must be the same object that TicketLayers gets, or the sheet and the popups would not answer
   * to this form.
   */
  form: TicketFormState;
  placeholder?: string;
  /** Without a file nothing is raised. */
  needsFile?: boolean;
  /**
   * Left out, the field does not take the focus when it appears.
   */
  takesFocus?: boolean;
  /** The look of the first words of the note on files. */
  noteStyle?: TextStyle;
};

/** Where the user writes an enquiry. The screen draws `TicketLayers` once beside it. */
export function TicketForm({
  form,
  placeholder = general.tellUsWhatWentWrong,
  needsFile = false,
  takesFocus,
  noteStyle = fonts.IBMPlexSansBold(12),
}: TicketFormProps) {
  const { attachments, text } = form;
  // While files are still being handled the form counts as incomplete, since a message raised then
  // would go without them. With needsFile, text and no file this is false; one attached file makes
  // it true once isBusy has ended. The press checks it again, so an incomplete form raises nothing
  // even if the press gets through.
  const isComplete = text !== '' && (!needsFile || attachments.files.length > 0) && !attachments.isBusy;
  return (
    <View style={styles.form}>
      <UploadControl isRequired={needsFile} onPress={attachments.openSheet} />
      <TextInputComponent
        placeholder={placeholder}
        value={text}
        onChangeText={form.setText}
        multiline
        autoCapitalize="sentences"
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- the user has just opened it to write
        autoFocus={takesFocus}
        inputStyle={styles.text}
      />
      {needsFile && (
        <Text style={styles.note}>
          <Text style={styles.star}>* </Text>
          <Text style={noteStyle}>{needHelpScreen.please_note}</Text>
          {needHelpScreen.upload_any_one_image}
        </Text>
      )}
      <AttachmentList attachments={attachments} />
      <TextButton
        title={general.raiseAEnquiry}
        testID="raiseAnEnquiry"
        aria-disabled={!isComplete || form.isSending}
        onPress={() => isComplete && form.raise()}
        style={[styles.button, (!isComplete || form.isSending) && viewStyles.disabled]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingBottom: 8 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20 },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  star: { color: colors.REMOVE_RED },
  button: { alignSelf: 'flex-end', marginTop: 8, paddingVertical: 8 },
});
