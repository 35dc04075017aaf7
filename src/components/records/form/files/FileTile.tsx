import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { FileBig } from '@/components/ui/icons/FileBig';
import { Touchable } from '@/components/ui/Touchable';
import { colors } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { isPdfFile, type AttachedFile } from '../../files';
import { pictureOf } from './picture';

type Size = { width: number; height: number };
type FileTileProps = {
  file: AttachedFile;
  name: string;
  size: Size;
  /** The size of the icon that stands for a document. */
  iconSize: Size;
  /** The icon on the button that removes the file. */
  cross: ReactNode;
  /** Without it the file can only be looked at. */
  onRemove?: () => void;
};

/** A file of a record, small: a picture as it is, a document as an icon. */
export const FileTile = ({ file, name, size, iconSize, cross, onRemove }: FileTileProps) => (
  <View role="group" accessibilityLabel={name} style={[styles.tile, size]}>
    {isPdfFile(file) ? (
      <FileBig style={iconSize} />
    ) : (
      <CachedImage source={{ uri: pictureOf(file) }} resizeMode="cover" style={styles.picture} />
    )}
    {onRemove && (
      <Touchable
        {...generateTestID('button-removeFile')}
        accessibilityLabel={`Remove ${name}`}
        onPress={onRemove}
        style={styles.remove}
      >
        {cross}
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: colors.WHITE },
  picture: { width: '100%', height: '100%', borderRadius: 10 },
  remove: { position: 'absolute', top: -8, right: -8 },
});
