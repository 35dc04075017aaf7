import { StyleSheet, View } from 'react-native';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsDisplayPrice } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { plainRupees, rupees } from '@/helpers/money';
import { Mrp, Saving } from '../../cards/Prices';

type SummaryPriceProps = {
  item: DiagnosticsCartItem;
  isMember: boolean;
  /** The list price stands there without its name, and amounts as the numbers stand. */
  isPlain?: boolean;
};

/** What an item costs the user, and how much less that is than its list price. */
export function SummaryPrice({ item, isMember, isPlain }: SummaryPriceProps) {
  const { slashedPrice, priceToShow } = diagnosticsDisplayPrice(item, isMember);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {slashedPrice !== undefined &&
          (isPlain ? <Reduction label="₹" from={String(slashedPrice)} /> : <Mrp price={slashedPrice} />)}
        <Text style={styles.price}>{isPlain ? plainRupees(priceToShow) : rupees(priceToShow)}</Text>
      </View>
      <Saving listPrice={slashedPrice} price={priceToShow} isInPercent={item.showDiscountPercent} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 0, alignItems: 'flex-end', gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  price: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 18, color: colors.SHERPA_BLUE },
});
