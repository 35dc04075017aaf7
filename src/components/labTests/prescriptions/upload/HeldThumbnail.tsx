/*
 * Draws one held prescription as a small framed picture with a button to remove it. A held
 * prescription is either a record with an address or a local file with its content in base64, and
 * healthRecord tells the two apart. That flag decides both the name and the source of the picture;
 * the file type then decides between an image and a document.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { PDFDOCIcon } from '@/components/ui/icons/PDFDOCIcon';
import { Touchable } from '@/components/ui/Touchable';
import { colors } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { Pdf } from '@/platform/pdf';
import type { HeldPrescription } from '../booking/types';

/**
 * Shared by the frame and the PDF view, so that a page is drawn at the size of its frame.
 */
const WIDTH = 84;
const HEIGHT = 100;

type HeldThumbnailProps = { prescription: HeldPrescription; onRemove: () => void };

/** A prescription that is to go with the order. */
export function HeldThumbnail({ prescription: one, onRemove }: HeldThumbnailProps) {
  // Records carry a name and local files a title. It goes into the label of the picture and of the
  // button, so several thumbnails can be told apart by ear.
  const name = one.healthRecord ? one.name : one.title;
  return (
    <View>
      <View role="img" aria-label={name} style={styles.frame}>
        <Content prescription={one} />
      </View>
      <Touchable
        {...generateTestID('button-removePrescription')}
        accessibilityLabel={`Remove ${name}`}
        onPress={onRemove}
        style={styles.remove}
      >
        <CrossPopup style={styles.cross} />
      </Touchable>
    </View>
  );
}

function Content({ prescription: one }: { prescription: HeldPrescription }) {
  // A local file has no address to load from, so its content is put into a data URI. The JPEG type
  // holds for pictures; a local PDF never uses this value, as it returns with the icon below.
  const uri = one.healthRecord ? one.uploadedUrl : `data:image/jpeg;base64,${one.base64}`;
  if (one.fileType !== 'pdf')
    return <CachedImage source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />;
  if (!one.healthRecord) return <PDFDOCIcon style={styles.document} />;
  // What is left here is a PDF on record, which has an address; its first page serves as the
  // thumbnail.
  return <Pdf url={uri} page={1} width={WIDTH} height={HEIGHT} />;
}

/**
 * The frame clips its content to the rounded corners. The remove button hangs 8 over the corner
 * and would be cut off inside the frame, which is why it is a sibling.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: WIDTH,
    height: HEIGHT,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.LIGHT_BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  document: { width: 40, height: 40 },
  remove: { position: 'absolute', top: -8, right: -8 },
  cross: { width: 22, height: 22 },
});
