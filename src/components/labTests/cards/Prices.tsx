/*
 * Draws the price lines that the test and package cards share. ListPrice gives the label with the
 * struck-out price and perhaps a percentage, and Price gives what the user pays with perhaps a
 * saved amount. Both read the same PricesOnCard, so the caller computes it once and passes it to
 * each. Saving chooses between percentage and amount, and both of its forms draw nothing when
 * nothing is saved.
 */
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/common/maybe';
import { OldPrice } from '@/components/ui/OldPrice';
import { renderItemPriceShimmer } from '@/components/ui/shimmer/labTests';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnostics } from '@/config/strings/labTests';
import { calculateSavingsForCartItem, calculateTotalPercentageOff } from '@/helpers/labTests/savings';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import type { PricesOnCard } from './model';
import { PercentageDiscount } from './PercentageDiscount';
import { SavingsText } from './SavingsText';

/** The list price of what costs the user less. */
export const Mrp = ({ price }: { price: number }) => (
  <Text style={styles.label}>
    <Text testID="mrp">{diagnostics.MRP}</Text> <OldPrice testID="slashedPrice">{rupees(price)}</OldPrice>
  </Text>
);

/**
 * A null or missing isInPercent gives the amount in rupees.
 */
type SavingProps = { listPrice: Maybe<number>; price: number; isInPercent: Maybe<boolean> };

/** How much less than its list price something costs. */
export const Saving = ({ listPrice, price, isInPercent }: SavingProps) =>
  isInPercent ? (
    <PercentageDiscount discount={calculateTotalPercentageOff(listPrice, price)} />
  ) : (
    <SavingsText text={diagnostics.save} price={calculateSavingsForCartItem(listPrice, price)} />
  );

/** The list price, and how much less the user pays. */
export function ListPrice({ prices }: { prices: PricesOnCard }) {
  // Despite its name, hasSlashedPrice is used as a number: it is the price to strike out as well
  // as the sign that there is one.
  const { hasSlashedPrice, priceToShow, showDiscountPercent } = prices;
  // Nothing to strike out: the label stands alone and serves the price that the caller draws after
  // it.
  if (!hasSlashedPrice)
    return (
      <Text {...generateTestID('mrp')} style={styles.label}>
        {diagnostics.MRP}
      </Text>
    );
  return (
    <View style={styles.row}>
      <Mrp price={hasSlashedPrice} />
      {showDiscountPercent && <Saving listPrice={hasSlashedPrice} price={priceToShow} isInPercent />}
    </View>
  );
}

/**
 * The caller decides on hasSavings, since the cards differ in when they want the amount.
 */
export function Price({ prices, hasSavings }: { prices: PricesOnCard; hasSavings: boolean }) {
  // A price of 0 counts as not there yet, so it shows the shimmer and not a free item.
  if (!prices.priceToShow) return renderItemPriceShimmer();
  return (
    <View style={styles.row}>
      <Text {...generateTestID('priceToShow')} style={styles.price}>
        {rupees(prices.priceToShow)}
      </Text>
      {hasSavings && <SavingsText text={diagnostics.save} price={prices.savings} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  label: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  price: { ...fonts.IBMPlexSansBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
});
