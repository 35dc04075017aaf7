/*
 * Draws a picture in a small frame with a cross on its corner. A tap on the picture opens it large
 * in a `ReturnModal`, where the gallery sits under its own gesture root because its gestures need
 * one above them. The cross only reports the two indexes; the caller owns the list and must take
 * the picture out of it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import { CachedImage } from '@/components/ui/CachedImage';
import { CrossYellow } from '@/components/ui/icons/CrossYellow';
import { PreviewPicture } from '@/components/ui/PreviewPicture';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ReturnModal } from './ReturnModal';
import { thumbnail } from './thumbnail';

type ReturnImageThumbnailProps = {
  img: { path: string };
  /** The index of the picture in its list. */
  index: number;
  /** The index of the item to which the picture belongs. */
  objIndex: number;
  previewImageRemove: (objIndex: number, index: number) => void;
};

/** A small picture that can be looked at and taken away. */
export function ReturnImageThumbnail({
  img,
  index,
  objIndex,
  previewImageRemove,
}: ReturnImageThumbnailProps) {
  // Each thumbnail opens its own modal, so this state is not shared with its neighbours.
  const [isOpen, setOpen] = useState(false);
  const { width, height } = useWindowDimensions();
  // A window of 400 by 800 gives 352 by 560. From a width of 545 on it stays at 479.6, just within
  // the 480 that `ReturnModal` allows.
  const size = { width: Math.min(width, 545) * 0.88, height: height * 0.7 };
  return (
    <View style={styles.box}>
      <Touchable
        {...generateTestID('button-openImage')}
        accessibilityLabel={`Picture ${index + 1}`}
        onPress={() => setOpen(true)}
        style={thumbnail.frame}
      >
        <CachedImage source={{ uri: img.path }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      </Touchable>
      <Touchable
        {...generateTestID('button-removeImage')}
        accessibilityLabel={`Remove picture ${index + 1}`}
        onPress={() => previewImageRemove(objIndex, index)}
        style={styles.cross}
      >
        <CrossYellow size="sm" style={styles.crossIcon} />
      </Touchable>
      <ReturnModal name="Photo" modalVisible={isOpen} showCross close={() => setOpen(false)}>
        <GestureHandlerRootView style={[styles.viewer, size]}>
          <Gallery
            data={[img.path]}
            renderItem={(uri) => <PreviewPicture url={uri} resizeMode="contain" style={size} />}
          />
        </GestureHandlerRootView>
      </ReturnModal>
    </View>
  );
}

/**
 * The padding leaves 8 free above and to the right of the frame. The cross of 20 starts in that
 * corner, so it covers 12 of the frame each way.
 */
const styles = StyleSheet.create({
  box: { paddingTop: 8, paddingRight: 8 },
  cross: { position: 'absolute', top: 0, right: 0 },
  crossIcon: { width: 20, height: 20 },
  viewer: { backgroundColor: colors.WHITE },
});
