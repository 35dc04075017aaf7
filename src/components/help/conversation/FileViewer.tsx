/*
 * Shows one sent file in an overlay, as a PDF document or as a picture in a gallery, depending on
 * its address. Both kinds get the same frame, computed from the window.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { PreviewPicture } from '@/components/ui/PreviewPicture';
import { RenderPdfDocument } from '@/components/ui/RenderPdfDocument';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { isPdf } from './model';

/** A file that the user has sent, large. */
export function FileViewer({ address, onClose }: { address: string; onClose: () => void }) {
  // The hook renders anew when the window changes, so the frame follows a rotation of the device.
  const window = useWindowDimensions();
  // In a window of 400 by 800 the frame is 364 wide and 560 high. The close button then gets a
  // right margin of (400 − 364) / 2 = 18, which lines it up with the frame's edge.
  const size = { width: window.width * 0.91, height: window.height - 240 };
  return (
    <Overlay name={isPdf(address) ? 'Document' : 'Image'} onClose={onClose}>
      <Touchable
        {...generateTestID('button-closeFile')}
        accessibilityLabel="Close"
        onPress={onClose}
        style={[styles.close, { marginRight: (window.width - size.width) / 2 }]}
      >
        <CrossPopup />
      </Touchable>
      <GestureHandlerRootView style={[styles.file, size]}>
        {isPdf(address) ? (
          <RenderPdfDocument uri={address} {...size} />
        ) : (
          <Gallery
            data={[address]}
            renderItem={(uri) => <PreviewPicture url={uri} resizeMode="contain" style={size} />}
          />
        )}
      </GestureHandlerRootView>
    </Overlay>
  );
}

/**
 * Hiding the overflow cuts a picture that is zoomed beyond the frame off at its edges.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginBottom: 12 },
  file: { overflow: 'hidden', backgroundColor: colors.WHITE },
});
