/*
 * Lays out prescriptions as a row of thumbnails and reports the index of the one pressed. It
 * serves as a plain list, and as a selector when selectedIndex is given. It keeps no selection
 * itself; the caller holds it.
 */
import { StyleSheet } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { Pdf } from '@/platform/pdf';

/**
 * Looks for '.pdf' anywhere in the address, so 'scan.pdf?v=2' counts too.
 */
export const isPdf = (url: string) => url.includes('.pdf');

type PrescriptionListProps = {
  urls: string[];
  onPress: (index: number) => void;
  /**
   * The width must be a number because the PDF preview, which shows page 1 only, is given it
   * directly.
   */
  itemStyle: { width: number; height: number };
  /**
   * Left out, no thumbnail is marked as chosen or unselected and all keep the orange border.
   * Given, the others change to the unselected border; 0 is a valid choice.
   */
  selectedIndex?: number;
};

/** Small pictures of the prescriptions in a row. */
export const PrescriptionList = ({ urls, onPress, itemStyle, selectedIndex }: PrescriptionListProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.content}
  >
    {urls.map((url, at) => (
      <Touchable
        key={`${at} ${url}`}
        {...generateTestID(`button-prescription-${at}`)}
        accessibilityLabel={`Prescription ${at + 1} of ${urls.length}`}
        isChosen={selectedIndex === undefined ? undefined : selectedIndex === at}
        onPress={() => onPress(at)}
        style={[
          styles.item,
          itemStyle,
          selectedIndex !== undefined && selectedIndex !== at && styles.unselected,
        ]}
      >
        {isPdf(url) ? (
          <Pdf url={url} width={itemStyle.width} page={1} />
        ) : (
          <CachedImage source={{ uri: url }} resizeMode="cover" style={styles.picture} />
        )}
      </Touchable>
    ))}
  </ScrollView>
);

/**
 * The content grows to the width of the strip, so a few thumbnails stand centred while many still
 * scroll. The strip itself does not grow into spare room.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 10 },
  item: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.LIGHT_ORANGE,
    backgroundColor: colors.WHITE,
  },
  unselected: { borderColor: colors.APP_THUMBNAIL_BORDER },
  picture: { width: '100%', height: '100%' },
});
