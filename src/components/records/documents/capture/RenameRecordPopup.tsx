/*
 * Holds a draft of the name while the user types and hands it over on OK. An empty draft is not
 * handed over: the popup stays open and its placeholder turns red until the next change. Closing
 * is left to the caller, since neither button hides the popup itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { Text, TextInput } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

type RenameRecordPopupProps = {
  /** The document's present name. */
  file: string;
  /**
   * Gets the text as it was typed, and not an empty one.
   */
  handleOk: (name: string) => void;
  /**
   * Gets no text: the draft is lost once the popup is taken away.
   */
  handleCancel: () => void;
};

/**
 * Serves as the name of the overlay, the visible heading and the label of the field alike.
 */
const TITLE = 'Rename Record Name';

/** Asks for the name of a document. Draw it only while it asks. */
export function RenameRecordPopup({ file, handleOk, handleCancel }: RenameRecordPopupProps) {
  // The prop is read on mounting only. A popup left mounted would go on showing the old draft
  // after the file prop has changed.
  const [name, setName] = useState(file);
  // Set by OK on an empty field. It needs to colour only the placeholder, because that is what
  // shows while the field is empty.
  const [isMissed, setIsMissed] = useState(false);

  function change(text: string) {
    setName(text);
    // Typing takes the mark back, so a field that is emptied again looks ordinary until OK is
    // pressed once more.
    setIsMissed(false);
  }

  return (
    <Overlay name={TITLE} ignoresTaps animationType="slide">
      <KeyboardRoom style={styles.room}>
        <View style={styles.card}>
          <Text role="heading" aria-level={1} style={styles.title}>
            {TITLE}
          </Text>
          <TextInput
            testID="textInput-fileName"
            accessibilityLabel={TITLE}
            value={name}
            onChangeText={change}
            placeholder="Enter file name"
            placeholderTextColor={isMissed ? colors.REMOVE_RED : colors.TEXT_LIGHT_BLUE}
            autoCapitalize="none"
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the popup asks for nothing else
            autoFocus
            selectTextOnFocus
            style={styles.field}
          />
          <View style={styles.buttons}>
            <TextButton title="CANCEL" onPress={handleCancel} style={styles.button} />
            <TextButton
              title="OK"
              onPress={() => (name ? handleOk(name) : setIsMissed(true))}
              style={styles.button}
            />
          </View>
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

/**
 * The field grows to fill the card, whose minimum height is 200, and this keeps the two buttons at
 * its lower edge.
 */
const styles = StyleSheet.create({
  room: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  card: { width: '80%', minHeight: 200, borderRadius: 10, backgroundColor: colors.WHITE },
  title: {
    ...fonts.IBMPlexSansSemiBold(16),
    ...viewStyles.mediumSeparatorStyle,
    padding: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  field: {
    ...fonts.IBMPlexSansMedium(16),
    ...viewStyles.mediumSeparatorStyle,
    flexGrow: 1,
    minHeight: 44,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  buttons: { flexDirection: 'row' },
  button: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
});
