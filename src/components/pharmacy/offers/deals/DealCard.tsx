/*
 * Draws one product of a deals strip: picture, name, price and the controls for the cart. The
 * content is built once and then wrapped in one of two ways, depending on isOfBrand. The quantity
 * comes from the caller, so the card moves between 'Add to Cart' and the quantity buttons as the
 * cart changes.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { OfferIcon } from '@/components/ui/icons/OfferIcon';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { closePercentOff, getDiscountPercentage, plainRupees } from '@/helpers/money';
import { productsThumbnailUrl, specialOffersImagesThumbnailUrl } from '@/helpers/pharmacy/images';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { AddToCartButtons } from '../../productCards/AddToCartButtons';
import type { ProductCardProps } from '../../productCards/cardProps';
import { pictureIn } from './model';

/**
 * The cashback and notify callbacks are left out because this card has no control that would call
 * them.
 */
type DealCardProps = Omit<ProductCardProps, 'onPressCashback' | 'onPressNotify'> & {
  /**
   * Selects the variant: a brand's card shows the unrounded discount, has no badge, takes its
   * picture from another thumbnail helper and is not touchable as a whole.
   */
  isOfBrand: boolean;
  /**
   * Puts a spinner in place of the picture only; the name, price and buttons stay.
   */
  isLoading: boolean;
};

export function DealCard({ isOfBrand, isLoading, ...props }: DealCardProps) {
  const { product, quantity } = props;
  const { name, price, specialPrice, picture } = product;
  const exact = getDiscountPercentage(price, specialPrice);
  // If the exact figure were 33.4, a brand's card would pass on 33.4 and any other card 33. The
  // badge and the Reduction both start from this one value, so they do not drift apart through
  // separate rounding.
  const discount = isOfBrand ? exact : Math.round(exact);
  const thumbnailUrl = isOfBrand ? specialOffersImagesThumbnailUrl : productsThumbnailUrl;
  // Without a special price the plain price stands alone, with neither badge nor Reduction. A
  // quantity of 0 or undefined brings the 'Add to Cart' button; otherwise both ways of removing
  // call onPressSubtractQty, so the parent decides what happens when the last item goes.
  const content = (
    <>
      <Touchable
        {...generateTestID(isOfBrand ? 'button-productItem' : 'button-image')}
        onPress={props.onPress}
        style={styles.content}
      >
        <View style={styles.picture}>
          {isLoading ? (
            <ActivityIndicator size="large" color={colors.TANGERINE_YELLOW} accessibilityLabel="Loading" />
          ) : (
            <CachedImage
              source={{ uri: pictureIn(thumbnailUrl(picture ?? '')) }}
              resizeMode="contain"
              style={styles.image}
            />
          )}
        </View>
        {!isOfBrand && !!specialPrice && (
          <View style={styles.badge}>
            <OfferIcon style={styles.offer} />
            <Text style={styles.badgeText}>-{discount}%</Text>
          </View>
        )}
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.price}>{plainRupees(specialPrice ?? price)}</Text>
        {!!specialPrice && <Reduction from={plainRupees(price)} discount={closePercentOff(discount)} />}
      </Touchable>
      {quantity ? (
        <AddToCartButtons
          name={name}
          numberOfItemsInCart={quantity}
          maxOrderQty={product.maxOrderQty}
          addToCart={props.onPressAddQty}
          removeItemFromCart={props.onPressSubtractQty}
          removeFromCart={props.onPressSubtractQty}
          containerStyle={styles.quantity}
        />
      ) : (
        <TextButton
          title="Add to Cart"
          testID="addToCart"
          accessibilityLabel={`Add to Cart${ifKnown` ${name}`}`}
          onPress={props.onPressAddToCart}
          isBoxed
        />
      )}
    </>
  );
  // On a brand's card only the inner Touchable opens the product, so its padding does not react.
  // The other cards pass the same onPress to the surrounding area as well.
  return isOfBrand ? (
    <View style={styles.card}>{content}</View>
  ) : (
    <TouchArea onPress={props.onPress} style={styles.card}>
      {content}
    </TouchArea>
  );
}

/**
 * Also sets the quantity control to half the card, 78 of 156 points.
 */
const WIDTH = 156;
/**
 * The flexGrow on content takes up spare height, which keeps the cart control at the foot of a
 * card that is stretched to match a taller neighbour.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, width: WIDTH, gap: 8, padding: 12 },
  content: { flexGrow: 1, gap: 4 },
  picture: { alignItems: 'center', justifyContent: 'center', height: 80, marginBottom: 4 },
  image: { width: 80, height: 80 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: colors.BUBBLE_GREEN,
  },
  offer: { width: 13, height: 13 },
  badgeText: { ...fonts.IBMPlexSansSemiBold(11), color: colors.APP_GREEN },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  price: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  quantity: { alignSelf: 'center', width: WIDTH / 2 },
});
