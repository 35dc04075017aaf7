/*
 * Draws a package as a card: its name, a short list of what it holds, then prices with the cart
 * control. The contents arrive already counted and cut to length, so the tile only lays them out.
 * PriceSection gets the tile's whole props and picks one of two layouts, depending on whether
 * there is a ribbon. An item without a price shows a shimmer, or nothing once prices have failed.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { renderPackageItemPriceShimmer } from '@/components/ui/shimmer/labTests';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { isSmallDevice } from '@/helpers/deviceFacts';
import { createCashbackRibbonText } from '@/helpers/labTests/savings';
import { generateTestID } from '@/helpers/testId';
import { BestSellerTag } from './BestSellerTag';
import { CardFrame, ItemName } from './CardFrame';
import { CartControl } from './CartControl';
import { CashbackRibbon } from './CashbackRibbon';
import { isPriced, nameOf, pricesOnCard, type contentsOf } from './model';
import { ListPrice, Price } from './Prices';
import type { TestItem } from './types';
import type { CartState } from './useTestCards';

type PackageTileProps = {
  item: TestItem;
  /**
   * With a total of 0 the whole block is left out. The "+3 more" text stands on the line of the
   * last name, so it needs at least one name: with a total but no names, only the total shows.
   */
  contents: ReturnType<typeof contentsOf>;
  width: number;
  isMember: boolean;
  havePricesFailed?: boolean;
  isBestSeller: boolean;
  state: CartState;
  onPress: () => void;
  onAdd: () => void;
  onRemove: () => void;
};

/** One package in a list. */
export function PackageTile(props: PackageTileProps) {
  const { item, contents, width, isMember, isBestSeller, onPress } = props;
  // Applies to the block of contents, not to the card: 85 on a small device and 90 on others, with
  // 5 more for members.
  const minHeight = (isSmallDevice ? 85 : 90) + (isMember ? 5 : 0);
  return (
    <CardFrame testID="button-packageCard" onPress={onPress} style={{ width }}>
      <ItemName name={nameOf(item)} onPress={onPress} style={isBestSeller ? styles.besideTag : styles.name} />
      {contents.total > 0 && (
        <View style={[styles.contents, { minHeight }]}>
          <Text {...generateTestID('mandatoryParamCount')} style={styles.total}>
            Total Tests : {contents.total}
          </Text>
          {contents.names.map((name, index) => (
            <View key={index} style={styles.line}>
              <Text {...generateTestID(`dateToShow${index}`)} numberOfLines={1} style={styles.entry}>
                {name}
              </Text>
              {contents.more > 0 && index === contents.names.length - 1 && (
                <Text {...generateTestID('remainingCount')} style={styles.more}>
                  {'   '}+{contents.more} more
                </Text>
              )}
            </View>
          ))}
        </View>
      )}
      <Separator style={styles.separator} />
      {isPriced(item) && <PriceSection {...props} />}
      {!isPriced(item) && !props.havePricesFailed && renderPackageItemPriceShimmer()}
      {isBestSeller && <BestSellerTag />}
    </CardFrame>
  );
}

/**
 * Runs only for an item that isPriced accepts.
 */
function PriceSection({ item, isMember, state, onAdd, onRemove }: PackageTileProps) {
  const prices = pricesOnCard(item, isMember);
  const { hasOrvanaPrice, orvanaSpecialPrice, hasAdditionalCashback, showDiscountPercent } = prices;
  // Stricter than on the tile for single tests: besides there being no percentage, one of the two
  // promote flags must be set before the saved amount is asked for.
  const hasSavings = !showDiscountPercent && (prices.promoteOrvana || prices.promoteDiscount);
  // Price and control are built once and placed in either layout below, so both layouts show the
  // same price and use the same handlers.
  const price = <Price prices={prices} hasSavings={hasSavings} />;
  const control = (
    <CartControl testID="alreadyAdded" name={nameOf(item)} state={state} onAdd={onAdd} onRemove={onRemove} />
  );
  // With no ribbon, the price shares its row with the cart control. With one, the ribbon takes
  // that place beside the control and the price moves to a row of its own.
  if (!prices.hasRibbon)
    return (
      <View>
        <ListPrice prices={prices} />
        <View style={styles.ends}>
          {price}
          {control}
        </View>
      </View>
    );
  // Called without a width for the ribbon later on: here the ribbon shrinks to fit beside the
  // control, through flexShrink in styles.ribbon, instead of taking a share of the card.
  const { leftText, rightText } = createCashbackRibbonText(
    isMember,
    hasOrvanaPrice,
    orvanaSpecialPrice,
    hasAdditionalCashback,
  );
  return (
    <View>
      <ListPrice prices={prices} />
      {price}
      <View style={styles.ends}>
        <View style={styles.ribbon}>
          <CashbackRibbon leftText={leftText} cashbackText={rightText} />
        </View>
        {control}
      </View>
    </View>
  );
}

/**
 * The name is narrower on a best seller, 70% instead of 82%, which leaves room for the tag. The
 * automatic top margin of the separator pushes it and the prices to the bottom of a card that is
 * taller than its content.
 */
const styles = StyleSheet.create({
  name: { width: '82%' },
  besideTag: { width: '70%' },
  contents: { gap: 4 },
  total: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  line: { flexDirection: 'row' },
  entry: { ...fonts.IBMPlexSansRegular(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  more: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  separator: { marginTop: 'auto' },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  ribbon: { flexShrink: 1, alignItems: 'flex-start' },
});
