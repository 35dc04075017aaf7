/*
 * Draws the first page of a PDF in a small clipped frame, with an icon in the middle until the
 * page reports that it has loaded. Without an address no page is mounted, so the icon stays.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PDFDOCIcon } from '@/components/ui/icons/PDFDOCIcon';
import { colors } from '@/components/ui/theme';
import { Pdf } from '@/platform/pdf';

/**
 * The frame is 220 wide with a border of 2 on each side, which leaves 220 - 4 = 216 for the page.
 */
const WIDTH = 216;

/** The top of a document's first page, or an icon when it cannot be drawn. */
export function PdfPreview({ url, style }: { url: string; style?: StyleProp<ViewStyle> }) {
  const [isDrawn, setIsDrawn] = useState(false);
  // The preview takes no touches itself, so a tap reaches the touchable around it.
  return (
    <View aria-hidden pointerEvents="none" style={[styles.frame, style]}>
      {!isDrawn && <PDFDOCIcon style={styles.icon} />}
      {!!url && (
        <View style={styles.page}>
          <Pdf url={url} width={WIDTH} page={1} onLoaded={() => setIsDrawn(true)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    width: 220,
    height: 120,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.SEPARATOR_LINE,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  page: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: 115, overflow: 'hidden' },
  icon: { width: 40, height: 40 },
});
