/*
 * Draws one test as a pressable card: picture, name, optional type tag, count of tests, then
 * prices with the cart control. Whether isPriced accepts the item decides the lower half: prices
 * and control, a shimmer while prices may still come, or nothing once they have failed. PriceBlock
 * turns the item into one prices object with pricesOnCard, and the list price, the price and the
 * ribbon all read from it, so they agree with each other. The tile keeps no state; presses and
 * cart changes go back through the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { TestsCartIcon } from '@/components/ui/icons/TestsCartIcon';
import { WidgetLiverIcon } from '@/components/ui/icons/WidgetLiverIcon';
import { Separator } from '@/components/ui/Separator';
import { renderItemPriceShimmer } from '@/components/ui/shimmer/labTests';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { createCashbackRibbonText } from '@/helpers/labTests/savings';
import { withQuery } from '@/helpers/links';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { BestSellerTag } from './BestSellerTag';
import { CardFrame, ItemName } from './CardFrame';
import { CartControl } from './CartControl';
import { CashbackRibbon } from './CashbackRibbon';
import { countText, isPriced, nameOf, pricesOnCard } from './model';
import { ListPrice, Price } from './Prices';
import type { TestItem } from './types';
import type { CartState } from './useTestCards';

type ItemTileProps = {
  item: TestItem;
  count: number;
  width: number;
  isMember: boolean;
  /**
   * Matters only while the item has no price: true leaves the space under the line empty,
   * otherwise a shimmer stands there.
   */
  havePricesFailed?: boolean;
  /**
   * Leaves out the picture, lowers the minimum height and is passed on to the wording of the
   * count.
   */
  isPackage?: boolean;
  hasTypeTag?: boolean;
  isBestSeller: boolean;
  state: CartState;
  onPress: () => void;
  onAdd: () => void;
  onRemove: () => void;
};

/** One lab test in a list. */
export function ItemTile(props: ItemTileProps) {
  const { item, width, isMember, isPackage, hasTypeTag, onPress } = props;
  const name = nameOf(item);
  // An empty type falls through to itemType. If both are empty, no tag is drawn and the name keeps
  // the full row, even with hasTypeTag set.
  const type = item.type || item.itemType;
  // A test needs 25 more than a package, which has no picture, and non-members get 15 more. So a
  // package is at least 230 for a member and 245 for others, a test 255 and 270.
  const minHeight = (isPackage ? 230 : 255) + (isMember ? 0 : 15);
  return (
    <CardFrame testID="button-itemCard" onPress={onPress} style={{ width, minHeight }}>
      {!isPackage && <ItemPicture address={item.itemImageUrl || item.imageUrl} />}
      <View style={styles.top}>
        <ItemName name={name} onPress={onPress} style={hasTypeTag && type ? styles.besideTag : styles.name} />
        {hasTypeTag && !!type && (
          <View style={styles.tag}>
            <TestsCartIcon style={styles.tagIcon} />
            <Text style={styles.tagText}>{nameFormater(type)}</Text>
          </View>
        )}
      </View>
      <Text {...generateTestID('isPackage')} style={styles.count}>
        {countText(props.count, isPackage)}
      </Text>
      <Separator style={styles.line} />
      {isPriced(item) ? (
        <>
          <PriceBlock item={item} width={width} isMember={isMember} />
          <CartControl
            testID="addToCart"
            name={name}
            state={props.state}
            onAdd={props.onAdd}
            onRemove={props.onRemove}
            style={styles.control}
          />
        </>
      ) : (
        !props.havePricesFailed && renderItemPriceShimmer(true)
      )}
      {props.isBestSeller && <BestSellerTag />}
    </CardFrame>
  );
}

/**
 * Without an address, null or empty, the liver icon takes the same 30 by 30 box, so the name below
 * doesn't move. The imwidth in the query matches the width in styles.picture; change the two
 * together.
 */
const ItemPicture = ({ address }: { address?: string | null }) =>
  address ? (
    <CachedImage
      source={{ uri: withQuery(address, { imwidth: '30' }) }}
      resizeMode="contain"
      style={styles.picture}
    />
  ) : (
    <WidgetLiverIcon resizeMode="contain" style={styles.picture} />
  );

type PriceBlockProps = Pick<ItemTileProps, 'item' | 'width' | 'isMember'>;

/**
 * The 40-high ribbon box is drawn in either case, filled below the price or empty above the list
 * price. Cards with and without a ribbon thus take the same room. The saved amount is asked for
 * only when no percentage is to be shown, so a card doesn't state its saving twice.
 */
function PriceBlock({ item, width, isMember }: PriceBlockProps) {
  const prices = pricesOnCard(item, isMember);
  const { hasOrvanaPrice, orvanaSpecialPrice, hasAdditionalCashback } = prices;
  const { leftText, rightText } = createCashbackRibbonText(
    isMember,
    hasOrvanaPrice,
    orvanaSpecialPrice,
    hasAdditionalCashback,
  );
  const onlyLeft = isMember ? 1.3 : 1.7;
  const both = isMember ? 1.3 : 1.5;
  // The divisor for the ribbon's width: a larger one makes a narrower ribbon. On a card 300 wide,
  // a non-member's ribbon with both texts gets 300 / 1.5 = 200, one with the left text alone about
  // 176, and one without a left text about 261.
  const ribbonShare = leftText ? (rightText ? both : onlyLeft) : 1.15;
  return (
    <View>
      {!prices.hasRibbon && <View style={styles.ribbon} />}
      <ListPrice prices={prices} />
      <Price prices={prices} hasSavings={!prices.showDiscountPercent} />
      {prices.hasRibbon && (
        <View style={styles.ribbon}>
          <CashbackRibbon leftText={leftText} cashbackText={rightText} width={width / ribbonShare} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 30, height: 30 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 4, minHeight: 38 },
  name: { flex: 1 },
  besideTag: { width: '70%' },
  tag: { flex: 1, alignItems: 'center' },
  tagIcon: { width: 16, height: 16 },
  tagText: { ...fonts.IBMPlexSansMedium(10), lineHeight: 14, color: colors.TEXT_LIGHT_BLUE },
  count: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16, color: colors.SHERPA_BLUE },
  line: { marginTop: 'auto' },
  // Room for two lines, whatever it holds: the lines and prices of cards side by side stand at one height.
  ribbon: { minHeight: 40 },
  control: { alignSelf: 'flex-start' },
});
