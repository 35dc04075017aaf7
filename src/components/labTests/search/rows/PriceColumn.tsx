/*
 * Shows the price of a result row, with the list price beside it and the saving below. It takes
 * what `pricesOn` worked out and calculates nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { Mrp, Saving } from '../../cards/Prices';
import type { pricesOn } from '../model';

/** What a test costs, and how much less than its list price that is. */
export function PriceColumn({ prices }: { prices: ReturnType<typeof pricesOn> }) {
  const { priceToShow, slashedPrice, showDiscountPercent } = prices;
  // A price of 0 counts as missing, so the column is left out rather than showing a free test.
  if (!priceToShow) return null;
  return (
    <View style={styles.column}>
      <View style={styles.line}>
        {!!slashedPrice && <Mrp price={slashedPrice} />}
        <Text {...generateTestID('priceToShow')} style={styles.price}>
          {rupees(priceToShow)}
        </Text>
      </View>
      <Saving listPrice={slashedPrice} price={priceToShow} isInPercent={showDiscountPercent} />
    </View>
  );
}

/**
 * The limit of 45% keeps long prices from pushing the name aside; with 900 and 700 the pair wraps
 * when it does not fit.
 */
const styles = StyleSheet.create({
  // On enlarged pages the two prices stand below each other.
  column: { alignItems: 'flex-end', gap: 2, maxWidth: '45%' },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 6,
  },
  price: { ...fonts.IBMPlexSansBold(15), lineHeight: 20, color: colors.SHERPA_BLUE },
});
