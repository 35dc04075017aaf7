/*
 * Shows a sheet at the bottom of the window with three choices: pictures, documents or cancel. It
 * keeps no state; a press closes it through the caller and then starts the chosen action.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { generateTestID } from '@/helpers/testId';

type FileSheetProps = { onClose: () => void; onPictures: () => void; onDocuments: () => void };

/** Asks what kind of file is to be chosen. */
export function FileSheet({ onClose, onPictures, onDocuments }: FileSheetProps) {
  // The bottom inset becomes padding, which keeps the last option clear of the window's edge.
  const { bottom } = useWindowEdges();
  // The title is label, React key and part of the test ID at once, so titles must differ. Cancel
  // has an empty action because closing is all it needs.
  const options = [
    { title: 'Photo Library', run: onPictures },
    { title: 'Upload Pdf', run: onDocuments },
    { title: 'Cancel', run: () => {} },
  ];
  return (
    <Overlay name="Add a file" onClose={onClose} style={styles.layer}>
      <View role="menu" style={[styles.sheet, { paddingBottom: bottom }]}>
        {options.map(({ title, run }) => (
          <Touchable
            key={title}
            {...generateTestID(`button-${title}`)}
            role="menuitem"
            onPress={() => {
              // Closing comes first, so the sheet is already told to go when the action opens
              // something of its own.
              onClose();
              run();
            }}
            style={styles.option}
          >
            <Text style={styles.text}>{title}</Text>
          </Touchable>
        ))}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: viewStyles.sheet,
  option: { ...viewStyles.lightSeparatorStyle, alignItems: 'center', paddingVertical: 16 },
  text: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE },
});
