/*
 * Shows a discount as a small green pill, or nothing when there is no discount left after
 * rounding.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { roundOff } from '@/helpers/labTests/savings';
import { percentOff } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

type PercentageDiscountProps = { discount?: number; discountViewStyle?: StyleProp<ViewStyle> };

/**
 * The default covers only an undefined discount. The pill's own style comes first, so
 * discountViewStyle can override it.
 */
export function PercentageDiscount({ discount = 0, discountViewStyle }: PercentageDiscountProps) {
  const percent = roundOff(discount);
  // Tested after rounding, so a discount that rounds to 0 shows no pill. Written as a negated
  // comparison because NaN > 0 is false: a percentage that could not be computed is hidden too,
  // which percent <= 0 would let through.
  if (!(percent > 0)) return null;
  return (
    <View testID="discountPrice" style={[styles.pill, discountViewStyle]}>
      <Text {...generateTestID('discountPercent')} style={styles.text}>
        {percentOff(percent)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 6, paddingVertical: 1, borderRadius: 4, backgroundColor: colors.BUBBLE_GREEN },
  text: { ...fonts.IBMPlexSansSemiBold(11), lineHeight: 16, color: colors.APP_GREEN },
});
