/*
 * Draws one narrow card for a recommended product: picture, name, an optional tag, the price and
 * an add button. It keeps no state of its own; the parent says through `isAdding` when an addition
 * is under way and receives the taps through two callbacks. The card and the content inside it
 * share one handler that opens the product, while the button hands over the sku instead.
 */
import { StyleSheet, View } from 'react-native';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { OldPrice } from '@/components/ui/OldPrice';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { ifKnown, nameFormater } from '@/helpers/text';
import type { RecommendedProduct } from '@/store/pharmacyCart/serverCalls';
import { ProductPicture } from '../ProductPicture';

type LastMinuteBuysItemProps = {
  item: RecommendedProduct;
  /** The product is on its way into the cart. */
  isAdding: boolean;
  /**
   * Receives only the sku, so the parent decides the quantity and how the cart is changed.
   */
  onPressAdd: (sku: string) => void;
  onPressItem: (urlKey: string) => void;
};

/**
 * A special price is shown as the price to pay, with the list price above it: 120 with a special
 * price of 99 gives both, while a special price of 0 or null leaves 120 alone.
 */
export function LastMinuteBuysItem({ item, isAdding, onPressAdd, onPressItem }: LastMinuteBuysItemProps) {
  const { sku, name, price, special_price: specialPrice, tag } = item;
  // Only the number 1 marks a prescription product; null or a missing value counts as none needed.
  const product = { picture: item.thumbnail, needsPrescription: item.is_prescription_required === 1 };
  // The callback takes a plain string, so a record without a `url_key` passes an empty one.
  const open = () => onPressItem(item.url_key ?? '');
  // The `!!` before the tag and the special price matters: a bare 0 or empty string would be
  // rendered outside a `Text`, which React Native does not allow.
  return (
    <TouchArea onPress={open} style={styles.card}>
      <Touchable
        {...generateTestID('button-productDetials')}
        accessibilityLabel={name ?? undefined}
        onPress={open}
        style={styles.content}
      >
        <ProductPicture product={product} size={64} Icon={MedicineIcon} />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </Touchable>
      {!!tag && (
        <Text pointerEvents="none" style={styles.tag}>
          {nameFormater(tag, 'title')}
        </Text>
      )}
      {!!specialPrice && <OldPrice style={styles.listPrice}>{rupees(price)}</OldPrice>}
      <View style={styles.row}>
        <Text style={styles.price}>{rupees(specialPrice || price)}</Text>
        <TextButton
          title={pharmacyStrings.add}
          testID="Add"
          accessibilityLabel={`ADD${ifKnown` ${name}`}`}
          aria-disabled={isAdding}
          // It takes its taps also while it does nothing: the card around it would open the product.
          onPress={isAdding ? undefined : () => onPressAdd(sku)}
          isBoxed
          style={isAdding && viewStyles.disabled}
        />
      </View>
    </TouchArea>
  );
}

/**
 * The tag is positioned absolutely, so it takes no room from the content and a card with a tag is
 * laid out like one without.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, width: 150, padding: 10 },
  content: { flexGrow: 1, gap: 6 },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  tag: {
    ...fonts.IBMPlexSansMedium(10),
    position: 'absolute',
    top: 0,
    right: 0,
    maxWidth: '100%',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 10,
    overflow: 'hidden',
    color: colors.SHERPA_BLUE,
    backgroundColor: pharmaColors.lastMinuteBuysTagBackground,
  },
  listPrice: {
    ...fonts.IBMPlexSansRegular(11),
    marginTop: 6,
    color: colors.TEXT_LIGHT_BLUE,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 4 },
  price: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
