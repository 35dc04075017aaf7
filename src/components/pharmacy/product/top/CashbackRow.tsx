/*
 * Shows the cashback on a product in one of two forms. The amount comes from useCashback for the
 * asked price and the product's type, subcategory and SKU; the store tells whether the cart is a
 * member's. Members see the amount, its percentage and the price that remains after it, while
 * others see an offer with the percentage alone.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { exactRupees } from '@/helpers/money';
import { isMemberCart } from '@/store/pharmacyCart/slice';
import { CareCashbackBanner } from '../../productCards/CareCashbackBanner';
import { useCashback } from '../../productCards/useCashback';

type CashbackRowProps = {
  details: ProductDetails;
  /** The price that the product sells at. */
  asked: number;
};

/** What members get back on the product, or what others would. */
export function CashbackRow({ details, asked }: CashbackRowProps) {
  const { type_id: type, subcategory: subCategory, sku } = details;
  // The hooks stand before the early return because React needs them called in the same order on
  // each render.
  const cashback = useCashback(asked, { type, subCategory, sku });
  const isMember = useSelector(isMemberCart);
  // No cashback, or one of 0, removes the whole row, its separators included.
  if (!cashback) return null;
  // Rounded to whole percents for display: 15 back on 200 is 7.5, shown as 8%. The effective price
  // is taken from the unrounded cashback, here 200 - 15 = 185.
  const percentage = Math.round((cashback / asked) * 100);

  return (
    <View style={styles.area}>
      <Separator />
      {isMember ? (
        <View>
          <View style={styles.row}>
            <CareCashbackBanner
              bannerText="cashback:    "
              textStyle={styles.text}
              bannerStyle={styles.label}
            />
            <Text style={styles.bold}>{`${cashback} HCs   (${percentage}%)`}</Text>
          </View>
          <View style={styles.row}>
            <Text style={[styles.text, styles.label]}>Effective price</Text>
            <Text style={styles.bold}>{exactRupees(asked - cashback)}</Text>
          </View>
        </View>
      ) : (
        <View style={styles.offer}>
          <Text style={styles.text}>{'Buy '}</Text>
          <OrvanaLogo resizeMode="contain" style={styles.logo} />
          <Text style={[styles.text, styles.flexible]}>
            {`and get ${percentage}% cashback and`}
            <Text style={styles.bold}> Free Delivery</Text>
          </Text>
        </View>
      )}
      <Separator />
    </View>
  );
}

/**
 * The shared minimum width of the labels lines up the values of the two member rows.
 */
const styles = StyleSheet.create({
  area: { gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  label: { minWidth: 104 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  logo: { width: 36, height: 30 },
  flexible: { flexShrink: 1 },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  bold: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
