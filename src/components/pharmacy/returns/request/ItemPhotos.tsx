/*
 * Shows the photo part of one item's card, for a reason that needs photos. Without photos it
 * offers an upload button under a line marked with an asterisk; from the first photo on, a strip
 * takes over both adding and removing. It keeps no state: both callbacks go to the owner of the
 * item, which passes the new images back down.
 */
import { StyleSheet } from 'react-native';
import type { ReturnLineItem } from '@/components/shared/orders/medicines/returns';
import { Text } from '@/components/ui/Text';
import { colors } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { ImageStrip } from '../parts/ImageStrip';
import { itemStyles } from '../parts/itemStyles';
import { UploadButton } from '../parts/UploadButton';

type ItemPhotosProps = {
  item: ReturnLineItem;
  index: number;
  onUpload: () => void;
  onRemove: (index: number, place: number) => void;
};

/** The photos that the reason of an item asks for. */
export function ItemPhotos({ item, index, onUpload, onRemove }: ItemPhotosProps) {
  // With exactly one photo the notice of the minimum turns to the failure colour. With none the
  // asterisk carries that colour instead, and from two on nothing is marked.
  const { images, medicineName } = item;
  return (
    <>
      <Text style={itemStyles.text}>{common.upload_image_file_size_text}</Text>
      <Text style={[itemStyles.text, images.length === 1 && styles.missing]}>
        {common.min_images_required}
      </Text>
      {images.length > 0 ? (
        <ImageStrip images={images} objIndex={index} onRemove={onRemove} onAdd={onUpload} />
      ) : (
        <>
          <Text style={itemStyles.text}>
            {common.upload_image_text}
            <Text style={styles.missing}>*</Text>
          </Text>
          <UploadButton about={medicineName ?? ''} onPress={onUpload} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ missing: { color: colors.INPUT_FAILURE_TEXT } });
