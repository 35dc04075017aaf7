import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

/** What lies in the cart is not part of an order by prescription, and would come a second time. */
export function CartMedicinesNote() {
  const { serverCartItems } = useSelector(pharmacyCartSelector);
  if (!serverCartItems?.length) return null;
  return (
    <Text style={styles.text}>
      This order is made up from the prescription alone. What lies in your cart stays there: if you order it
      too, what the prescription names comes twice.
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
});
