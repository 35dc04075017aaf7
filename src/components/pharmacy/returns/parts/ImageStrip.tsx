/*
 * Shows the photos of one returned item as a row that scrolls sideways, with a button below it to
 * add more. It keeps no state: removing and adding are left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { TextButton } from '@/components/ui/TextButton';
import { returns } from '@/config/strings/returns';
import { ReturnImageThumbnail } from './ReturnImageThumbnail';

type ImageStripProps = {
  /**
   * Each path is also the React key of its thumbnail, so a path should occur only once in the
   * list.
   */
  images: readonly string[];
  /** The index of the item to which the photos belong. */
  objIndex: number;
  onRemove: (objIndex: number, index: number) => void;
  onAdd: () => void;
};

export const ImageStrip = ({ images, objIndex, onRemove, onAdd }: ImageStripProps) => (
  <>
    <ScrollView horizontal bounces={false} style={styles.strip}>
      <View style={styles.row}>
        {images.map((path, index) => (
          <ReturnImageThumbnail
            key={path}
            img={{ path }}
            index={index}
            objIndex={objIndex}
            previewImageRemove={onRemove}
          />
        ))}
      </View>
    </ScrollView>
    <TextButton title={returns.add_more_images} onPress={onAdd} />
  </>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, maxWidth: '100%' },
  row: { flexDirection: 'row', gap: 8 },
});
