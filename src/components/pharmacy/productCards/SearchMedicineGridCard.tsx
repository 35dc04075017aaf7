/*
 * Renders a product as an upright tile: picture, name, cashback and reduction in a pressable area,
 * with price and control at the foot. It takes the same props as the row card and draws the same
 * Ribbon. When the offer is 'notify', the foot says so in place of the price.
 */
import { StyleSheet, View } from 'react-native';
import { ExpressDeliveryLogo } from '@/components/ui/icons/ExpressDeliveryLogo';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { ProductCardProps } from './cardProps';
import { offerOf, priceTexts } from './model';
import { ProductCashback } from './ProductCashback';
import { ProductControl } from './ProductControl';
import { ProductPicture } from './ProductPicture';
import { Ribbon } from './SearchMedicineCard';

/** A product as a tile, two of which share the width. */
export function SearchMedicineGridCard(props: ProductCardProps) {
  const { product, onPress, containerStyle } = props;
  // With a list price the name is cut after 2 lines instead of 3, which makes room for the
  // reduction below it.
  const price = priceTexts(product);
  // Worked out once, as it picks both the text and its style in the foot. A product that is not
  // sold does not count as out of stock here and keeps its price.
  const isOutOfStock = offerOf(product) === 'notify';
  return (
    <TouchArea onPress={onPress} style={[styles.card, containerStyle]}>
      {!!product.ribbon && <Ribbon text={product.ribbon} />}
      {product.isExpress && <ExpressDeliveryLogo resizeMode="contain" style={styles.express} />}
      <Touchable
        {...generateTestID(`button-product-${product.sku}`)}
        onPress={onPress}
        style={styles.content}
      >
        <View style={styles.picture}>
          <ProductPicture product={product} />
        </View>
        <Text numberOfLines={price.listPrice ? 2 : 3} style={styles.name}>
          {product.name}
        </Text>
        <ProductCashback product={product} />
        {!!price.listPrice && product.isInStock && (
          <Reduction from={price.listPrice} discount={price.discount} brackets="plain" size={11} />
        )}
      </Touchable>
      <View style={styles.foot}>
        <Text numberOfLines={2} style={isOutOfStock ? styles.outOfStock : styles.price}>
          {isOutOfStock ? 'Out Of Stock' : price.price}
        </Text>
        <ProductControl {...props} />
      </View>
    </TouchArea>
  );
}

/**
 * The content grows into the height left over and so holds the foot at the bottom edge; without
 * that, a tile stretched to the height of its neighbour would have its control hanging midway. The
 * picture starts 10 + 12 = 22 from the top, below the 17 high ribbon. In the foot, the
 * out-of-stock text needs 50, the gap 4 and the control 84, so under 138 the control wraps.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flex: 1, minHeight: 175, padding: 10 },
  express: { position: 'absolute', top: 6, right: 6, width: 24, height: 18 },
  content: { flexGrow: 1, gap: 4 },
  picture: { alignItems: 'center', marginTop: 12 },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  // On narrow phones the control stands below a long price.
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    marginTop: 8,
  },
  price: { ...fonts.IBMPlexSansSemiBold(13), flexGrow: 1, color: colors.SHERPA_BLUE },
  outOfStock: { ...fonts.IBMPlexSansMedium(12), flex: 1, minWidth: 50, color: colors.INPUT_FAILURE_TEXT },
});
