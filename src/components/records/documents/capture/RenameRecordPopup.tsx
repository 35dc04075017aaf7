import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { readable } from '@/components/ui/readable';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type RenameRecordPopupProps = {
  /** The document's present name. */
  file: string;
  handleOk: (name: string) => void;
  handleCancel: () => void;
};

const TITLE = 'Rename Record Name';

/** Asks for the name of a document. Draw it only while it asks. */
export function RenameRecordPopup({ file, handleOk, handleCancel }: RenameRecordPopupProps) {
  const [name, setName] = useState(file);
  const [isMissed, setIsMissed] = useState(false);

  function change(text: string) {
    setName(text);
    setIsMissed(false);
  }

  return (
    <Overlay name={TITLE} ignoresTaps animationType="slide">
      <KeyboardRoom style={styles.room}>
        <View style={styles.card}>
          <Text {...generateTestID(TITLE)} role="heading" aria-level={1} style={styles.title}>
            {TITLE}
          </Text>
          <TextInput
            testID="textInput-fileName"
            accessibilityLabel={TITLE}
            value={name}
            onChangeText={change}
            placeholder="Enter file name"
            placeholderTextColor={isMissed ? colors.REMOVE_RED : readable.faded}
            autoCapitalize="none"
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the popup asks for nothing else
            autoFocus
            selectTextOnFocus
            style={styles.field}
          />
          <View style={styles.buttons}>
            <PopupButton title="CANCEL" onPress={handleCancel} />
            <PopupButton title="OK" onPress={() => (name ? handleOk(name) : setIsMissed(true))} />
          </View>
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

const PopupButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable {...generateTestID(`button-${title}`)} onPress={onPress} style={styles.button}>
    <Text style={styles.buttonTitle}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  room: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  card: { width: '80%', height: 200, borderRadius: 10, backgroundColor: colors.WHITE },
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
    flex: 1,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  buttons: { flexDirection: 'row' },
  button: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  buttonTitle: { ...fonts.IBMPlexSansBold(14), color: readable.blue },
});
