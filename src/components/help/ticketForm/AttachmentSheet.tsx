/*
 * Slides up a sheet that offers the camera, the photo library and PDF files as sources for an
 * attachment. Whether it is open, whether files are being handled and what happens to a choice all
 * lie with the attachments object; the sheet passes on the source pressed or asks to be closed.
 * The form's upload control opens it through the same object.
 */
import { StyleSheet, View } from 'react-native';
import { ExclamatioIcon } from '@/components/ui/icons/ExclamatioIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { needHelpQueryDetails } from '@/config/strings/help';
import { generateTestID } from '@/helpers/testId';
import type { Attachments, FileSource } from './useAttachments';
import { useWindowEdges } from '@/components/ui/windowEdges';

const { file_size_info_msg, camera, photo_library, upload_pdf } = needHelpQueryDetails;
/**
 * The order here is the order on the sheet. Each source may stand here once, since it is also the
 * key of its row, and the title goes into the row's test id, so a changed text changes that id
 * too.
 */
const sources: [title: string, source: FileSource][] = [
  [camera, 'CAMERA'],
  [photo_library, 'IMAGE'],
  [upload_pdf, 'PDF'],
];

/** Asks where the files are. */
export function AttachmentSheet({ attachments }: { attachments: Attachments }) {
  // Stays above the early return, because React needs the same hooks to run in the same order on
  // every render.
  const { bottom } = useWindowEdges();
  // A closed sheet is not mounted at all, so the screen can keep this component in place all the
  // time.
  if (!attachments.isSheetOpen) return null;
  return (
    <Overlay
      name="Attach a file"
      animationType="slide"
      ignoresBackKey
      onClose={attachments.closeSheet}
      style={styles.layer}
    >
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <View style={styles.note}>
          <ExclamatioIcon style={styles.icon} />
          <Text style={styles.noteText}>{file_size_info_msg}</Text>
        </View>
        {sources.map(([title, source]) => (
          <Touchable
            key={source}
            {...generateTestID(`button-${title}`)}
            aria-disabled={attachments.isBusy}
            onPress={() => attachments.pick(source)}
            style={[viewStyles.lightSeparatorStyle, styles.option]}
          >
            <Text style={styles.text}>{title}</Text>
          </Touchable>
        ))}
        <Touchable
          {...generateTestID('button-closeSheet')}
          onPress={attachments.closeSheet}
          style={styles.option}
        >
          <Text style={styles.text}>Cancel</Text>
        </Touchable>
      </View>
    </Overlay>
  );
}

/**
 * The layer pushes the sheet to the lower end of the screen, and the bottom edge of the window is
 * added as padding inside the sheet, so its background reaches down to the edge.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: viewStyles.sheet,
  note: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  icon: { width: 18, height: 18 },
  noteText: { ...fonts.IBMPlexSansRegular(12), flex: 1, color: colors.SHERPA_BLUE },
  option: { alignItems: 'center', paddingVertical: 16 },
  text: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE },
});
