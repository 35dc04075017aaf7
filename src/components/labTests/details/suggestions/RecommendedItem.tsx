/*
 * Draws one recommended lab test as a card as wide as the page's content, with a heading, a line
 * of facts below it and a row for the cart. RecommendedItem works the prices out once and hands
 * the same object to Price, Saving and Ribbon, so the three agree. An item that isPriced turns
 * down still gets its name and count, but no price, ribbon or cart control. The card keeps no cart
 * state: what CartControl shows and does comes down from the parent through the props.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { renderItemPriceShimmer } from '@/components/ui/shimmer/labTests';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { createCashbackRibbonText } from '@/helpers/labTests/savings';
import { withQuery } from '@/helpers/links';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { CardFrame, ItemName } from '../../cards/CardFrame';
import { CartControl } from '../../cards/CartControl';
import { CashbackRibbon } from '../../cards/CashbackRibbon';
import { countText, isPriced, pricesOnCard, titleOf, type PricesOnCard } from '../../cards/model';
import { Mrp, Saving } from '../../cards/Prices';
import type { TestItem } from '../../cards/types';
import type { CartState } from '../../cards/useTestCards';

/**
 * The parent owns the cart. Presses go up through the three callbacks, and the outcome comes back
 * as a new state.
 */
type RecommendedItemProps = {
  item: TestItem;
  count: number;
  isMember: boolean;
  state: CartState;
  onPress: () => void;
  onAdd: () => void;
  onRemove: () => void;
};

/** The page less its edges. */
const useCardWidth = () => useWindowDimensions().width - 32;

/** One item in the whole width of the page. */
export function RecommendedItem(props: RecommendedItemProps) {
  const { item, count, isMember, onPress } = props;
  const name = titleOf(item);
  // An empty string counts as no picture here, so an empty itemImageUrl gives way to imageUrl. If
  // both are empty, the picture is left out and the middle row loses its indent too.
  const picture = item.itemImageUrl || item.imageUrl;
  // Undefined is the sign for an item that cannot be bought. The price, the saving and the whole
  // bottom row depend on it.
  const prices = isPriced(item) ? pricesOnCard(item, isMember) : undefined;
  const isEnlarged = useIsEnlarged();
  // The title's width is a share of this, to leave room for the prices beside it. In a window of
  // 392 the card has 360: the title gets 216 (0.6) where a struck-out price needs space as well,
  // and 252 (0.7) otherwise. With enlarged text the two are stacked and the title has no set
  // width.
  const cardWidth = useCardWidth();
  // A non-member who sees both a struck-out price and an hasOrvanaPrice gets a taller card: at
  // least 105 high instead of 95, with 12 instead of 2 above the bottom row.
  const isTall = !isMember && Boolean(prices?.hasSlashedPrice && prices.hasOrvanaPrice);
  return (
    <CardFrame testID="button-recommendationCard" onPress={onPress} style={{ minHeight: isTall ? 105 : 95 }}>
      <View style={[styles.top, isEnlarged && styles.stacked]}>
        <View
          style={[styles.title, !isEnlarged && { width: cardWidth * (prices?.hasSlashedPrice ? 0.6 : 0.7) }]}
        >
          {!!picture && (
            <CachedImage
              source={{ uri: withQuery(picture, { imwidth: '40' }) }}
              resizeMode="contain"
              style={styles.picture}
            />
          )}
          <ItemName name={name} onPress={onPress} style={styles.name} />
        </View>
        {prices && <Price prices={prices} />}
      </View>
      <View style={[styles.middle, !!picture && styles.besidePicture]}>
        <Text {...generateTestID('testCount')} style={styles.count}>
          {countText(count)}
        </Text>
        {prices?.hasSlashedPrice && (
          <Saving
            listPrice={prices.hasSlashedPrice}
            price={prices.priceToShow}
            isInPercent={prices.showDiscountPercent}
          />
        )}
      </View>
      {prices && (
        <View style={[styles.bottom, { marginTop: isTall ? 12 : 2 }, isEnlarged && styles.wrapped]}>
          {prices.hasRibbon && <Ribbon prices={prices} isMember={isMember} />}
          <CartControl
            testID="addToCart"
            name={name}
            state={props.state}
            onAdd={props.onAdd}
            onRemove={props.onRemove}
            style={styles.control}
          />
        </View>
      )}
    </CardFrame>
  );
}

/**
 * Despite its name, hasSlashedPrice is the amount itself and goes to Mrp as the price. The double
 * negation keeps an amount of 0 from being drawn as a bare number, which React Native does not
 * allow outside a Text. A missing or zero priceToShow shows the shimmer in place of an amount.
 */
const Price = ({ prices: { hasSlashedPrice, priceToShow } }: { prices: PricesOnCard }) => (
  <View style={styles.prices}>
    {!!hasSlashedPrice && <Mrp price={hasSlashedPrice} />}
    {priceToShow ? (
      <Text {...generateTestID('priceToShow')} style={styles.price}>
        {rupees(priceToShow)}
      </Text>
    ) : (
      renderItemPriceShimmer()
    )}
  </View>
);

/**
 * Reads the width again through useCardWidth, so it follows a turned or resized window just as the
 * card does.
 */
function Ribbon({ prices, isMember }: { prices: PricesOnCard; isMember: boolean }) {
  const cardWidth = useCardWidth();
  const { hasOrvanaPrice, orvanaSpecialPrice, hasAdditionalCashback } = prices;
  const { leftText, rightText } = createCashbackRibbonText(
    isMember,
    hasOrvanaPrice,
    orvanaSpecialPrice,
    hasAdditionalCashback,
  );
  // A left text that stands alone gets a little more room for members, as the smaller divisor
  // makes the wider ribbon.
  const onlyLeft = isMember ? 2.8 : 3.3;
  // The card's width is divided by this. For a card of 360, both texts together get 180; a left
  // text alone gets about 129 for a member and 109 for others; without a left text the ribbon is
  // 144 wide.
  const part = leftText ? (rightText ? 2 : onlyLeft) : 2.5;
  return <CashbackRibbon leftText={leftText} cashbackText={rightText} width={cardWidth / part} />;
}

/**
 * Two of these sizes depend on others: besidePicture indents by 32, which is the picture's 25 and
 * the title's gap of 7, so the count starts under the name. The automatic margin of control pushes
 * the cart button to the right end, with or without a ribbon before it.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  stacked: { flexDirection: 'column' },
  title: { flexDirection: 'row', flexShrink: 1, gap: 7 },
  picture: { width: 25, height: 25 },
  name: { flex: 1 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 6 },
  price: { ...fonts.IBMPlexSansBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  middle: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  besidePicture: { marginLeft: 32 },
  count: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrapped: { flexWrap: 'wrap' },
  control: { marginLeft: 'auto' },
});
