/*
 * Words the price of a product, with the old price and the discount added when there is a special
 * price. Both forms say that taxes are included.
 */
import { StyleSheet } from 'react-native';
import { OldPrice } from '@/components/ui/OldPrice';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { closePercentOff, exactRupees, getDiscountPercentage } from '@/helpers/money';
import { getRoundedOffPrice } from '../model';

type PriceRowProps = { price: number; specialPrice?: number; type?: string | null };

export function PriceRow({ price, specialPrice, type }: PriceRowProps) {
  // The product type goes into the rounding, so equal amounts can read differently for different
  // types.
  const text = (amount: number) => exactRupees(getRoundedOffPrice(amount, type));
  // A special price of 0 is treated like a missing one.
  if (!specialPrice)
    return (
      <Text style={styles.label}>
        {'Price: '}
        <Text style={styles.price}>{text(price)}</Text> (Inclusive of all Taxes)
      </Text>
    );
  // The discount is worked out from the unrounded prices, not from the amounts as shown. For 200
  // and 150 the reduction is 50 of 200, a quarter.
  return (
    <Text style={styles.label}>
      {'Price: '}
      <OldPrice>{`${text(price)}  `}</OldPrice>
      <Text style={styles.price}>{text(specialPrice)} |</Text>
      <Text
        style={styles.discount}
      >{`  ${closePercentOff(getDiscountPercentage(price, specialPrice))}`}</Text>
      {'  (Inclusive of all Taxes)'}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansRegular(12), lineHeight: 22, color: colors.TEXT_LIGHT_BLUE },
  price: { ...fonts.IBMPlexSansBold(16), color: colors.SHERPA_BLUE },
  discount: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_GREEN },
});
