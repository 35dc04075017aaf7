import { ScrollView, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { FileBig } from '@/components/ui/icons/FileBig';
import { GreenCross } from '@/components/ui/icons/GreenCross';
import { RemoveButton } from '@/components/ui/RemoveButton';
import { colors } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { isPdfFile, type AttachedFile } from '../files';
import { FileName } from '../form/files/FileName';
import { pictureOf } from '../form/files/picture';

type PageStripProps = {
  files: AttachedFile[];
  /** The width and height of a page. */
  size: [number, number];
  /** Without it the pages can only be looked at. */
  onRemove?: (file: AttachedFile) => void;
};

/** The pages of a document in a row. */
export const PageStrip = ({ files, size: [width, height], onRemove }: PageStripProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {files.map((file, at) => {
      const name = file.title || `page ${at + 1}`;
      return (
        <View key={file.key} role="group" accessibilityLabel={name} style={[styles.page, { width, height }]}>
          {isPdfFile(file) ? (
            <>
              <FileBig style={{ width: width / 2, height: height / 2 }} />
              <FileName name={name} />
            </>
          ) : (
            <CachedImage source={{ uri: pictureOf(file) }} resizeMode="cover" style={styles.picture} />
          )}
          {onRemove && (
            <RemoveButton
              {...generateTestID('button-removeFile')}
              accessibilityLabel={`Remove ${name}`}
              onPress={() => onRemove(file)}
              style={styles.remove}
            >
              <GreenCross style={styles.cross} />
            </RemoveButton>
          )}
        </View>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { gap: 16, padding: 20 },
  page: { alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: colors.WHITE },
  picture: { width: '100%', height: '100%', borderRadius: 10 },
  remove: { position: 'absolute', top: -8, right: -8 },
  cross: { width: 24, height: 24 },
});
