/*
 * Draws the small preview of a prescription and falls back to a file icon when there is no url or
 * loading fails.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { FileBig } from '@/components/ui/icons/FileBig';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Pdf } from '@/platform/pdf';
import type { PrescriptionRow } from './model';

/**
 * Shared by the icon, the picture and the page, so a fallback does not shift the row.
 */
const WIDTH = 36;
const HEIGHT = 48;

/** The picture, or the first page of a document. */
export function PrescriptionThumbnail({ row: { url, isPdf } }: { row: PrescriptionRow }) {
  // An empty url starts with the icon at once. Both loaders set this to false on failure and
  // nothing sets it back, so the icon then stays until the component mounts anew.
  const [isShown, setIsShown] = useState(Boolean(url));
  if (!isShown) return <FileBig style={styles.picture} />;
  if (!isPdf)
    return (
      <CachedImage
        source={{ uri: url }}
        resizeMode="cover"
        onError={() => setIsShown(false)}
        style={styles.picture}
      />
    );
  return (
    <View style={styles.page}>
      <Pdf url={url} page={1} width={WIDTH} height={HEIGHT} onFailed={() => setIsShown(false)} />
    </View>
  );
}

/**
 * `page` needs its own clipping and corners because the document is drawn inside it, whereas a
 * picture takes its style directly.
 */
const styles = StyleSheet.create({
  picture: { width: WIDTH, height: HEIGHT, borderRadius: 4 },
  page: {
    width: WIDTH,
    height: HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: pharmaColors.defaultBorderColor,
    borderRadius: 4,
    // The document must not take the tap that opens it.
    pointerEvents: 'none',
  },
});
