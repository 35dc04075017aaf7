/*
 * Shows the files chosen for an enquiry as a row of tiles, and below it one red panel for each
 * reason why files were refused. Everything comes from the attachments object that the form holds;
 * nothing is kept here. A tile hands its key back for removal, while refused files are known by
 * name alone and cannot be acted on. With no files and no refusals nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { DotIcon } from '@/components/ui/icons/DotIcon';
import { ExclamatioIcon } from '@/components/ui/icons/ExclamatioIcon';
import { PDFDOCIcon } from '@/components/ui/icons/PDFDOCIcon';
import { SmallWhiteCross } from '@/components/ui/icons/SmallWhiteCross';
import { News } from '@/components/ui/News';
import { Touchable } from '@/components/ui/Touchable';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { needHelpQueryDetails } from '@/config/strings/help';
import { generateTestID } from '@/helpers/testId';
import { trimTextWithEllipsis } from '@/helpers/text';
import type { Attachment } from './attachments';
import type { Attachments } from './useAttachments';

/**
 * This short limit suits a tile 64 wide. The full name stays in the label of the tile and of its
 * remove button.
 */
const LONGEST_NAME = 6;
/**
 * A refused name has a line of its own in the panel, so more of it can be shown.
 */
const LONGEST_REFUSED_NAME = 30;
/**
 * Stands for files that would fit alone but exceed the room left by those already attached. A
 * smaller file that comes later in the same choice can still be taken, so the names need not be
 * the last ones chosen.
 */
const TOO_MUCH =
  'Together these files are too large for one message. Please send the following with another one:';
/**
 * Stands for files within the size limit whose content came out empty.
 */
const UNREADABLE = 'The following files could not be read. Please choose them again or use others:';

/** What goes with the message, and what could not be added to it. */
export const AttachmentList = ({ attachments }: { attachments: Attachments }) => (
  <>
    {attachments.files.length > 0 && (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {attachments.files.map((file) => (
          <AttachedFile key={file.key} file={file} onRemove={() => attachments.remove(file.key)} />
        ))}
      </ScrollView>
    )}
    <Refused reason={needHelpQueryDetails.file_size_error} names={attachments.refused.tooLarge} />
    <Refused reason={TOO_MUCH} names={attachments.refused.tooMuch} />
    <Refused reason={UNREADABLE} names={attachments.refused.unreadable} />
  </>
);

/**
 * The type is compared in capitals, as attachments hold it. For whatever is not a PDF the url is
 * drawn as a picture: a data address for a photo, the file's own address otherwise.
 */
const AttachedFile = ({ file, onRemove }: { file: Attachment; onRemove: () => void }) => (
  <View role="group" accessibilityLabel={file.fileName} style={styles.file}>
    {file.fileType === 'PDF' ? (
      <PDFDOCIcon resizeMode="contain" style={styles.picture} />
    ) : (
      <CachedImage source={{ uri: file.url }} resizeMode="cover" style={styles.picture} />
    )}
    <Text numberOfLines={1} style={styles.name}>
      {trimTextWithEllipsis(file.fileName, LONGEST_NAME)}
    </Text>
    <Text style={styles.size}>{file.fileExactSize}</Text>
    <Touchable
      {...generateTestID('button-removeAttachment')}
      accessibilityLabel={`Remove ${file.fileName}`}
      onPress={onRemove}
      style={styles.remove}
    >
      <SmallWhiteCross style={styles.cross} />
    </Touchable>
  </View>
);

/**
 * The same name can be refused twice, so the key of a line joins position and name: two files
 * called scan.pdf get '0-scan.pdf' and '1-scan.pdf'.
 */
function Refused({ reason, names }: { reason: string; names: string[] }) {
  // Without names there must be no panel, or an alert would stand there with a reason but no file.
  if (!names.length) return null;
  return (
    <News role="alert" style={styles.panel}>
      <View style={styles.line}>
        <ExclamatioIcon style={styles.sign} />
        <Text style={styles.failed}>{needHelpQueryDetails.upload_failed}</Text>
      </View>
      <Text style={styles.reason}>{reason}</Text>
      {names.map((name, at) => (
        <View key={`${at}-${name}`} style={styles.line}>
          <DotIcon style={styles.dot} />
          <Text style={styles.reason}>{trimTextWithEllipsis(name, LONGEST_REFUSED_NAME)}</Text>
        </View>
      ))}
    </News>
  );
}

/**
 * The remove button reaches 8 above its tile and 4 to the right of it. The padding of 12 at the
 * top and right of the row keeps it inside the scrolled content, where it would otherwise be cut
 * off.
 */
const styles = StyleSheet.create({
  row: { gap: 12, paddingTop: 12, paddingRight: 12 },
  file: { width: 64, alignItems: 'center' },
  picture: { width: 56, height: 56, borderRadius: 5 },
  name: { ...fonts.IBMPlexSansMedium(11), marginTop: 4, color: colors.SHERPA_BLUE },
  size: { ...fonts.IBMPlexSansRegular(10), color: colors.TEXT_LIGHT_BLUE },
  remove: {
    position: 'absolute',
    top: -8,
    right: -4,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.SHERPA_BLUE,
  },
  cross: { width: 10, height: 10 },
  panel: { gap: 4, marginTop: 12, padding: 10, borderRadius: 5, backgroundColor: colors.LIGHT_RED },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sign: { width: 16, height: 16 },
  dot: { width: 6, height: 6 },
  failed: { ...fonts.IBMPlexSansSemiBold(12), color: colors.DEEP_RED },
  reason: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.DEEP_RED },
});
