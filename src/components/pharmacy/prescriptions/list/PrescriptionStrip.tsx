/*
 * Draws a horizontally scrolling row of thumbnails, one for each prescription row, and reports a
 * tap by the index of the thumbnail. It holds no state: the caller passes the chosen index in
 * `place` and decides what a tap does. Rows that are PDFs and have a url are drawn as their first
 * page by RetriedPdf, the others as a cropped image.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { PrescriptionRow } from '../../cart/prescriptions/model';
import { RetriedPdf } from './RetriedPdf';

/**
 * One size for both kinds of thumbnail: spread into the props of RetriedPdf, and used as the style
 * of the image.
 */
const size = { width: 48, height: 60 };

/**
 * `place` and the argument of `onPress` count from 0 in `rows`, while the spoken label counts from
 * 1, so index 0 is read as "Prescription 1".
 */
type PrescriptionStripProps = { rows: PrescriptionRow[]; place: number; onPress: (place: number) => void };

/** All prescriptions in small, the one that is shown in a frame. */
export const PrescriptionStrip = ({ rows, place, onPress }: PrescriptionStripProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.row}
  >
    {rows.map((row, index) => (
      <Touchable
        key={row.id}
        {...generateTestID('button-thumbnail')}
        accessibilityLabel={`Prescription ${index + 1}`}
        isChosen={index === place}
        onPress={() => onPress(index)}
        style={[styles.frame, index === place && styles.shown]}
      >
        {row.isPdf && row.url ? (
          <View style={styles.document}>
            <RetriedPdf url={row.url} page={1} {...size} />
          </View>
        ) : (
          <CachedImage source={{ uri: row.url }} resizeMode="cover" style={size} />
        )}
      </Touchable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: 10 },
  frame: { padding: 2, borderWidth: 2, borderRadius: 6, borderColor: colors.LIGHT_PALE_GREY },
  shown: { borderColor: colors.APP_YELLOW },
  // The document must not take the tap.
  document: { pointerEvents: 'none' },
});
