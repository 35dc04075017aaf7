import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { Mrp, Saving } from '../../cards/Prices';
import type { pricesOn } from '../model';

/** What a test costs, and how much less than its list price that is. */
export function PriceColumn({ prices }: { prices: ReturnType<typeof pricesOn> }) {
  const { priceToShow, slashedPrice, showDiscountPercent } = prices;
  if (!priceToShow) return null;
  return (
    <View style={styles.column}>
      {!!slashedPrice && <Mrp price={slashedPrice} />}
      <Text style={styles.price}>{rupees(priceToShow)}</Text>
      <Saving listPrice={slashedPrice} price={priceToShow} isInPercent={showDiscountPercent} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 2 },
  price: { ...fonts.IBMPlexSansBold(15), lineHeight: 20, color: colors.SHERPA_BLUE },
});
