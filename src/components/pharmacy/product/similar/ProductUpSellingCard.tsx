/*
 * Draws a product as a narrow card for a row of offers beside another product. Prices and the kind
 * of offer are worked out on each render from the product alone, while the quantity and all
 * reactions to presses come from the parent. The offer then decides whether the foot shows a plain
 * text button or the shared product control.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Reduction } from '@/components/ui/Reduction';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { getDiscountPercentage, percentOff, rupees, exactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import type { ProductCardProps } from '../../productCards/cardProps';
import { offerOf } from '../../productCards/model';
import { ProductCashback } from '../../productCards/ProductCashback';
import { ProductControl } from '../../productCards/ProductControl';
import { ProductPicture } from '../../productCards/ProductPicture';

/** A product that is offered beside another. */
export function ProductUpSellingCard(props: ProductCardProps) {
  const { product, quantity, onPress, containerStyle } = props;
  const { price, specialPrice, sku, name } = product;
  // The card takes 55% of the window, so 220 of 400, which leaves part of the next card in view.
  const { width } = useWindowDimensions();
  // Zero means no reduction. The struck price is then left out and the foot shows the normal price
  // with MRP before it; otherwise the foot shows the special price.
  const discount = getDiscountPercentage(price, specialPrice);
  // Here the catalogue's own word counts, not whether a warehouse or a supplier has the product.
  const offer = offerOf({ isSold: product.isSold, isInStock: product.item.isInStock });

  // The foot follows offer and quantity: notSold gives the product control, and so does add with 2
  // in the cart. With add and 0 in the cart the button adds to the cart, and whatever else offerOf
  // returns makes it ask for a notice.
  return (
    <TouchArea onPress={onPress} style={[styles.card, { width: width * 0.55 }, containerStyle]}>
      <Touchable {...generateTestID(`button-product-${sku}`)} onPress={onPress} style={styles.content}>
        <View style={styles.head}>
          <ProductPicture product={product} isUnmarked />
          <Text numberOfLines={4} style={styles.name}>
            {name}
          </Text>
        </View>
        <Separator />
        <ProductCashback product={product} />
        {discount !== 0 && (
          <Reduction
            label="MRP  "
            from={exactRupees(price)}
            discount={` ${percentOff(discount)}`}
            brackets="struck"
          />
        )}
      </Touchable>
      <View style={styles.foot}>
        <Text style={styles.price}>{discount ? rupees(specialPrice) : `MRP  ${rupees(price)}`}</Text>
        {offer === 'notSold' || (offer === 'add' && quantity > 0) ? (
          <ProductControl {...props} />
        ) : (
          <TextButton
            title={offer === 'add' ? 'ADD TO CART' : 'NOTIFY ME'}
            testID={`${offer}-${sku}`}
            onPress={offer === 'add' ? props.onPressAddToCart : props.onPressNotify}
            style={styles.add}
          />
        )}
      </View>
    </TouchArea>
  );
}

/**
 * The foot may wrap, so a long price pushes the button to a second row instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 10 },
  content: { flexGrow: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  price: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  add: { justifyContent: 'center', height: 32 },
});
