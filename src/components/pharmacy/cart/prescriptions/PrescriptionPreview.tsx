/*
 * Shows one prescription enlarged over a dark layer, with a close button above the card. A
 * document is drawn wider than the card and scrolled sideways, while a picture is fitted whole
 * into it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { PreviewPicture } from '@/components/ui/PreviewPicture';
import { RenderPdfDocument } from '@/components/ui/RenderPdfDocument';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { PrescriptionRow } from './model';

/** Prescriptions are enlarged, as doctors write small. */
const SCALE = 1.5;

type PrescriptionPreviewProps = {
  /**
   * Only these two fields are read, so a caller needs no complete row. Without a url even a
   * document goes to the picture branch, which receives the empty url.
   */
  row: Pick<PrescriptionRow, 'url' | 'isPdf'>;
  onClose: () => void;
  ignoresBackKey?: boolean;
};

export function PrescriptionPreview({ row, onClose, ignoresBackKey }: PrescriptionPreviewProps) {
  const { url, isPdf } = row;
  const window = useWindowDimensions();
  // Leaves 40 in all beside the card and stops at 600: a window 390 wide gives 350, one 1000 wide
  // gives 600. A document in the 350 card is drawn 350 * 1.5 = 525 wide.
  const width = Math.min(window.width - 40, 600);
  const height = window.height * 0.7;
  return (
    <Overlay
      darkness={0.8}
      name="Prescription"
      onClose={onClose}
      ignoresBackKey={ignoresBackKey}
      style={styles.layer}
    >
      <Touchable {...generateTestID('button-closePreview')} accessibilityLabel="Close" onPress={onClose}>
        <CrossPopup />
      </Touchable>
      <View style={[styles.card, { width }]}>
        {isPdf && url ? (
          <ScrollView horizontal>
            <RenderPdfDocument uri={url} width={width * SCALE} height={height} />
          </ScrollView>
        ) : (
          <PreviewPicture url={url} resizeMode="contain" style={{ width, height }} />
        )}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { gap: 16 },
  card: { overflow: 'hidden', borderRadius: 10, backgroundColor: colors.WHITE },
});
