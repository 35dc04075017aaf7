/*
 * Shows a card with what the order saves and, below that, the health credits it earns. The figures
 * and their wording come finished from savingsOf, which gets the cart from the store and the
 * credits used from useCartPayment; this code only lays them out.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartPayment } from '../shared/useCartPayment';
import { savingsOf } from './model';

type CartSavingsProps = { isOrvanaCart: boolean };

export function CartSavings({ isOrvanaCart }: CartSavingsProps) {
  const cart = useSelector(pharmacyCartSelector);
  const { healthCreditsUsed } = useCartPayment();
  // Undefined when the savings add up to zero, even if the order earns cashback, and then the
  // whole card is left out.
  const saved = savingsOf(cart, isOrvanaCart, healthCreditsUsed);
  if (!saved) return null;
  // The savings need no length check: a total other than zero means that at least one share was
  // kept. Cashbacks can be empty, and a title without rows must not appear.
  return (
    <View testID="cartSavings" style={styles.card}>
      <Text style={styles.heading}>{saved.heading}</Text>
      <Shares title={pharmacyStrings.savings} shares={saved.savings} />
      {saved.cashbacks.length > 0 && <Shares title={pharmacyStrings.hcEarned} shares={saved.cashbacks} />}
    </View>
  );
}

/**
 * Values arrive as text with their unit, such as "₹12.5" or "40 HCs", so nothing is formatted
 * here.
 */
type SharesProps = { title: string; shares: { label: string; value: string }[] };

/**
 * The label serves as the key, so labels must differ within one list.
 */
const Shares = ({ title, shares }: SharesProps) => (
  <View style={styles.shares}>
    <Text style={styles.title}>{title}</Text>
    {shares.map(({ label, value }) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{`•  ${label}`}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 16,
    marginVertical: 10,
    padding: 14,
    borderRadius: 10,
    backgroundColor: pharmaColors.savingsBackground,
  },
  heading: {
    ...fonts.IBMPlexSansSemiBold(14),
    lineHeight: 20,
    textAlign: 'center',
    color: pharmaColors.couponText,
  },
  shares: { gap: 6 },
  title: { ...fonts.IBMPlexSansSemiBold(13), color: pharmaColors.savingsText },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: {
    ...fonts.IBMPlexSansRegular(12),
    flexShrink: 1,
    lineHeight: 17,
    color: pharmaColors.savingsText,
  },
  value: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: pharmaColors.savingsText },
});
