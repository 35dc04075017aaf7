import { StyleSheet, View } from 'react-native';
import { OldPrice } from '@/components/ui/OldPrice';
import { readable } from '@/components/ui/readable';
import { renderItemPriceShimmer } from '@/components/ui/shimmer/labTests';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { calculateTotalPercentageOff } from '@/helpers/labTests/savings';
import { generateTestID } from '@/helpers/testId';
import { convertNumberToDecimal } from '@/helpers/values';
import type { PricesOnCard } from './model';
import { PercentageDiscount } from './PercentageDiscount';
import { SavingsText } from './SavingsText';

/** The list price, and how much less the user pays. */
export function ListPrice({ prices }: { prices: PricesOnCard }) {
  const { hasSlashedPrice, priceToShow, showDiscountPercent } = prices;
  return (
    <View style={styles.row}>
      <Text {...generateTestID('mrp')} style={styles.label}>
        {diagnostics.MRP}
        {hasSlashedPrice && ' '}
        {hasSlashedPrice && (
          <OldPrice {...generateTestID('slashedPrice')} style={styles.struck}>
            {common.Rs}
            {convertNumberToDecimal(hasSlashedPrice)}
          </OldPrice>
        )}
      </Text>
      {showDiscountPercent && hasSlashedPrice && (
        <PercentageDiscount discount={calculateTotalPercentageOff(hasSlashedPrice, priceToShow)} />
      )}
    </View>
  );
}

export function Price({ prices, hasSavings }: { prices: PricesOnCard; hasSavings: boolean }) {
  if (!prices.priceToShow) return renderItemPriceShimmer();
  return (
    <View style={styles.row}>
      <Text {...generateTestID('priceToShow')} style={styles.price}>
        {common.Rs}
        {convertNumberToDecimal(prices.priceToShow)}
      </Text>
      {hasSavings && <SavingsText text={diagnostics.save} price={prices.savings} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  label: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: readable.faded },
  struck: { textDecorationLine: 'line-through' },
  price: { ...fonts.IBMPlexSansBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
});
