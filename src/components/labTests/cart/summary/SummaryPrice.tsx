import { StyleSheet, View } from 'react-native';
import { OldPrice } from '@/components/ui/OldPrice';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { diagnosticsDisplayPrice } from '@/helpers/labTests/prices';
import { calculateSavingsForCartItem, calculateTotalPercentageOff } from '@/helpers/labTests/savings';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { convertNumberToDecimal } from '@/helpers/values';
import { PercentageDiscount } from '../../cards/PercentageDiscount';
import { SavingsText } from '../../cards/SavingsText';

type SummaryPriceProps = { item: DiagnosticsCartItem; isMember: boolean };

/** What an item costs the user, and how much less that is than its list price. */
export function SummaryPrice({ item, isMember }: SummaryPriceProps) {
  const { slashedPrice, priceToShow } = diagnosticsDisplayPrice(item, isMember);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {slashedPrice !== undefined && (
          <Text style={styles.label}>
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
      </View>
      {slashedPrice !== undefined && item.showDiscountPercent ? (
        <PercentageDiscount discount={calculateTotalPercentageOff(slashedPrice, priceToShow)} />
      ) : (
        <SavingsText text={diagnostics.save} price={calculateSavingsForCartItem(slashedPrice, priceToShow)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 0, alignItems: 'flex-end', gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { ...fonts.IBMPlexSansRegular(11), lineHeight: 18, color: readable.faded },
  struck: { textDecorationLine: 'line-through' },
  price: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 18, color: colors.SHERPA_BLUE },
});
