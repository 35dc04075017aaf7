/*
 * Shows a PDF in an overlay and lets the user save and open it. `Pdf` reports through two
 * callbacks, which move `status` on from loading to shown or failed. The download takes its own
 * path through `useSaving` and neither reads nor changes `status`, so its button is there while
 * the page loads and also after it has failed.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Download } from '@/components/ui/icons/Download';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { CONSULT_GUIDELINES_URL as address } from '@/config/AppConfig';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { generateTestID } from '@/helpers/testId';
import { useSaving } from '@/helpers/useSaving';
import { openFile, saveFile } from '@/platform/files';
import { Pdf } from '@/platform/pdf';

const TITLE = 'Consultation guideline';
/**
 * Room at each side of the dialog. The dialog and the PDF both use `width - 2 * MARGIN`, so in a
 * window 360 wide each is 320 wide. Change both together, or the page no longer fits its frame.
 */
const MARGIN = 20;

/** The leaflet about consultations, over the screen that offers it. */
export function ConsultationGuideline({ onClose }: { onClose: () => void }) {
  // Read through the hook so that turning the device or resizing the window lays the dialog out
  // anew. The height limits the page to the window less 150: in a window 800 high it takes at most
  // 650, and the rest scrolls.
  const { width, height } = useWindowDimensions();
  // Decides only what stands above the PDF: a spinner, nothing or a message. `Pdf` itself stays
  // mounted in all three states, because its callbacks are what ends the loading.
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  const { run } = useSaving(handleGraphQlError);
  const download = () =>
    void run('ConsultationGuideline_download', async () => {
      // The file must be saved before it is opened, as `openFile` works on what `saveFile`
      // resolves to. `type` comes after the spread, so it holds even if the saved result has a
      // `type` of its own. If saving rejects, nothing is opened and the rejection goes to `run`.
      await openFile({ ...(await saveFile(address, `${TITLE}.pdf`)), type: 'application/pdf' });
    });
  return (
    <Overlay onClose={onClose}>
      <View role="dialog" aria-label={TITLE} style={{ width: width - 2 * MARGIN }}>
        <View style={styles.row}>
          <Touchable
            {...generateTestID('button-download')}
            accessibilityLabel="Download"
            onPress={download}
            style={styles.disc}
          >
            <Download />
          </Touchable>
          <Touchable
            {...generateTestID('button-crossUp')}
            accessibilityLabel="Close"
            onPress={onClose}
            style={styles.disc}
          >
            <CrossPopup />
          </Touchable>
        </View>
        <ScrollView style={[styles.page, { maxHeight: height - 150 }]}>
          {status === 'loading' && <ActivityIndicator color={colors.SHERPA_BLUE} style={styles.text} />}
          {status === 'failed' && (
            <Text {...generateTestID('guidelineFailed')} role="alert" style={styles.text}>
              The guideline cannot be shown. Please try again later.
            </Text>
          )}
          <Pdf
            url={address}
            width={width - 2 * MARGIN}
            onLoaded={() => setStatus('shown')}
            onFailed={() => setStatus('failed')}
          />
        </ScrollView>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 16 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.WHITE,
  },
  page: { backgroundColor: colors.WHITE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, padding: 20, color: colors.SHERPA_BLUE },
});
