/*
 * Renders a product as a wide row with picture and texts in a pressable area and the control at
 * its end, while ribbon and express logo float over the corners. The card and the inner area share
 * one onPress, so a tap beside the texts opens the product too. Both the texts and ProductControl
 * ask offerOf, which keeps the "Out Of Stock" line and the button in step. Ribbon is exported for
 * other cards to draw.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExpressDeliveryLogo } from '@/components/ui/icons/ExpressDeliveryLogo';
import { OrvanaDiscountBadge } from '@/components/ui/icons/OrvanaDiscountBadge';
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

/** A product as a row of a list. */
export const SearchMedicineCard = memo(function SearchMedicineCard(props: ProductCardProps) {
  // memo compares the props shallowly, so a row is skipped only if its product, handlers and
  // containerStyle keep their identity between renders. A new arrow function on each render would
  // undo the saving.
  const { product, onPress, containerStyle } = props;
  // Only the offer 'notify' hides the price, so a product that is not sold still shows it next to
  // its badge. The space and the reduction hang on listPrice; without one the price stands alone.
  const price = priceTexts(product);
  return (
    <TouchArea onPress={onPress} style={[styles.card, containerStyle]}>
      {!!product.ribbon && <Ribbon text={product.ribbon} />}
      {product.isExpress && <ExpressDeliveryLogo resizeMode="contain" style={styles.express} />}
      <View style={[styles.row, product.isPromoted && styles.belowRibbon]}>
        <Touchable
          {...generateTestID(`button-product-${product.sku}`)}
          onPress={onPress}
          style={styles.content}
        >
          <ProductPicture product={product} />
          <View style={styles.texts}>
            <Text style={styles.name}>{product.name}</Text>
            <ProductCashback product={product} />
            {offerOf(product) === 'notify' ? (
              <Text style={styles.outOfStock}>Out Of Stock</Text>
            ) : (
              <Text style={styles.price}>
                {price.price}
                {!!price.listPrice && ' '}
                {!!price.listPrice && (
                  <Reduction from={price.listPrice} discount={price.discount} brackets="plain" />
                )}
              </Text>
            )}
          </View>
        </Touchable>
        <ProductControl {...props} />
      </View>
    </TouchArea>
  );
});

/** A ribbon with the reason why a product is promoted. */
export const Ribbon = ({ text }: { text: string }) => (
  <View style={styles.ribbon}>
    <OrvanaDiscountBadge resizeMode="stretch" style={styles.ribbonShape} />
    <Text style={styles.ribbonText}>{text}</Text>
  </View>
);

/**
 * Ribbon and logo are absolute and take no room, so belowRibbon moves the row to 12 + 14 = 26 from
 * the top, clear of the 17 high ribbon. The minimum widths decide the wrapping: 140 for the
 * content, a gap of 8 and 84 for the control need 232, and below that the control drops to the
 * next line. Within the content, 80 for the picture, 10 and 80 for the texts need 170.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, paddingVertical: 12, paddingHorizontal: 10 },
  ribbon: { position: 'absolute', top: 0, left: 0, width: 110, height: 17, justifyContent: 'center' },
  ribbonShape: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  ribbonText: { ...fonts.IBMPlexSansMedium(10), marginLeft: 8, color: colors.WHITE },
  express: { position: 'absolute', top: 6, right: 8, width: 24, height: 18 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: 8,
  },
  belowRibbon: { marginTop: 14 },
  content: { flex: 1, minWidth: 140, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  texts: { flex: 1, minWidth: 80, justifyContent: 'center', gap: 4 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  price: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  outOfStock: { ...fonts.IBMPlexSansMedium(13), color: colors.INPUT_FAILURE_TEXT },
});
