/*
 * Draws a card for each item that can go back and reports what the user does to it. An unticked
 * card shows just the ordered quantity; ticking it opens the quantity menu, the reason field and,
 * if the chosen reason needs them, the photos. Nothing is stored here: a press goes up with the
 * item's index, the owner changes its list, and the cards are drawn again from the new items.
 */
import { StyleSheet, View } from 'react-native';
import type { ReturnLineItem } from '@/components/shared/orders/medicines/returns';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { DropdownBlueDown } from '@/components/ui/icons/DropdownBlueDown';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { itemStyles } from '../parts/itemStyles';
import { ItemPhotos } from './ItemPhotos';

type ReturnLineItemListProps = {
  items: readonly ReturnLineItem[];
  /**
   * Receives the item as it was before the press, so the owner reads the old tick from it and sets
   * the opposite.
   */
  onLineItemSelection: (item: ReturnLineItem, index: number) => void;
  onReasonPress: (index: number) => void;
  onUploadItemImage: (index: number) => void;
  /**
   * Here index is the item's position in the list and place the photo's position within that
   * item's images.
   */
  onRemoveItemImage: (index: number, place: number) => void;
  onQuantityChange: (index: number, quantity: number) => void;
};

/**
 * The index handed to the callbacks is the position in this very array, so the owner must apply it
 * to the same list in the same order. The key is the SKU, which therefore has to be unique among
 * the items.
 */
export const ReturnLineItemList = ({ items, ...actions }: ReturnLineItemListProps) =>
  items.map((item, index) => <ItemCard key={item.medicineSku} {...actions} item={item} index={index} />);

type ItemCardProps = Omit<ReturnLineItemListProps, 'items'> & { item: ReturnLineItem; index: number };

/**
 * What remains in actions are the callbacks of the list, still expecting an index. The card binds
 * its own index to them, except for photo removal, where ItemPhotos passes the index on itself.
 */
function ItemCard({ item, index, ...actions }: ItemCardProps) {
  const { medicineName, selected, selectedReason } = item;
  return (
    <View style={itemStyles.card}>
      <View style={[styles.row, styles.wide]}>
        <Text style={itemStyles.name}>{medicineName}</Text>
        <Touchable
          {...generateTestID(`button-${medicineName}`)}
          role="checkbox"
          aria-checked={selected}
          accessibilityLabel={medicineName ?? ''}
          onPress={() => actions.onLineItemSelection(item, index)}
        >
          {selected ? <CheckBoxFilled size="sm" /> : <CheckBox size="sm" />}
        </Touchable>
      </View>
      {!selected && <Text style={itemStyles.text}>{ifKnown`QTY : ${item.quantity}`}</Text>}
      {selected && (
        <>
          <Quantity item={item} onChange={(quantity) => actions.onQuantityChange(index, quantity)} />
          <Text style={itemStyles.text}>{common.why_return_order_text}</Text>
          <Touchable
            {...generateTestID('button-reason')}
            onPress={() => actions.onReasonPress(index)}
            style={[styles.row, styles.reason]}
          >
            <Text numberOfLines={1} style={[itemStyles.text, styles.fill, !selectedReason && styles.dimmed]}>
              {selectedReason?.reason ?? common.select_returning_reason}
            </Text>
            <DropdownBlueDown size="sm" />
          </Touchable>
          {selectedReason?.imageRequired && (
            <ItemPhotos
              item={item}
              index={index}
              onUpload={() => actions.onUploadItemImage(index)}
              onRemove={actions.onRemoveItemImage}
            />
          )}
        </>
      )}
    </View>
  );
}

function Quantity({ item, onChange }: { item: ReturnLineItem; onChange: (quantity: number) => void }) {
  const { selectedQuantity, quantity } = item;
  // Offers every quantity from 1 up to the ordered one: for 3 the values are 1, 2 and 3. An
  // unknown quantity counts as 1, the same fallback that itemOf uses, so the preselected quantity
  // is among the options.
  const options = Array.from({ length: quantity ?? 1 }, (_, at) => ({ key: String(at + 1), value: at + 1 }));
  return (
    <MaterialMenu
      options={options}
      selectedText={String(selectedQuantity)}
      selectedTextStyle={styles.chosen}
      onPress={({ value }) => onChange(value)}
    >
      <View style={[styles.row, styles.quantity]}>
        <Text style={itemStyles.text}>{`QTY : ${selectedQuantity}`}</Text>
        <DropdownGreen size="sm" />
      </View>
    </MaterialMenu>
  );
}

/**
 * The fill style gives the reason the width that the arrow leaves over, so a long reason is cut to
 * one line instead of pushing the arrow out. The dimmed style marks the prompt that stands there
 * until a reason is chosen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { alignSelf: 'stretch' },
  quantity: { minHeight: 24 },
  chosen: { color: colors.APP_GREEN },
  reason: {
    alignSelf: 'stretch',
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.BORDER_COLOR,
  },
  fill: { flex: 1 },
  dimmed: { opacity: 0.3 },
});
