/*
 * Draws a product card for a sideways row: picture with discount and express marks, name, price,
 * cashback and the control that changes the cart. The card computes nothing about the cart itself;
 * quantity and handlers arrive as props, and it passes them on to `Control`, which picks one of
 * three controls. `Cashback` reads the membership from the store and decides whether its banner
 * leads anywhere. Taps on the card or its content open the product through the same `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ExpressDeliveryLogo } from '@/components/ui/icons/ExpressDeliveryLogo';
import { OfferIcon } from '@/components/ui/icons/OfferIcon';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { getDiscountPercentage } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { AddToCartButtons } from '../AddToCartButtons';
import type { ProductCardProps } from '../cardProps';
import { CareCashbackBanner } from '../CareCashbackBanner';
import { priceTexts, type Product } from '../model';
import { NotForSaleBadge } from '../NotForSaleBadge';
import { ProductPicture } from '../ProductPicture';
import { useCashbackText } from '../useCashback';

/** A product in a row that is swiped sideways. */
export function ProductCard(props: ProductCardProps) {
  const { product, onPress, containerStyle } = props;
  // Zero means there is nothing to advertise, and the whole green tag is then left out.
  const discount = getDiscountPercentage(product.price, product.specialPrice);
  // `listPrice` is present only with a real discount. For a price of 120 and a special price of
  // 99.5 the line reads ₹99.50 followed by the reduced-from MRP ₹120; without a discount it reads
  // MRP ₹120 alone.
  const price = priceTexts(product);
  return (
    <TouchArea onPress={onPress} style={[styles.card, containerStyle]}>
      <Touchable {...generateTestID('button-productAction')} onPress={onPress} style={styles.content}>
        <ProductPicture product={product} isUnmarked />
        <View style={styles.corner}>
          {discount !== 0 && (
            <View style={styles.tag}>
              <OfferIcon style={styles.offer} />
              <Text style={styles.discount}>-{discount}%</Text>
            </View>
          )}
          {product.isExpress && <ExpressDeliveryLogo resizeMode="contain" style={styles.express} />}
        </View>
        <Text numberOfLines={3} style={styles.name}>
          {product.name}
        </Text>
      </Touchable>
      <View style={styles.line} />
      <Text style={styles.price}>
        {price.price}
        {price.listPrice && ' '}
        {price.listPrice && <Reduction from={price.listPrice} brackets="struck" size={11} />}
      </Text>
      <Cashback product={product} onPress={props.onPressCashback} />
      {/* The keyboard's focus stays within it when one control takes the place of the other. */}
      <View>
        <Control {...props} />
      </View>
    </TouchArea>
  );
}

/** Tells everybody but members more about the membership. */
function Cashback({ product, onPress }: { product: Product; onPress: () => void }) {
  // An empty text means no cashback for this product, and the banner is left out. Both hooks run
  // before that exit, because their order may not change between renders.
  const text = useCashbackText(product);
  const isMember = useSelector(holdsMembership);
  if (!text) return null;
  // A member's tap does nothing, and does not open the product either.
  if (isMember)
    return (
      <TouchArea testID="button-careCashback" opacity={1}>
        <CareCashbackBanner bannerText={text} />
      </TouchArea>
    );
  // Non-members get a pressable banner; where it leads is up to the `onPressCashback` handler of
  // the list.
  return (
    <Touchable {...generateTestID('button-careCashback')} onPress={onPress}>
      <CareCashbackBanner bannerText={text} />
    </Touchable>
  );
}

/**
 * The order of the checks matters: a product that is not sold shows the badge even if some of it
 * is in the cart. After that, a quantity above 0 shows the stepper, and 0 or no quantity the add
 * button.
 */
function Control({ product, quantity, ...props }: ProductCardProps) {
  if (!product.isSold) return <NotForSaleBadge />;
  // Stepping down and removing share one handler, so taking out the last unit goes the same way as
  // going from 3 to 2.
  if (quantity)
    return (
      <AddToCartButtons
        name={product.name}
        numberOfItemsInCart={quantity}
        maxOrderQty={product.maxOrderQty}
        addToCart={props.onPressAddQty}
        removeItemFromCart={props.onPressSubtractQty}
        removeFromCart={props.onPressSubtractQty}
      />
    );
  // The product's name is part of the label, so that a screen reader can tell the equal-looking
  // buttons of a row apart.
  return (
    <TextButton
      title="ADD TO CART"
      testID="AddToCart"
      accessibilityLabel={`ADD TO CART ${product.name}`}
      hitSlop={20}
      onPress={props.onPressAddToCart}
      style={styles.add}
    />
  );
}

/**
 * The content grows to fill the minimum height of 245, which keeps price and control at the bottom
 * of the card when a name takes one line instead of three. The corner lies over the picture and
 * takes no room in the column.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, width: 156, minHeight: 245, gap: 6, padding: 12 },
  content: { flexGrow: 1, gap: 8 },
  corner: { position: 'absolute', top: 0, right: 0, alignItems: 'flex-end', gap: 6 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: colors.BUBBLE_GREEN,
  },
  offer: { width: 13, height: 13 },
  discount: { ...fonts.IBMPlexSansSemiBold(11), color: colors.APP_GREEN },
  express: { width: 34, height: 18 },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  line: { height: 1, backgroundColor: colors.SEPARATOR_LINE },
  price: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  add: { alignItems: 'center', justifyContent: 'center', height: 32 },
});
