import { StyleSheet } from 'react-native';
import type { ReturnedOrder } from '@/components/shared/orders/medicines/returns';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';

/** Items are listed with their price, but nobody gets back what an offer of the bank took off. */
export function OfferNote({ order }: { order?: ReturnedOrder | null }) {
  const offer = order?.medicineOrderPayments?.[0]?.paid?.offer;
  if (!offer) return null;
  return (
    <Text style={styles.note}>
      {`A payment offer took ${rupees(offer)} off this order. You get back what you paid for the items.`}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    margin: 16,
    marginBottom: 0,
    color: colors.SHERPA_BLUE,
  },
});
