/*
 * Lays a document over the page with two round buttons above it, one to download and one to close.
 * Downloading saves the file, then shows an alert whose button opens the saved copy and closes the
 * overlay. Both steps go through the same `run`, so one spinner serves for either.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { common } from '@/config/strings/common';
import { safeName } from '@/helpers/files';
import { mimeType } from '@/helpers/mimeType';
import { generateTestID } from '@/helpers/testId';
import { useSaving } from '@/helpers/useSaving';
import { openFile, saveFile } from '@/platform/files';
import { DeviceHelper, isIos } from '@/platform/logging';
import { CrossPopup } from './icons/CrossPopup';
import { Download } from './icons/Download';
import { Overlay } from './Overlay';
import { RenderPdfDocument } from './RenderPdfDocument';
import { Spinner } from './Spinner';
import { colors } from './theme';
import { Touchable } from './Touchable';
import { useUIElements } from './UIElementsContext';
import { useWindowEdges } from './windowEdges';

type RenderPdfOverlayProps = { uri: string; title?: string; onClose?: () => void };

/** Of the discs, which stand in the same place on all iPhones with a notch, however much of the screen it takes. */
function useTopMargin() {
  // Off iOS the margin follows the window edge: an edge of 24 gives 38. On iOS it is fixed at 58
  // or 34.
  const { top } = useWindowEdges();
  if (!isIos()) return top + 14;
  return DeviceHelper().isIphoneX() ? 58 : 34;
}

/** A document over the whole screen, to be read and kept. Only its cross closes it, or opening the kept file. */
export function RenderPdfOverlay({ uri, title = '', onClose }: RenderPdfOverlayProps) {
  // In a window of 390 by 800 the document gets 350 by 640. The card may be 650 high, which holds
  // those 640 and its top padding of 6.
  const { width, height } = useWindowDimensions();
  const marginTop = useTopMargin();
  const { isBusy, download } = useDownload(uri, title, onClose);
  return (
    <Overlay name="Document" style={styles.layer}>
      <View style={[styles.controls, { marginTop }]}>
        <Control testID="button-download" label="Download" onPress={download}>
          <Download style={styles.download} />
        </Control>
        <Control testID="button-crossUp" label="Close" onPress={onClose}>
          <CrossPopup />
        </Control>
      </View>
      <View style={[styles.card, { maxHeight: height - 150 }]}>
        <RenderPdfDocument uri={uri} width={width - 40} height={height - 160} />
      </View>
      <Spinner visible={isBusy} />
    </Overlay>
  );
}

type ControlProps = { testID: string; label: string; onPress?: () => void; children: ReactNode };

const Control = ({ testID, label, onPress, children }: ControlProps) => (
  <Touchable {...generateTestID(testID)} accessibilityLabel={label} onPress={onPress} style={styles.control}>
    {children}
  </Touchable>
);

/**
 * Gives the download button its action and the overlay its busy flag. The callback passed to
 * `useSaving` raises the general alert when a step fails.
 */
function useDownload(uri: string, title: string, onClose?: () => void) {
  const { showVelAlert, hideVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(() =>
    showVelAlert({ title: common.uhOh, description: common.tryAgainLater }),
  );

  async function download() {
    // A title may hold a path: `../Lipid profile.pdf` is saved as `Lipid profile.pdf`. If no name
    // is left, `Document.pdf` stands in.
    const name = safeName(title) || 'Document.pdf';
    // `type` comes after the spread so that it replaces the one `saveFile` reports. A save that
    // rejects ends here, before the alert.
    const file = { ...(await saveFile(uri, name)), type: mimeType(name) };
    showVelAlert({
      title: 'Alert!',
      description: `Downloaded : ${name}`,
      onPressOk() {
        // Hidden before the file is opened, so that an alert about a failed opening is not taken
        // away by this call.
        hideVelAlert();
        void run('RenderPdf_openPDF', async () => {
          await openFile(file);
          // Reached only if `openFile` succeeds; otherwise the overlay stays.
          onClose?.();
        });
      },
    });
  }

  return { isBusy, download: () => void run('RenderPdf_downloadPDF', download) };
}

const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  controls: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 20 },
  control: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.WHITE,
  },
  download: { width: 16, height: 16 },
  card: {
    overflow: 'hidden',
    marginHorizontal: 20,
    marginVertical: 16,
    paddingTop: 6,
    backgroundColor: colors.WHITE,
  },
});
