/*
 * Draws one card per returned item under a shared heading, and gives an item that needs a photo
 * one of two controls: an upload button while it has none, a strip of its photos after that. It
 * keeps no state: each press goes up through a callback with the id of the item, and the changed
 * photos come back in `items`.
 */
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { common } from '@/config/strings/common';
import { ifKnown } from '@/helpers/text';
import { ImageStrip } from '../parts/ImageStrip';
import { itemStyles } from '../parts/itemStyles';
import { UploadButton } from '../parts/UploadButton';
import type { ReturnedItem } from './model';

type ItemGroupProps = {
  items: readonly ReturnedItem[];
  onUpload: (id: string) => void;
  onAddMore: (id: string) => void;
  /**
   * `place` is the position of the photo within its item, as the strip reports it, not the
   * position of the item in the group. The item is told apart by `id` alone.
   */
  onRemove: (id: string, place: number) => void;
};

/** Items of a return that have the same status. */
export const ItemGroup = ({ items, onUpload, onAddMore, onRemove }: ItemGroupProps) => (
  <View style={styles.group}>
    <SectionName leftText={items[0]?.itemHeader ?? ''} style={styles.header} />
    <Separator />
    {items.map(({ id, name, quantity, returnValue, itemNeedImage, images }, place) => (
      <View key={id} style={itemStyles.card}>
        <Text style={itemStyles.name}>{name}</Text>
        <Text style={itemStyles.text}>{ifKnown`QTY : ${quantity}`}</Text>
        <Text style={itemStyles.text}>{ifKnown`Return Value : ₹${returnValue}`}</Text>
        {itemNeedImage && (
          <Text style={itemStyles.text}>{images.length ? 'Uploaded Image' : common.upload_image_text}</Text>
        )}
        {itemNeedImage && images.length === 0 && (
          <UploadButton about={name ?? ''} onPress={() => onUpload(id)} />
        )}
        {itemNeedImage && images.length > 0 && (
          <ImageStrip
            images={images}
            objIndex={place}
            onRemove={(_, at) => onRemove(id, at)}
            onAdd={() => onAddMore(id)}
          />
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { marginTop: 16 },
  header: { marginHorizontal: 20, marginBottom: 8 },
});
