import { StyleSheet, View } from 'react-native';
import { OldPrice } from '@/components/ui/OldPrice';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { calculateSavingsForCartItem, calculateTotalPercentageOff } from '@/helpers/labTests/savings';
import { convertNumberToDecimal } from '@/helpers/values';
import { PercentageDiscount } from '../../cards/PercentageDiscount';
import { SavingsText } from '../../cards/SavingsText';
import type { pricesOn } from '../model';

/** What a test costs, and how much less than its list price that is. */
export function PriceColumn({ prices }: { prices: ReturnType<typeof pricesOn> }) {
  const { priceToShow, slashedPrice, showDiscountPercent } = prices;
  if (!priceToShow) return null;
  return (
    <View style={styles.column}>
      {!!slashedPrice && (
        <Text style={styles.mrp}>
          {diagnostics.MRP}{' '}
          <OldPrice style={styles.struck}>
            {common.Rs}
            {convertNumberToDecimal(slashedPrice)}
          </OldPrice>
        </Text>
      )}
      <Text style={styles.price}>
        {common.Rs}
        {convertNumberToDecimal(priceToShow)}
      </Text>
      {showDiscountPercent ? (
        <PercentageDiscount discount={calculateTotalPercentageOff(slashedPrice, priceToShow)} />
      ) : (
        <SavingsText text={diagnostics.save} price={calculateSavingsForCartItem(slashedPrice, priceToShow)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 2 },
  mrp: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: readable.faded },
  struck: { textDecorationLine: 'line-through' },
  price: { ...fonts.IBMPlexSansBold(15), lineHeight: 20, color: colors.SHERPA_BLUE },
});
