/*
 * Shows a shared file as a square picture or a PDF preview, and opens it through the room on a
 * tap. The address to draw comes from useDocumentAddress and may be empty while a fresh one is
 * loading, whereas the record itself decides the kind of file and is what openFile receives.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useOpenRoom } from '../core/context';
import type { ChatMessage } from '../protocol';
import { TimeLine } from './Bubble';
import { PdfPreview } from './PdfPreview';
import { useDocumentAddress } from './useDocumentAddress';

/**
 * A fileType of "image" is enough; otherwise the address must end in a known extension in lower
 * case. "a.png" passes, but "a.png?x=1" does not.
 */
const isPictureFile = ({ fileType, url }: ChatMessage) =>
  fileType === 'image' || /\.(jpe?g|gif|png|jfif)$/.test(url ?? '');

/** A file that one side has shared; a tap opens it. */
export function SharedDocument({ record, isPatients }: { record: ChatMessage; isPatients: boolean }) {
  const { openFile } = useOpenRoom();
  const address = useDocumentAddress(record);
  const isImage = isPictureFile(record);
  // Keeps the spinner beside the picture until the image reports that it has loaded; the PDF
  // branch does not use it.
  const [isLoaded, setIsLoaded] = useState(false);
  // The doctor's PDF is the one case without a time line. An empty or absent file name makes the
  // spoken label fall back to "picture" or "document".
  return (
    <View style={isPatients && styles.right}>
      <Touchable
        {...generateTestID('button-document')}
        accessibilityLabel={`Open ${record.fileName || (isImage ? 'picture' : 'document')}`}
        onPress={() => openFile(record)}
      >
        {isImage ? (
          <View style={styles.image}>
            {!isLoaded && <ActivityIndicator aria-hidden color={colors.APP_GREEN} />}
            <CachedImage
              source={address ? { uri: address } : undefined}
              resizeMode="cover"
              onLoad={() => setIsLoaded(true)}
              style={StyleSheet.absoluteFill}
            />
          </View>
        ) : (
          <PdfPreview url={address} />
        )}
      </Touchable>
      {(isPatients || isImage) && <TimeLine record={record} />}
    </View>
  );
}

const styles = StyleSheet.create({
  right: { alignItems: 'flex-end' },
  image: {
    justifyContent: 'center',
    width: 122,
    height: 122,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.LIGHT_GRAY,
  },
});
