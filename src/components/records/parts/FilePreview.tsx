/*
 * Shows a file in a frame and opens it on a tap. The kind is settled once per render and decides
 * everything after it: the name, the test id, what fills the frame and what a tap does. A PDF
 * draws its first page and opens in an overlay held by local state, while a picture is drawn by
 * Photo and opens on another route. Both inner views are keyed by the address, so a new file
 * starts with fresh loading state.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { PDFDOCIcon } from '@/components/ui/icons/PDFDOCIcon';
import { RenderPdfOverlay } from '@/components/ui/RenderPdfOverlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { Pdf } from '@/platform/pdf';

type FilePreviewProps = {
  /** The address of the file. */
  url: string;
  /**
   * Helps to tell the kind of file, and is also the title when it is opened.
   */
  fileName?: string | null;
  /** For a document whose name does not tell that it is a PDF. */
  isPdf?: boolean;
  /** What a picture without a name is called. */
  imageName?: string;
  /** A picture fills its frame, which is lower, whatever its own proportions. */
  isStretched?: boolean;
  /** What is tapped is called by the kind of file, if nothing else is said. */
  buttonID?: string;
};

/**
 * Used both for the frame's margins and for the width of the PDF page, which must agree.
 */
const SIDES = 20;
const HEIGHT = 425;
const endsAsPdf = (text?: string | null) => /\.pdf$/i.test(text ?? '');

/** A file of a record: its picture or first page, which a tap opens to be read. */
export function FilePreview({ url, fileName, isPdf, imageName = 'Image', ...props }: FilePreviewProps) {
  const { isStretched, buttonID } = props;
  const navigation = useNavigation<Navigation>();
  const [isOpen, setIsOpen] = useState(false);
  const showsPage = isPdf ?? (endsAsPdf(fileName) || endsAsPdf(url.split(/[?#]/)[0]));
  // An empty name is treated like a missing one.
  const name = fileName || (showsPage ? 'Document.pdf' : imageName);

  // The picture page takes a list, so the one address is wrapped in an array.
  const open = () =>
    showsPage
      ? setIsOpen(true)
      : navigation.navigate(AppRoutes.ImageSliderScreen, { images: [url], heading: name });

  return (
    <>
      <Touchable
        {...generateTestID(buttonID ?? (showsPage ? 'button-pdf' : 'button-image'))}
        accessibilityLabel={`Open ${name}`}
        onPress={open}
        style={[styles.frame, !showsPage && isStretched && styles.low]}
      >
        {showsPage ? (
          <FirstPage key={url} url={url} />
        ) : (
          <Photo key={url} url={url} resizeMode={isStretched ? 'stretch' : 'contain'} />
        )}
      </Touchable>
      {isOpen && <RenderPdfOverlay uri={url} title={name} onClose={() => setIsOpen(false)} />}
    </>
  );
}

function FirstPage({ url }: { url: string }) {
  // The page is as wide as the frame: a window of 390 leaves 390 - 2 * 20 = 350. It follows the
  // window when that changes, for instance on rotation.
  const { width } = useWindowDimensions();
  // The icon stands in until the page has loaded, and stays if there is no address or loading
  // never succeeds.
  const [isDrawn, setIsDrawn] = useState(false);
  return (
    <>
      {!isDrawn && <PDFDOCIcon style={styles.sign} />}
      {!!url && (
        <View aria-hidden style={styles.page}>
          <Pdf url={url} width={width - 2 * SIDES} page={1} onLoaded={() => setIsDrawn(true)} />
        </View>
      )}
    </>
  );
}

function Photo({ url, resizeMode }: { url: string; resizeMode: 'stretch' | 'contain' }) {
  // Without an address no load event could ever arrive, so the state starts as failed instead of
  // loading. The address is read only on mounting, which is why the key in FilePreview matters.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(url ? 'loading' : 'failed');
  if (state === 'failed') return <Text style={styles.words}>This picture could not be opened.</Text>;
  // The image is mounted while the spinner shows, because its own events are what end the loading
  // state.
  return (
    <>
      {state === 'loading' && (
        <ActivityIndicator color={colors.APP_GREEN} accessibilityLabel="Loading" style={styles.sign} />
      )}
      <CachedImage
        source={{ uri: url }}
        resizeMode={resizeMode}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}

/**
 * The page ignores touches, so that a tap on the PDF reaches the frame around it. The lower height
 * follows the frame's in the style list and so replaces 425 with 350.
 */
const styles = StyleSheet.create({
  frame: {
    height: HEIGHT,
    marginVertical: 10,
    marginHorizontal: SIDES,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: colors.WHITE,
  },
  low: { height: 350 },
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  sign: { width: 40, height: 40 },
  words: { ...fonts.IBMPlexSansMedium(14), padding: 20, color: colors.SHERPA_BLUE },
});
