import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { returns } from '@/config/strings/returns';
import { generateTestID } from '@/helpers/testId';
import { ReturnImageThumbnail } from './ReturnImageThumbnail';

type ImageStripProps = {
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
    <Touchable {...generateTestID(`button-${returns.add_more_images}`)} onPress={onAdd}>
      <Text style={styles.link}>{returns.add_more_images}</Text>
    </Touchable>
  </>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, maxWidth: '100%' },
  row: { flexDirection: 'row', gap: 8 },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 24, color: colors.APP_YELLOW },
});
